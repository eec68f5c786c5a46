using Velmora.Game.Ads;

namespace Velmora.Game.Puzzle;

/// <summary>
/// The level screen. The rules live in <see cref="PuzzlePlay"/>; this form lays out what shows them and follows a level
/// from its start (Start) through the play (Show, Praise, Props, Boosts) to its end (End). Events tells what else it hears.
/// </summary>
public sealed partial class DavoZuzadPanel : CenterForm
{
    /// <summary>Between the sign and the holding row; taller windows share the room they add.</summary>
    const float BoardY = 284;

    /// <summary>How far the bars above and below slide out of sight.</summary>
    const float TopWay = 500, BottomWay = -800;

    readonly Node top, bottom;
    readonly Node center;
    readonly BoardView board;
    readonly SlotBarView bar;
    readonly HoldingRowView holdingRow;
    readonly SkillItem[] skills;
    readonly LevelSign sign;
    readonly LevelBars bars;
    readonly RichTextLocalize firstLevelGuide;
    readonly Node praise, effects;
    readonly PropShow propShow;
    readonly ShuffleSwirl swirl;
    readonly IdleHints hints;
    readonly AdvertOffers offers;
    PuzzlePlay play = null!;

    /// <summary>How many things keep the screen from taking taps: a prop at work, something that is about to open.</summary>
    int holds;

    public DavoZuzadPanel()
    {
        DaliyWatchAdsTemplate watchAds;
        DaliyWatchAdsTemplateNew watchAdsNew;
        KeepsSides = true; // a board is a picture
        Children =
        [
            center = new Node
            {
                Name = "Center", Y = BoardY, Children = [board = new BoardView { Name = "Board" }, swirl = new ShuffleSwirl()],
            },
            firstLevelGuide = new RichTextLocalize("Game.Guide tap", Skin.Violet.Text, 62)
            {
                Name = "FirstLevelGuide", Y = -100, Size = new(960, 160), Active = false,
            },
            praise = new Node { Name = "Praise", Anchor = Anchors.Bottom, BlocksTaps = false },
            bottom = new Node
            {
                Name = "Bottom", Anchor = Anchors.Bottom, Pivot = Anchors.Bottom, Size = new(1080, 760),
                Children =
                [
                    holdingRow = new HoldingRowView { Name = "HoldingRow", Anchor = Anchors.Bottom, Y = 648 },
                    new Node
                    {
                        Name = "Props", Anchor = Anchors.Bottom, Y = 220,
                        Children = skills =
                        [
                            new SkillItem(TotalItemData.Prop_Back) { X = -351 },
                            new SkillItem(TotalItemData.Prop_ChangePos) { X = -117 },
                            new SkillItem(TotalItemData.Prop_Absorb) { X = 117 },
                            new SkillItem(TotalItemData.Prop_Grab) { X = 351 },
                        ],
                    },
                    bar = new SlotBarView { Name = "SlotBar", Anchor = Anchors.Bottom, Y = 458 },
                    watchAds = new DaliyWatchAdsTemplate { Anchor = Anchors.Bottom, X = 430, Y = 640 },
                    watchAdsNew = new DaliyWatchAdsTemplateNew(x: 430) { Anchor = Anchors.Bottom, Y = 650 },
                ],
            },
            top = new Node
            {
                Name = "Top", Anchor = Anchors.Top, Pivot = Anchors.Top, Size = new(1080, 200),
                Children =
                [
                    bars = new LevelBars { Anchor = Anchors.Top, Y = -98 },
                    sign = new LevelSign { Anchor = Anchors.Top, Y = -98 },
                    timeBar = new TimeBar { Anchor = Anchors.Top, X = 20, Y = -98 },
                    new DelayButton
                    {
                        Name = "Setting_Btn", Anchor = Anchors.Top, X = 448, Y = -98, Size = new(118, 118), Clicked = OpenSettings,
                        Children =
                        [
                            settingFace = new ButtonFace(118, 118, Skin.Blue) { Radius = 44 },
                            new SymbolPicture(Symbol.Gear, Skin.Blue, 64) { Y = 5 },
                        ],
                    },
                ],
            },
            ActivityParent = new Node { Name = "Activities", Stretch = true },
            effects = new Node { Name = "Effects", Stretch = true, BlocksTaps = false },
            propShow = new PropShow(),
        ];
        WireClock();
        hints = new IdleHints(this, board, skills, watchAds);
        offers = new AdvertOffers(this, watchAds, watchAdsNew);
    }

    public override bool IsGuide => true;

    /// <summary>Null while no level is shown.</summary>
    public DavoZuzadPanelData? PanelData { get; private set; }

    /// <summary>The rules of the level in play.</summary>
    public PuzzlePlay Play => play;

    public bool IsGameWin => PanelData != null && play.IsGameWin;

    public bool IsGameLose => PanelData != null && play.IsGameLose;

    /// <summary>Where activities put what they show over a level; emptied at its end.</summary>
    public Node ActivityParent { get; }

    /// <summary>The middle of the slot bar, in world units.</summary>
    public Vector2 BarPos => bar.WorldPosition;

    /// <summary>The four prop buttons.</summary>
    public IReadOnlyList<SkillItem> SkillList => skills;

    /// <summary>Tiles still to clear, and all tiles of the level.</summary>
    public (int Surplus, int Total) SurplusNum => PanelData == null ? default : (play.SurplusCount, play.TotalCount);

    /// <summary>From 0 at the start to 1 when everything is cleared.</summary>
    public float GetFuuRate() => PanelData == null ? 0 : play.ClearedShare;

    /// <summary>A page that needs their room has the board alone behind it.</summary>
    public void ShowBars(bool isShown)
    {
        foreach (var part in (Node[])[top, bottom]) part.FadeTo(isShown ? 1 : 0, 0.2f);
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        // what was in the air when the player gave up neither wins nor loses the level
        if (PanelData is { IsGivenUp: false })
        {
            play.Advance(elapseSeconds);
            hints.Watch();
            offers.Watch(elapseSeconds);
        }
        base.OnUpdate(elapseSeconds, realElapseSeconds);
    }

    public override void OnRelease()
    {
        StopListening();
        swirl.Finish();
        propShow.Clear();
        hints.Cancel();
        offers.Hide();
        foreach (var tile in Descendants().OfType<TileItem>().ToArray()) tile.GiveBack();
        // sparks still in the air would fly again when the next level is shown
        foreach (var spark in Descendants().OfType<ParticleEffect>().ToArray()) spark.Destroy();
        board.Clear();
        foreach (var word in praise.Children) word.Active = false;
        bar.Warn(false);
        effects.DestroyChildren();
        ActivityParent.DestroyChildren();
        GameManager.ObjectPool.DestroyObjectPool(GoldFlyObject.Pool);
        (PanelData, ElementGuideFinish) = (null, null);
        (IsShowingRewardAnim, IsRefresh) = (false, true);
        base.OnRelease();
    }

    protected override void OnResized()
    {
        base.OnResized();
        if (PanelData is not { DavoZuzadData: var level }) return;
        DavoZuzad_LevelData.Place(level);
        PlaceBoard(level);
    }

    void HoldTaps()
    {
        holds++;
        Interactable = false;
    }

    void FreeTaps() => Interactable = --holds == 0;

    static void ShowPausePage() => GameManager.UI.ShowUIForm("GameSettingPanel", userData: "ShowByClick");

    void OpenSettings()
    {
        ShowPausePage();
        GameManager.Firebase.RecordMessageByEvent("Level_Setting", ("Level", GameManager.PlayerData.NowLevel));
    }

    static void Slide(Node part, float from, float to, Ease ease)
    {
        part.KillTweens();
        (part.Y, part.Alpha) = (from, 1);
        part.MoveYTo(to, 0.4f).SetEase(ease).SetDelay(0.02f);
    }
}
