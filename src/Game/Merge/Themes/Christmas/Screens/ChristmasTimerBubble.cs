/*
 * Shows a countdown inside the tree's bubble picture: hidden at first, placed by Show, then
 * breathing in a loop until Hide. Callers set the time through Timer.
 */
namespace Velmora.Game.Merge;

/// <summary>A bubble that holds nothing but a time.</summary>
public sealed class ChristmasTimerBubble : Puppet
{
    public ChristmasTimerBubble(MergeLook look)
    {
        Active = false;
        Children = [new Sprite(look.Picture("TreeBubble")) { Children = [Timer = new CountdownTimer(Skin.Blue.Text, 40)] }];
        Motions = new Dictionary<string, Motion> { ["appear"] = Recipes.Appear(), ["idle2"] = Recipes.Breathe() };
    }

    public CountdownTimer Timer { get; }

    public bool IsShowing => Active;

    public void Show(Vector2 canvasPlace, bool showAnim)
    {
        // A second call changes nothing, not even the place; to move the bubble, hide it first.
        if (IsShowing) return;
        (Active, CanvasPosition) = (true, canvasPlace);
        if (showAnim) Play("appear", onComplete: Drift);
        else Drift();
    }

    public void Hide() => Active = false;

    void Drift() => Play("idle2", loop: true);
}
