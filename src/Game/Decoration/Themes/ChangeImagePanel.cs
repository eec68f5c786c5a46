/*
 * Shows the chosen background with sample tiles, and a drawer with a tab for each of the two
 * lists. OnInit subscribes to the common events, shows the choice, slides the drawer up and fills
 * the first tab a frame later. Choices and purchases come back as events to OnCommonEvent, which
 * redraws preview, samples and lists, and celebrates a bought tile skin. OnRelease ends the
 * subscription and empties both lists.
 */
namespace Velmora.Game.Decoration;

/// <summary>
/// The themes: a drawer of backgrounds and tile skins, which slides over what is chosen. A tap above it lets it sink, and brings it back.
/// </summary>
public sealed class ChangeImagePanel : CenterForm
{
    const float DrawerTop = 500, SunkY = -1380, SlideSeconds = 1, SkinRowHeight = 300;
    /// <summary>
    /// The 15 samples make three rows of five, with the pictures 2 to 16 of the chosen skin.
    /// </summary>
    const int SampleColumns = 5, SampleCount = 15, FirstKind = 2;

    readonly Sprite preview;
    readonly Grid samples;
    readonly Node drawer, tileNews;
    readonly TabFace[] tabs;
    readonly ScrollArea backgrounds;
    readonly LoopScrollView<TileImageCell> skins;
    bool isOpen;

    public ChangeImagePanel()
    {
        // Made before Children, which takes both the faces and a button for each of them.
        tabs =
        [
            new TabFace("Decoration.Backgrounds", -200, DrawerTop, width: 390),
            new TabFace("Decoration.Tiles", 200, DrawerTop, width: 390),
        ];
        // Reaches from 24 below the drawer's top to the canvas's lower edge, measured from the
        // middle: a canvas 1920 high gives 500 + 960 - 24 = 1436.
        var listSize = new Vector2(1008, DrawerTop + Stage.CanvasHeight / 2 - 24);
        Children =
        [
            new SceneCover(),
            preview = new Sprite { Name = "Preview" },
            new DelayButton { Name = "BG_DelayBtn", Stretch = true, BtnAnimType = BtnAnimType.None, Clicked = () => Slide(!isOpen) },
            samples = new Grid
            {
                Name = "Samples", Columns = SampleColumns, Cell = new(TileArt.CellWidth, TileArt.CellHeight), Size = new(700, 410),
            },
            drawer = new Node
            {
                Anchor = Anchors.Bottom,
                Children =
                [
                    new Node
                    {
                        // Lifts the origin from the bottom edge to the middle of the canvas, which
                        // is where DrawerTop counts from.
                        Y = Stage.CanvasHeight / 2,
                        Children =
                        [
                            new PageBody(DrawerTop),
                            .. tabs,
                            .. tabs.Select(TabButton),
                            tileNews = new Sprite("Sign[Dot]", 48, 48) { Position = new(370, DrawerTop + 84) },
                            backgrounds = new ScrollArea
                            {
                                Name = "BG_Scroll", Size = listSize, Pivot = Anchors.Top, Y = DrawerTop - 24, ContentPaddingBottom = 40,
                            },
                            skins = new LoopScrollView<TileImageCell>(SkinRowHeight)
                            {
                                Size = listSize, Pivot = Anchors.Top, Y = DrawerTop - 24,
                            },
                        ],
                    },
                ],
            },
            new OwnedCoins { Position = OwnedCoins.PlaceOfSign },
            new CloseButton(112) { Name = "Close_Btn", Anchor = Anchors.Top, Position = new(456, -98), Clicked = HideSelf },
        ];
        (skins.PaddingTop, skins.PaddingBottom, skins.Spacing) = (20, 60, 20);
    }

    static PlayerDataComponent Player => GameManager.PlayerData;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Paired with the Unsubscribe in OnRelease; without that, a released panel would go on
        // answering events.
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        tileNews.Active = Player.IsShowChangeImageToggleRedPoint;
        // Has to come before Slide, which fades the sample tiles that are made here.
        ShowChosen();
        Stage.Current.Post(() => ShowTab(0)); // in the next frame: this one has the background to paint, and the drawer is still sunk
        (drawer.Y, samples.Y) = (SunkY, 100);
        // Starts from the sunk place set just above, so the drawer rises at each opening.
        Slide(open: true);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReveal()
    {
        base.OnReveal();
        // A form that lay above, such as BuyBGPanel, may have changed what the player owns.
        RefreshLists();
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        backgrounds.OnReset();
        skins.UpdateData([]);
        base.OnRelease();
    }

    protected override void OnResized()
    {
        base.OnResized();
        // The null check covers a resize that comes before the constructor has made the preview.
        preview?.Scale = MathF.Max(1, Height / SceneFrame.Height);
    }

    Node TabButton(TabFace face, int index) => new DelayButton
    {
        Name = $"Tab{index}", Size = face.Size, Position = face.Position, BtnAnimType = BtnAnimType.None,
        Clicked = () =>
        {
            // One tap can do both: raise a sunk drawer and change the tab. A tap on the open tab
            // doesn't fill its list again, which would lose the scroll position.
            if (!isOpen) Slide(open: true);
            if (!face.IsOpen) ShowTab(index);
        },
    };

    /// <summary>The first row of tiles looks over the drawer; when it sinks, all of them come to the middle.</summary>
    void Slide(bool open)
    {
        // Set at the start of the slide, so a tap on the way turns the drawer round.
        isOpen = open;
        // The old tweens are stopped first, or they would pull against the new ones; the new slide
        // starts from wherever the drawer is.
        drawer.KillTweens();
        samples.KillTweens();
        drawer.MoveYTo(open ? 0 : SunkY, SlideSeconds).SetEase(Ease.OutCubic);
        samples.MoveYTo(open ? DrawerTop + 60 : 100, SlideSeconds).SetEase(Ease.OutCubic);
        // Skips the first five, which stay visible. The other ten fade in half the time of the
        // slide.
        foreach (var tile in samples.Children.Skip(SampleColumns))
        {
            tile.KillTweens();
            tile.FadeTo(open ? 0 : 1, SlideSeconds / 2);
        }
    }

    void ShowChosen()
    {
        preview.Key = PlayDataUtil.GetBigBgImageName(ThemeRules.ChosenBackground);
        EngineUtility.AddChild(
            samples, () => new Sprite(), SampleCount, (i, tile) => tile.Key = $"TileIcons{ThemeRules.ChosenSkin}[{FirstKind + i}]");
    }

    void ShowTab(int index)
    {
        for (var i = 0; i < tabs.Length; i++) tabs[i].IsOpen = i == index;
        (backgrounds.Active, skins.Active) = (index == 0, index == 1);
        if (index == 0) ShowBackgrounds();
        else ShowSkins();
    }

    void ShowBackgrounds()
    {
        var table = ThemeRules.Backgrounds;
        // The tab can be opened repeatedly, so the old columns go first; otherwise each visit
        // would add them again.
        backgrounds.OnReset();
        backgrounds.AddColumnLast(new StoryBGItem(backgrounds));
        // EventBGItem reads this theme's rows as soon as it is made, so the key must exist.
        if (table.BGThemeDict.ContainsKey(ThemeRules.EventTheme)) backgrounds.AddColumnLast(new EventBGItem(backgrounds));
        foreach (var theme in table.NonEventThemeList) backgrounds.AddColumnLast(new ThemeColumn(theme));
        backgrounds.OnInit();

        // Read before it is recorded, as the scroll target below depends on whether this is the
        // first visit.
        var isFirstTime = !Player.GetEverFocusedOnEventBGItemInChangeImagePanel();
        if (isFirstTime) Player.RecordEverFocusedOnEventBGItemInChangeImagePanel(true);
        // at once: the drawer is still on its way, and the rows between needn't be drawn
        backgrounds.VerticalPosition = ThemeRules.ScrollTarget(ThemeRules.ChosenBackground, table.NonEventThemeList.Count, isFirstTime);
        backgrounds.AlignToRow();
    }

    void ShowSkins()
    {
        // Opening the tab counts as having seen the news: the dot and the player's flag are
        // cleared together.
        if (tileNews.Active) Player.IsShowChangeImageToggleRedPoint = tileNews.Active = false;
        var ids = ThemeRules.ListedSkins();
        var isFirstTime = !Player.GetEverFocusedOnFirstTileItemInChangeImagePanel();
        if (isFirstTime) Player.RecordEverFocusedOnFirstTileItemInChangeImagePanel(true);
        skins.UpdateData(ids);
        // IndexOf gives -1 when the chosen skin isn't listed, and Max turns that into the top row.
        // The first visit starts at the top too.
        skins.JumpTo(isFirstTime ? 0 : Math.Max(0, ids.IndexOf(ThemeRules.ChosenSkin)));
    }

    void RefreshLists()
    {
        backgrounds.Refresh();
        // A hidden skin list can wait, because ShowSkins fills it anew when its tab opens.
        if (skins.Active) skins.UpdateData(ThemeRules.ListedSkins());
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (args is not CommonEventArgs { Type: CommonEventType.ChangBGImageID or CommonEventType.ChangeTileIconID
            or CommonEventType.BuyTileID } news)
        {
            return;
        }
        ShowChosen();
        RefreshLists();
        if (news.Type != CommonEventType.BuyTileID) return;
        // Takes the last id as the one just bought, so a purchase has to be added to the list
        // before its event is fired.
        var bought = BGModel.Instance.Data.HaveBuyTileIDs.Last();
        // Searched after the lists were refreshed. If the skin's cell isn't on display, for
        // instance under the other tab, there is no celebration.
        if (skins.Descendants().OfType<TileImageCell>().FirstOrDefault(cell => cell.ActiveInTree && cell.SkinId == bought) is not { } cell) return;
        cell.Celebrate();
        // Three fireworks from left to right, at -320, 0 and 320 from the cell, after 0, 0.25 and
        // 0.5 s.
        foreach (var side in (float[])[-1, 0, 1])
        {
            // before the drawer: the rows below would hide it
            Tween.Delay(0.25f * (side + 1), () => Add(StoryEffects.Firework(cell.CanvasPosition + new Vector2(side * 320, 260))), this);
        }
        RewardEffects.Fountain(this, cell.CanvasPosition);
    }

    /// <summary>
    /// Holds just the theme's number. The cell looks up everything else at each Show, so a refresh
    /// is enough to bring a theme up to date.
    /// </summary>
    sealed class ThemeColumn(int theme) : ScrollColumn<BGThemeCell>(BGThemeCell.RowHeight)
    {
        protected override void Show(BGThemeCell row) => row.Init(theme);
    }
}
