using NVorbis;

namespace Velmora.Tools;

/// <summary>Ogg Vorbis files. They are read with the decoder that the game uses.</summary>
static class Ogg
{
    /// <summary>The game lowers its music for a fanfare.</summary>
    public static void Write(string file, float[] samples, int quality, bool fanfare = false)
    {
        var wave = Path.GetTempFileName();
        try
        {
            WriteWave(wave, samples);
            // without a fixed serial number every run would give other bytes
            SoundFont.Run("oggenc", ["-Q", "-q", $"{quality}", "--serial", "1", .. fanfare ? ["-c", "FANFARE=1"] : Array.Empty<string>(), "-o", file, wave]);
        }
        finally
        {
            File.Delete(wave);
        }
    }

    public static float[] Read(string file)
    {
        using var reader = new VorbisReader(file);
        var samples = new float[reader.TotalSamples * 2];
        int filled = 0, read;
        while (filled < samples.Length && (read = reader.ReadSamples(samples, filled, samples.Length - filled)) > 0) filled += read;
        return samples;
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
