using System.Text.RegularExpressions;

namespace Velmora.Tools;

/// <summary>One instrument of a score.</summary>
sealed partial class Part(Score score, string[] words)
{
    const int StepsPerBar = 16, DrumChannel = 9;

    readonly int[] programs = words[2] == "drum" ? [0] : Array.ConvertAll(words[2].Split('+'), int.Parse);
    readonly int pan = int.Parse(words[4]);
    readonly int reverb = int.Parse(words[5]);
    readonly int lowest = words.Length > 6 ? Sound.Pitch(words[6]) : 60;

    public string Name => words[1];

    public bool IsDrum => words[2] == "drum";

    /// <summary>Accordion, brass, winds, fiddle.</summary>
    public bool IsSharp => programs[0] is >= 16 and < 24 or >= 56 and < 80 or 110;

    /// <summary>In decibels against the tune.</summary>
    public double Level { get; } = double.Parse(words[3]);

    public List<string[]> Lines { get; } = [];

    public Midi ToMidi(int microsecondsPerBeat, double tempo, Random dice)
    {
        var midi = new Midi(microsecondsPerBeat);
        var melody = new List<(double Beat, double Beats, int Pitch)>();
        for (var i = 0; i < programs.Length; i++) midi.Setup(Channel(i), programs[i], pan, reverb, volume: i == 0 ? 100 : 66);
        foreach (var line in Lines)
        {
            switch (line[0])
            {
                case "notes": Notes(line); break;
                case "again": Again(int.Parse(line[1]), Bars(line[2])); break;
                case "pick": Steps(line[1], line[2], Pick); break;
                case "hit":
                    Steps(line[2], line[3], (beat, steps, s) => Play(beat, .2, int.Parse(line[1]), (steps[s] - '0') * 13 + 4));
                    break;
                default: throw Fault($"'{line[0]}'?");
            }
        }
        return midi;

        // a little late, a little louder or softer, as people play
        void Play(double beat, double beats, int pitch, double velocity)
        {
            beat += dice.NextDouble() * .008 * tempo / 60;
            var strength = (int)Math.Clamp(velocity + dice.Next(-4, 5), 1, 127);
            for (var i = 0; i < programs.Length; i++) midi.Note(Channel(i), beat, beats, pitch, strength);
        }

        void Notes(string[] line)
        {
            var beat = 4.0 * (int.Parse(line[1]) - 1);
            foreach (var word in line.Skip(2).Append("|"))
            {
                if (word == "|")
                {
                    if (Math.Abs(beat % 4) > 1e-9) throw Fault($"bar {beat / 4 + 1:0.##} is not full");
                    continue;
                }
                var match = Note().Match(word);
                if (!match.Success) throw Fault($"'{word}'?");
                var length = 4 / Math.Pow(2, "whqes".IndexOf(match.Groups[2].Value)) * (match.Groups[3].Length > 0 ? 1.5 : 1);
                if (match.Groups[1].Value != "r") Sing(beat, length, Sound.Pitch(match.Groups[1].Value));
                beat += length;
            }
        }

        void Sing(double beat, double beats, int pitch)
        {
            melody.Add((beat, beats, pitch));
            Play(beat, beats * .96, pitch, 82 + Accent(beat) + (pitch - 72) * .5);
        }

        void Again(int bar, (int First, int Last) bars)
        {
            foreach (var (beat, beats, pitch) in melody.Where(note => note.Beat >= 4 * (bars.First - 1) && note.Beat < 4 * bars.Last)
                .ToList())
                Sing(beat + 4 * (bar - bars.First), beats, pitch);
        }

        void Steps(string bars, string steps, Action<double, string, int> play)
        {
            if (steps.Length != StepsPerBar) throw Fault($"'{steps}' is not {StepsPerBar} steps");
            var (first, last) = Bars(bars);
            for (var bar = first - 1; bar < last; bar++)
                for (var s = 0; s < StepsPerBar; s++)
                    if (steps[s] is not ('.' or '-')) play(bar * 4 + s / 4.0, steps, s);
        }

        void Pick(double beat, string steps, int s)
        {
            var sign = steps[s];
            var half = score.Chords[(int)beat / 4].Split(',');
            var chord = Chord.Parse(half[s >= StepsPerBar / 2 ? half.Length - 1 : 0]);
            var end = s + 1;
            // plucked tones ring on
            while (end < StepsPerBar && (steps[end] == '.' || char.IsDigit(steps[end]) && end < s + 6 && steps[end] != sign)) end++;
            var length = (end - s) / 4.0 - .04;
            if (sign is 'R' or 'F' or 'O')
            {
                var root = Chord.Lay(chord.Bass, lowest);
                var pitch = sign switch { 'R' => root, 'O' => root + 12, _ => Chord.Lay(chord.Fifth, Math.Max(lowest, root - 6)) };
                Play(beat, length, pitch, 84 + Accent(beat));
                return;
            }
            var tones = chord.Tones.Select(t => Chord.Lay(t, lowest)).Order().ToArray();
            if (sign == 'x')
                for (var t = 0; t < tones.Length; t++) Play(beat + t * .012, length, tones[t], 74 + Accent(beat));
            else
                Play(beat, length, tones[(sign - '1') % tones.Length] + 12 * ((sign - '1') / tones.Length), 74 + Accent(beat));
        }
    }

    /// <summary>"5-8" or "5".</summary>
    static (int First, int Last) Bars(string text)
    {
        var span = Array.ConvertAll(text.Split('-'), int.Parse);
        return (span[0], span[^1]);
    }

    int Channel(int program) => IsDrum ? DrumChannel : program;

    static double Accent(double beat) => beat % 4 == 0 ? 8 : beat % 2 == 0 ? 4 : beat % 1 == 0 ? 0 : -7;

    FormatException Fault(string text) => new($"{score.Name}, {Name}: {text}");

    [GeneratedRegex(@"^(r|[A-G][#b]?\d)([whqes])(\.?)$")]
    private static partial Regex Note();
}
