namespace Velmora.Game;

/// <summary>
/// The level screen. The rules live in <see cref="PuzzlePlay"/>; this form lays out what shows them, starts a level
/// and ends it. Its other files follow the play (Show), the props (Props) and the end of a level (End).
/// </summary>
public sealed partial class DavoZuzadPanel : CenterForm
{
    readonly Node top, bottom;
    readonly BoardView board;
    readonly SlotBarView bar;
    readonly HoldingRowView holdingRow;
    readonly SkillItem[] skills;
    readonly LevelSign sign;
    readonly Node effects;
    PuzzlePlay play = null!;

    public DavoZuzadPanel()
    {
        Children =
        [
            board = new BoardView { Name = "Board", Y = BoardY },
            bottom = new Node
            {
                Name = "Bottom", Anchor = Anchors.Bottom, Pivot = Anchors.Bottom, Size = new(1080, 760),
                Children =
                [
                    holdingRow = new HoldingRowView { Name = "HoldingRow", Anchor = Anchors.Bottom, Y = 648 },
                    bar = new SlotBarView { Name = "SlotBar", Anchor = Anchors.Bottom, Y = 458 },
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
                ],
            },
            top = new Node
            {
                Name = "Top", Anchor = Anchors.Top, Pivot = Anchors.Top, Size = new(1080, 200),
                Children =
                [
                    sign = new LevelSign { Anchor = Anchors.Top, Y = -98 },
                    new DelayButton
                    {
                        Name = "Setting_Btn", Anchor = Anchors.Top, X = 448, Y = -98, Size = new(118, 118),
                        Clicked = () => GameManager.UI.ShowUIForm("GameSettingPanel", userData: "ShowByClick"),
                        Children = [new ButtonFace(118, 118, Skin.Blue) { Radius = 44 }, new SymbolPicture(Symbol.Gear, Skin.Blue, 64) { Y = 5 }],
                    },
                ],
            },
            effects = new Node { Name = "Effects", Stretch = true },
        ];
    }

    /// <summary>Between the sign and the holding row; taller windows share the room they add.</summary>
    const float BoardY = 284;

    public override bool IsGuide => true;

    public DavoZuzadPanelData? PanelData { get; private set; }

    /// <summary>The rules of the level in play.</summary>
    public PuzzlePlay Play => play;

    public bool IsGameWin => PanelData != null && play.IsGameWin;

    public bool IsGameLose => PanelData != null && play.IsGameLose;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        PanelData = DavoZuzadPanelData.InitData();
        if (PanelData is { } data) StartLevel(data);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        if (PanelData == null)
        {
            LeaveUnplayable();
            return;
        }
        SlideIn(top, 500);
        SlideIn(bottom, -700);
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        if (PanelData != null) play.Advance(elapseSeconds);
        base.OnUpdate(elapseSeconds, realElapseSeconds);
    }

    public override void OnRelease()
    {
        board.Clear();
        bar.Warn(false);
        bar.Tiles.DestroyChildren();
        foreach (var tile in holdingRow.Children.OfType<TileItem>().ToArray()) tile.Destroy();
        effects.DestroyChildren();
        PanelData = null;
        base.OnRelease();
    }

    void StartLevel(DavoZuzadPanelData data)
    {
        play = new PuzzlePlay(data.DavoZuzadData, data.RecordRandomMoveDict, Stage.Current.Random) { Show = this, PraisesTaps = true };
        sign.Text.SetParameterValue("0", data.LevelNum.ToString(System.Globalization.CultureInfo.InvariantCulture), localize: false);
        sign.Text.Term = "Common.Level";

        board.Scale = data.DavoZuzadData.Scale;
        board.Position = new(data.DavoZuzadData.MoveVect[0] * 67 * board.Scale, BoardY - data.DavoZuzadData.MoveVect[1] * 68 * board.Scale);
        board.Lay(play, GameManager.PlayerData.TileImageIndex, dropsIn: true, Press);
        GameManager.Task.AddDelayTriggerTask(0.6f, () => GameManager.Sound.PlayAudio("DavoZuzadOpen"));

        bar.SetSlots(play.TileCellNum, offersExtra: true);
        bar.ExtraSlot.Clicked = PressExtraSlot;
        foreach (var skill in skills)
        {
            skill.SetFree(false);
            skill.Clicked = () => HandleSkillEvent(skill, isForceUse: false);
        }
        RefreshProps();
        holdingRow.Refresh(play.HoldingRow);
        GameManager.Sound.PlayMusic(GameManager.PlayerData.HappyBgMusicName);
    }

    /// <summary>The player never loses a life to a file that can't be played.</summary>
    void LeaveUnplayable()
    {
        if (GameManager.DataNode.GetData("UseLife", false)) GameManager.PlayerData.AddItemNum(TotalItemData.Life, 1);
        GameManager.DataNode.SetData("UseLife", false);
        ProcedureUtil.ProcedureGameToMap();
    }

    static void SlideIn(Node part, float from)
    {
        part.KillTweens();
        part.Y = from;
        part.MoveYTo(0, 0.4f).SetEase(Ease.OutBack).SetDelay(0.02f);
    }
}
