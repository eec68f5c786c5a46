namespace Velmora.Game.UI;

/// <summary>A symmetric picture from its left half, or from its upper left quarter.</summary>
public sealed class ImageGhostExtension : Node
{
    public enum GhostType { Double, Quad }

    public ImageGhostExtension(string key, GhostType type = GhostType.Double)
    {
        var piece = Pictures.Find(key)?.Size ?? Vector2.Zero;
        KeepsSides = true;
        Size = piece * new Vector2(2, type == GhostType.Quad ? 2 : 1);
        Add(Pair()).Y = (Height - piece.Y) / 2;
        if (type == GhostType.Double) return;

        // a symmetric pair that stands on its head is its own reflection
        var lower = Add(Pair());
        (lower.Y, lower.Rotation) = (-piece.Y / 2, 180);

        Node Pair() => new() { Children = [new Sprite(key) { X = -piece.X / 2 }, new Sprite(key) { X = piece.X / 2, FlipX = true }] };
    }
}
