/*
 * Shows the gold event's button on the map while the event can still be played, and carries a won
 * level's gold into it. FlyReward sends the tokens off and notes their landing in hasGoldLanded;
 * ShowBarPopupAnim later reads and clears that flag. Both of its paths end the same map step, one
 * at once and the other from the bar's callback.
 */
using Velmora.Game.Map;
using static Velmora.Game.GoldCollection.GoldCollectionFeature;

namespace Velmora.Game.GoldCollection;

/// <summary>The gold rush on the map. It takes in the gold of a won level, and then sends out the bar on which stages are paid.</summary>
public sealed class GoldCollectionEntrance : EntranceUIForm
{
    /// <summary>Lower, the bar would lie over the faces of the story's people.</summary>
    const float LowestBar = -205;

    GoldBar? bar;
    bool hasGoldLanded;

    public GoldCollectionEntrance() : base("Gold.OnMap", "GoldPan", Skin.Yellow) => UIType = UIFormType.LeftUI;

    public override EntranceRank Rank => EntranceRank.Passing;

    /// <summary>
    /// The null pattern comes before the reads of gold, so a missing task manager merely hides the
    /// button.
    /// </summary>
    public override bool IsOnMap => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockGoldCollectionButtonLevel
        && GameManager.Task.GoldCollectionTaskManager is { } gold && !gold.EndTime.HasPassed() && !gold.CheckAllTaskComplete()
        && gold.DataTable.GoldCollectionStages.Count > 0;

    public override bool HasTokens => Active && GoldCollectionModel.Instance.LevelCollectNum > 0;

    public override TokenTurn TokenTurn => TokenTurn.Gold;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        hasGoldLanded = false;
    }

    public override void OnButtonClick() =>
        GameManager.UI.ShowUIForm(Gold.IsUnlocked ? nameof(GoldCollectionMenu) : nameof(GoldCollectionStartPanel));

    public override void Refresh()
    {
        // Runs before IsOnMap, which reads the end time and the tasks from this same manager.
        GameManager.Task.GoldCollectionTaskManager.OnInit();
        Active = IsOnMap;
        if (!Active) return;
        ShowTime(Gold.EndTime, OnCountdownOver, isDeadline: true);
        if (!Gold.IsUnlocked) ShowLocked(Constant.GameConfig.UnlockGoldCollectionLevel);
    }

    /// <summary>
    /// The count is read as an argument before started sets it to zero. From then on HasTokens is
    /// false, so the same gold is not flown twice.
    /// </summary>
    public override void FlyReward() => FlyTokens(
        "ElementGuide[3]", GoldCollectionModel.Instance.LevelCollectNum,
        started: () => GoldCollectionModel.Instance.LevelCollectNum = 0, landed: () => hasGoldLanded = true);

    /// <summary>Ends the map's step, at once if there is nothing new.</summary>
    public void ShowBarPopupAnim()
    {
        if (!hasGoldLanded && !Gold.IsHaveRewardByGoldCollection)
        {
            MapSteps.End(ProcessType.ShowGoldCollectionReward);
            return;
        }
        hasGoldLanded = false;
        bar ??= MapTopPanelManager.Current!.Add(new GoldBar());
        // The larger value is the higher place: a button at -300 sends the bar out at -205, one at
        // 100 at 100.
        bar.Show(MathF.Max(CanvasPosition.Y, LowestBar), () =>
        {
            Active = IsOnMap;
            MapSteps.End(ProcessType.ShowGoldCollectionReward);
        });
    }

    void OnCountdownOver()
    {
        Active = false;
        MapSteps.OnceMapIsFree(GoldCollectionSteps.EndGoldCollection);
    }
}
