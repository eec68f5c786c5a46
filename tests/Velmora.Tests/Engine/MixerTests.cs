/*
 * Checks Mixer by its output: a test plays clips into a fresh mixer, pulls samples with Listen and
 * compares them with another run, a computed expectation or silence. Samples are interleaved
 * stereo floats, so even entries are the left side and one second takes 2 * Second entries. A Mix
 * call carries on where the last one ended, so the order and length of the Listen calls decide
 * which stretch of sound is seen. The last argument of Mixer.Play is the game's time in seconds,
 * and a result of 0 means that the sound was refused.
 */
namespace Velmora.Tests;

public class MixerTests
{
    const int Second = Mixer.Rate;

    [Fact]
    public void ALoopGoesOnToTheExactSample()
    {
        var mixer = new Mixer();
        var clock = Read("FPX_Clock_Ticking");
        mixer.Play(clock, null, new() { Loop = true, Start = .25f }, 0);
        var heard = Listen(mixer, 2.5f);

        Assert.Equal(Second, clock.Frames);
        // The clip lasts exactly one second, so the loop must repeat with that period. Starting at
        // .25 s puts the seam at .75 s, inside both stretches, where a lost or doubled sample
        // would show.
        Assert.Equal(heard[..(2 * Second)], heard[(2 * Second)..(4 * Second)]);
        // Silence would repeat just as well, so something has to be audible.
        Assert.Contains(heard, sample => Math.Abs(sample) > .1f);
    }

    [Fact]
    public void VolumePanGroupAndPitchShapeASound()
    {
        var clip = Read("SFX_Click");
        var plain = Play(new());

        Assert.Equal(plain.Select(s => s / 2), Play(new() { Volume = .5f }), Close);
        // Volumes of sound and group multiply: .5 * .5 leaves a quarter.
        Assert.Equal(plain.Select(s => s / 4), Play(new() { Volume = .5f }, new("Quiet", 1) { Volume = .5f }), Close);
        Assert.Equal(plain.Select((s, i) => i % 2 == 0 ? s : 0), Play(new() { Pan = -1 }), Close);
        // At double pitch every second stereo frame is taken, so frames 0, 2, 4 and so on fill the
        // first half of the output.
        Assert.Equal(
            plain.Chunk(2).Where((_, i) => i % 2 == 0).SelectMany(frame => frame), Play(new() { Pitch = 2 })[..(plain.Length / 2)], Close);
        Assert.All(Play(new(), new("Mute", 1) { Mute = true }), s => Assert.Equal(0, s));

        float[] Play(SoundOptions options, SoundGroup? group = null)
        {
            // A mixer for each call, since equal sounds at the same time in one mixer would be set
            // apart from each other.
            var mixer = new Mixer();
            mixer.Play(clip, group, options, 0);
            return Listen(mixer, .04f);
        }
    }

    [Fact]
    public void EqualSoundsOfOneFrameFollowEachOtherAndAFourthIsRefused()
    {
        var mixer = new Mixer();
        var click = Read("SFX_Click");
        for (var i = 0; i < 3; i++) Assert.NotEqual(0, mixer.Play(click, null, new(), 0));
        // The fourth counts as merged rather than missed, although it gets no id either.
        Assert.Equal(0, mixer.Play(click, null, new(), 0));
        Assert.Equal((1, 0), (mixer.Merged, mixer.Missed));

        // by 30 ms, instead of starting as one
        var alone = new Mixer();
        alone.Play(click, null, new(), 0);
        // The distance is .03 s counted in stereo entries. The expected mix is the lone click plus
        // two copies of it, shifted by one and by two distances; At gives 0 before a copy begins.
        var (one, three, apart) = (Listen(alone, .2f), Listen(mixer, .2f), 2 * Second * 3 / 100);
        Assert.Equal(one.Select((s, i) => s + At(i - apart) + At(i - 2 * apart)), three, Close);
        float At(int i) => i < 0 ? 0 : one[i];

        var group = new SoundGroup("Small", 1);
        Assert.NotEqual(0, mixer.Play(Read("WIN"), group, new(), 0));
        // WIN fills the group's one place, and even a priority of 100 does not push it out.
        Assert.Equal(0, mixer.Play(Read("LOSE"), group, new() { Priority = 100 }, 0));
    }

    /// <summary>The card takes samples in gulps, ahead of the game's time: without care each sound would begin with the next gulp.</summary>
    [Fact]
    public void ARowOfEqualSoundsIsHeardWholeAndEven()
    {
        const int Gulp = 2048;
        const double Apart = .1;
        var mixer = new Mixer();
        SoundClip click = Read("SFX_Click"), bell = Read("SFX_itemget");
        var heard = new List<float>();
        for (var i = 0; i < 20; i++)
        {
            while (heard.Count / 2 < i * Apart * Second) heard.AddRange(Listen(mixer, Gulp / (float)Second));
            Assert.NotEqual(0, mixer.Play(click, null, new(), i * Apart));
            // At volume 0 the bell adds nothing to heard, but its row has to be accepted in full
            // as well.
            Assert.NotEqual(0, mixer.Play(bell, null, new() { Volume = 0 }, i * Apart));     // rings for a second
        }
        // A start is a sample other than 0 after 1000 silent entries, which are 500 frames. The
        // first click may begin too early to be counted, and the last is played after the final
        // Listen, so 18 starts are enough.
        var starts = Enumerable.Range(1000, heard.Count - 1000).Where(i => heard[i] != 0 && heard[(i - 1000)..i].TrueForAll(s => s == 0))
            .ToList();
        Assert.InRange(starts.Count, 18, 20);
        // Compares neighbouring starts from the third on; halving the difference turns entries
        // into frames, and the gap may be off by 5 ms.
        Assert.All(starts.Skip(3).Zip(starts.Skip(2)), pair => Assert.Equal(Apart, (pair.First - pair.Second) / 2.0 / Second, .005));
    }

    /// <summary>Two a frame, four frames long: the first still wait for their turn when the last are asked for.</summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(2048f / Second)]
    public void OfAHailOfEqualSoundsEachIsHeard(float gulp)
    {
        var bell = Read("SFX_itemget");
        var alone = Hear(0, 1);
        // One of the eight is audible in each run, so its peak shows whether that very sound was
        // played, wherever it stands in the row.
        for (var i = 0; i < 8; i++) Assert.InRange(Hear(i, 8), alone * .5f, alone);

        float Hear(int audible, int count)
        {
            var mixer = new Mixer();
            var (heard, loudest) = (0f, 0f);
            for (var i = 0; i < count; i++)
            {
                // The integer division puts two sounds on each sixtieth of a second: 0 and 1 at 0,
                // 2 and 3 at 1/60, 6 and 7 at 3/60.
                var now = i / 2 / 60.0;
                for (; heard < now; heard += gulp) loudest = MathF.Max(loudest, Listen(mixer, gulp).Max(MathF.Abs));
                Assert.NotEqual(0, mixer.Play(bell, null, new() { Volume = i == audible ? 1 : 0 }, now));
            }
            Assert.Equal((0, 0), (mixer.Merged, mixer.Missed));
            // The further second catches sounds that were still waiting for their turn when the
            // loop ended.
            return MathF.Max(loudest, Listen(mixer, 1).Max(MathF.Abs));
        }
    }

    [Fact]
    public void AmongTwoDozenTheLeastImportantGivesWay()
    {
        var mixer = new Mixer();
        // The names differ so that the clips don't count as equal sounds. Number 7 alone has
        // priority 1 and is the one to go.
        var ids = Enumerable.Range(0, 24).Select(i => mixer.Play(Named($"{i}"), null, new() { Priority = i == 7 ? 1 : 2 }, 0)).ToList();

        Assert.Equal(0, mixer.Play(Named("unimportant"), null, new(), 0));
        Assert.NotEqual(0, mixer.Play(Named("important"), null, new() { Priority = 2 }, 0));
        // Two are missed: the unimportant sound that was refused and number 7, which was pushed
        // out.
        Assert.Equal((false, 2), (mixer.IsPlaying(ids[7]), mixer.Missed));
        // With the same default priority as the refused sound, the tune still gets in because its
        // group is music.
        Assert.NotEqual(0, mixer.Play(Named("tune"), new("Music", 1) { IsMusic = true }, new(), 0));

        static SoundClip Named(string name) => new(name, Second);
    }

    [Fact]
    public void FadesBeginWhenTheSoundIsThereAndEndInSilence()
    {
        var mixer = new Mixer();
        var assets = new Assets(Assets.FindContent());
        using var file = assets.Open("sounds/FPX_Clock_Ticking.ogg")!;
        // Measured but not decoded, the clip can be played but has no samples yet, so the next two
        // seconds are silent.
        var clock = SoundClip.Measure("FPX_Clock_Ticking", file);
        var id = mixer.Play(clock, null, new() { Loop = true, FadeIn = 2 }, 0);
        Assert.All(Listen(mixer, 2), s => Assert.Equal(0, s));

        clock.Decode(assets.Open("sounds/FPX_Clock_Ticking.ogg")!);
        float start = Listen(mixer, 1).Max(), middle = Listen(mixer, 1).Max(), full = Listen(mixer, 1).Max();
        // Had the fade of two seconds run on during the silence, the first second heard would
        // already be at full volume.
        Assert.True(0 < start && start < middle * .7 && middle < full, $"{start}, {middle}, {full}");

        mixer.Stop(id, .1f);
        // A stopped sound no longer counts as playing, though its fade is still heard.
        Assert.False(mixer.IsPlaying(id));
        Assert.Contains(Listen(mixer, .05f), s => s != 0);
        // Together with the .05 s above this passes the end of the fade at .1 s.
        Listen(mixer, .06f);
        Assert.All(Listen(mixer, .5f), s => Assert.Equal(0, s));
    }

    [Fact]
    public void MusicStepsBackForAFanfareAndReturns()
    {
        var clock = Read("FPX_Clock_Ticking");
        var music = new SoundGroup("Music", 1) { IsMusic = true };
        Mixer alone = new(), crowded = new(), halted = new();
        foreach (var mixer in new[] { alone, crowded, halted }) mixer.Play(clock, music, new() { Loop = true }, 0);
        // Played at volume 0, the fanfare adds no samples, so any difference from alone is the
        // music being lowered.
        crowded.Play(Read("WIN"), null, new() { Volume = 0 }, 0);
        halted.Play(Read("WIN"), new("Halted", 1) { IsPaused = true }, new(), 0);
        float[] full = Listen(alone, 5), lowered = Listen(crowded, 5);

        // Between 1 s and 2 s the music peaks at .596 of its usual level. From 4 s on, entry 8 *
        // Second, it is back, and a paused fanfare doesn't lower it at all.
        Assert.Equal(.596f, Loudest(lowered, 1) / Loudest(full, 1), .001f);
        Assert.Equal(full[(8 * Second)..], lowered[(8 * Second)..], Close);
        Assert.Equal(full, Listen(halted, 5), Close);

        static float Loudest(float[] samples, int second) => samples[(second * 2 * Second)..((second + 1) * 2 * Second)].Max(Math.Abs);
    }

    [Fact]
    public void TheSumStaysBelowTheTopWithoutGarbage()
    {
        var mixer = new Mixer();
        foreach (var name in new[] { "WIN", "SFX_PK_Success", "WIN_Complete", "SFX_Prop_Bomb" })
            mixer.Play(Read(name), null, new() { Volume = 4 }, 0);
        var output = new float[2 * Second];
        // A first short call, so that what is allocated once at the start is not measured below.
        mixer.Mix(output.AsSpan(0, 2000));
        // in two halves: in one of them the runtime may allocate something of its own
        Assert.Equal(0, new[] { output.AsMemory(0, Second), output.AsMemory(Second) }.Min(half =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            mixer.Mix(half.Span);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }));
        // The lower bound shows that the overdriven sum is held near the top and not simply turned
        // down.
        Assert.InRange(output.Max(Math.Abs), .8f, .8911f);
    }

    static bool Close(float a, float b) => Math.Abs(a - b) < 1e-5f;

    static float[] Listen(Mixer mixer, float seconds)
    {
        // Cutting to whole frames before doubling keeps the length even.
        var output = new float[(int)(seconds * Second) * 2];
        mixer.Mix(output);
        return output;
    }

    static SoundClip Read(string name)
    {
        var assets = new Assets(Assets.FindContent());
        using var file = assets.Open($"sounds/{name}.ogg")!;
        var clip = SoundClip.Measure(name, file);
        // Measure has already read from the first stream, so decoding gets a newly opened one.
        clip.Decode(assets.Open($"sounds/{name}.ogg")!);
        return clip;
    }
}
