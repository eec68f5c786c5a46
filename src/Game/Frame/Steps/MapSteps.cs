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

    /// <summary>From this priority on, what is already the player's comes home.</summary>
    const int Homecoming = 99;

    readonly MapStep[] steps;
    string? watchedStep;
    float watchedSeconds;

    public MapSteps() => steps =
    [
        new(ProcessType.MapLevelBtnUpdateAnim, Not, 1000, RewardSteps.UpdateLevelButton),
        new(ProcessType.BackPayCardPack, 100, 100, CardSteps.PayOutCardPacks),
        new(ProcessType.EndlessChest, 100, Not, EndlessChestSteps.PayOutEndlessChest),
        new(ProcessType.ShowGameToMapReward, 101, 100, RewardSteps.PayOutLevel, () => true),
        new(ProcessType.EntranceFlyObjects, Homecoming, Homecoming, RewardSteps.FlyTokens, () => true),
        new(ProcessType.ShowGoldCollectionReward, Homecoming, Homecoming, GoldCollectionSteps.ShowGoldCollectionBar),
        new(ProcessType.ShowRate, Not, 98, RatingSteps.AskForRating, RatingSteps.IsRatingDue),
        Phase(ProcessType.ActivityPreEndProcess, 41, () => GameManager.Activity.ActivityPreEndProcess()),
        Phase(ProcessType.ActivityEndProcess, 40, () => GameManager.Activity.ActivityEndProcess()),
        Phase(ProcessType.ActivityStartProcess, 39, () => GameManager.Activity.ActivityStartProcess()),
        Phase(ProcessType.ActivityAfterStartProcess, 38, () => GameManager.Activity.ActivityAfterStartProcess()),
        new(ProcessType.GlacierQuest, 30, 30, GlacierSteps.ShowGlacierQuest),
        new(ProcessType.ShowPiggyBankMenuProcess, 30, 30, ShopSteps.OpenPiggyBank),
        new(ProcessType.ShowCalendarChallengeGuide, 29, 29, CalendarChallengeSteps.GuideToCalendar),
        new(ProcessType.ResetTilePassData, 25, 25, TilePassSteps.ResetTilePass),
        new(ProcessType.ShowTilePassEndProcess, 24, 24, TilePassSteps.EndTilePass),
        new(ProcessType.ShowTilePassStartMenu, 23, 23, TilePassSteps.StartTilePass),
        new(ProcessType.ShowCalendarChallengeMenu, 22, 22, CalendarChallengeSteps.ShowCalendar),
        new(ProcessType.ShowCardSetCountDownPanel, 22, 22, CardSteps.CountDownCardSeason),
        new(ProcessType.ShowPersonRankChangeName, 21, 21, LeagueSteps.AskForLeagueName),
        new(ProcessType.ResetGoldCollectionData, 21, 21, GoldCollectionSteps.ResetGoldCollection),
        new(ProcessType.ShowCardSetPreviewPanel, 21, 21, CardSteps.PreviewCardSeason),
        new(ProcessType.ShowCardSetStartPanel, 21, 21, CardSteps.StartCardSeason),
        new(ProcessType.PersonRankFinish, 20, 20, LeagueSteps.ShowLeagueResult),
        new(ProcessType.ShowGoldCollectionEndPanel, 20, 20, GoldCollectionSteps.EndGoldCollection),
        new(ProcessType.ShowBalloonRiseRewardProcess, 20, 20, BalloonRaceSteps.ShowBalloonRaceResult),
        new(ProcessType.ShowCardSetEndPanel, 20, 20, CardSteps.EndCardSeason),
        new(ProcessType.ShowGoldCollectionStartPanel, 19, 19, GoldCollectionSteps.StartGoldCollection),
        new(ProcessType.ShowBalloonRiseStartMenu, 19, 19, BalloonRaceSteps.InviteToBalloonRace),
        new(ProcessType.ShowRemoveAdsMenuWhenBackToMap, Not, 11, ShopSteps.OfferToRemoveAds),
        new(ProcessType.ShowObjectiveGuide, 6, 6, ObjectiveSteps.GuideToBoard),
        new(ProcessType.CheckDecorationAreaCompleteReward, 5, Not, DecorationSteps.CompleteArea),
        new(ProcessType.ShowDaliyGift, Not, 5, LoginGiftSteps.OfferLoginGift),
        new(ProcessType.EndlessChestAutoOpen, 3, 3, EndlessChestSteps.OpenEndlessChest),
        new(ProcessType.ShowActivityPackWhenBackToMap, 2, 2, ShopSteps.OfferPack),
        new(ProcessType.PersonRankStart, 2, 2, LeagueSteps.WelcomeToLeague),
        new(ProcessType.ShowPkGame, 1, 1, DuelSteps.ShowDuel),
        new(ProcessType.OnePlusOneReissue, 0, 0, ShopSteps.PayOutGifts),
    ];

    public static MapSteps Instance => Stage.Current.Single<MapSteps>();

    /// <summary>This arrival is the first since the game was started; all others come from a level.</summary>
    public static bool IsColdStart => GameManager.Scene.SceneChangeType != SceneChangeType.GameToMap;

    public static MapTopPanelManager? Hud => GameManager.UI.GetUIForm<MapTopPanelManager>();

    /// <summary>What the last level has earned flies to its places, and nothing else is to be seen.</summary>
    public static bool IsBringingHome => !IsPageShown()
        && GameManager.Process.CurrentProcessName is (nameof(ProcessType.ShowGameToMapReward) or nameof(ProcessType.EntranceFlyObjects));

    /// <summary>Nothing stands before the map.</summary>
    public static bool IsMapInFront => !IsAnythingShown();

    /// <summary>The player has nothing but the map before them, and nothing is on its way there.</summary>
    public static bool IsMapFree => IsMapInFront
        && GameManager.Procedure is { CurrentProcedure: ProcedureMap { IsToGame: false }, ProcedureSkipType: ProcedureSkipType.None }
        && GameManager.Process.Count == 0 && !GameManager.UI.IsAsyncLoading && !GameManager.Purchase.IsPurchasing;

    /// <summary>They have tapped their way into something between two steps. The question whether to quit gives way.</summary>
    public static bool IsPlayerElsewhere =>
        GameManager.UI.GetUIGroup(UIFormType.PopupUI)?.CurrentUIForm is { ActiveInTree: true } and not TopSureQuitPanel;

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
    public void Register()
    {
        foreach (var step in steps)
        {
            var priority = IsColdStart ? step.ColdStart : step.AfterLevel;
            if (priority != Not) Register(step, priority);
        }
    }

    /// <summary>Ends a step that has kept the map waiting for a minute with nothing on screen, and says which.</summary>
    public void Watch(float realElapseSeconds)
    {
        var current = GameManager.Process.CurrentProcessName;
        watchedSeconds = current == watchedStep && !IsAnythingShown() ? watchedSeconds + realElapseSeconds : 0;
        watchedStep = current;
        if (current == null || watchedSeconds < Patience) return;
        Log.Warning($"The map's step {current} has run for a minute with nothing on screen");
        GameManager.Process.EndProcess(current);
    }

    /// <summary>
    /// Shows a form for a step that has begun. The step ends when the form is next hidden, or at once when it can't be shown.
    /// </summary>
    /// <param name="endsStep">The form ends the step itself, as it may lead on to another.</param>
    public static void Show(
        ProcessType step, string name, object? userData = null, Action? shown = null, Action? failed = null, bool endsStep = false)
    {
        Log.Info($"{step} shows {name}");
        Show(name, () => End(step), userData, shown, failed, endsStep);
    }

    /// <param name="end">Runs once the form is next hidden, or at once when it can't be shown.</param>
    public static void Show(
        string name, Action end, object? userData = null, Action? shown = null, Action? failed = null, bool endsStep = false)
    {
        // somebody has just asked for the form: a second request would be dropped, and the step would wait for ever
        if (GameManager.UI.IsLoadingUIForm(name))
        {
            end();
            return;
        }
        GameManager.UI.ShowUIForm(name, form =>
        {
            if (!endsStep) form.SetHideAction(end);
            HideMask(); // a later step may want it, but not over a form that waits for a tap
            shown?.Invoke();
        }, () =>
        {
            failed?.Invoke();
            end();
        }, userData);
    }

    /// <summary>Whoever has tapped their way into something isn't called back from it: the next arrival asks again.</summary>
    public static void StartUnlessElsewhere(ProcessType step, Action start)
    {
        if (IsPlayerElsewhere) End(step);
        else start();
    }

    /// <summary>Queues a step right behind the one that runs, before all others.</summary>
    public static void QueueNext(ProcessType step, Action start, Func<bool>? checkLock = null) =>
        GameManager.Process.RegisterAfter(GameManager.Process.CurrentProcessName ?? "", step, start, checkLock);

    public static void End(ProcessType step) => GameManager.Process.EndProcess(step);

    public static void ShowMask() => GameManager.UI.ShowUIForm(nameof(GlobalMaskPanel));

    public static void HideMask() => GameManager.UI.HideUIForm(nameof(GlobalMaskPanel));

    static bool IsAnythingShown() => RewardManager.Instance.IsShowing || IsPageShown();

    static bool IsPageShown() =>
        RewardManager.Instance.RewardPanel != null
        || GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI))
        || GameManager.UI.IsHasFormInGroup(nameof(UIFormType.GuideUI))
        || Hud is not { ActiveInTree: true };

    void Register(MapStep step, int priority)
    {
        var queue = GameManager.Process;
        switch (step.Type)
        {
            case ProcessType.MapLevelBtnUpdateAnim when ClimbBeanstalkManager.Instance.CheckActivityStateNeedToLockProcess():
                Hud?.MapLevelBtn.ShowLevel(GameManager.PlayerData.NowLevel); // it celebrates later, but is never wrong
                queue.Register(step.Type, 1, step.Start);
                break;
            case ProcessType.ShowGoldCollectionReward:
                var locks = IsColdStart || GameManager.Task.GoldCollectionTaskManager.IsHaveRewardByGoldCollection;
                queue.RegisterAfter(nameof(ProcessType.EntranceFlyObjects), step.Type, step.Start, () => locks);
                break;
            default:
                queue.Register(
                    step.Type, priority, priority < Homecoming ? () => StartUnlessElsewhere(step.Type, step.Start) : step.Start, step.CheckLock);
                break;
        }
    }

    /// <summary>An activity that wants a popup queues a step of its own right behind its phase.</summary>
    static MapStep Phase(ProcessType step, int priority, Action run) => new(step, priority, priority, () =>
    {
        run();
        End(step);
    });

    /// <param name="ColdStart">The priority after a cold start.</param>
    /// <param name="AfterLevel">The priority after a level.</param>
    sealed record MapStep(ProcessType Type, int ColdStart, int AfterLevel, Action Start, Func<bool>? CheckLock = null);
}
