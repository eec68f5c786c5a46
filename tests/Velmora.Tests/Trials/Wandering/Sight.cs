namespace Velmora.Tests;

/// <summary>What a player sees on the screen, whichever it is.</summary>
static class Sight
{
    /// <summary>The middle first, then the corners: a backdrop's middle lies under its window.</summary>
    static readonly Vector2[] Spots = [new(0, 0), new(0.45f, -0.45f), new(-0.45f, 0.3f)];

    /// <summary>The form that lies above all others.</summary>
    public static UIForm? Front => GameManager.UI.GetAllLoadedUIForms()
        .Where(form => form is { ActiveInTree: true, UIType: UIFormType.CenterUI or UIFormType.PopupUI })
        .MaxBy(form => (form.UIGroup?.SiblingIndex, form.DepthInUIGroup));

    /// <summary>All that would answer a tap now.</summary>
    public static List<Node> Pressables()
    {
        List<Node> found = [];
        Search(Stage.Current.Root);
        return found;

        void Search(Node node)
        {
            if (node is not { Active: true, Interactable: true, BlocksTaps: true }) return;
            if (node is IPressable && SpotOf(node) != null) found.Add(node);
            foreach (var child in node.Children) Search(child);
        }
    }

    /// <summary>Where a finger reaches the node; null while it is covered, deaf or outside the window.</summary>
    public static Vector2? SpotOf(Node node)
    {
        if (!node.ActiveInTree || !node.SelfAndAncestors().All(above => above.Interactable)) return null;
        foreach (var spot in Spots)
        {
            var place = node.ToCanvas(node.BoxCenter + spot * node.Size);
            if (Math.Abs(place.X) > Stage.Current.Root.Width / 2 || Math.Abs(place.Y) > Stage.Current.Root.Height / 2) continue;
            if (Stage.Current.Input.HitTest(place)?.SelfAndAncestors().FirstOrDefault(above => above is IPressable) == node) return place;
        }
        return null;
    }

    /// <summary>An entrance shakes its sign.</summary>
    public static bool Calls(Node entrance) => entrance.Descendants().Any(node => node is ObjectShaker { ActiveInTree: true });

    /// <summary>A button that shows a coin asks for some.</summary>
    public static bool ShowsPrice(Node button) => button is CandyButton && button.Name is not ("Multiply" or "Claim" or "ClaimObjective")
        && ShowsCoin(button);

    public static bool ShowsCoin(Node button) =>
        button.Descendants().Any(node => node is Sprite { ActiveInTree: true, Key: "TotalItemAtlas[Coin]" or "Sign[Coin]" });
}
