using Velmora.Engine;

namespace Velmora.Tools;

/// <summary>Ogg Vorbis files.</summary>
static class Ogg
{
    const int Overlap = 1024;

    public static void WriteMusic(string file, float[] samples, bool isLoop)
    {
        if (isLoop) WriteLoop(file, samples);
        else Write(file, samples, 4, null);
    }

    /// <summary>The game joins a loop's end and beginning, and needs a little of the next round for that.</summary>
    public static void WriteLoop(string file, float[] samples) =>
        Write(file, [.. samples, .. samples.Take(Overlap * 2)], 4, $"OVERLAP={Overlap}");

    /// <summary>The game lowers its music for a fanfare.</summary>
    public static void WriteEffect(string file, float[] samples, bool isFanfare) =>
        Write(file, samples, 5, isFanfare ? "FANFARE=1" : null);

    /// <summary>The samples as the game plays them.</summary>
    public static float[] Read(string file)
    {
        using var length = File.OpenRead(file);
        var clip = SoundClip.Measure(file, length);
        clip.Decode(File.OpenRead(file));
        return Array.ConvertAll(clip.Samples[..(clip.Frames * 2)], sample => sample / 32768f);
    }

    static void Write(string file, float[] samples, int quality, string? comment)
    {
        var wave = Path.GetTempFileName();
        try
        {
            WriteWave(wave, samples);
            string[] comments = comment == null ? [] : ["-c", comment];
            // without a fixed serial number every run would give other bytes
            SoundFont.Run("oggenc", ["-Q", "-q", $"{quality}", "--serial", "1", .. comments, "-o", file, wave]);
        }
        finally
        {
            File.Delete(wave);
        }
    }

    static void WriteWave(string file, float[] samples)
    {
        using var writer = new BinaryWriter(File.Create(file));
        var bytes = samples.Length * 2;
        writer.Write("RIFF"u8);
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Sound.Rate);
        writer.Write(Sound.Rate * 4);
        writer.Write((short)4);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(bytes);
        foreach (var sample in samples) writer.Write((short)Math.Round(sample * 32767));
    }
}
