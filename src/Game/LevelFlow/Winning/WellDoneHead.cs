/*
 * Builds the head of the page in its final layout and then animates into it. AppendShow takes that
 * layout as its target, so it is meant to run once for a head, at the start of an empty sequence.
 * The glow, the banner and the landed callback wait until the last star is in, while the streak
 * and the twinkling sparks run on tweens of their own.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>The top of the page of a won level: the stars over a ribbon of praise, how hard it was, and the wins in a row.</summary>
sealed class WellDoneHead : Node
{
    const float Flight = 0.6f;

    /// <summary>For each star: its delay, and how large it swells in how many seconds.</summary>
    static readonly (float Delay, float Peak, float Seconds)[] Swells = [(0, 1.3f, 0.6f), (0.06f, 1.15f, 0.5f), (0.12f, 1.05f, 0.4f)];

    readonly StarGroup stars;
    readonly Node sparks, ribbon, banner;

    public WellDoneHead(int hardness)
    {
        var (skin, praise) = hardness switch
        {
            LevelHardness.Normal => (Skin.Pink, "Game.Well done!"),
            LevelHardness.Hard => (Skin.Violet, "Puzzle.Awesome!"),
            _ => (Skin.Red, "Puzzle.Amazing!"),
        };
        // A normal level gets the hard text too, but its banner is inactive.
        var difficulty = hardness == LevelHardness.SuperHard ? "FirstTry.Super Hard Level" : "FirstTry.Hard Level";
        Children =
        [
            sparks = new Node
            {
                Y = 270, Alpha = 0,
                Children =
                [
                    new Sprite("Sign[Glow]", 760, 760), Spark(-420, 130, 84), Spark(-230, 250, 56), Spark(250, 270, 66),
                    Spark(425, 150, 100),
                ],
            },
            stars = new StarGroup(LevelHardness.Multiplier(hardness)) { Y = 270 },
            ribbon = new Ribbon(790, 176, skin, praise) { Alpha = 0, Tail = 110 },
            banner = new ButtonFace(420, 76, Skin.Yellow, difficulty)
            {
                Y = -104, Radius = 38, Scale = 0, Active = hardness != LevelHardness.Normal,
            },
        ];
        // The longest streak among the guests; null, and so no flame, when none of them has one.
        if (LevelGuests.All.Select(guest => guest.WinStreak).Max() is { } streak) ShowWinStreak(streak);
    }

    /// <param name="from">The place on the canvas from which the stars fly.</param>
    public void AppendShow(Sequence show, Vector2 from, Action landed)
    {
        show.Append(ribbon.FadeTo(1, 0.2f));
        for (var i = 0; i < stars.Stars.Count; i++)
        {
            var (star, (delay, peak, seconds)) = (stars.Stars[i], Swells[i]);
            // The targets are read here, before the end of the loop moves the star to its starting
            // point; the other way round it would fly to where it already is.
            show.Insert(delay, star.MoveTo(star.Position, Flight).SetEase(Ease.OutBack))
                .Insert(delay, star.RotateTo(star.Rotation, Flight).SetEase(Ease.OutCubic))
                .Insert(delay, star.ScaleTo(peak, seconds).SetEase(Ease.InOutSine))
                .Insert(delay + seconds, star.ScaleTo(0.9f, 0.2f).SetEase(Ease.InOutSine))
                .Insert(delay + seconds + 0.2f, star.ScaleTo(1, 0.15f).SetEase(Ease.InOutSine));
            (star.CanvasPosition, star.Rotation, star.Scale) = (from, 90, 0);
        }
        // The third star starts at 0.12 and flies for 0.6, so at 0.75 all have arrived, though the
        // first still settles in size until 0.95.
        show.CallAt(Flight + 0.15f, () => Celebration.Play("StarLanding", this, stars.Position))
            .CallAt(Flight + 0.15f, landed)
            .Insert(Flight + 0.15f, sparks.FadeTo(1, 0.2f))
            .Insert(Flight + 0.15f, banner.ScaleTo(1, 0.4f).SetEase(Ease.OutBack));
    }

    void ShowWinStreak(int streak)
    {
        var count = new RichText(Skin.Red.Text, 72, $"{streak - 1}") { Y = -26 };
        var flame = Add(new Sprite("Things[fire]", 160, 160)
        {
            Position = new(410, -150),
            Children = [count, new RichTextLocalize("Win.Streak", Skin.Violet.Text, 34) { Y = -96, Size = new(190, 48) }],
        });
        // A streak of 4 shows 3 for a second, then 4. The sequence belongs to the flame, so
        // completing the page's show doesn't hurry it.
        Tween.Sequence(flame).Interval(1).Call(() => count.Text = $"{streak}").Append(flame.PunchScale(0.3f, 0.4f, 2));
    }

    static Sprite Spark(float x, float y, float size)
    {
        var spark = new Sprite("Sign[Spark]", size, size) { Position = new(x, y) };
        // Fades down and back without end, at a pace set by the size: 0.93 seconds for 84, 0.62
        // for 56, which keeps the sparks out of step.
        spark.FadeTo(0.25f, size / 90).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
        return spark;
    }
}
