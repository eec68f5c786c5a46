namespace Velmora.Game.Decoration;

/// <summary>Finds room for a speech bubble: above the head if it can, else below, beside or farther away. All places have y up.</summary>
static class BubblePlaces
{
    public const float LongestTail = BubbleArt.TailLength + 16 * Step;

    /// <summary>A place that costs less hides nothing and is close by.</summary>
    public const float GoodEnough = 120;

    /// <summary>A tail leaves the bubble at least so far from a corner.</summary>
    const float Corner = 40;

    /// <summary>Where a button lies over a head, the tail leans past it.</summary>
    const float LongestSlant = 160;

    const float Step = 20, TailWidth = 24;

    /// <summary>Hiding anything is worse than any detour, and a detour is measured in canvas units.</summary>
    const float CostOfHiding = 100_000, CostOfOtherSide = 50, CostOfLeaning = 20;

    static readonly Vector2[] Ways = [Vector2.UnitY, -Vector2.UnitY, Vector2.UnitX, -Vector2.UnitX];

    public readonly record struct Place(SKRect Box, Vector2 Tip, float Cost);

    public static Place Best(Vector2 size, SKRect speaker, IReadOnlyList<SKRect> keepFree, SKRect room)
    {
        return Ways.SelectMany(Places).MinBy(place => place.Cost);

        IEnumerable<Place> Places(Vector2 way)
        {
            var along = new Vector2(MathF.Abs(way.Y), MathF.Abs(way.X));
            var tip = new Vector2(speaker.MidX, speaker.MidY) + way * new Vector2(speaker.Width, speaker.Height) / 2;
            var lean = MathF.Max(0, Vector2.Dot(size, along) / 2 - Corner);
            for (var tail = BubbleArt.TailLength; tail <= LongestTail; tail += Step)
            {
                for (var share = -2f; share <= 2; share += 0.125f)
                {
                    var straight = Math.Clamp(share, -1, 1);
                    var slant = (share - straight) * LongestSlant;
                    var tailBox = ScenePlaces.Box(
                        tip + way * tail / 2 + along * slant / 2, Vector2.Abs(way) * tail + along * (TailWidth + MathF.Abs(slant)));
                    var crossed = keepFree.Sum(other => ScenePlaces.Overlap(other, tailBox));
                    var aside = lean * straight + slant;
                    var box = Within(room, ScenePlaces.Box(tip + way * (size / 2 + new Vector2(tail)) + along * aside, size));
                    var hidden = keepFree.Append(speaker.Inset(-BubbleArt.TailLength / 2)).Sum(other => ScenePlaces.Overlap(other, box));
                    var hiding = hidden > 0 ? CostOfHiding + hidden : 0;
                    var detour = tail + MathF.Abs(share) * CostOfLeaning + (way == Vector2.UnitY ? 0 : CostOfOtherSide);
                    yield return new(box, tip, hiding + crossed + detour);
                }
            }
        }
    }

    static SKRect Within(SKRect room, SKRect box) => box.Moved(
        MathF.Max(0, room.Left - box.Left) - MathF.Max(0, box.Right - room.Right),
        MathF.Max(0, room.Top - box.Top) - MathF.Max(0, box.Bottom - room.Bottom));
}
