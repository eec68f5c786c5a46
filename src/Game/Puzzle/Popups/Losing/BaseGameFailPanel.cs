namespace Velmora.Game.Puzzle;

/// <summary>The order in which pages about a loss are shown.</summary>
public enum GameFailPanelPriorityType { None, NormalGameFailPanel = 1, TimeLimitLosePanel = 12 }

/// <summary>A page of the offer to go on: what happened, and what a continue brings. Each knows whether it applies now.</summary>
public abstract class BaseGameFailPanel : Node
{
    /// <summary>Takes the place of all pages that aren't special.</summary>
    public virtual bool IsSpecialPanel => false;

    public virtual bool IsShowFailPanel => true;

    public abstract GameFailPanelPriorityType PriorityType { get; }

    /// <summary>The term over the offer while this page shows.</summary>
    public abstract string Title { get; }

    public abstract void ShowFailPanel();

    /// <summary>The page that comes first now, the only one that is shown.</summary>
    public static BaseGameFailPanel ShowFirst(IReadOnlyList<BaseGameFailPanel> pages)
    {
        var applying = pages.Where(page => page.IsShowFailPanel).ToList();
        var first = applying.OrderByDescending(page => page.IsSpecialPanel).ThenBy(page => page.PriorityType).First();
        foreach (var page in pages) page.Active = page == first;
        first.ShowFailPanel();
        return first;
    }
}

/// <summary>The rack is full, and a continue makes room in it.</summary>
public sealed class NormalLosePanel : BaseGameFailPanel
{
    readonly RackPicture rack;
    readonly RichTextLocalize text;

    public NormalLosePanel() => Children =
    [
        rack = new RackPicture { Y = 60 },
        text = new RichTextLocalize("", TextLooks.Reading, 46) { Y = -128, Size = new(680, 120), Reading = true },
    ];

    /// <summary>A continue either takes out three tiles or clears two kinds.</summary>
    public static int TakenOut => PropPack.ActsOnBoard ? 0 : 3;

    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.NormalGameFailPanel;

    public override string Title => "Shop.No More Space!";

    public override void ShowFailPanel()
    {
        rack.Show(TakenOut);
        text.Term = TakenOut > 0 ? "Game.Continue text" : PropPack.Of(TotalItemData.Prop_Grab).Text;
    }
}
