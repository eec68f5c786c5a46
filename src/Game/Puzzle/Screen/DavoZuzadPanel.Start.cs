using System.Globalization;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Puzzle;

/// <summary>How a level starts: its tiles fall, its bars slide in, what is new is introduced, then the chosen boosters act.</summary>
public sealed partial class DavoZuzadPanel
{
    /// <summary>For the sign and the mark of a hard level, from the upper edge.</summary>
    const float Headroom = 196;

    /// <summary>Its boosters wait a little longer after an introduction.</summary>
    const int LevelOfLateBoosts = 51;

    readonly ButtonFace settingFace;

    /// <summary>What an introduction runs when it is over: the start of the level goes on.</summary>
    public Action? ElementGuideFinish { get; set; }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var isCalendar = ProcedureUtil.IsCalendarLevel;
        DecideExtraSlot();
        var background = isCalendar ? Constant.GameConfig.CalendarBgIndex : GameManager.PlayerData.BGImageIndex;
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.ChangBGImageID, background));
        Listen();
        (holds, Interactable) = (0, true);
        PanelData = LevelTrial.Instance.IsRunning ? LevelTrial.Instance.Prepare()
            : isCalendar ? DavoZuzadPanelData.InitCalendarData()
            : DavoZuzadPanelData.InitData();
        if (PanelData is { } data) StartLevel(data);
        if (GameManager.Ads.IsBannerAdInHideStatus) GameManager.Ads.ShowBanner(null, clearAllRequests: true);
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
        Slide(top, TopWay, 0, Ease.OutBack);
        Slide(bottom, BottomWay, 0, Ease.OutBack);
    }

    void StartLevel(DavoZuzadPanelData data)
    {
        play = new PuzzlePlay(data.DavoZuzadData, data.RecordRandomMoveDict, Stage.Current.Random)
        {
            Show = this,
            PraisesTaps = GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Have_Thumb, true),
        };
        (triggerStage, openShopBuyItemPanelCount) = (0, 1);
        After(1, ShowGreetings);
        ShowSign(data);
        bar.SetSlots(play.TileCellNum, OffersExtraSlot);
        bar.ExtraSlot.Clicked = PressExtraSlot;
        foreach (var skill in skills)
        {
            skill.SetFree(skill.Prop == skillFree);
            skill.Clicked = () => PressProp(skill);
        }
        RefreshProps();
        holdingRow.Refresh(play.HoldingRow);
        LayBoard(data);
        if (!LevelTrial.Instance.IsRunning) Introduce(data.LevelNum);
        ShowFirstLevelGuideText(true);
        AfterPopups(1.8f, ShowGamePlayGuide);
        AfterPopups(1.8f, StartTimeLimit);
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.EnterDavoZuzadPanel));
        GameManager.Task.ClearTargetCollectNum(TaskTarget.CollectLadybug);
        GameManager.Sound.PlayMusic(GameManager.PlayerData.HappyBgMusicName);
        GameManager.Sound.ForbidSound("LOSE", false);
    }

    void ShowGreetings()
    {
        foreach (var greeting in LevelGuests.Ask(guest => guest.MakeGreeting())) top.Add(greeting);
    }

    void LayBoard(DavoZuzadPanelData data)
    {
        if (data.LevelNum == GameManager.PlayerData.NowLevel)
            GameManager.Firebase.RecordMessageByEvent("Level_Start_Total", ("Level", data.LevelNum));
        PlaceBoard(data.DavoZuzadData);
        var dropsIn = IsShowTileAnim;
        if (dropsIn) After(0.6f, () => GameManager.Sound.PlayAudio("DavoZuzadOpen"));
        board.Lay(play, DavoZuzadUtil.CurTileImageIndex, dropsIn, Press);
    }

    /// <summary>A pile that fans out upwards reaches higher than its cells: the board makes way for the sign.</summary>
    void PlaceBoard(DavoZuzad_LevelData level)
    {
        board.Scale = GetTileScale(level.Scale);
        board.Position = new(level.MoveVect[0] * 67, level.MoveVect[1] * -68);
        var top = center.Y + board.Y + board.Scale * (play.Board.Places.Max(place => BoardView.PlaceOf(place).Y) + TileArt.CellHeight / 2);
        board.Y -= MathF.Max(0, top - (Height / 2 - Headroom));
    }

    /// <summary>Boards may only grow beyond their own size where the remote setting says so.</summary>
    static float GetTileScale(float scale) => Math.Clamp(scale, TileItem.BarScale, ChangesScale ? 2 : 1);

    /// <summary>Where a prop is about to be introduced, the board simply stands there.</summary>
    static bool IsShowTileAnim =>
        !PropRules.Any(rule =>
            rule.Value.UnlockLevel == GameManager.PlayerData.NowLevel && !GameManager.PlayerData.IsSkillUnlock(rule.Key));

    void ShowSign(DavoZuzadPanelData data)
    {
        if (ProcedureUtil.IsCalendarLevel)
        {
            sign.Text.Term = GameManager.Task.CalendarChallengeManager.PlayingDayText;
        }
        else
        {
            sign.Text.SetParameterValue("0", data.LevelNum.ToString(CultureInfo.InvariantCulture), localize: false);
            sign.Text.Term = "Common.Level";
        }
        var level = GameManager.PlayerData.RealLevel(0);
        sign.Active = LimitOf(data) <= 0; // the clock takes its place
        sign.Hardness = DTLevelUtil.GetLevelHard(level);
        settingFace.Skin = sign.Hardness switch { LevelHardness.Hard => Skin.Violet, LevelHardness.SuperHard => Skin.Red, _ => Skin.Blue };
        foreach (var skill in skills) skill.SetSkillBGImage(level);
        bars.Begin(data.DavoZuzadData.GoldTileCount, data.DavoZuzadData.GasolineCount);
    }

    /// <summary>One thing at a time: a new prop, a new element, the first hard level, an offer; and after it the boosters.</summary>
    void Introduce(int level)
    {
        if (LevelTrial.Instance.IsRunning) return;
        if (RefreshSkillUnlockData(level) || ShowElementUnlockPanel(level))
        {
            ElementGuideFinish = () => ShowBoost(level == LevelOfLateBoosts ? 1.2f : 0.8f);
            return;
        }
        if (!ShowFirstTryPanel(() => ShowBoost(0)) && !ShowLevelSupportPackMenu(() => ShowBoost(0))) ShowBoost(2);
    }

    /// <summary>The first hard and the first super hard level say what they are.</summary>
    bool ShowFirstTryPanel(Action closed)
    {
        var player = GameManager.PlayerData;
        var hardness = DTLevelUtil.GetLevelHard(player.RealLevel(player.NowLevel));
        var key = $"IsFirstTryPanelPopup_{hardness}";
        if (hardness == LevelHardness.Normal || Stage.Current.Settings.GetInt(key) == 1) return false;
        HoldTaps(); // nobody is stopped in the middle of a tap
        AfterPopups(1.7f, () =>
        {
            Stage.Current.Settings.SetInt(key, 1);
            GameManager.Task.AddSaveDataTask();
            GameManager.UI.ShowUIForm(nameof(GameFirstTryPanel), form =>
            {
                FreeTaps();
                form.SetHideAction(closed);
            }, () =>
            {
                FreeTaps();
                closed();
            });
        });
        return true;
    }

    /// <summary>Level 1 says in a line what to do, until three tiles have matched.</summary>
    void ShowFirstLevelGuideText(bool isShow)
    {
        firstLevelGuide.Active = false;
        if (!isShow || GameManager.PlayerData.NowLevel != Constant.GameConfig.FirstLevel || ProcedureUtil.IsCalendarLevel) return;
        After(1.5f, () =>
        {
            firstLevelGuide.Alpha = 0;
            firstLevelGuide.Active = true;
            firstLevelGuide.FadeTo(1, 0.2f);
        });
    }

    /// <summary>On level 1 a hand shows which three tiles to tap.</summary>
    void ShowGamePlayGuide()
    {
        if (PanelData is not { LevelNum: Constant.GameConfig.FirstLevel }) return;
        var kind = play.Board.Tiles.LastOrDefault()?.TileID;
        var tiles = play.Board.Tiles.Where(tile => tile.TileID == kind).Select(tile => board[tile]).ToList();
        if (tiles.Count < SlotBar.Triple) return;
        var height = tiles[0].WorldPosition.Y;
        GameManager.UI.ShowUIForm("GamePlayGuide", userData: tiles.Select(tile => new Vector2(tile.WorldPosition.X, height)).ToList());
    }

    /// <summary>The player never loses a life, or the price of a day, to a level that can't be played.</summary>
    public static void LeaveUnplayable()
    {
        LevelBooks.ReturnLife();
        GameManager.Task.CalendarChallengeManager.CancelChallenge();
        ProcedureUtil.ProcedureGameToMap();
        // on the map, which closes everything when it comes up
        GameManager.Task.AddDelayTriggerTask(1, () => GameManager.UI.ShowWeakHint("Game.Level missing"));
    }
}
