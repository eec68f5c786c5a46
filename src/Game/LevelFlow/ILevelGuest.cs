namespace Velmora.Game.LevelFlow;

/// <summary>
/// A feature that has a part in the screens around a level. Its <see cref="Feature"/> class names this interface and answers
/// what concerns it. Each question is asked when its screen opens; answering changes nothing, and null means "not now".
/// </summary>
public interface ILevelGuest
{
    /// <summary>The tag on the menu before a level: the tokens that a win will bring.</summary>
    LevelTagOffer? Tag => null;

    /// <summary>The banner below the menu before a level.</summary>
    LevelBannerOffer? Banner => null;

    /// <summary>Takes the place of the level's target while wins bring pickaxes.</summary>
    PickaxeStreak? PickaxeStreak => null;

    /// <summary>The name of a form that comes before the level, which waits until it is hidden. Of several the first one shows.</summary>
    string? IntroForm => null;

    /// <summary>Wins in a row, the last one included, for the page of a won level.</summary>
    int? WinStreak => null;

    /// <summary>Hangs from the top of a level, a second after its start, and destroys itself.</summary>
    Node? MakeGreeting() => null;

    /// <summary>New warning pages; each decides for itself whether it applies.</summary>
    IEnumerable<BaseGameFailPanel> MakeLosePages() => [];

    /// <summary>What the won level brought this feature, for the row beside the coins.</summary>
    WinToken? TokenOf(int hardness) => null;

    /// <summary>True: the feature shows something between a win's celebration and its page, and calls <paramref name="goOn"/>.</summary>
    bool TakesTurnBeforeWinPage(Action goOn) => false;

    /// <summary>
    /// True: the feature shows something between the page of a won level and what follows, and calls <paramref name="goOn"/>.
    /// </summary>
    bool TakesTurnAfterWin(Action goOn) => false;

    /// <summary>True: the feature shows a given-up level in place of the retry menu, and calls <paramref name="leaveForMap"/>.</summary>
    bool TakesOverLoss(Action leaveForMap) => false;
}

/// <summary>The features that have a part in the screens around a level. Tests and the album invite made-up ones.</summary>
public sealed class LevelGuests
{
    readonly List<ILevelGuest> guests = [.. Features.All.OfType<ILevelGuest>()];

    public static IReadOnlyList<ILevelGuest> All => Stage.Current.Single<LevelGuests>().guests;

    public static void Invite(ILevelGuest guest) => Stage.Current.Single<LevelGuests>().guests.Insert(0, guest);

    /// <summary>The answers of all who have one.</summary>
    public static IEnumerable<T> Ask<T>(Func<ILevelGuest, T?> question) where T : class => All.Select(question).OfType<T>();
}

/// <summary>Whose tokens, in the order in which they stand in a row. Of several tags the first one hangs.</summary>
public enum TokenKind { MergeEnergy, KitchenChefHat, HiddenTemplePickaxe, HarvestKitchenChefHat }

/// <param name="Picture">The key of its picture.</param>
/// <param name="Paper">The tag's own colours.</param>
/// <param name="IsFirstTry">The count holds only for a win at the first try.</param>
public sealed record LevelTagOffer(TokenKind Kind, string Picture, Skin Paper, int Count, bool IsFirstTry);

/// <summary>Of several banners the first one shows.</summary>
public enum LevelBannerType { BalloonRiseBanner, ObjectiveLevelBanner, PKBanner }

public sealed record LevelBannerOffer(LevelBannerType Type, Func<LevelBannerBase> Make);

/// <param name="Stage">From 1 on: so many pickaxes the next win brings.</param>
/// <param name="Explain">Opens the rules of the dig game.</param>
public sealed record PickaxeStreak(int Stage, int LastStage, Action Explain);

/// <param name="Picture">The key of its picture.</param>
/// <param name="Count">What a win brings that isn't one at the first try.</param>
/// <param name="FirstTryCount">What the count leaps to at a first try; null where that makes no difference.</param>
public sealed record WinToken(TokenKind Kind, string Picture, int Count, int? FirstTryCount = null);
