/*
 * Turns notes into samples by writing a MIDI file, letting fluidsynth render it to raw floats, and
 * reading those back. Both files live in a temporary folder of their own, which is deleted even
 * when rendering fails. Run waits for the program to end, so the raw file is complete before it is
 * read.
 */
using System.Diagnostics;

namespace Velmora.Tools;

/// <summary>Sampled instruments: fluidsynth with the MuseScore General SoundFont.</summary>
static class SoundFont
{
    const string Font = "/usr/share/sounds/sf3/MuseScore_General.sf3";

    public static float[] Render(Midi notes, double beats)
    {
        var folder = Directory.CreateTempSubdirectory("velmora-sound").FullName;
        string midi = Path.Combine(folder, "notes.mid"), raw = Path.Combine(folder, "notes.raw");
        try
        {
            File.WriteAllBytes(midi, notes.ToFile(beats));
            // The rate and the float format must match what the callers and the copy below expect:
            // Sound.Rate, and four bytes to a sample.
            Run("fluidsynth", "-ni", "-q", "-C", "0", "-g", "0.5", "-r", $"{Sound.Rate}",
                "-o", "synth.dynamic-sample-loading=1", "-o", "synth.reverb.room-size=0.55", "-o", "synth.reverb.damp=0.35",
                "-o", "synth.reverb.width=0.9", "-o", "synth.reverb.level=0.7", "-T", "raw", "-O", "float", "-F", raw, Font, midi);
            var bytes = File.ReadAllBytes(raw);
            var samples = new float[bytes.Length / 4];
            Buffer.BlockCopy(bytes, 0, samples, 0, samples.Length * 4);
            return samples;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    public static void Run(string program, params string[] arguments)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments)
        {
            RedirectStandardError = true, RedirectStandardOutput = true,
        })!;
        // Both streams are drained at once: if one were left unread, its pipe could fill and the
        // program would wait forever, and WaitForExit with it.
        var errors = process.StandardError.ReadToEndAsync();
        process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode != 0) throw new InvalidOperationException($"{program}: {errors.Result}");
    }
}
