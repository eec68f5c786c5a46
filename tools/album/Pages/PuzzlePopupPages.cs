namespace Velmora.Album.Pages;

/// <summary>What pops up around a level.</summary>
public sealed class PuzzlePopupPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("popup-first-taps", driver => PuzzlePages.Open(driver, 1, seconds: 3)) { Seconds = 0 },
        new("popup-new-prop", driver => PuzzlePages.Open(driver, 5, seconds: 1.5f)),
        new("popup-prop-guide", driver =>
        {
            PuzzlePages.Open(driver, 5, seconds: 2);
            driver.Tap("Claim");
            driver.Advance(2);
        }),
        new("popup-new-element", driver => PuzzlePages.Open(driver, 11, seconds: 2.5f)),
        new("popup-try-ice", driver => Try(driver, 11)),
        new("popup-try-glue", driver => Try(driver, 21)),
        new("popup-first-hard", driver => Show(driver, 30, nameof(GameFirstTryPanel), null)),
        new("popup-pause", driver => Show(driver, 12, nameof(GameSettingPanel), "ShowByClick")),
        new("popup-pause-hard", driver => Show(driver, 30, nameof(GameSettingPanel), "ShowByFocus")),
        new("popup-leave", driver => Show(driver, 12, nameof(GameLoseLifePanel), false)),
    ];

    static void Try(StageDriver driver, int level)
    {
        PuzzlePages.Open(driver, level);
        driver.Tap("OK");
    }

    static void Show(StageDriver driver, int level, string form, object? data)
    {
        PuzzlePages.Open(driver, level);
        GameManager.UI.ShowUIForm(form, userData: data);
    }
}
