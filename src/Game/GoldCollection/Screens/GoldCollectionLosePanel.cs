/*
 * Tells a player what gold is lost with the level, on special gold levels where some was
 * collected. ShowFailPanel shows the full stage bar if that gold would have completed the stage,
 * and otherwise the pan with the count.
 */
using Velmora.Game.LevelFlow;
using static Velmora.Game.GoldCollection.GoldCollectionFeature;

namespace Velmora.Game.GoldCollection;

/// <summary>Who gives the level up gets none of its gold, nor the prize that it would perhaps have brought.</summary>
public sealed class GoldCollectionLosePanel : BaseGameFailPanel
{
    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.GoldCollectionLosePanel;

    public override bool IsShowFailPanel => Collected > 0 && DTLevelUtil.IsSpecialGoldTile(GameManager.PlayerData.RealLevel(0));

    static int Collected => LevelAttempt.Current.Gold;

    public override void ShowFailPanel()
    {
        // With 40 in the stage and a target of 50, 15 collected make 55 and show the lost prize; 5
        // make 45 and fall through to the count.
        if (Gold.CurrentTask is { } task && Gold.GoldInStage + Collected >= task.TargetNum)
        {
            var bar = Add(new StageBar { Y = PictureY });
            bar.ShowStage(task, task.TargetNum);
            PopIn(bar);
            Add(Caption("Gold.LoseTaskReward"));
            return;
        }
        var pan = Add(new Sprite("GoldPan", 320, 320) { Position = new(-70, PictureY) });
        pan.Add(new RichText(TextLooks.Gold, 120, $"x{Collected}") { X = 250 });
        PopIn(pan);
        Add(Caption(GameManager.Localization.GetString("Gold.LoseGolds", "<color=#217F02>", "</color>")));
    }
}
