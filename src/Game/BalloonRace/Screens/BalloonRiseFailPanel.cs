/*
 * Shows the player what a lost level would cost in the race: their balloon, their score against
 * the stage's target, and a warning. IsShowFailPanel limits it to racers between ground and goal:
 * with a target of 10, scores 1 to 9 bring it up, while 0 and 10 do not, nor does an exit that
 * costs nothing.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.BalloonRace;

/// <summary>Warns that giving up brings the balloon back to the ground.</summary>
public sealed class BalloonRiseFailPanel : BaseGameFailPanel
{
    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.BalloonRiseLosePanel;

    /// <summary>Whoever has arrived keeps their height.</summary>
    public override bool IsShowFailPanel => Race.Score != 0 && Race.Score < Race.StageTarget && !LevelExit.CostsNothing;

    static BalloonRiseActivityManager Race => BalloonRiseActivityManager.Instance;

    public override void ShowFailPanel()
    {
        Add(new Sprite("Sign[Cloud]", 330, 132) { Position = new(-170, PictureY - 100) });
        Add(RacerBalloon.OfPlayer()).Position = new(-170, PictureY - 150);
        var score = $"{Race.Score} / {Race.StageTarget}";
        PopIn(Add(new ButtonFace(300, 140, Skin.Blue, score) { Position = new(150, PictureY) }));
        PopIn(Add(new Sprite("Things[collision]", 130, 130) { Position = new(-90, PictureY + 110) }), delay: 0.1f);
        var describeText = Add(Caption("Balloon.Warning"));
        // The two parameters put a colour tag around the part of the translated sentence that lies
        // between them.
        describeText.SetParameterValue("0", "<color=#217F04>");
        describeText.SetParameterValue("1", "</color>");
    }
}
