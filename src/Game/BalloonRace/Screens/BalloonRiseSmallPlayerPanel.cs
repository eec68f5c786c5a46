/*
 * Builds a small card for one racer, with the player's own in yellow, from the scores at that
 * moment; it does not follow later changes.
 */
namespace Velmora.Game.BalloonRace;

/// <summary>A racer in the banner before a level: face, name and height.</summary>
sealed class BalloonRiseSmallPlayerPanel : Card
{
    public BalloonRiseSmallPlayerPanel(BalloonRisePlayerBase racer) : base(172, 176, racer.IsSelf ? Skin.Yellow : Skin.Ivory)
    {
        // Used for both bar and label: a score of 3 with a target of 10 fills 0.3 of the bar and
        // reads 3/10.
        var target = BalloonRiseActivityManager.Instance.StageTarget;
        Radius = 32;
        Children =
        [
            new Sprite(RacerBalloon.PortraitOf(racer), 84, 84) { Y = 42 },
            BalloonRisePlayerPanel.NameOf(racer, TextLooks.Reading, new(0, -18), width: 150),
            new ProgressBar(148, 36, Skin.Pink) { Y = -58, Share = (float)racer.Score / target, Text = $"{racer.Score}/{target}" },
        ];
    }
}
