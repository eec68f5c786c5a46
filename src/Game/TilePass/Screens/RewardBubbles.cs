/*
 * Shows one bubble at a time beside a tapped reward, with either words or a list of items. Both
 * public Toggles fill their box and pass it to the private one, and subject remembers whose bubble
 * is open.
 */
namespace Velmora.Game.TilePass;

/// <summary>Says something about a tapped reward. A second tap on it, or one anywhere else, takes the words back.</summary>
sealed class RewardBubbles : Node
{
    readonly TextPromptBox words;
    readonly ItemPromptBox contents;
    Node? subject;

    public RewardBubbles() => Children = [words = new TextPromptBox { TextMaxWidth = 560 }, contents = new ItemPromptBox()];

    public void Toggle(Node reward, string term)
    {
        words.SetText(term);
        Toggle(reward, words);
    }

    public void Toggle(Node reward, List<ItemData> items)
    {
        contents.Init(items);
        Toggle(reward, contents);
    }

    public void Hide()
    {
        words.HidePromptBox();
        contents.HidePromptBox();
        subject = null;
    }

    protected override void OnEnable() => Stage.Current.Input.AnyPress += OnAnyPress;

    protected override void OnDisable() => Stage.Current.Input.AnyPress -= OnAnyPress;

    void OnAnyPress(Pointer pointer)
    {
        // A press on the subject itself is left to Toggle, which must still find it set to know
        // the second tap.
        if (subject != null && !subject.Covers(subject.FromCanvas(pointer.Position))) Hide();
    }

    void Toggle(Node reward, PromptBox box)
    {
        // Asked before Hide, which clears the subject.
        var wasShown = subject == reward;
        Hide();
        if (wasShown) return;
        subject = reward;
        box.ShowPromptBox(reward.CanvasPosition.Y > 0 ? PromptBoxShowDirection.Down : PromptBoxShowDirection.Up, reward.CanvasPosition);
    }
}
