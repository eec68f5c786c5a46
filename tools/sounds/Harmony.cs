namespace Velmora.Tools;

/// <summary>What can be told of a score without ears: tones that rub against each other, leaps, ranges, and how much repeats.</summary>
sealed class Harmony(Score score)
{
    static readonly string[] Names = ["C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "Bb", "B"];

    readonly List<Part> parts = [.. score.Parts.Where(part => !part.IsDrum)];

    IEnumerable<Part> Singing => parts.Where(part => part.Sings);

    public IEnumerable<string> Complaints => [.. Strangers(), .. Rubs(), .. Leaps(), .. Parallels()];

    /// <summary>Of each singing part: its range, its tones, and how many of its bars were not heard before.</summary>
    public override string ToString()
    {
        var account = Singing.Select(part =>
        {
            var bars = part.Tones.GroupBy(tone => (int)(tone.Beat / score.Meter))
                .Select(bar => string.Join(' ', bar.Select(tone => $"{tone.Beat % score.Meter:0.##}:{tone.Pitch}")))
                .ToList();
            return $"{part.Name} {Name(part.Tones.Min(t => t.Pitch))}-{Name(part.Tones.Max(t => t.Pitch))}, {bars.Distinct().Count()} of {bars.Count} bars its own";
        });
        return $"{score.Name}: {score.Chords.Count} bars, {score.Seconds:0} s, {score.Chords.Distinct().Count()} chords; {string.Join("; ", account)}";
    }

    /// <summary>All effects are tuned to C D E G A: a track must not bend one of them. And a long tone that isn't in the chord wants to be meant.</summary>
    IEnumerable<string> Strangers()
    {
        foreach (var part in parts)
            foreach (var (i, tone) in part.Tones.Index())
            {
                if (tone.Pitch % 12 is 1 or 3 or 8) yield return $"{Place(tone.Beat)} {part.Name}: {Name(tone.Pitch)} fights the effects";
                if (!part.Sings || tone.Beats < .9 || tone.Beat % 1 != 0 || IsIn(tone.Pitch, tone.Beat)) continue;
                // a suspension is welcome where it resolves by a step
                var next = part.Tones.Skip(i + 1).Cast<Tone?>().FirstOrDefault();
                if (next is { } to && Math.Abs(to.Pitch - tone.Pitch) <= 2 && to.Pitch != tone.Pitch && tone.Beats < 2.5) continue;
                yield return $"{Place(tone.Beat)} {part.Name}: {Name(tone.Pitch)} for {tone.Beats:0.#} beats over {score.ChordNameAt(tone.Beat)}";
            }
    }

    /// <summary>Half tones and their kin between two parts, for longer than a moment.</summary>
    IEnumerable<string> Rubs()
    {
        var tones = parts.SelectMany(part => part.Tones.Select(tone => (Part: part, Tone: tone))).OrderBy(t => t.Tone.Beat).ToList();
        for (var i = 0; i < tones.Count; i++)
            for (var k = i + 1; k < tones.Count && tones[k].Tone.Beat < tones[i].Tone.End; k++)
            {
                var (a, b) = (tones[i], tones[k]);
                if (a.Part == b.Part || !(a.Part.Sings || b.Part.Sings)) continue;
                var together = Math.Min(a.Tone.End, b.Tone.End) - b.Tone.Beat;
                var apart = Math.Abs(a.Tone.Pitch - b.Tone.Pitch);
                if (together < .6 || apart % 12 is not (1 or 11) || apart > 25) continue;
                if (apart % 12 == 11 && IsIn(a.Tone.Pitch, b.Tone.Beat) && IsIn(b.Tone.Pitch, b.Tone.Beat)) continue;    // a major seventh that the chord has
                yield return $"{Place(b.Tone.Beat)} {a.Part.Name} {Name(a.Tone.Pitch)} rubs {b.Part.Name} {Name(b.Tone.Pitch)} for {together:0.#} beats over {score.ChordNameAt(b.Tone.Beat)}";
            }
    }

    IEnumerable<string> Leaps() =>
        from part in Singing
        from pair in part.Tones.OrderBy(tone => tone.Beat).Zip(part.Tones.OrderBy(tone => tone.Beat).Skip(1))
        let leap = Math.Abs(pair.Second.Pitch - pair.First.Pitch)
        where pair.Second.Beat - pair.First.End < .6 && (leap > 12 || leap is 6 or 11)
        select $"{Place(pair.First.Beat)} {part.Name}: leaps from {Name(pair.First.Pitch)} to {Name(pair.Second.Pitch)}";

    /// <summary>Two voices that move in fifths or octaves are heard as one; between singing parts that is a pity.</summary>
    IEnumerable<string> Parallels()
    {
        var singing = Singing.ToList();
        for (var a = 0; a < singing.Count; a++)
            for (var b = a + 1; b < singing.Count; b++)
            {
                (int A, int B, double Beat)? before = null;
                var row = 0;
                foreach (var upper in singing[a].Tones.OrderBy(tone => tone.Beat))
                {
                    if (singing[b].Tones.Cast<Tone?>().FirstOrDefault(t => Math.Abs(t!.Value.Beat - upper.Beat) < .01) is not { } lower)
                    {
                        before = null;
                        continue;
                    }
                    var same = before is { } last && last.A != upper.Pitch && (upper.Pitch - lower.Pitch) % 12 is 0 or 7 or -5
                        && (upper.Pitch - lower.Pitch) == (last.A - last.B);
                    row = same ? row + 1 : 0;
                    if (row == 2) yield return $"{Place(upper.Beat)} {singing[a].Name} and {singing[b].Name} move in parallel";
                    before = (upper.Pitch, lower.Pitch, upper.Beat);
                }
            }
    }

    bool IsIn(int pitch, double beat)
    {
        var chord = score.ChordAt(beat);
        return chord.Tones.Append(chord.Bass).Append(chord.Fifth).Any(tone => (tone - pitch) % 12 == 0);
    }

    string Place(double beat) => $"{score.Name} bar {(int)(beat / score.Meter) + 1}.{beat % score.Meter + 1:0.##}";

    static string Name(int pitch) => $"{Names[pitch % 12]}{pitch / 12 - 1}";
}
