namespace Velmora.Game;

/// <summary>
/// What happens on the map before the player may tap: rewards, tokens, prompts, offers, activities. Every step is registered
/// at each arrival and looks for itself, when its turn comes, whether it is due.
/// </summary>
public sealed partial class MapSteps
{
    const int Not = -1;
    const float Patience = 60;

    readonly MapStep[] steps;
    bool isColdStart;
    string? watchedStep;
    float watchedSeconds;

    public MapSteps() => steps =
    [
        new(ProcessType.MapLevelBtnUpdateAnim, Not, 1000, UpdateLevelButton),
        new(ProcessType.ShowPkGame, 1, 1, ShowDuel),
        new(ProcessType.CheckDecorationAreaCompleteReward, 5, Not, CompleteArea),
        new(ProcessType.ShowActivityPackWhenBackToMap, 2, 2, OfferPack),
        new(ProcessType.PersonRankStart, 2, 2, WelcomeToLeague),
        new(ProcessType.EndlessChestAutoOpen, 3, 3, OpenEndlessChest),
        new(ProcessType.ShowDaliyGift, Not, 5, OfferLoginGift),
        new(ProcessType.ShowRemoveAdsMenuWhenBackToMap, Not, 11, OfferToRemoveAds),
        new(ProcessType.PersonRankFinish, 20, 20, ShowLeagueResult),
        new(ProcessType.ShowPersonRankChangeName, 21, 21, AskForLeagueName),
        new(ProcessType.ShowCalendarChallengeMenu, 22, 22, ShowCalendar),
        new(ProcessType.ShowCalendarChallengeGuide, 29, 29, GuideToCalendar),
        new(ProcessType.GlacierQuest, 30, 30, ShowGlacierQuest),
        new(ProcessType.ShowGoldCollectionStartPanel, 19, 19, StartGoldCollection),
        new(ProcessType.ShowGoldCollectionEndPanel, 20, 20, EndGoldCollection),
        new(ProcessType.ResetGoldCollectionData, 21, 21, ResetGoldCollection),
        new(ProcessType.ShowTilePassStartMenu, 23, 23, StartTilePass),
        new(ProcessType.ShowTilePassEndProcess, 24, 24, EndTilePass),
        new(ProcessType.ResetTilePassData, 25, 25, ResetTilePass),
        new(ProcessType.ShowBalloonRiseStartMenu, 19, 19, InviteToBalloonRace),
        new(ProcessType.ShowBalloonRiseRewardProcess, 20, 20, ShowBalloonRaceResult),
        new(ProcessType.ShowPiggyBankMenuProcess, 30, 30, OpenPiggyBank),
        new(ProcessType.BackPayCardPack, 100, 100, PayOutCardPacks),
        new(ProcessType.ShowCardSetPreviewPanel, 21, 21, PreviewCardSeason),
        new(ProcessType.ShowCardSetStartPanel, 21, 21, StartCardSeason),
        new(ProcessType.ShowCardSetCountDownPanel, 22, 22, CountDownCardSeason),
        new(ProcessType.ShowCardSetEndPanel, 20, 20, EndCardSeason),
        new(ProcessType.ActivityAfterStartProcess, 38, 38, () => RunPhase(ProcessType.ActivityAfterStartProcess, GameManager.Activity.ActivityAfterStartProcess)),
        new(ProcessType.ActivityStartProcess, 39, 39, () => RunPhase(ProcessType.ActivityStartProcess, GameManager.Activity.ActivityStartProcess)),
        new(ProcessType.ActivityEndProcess, 40, 40, () => RunPhase(ProcessType.ActivityEndProcess, GameManager.Activity.ActivityEndProcess)),
        new(ProcessType.ActivityPreEndProcess, 41, 41, () => RunPhase(ProcessType.ActivityPreEndProcess, GameManager.Activity.ActivityPreEndProcess)),
        new(ProcessType.ShowRate, Not, 98, AskForRating, IsRatingDue),
        new(ProcessType.EntranceFlyObjects, 99, 99, FlyTokens, () => true),
        new(ProcessType.ShowGoldCollectionReward, 99, 99, ShowGoldCollectionBar),
        new(ProcessType.EndlessChest, 100, Not, PayOutEndlessChest),
        new(ProcessType.ShowGameToMapReward, 101, 100, PayOutLevel, () => true),
    ];

    /// <summary>Queues the steps of an arrival, after a cold start or after a level.</summary>
    public void Register(bool isColdStart)
    {
        this.isColdStart = isColdStart;
        isLevelWinBack = false;
        foreach (var step in steps)
        {
            var priority = isColdStart ? step.ColdStart : step.AfterLevel;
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

    /// <summary>Shows a form for a step that has begun. The step ends when the form is next hidden, or at once when it can't be shown.</summary>
    /// <param name="endsStep">The form ends the step itself, as it may lead on to another.</param>
    public static void Show(ProcessType step, string name, UIFormType type = UIFormType.None, object? userData = null, Action? shown = null, Action? failed = null, bool endsStep = false)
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
            shown?.Invoke();
        }, () =>
        {
            failed?.Invoke();
            End(step);
        }, userData);
    }

    static bool IsAnythingShown() =>
        GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI)) || GameManager.UI.IsHasFormInGroup(nameof(UIFormType.GuideUI)) || Hud is not { ActiveInTree: true };

    void Register(MapStep step, int priority)
    {
        var queue = GameManager.Process;
        switch (step.Type)
        {
            case ProcessType.MapLevelBtnUpdateAnim when ComingFeatures.ClimbBeanstalkLocksProcess:
                queue.Register(step.Type, 1, step.Start);
                break;
            case ProcessType.ShowGoldCollectionReward:
                var locks = isColdStart || Hud?.goldCollectionEntrance?.HasReward == true;
                queue.RegisterAfter(nameof(ProcessType.EntranceFlyObjects), step.Type, step.Start, () => locks);
                break;
            default:
                queue.Register(step.Type, priority, step.Start, step.CheckLock);
                break;
        }
    }

    static void End(ProcessType step) => GameManager.Process.EndProcess(step);

    static void HideMask() => GameManager.UI.HideUIForm("GlobalMaskPanel");

    static MapTopPanelManager? Hud => GameManager.UI.GetUIForm<MapTopPanelManager>();

    static int NowLevel => GameManager.PlayerData.NowLevel;

    static DateTime Now => Stage.Current.Clock.Now;

    /// <summary>The game counts as online, or doesn't mind.</summary>
    static bool IsOnline => !GameManager.Network.CheckInternetIsNotReachable();

    /// <param name="ColdStart">The priority after a cold start.</param>
    /// <param name="AfterLevel">The priority after a level.</param>
    sealed record MapStep(ProcessType Type, int ColdStart, int AfterLevel, Action Start, Func<bool>? CheckLock = null);
}
