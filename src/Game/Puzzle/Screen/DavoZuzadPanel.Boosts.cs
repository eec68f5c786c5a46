using Velmora.Game.LevelFlow;

namespace Velmora.Game.Puzzle;

/// <summary>Boosters chosen before the level, and the one that an advert gave.</summary>
public sealed partial class DavoZuzadPanel
{
    static readonly TotalItemData[] Boosters = [TotalItemData.MagnifierBoost, TotalItemData.Prop_AddOneStep, TotalItemData.FireworkBoost];

    /// <summary>A booster is about to open the eighth slot: nothing else offers it meanwhile.</summary>
    bool willTriggerAddOneStep;

    bool OffersExtraSlot =>
        !willTriggerAddOneStep
        && GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockGameAddOneStepBoostLevel
        && !ProcedureUtil.IsCalendarLevel;

    /// <summary>Puts a booster to work on the board. Its presentation calls this when its picture has landed.</summary>
    public void UseBoost(TotalItemType boost)
    {
        if (PanelData == null) return;
        if (boost == TotalItemType.Prop_AddOneStep) play.AddSlot();
        else if (boost == TotalItemType.FireworkBoost) play.PlaceFireworks();
    }

    void DecideExtraSlot() =>
        willTriggerAddOneStep = IsSelected(TotalItemData.Prop_AddOneStep)
            || (GameManager.DataNode.GetData("UsedAdsBoost", false) && Stage.Current.Random.Next(2) == 1);

    /// <summary>Spends the chosen boosters and shows them after a while.</summary>
    void ShowBoost(float delayTime)
    {
        if (PanelData == null || ProcedureUtil.IsCalendarLevel) return;
        var boosts = Boosters.Where(IsSelected).ToList();
        foreach (var boost in boosts) Spend(boost);
        List<TotalItemType> types = [.. boosts.Select(boost => boost.TotalItemType)];
        willTriggerAddOneStep |= types.Contains(TotalItemType.Prop_AddOneStep);

        if (!GameManager.DataNode.GetData("UsedAdsBoost", false))
        {
            if (types.Count > 0) Present(nameof(GameShowBoostPanel), delayTime, types);
            return;
        }
        GameManager.DataNode.SetData("UsedAdsBoost", false);
        var isFirework = types.Contains(TotalItemType.Prop_AddOneStep) || (!willTriggerAddOneStep && Stage.Current.Random.Next(2) == 0);
        willTriggerAddOneStep |= !isFirework;
        Present(nameof(AdShowBoostPanel), delayTime, [isFirework ? TotalItemType.FireworkBoost : TotalItemType.Prop_AddOneStep], () =>
        {
            if (types.Count > 0) Present(nameof(GameShowBoostPanel), 0, types);
        });
    }

    static bool IsSelected(TotalItemData boost) => new BoosterChoice(boost).IsSelected;

    static void Spend(TotalItemData boost)
    {
        new BoosterChoice(boost).Spend();
        GameManager.Firebase.RecordMessageByEvent("Level_Booster_Use", ("Level", GameManager.PlayerData.NowLevel), ("boosterID", boost.ID));
    }

    /// <summary>
    /// The board takes no taps before the show, which waits for a prop at work. One that can't be shown costs nobody their boosters: they
    /// act at once.
    /// </summary>
    void Present(string form, float delayTime, List<TotalItemType> boosts, Action? next = null)
    {
        HoldTaps();
        AfterPopups(delayTime, Open);

        void Open()
        {
            if (holds > 1)
            {
                AfterPopups(0.1f, Open);
                return;
            }
            GameManager.UI.ShowUIForm(form, shown =>
            {
                FreeTaps();
                shown.SetHideCompleteAction(next);
            }, () =>
            {
                FreeTaps();
                boosts.ForEach(UseBoost);
                next?.Invoke();
            }, boosts);
        }
    }
}
