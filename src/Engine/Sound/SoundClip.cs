using System.Buffers.Binary;
using NVorbis;

namespace Velmora.Engine;

/// <summary>
/// A sound in memory. It is decoded in the background, once, and can be heard as soon as its beginning is there:
/// a long track starts at once, and from its second round on nothing is left to decode.
/// </summary>
sealed class SoundClip(string name, int frames)
{
    short[] samples = [];
    volatile int ready;

    public string Name => name;

    /// <summary>Its exact length; 0 when it turned out to be unreadable.</summary>
    public int Frames { get; private set; } = frames;

    /// <summary>How much of it can be heard already.</summary>
    public int Ready => ready;

    /// <summary>Left and right in turn.</summary>
    public short[] Samples => samples;

    /// <summary>Somebody decodes it, or has done so.</summary>
    public bool IsTaken { get; set; }

    /// <summary>Music steps back for so long, until a fanfare only rings out. The file itself says that it is one.</summary>
    public int FanfareFrames { get; private set; }

    /// <summary>Finds out the length only: the last page of the file tells it.</summary>
    public static SoundClip Measure(string name, Stream file)
    {
        const int PageHeader = 14, LongestPage = 65307;
        file.Seek(-Math.Min(file.Length, LongestPage), SeekOrigin.End);
        var tail = new byte[file.Length - file.Position];
        file.ReadExactly(tail);
        var page = tail.AsSpan().LastIndexOf("OggS"u8);
        var known = page >= 0 && page + PageHeader <= tail.Length;
        return new(name, known ? (int)BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(page + 6)) : 0);
    }

    public void Decode(Stream file)
    {
        try
        {
            using var reader = new VorbisReader(file);
            if (reader.SampleRate != Mixer.Rate || reader.Channels != 2)
                throw new InvalidDataException($"it must be stereo at {Mixer.Rate} Hz");
            if (reader.Tags.GetTagSingle("FANFARE") != "") FanfareFrames = Frames;
            samples = new short[Frames * 2];
            if (int.TryParse(reader.Tags.GetTagSingle("OVERLAP"), out var overlap)) Frames -= overlap;
            var buffer = new float[8192];
            int filled = 0, read;
            while (filled < samples.Length && (read = reader.ReadSamples(buffer, 0, Math.Min(buffer.Length, samples.Length - filled))) > 0)
            {
                for (var i = 0; i < read; i++)
                    samples[filled + i] = (short)Math.Clamp(MathF.Round(buffer[i] * 32768), short.MinValue, short.MaxValue);
                filled += read;
                ready = Math.Min(filled / 2, Frames - 1);
            }
            Join(overlap);
            if (FanfareFrames > 0) FanfareFrames = FindRingingOut();
            ready = Frames;     // a file that is cut off ends in silence
        }
        catch
        {
            Frames = 0;
            throw;
        }
    }

    int FindRingingOut()
    {
        const int Share = 4;    // 12 dB
        var loudest = samples.Max(sample => Math.Abs((int)sample));
        return Array.FindLastIndex(samples, sample => Math.Abs((int)sample) > loudest / Share) / 2;
    }

    /// <summary>
    /// Coding blurs both ends of a file. A loop's file therefore goes on a little into the next round,
    /// and the beginning grows out of that: the seam can't be heard.
    /// </summary>
    void Join(int overlap)
    {
        for (var i = 0; i < overlap * 2; i++)
        {
            var goesOn = samples[Frames * 2 + i];
            samples[i] = (short)(goesOn + (samples[i] - goesOn) * (i / 2) / overlap);
        }
    }
}
