/*
 * Turns the lines of one instrument in a score into tones, and these into MIDI. Score.Read creates
 * a Part from its "part" line and hands it the lines that follow; each changes the list of tones
 * at once. So their order matters: "again", "soft" and "breathe" reach only the tones already
 * there, and meter and chords must be known before the lines that use them. ToMidi comes last and
 * applies swing, slowing and chance without changing the tones.
 */
using System.Text.RegularExpressions;

namespace Velmora.Tools;

/// <summary>One note: where it stands and how long it lasts, in beats; its strength is that of a key, 1 to 127.</summary>
readonly record struct Tone(double Beat, double Beats, int Pitch, double Strength)
{
    public double End => Beat + Beats;
}

/// <summary>One instrument of a score.</summary>
sealed partial class Part(Score score, string[] words)
{
    const string Drums = "drum";
    const int StepsPerBeat = 4, DrumChannel = 9;

    /// <summary>
    /// "40+48" layers two programs, each on its own channel; a drum part gets program 0.
    /// </summary>
    readonly int[] programs = Array.ConvertAll(words[2].Replace(Drums, "0").Split('+'), int.Parse);
    readonly int pan = int.Parse(words[4]);
    readonly int reverb = int.Parse(words[5]);
    readonly int lowest = words.Length > 6 ? Sound.Pitch(words[6]) : 60;
    readonly List<Tone> tones = [];

    public string Name => words[1];

    public bool IsDrum => words[2].StartsWith(Drums, StringComparison.Ordinal);

    /// <summary>It has lines of its own, not only patterns over the chords.</summary>
    public bool Sings { get; private set; }

    /// <summary>Accordion, brass, winds, fiddle and its larger sisters.</summary>
    public bool IsSharp => programs[0] is >= 16 and < 24 or >= 40 and < 44 or >= 56 and < 80 or 110;

    /// <summary>In decibels against the tune.</summary>
    public double Level { get; } = double.Parse(words[3]);

    public IReadOnlyList<Tone> Tones => tones;

    int StepsPerBar => StepsPerBeat * score.Meter;

    public void Read(string[] line)
    {
        switch (line[0])
        {
            case "notes": ReadNotes(line); break;
            case "again": Repeat(int.Parse(line[1]), Bars(line[2]), line.Length > 3 ? int.Parse(line[3]) : 0); break;
            case "pick": ReadSteps(line[1], line[2], Pick); break;
            case "hit":
                var drum = int.Parse(line[1]);
                // Digits give the strength: '1' is 17, '5' is 69 and '9' is 121.
                ReadSteps(line[2], line[3], (beat, steps, s) => tones.Add(new(beat, .2, drum, (steps[s] - '0') * 13 + 4)));
                break;
            case "breathe": Breathe(double.Parse(line[1])); break;
            case "soft": Soften(Bars(line[1]), Array.ConvertAll(line[2].Split('>'), double.Parse)); break;
            default: throw Fault($"'{line[0]}'?");
        }
    }

    /// <summary>A little late, a little louder or softer, as people play.</summary>
    public Midi ToMidi(Random dice)
    {
        var midi = new Midi(score.MicrosecondsPerBeat);
        for (var i = 0; i < programs.Length; i++) midi.Setup(Channel(i), programs[i], pan, reverb, volume: i == 0 ? 100 : 66);
        foreach (var tone in tones)
        {
            // Up to 8 ms, turned into beats: at 500000 microseconds per beat that is at most .016.
            var late = dice.NextDouble() * .008 * 1e6 / score.MicrosecondsPerBeat;
            var start = score.TimeOf(tone.Beat);
            // Strength may leave 1 to 127 while lines are read, and is brought back only here.
            var strength = (int)Math.Clamp(tone.Strength + dice.Next(-4, 5), 1, 127);
            // The dice are thrown once per tone, outside this loop, so that layered programs start
            // together and equally strong.
            for (var i = 0; i < programs.Length; i++)
                midi.Note(Channel(i), start + late, score.TimeOf(tone.End) - start, tone.Pitch, strength);
        }
        return midi;
    }

    void ReadNotes(string[] line)
    {
        Sings = true;
        var beat = StartOf(int.Parse(line[1]));
        Tone? held = null;
        // The added bar line makes sure that the last bar is checked too, even if the line does
        // not close it.
        foreach (var word in line.Skip(2).Append("|"))
        {
            if (word == "|")
            {
                // Beats count from 0, bars from 1, hence the 1 in the messages.
                if (Math.Abs(beat % score.Meter) > 1e-9) throw Fault($"bar {beat / score.Meter + 1:0.##} is not full");
                continue;
            }
            var match = Note().Match(word);
            if (!match.Success) throw Fault($"'{word}' at bar {beat / score.Meter + 1:0.##}?");
            // Each letter halves the one before: w is 4 beats, q is 1, s is .25. A dot makes q
            // last 1.5.
            var length = 4 / Math.Pow(2, "whqes".IndexOf(match.Groups[2].Value)) * (match.Groups[3].Length > 0 ? 1.5 : 1);
            if (match.Groups[1].Value != "r")
            {
                var pitch = Sound.Pitch(match.Groups[1].Value);
                // A tied note only lengthens the first one, which keeps its place and accent.
                // Pitch adds strength, half a point per semitone above 72.
                var tone = held is { } first
                    ? first with { Beats = first.Beats + length }
                    : new Tone(beat, length, pitch, 82 + Accent(beat) + (pitch - 72) * .5);
                if (tone.Pitch != pitch) throw Fault($"'{word}' at bar {beat / score.Meter + 1:0.##} is tied to another note");
                held = match.Groups[4].Value == "~" ? tone : null;
                // The tone is stored once no tie follows, and shortened only then: a q tied to an
                // e is 1.5 beats and sounds for 1.44. The beat moves on by the written length all
                // the same.
                if (held == null) tones.Add(tone with { Beats = tone.Beats * (match.Groups[4].Value == "'" ? .45 : .96) });
            }
            beat += length;
        }
    }

    /// <summary>
    /// A tone belongs to the bar it starts in. The copies are gathered in a list of their own
    /// before they are added, as the query reads the very list that grows. In a meter of 4, "again
    /// 9 1-4 12" copies four bars 32 beats later and an octave higher.
    /// </summary>
    void Repeat(int bar, (int First, int Last) bars, int higher) => tones.AddRange(
    [
        .. from tone in tones
           where tone.Beat >= StartOf(bars.First) && tone.Beat < StartOf(bars.Last + 1)
           select tone with { Beat = tone.Beat + StartOf(bar) - StartOf(bars.First), Pitch = tone.Pitch + higher },
    ]);

    void ReadSteps(string bars, string steps, Action<double, string, int> play)
    {
        if (steps.Length != StepsPerBar) throw Fault($"'{steps}' is not {StepsPerBar} steps");
        var (first, last) = Bars(bars);
        for (var bar = first; bar <= last; bar++)
            for (var s = 0; s < StepsPerBar; s++)
                if (steps[s] is not ('.' or '-')) play(StartOf(bar) + s / (double)StepsPerBeat, steps, s);
    }

    void Pick(double beat, string steps, int s)
    {
        var sign = steps[s];
        var chord = score.ChordAt(beat);
        var end = s + 1;
        // plucked tones ring on
        while (end < StepsPerBar && (steps[end] == '.' || char.IsDigit(steps[end]) && end < s + 6 && steps[end] != sign)) end++;
        var length = (end - s) / (double)StepsPerBeat - .04;
        if (sign is 'R' or 'T' or 'F' or 'O')
        {
            var root = Chord.Lay(chord.Bass, lowest);
            var pitch = sign switch
            {
                'R' => root, 'O' => root + 12, 'T' => Chord.Lay(chord.Tones[1], root), _ => Chord.Lay(chord.Fifth, Math.Max(lowest, root - 6)),
            };
            tones.Add(new(beat, length, pitch, 84 + Accent(beat)));
            return;
        }
        // Sorted from the lowest up, as digits count from there and 'x' strums in that order.
        var laid = chord.Tones.Select(t => Chord.Lay(t, lowest)).Order().ToArray();
        if (sign == 'x')
            for (var t = 0; t < laid.Length; t++) tones.Add(new(beat + t * .012, length, laid[t], 74 + Accent(beat)));
        else
            tones.Add(new(beat, length, laid[(sign - '1') % laid.Length] + 12 * ((sign - '1') / laid.Length), 74 + Accent(beat)));
    }

    /// <summary>Everything so far in these bars is played with less strength; two numbers: from the one to the other.</summary>
    void Soften((int First, int Last) bars, double[] less)
    {
        double start = StartOf(bars.First), end = StartOf(bars.Last + 1);
        for (var i = 0; i < tones.Count; i++)
            if (tones[i].Beat >= start && tones[i].Beat < end)
                tones[i] = tones[i] with
                {
                    Strength = tones[i].Strength - double.Lerp(less[0], less[^1], (tones[i].Beat - start) / (end - start)),
                };
    }

    /// <summary>Every phrase so far swells towards its middle and comes to rest in its last tone; a pause ends a phrase.</summary>
    void Breathe(double depth)
    {
        // Repeats and patterns are appended out of order, but phrases are found by comparing
        // neighbours.
        tones.Sort((a, b) => a.Beat.CompareTo(b.Beat));
        for (int first = 0, last; first < tones.Count; first = last + 1)
        {
            // A gap of .4 beats or more ends the phrase; the shortening of tones in ReadNotes
            // stays well below that for tones of usual length.
            for (last = first; last + 1 < tones.Count && tones[last + 1].Beat - tones[last].End < .4; last++) { }
            double start = tones[first].Beat, length = tones[last].End - start;
            for (var i = first; i <= last; i++)
                tones[i] = tones[i] with
                {
                    Strength = tones[i].Strength + depth * (Math.Sin(Math.PI * (tones[i].Beat - start) / length) - .6),
                };
        }
    }

    /// <summary>
    /// Bar 3 in a meter of 4 starts at beat 8.
    /// </summary>
    double StartOf(int bar) => score.Meter * (bar - 1);

    /// <summary>"5-8" or "5".</summary>
    static (int First, int Last) Bars(string text)
    {
        var span = Array.ConvertAll(text.Split('-'), int.Parse);
        return (span[0], span[^1]);
    }

    /// <summary>
    /// Channel 9 is percussion in General MIDI; otherwise the place in the list of programs is the
    /// channel.
    /// </summary>
    int Channel(int program) => IsDrum ? DrumChannel : program;

    /// <summary>
    /// Beats are sums of halves and quarters, which a double holds exactly, so plain comparison
    /// works.
    /// </summary>
    double Accent(double beat) => beat % score.Meter == 0 ? 8 : score.Meter == 4 && beat % 2 == 0 ? 4 : beat % 1 == 0 ? 0 : -7;

    FormatException Fault(string text) => new($"{score.Name}, {Name}: {text}");

    /// <summary>
    /// Pitch or rest, length, dot, then tie or staccato, in this order: "F#4q.~".
    /// </summary>
    [GeneratedRegex(@"^(r|[A-G][#b]?\d)([whqes])(\.?)([~']?)$")]
    private static partial Regex Note();
}
