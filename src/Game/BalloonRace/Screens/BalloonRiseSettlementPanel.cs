/*
 * Plays the end of a stage over the darkened race. The constructor lays out headline, sentence and
 * standings but leaves them invisible, so the main menu must call either ShowWin or ShowFail
 * afterwards. Both set up their own hero picture and then share ShowWords, whose answer tells the
 * menu when its button may appear.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.BalloonRace;

/// <summary>The end of a stage, over the race: the chest or a sinking balloon, and everybody's place.</summary>
sealed class BalloonRiseSettlementPanel : Node
{
    const float HeroY = 130, StandingsY = -470;

    readonly Node black, headline, sentence, standings;

    public BalloonRiseSettlementPanel(string headlineTerm, string sentenceTerm)
    {
        Stretch = true;
        Children =
        [
            black = new Backdrop { Color = Palette.Hex("14093A", 228), Alpha = 0 },
            headline = new Ribbon(800, 170, Race.IsStageWon ? Skin.Red : Skin.Violet, headlineTerm) { Y = 680, Scale = 0 },
            sentence = new RichTextLocalize(sentenceTerm, Skin.Violet.Text, 58) { Y = 490, Size = new(920, 160), Scale = 0 },
            standings = new Plaque(1030, 300) { Y = StandingsY, Scale = 0, Children = [.. Race.Lanes.Select(Racer)] },
        ];
    }

    /// <summary>Null when the stage is lost.</summary>
    public Node? Chest { get; private set; }

    static BalloonRiseActivityManager Race => BalloonRiseActivityManager.Instance;

    /// <summary>The chest jumps over from the winner's balloon. Answers when the button may come.</summary>
    public float ShowWin(Node caught)
    {
        // Takes the headline's place among the children, so the light lies over the dark backdrop
        // but under the words.
        var light = Add(new RewardLight { Y = HeroY, Active = false }, headline.SiblingIndex);
        // Starts small where the lane's chest hangs. That one is hidden in the same step, so the
        // player sees one chest that grows as it flies.
        var chest = Chest = Add(new Sprite(BalloonArt.Chest(Race.Stage)) { Scale = 0.27f });
        (chest.CanvasPosition, caught.Active) = (caught.CanvasPosition, false);
        chest.ScaleTo(1, 0.4f);
        Tween.Sequence(this).Append(chest.JumpTo(new(0, HeroY - 40), 450, 0.55f)).Call(() =>
        {
            chest.PunchScale(0.08f, 0.4f, swings: 2);
            light.Show(0.3f);
            Celebration.Play("FallingConfetti", this, new(0, Height / 2));
        });
        // The jump takes 0.55 seconds, so the words start just after the chest has landed.
        return ShowWords(0.6f);
    }

    public float ShowFail()
    {
        Add(new Sprite("Sign[Cloud]", 560, 224) { Y = HeroY - 260, Tint = Palette.Hex("A9A4D8") }).PunchScale(0.1f, 0.6f, swings: 1);
        var balloon = Add(RacerBalloon.OfPlayer());
        (balloon.Y, balloon.Scale) = (HeroY - 150, 1.55f);
        // Sinks from -20 to -120 while it tilts. The words don't wait for it.
        balloon.MoveYTo(HeroY - 250, 1.2f);
        balloon.RotateTo(9, 1.2f);
        return ShowWords(0.1f);
    }

    float ShowWords(float delay)
    {
        black.FadeTo(1, 0.3f);
        // Headline, sentence and standings start 0.15 seconds apart. After a win that is at 0.6,
        // 0.75 and 0.9 seconds, with the last one done at 1.2. The answer is 1.0, so the button
        // begins to grow while the standings still do. The wide standings get a weaker overshoot
        // than the words.
        foreach (var (i, part) in new[] { headline, sentence, standings }.Index())
            part.ScaleTo(1, 0.3f).SetEase(Ease.OutBack, part == standings ? 1 : 3).SetDelay(delay + i * 0.15f);
        return delay + 0.4f;
    }

    static Node Racer(BalloonRisePlayerBase racer, int lane) => new()
    {
        X = (lane - BalloonArt.PlayersLane) * 194,
        Children =
        [
            new Sprite(RacerBalloon.PortraitOf(racer), 150, 150) { Y = 22 },
            new Badge($"{racer.Rank}", 66, racer.Rank == 1 ? Skin.Yellow : Skin.Blue) { Position = new(54, 84) },
            BalloonRisePlayerPanel.NameOf(racer, racer.IsSelf ? TextLooks.Gold : Skin.Violet.Text, new(0, -88)),
        ],
    };
}
