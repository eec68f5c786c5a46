using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;

namespace Velmora.Game.Puzzle;

/// <summary>How a level ends: the way from the win to its page, the offer after a loss, and the way out.</summary>
public sealed partial class DavoZuzadPanel
{
    const int FirstContinuePrice = 900, LaterContinuePrice = 1800;

    /// <summary>How often the offer to continue was shown in this level, counted from 1.</summary>
    int openShopBuyItemPanelCount;

    /// <summary>Is the level won? By force it is, whatever is left of it.</summary>
    public bool CheckWin(bool isForce = false)
    {
        if (PanelData != null) play.CheckWin(isForce);
        return IsGameWin;
    }

    public void CheckLose(bool isForce = false)
    {
        if (PanelData != null) play.CheckLose(isForce);
    }

    void IPuzzleShow.OnWon()
    {
        var level = PanelData!;
        bar.Warn(false);
        offers.Hide();
        GameManager.Sound.StopMusic(0.1f);
        if (LevelTrial.Instance.End(isWon: true)) return;
        if (ProcedureUtil.IsCalendarLevel)
        {
            WinCalendarLevel(level);
            return;
        }
        var result = LevelBooks.RecordWin(level, play.GoldCount, sign.WorldPosition);
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.GameWin));
        Slide(top, 0, TopWay, Ease.InBack);
        Slide(bottom, 0, BottomWay, Ease.InCubic); // doesn't rise first: the last word stands above it
        After(0.4f, () => WinAnim(result));
    }

    void WinCalendarLevel(DavoZuzadPanelData level)
    {
        GameManager.Task.CalendarChallengeManager.CalendarChallengeWin();
        Clock?.PauseClock();
        ClosePopups();
        GameManager.UI.ShowUIForm(
            "CalendarChallengeWin",
            _ => GameManager.Task.AddDelayTriggerTask(0.2f, () => GameManager.UI.HideUIForm(this)),
            ProcedureUtil.ProcedureGameToMap);
        GameManager.Firebase.RecordMessageByEvent("DailyChallenge_Level_Win", ("DailyLevel", level.LevelNum));
    }

    /// <summary>The level gives way to the celebration, that to a guest's own show, and that to the page with what was won.</summary>
    void WinAnim(LevelResult result)
    {
        ClosePopups();
        GameManager.UI.HideUIForm(this);
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.SetMainBgBlack));
        GameManager.UI.ShowUIForm(
            nameof(GameWinPanel),
            form => ((GameWinPanel)form).SetAction(AfterCelebration),
            () => ShowWellDone(result),
            result);

        void AfterCelebration()
        {
            if (!LevelGuests.All.Any(guest => guest.TakesTurnBeforeWinPage(() => ShowWellDone(result)))) ShowWellDone(result);
        }
    }

    /// <summary>A pause or an offer that opened while the last tiles were in the air has nothing to do with a won level.</summary>
    static void ClosePopups()
    {
        foreach (var popup in GameManager.UI.GetAllLoadedUIForms().OfType<LevelPopup>().Where(popup => popup.Active).ToList())
            GameManager.UI.HideUIForm(popup);
    }

    static void ShowWellDone(LevelResult result) => GameManager.Ads.ShowInterstitialAd(() =>
        GameManager.UI.ShowUIForm(nameof(GameWellDonePanel), showFailAction: ProcedureUtil.ProcedureGameToMap, userData: result));

    void IPuzzleShow.OnLost()
    {
        offers.Hide();
        RefreshAddOneStepButton();
        if (LevelTrial.Instance.End(isWon: false)) return;
        var isCalendar = ProcedureUtil.IsCalendarLevel;
        GameManager.Firebase.RecordMessageByEvent(
            "Level_Fail", ("Level", GameManager.PlayerData.NowLevel), ("times", openShopBuyItemPanelCount));
        if (isCalendar) GameManager.Firebase.RecordMessageByEvent("DailyChallenge_Level_Fail", ("DailyLevel", PanelData!.LevelNum));
        GameManager.Sound.StopMusic(0.1f);
        GameManager.Sound.PlayMusicLater(GameManager.PlayerData.HappyBgMusicName, 2.5f);
        if (GameManager.Sound.PlayUISound("SFX_Level_Fail_Lose_Lives") is { } sound) LevelAttempt.Current.LoseSoundId = sound;
        bar.Shake(14, 0.4f);
        Clock?.PauseClock();
        After(0.4f, () =>
        {
            if (Clock is { } clock) NoteTime(clock);
            ShowLoseItemPanel(isDirectQuit: false);
        });
    }

    /// <summary>Offers to play on.</summary>
    public void ShowLoseItemPanel(bool isDirectQuit, Action<UIForm>? shown = null)
    {
        if (PanelData is not { } level) return;
        openShopBuyItemPanelCount++;
        Clock?.PauseClock();
        var price = LevelAttempt.Current.BoughtContinues == 0 ? FirstContinuePrice : LaterContinuePrice;
        var offer = new ContinueOffer(price, level.IsHaveContinue, level.SetIsHaveContinue, isDirectQuit);
        GameManager.UI.ShowUIForm(nameof(ShopBuyItemPanel), shown, userData: offer);
    }

    /// <summary>A continue was bought, or earned with an advert: room in the bar, time on the clock, and for money a fresh board.</summary>
    void ContinueLevel(bool isPaid)
    {
        if (isPaid) LevelAttempt.Current.BoughtContinues++;
        GameManager.Sound.PlayMusic(GameManager.PlayerData.HappyBgMusicName);
        After(0, () => // the loss put them away
        {
            offers.Refresh();
            RefreshAddOneStepButton();
        });
        if (Clock is { } clock)
        {
            if (!clock.IsTimeOver || play.Bar.OpenCount >= play.TileCellNum) play.Continue(pull: ChangesScale);
            clock.RefreshCountdown();
            return;
        }
        play.Continue(pull: ChangesScale);
        // a shuffle that costs nothing
        if (isPaid) After(ChangesScale ? 0.72f : 0, () => HandleSkillEvent(ButtonOf(TotalItemData.Prop_ChangePos), isForceUse: true));
    }

    /// <summary>Leaves for the map after a loss that is written down already.</summary>
    public void StartGameLoseToMapProcess(Action? callback = null)
    {
        var level = GameManager.PlayerData.NowLevel;
        GameManager.Firebase.RecordMessageByEvent("Level_Home", ("Level", level));
        if (LevelAttempt.Current.IsQuitFromPause)
            GameManager.Firebase.RecordMessageByEvent("Level_Setting_Home", ("Level", level));
        GameManager.Ads.ShowInterstitialAd(() => GameManager.UI.ShowUIForm("MapDecorationBGPanel", _ =>
        {
            GameManager.UI.HideUIForm(this); // a board has no place on the map
            EngineUtility.InvokeSafely(callback);
            ProcedureUtil.ProcedureGameToMap();
        }, ProcedureUtil.ProcedureGameToMap));
    }

    /// <summary>The competitions hear that the level was lost.</summary>
    public void RecordGameLoseData() => LevelBooks.RecordLoss();
}

/// <summary>What the page of a won level shows.</summary>
/// <param name="CoinNum">The level's coins, before a first try triples them. They are paid on the map, and so are its stars.</param>
/// <param name="IsAdsBtn">An advert can multiply the coins, by <paramref name="CoinsTimesNum"/>.</param>
/// <param name="NowLevel">The level that comes next.</param>
/// <param name="StarVector">From where the stars fly, in world units.</param>
public sealed record LevelResult(
    int CoinNum, bool IsAdsBtn, int CoinsTimesNum, int CurLevel, int NowLevel, Vector2 StarVector, int Hardness, bool IsFirstTry);

/// <summary>What the offer to continue a lost level needs to know.</summary>
/// <param name="HasContinued">The level was continued before, for coins or for an advert.</param>
/// <param name="NoteContinued">Notes that it is now.</param>
/// <param name="IsDirectQuit">The player was about to leave anyway.</param>
public sealed record ContinueOffer(int NeedCoin, bool HasContinued, Action NoteContinued, bool IsDirectQuit);
