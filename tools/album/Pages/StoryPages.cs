/*
 * Stages the story's areas, the panels around them and the theme chooser. Places draws areas
 * straight onto sheets, twelve to a sheet, and for the half-restored state ShowPrices adds the
 * buttons for what can come next. The other scenes go through Open, which reaches the map, jumps
 * to an area and a number of restored objects, and shows a form. Decorate and Themes wrap it with
 * the player state that their panels need and an optional tap, and ScrollThrough keeps a list
 * moving.
 */
using Velmora.Game.Decoration;

namespace Velmora.Album.Pages;

/// <summary>The story: every place worn out and restored, the screens that wake them up, and the themes.</summary>
public sealed class StoryPages : AlbumPages
{
    /// <summary>
    /// Twelve in four columns make the three rows that Places reckons with. HalfRestored is also
    /// the value by which Places decides to show prices, so another page with 4 restored would show
    /// them too.
    /// </summary>
    const int PerSheet = 12, Columns = 4, HalfRestored = 4;

    public override IEnumerable<Page> Pages =>
    [
        .. Enumerable.Range(0, 4).SelectMany(sheet => new[]
        {
            Places(sheet, "worn", 0), Places(sheet, "half", HalfRestored), Places(sheet, "restored", 99),
        }),
        new("story-map", driver =>
        {
            Open(driver, "MapTopPanelManager", area: 2, restored: 6);
            driver.Tap("Character2");
        }),
        new("story-wide", driver => Open(driver, "MapTopPanelManager", area: 11, restored: 5)) { Size = (1920, 1080) },
        new("story-wide-popup", driver => Open(driver, nameof(EarnMoreStarPanel), area: 7, userData: 2)) { Size = (1920, 1080) },
        new("story-tall", driver => Decorate(driver, area: 20, restored: 5)) { Size = (1080, 2400) },
        new("story-guide", driver =>
        {
            // This record, made before the panel opens, is all that sets the page apart from
            // story-dialogue, which opens the same panel for the same 5 seconds.
            StoryModel.Instance.RecordShowStoryData(1, 0);
            Open(driver, nameof(DecorationOperationPanel));
        }) { Seconds = 5 },
        new("story-unlock", driver =>
        {
            Open(driver, "MapTopPanelManager", area: 2, restored: 8);
            // The completion has to fall between the jump to 8 restored objects and the opening of
            // the chapters, so that panel is opened here and not by Open.
            StoryProgress.AcceptCompletion();
            GameManager.UI.ShowUIForm(nameof(DecorationViewPanel));
        }) { Seconds = 0.7f },
        new("story-dialogue", driver => Open(driver, nameof(DecorationOperationPanel))) { Seconds = 5 },
        new("story-dialogue-reef", driver => Decorate(driver, area: 26, restored: 2, tap: "Unlock3")) { Seconds = 7 },
        new("story-remark-before-dialogue", driver => Decorate(driver, area: 3, restored: 3, tap: "Unlock4")) { Seconds = 3.4f },
        new("story-decorating", driver => Decorate(driver, area: 1, restored: 1)),
        new("story-remark", driver => Decorate(driver, area: 46, restored: 3, tap: "Character1")),
        new("story-chest", driver => Decorate(driver, area: 5, restored: 4, tap: "chestButton")),
        new("story-washing", driver => Decorate(driver, area: 1, restored: 0, tap: "Unlock1")) { Seconds = 3 },
        new("story-broom", driver => Decorate(driver, area: 2, restored: 7, tap: "Unlock8")) { Seconds = 2.4f },
        new("story-volcano", driver => Decorate(driver, area: 15, restored: 10, tap: "Unlock11")) { Seconds = 2.9f },
        new("story-sneeze", driver => Decorate(driver, area: 19, restored: 3, tap: "Unlock4")) { Seconds = 2.75f },
        new("story-complete", driver => Decorate(driver, area: 3, restored: 8, tap: "Star4")) { Seconds = 0.5f },
        new("story-earn-stars", driver => Open(driver, nameof(EarnMoreStarPanel), userData: 2)),
        new("story-chapters", driver => Open(driver, nameof(DecorationViewPanel), area: 3, restored: 6)),
        new("story-chapters-scrolling", driver => ScrollThrough(Open(driver, nameof(DecorationViewPanel), area: 48))),
        new("story-download", driver =>
        {
            // With fetches off, Open makes no AddMissing call for area 12 before its chapter is
            // tapped; the picture follows 0.08 seconds later.
            Open(driver, nameof(DecorationViewPanel), area: 12, fetches: false);
            driver.Tap(driver.Find("Chapter12").Find("ChapterButton")!);
        }) { Seconds = 0.08f },
        new("story-visit", driver => ((DecorationViewPanel)Open(driver, nameof(DecorationViewPanel), area: 3)).Visit(1)),
        new("story-coming-soon", driver => Open(driver, nameof(DecorationViewPanel), area: 48)),
        new("themes-backgrounds", driver => Themes(driver)),
        new("themes-story", driver =>
        {
            Themes(driver);
            ((ScrollArea)driver.Find("BG_Scroll")).VerticalPosition = 1;
        }),
        new("themes-scrolling", driver => ScrollThrough(Open(driver, nameof(ChangeImagePanel)))),
        new("themes-tiles", driver => Themes(driver, tap: "Tab1")),
        new("themes-tiles-bought", driver =>
        {
            Themes(driver, tap: "Tab1");
            // The coins arrive while the panel is already open, and a second passes before the tap
            // on SkinButton.
            GameManager.PlayerData.AddItemNum(TotalItemData.Coin, 1000);
            driver.Advance(1);
            driver.Tap("SkinButton");
        }) { Seconds = 0.35f },
        new("themes-preview", driver =>
        {
            Themes(driver);
            GameManager.PlayerData.BGImageIndex = ThemeRules.StoryIds + 1;
            driver.Tap(new Vector2(0, 900));
        }) { Seconds = 1.5f },
        new("themes-dissolve", driver =>
        {
            Open(driver, nameof(MapMainBGPanel));
            // Leaves only the background panel in view before the event asks for another
            // background, so the change isn't covered by other forms.
            GameManager.UI.HideAllUIForm([nameof(MapMainBGPanel)]);
            GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.UseBGSmall, 35));
        }) { Seconds = 0.8f },
        new("themes-buy", driver => Themes(driver, tap: "BG2")),
        new("themes-new-background", driver => Open(driver, nameof(GetBGPanel), userData: 8)),
    ];

    /// <param name="restored">So many objects stand; those that can follow show their price.</param>
    static Page Places(int sheet, string name, int restored) => new($"story-places-{name}-{sheet + 1}", driver =>
    {
        ReachMap(driver);
        var root = driver.Stage.Root.Add(new Shape(1080, 1920, Palette.Ink) { SortOrder = 100 });
        // The second condition ends the last sheet early when there are fewer areas than cells.
        for (var i = 0; i < PerSheet && sheet * PerSheet + i < AreaPlan.Count; i++)
        {
            // Area ids start at 1, so sheet 1 begins with 13.
            var id = sheet * PerSheet + i + 1;
            // Places are measured from the middle of the sheet: i = 5 is column 1, row 1, and
            // lands at (-135, 0). A clip of 1070 by 1920 at a quarter is 267.5 by 480, which just
            // fits the steps of 270 and 484.
            var place = new Vector2((i % Columns - 1.5f) * 270, (1 - i / Columns) * 484);
            // The first restored positions get 1 and the rest 0. With 4, positions 0 to 3 stand;
            // 99 covers an area with up to 99 objects.
            var area = new DecorationArea(id, position => position < restored ? 1 : 0);
            root.Add(new Clip { Size = new(1070, 1920), Scale = 0.25f, Position = place, Children = [area] });
            if (restored == HalfRestored) ShowPrices(area, restored);
        }
    }) { Size = (2160, 3840) };

    static void ShowPrices(DecorationArea area, int restored)
    {
        var items = GameManager.DataTable.Get<DTDecorateItem>().GetDecorateItems(area.AreaId);
        // Index comes before Skip, so position still counts from the start of the area and fits
        // area.Objects.
        foreach (var (position, item) in items.Index().Skip(restored))
        {
            // An item gets its price when all that it requires lies among the first restored
            // positions. With 4 restored, one that needs position 2 qualifies and one that needs
            // position 4 doesn't. An empty list qualifies, and so does an id not found, because
            // FindIndex then gives -1.
            if (item.Require.All(id => items.FindIndex(other => other.ID == id) < restored))
                area.Add(new UnlockDecorationItemBtn(position, _ => { })).Show(item, area.Objects[position].UnlockBtnPos);
        }
    }

    /// <summary>
    /// The order counts: map, fetch, 8 seconds, jump, then the form, so that the form opens on the
    /// area asked for. Area 1 with nothing restored makes no jump and keeps the state that ReachMap
    /// leaves. Area 48 is never fetched. The form is returned for callers that scroll it or call
    /// it.
    /// </summary>
    static Node Open(StageDriver driver, string form, int area = 1, int restored = 0, bool fetches = true, object? userData = null)
    {
        ReachMap(driver);
        if (fetches && area < 48) GameManager.Download.AddMissing(DecorationModel.GetAreaNameById(area));
        driver.Advance(8);
        if (area > 1 || restored > 0) StoryShortcut.JumpTo(area, restored);
        driver.Advance(0.2f);
        GameManager.UI.ShowUIForm(form, userData: userData);
        driver.Advance(0.6f);
        return GameManager.UI.GetUIForm(form)!;
    }

    /// <summary>
    /// The linear ease makes the place easy to reckon: t seconds into the first run it is 1 - t /
    /// 8, so 0.75 after 2 seconds.
    /// </summary>
    static void ScrollThrough(Node page)
    {
        var list = page.Find<ScrollArea>()!;
        Tween.Value(1, 0, 8, place => list.VerticalPosition = place).SetEase(Ease.Linear).SetLoops(-1, yoyo: true);
    }

    /// <summary>
    /// Both records are made before the panel opens, and the 20 stars are added after the jump
    /// inside Open but before the tap. For a tap on an Unlock button, give the number after
    /// restored: with 10 restored it is Unlock11.
    /// </summary>
    static void Decorate(StageDriver driver, int area, int restored, string? tap = null)
    {
        PlayerBehaviorModel.Instance.RecordHelpSecondGuide();
        StoryModel.Instance.RecordShowStoryData(area, restored);
        Open(driver, nameof(DecorationOperationPanel), area, restored);
        GameManager.PlayerData.AddItemNum(TotalItemData.Star, 20);
        driver.Advance(0.5f);
        if (tap != null) driver.Tap(tap);
    }

    /// <summary>
    /// The level is set before the panel opens, since it decides which themes the player can have.
    /// </summary>
    static void Themes(StageDriver driver, string? tap = null)
    {
        GameManager.PlayerData.NowLevel = 60; // has some, may buy some, and can't have the others yet
        Open(driver, nameof(ChangeImagePanel), area: 3);
        driver.Advance(1);
        if (tap != null) driver.Tap(tap);
    }
}
