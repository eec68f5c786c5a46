/*
 * Decides, step by step, which card season panel the map shows. Each step either shows something
 * or calls End at once, so that a step with nothing to do doesn't hold up the map. The flags in
 * CardModel keep panels from coming back, and the times come from CardSeason and the model.
 * PayOutCardPacks differs: it moves owned packs into the reward queue and ends when their show is
 * over.
 */
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Cards;

/// <summary>The card season on the map. Each season brings forms of its own, named after its id.</summary>
static class CardSteps
{
    static readonly TimeSpan Preview = TimeSpan.FromHours(24), Countdown = TimeSpan.FromHours(48);

    public static void PreviewCardSeason()
    {
        var cards = CardModel.Instance;
        var untilStart = CardSeason.NextStart - Dates.Now;
        // Both limits matter: a start exactly 24 hours away is previewed, one 25 hours away or
        // already reached isn't.
        if (!CardSeason.IsWithinReach || cards.ShowedPreviewPanel || untilStart <= TimeSpan.Zero || untilStart > Preview)
        {
            End(ProcessType.ShowCardSetPreviewPanel);
            return;
        }
        Show(ProcessType.ShowCardSetPreviewPanel, CardForms.Name<CardSetStartPanel>(), shown: RecordPreview);
    }

    public static void StartCardSeason()
    {
        var cards = CardModel.Instance;
        // Showing the panel records only the preview. ShowedStartPanel is set by
        // CardPrizes.ClaimWelcomePack, so until the welcome pack is claimed this step can show the
        // panel again.
        if (!CardSeason.IsWithinReach || cards.ShowedStartPanel || !CardSeason.IsRunning) End(ProcessType.ShowCardSetStartPanel);
        else Show(ProcessType.ShowCardSetStartPanel, CardForms.Name<CardSetStartPanel>(), shown: RecordPreview);
    }

    public static void CountDownCardSeason()
    {
        var cards = CardModel.Instance;
        var untilEnd = cards.CardEndTime - Dates.Now;
        // Only a player who joined the season is warned, once, in its last 48 hours.
        if (!cards.ShowedStartPanel || cards.ShowedCountdownPanel || untilEnd <= TimeSpan.Zero || untilEnd > Countdown)
            End(ProcessType.ShowCardSetCountDownPanel);
        else
        {
            Show(
                ProcessType.ShowCardSetCountDownPanel,
                CardForms.Name<CardSetEndPanel>(),
                shown: () => cards.ShowedCountdownPanel = true);
        }
    }

    public static void EndCardSeason()
    {
        const ProcessType step = ProcessType.ShowCardSetEndPanel;
        var cards = CardModel.Instance;
        // A season that is far off counts as over too: its data was made while the clock was ahead
        // and has to be cleared.
        if (!cards.CardEndTime.IsOver() && !CardSeason.IsFarOff)
        {
            End(step);
            return;
        }
        // Nobody who never joined, or has already seen the end, is owed a panel; the data is reset
        // directly.
        if (!cards.ShowedStartPanel || cards.ShowedEndPanel)
        {
            cards.ResetData();
            End(step);
            return;
        }
        // If the panel can't be shown, Settle still queues the unclaimed prizes and resets the
        // data, so nothing earned is lost.
        Show(step, CardForms.Name<CardSetEndPanel>(), failed: CardPrizes.Settle);
    }

    /// <summary>Unopened card packs can be opened now that a season runs.</summary>
    public static void PayOutCardPacks()
    {
        var rewards = RewardManager.Instance;
        foreach (var pack in CardUtil.Packs)
        {
            if (!CardModel.Instance.IsInCardActivity) break;
            var count = GameManager.PlayerData.GetItemNum(pack);
            // A pack is queued only once it has been taken from the player's items, or it would
            // count twice.
            if (count > 0 && GameManager.PlayerData.UseItem(pack, count, isPlayCoinAudio: true)) rewards.AddNeedGetReward(pack, count);
        }
        // This counts the whole queue, so rewards that were waiting before the loop are shown as
        // well.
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

    static void RecordPreview()
    {
        CardModel.Instance.ShowedPreviewPanel = true;
        CardSetEntrance.Current?.Refresh();
    }
}
