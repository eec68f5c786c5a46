using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Cards;

/// <summary>The card season on the map. Each season brings forms of its own, named after its id.</summary>
static class CardSteps
{
    public static void PreviewCardSeason()
    {
        var cards = CardModel.Instance;
        var untilStart = cards.CardPreviewStartTime - Now;
        if (!IsCardSeasonHere(cards) || cards.ShowedPreviewPanel || untilStart <= TimeSpan.Zero || untilStart > TimeSpan.FromHours(24))
        {
            End(ProcessType.ShowCardSetPreviewPanel);
            return;
        }
        Show(ProcessType.ShowCardSetPreviewPanel, $"CardSetStartPanel{cards.CardActivityID}", shown: RecordPreview);
    }

    public static void StartCardSeason()
    {
        var cards = CardModel.Instance;
        if (!IsCardSeasonHere(cards) || cards.ShowedStartPanel || cards.CardEndTime <= Now) End(ProcessType.ShowCardSetStartPanel);
        else Show(ProcessType.ShowCardSetStartPanel, $"CardSetStartPanel{cards.CardActivityID}", shown: RecordPreview, endsStep: true);
    }

    public static void CountDownCardSeason()
    {
        var cards = CardModel.Instance;
        var untilEnd = cards.CardEndTime - Now;
        if (!cards.ShowedStartPanel || cards.ShowedCountdownPanel || untilEnd <= TimeSpan.Zero || untilEnd > TimeSpan.FromHours(48))
            End(ProcessType.ShowCardSetCountDownPanel);
        else
        {
            Show(
                ProcessType.ShowCardSetCountDownPanel,
                $"CardSetEndPanel{cards.CardActivityID}",
                shown: () => cards.ShowedCountdownPanel = true);
        }
    }

    public static void EndCardSeason()
    {
        const ProcessType step = ProcessType.ShowCardSetEndPanel;
        var cards = CardModel.Instance;
        if (!IsSet(cards.CardEndTime) || cards.CardEndTime > Now)
        {
            End(step);
            return;
        }
        if (!cards.ShowedStartPanel || cards.ShowedEndPanel)
        {
            cards.ResetData();
            End(step);
            return;
        }
        Show(step, $"CardSetEndPanel{cards.CardActivityID}", endsStep: true, failed: cards.ResetData);
    }

    /// <summary>Unopened card packs can be opened now that a season runs.</summary>
    public static void PayOutCardPacks()
    {
        var rewards = RewardManager.Instance;
        foreach (var pack in (TotalItemData[])
        [
            TotalItemData.CardPack1, TotalItemData.CardPack2, TotalItemData.CardPack3, TotalItemData.CardPack4, TotalItemData.CardPack5,
        ])
        {
            if (!CardModel.Instance.IsInCardActivity) break;
            var count = GameManager.PlayerData.GetItemNum(pack);
            if (count > 0 && GameManager.PlayerData.UseItem(pack, count, isPlayCoinAudio: true)) rewards.AddNeedGetReward(pack, count);
        }
        if (rewards.NeedGetRewardCount == 0)
        {
            End(ProcessType.BackPayCardPack);
            return;
        }
        rewards.ShowNeedGetRewards(
            RewardPanelType.DefaultRewardPanel,
            autoGetReward: false,
            () => End(ProcessType.BackPayCardPack),
            onCreatePanelSuccess: HideMask);
    }

    static bool IsCardSeasonHere(CardModel cards) => NowLevel >= Constant.GameConfig.UnlockCardSetLevel && cards.IsHaveCardAsset;

    static void RecordPreview()
    {
        CardModel.Instance.ShowedPreviewPanel = true;
        Hud?.cardSetEntrance?.Refresh();
    }
}
