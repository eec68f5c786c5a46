namespace Velmora.Game.Glacier;

/// <summary>A floe with places for a crowd. Once it is left, it breaks and sinks. The first is the shore, which doesn't.</summary>
sealed class GlacierQuestPlatform : Node
{
    const float SinkSeconds = 1.9f;

    /// <summary>From the back to the front; the last is the player's.</summary>
    public static readonly Vector2[] Spots =
    [
        new(-105, 50), new(-35, 56), new(40, 56), new(110, 48), new(-150, 4), new(150, 0), new(-66, 6), new(66, 6), new(-96, -42),
        new(96, -42), new(0, -58),
    ];

    /// <summary>The water in front of it, where those land who miss their jump.</summary>
    public static readonly Vector2[] FallSpots = [new(-140, -130), new(140, -136), new(0, -165)];

    readonly Node whole, shards;

    public GlacierQuestPlatform(int step, bool isBroken) => Children =
    [
        shards = new Sprite("Glacier[Shards]") { Y = -20, FlipX = step % 2 == 0, Alpha = isBroken ? 1 : 0 },
        whole = new Sprite(step > 0 ? "Glacier[Floe]" : "Glacier[Shore]")
        {
            Active = !isBroken, Children = step > 0 ? [new RichText(Skin.Blue.Text, 64, $"{step}") { Position = new(-170, -70) }] : [],
        },
    ];

    public void Crumble()
    {
        whole.Active = false;
        shards.FadeTo(1, 1).SetDelay(SinkSeconds);
        for (var i = 0; i < IceFloeArt.Pieces; i++)
        {
            var (piece, side) = (Add(new Sprite($"Glacier[Piece{i}]")), i - 1);
            Tween.Sequence(piece)
                .Append(piece.MoveXTo(side * 16, 0.15f))
                .Append(piece.MoveTo(side * 70, -70, SinkSeconds).SetEase(Ease.InQuad))
                .Join(piece.RotateTo(side * -14, SinkSeconds))
                .Join(piece.FadeTo(0, SinkSeconds).SetEase(Ease.InQuad));
        }
        Add(new ParticleEffect(IceEffects.Spray, IceEffects.Mist));
    }
}
