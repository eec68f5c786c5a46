/*
 * Leads a card season through its panels: a preview in the last day before the start, the start, a
 * countdown in the last two days, and the end, after which the data is reset. The steps share the
 * flags and times in CardModel, and a step whose moment hasn't come calls End at once.
 */
namespace Velmora.Game;

// the card season: each season brings forms of its own, named after its id
partial class MapSteps
{
    void PreviewCardSeason()
    {
        var cards = CardModel.Instance;
        var untilStart = cards.CardPreviewStartTime - Now;
        // Exactly 24 hours before the start the preview is due; at the start itself the difference
        // is zero and it no longer is.
        if (!IsCardSeasonHere(cards) || cards.ShowedPreviewPanel || untilStart <= TimeSpan.Zero || untilStart > TimeSpan.FromHours(24))
        {
            End(ProcessType.ShowCardSetPreviewPanel);
            return;
        }
        Show(ProcessType.ShowCardSetPreviewPanel, $"CardSetStartPanel{cards.CardActivityID}", shown: RecordPreview);
    }

    void StartCardSeason()
    {
        var cards = CardModel.Instance;
        if (!IsCardSeasonHere(cards) || cards.ShowedStartPanel || cards.CardEndTime <= Now) End(ProcessType.ShowCardSetStartPanel);
        else Show(ProcessType.ShowCardSetStartPanel, $"CardSetStartPanel{cards.CardActivityID}", shown: RecordPreview, endsStep: true);
    }

    void CountDownCardSeason()
    {
        var cards = CardModel.Instance;
        var untilEnd = cards.CardEndTime - Now;
        // Only who has seen the start panel is warned. With 48 hours left the panel shows, with 49
        // it doesn't, and after the end the difference is negative.
        if (!cards.ShowedStartPanel || cards.ShowedCountdownPanel || untilEnd <= TimeSpan.Zero || untilEnd > TimeSpan.FromHours(48)) End(ProcessType.ShowCardSetCountDownPanel);
        else Show(ProcessType.ShowCardSetCountDownPanel, $"CardSetEndPanel{cards.CardActivityID}", shown: () => cards.ShowedCountdownPanel = true);
    }

    void EndCardSeason()
    {
        const ProcessType step = ProcessType.ShowCardSetEndPanel;
        var cards = CardModel.Instance;
        if (!IsSet(cards.CardEndTime) || cards.CardEndTime > Now)
        {
            End(step);
            return;
        }
        // Nothing to say goodbye to, or it has been said: the season is cleared without a panel.
        if (!cards.ShowedStartPanel || cards.ShowedEndPanel)
        {
            cards.ResetData();
            End(step);
            return;
        }
        // If the panel can't be shown, the data is reset at once, so a finished season doesn't
        // linger.
        Show(step, $"CardSetEndPanel{cards.CardActivityID}", endsStep: true, failed: cards.ResetData);
    }

    /// <summary>
    /// Asked only before the preview and the start; the countdown and the end go by
    /// ShowedStartPanel instead.
    /// </summary>
    static bool IsCardSeasonHere(CardModel cards) => NowLevel >= Constant.GameConfig.UnlockCardSetLevel && cards.IsHaveCardAsset;

    static void RecordPreview()
    {
        CardModel.Instance.ShowedPreviewPanel = true;
        Hud?.cardSetEntrance?.Refresh();
    }
}
