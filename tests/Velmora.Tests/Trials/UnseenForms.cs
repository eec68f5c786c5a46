/*
 * Finds the game's forms that no player has met and holds them against a table of known reasons.
 * The list of unseen forms is made once, on construction, from the types handed in; the report and
 * the faults are both worked out from it. Faults go two ways: an unseen form without a reason, and
 * a form said to have no way in that isn't among the unseen.
 */
namespace Velmora.Tests;

/// <summary>
/// The forms that months of play don't show, each with the reason. One that is neither seen nor named here has lost its way in.
/// </summary>
sealed class UnseenForms(IEnumerable<Type> seen)
{
    /// <summary>These are built, but no screen leads a player to them.</summary>
    static readonly string[] WithoutAWayIn =
    [
        "BoostDescriptionMenuManager", "ClimbBeanstalkQuitConfirmMenu", "DefaultMapBg", "DeleteAccountMenu", "DownloadFailPanel",
        "ElementDescribeMenu", "GameSplashBG", "PkGameQuitPanel", "QuitGameManager", "RewardMenu", "TilePassEnsureMenu",
        "TotalGamePausePanel", "WatchAdsCoinEntrance", "WatchDaliyCoinAdsPanel", "WinningStreakTipMenu",
    ];

    /// <summary>
    /// Has to stay below WithoutAWayIn: static fields are set in the order of the text, and the
    /// first entry would otherwise hold null. Names must match the type's simple name exactly.
    /// Outside the first group, a form that is seen after all raises no fault, since chance decides
    /// about some of them.
    /// </summary>
    static readonly (string Why, string[] Forms)[] Reasons =
    [
        ("nothing in the game opens it", WithoutAWayIn),
        ("on sale between May and November",
        [
            "BeachPackMenu", "BlackFridayPackThreeColumnMenu", "ChildrenPackMenu", "CinemaPackMenu", "FireworksPackMenu",
            "HalloweenPackMenu", "HarvestTwoColumnPackMenu", "SummerTwoColumnPackMenu", "ThanksgivingPackMenu", "TravelingPackMenu",
        ]),
        ("only for who has paid money", ["LevelSupportPackMenu", "RemovePopupAdsBuySuccessMenu", "TilePassVIPUnlockMenu"]),
        ("only for developers", ["DavoZuzad_LevelTypePanel", "DownloadAbBundleMenuManager", "HiddenTempleEditorMenu"]),
        ("only when the store, the network or the disk fails", ["PurchaseCancelMenu", "ConnectionLostPanel", "NotSavedPanel"]),
        ("only in a wide window", ["FuzzyBoundary"]),
        ("a remote setting puts it in the place of RateUsMenu", ["EvaluationMenu"]),
        ("these players never sign in",
            ["ConnectAccountPanel", "SaveYourDataPanel", "SuccessSaveDataPanel", "SyncAccountDataPanel"]),
        ("these players never delete their account", ["DeleteAccountPanel", "SureDeleteAccountPanel", "DeleteAccountContinuePanel"]),
        ("these players never leave a level by its pause", ["GameLoseLifePanel"]),
        ("behind Quit in the settings, or the back key on the map; these players close the window", ["SureQuitPanel", "TopSureQuitPanel"]),
        ("behind a finished area in the list of chapters, which chance may miss", ["DecorationViewFinishedAreaPanel"]),
        ("behind a question mark beside the button to play, which chance may miss", ["BalloonRiseRules"]),
        ("only for who leaves an ended dig with pickaxes and stages left", ["HiddenTempleReconfirmMenu"]),
        ("only for who has left a card set's prize unclaimed at the season's end", ["CardSetLastRewardPanel"]),
        ("behind a button of a bubble on the merge board, which chance may miss", ["MergeConfirmMenu"]),
        ("only for who closes the merge game's last notice with boxes left", ["MergeLastChanceMenu"]),
        ("only for who digs through the whole mine in a fortnight", ["MergeCompleteMenu_DigTreasure"]),
        ("only for who ends the thief's fortnight unfinished, and without a box left", ["MergeEndMenu_Fail"]),
    ];

    /// <summary>
    /// A form counts as seen if it was met itself or through a class derived from it; a seen base
    /// class doesn't count for its subclasses. Abstract forms are left out, as they can't be shown
    /// themselves.
    /// </summary>
    readonly List<string> unseen =
    [
        .. typeof(UIForm).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(UIForm)) && !type.IsAbstract && !seen.Any(type.IsAssignableFrom))
            .Select(type => type.Name).Order(),
    ];

    public IEnumerable<string> Account => unseen.Select(form => $"{form}\t{ReasonFor(form) ?? "?"}");

    /// <summary>
    /// The second part catches stale entries: if RewardMenu were seen, renamed or removed, it would
    /// be missing from the unseen and be reported here.
    /// </summary>
    public IEnumerable<string> Faults =>
    [
        .. unseen.Where(form => ReasonFor(form) == null).Select(form => $"{form} was never seen, and no reason is known"),
        .. WithoutAWayIn.Except(unseen).Select(form => $"{form} has a way in by now, or is gone"),
    ];

    /// <summary>
    /// Without a match, Array.Find gives a default tuple, whose Why is null; Account turns that
    /// into a question mark and Faults into a fault.
    /// </summary>
    static string? ReasonFor(string form) => Array.Find(Reasons, reason => reason.Forms.Contains(form)).Why;
}
