/*
 * Shows the wheel and moves it to a slice chosen elsewhere. Fill lays out the prizes and sets the
 * disc to 0; SpinTo then turns the disc, lets the winner flare and ends when the flare has. Hurry
 * cuts the long turn short by killing its tween, upon which SpinTo goes on with a brief one.
 * Meanwhile OnUpdate derives pointer, clacks and bulbs from the disc's rotation and isTurning, so
 * they fit whichever tween is at work.
 */
using System.Collections;
using static Velmora.Game.Turntable.PrizeWheelArt;

namespace Velmora.Game.Turntable;

/// <summary>The wheel itself. It turns to a slice that is already decided, clacking over its pegs, and lets that slice flare.</summary>
public sealed class PrizeWheel : Node
{
    /// <summary>The second half of a double tap on its button doesn't hurry it yet.</summary>
    const float SecondsToSee = 0.6f;

    const float SpinSeconds = 7, HurriedSeconds = 1.2f, SparkSeconds = 5.5f, Turns = 6, Deflection = 22, BulbSeconds = 0.633f;

    /// <summary>A peg lifts the pointer from so many degrees before it passes below.</summary>
    const float PegReach = 7.5f;

    const float PrizeSize = 176;

    static readonly ParticleStyle Sparks = new()
    {
        Shape = ParticleShape.Spark, Colors = Palette.Colors("FFFFFF FFE27A"), Rate = 26, Seconds = SparkSeconds, Life = (0.3f, 0.6f),
        Size = (18, 40), Speed = (300, 620), Direction = (-10, 50), Gravity = 900,
    };

    static readonly ParticleStyle Confetti = new()
    {
        Shape = ParticleShape.Confetti, Colors = Palette.Colors("FFE27A FF8AC0 7FE0FF A6EE5A"), Burst = 50, Life = (0.9f, 1.5f),
        Size = (22, 36), Speed = (400, 1000), Direction = (10, 170), Spin = (-360, 360), Gravity = 1300,
    };

    readonly Sprite disc, pointer;
    readonly Sprite[] bulbs;
    /// <summary>
    /// A child of the disc, drawn for the top slice. SpinTo turns it back by the slice's angle, so
    /// that it lies on the winner.
    /// </summary>
    readonly Puppet flare;
    readonly Node prizes;
    /// <summary>
    /// The long turn, kept so that Hurry can end it.
    /// </summary>
    Tween? turn;
    bool isTurning, isHurried;
    double startedAt;
    int pegsPassed;

    public PrizeWheel()
    {
        KeepsSides = true;
        bulbs =
        [
            .. Enumerable.Range(0, SliceCount * 2).Select(i => new Sprite("Wheel[Bulb]") { Position = At(BulbRadius, i * SliceAngle / 2) }),
        ];
        Children =
        [
            new Sprite("Wheel[Stand]") { Y = -370 },
            new Sprite("Wheel[Rim]"),
            .. bulbs,
            disc = new Sprite("Wheel[Disc]")
            {
                Children =
                [
                    flare = new Puppet
                    {
                        Active = false,
                        Motions = new Dictionary<string, Motion>
                        {
                            ["01"] = new Motion(0.9f)
                                .Fade("", (0, 1), (0.15f, 0.2f), (0.3f, 1), (0.45f, 0.2f), (0.6f, 1), (0.75f, 0.2f), (0.9f, 1)),
                        },
                        Children = [new Sprite("Wheel[Flare]")],
                    },
                    prizes = new Node { Children = [new JackpotItemSlot(PrizeSize)] },
                ],
            },
            new Sprite("Wheel[Hub]"),
            pointer = new Sprite("Wheel[Pointer]") { Y = 478, Pivot = new(0.5f, 0.68f) },
        ];
    }

    /// <summary>Counted from 0, the jackpot.</summary>
    public int SliceUnderPointer => ((int)MathF.Round(disc.Rotation / SliceAngle) % SliceCount + SliceCount) % SliceCount;

    public void Fill(List<TurntableReward> slices)
    {
        // First, because a tween still running would overwrite the rotation set next.
        Rest();
        disc.Rotation = 0;
        // Slices beyond the eighth get no place; with fewer, the rest of the disc stays empty.
        var count = Math.Min(slices.Count, SliceCount);
        // Places run clockwise but positive rotation runs the other way, hence the minus: prize 2
        // sits at 90 degrees, on the right, with its top outwards.
        EngineUtility.AddChild(prizes, () => new ItemSlot(PrizeSize) { Look = SlotLook.Bare }, count, (i, slot) =>
        {
            (slot.Position, slot.Rotation) = (At(280, i * SliceAngle), -i * SliceAngle);
            // Only the first item of a slice is pictured, and none if it has no items.
            slot.OnInit([.. slices[i].Items().Take(1)]);
        });
    }

    public IEnumerator SpinTo(int slice)
    {
        // The remainder keeps its sign: after slice 3 the disc rests at 135 - 2160 = -2025, which
        // becomes -225, so the same target is again five rounds away.
        disc.Rotation %= 360; // or the same slice twice would leave nothing to turn
        flare.Active = false;
        (isTurning, isHurried, startedAt) = (true, false, Stage.Current.Clock.Time);
        Burst(Sparks);
        // Less rotation is clockwise. From 0 the jackpot ends at -2160, after six full rounds.
        yield return turn = disc.RotateTo(slice * SliceAngle - Turns * 360, SpinSeconds).SetEase(Ease.OutCubic);
        // Reached early when Hurry has killed the turn; otherwise the wheel already stands at its
        // slice.
        if (isHurried) yield return disc.RotateTo(NextStop(slice), HurriedSeconds).SetEase(Ease.OutCubic);

        // Before the flare, so that the pointer sinks back, the clacks end and the bulbs slow
        // down.
        isTurning = false;
        GameManager.Sound.PlayAudio("SFX_wheelDing");
        EngineUtility.PlayerVibrator(EVibatorType.VeryShort);
        (flare.Rotation, flare.Active) = (-slice * SliceAngle, true);
        Burst(Confetti);
        // A slice without a slot gives null here, and the flare follows without a punch.
        yield return prizes.Children.ElementAtOrDefault(slice)?.PunchScale(0.3f, 0.4f);
        flare.Play("01");
        yield return Wait.Seconds(flare.LengthOf("01"));
    }

    /// <summary>Whoever has seen it turn needn't wait for all its rounds.</summary>
    public void Hurry()
    {
        if (!isTurning || isHurried || Stage.Current.Clock.Time < startedAt + SecondsToSee) return;
        // Set before the kill, since SpinTo reads it once its wait is over.
        isHurried = true;
        turn?.Kill();
    }

    /// <summary>Stands still and dark.</summary>
    public void Rest()
    {
        this.KillTweens();
        disc.KillTweens();
        isTurning = flare.Active = false;
    }

    protected override void OnUpdate()
    {
        // the bulbs chase each other, and hurry while the wheel turns
        var beat = (int)(Stage.Current.Clock.Time / (isTurning ? BulbSeconds / 6 : BulbSeconds)) % 4;
        // Two of every four neighbours are lit: 0, 1, 4, 5 at beat 0, then 1, 2, 5, 6. Sixteen
        // bulbs make the pattern close without a seam.
        for (var i = 0; i < bulbs.Length; i++) bulbs[i].Active = (i + 4 - beat) % 4 < 2;

        // Degrees until the next peg is at the top. Pegs stand half a slice off, so rotation 0
        // gives 22.5, and -20 gives 2.5. The added slice and a half keeps the sum positive for
        // negative rotations.
        var toNextPeg = (disc.Rotation % SliceAngle + SliceAngle * 1.5f) % SliceAngle;
        var lift = isTurning && toNextPeg < PegReach ? Deflection * (1 - toNextPeg / PegReach) + 6 : 0;
        // A peg lifts the pointer at once, at most to 28 degrees; it falls back at 130 degrees a
        // second, so quick pegs keep it up.
        pointer.Rotation = MathF.Max(lift, pointer.Rotation - Stage.Current.Clock.DeltaTime * 130);

        // Goes up by one as a peg crosses the top: 0 at rotation 0, 1 from -22.5, 2 from -67.5.
        var passed = (int)MathF.Floor(0.5f - disc.Rotation / SliceAngle);
        if (isTurning && passed != pegsPassed) GameManager.Sound.PlayAudio("SFX_WheelDrum", priority: 10);
        pegsPassed = passed;
    }

    /// <summary>After half a round more, or where it was about to stop anyway.</summary>
    float NextStop(int slice)
    {
        var stop = slice * SliceAngle;
        // Picks the first stop at least 180 degrees on, but none beyond the planned one. For slice
        // 0, a disc at -500 stops at -720; at -600 it takes -1080, as -720 is too near; at -2100
        // it keeps -2160.
        return stop - MathF.Min(Turns, MathF.Ceiling((stop - disc.Rotation + 180) / 360)) * 360;
    }

    /// <summary>Degrees run clockwise from the top.</summary>
    static Vector2 At(float radius, float degrees)
    {
        // Sine for x and cosine for y put 0 degrees at the top and 90 at the right.
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new Vector2(sine, cosine) * radius;
    }

    void Burst(ParticleStyle style)
    {
        var effect = Add(new ParticleEffect(style) { Y = Radius - 30 });
        // Each spin adds two effects, which would otherwise pile up as children.
        effect.Ended = effect.Destroy;
    }
}
