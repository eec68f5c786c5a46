using System.Globalization;

namespace Velmora.Tests;

/// <summary>
/// A sound card for a game that is driven: takes from the mixer what a player would hear, in the game's own time. The whole mix goes
/// to one file, and what of it is music to another; a list of moments says what was going on, another which music was asked for.
/// </summary>
sealed class Tape : ISoundCard
{
    const int HeaderBytes = 44;

    readonly StageDriver driver;
    readonly Mixer mixer;
    readonly FileStream mix, music;
    readonly StreamWriter moments, pieces;
    readonly float[] mixed = new float[Mixer.Rate], musical = new float[Mixer.Rate];
    double until;
    string piece = "";

    public Tape(StageDriver driver, string folder)
    {
        Directory.CreateDirectory(folder);
        (this.driver, mixer) = (driver, driver.Stage.Sound.Mixer);
        (mix, music) = (File.Create(Path.Combine(folder, "mix.wav")), File.Create(Path.Combine(folder, "music.wav")));
        moments = File.CreateText(Path.Combine(folder, "moments.txt"));
        pieces = File.CreateText(Path.Combine(folder, "pieces.txt"));
        foreach (var file in (FileStream[])[mix, music]) file.Write(new byte[HeaderBytes]);
        driver.Stage.Sound.Use(this);
        until = driver.Stage.Clock.UnscaledTime;
        driver.Stepped += TakeFrame;
    }

    public double Seconds => Frames / (double)Mixer.Rate;

    /// <summary>The music's loudest sample in each ten seconds: a fanfare is shorter.</summary>
    public List<float> Music { get; } = [];

    public bool IsLost => false;

    long Frames => (mix.Length - HeaderBytes) / 4;

    public void Note(string moment) => Write(moments, moment);

    public void Pause() { }

    public void Resume() { }

    public void Dispose()
    {
        driver.Stepped -= TakeFrame;
        moments.Dispose();
        pieces.Dispose();
        foreach (var file in (FileStream[])[mix, music])
        {
            file.Position = 0;
            using var writer = new BinaryWriter(file);
            var bytes = (int)file.Length - HeaderBytes;
            writer.Write("RIFF"u8);
            writer.Write(36 + bytes);
            writer.Write("WAVEfmt "u8);
            writer.Write(16);
            writer.Write((short)1);
            writer.Write((short)2);
            writer.Write(Mixer.Rate);
            writer.Write(Mixer.Rate * 4);
            writer.Write((short)4);
            writer.Write((short)16);
            writer.Write("data"u8);
            writer.Write(bytes);
        }
    }

    void TakeFrame()
    {
        var now = driver.Stage.Clock.UnscaledTime;
        var samples = ((int)Math.Round(now * Mixer.Rate) - (int)Math.Round(until * Mixer.Rate)) * 2;
        until = now;
        NotePiece();
        mixer.Mix(mixed.AsSpan(0, samples), musical.AsSpan(0, samples));
        Write(mix, mixed.AsSpan(0, samples));
        Write(music, musical.AsSpan(0, samples));
        if (Music.Count <= Seconds / 10) Music.Add(0);
        foreach (var sample in musical.AsSpan(0, samples)) Music[^1] = MathF.Max(Music[^1], MathF.Abs(sample));
    }

    /// <summary>Where the game itself has stopped its music, as for a fanfare or an advert's jingle, nobody misses it.</summary>
    void NotePiece()
    {
        var playing = GameManager.Sound.CurrentBgMusicName == null || GameManager.Sound.GetSoundGroup(SoundComponent.Music)!.IsPaused
            ? "silence"
            : driver.Stage.Sound.Played.LastOrDefault(sound => sound.Group == SoundComponent.Music).Name ?? piece;
        if (playing != piece) Write(pieces, piece = playing);
    }

    void Write(StreamWriter list, string what) => list.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Seconds:0.00} {what}"));

    static void Write(FileStream file, ReadOnlySpan<float> samples)
    {
        Span<byte> bytes = stackalloc byte[samples.Length * 2];
        for (var i = 0; i < samples.Length; i++)
            BitConverter.TryWriteBytes(bytes[(2 * i)..], (short)Math.Clamp(MathF.Round(samples[i] * 32767), short.MinValue, short.MaxValue));
        file.Write(bytes);
    }
}
