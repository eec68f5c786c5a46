namespace Velmora.Game.LevelFlow;

/// <summary>The order in which warning pages are shown, the lowest first.</summary>
public enum GameFailPanelPriorityType
{
    None,
    NormalGameFailPanel,
    GameMoreStarFailPanel,
    PkGameFailPanel,
    PersonRankLosePanel,
    GoldCollectionLosePanel,
    ClimbBeanstalkLosePanel,
    ClimbBeanstalkLevelLosePanel,
    CalendarChallengelFailPanel,
    MergeLevelLosePanel,
    StarAndPickaxeLosePanel,
    GlacierQuestLosePanel,
    TimeLimitLosePanel,
    MergeLosePanel,
    BalloonRiseLosePanel,
    KitchenLosePanel,
    HarvestKitchenLosePanel,
}

/// <summary>Where warning pages are shown.</summary>
[Flags]
public enum FailHost
{
    /// <summary>The player wants to leave a running level.</summary>
    Quit = 1,

    /// <summary>The level is as good as lost, and a continue is offered.</summary>
    Offer = 2,

    All = Quit | Offer,
}

/// <summary>
/// A warning page: one large picture of what giving the level up would cost, and a sentence below it.
/// It lies in the middle of a well of <see cref="FailPages.PageSize"/>, and is made anew each time its host opens.
/// </summary>
public abstract class BaseGameFailPanel : Node
{
    /// <summary>The middle of the picture, which has about 700 by 320.</summary>
    protected const float PictureY = 65;

    public abstract GameFailPanelPriorityType PriorityType { get; }

    /// <summary>Whether something is at stake now. Asked once, when the host opens.</summary>
    public virtual bool IsShowFailPanel => true;

    /// <summary>Takes the place of all pages that aren't special.</summary>
    public virtual bool IsSpecialPanel => false;

    public virtual FailHost ShownIn => FailHost.All;

    /// <summary>The term over the host while this page shows.</summary>
    public virtual string Title => "Settings.Are You Sure?";

    /// <summary>Its turn has come: fills the page and starts its movements.</summary>
    public abstract void ShowFailPanel();

    /// <summary>Leaves the screen. The host waits for <paramref name="finish"/>.</summary>
    public virtual void CloseFailPanel(Action finish)
    {
        Active = false;
        finish();
    }

    /// <summary>The sentence below the picture.</summary>
    protected static RichTextLocalize Caption(string term = "") =>
        new(term, TextLooks.Reading, 50) { Y = -166, Size = new(730, 118), Reading = true };

    /// <summary>Over a picture's lower right: this won't come.</summary>
    protected void CrossOut()
    {
        var cross = new SymbolPicture(Symbol.Cross, Skin.Red, 150) { Position = new(110, PictureY - 70), Tint = Skin.Red.Bottom };
        PopIn(Add(cross), delay: 0.1f);
    }

    protected static void PopIn(Node part, float delay = 0, float scale = 1)
    {
        part.Scale = 0;
        part.ScaleTo(scale, 0.2f).SetEase(Ease.OutBack, 1.2f).SetDelay(delay);
    }
}
