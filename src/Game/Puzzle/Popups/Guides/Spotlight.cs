namespace Velmora.Game.Puzzle;

/// <summary>Darkens the screen but for a few things, which can still be tapped, and points at one of them.</summary>
sealed class Spotlight : Node
{
    const int AboveAll = 1;

    readonly List<Node> lit = [];
    readonly Backdrop dim;
    readonly TextPromptBox tip;
    readonly GuideHand hand;

    public Spotlight()
    {
        Stretch = true;
        Active = false;
        Children =
        [
            dim = new Backdrop(),
            tip = new TextPromptBox { SortOrder = AboveAll + 1, CenterOffset = 120, TextMaxWidth = 640 },
            hand = new GuideHand { SortOrder = AboveAll + 1 },
        ];
    }

    /// <param name="others">Lit as well, below the target.</param>
    /// <param name="distance">From the target to the words, where they would hide something.</param>
    public void Show(string term, Node target, IEnumerable<Node> others, float? distance = null)
    {
        Clear();
        Active = true;
        dim.Alpha = 0;
        dim.FadeTo(1, 0.2f);
        foreach (var node in others.Append(target))
        {
            node.SortOrder = AboveAll;
            lit.Add(node);
        }
        hand.CanvasPosition = target.CanvasPosition;
        hand.Tap();
        // the hand hangs below its fingertip: words go above, where there is room
        var hasRoom = target.CanvasPosition.Y < Stage.Current.Root.Height / 2 - 420;
        tip.CenterOffset = distance ?? (hasRoom ? target.Height / 2 + 60 : 260);
        tip.SetText(term);
        tip.ShowPromptBox(hasRoom ? PromptBoxShowDirection.Up : PromptBoxShowDirection.Down, target.CanvasPosition);
    }

    /// <summary>Everything goes back to where it was.</summary>
    public void Clear()
    {
        foreach (var node in lit) node.SortOrder = null;
        lit.Clear();
        tip.HidePromptBox();
        hand.KillTweens();
        dim.KillTweens();
        Active = false;
    }
}
