namespace Velmora.Album.Pages;

/// <summary>What pops up around a level.</summary>
public sealed class PuzzlePopupPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("popup-first-taps", driver => PuzzlePages.Open(driver, 1, seconds: 3)) { Seconds = 0 },
        new("popup-pause", driver => Show(driver, 12, nameof(GameSettingPanel), "ShowByClick")),
        new("popup-pause-hard", driver => Show(driver, 30, nameof(GameSettingPanel), "ShowByFocus")),
        new("popup-leave", driver => Show(driver, 12, nameof(GameLoseLifePanel), false)),
    ];

    static void Show(StageDriver driver, int level, string form, object? data)
    {
        PuzzlePages.Open(driver, level);
        GameManager.UI.ShowUIForm(form, userData: data);
    }
}
