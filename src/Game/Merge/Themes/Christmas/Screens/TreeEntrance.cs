/*
 * Draws a button whose look is read from ChristmasTree and TreeBubbles. Refresh sets picture,
 * count and glow together, and its owner calls it when the tree may have changed; Receive calls it
 * too and adds the flourish for a landing ornament. Between these calls only the glow keeps itself
 * up to date.
 */
namespace Velmora.Game.Merge;

/// <summary>The tree in small, dressed as far as the tall one. It counts waiting ornaments, and shines for ripe bubbles.</summary>
public sealed class TreeEntrance : DelayButton
{
    const int FramesBetweenLooks = 30;

    readonly MergeLook look;
    readonly Sprite tree;

    public TreeEntrance(MergeLook look)
    {
        (this.look, Name, Size) = (look, "Tree", new(230, 250));
        Children =
        [
            Glow = new Sprite("Sign[Rays]", 380, 380) { Tint = Skin.Yellow.Top },
            new Sprite("Sign[Glow]", 330, 330),
            tree = new Sprite(look.LittleTree(ChristmasTree.Dressed), 200, 246),
            Badge = new Badge { Position = new(84, 60) },
        ];
        Glow.RotateTo(-360, 16).SetEase(Ease.Linear).SetLoops(-1);
    }

    public Badge Badge { get; }

    public Sprite Glow { get; }

    public void Refresh()
    {
        tree.Key = look.LittleTree(ChristmasTree.Dressed);
        (Badge.Count, Glow.Active) = (ChristmasTree.OrnamentsWaiting, TreeBubbles.AreAllRipe);
    }

    public void Receive()
    {
        Refresh();
        tree.Nudge();
        MergeEffects.Play("PropMergeEffect", this, CanvasPosition);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
    }

    protected override void OnUpdate()
    {
        // The glow is looked up on frames 0, 30, 60 and so on, with no need for a Refresh.
        if (Stage.Current.Clock.Frame % FramesBetweenLooks == 0) Glow.Active = TreeBubbles.AreAllRipe;
    }
}
