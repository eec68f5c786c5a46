namespace Velmora.Game;

/// <summary>Places an area's objects in its layout. A game draws each object once per state and keeps the image.</summary>
class AreaScene(SKCanvas canvas, StoryArea area, string[] wornOut)
{
    readonly SceneFamily family = area.Family;
    readonly AreaLayout layout = AreaLayouts.For(area);
    readonly bool mirrored = area.Number % 2 == 0;
    readonly SKColor? grass = area.Family.HasGrass ? area.Family.Ground[0] : null;

    /// <summary>Something that takes one spot. Its drawing gets the spot and the scale of that distance.</summary>
    record Piece(float Size, Action<SKPoint, float> Draw);

    /// <summary>Objects named as worn out still wait for the player; what flies or swims is not there yet.</summary>
    public static void Draw(SKCanvas canvas, StoryArea area, params string[] wornOut) =>
        new AreaScene(canvas, area, wornOut).Draw();

    void Draw()
    {
        AreaLand.Draw(canvas, area, layout, mirrored);
        if (!area.IsUndersea) DrawSwimming();
        DrawHovering();
        DrawStanding();
        if (family.HasGrass) DrawFrontBushes();
        canvas.DrawAirParticles(family, new Random(area.Number), count: 30);
    }

    /// <summary>The largest things take the roomiest spots; then all are drawn from back to front.</summary>
    void DrawStanding()
    {
        List<Piece> pieces = [.. ObjectPieces().OrderByDescending(piece => piece.Size)];
        pieces.AddRange(Fillers(pieces.Count));
        List<(Piece Piece, SKPoint Spot)> placed = [.. pieces.Zip(layout.Spots)];

        var lamp = new Piece(170, (spot, scale) => canvas.Lamp(spot.X, spot.Y, 170 * scale));
        if (!area.IsUndersea) placed.AddRange(layout.Lamps.Select(spot => (lamp, spot)));

        foreach (var (piece, spot) in placed.OrderBy(one => one.Spot.Y))
            piece.Draw(OnScreen(spot), Perspective(spot.Y));
    }

    void DrawSwimming()
    {
        foreach (var (name, spot) in Restored(ObjectPlace.Water).Zip(layout.WaterSpots))
            canvas.Swim(name, OnScreen(spot).X, spot.Y, ObjectKind.Of(name).Size * Perspective(spot.Y));
    }

    void DrawHovering()
    {
        SKPoint[] high = [new(545, 470), new(850, 590), new(215, 600), new(640, 690)];
        SKPoint[] low = [new(640, 1290), new(410, 1310)];
        if (area.IsUndersea) HoverAt(high, ObjectPlace.Water);
        HoverAt(high, ObjectPlace.Sky);
        HoverAt(low, ObjectPlace.NearGround);
    }

    void HoverAt(SKPoint[] spots, ObjectPlace place)
    {
        foreach (var (name, spot) in Restored(place).Zip(spots))
            canvas.Hover(name, OnScreen(spot).X, spot.Y, ObjectKind.Of(name).Size);
    }

    /// <summary>Far things are smaller; indoors everything is near.</summary>
    float Perspective(float y) => (0.80f + 0.18f * (y - 900) / 660) * (family.IsRoom ? 1.25f : 1);

    SKPoint OnScreen(SKPoint spot) => mirrored ? new(1080 - spot.X, spot.Y) : spot;

    IEnumerable<string> ObjectsAt(ObjectPlace place) => area.Objects.Where(name => ObjectKind.Of(name).Place == place);

    IEnumerable<string> Restored(ObjectPlace place) => ObjectsAt(place).Except(wornOut);

    IEnumerable<Piece> ObjectPieces()
    {
        foreach (var name in ObjectsAt(ObjectPlace.Ground)) yield return StandingPiece(name);
        foreach (var name in ObjectsAt(ObjectPlace.BehindBush)) yield return PeekingPiece(name);

        const int mostOnTable = 4;
        var small = ObjectsAt(ObjectPlace.Table).ToArray();
        var tables = (small.Length + mostOnTable - 1) / mostOnTable;
        for (var i = 0; i < tables; i++)
            yield return TablePiece([.. small.Where((_, index) => index % tables == i)]);
    }

    Piece StandingPiece(string name)
    {
        var size = ObjectKind.Of(name).Size;
        var isWaiting = wornOut.Contains(name);
        return new(size, (spot, scale) =>
        {
            if (isWaiting && ObjectKind.IsAlive(name)) EmptyBasket(spot, scale);
            else canvas.Stand(name, spot.X, spot.Y, size * scale, grass, wornOut: isWaiting);
        });
    }

    /// <summary>An animal that has not come yet.</summary>
    void EmptyBasket(SKPoint spot, float scale) => canvas.Stand("basket", spot.X, spot.Y, 150 * scale, grass);

    /// <summary>An animal of which only the head is drawn looks over three small bushes.</summary>
    Piece PeekingPiece(string name)
    {
        var size = ObjectKind.Of(name).Size;
        return new(size, (spot, scale) =>
        {
            using var place = canvas.At(spot.X, spot.Y, scale: scale);
            if (!wornOut.Contains(name)) canvas.Hover(name, 0, -size * 0.6f, size);
            foreach (var side in new[] { -0.38f, 0.38f, 0 })
                canvas.Bush(side * size, 0, size * 0.55f, family.Leaves, family.Accent);
        });
    }

    Piece TablePiece(string[] names)
    {
        const float pitch = 116, height = 100;
        var width = names.Length * pitch + 40;
        return new(width * 0.75f, (spot, scale) =>
        {
            using var place = canvas.At(spot.X, spot.Y, scale: scale);
            var top = canvas.Table(0, 0, width, height, family.Accent);
            for (var i = 0; i < names.Length; i++)
            {
                var x = (i - (names.Length - 1) / 2f) * pitch;
                canvas.Stand(names[i], x, top, ObjectKind.Of(names[i]).Size, wornOut: wornOut.Contains(names[i]));
            }
        });
    }

    /// <summary>Plants and the like for the spots that stay free: large in the roomy ones, small in the others.</summary>
    IEnumerable<Piece> Fillers(int usedSpots)
    {
        const int roomySpots = 5;
        string[] smallOnes = [.. family.Near.Except(area.Objects).DefaultIfEmpty("rock")];
        for (var i = usedSpots; i < layout.Spots.Length; i++)
        {
            var isRoomy = i < roomySpots;
            var name = isRoomy ? family.Near[0] : smallOnes[i % smallOnes.Length];
            var size = isRoomy ? 260 : 115;
            yield return new(size, (spot, scale) => canvas.Stand(name, spot.X, spot.Y, size * scale, grass));
        }
    }

    void DrawFrontBushes()
    {
        canvas.Bush(40, 1610, 200, family.Leaves, family.Accent);
        canvas.Bush(1040, 1600, 190, family.Leaves, family.Petals[2]);
    }
}
