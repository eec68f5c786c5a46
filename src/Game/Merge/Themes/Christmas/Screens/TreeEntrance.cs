namespace Velmora.Game.Merge;

/// <summary>A little tree that counts the ornaments that wait, and shines while all bubbles are ripe.</summary>
public sealed class TreeEntrance : DelayButton
{
    const int FramesBetweenLooks = 30;

    readonly Sprite tree;

    public TreeEntrance(MergeLook look)
    {
        (Name, Size) = ("Tree", new(230, 250));
        Children =
        [
            Glow = new Sprite("Sign[Rays]", 380, 380) { Tint = Skin.Yellow.Top },
            new Sprite("Sign[Glow]", 330, 330),
            tree = new Sprite(look.Picture("DressedTree"), 200, 246),
            Badge = new Badge { Position = new(84, 60) },
        ];
        Glow.RotateTo(-360, 16).SetEase(Ease.Linear).SetLoops(-1);
    }

    public Badge Badge { get; }

    public Sprite Glow { get; }

    public void Refresh() => (Badge.Count, Glow.Active) = (ChristmasTree.OrnamentsWaiting, TreeBubbles.AreAllRipe);

    public void Receive()
    {
        Refresh();
        tree.Nudge();
        MergeEffects.Play("PropMergeEffect", this, CanvasPosition);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
    }

    protected override void OnUpdate()
    {
        if (Stage.Current.Clock.Frame % FramesBetweenLooks == 0) Glow.Active = TreeBubbles.AreAllRipe;
    }
}
