/*
 * Draws a single racer's lane and moves the balloon between the score last shown and the current
 * one. The constructor sets everything at RecordScore, and Show, called by the main menu, then
 * plays the difference and records it as shown. Show's answer tells the menu how long to wait; for
 * a winner that is infinity, and the arrived callback reports the end instead.
 */
namespace Velmora.Game.BalloonRace;

/// <summary>One racer's lane: name and rank on the meadow, the balloon at its height, the chest on a cloud above.</summary>
sealed class BalloonRisePlayerPanel : Node
{
    /// <summary>
    /// A balloon has 590 units from Ground to Summit. The caught chest drops from 450 to just below
    /// CaughtY, which follows Summit.
    /// </summary>
    const float Ground = -530, Summit = 60, ChestY = 450, CaughtY = Summit + 20;

    readonly RacerBalloon balloon;
    readonly Node rankMark;
    readonly Badge rankPlate;
    readonly RichText height;

    public BalloonRisePlayerPanel(int lane, BalloonRisePlayerBase racer)
    {
        var skin = racer.IsSelf ? Skin.Yellow : Skin.Blue;
        var steps = Enumerable.Range(1, Race.StageTarget);
        Children =
        [
            new Shape(8, Summit - Ground + 320, Palette.White.WithAlpha(150), Palette.White.WithAlpha(30)) { Y = -80, Radius = 4 },
            .. steps.Select(step => new Sprite("Sign[Spark]", 44, 44) { Y = HeightOf(step) + 300 }),
            new Sprite("Sign[Cloud]", 230, 92) { Y = ChestY - 62 },
            balloon = new RacerBalloon(lane, RacerBalloon.PortraitOf(racer)) { Y = HeightOf(racer.RecordScore) },
            ClaimButton = new DelayButton
            {
                Name = $"Chest{lane}", Y = ChestY, Size = new(140, 124), Children = [new Sprite(BalloonArt.Chest(Race.Stage), 140, 124)],
            },
            new ButtonFace(198, 80, skin) { Y = Ground - 92, Radius = 28 },
            NameOf(racer, skin.Text, new(0, Ground - 87)),
            rankPlate = new Badge("", 62, racer.IsSelf ? Skin.Red : Skin.Violet) { Y = Ground - 156 },
        ];
        height = balloon.Carry(new RichText(TextLooks.Gold, 74, $"{racer.RecordScore}") { Y = 72 });
        rankMark = balloon.Carry(new Sprite("Things[crown]", 92, 92) { Position = new(-34, 178), Rotation = 16 });
    }

    public DelayButton ClaimButton { get; }

    static BalloonRiseActivityManager Race => BalloonRiseActivityManager.Instance;

    /// <summary>
    /// A missing name becomes empty text and a long one is cut. The settlement and the level banner
    /// use it too, so names look alike there.
    /// </summary>
    public static NamePanelManager NameOf(BalloonRisePlayerBase racer, TextLook look, Vector2 place, float width = 176)
    {
        const int Letters = 8;
        return new(look, 34) { Position = place, Size = new(width, 48), Text = NamePanelManager.CutLongName(racer.Name ?? "", Letters) };
    }

    /// <summary>Moves to the racer's score, a whole lane in a second. Answers the seconds that takes.</summary>
    /// <param name="arrived">The winner has got the chest.</param>
    public float Show(BalloonRisePlayerBase racer, Action arrived)
    {
        rankPlate.Text = $"{racer.Rank}";
        rankMark.Active = racer is { Rank: 1, Score: > 0 };
        // Rank and crown are already up to date here, since another racer's move can change them
        // while this balloon stands still.
        if (racer.Score == racer.RecordScore) return 0;
        // With a target of 10, a rise from 4 to 7 takes 0.3 seconds. A fall takes as long as a
        // rise of the same size.
        var seconds = (float)Math.Abs(racer.Score - racer.RecordScore) / Race.StageTarget;
        if (racer.Score < racer.RecordScore) Pop();
        // Comes after the lines that compare with RecordScore, because it reports the new score as
        // seen.
        Race.RecordShown(racer);
        height.Text = $"{racer.Score}";
        balloon.KillTweens();
        balloon.MoveYTo(HeightOf(racer.Score), seconds).SetEase(Ease.InQuad);
        // Being first is not enough, the target must be reached as well. Everyone else answers a
        // finite time.
        if (racer.Rank != 1 || racer.Score < Race.StageTarget) return seconds;
        CatchChest(seconds).Call(arrived);
        return float.PositiveInfinity;
    }

    /// <summary>
    /// Score 0 gives -530 and the full target gives 60; with a target of 10, score 5 gives -235.
    /// The cast keeps the division from dropping the fraction.
    /// </summary>
    static float HeightOf(int score) => float.Lerp(Ground, Summit, (float)score / Race.StageTarget);

    void Pop() => RewardEffects.Shatter(this, balloon.Position + new Vector2(0, 220), Palette.White, Skin.Red.Top, Skin.Yellow.Top);

    /// <summary>
    /// The crown goes and the fountain starts at three quarters of the rise. Once the balloon is
    /// up, the chest falls to 50, dips to 36 and settles at 42. Drop and pause take 0.7 seconds, so
    /// arrived is called 0.7 seconds after the rise.
    /// </summary>
    Sequence CatchChest(float riseSeconds) => Tween.Sequence(this)
        .Interval(riseSeconds * 0.75f)
        .Call(() =>
        {
            rankMark.ScaleTo(0, 0.1f);
            RewardEffects.Fountain(this, new(0, ChestY));
        })
        .Interval(riseSeconds * 0.25f)
        .Call(() => GameManager.Sound.PlayAudio("SFX_Voyage_Success_Box"))
        .Append(ClaimButton.MoveYTo(CaughtY - 30, 0.2f).SetEase(Ease.InQuad))
        .Append(ClaimButton.MoveYTo(CaughtY - 44, 0.1f))
        .Append(ClaimButton.MoveYTo(CaughtY - 38, 0.1f))
        .Interval(0.3f);
}
