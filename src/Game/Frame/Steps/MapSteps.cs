using System.Collections;
using Velmora.Game.BalloonRace;
using Velmora.Game.Beanstalk;
using Velmora.Game.CalendarChallenge;
using Velmora.Game.Cards;
using Velmora.Game.Decoration;
using Velmora.Game.Duel;
using Velmora.Game.EndlessChest;
using Velmora.Game.Glacier;
using Velmora.Game.GoldCollection;
using Velmora.Game.League;
using Velmora.Game.LoginGift;
using Velmora.Game.Map;
using Velmora.Game.Objectives;
using Velmora.Game.Shop;
using Velmora.Game.TilePass;

namespace Velmora.Game.Frame;

/// <summary>
/// What happens on the map before the player may tap: rewards, tokens, prompts, offers, activities. Every step is registered
/// at each arrival and looks for itself, when its turn comes, whether it is due. This is their list and what they share;
/// the steps themselves live with their features.
/// </summary>
public sealed class MapSteps
{
    const int Not = -1;
    const float Patience = 60;
    const string RestKey = "MapRestingReturns", ArrivalKey = "MapLastArrival";

    /// <summary>Who has been away for less goes on where they were.</summary>
    static readonly TimeSpan ShortBreak = TimeSpan.FromHours(1);

    /// <summary>Until then a finger can't have aimed at anything on the map.</summary>
    const double SecondsToLook = 1;

    readonly MapStep[] steps;
    readonly HashSet<string> greetings = [];
    bool isColdStart, isLevelWinBack, isCalendars, isSomethingDue, isResting;
    double arrivedAt;
    int stepsBeforePhase = int.MaxValue;
    string? watchedStep;
    float watchedSeconds;

    public MapSteps() => steps =
    [
        new(ProcessType.MapLevelBtnUpdateAnim, Not, 1000, RewardSteps.UpdateLevelButton),
        Result(ProcessType.ShowPkGame, 1, 1, DuelSteps.ShowDuel, () => DuelSteps.IsResultDue),
        new(ProcessType.CheckDecorationAreaCompleteReward, 5, Not, DecorationSteps.CompleteArea),
        new(ProcessType.OnePlusOneReissue, 0, 0, ShopSteps.PayOutGifts),
        NowOrNever(ProcessType.ShowActivityPackWhenBackToMap, 2, 2, ShopSteps.OfferPack),
        Greeting(ProcessType.PersonRankStart, 2, 2, LeagueSteps.WelcomeToLeague, () => LeagueSteps.IsWelcomeDue),
        Greeting(ProcessType.EndlessChestAutoOpen, 3, 3, EndlessChestSteps.OpenEndlessChest),
        Greeting(ProcessType.ShowDaliyGift, Not, 5, LoginGiftSteps.OfferLoginGift, () => LoginGiftSteps.IsDue),
        Greeting(ProcessType.ShowObjectiveGuide, 6, 6, ObjectiveSteps.GuideToBoard),
        Greeting(ProcessType.ShowRemoveAdsMenuWhenBackToMap, Not, 11, ShopSteps.OfferToRemoveAds),
        Result(ProcessType.PersonRankFinish, 20, 20, LeagueSteps.ShowLeagueResult, () => LeagueSteps.IsResultDue),
        Reminder(ProcessType.ShowPersonRankChangeName, 21, 21, LeagueSteps.AskForLeagueName),
        NowOrNever(ProcessType.ShowCalendarChallengeMenu, 22, 22, CalendarChallengeSteps.ShowCalendar),
        Greeting(ProcessType.ShowCalendarChallengeGuide, 29, 29, CalendarChallengeSteps.GuideToCalendar),
        Result(ProcessType.GlacierQuest, 30, 30, GlacierSteps.ShowGlacierQuest, () => GlacierSteps.IsPrizeDue),
        Greeting(ProcessType.ShowGoldCollectionStartPanel, 19, 19, GoldCollectionSteps.StartGoldCollection, () => GoldCollectionSteps.IsStartDue),
        Result(ProcessType.ShowGoldCollectionEndPanel, 20, 20, GoldCollectionSteps.EndGoldCollection, () => GoldCollectionSteps.IsEndDue),
        new(ProcessType.ResetGoldCollectionData, 21, 21, GoldCollectionSteps.ResetGoldCollection),
        new(ProcessType.ShowTilePassStartMenu, 23, 23, TilePassSteps.BeginTilePass),
        Result(ProcessType.ShowTilePassEndProcess, 24, 24, TilePassSteps.EndTilePass, () => TilePassSteps.IsEndDue),
        new(ProcessType.ResetTilePassData, 25, 25, TilePassSteps.ResetTilePass),
        Greeting(ProcessType.ShowBalloonRiseStartMenu, 19, 19, BalloonRaceSteps.InviteToBalloonRace, () => BalloonRaceSteps.IsInvitationDue),
        Result(ProcessType.ShowBalloonRiseRewardProcess, 20, 20, BalloonRaceSteps.ShowBalloonRaceResult, () => BalloonRaceSteps.IsResultDue),
        Reminder(ProcessType.ShowPiggyBankMenuProcess, 30, 30, ShopSteps.OpenPiggyBank),
        new(ProcessType.BackPayCardPack, 100, 100, CardSteps.PayOutCardPacks),
        Greeting(ProcessType.ShowCardSetPreviewPanel, 21, 21, CardSteps.PreviewCardSeason),
        Greeting(ProcessType.ShowCardSetStartPanel, 21, 21, CardSteps.StartCardSeason, () => CardSteps.IsStartDue),
        Greeting(ProcessType.ShowCardSetCountDownPanel, 22, 22, CardSteps.CountDownCardSeason),
        Result(ProcessType.ShowCardSetEndPanel, 20, 20, CardSteps.EndCardSeason, () => CardSteps.IsEndDue),
        Phase(ProcessType.ActivityAfterStartProcess, 38, () => GameManager.Activity.ActivityAfterStartProcess()),
        Phase(ProcessType.ActivityStartProcess, 39, () => GameManager.Activity.ActivityStartProcess()),
        Phase(ProcessType.ActivityEndProcess, 40, () => GameManager.Activity.ActivityEndProcess()),
        Phase(ProcessType.ActivityPreEndProcess, 41, () => GameManager.Activity.ActivityPreEndProcess()),
        new(ProcessType.ShowRate, Not, 98, RatingSteps.AskForRating, RatingSteps.IsRatingDue),
        new(ProcessType.EntranceFlyObjects, 99, 99, RewardSteps.FlyTokens, () => true),
        new(ProcessType.ShowGoldCollectionReward, 99, 99, GoldCollectionSteps.ShowGoldCollectionBar),
        new(ProcessType.EndlessChest, 100, 100, EndlessChestSteps.PayOutEndlessChest),
        new(ProcessType.ShowGameToMapReward, 101, 100, RewardSteps.PayOutLevel, () => true),
    ];

    public static MapSteps Instance => Stage.Current.Single<MapSteps>();

    /// <summary>
    /// For so many levels after something has come before the map, offers, lessons and reminders wait, also when the game is closed
    /// for a moment. What is paid or begins doesn't.
    /// </summary>
    public int RestingReturns { get; set; } = 8;

    /// <summary>This arrival is the first since the game was started.</summary>
    public static bool IsColdStart => Instance.isColdStart;

    /// <summary>The player came back from a won level with coins or stars.</summary>
    public static bool IsLevelWinBack { get => Instance.isLevelWinBack; set => Instance.isLevelWinBack = value; }

    public static MapTopPanelManager? Hud => GameManager.UI.GetUIForm<MapTopPanelManager>();

    /// <summary>The player has come from a level, and has had time to look at the map.</summary>
    public static bool HasLooked => Stage.Current.Clock.UnscaledTime >= Instance.arrivedAt + SecondsToLook;

    /// <summary>What the last level has earned flies to its places, and nothing else is to be seen.</summary>
    public static bool IsBringingHome => !IsPageShown()
        && GameManager.Process.CurrentProcessName is (nameof(ProcessType.ShowGameToMapReward) or nameof(ProcessType.EntranceFlyObjects));

    /// <summary>Nothing stands before the map.</summary>
    public static bool IsMapInFront => !IsAnythingShown();

    /// <summary>The player has nothing but the map before them, and nothing is on its way there.</summary>
    public static bool IsMapFree => IsMapInFront
        && GameManager.Procedure is { CurrentProcedure: ProcedureMap { IsToGame: false }, ProcedureSkipType: ProcedureSkipType.None }
        && GameManager.Process.Count == 0 && !GameManager.UI.IsAsyncLoading && !GameManager.Purchase.IsPurchasing;

    /// <summary>Whoever has tapped their way into something between two steps isn't called back from it. The question whether to quit gives way.</summary>
    public static bool IsPlayerElsewhere =>
        GameManager.UI.GetUIGroup(UIFormType.PopupUI)?.CurrentUIForm is { ActiveInTree: true } and not TopSureQuitPanel;

    public static int NowLevel => GameManager.PlayerData.NowLevel;

    public static DateTime Now => Stage.Current.Clock.Now;

    /// <summary>The game counts as online, or doesn't mind.</summary>
    public static bool IsOnline => !GameManager.Network.CheckInternetIsNotReachable();

    /// <summary>Something has come before the map at this arrival, or will: whatever else there is waits for the next one.</summary>
    public static bool HasGreeted =>
        Instance.isCalendars || Instance.greetings.Count > 0 || GameManager.Process.Count > Instance.stepsBeforePhase;

    /// <summary>For what costs nobody anything by coming some levels later.</summary>
    public static bool MayGreet => !HasGreeted && !Instance.isResting;

    /// <summary>For what comes up by itself day after day: it makes way for everything that is paid, settled or begun only once.</summary>
    public static bool MayRemind => MayGreet && !Instance.isSomethingDue;

    /// <summary>The game has just been started, and something pays or begins: a mere goodbye comes after the first level.</summary>
    public static bool IsStartTaken => IsColdStart && Instance.isSomethingDue;

    /// <summary>
    /// For what ends at its own time, maybe behind another screen: it is told as soon as the map is free.
    /// The steps of an arrival may have told it by then, so it looks again whether it is due.
    /// </summary>
    public static void OnceMapIsFree(Action tell)
    {
        if (IsMapFree) tell();
        else GameManager.Instance.Run(TellLater());

        IEnumerator TellLater()
        {
            yield return Wait.Until(() => IsMapFree);
            tell();
        }
    }

    /// <summary>Queues the steps of an arrival, after a cold start or after a level.</summary>
    public void Register(bool isColdStart)
    {
        this.isColdStart = isColdStart;
        arrivedAt = Stage.Current.Clock.UnscaledTime;
        isLevelWinBack = false;
        greetings.Clear();
        isCalendars = CalendarChallengeSteps.LeadsBack;
        isSomethingDue = false;
        FollowRest();
        foreach (var step in steps)
        {
            var priority = isColdStart ? step.ColdStart : step.AfterLevel;
            if (priority == Not) continue;
            Register(step, priority);
            isSomethingDue |= step.IsDue?.Invoke() == true;
        }
    }

    /// <summary>The arrival is over: what comes up from now on comes of its own accord.</summary>
    public void Settle()
    {
        if (greetings.Count > 0 && !isResting) ReturnsToRest = RestingReturns;
        greetings.Clear();
        isCalendars = isSomethingDue = isResting = false;
    }

    /// <summary>Ends a step that has kept the map waiting for a minute with nothing on screen, and says which.</summary>
    public void Watch(float realElapseSeconds)
    {
        var current = GameManager.Process.CurrentProcessName;
        watchedSeconds = current == watchedStep && !IsAnythingShown() ? watchedSeconds + realElapseSeconds : 0;
        watchedStep = current;
        // neither what the last level has earned nor the question whether to quit is a greeting
        var mayGreet = current is not (null or nameof(ProcessType.ShowGameToMapReward));
        if (mayGreet && IsPageShown() && GameManager.UI.GetUIForm<TopSureQuitPanel>() == null) greetings.Add(current!);
        if (current == null || watchedSeconds < Patience) return;
        Log.Warning($"The map's step {current} has run for a minute with nothing on screen");
        GameManager.Process.EndProcess(current);
    }

    /// <summary>
    /// Shows a form for a step that has begun. The step ends when the form is next hidden, or at once when it can't be shown.
    /// </summary>
    /// <param name="endsStep">The form ends the step itself, as it may lead on to another.</param>
    public static void Show(
        ProcessType step, string name, UIFormType type = UIFormType.None, object? userData = null, Action? shown = null,
        Action? failed = null, bool endsStep = false)
    {
        // somebody has just asked for the form: a second request would be dropped, and the step would wait for ever
        if (GameManager.UI.IsLoadingUIForm(name))
        {
            End(step);
            return;
        }
        Log.Info($"{step} shows {name}");
        GameManager.UI.ShowUIForm(name, type, form =>
        {
            if (!endsStep) form.SetHideAction(() => End(step));
            HideMask(); // a later step may want it, but not over a form that waits for a tap
            shown?.Invoke();
        }, () =>
        {
            failed?.Invoke();
            End(step);
        }, userData);
    }

    public static void End(ProcessType step) => GameManager.Process.EndProcess(step);

    public static void ShowMask() => GameManager.UI.ShowUIForm(nameof(GlobalMaskPanel));

    public static void HideMask() => GameManager.UI.HideUIForm(nameof(GlobalMaskPanel));

    public static bool HasPassed(DateTime time) => Now >= time;

    public static bool IsSet(DateTime time) => time > Constant.GameConfig.DateTimeMin;

    static int ReturnsToRest
    {
        get => Stage.Current.Settings.GetInt(RestKey);
        set
        {
            Stage.Current.Settings.SetInt(RestKey, value);
            GameManager.Task.AddSaveDataTask();
        }
    }

    static bool IsAnythingShown() => RewardManager.Instance.IsShowing || IsPageShown();

    static bool IsPageShown() =>
        RewardManager.Instance.RewardPanel != null
        || GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI))
        || GameManager.UI.IsHasFormInGroup(nameof(UIFormType.GuideUI))
        || Hud is not { ActiveInTree: true };

    void FollowRest()
    {
        var settings = Stage.Current.Settings;
        var isBackSoon = StoredDate.TryRead(settings.GetString(ArrivalKey), out var last) && (Now - last).Duration() < ShortBreak;
        settings.SetString(ArrivalKey, StoredDate.Write(Now));
        GameManager.Task.AddSaveDataTask();
        if (isColdStart && !isBackSoon) ReturnsToRest = 0;
        isResting = ReturnsToRest > 0;
        if (isResting && !isColdStart) ReturnsToRest--;
    }

    void Register(MapStep step, int priority)
    {
        var queue = GameManager.Process;
        switch (step.Type)
        {
            case ProcessType.MapLevelBtnUpdateAnim when ClimbBeanstalkManager.Instance.CheckActivityStateNeedToLockProcess():
                Hud?.MapLevelBtn.ShowLevel(NowLevel); // it celebrates later, but is never wrong
                queue.Register(step.Type, 1, step.Start);
                break;
            case ProcessType.ShowGoldCollectionReward:
                var locks = isColdStart || GameManager.Task.GoldCollectionTaskManager?.IsHaveRewardByGoldCollection == true;
                queue.RegisterAfter(nameof(ProcessType.EntranceFlyObjects), step.Type, step.Start, () => locks);
                break;
            default:
                queue.Register(step.Type, priority, step.Start, step.CheckLock);
                break;
        }
    }

    /// <summary>It leads back to where the player has come from, or is for this arrival only.</summary>
    static MapStep NowOrNever(ProcessType step, int coldStart, int afterLevel, Action start) =>
        new(step, coldStart, afterLevel, () => StartUnless(waits: false, step, start));

    /// <summary>It shows something that the player should see, if not at this arrival, then at one of the next.</summary>
    /// <param name="isDue">
    /// It doesn't rest, and reminders make way: it is a gift of the day, or something begins for which no win counts before that.
    /// </param>
    static MapStep Greeting(ProcessType step, int coldStart, int afterLevel, Action start, Func<bool>? isDue = null) =>
        new(step, coldStart, afterLevel, () => StartUnless(isDue?.Invoke() == true ? HasGreeted : !MayGreet, step, start)) { IsDue = isDue };

    /// <summary>A prize waits, and often the next round behind it: one other thing may come before that, but not two.</summary>
    static MapStep Result(ProcessType step, int coldStart, int afterLevel, Action start, Func<bool> isDue)
    {
        return new(step, coldStart, afterLevel, () => StartUnless(Waits(), step, start)) { IsDue = isDue };

        bool Waits() => isDue()
            ? Instance.greetings.Count > 1 || (Instance.isCalendars && Instance.greetings.Count == 0) // the calendar comes first
            : !MayGreet;
    }

    static MapStep Reminder(ProcessType step, int coldStart, int afterLevel, Action start) =>
        new(step, coldStart, afterLevel, () => StartUnless(!MayRemind, step, start));

    /// <summary>A step that waits ends, and is asked again at the next arrival.</summary>
    public static void StartUnless(bool waits, ProcessType step, Action start)
    {
        if (waits || IsPlayerElsewhere) End(step);
        else start();
    }

    /// <summary>
    /// An activity that wants a popup queues a step of its own right behind its phase. Nobody is led away from the calendar.
    /// </summary>
    static MapStep Phase(ProcessType step, int priority, Action run) => new(step, priority, priority, () =>
    {
        Instance.stepsBeforePhase = GameManager.Process.Count;
        if (!Instance.isCalendars && !IsPlayerElsewhere) run();
        Instance.stepsBeforePhase = int.MaxValue;
        End(step);
    });

    /// <param name="ColdStart">The priority after a cold start.</param>
    /// <param name="AfterLevel">The priority after a level.</param>
    sealed record MapStep(ProcessType Type, int ColdStart, int AfterLevel, Action Start, Func<bool>? CheckLock = null)
    {
        public Func<bool>? IsDue { get; init; }
    }
}
