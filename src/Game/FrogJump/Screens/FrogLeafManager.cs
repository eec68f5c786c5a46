/*
 * Draws one leaf at its place in the pond, with a prize if it lies ahead of the frog, and plays
 * the landing when the menu's hop reaches it.
 */
namespace Velmora.Game.FrogJump;

/// <summary>A lily pad, with its prize until the frog has been there.</summary>
public sealed class FrogLeafManager : Node
{
    readonly Sprite pad;
    readonly ItemSlot? prize;

    public FrogLeafManager(int level, bool isAhead)
    {
        (Name, Position, Active) = ($"Leaf{level}", PondArt.PlaceOf(level), false);
        var isLast = level == FrogLadder.LastLeaf;
        pad = Add(new Sprite(isLast ? "Pond[Throne]" : $"Pond[Leaf{level % PondArt.LeafKinds}]"));
        var (aside, below) = isLast ? (250, 80) : (170, 60);
        // The start has no number. The badge takes the sign of X, so a leaf left of the middle has
        // it at -170.
        if (level > 0) Add(new Badge($"{level}", 52, Skin.Green) { Position = new(MathF.CopySign(aside, X), -below) });
        if (!isAhead) return;
        prize = Add(new ItemSlot(180) { Y = 56, Look = SlotLook.Bare });
        prize.OnInit([FrogLadder.PrizeOf(level)]);
    }

    /// <summary>The frog lands: the leaf dips, and rings spread.</summary>
    public void ShowActiveAnim()
    {
        prize?.Active = false;
        pad.PunchPosition(new(0, -22), 0.6f);
        for (var i = 0; i < 3; i++)
        {
            // Index 0 puts the ring before the pad among the children. The third ring waits 0.36 s
            // and is destroyed at 1.46 s.
            var ring = Add(new Sprite("Pond[Ring]") { Scale = 0.6f }, index: 0);
            ring.ScaleTo(1.7f, 1.1f).SetDelay(i * 0.18f).SetEase(Ease.OutQuad);
            ring.FadeTo(0, 1.1f).SetDelay(i * 0.18f).OnComplete(ring.Destroy);
        }
    }
}
