/*
 * Collects channel settings and notes as timed events in whatever order they arrive, and sorts
 * them only when ToFile writes the bytes. Setup and Note both go through Add, which turns beats
 * into ticks.
 */
namespace Velmora.Tools;

/// <summary>Notes on their way to the synthesizer, as a MIDI file of one track.</summary>
sealed class Midi(int microsecondsPerBeat)
{
    const int TicksPerBeat = 960;

    /// <summary>
    /// Order settles what comes first within one tick: settings, note ends, note starts, closing
    /// event. An end must precede a start, or a repeated pitch would be cut off at once.
    /// </summary>
    readonly List<(long At, int Order, byte[] Data)> events = [];

    public void Setup(int channel, int program, int pan, int reverb, int volume = 100)
    {
        Add(0, 0, 0xC0 | channel, program);
        Add(0, 0, 0xB0 | channel, 7, volume);
        // Pan counts from the middle, so 0 is sent as 64.
        Add(0, 0, 0xB0 | channel, 10, pan + 64);
        Add(0, 0, 0xB0 | channel, 91, reverb);
    }

    public void Note(int channel, double beat, double beats, int pitch, int velocity)
    {
        Add(beat, 2, 0x90 | channel, pitch, velocity);
        Add(beat + beats, 1, 0x80 | channel, pitch, 0);
    }

    /// <summary>The file, long enough for the last notes to ring out.</summary>
    public byte[] ToFile(double beats)
    {
        // This pedal release changes no note; it stretches the track, as the end mark follows the
        // last event without delay.
        Add(beats, 3, 0xB0, 64, 0);
        List<byte> track =
        [
            0, 0xFF, 0x51, 3, (byte)(microsecondsPerBeat >> 16), (byte)(microsecondsPerBeat >> 8), (byte)microsecondsPerBeat,
        ];
        long now = 0;
        foreach (var (at, _, data) in events.OrderBy(e => e.At).ThenBy(e => e.Order))
        {
            var wait = at - now;
            now = at;
            // Seven bits a byte, highest first, with 128 added to all but the last: a wait of 960
            // becomes 135, 64. The last byte is written even for 0.
            for (var shift = 21; shift >= 0; shift -= 7)
                if (shift == 0 || wait >> shift != 0) track.Add((byte)((int)(wait >> shift & 127) + (shift == 0 ? 0 : 128)));
            track.AddRange(data);
        }
        track.AddRange([0, 0xFF, 0x2F, 0]);
        return [.. "MThd"u8, 0, 0, 0, 6, 0, 0, 0, 1, TicksPerBeat >> 8, TicksPerBeat & 255,
            .. "MTrk"u8, (byte)(track.Count >> 24), (byte)(track.Count >> 16), (byte)(track.Count >> 8), (byte)track.Count, .. track];
    }

    void Add(double beat, int order, params int[] data) =>
        events.Add(((long)Math.Round(beat * TicksPerBeat), order, Array.ConvertAll(data, d => (byte)d)));
}
