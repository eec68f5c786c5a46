namespace Velmora.Game.Cards;

/// <summary>For tests and the album, on their way to something else.</summary>
public static class CardTrials
{
    /// <summary>The player is past the welcome and the guides of the season that runs now.</summary>
    public static void JoinCardSeason(this StageDriver driver)
    {
        var cards = CardModel.Instance;
        cards.ShowedPreviewPanel = cards.ShowedStartPanel = cards.ShowedGuide = true;
        driver.AdvanceUntil(() => cards.IsInCardActivity, what: "the card season");
        CardSetEntrance.Current?.Refresh();
    }

    /// <summary>Gives the tap that a pack show waits for, if one does.</summary>
    public static void CollectCards(this StageDriver driver)
    {
        if (GameManager.UI.GetUIForm<GetCardPackPanel>() is { WaitsForTap: true }) driver.Tap(Vector2.Zero);
    }
}
