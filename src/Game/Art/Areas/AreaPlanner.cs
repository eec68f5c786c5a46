/*
 * Works out where the objects, lamps, tables and plants of one story area go and in what order
 * they lie, but draws nothing yet. Plan fills the shared list of placed pieces step by step:
 * swimmers, standing things and lamps, hovering things, front bushes. PlaceInSight weighs a
 * newcomer against the boxes already in the list, so what is placed earlier keeps its spot and the
 * order of the steps decides who moves. Spots are tested in the layout's own coordinates, and
 * OnScreen turns them round for mirrored areas. The list is not cleared, so each plan needs a new
 * planner.
 */
using static Velmora.Game.Art.Outlines;

namespace Velmora.Game.Art;

/// <summary>
/// Gives each thing of an area its place: the largest take the roomiest spots, small ones share a table,
/// and what would hide another or be hidden steps aside.
/// </summary>
sealed class AreaPlanner(StoryArea area)
{
    const float LampHeight = 170, StepAside = 30;

    /// <summary>The share of a thing that another may hide, and how far it would rather walk than be hidden whole.</summary>
    const float MayBeHidden = 0.26f, WorthOfSight = 2500;

    /// <summary>Where things may stand, and where the middles of those in the sky may be.</summary>
    static readonly SKRect Ground = new(170, 900, 910, 1590), Sky = new(190, 380, 890, 760);

    readonly SceneFamily family = area.Family;
    readonly AreaLayout layout = AreaLayouts.For(area);
    readonly SKColor? grass = area.Family.HasGrass ? area.Family.Ground[0] : null;
    /// <summary>
    /// PositionId counts from 1 in the order of area.Objects and is 0 for scenery. Box is in screen
    /// coordinates, and a greater Depth lies further in front. The bool given to Draw asks for the
    /// waiting look.
    /// </summary>
    readonly List<(float Depth, int PositionId, SKRect Box, Action<SKCanvas, bool> Draw)> placed = [];
    List<LaneStop>? laneLine;

    /// <summary>Something that takes one spot on the ground.</summary>
    record Standing(float Size, Action<SKPoint, float> Place, bool KeepsOffLane = false);

    public AreaPiece[] Plan()
    {
        // PlaceInSight runs the lazy queries over the water before the path is disposed. The
        // drawing actions are kept for later and must not use it.
        using var water = Svg(area.NeedsWater ? layout.Water : "");
        PlaceSwimming(water);
        PlaceStanding(water);
        PlaceHovering();
        if (family.HasGrass) PlaceFrontBushes();
        return
        [
            .. placed.OrderBy(piece => piece.Depth)
                .Select((piece, i) => new AreaPiece(area.Number, i, piece.PositionId, piece.Box, piece.Draw)),
        ];
    }

    void PlaceStanding(SKPath water)
    {
        List<Standing> standing = [.. StandingObjects().OrderByDescending(one => one.Size)];
        standing.AddRange(Fillers(standing.Count));
        // Zip gives the first spot to the largest thing and ends with the shorter list. The two
        // added spots lie just outside Ground, so a thing can start there but steps aside only
        // inward.
        foreach (var (one, spot) in standing.Zip([.. layout.Spots, new(150, 1010), new(930, 1010)]))
        {
            var dry = Near(spot, 210).Where(near => Ground.Contains(near) && !Sides(near, one.Size).Any(side => IsIn(water, side)));
            if (one.KeepsOffLane) dry = [.. dry.Where(near => !IsOnLane(near)).OrderBy(near => SKPoint.Distance(near, spot))];
            // A filler whose spot is on the lane takes the nearest dry point off it as its own,
            // and distance then counts from there. If there is none, it stays at the spot.
            var own = one.KeepsOffLane && IsOnLane(spot) ? dry.FirstOrDefault(spot) : spot;
            PlaceInSight(own, dry, near => one.Place(near, Perspective(near.Y)));
        }

        if (area.IsUndersea) return;
        foreach (var spot in layout.Lamps.Select(OnScreen))
        {
            // Outdoors the scale is 0.80 at y 900 and 0.98 at y 1560, so a lamp is 136 high at the
            // first and about 167 at the second.
            var height = LampHeight * Perspective(spot.Y);
            Add(spot.Y, 0, OnFoot(spot, height * 0.6f, height), (canvas, _) => canvas.Lamp(spot.X, spot.Y, height));
        }
    }

    IEnumerable<Standing> StandingObjects()
    {
        foreach (var name in ObjectsAt(ObjectPlace.Ground)) yield return Object(name);
        foreach (var name in ObjectsAt(ObjectPlace.BehindBush)) yield return Peeking(name);

        const int mostOnTable = 4;
        var small = ObjectsAt(ObjectPlace.Table).ToArray();
        // Rounds up: five small things make (5 + 3) / 4 = 2 tables. In Old Kitchen, cooking,
        // teapot and shortcake share one, baguette-bread and pot-of-food the other. Without small
        // things there is no table.
        var tables = (small.Length + mostOnTable - 1) / mostOnTable;
        for (var i = 0; i < tables; i++) yield return Table([.. small.Where((_, index) => index % tables == i)]);
    }

    Standing Object(string name)
    {
        var size = ObjectKind.Of(name).Size;
        return new(size, (spot, scale) => Add(spot.Y, IdOf(name), OnFoot(spot, size * scale, size * scale), (canvas, waits) =>
        {
            if (waits && ObjectKind.IsAlive(name)) canvas.WaitingPlace(spot.X, spot.Y, size * scale, grass);
            else canvas.Stand(name, spot.X, spot.Y, size * scale, grass, wornOut: waits);
        }));
    }

    /// <summary>An animal of which only the head is drawn looks over three small bushes.</summary>
    Standing Peeking(string name)
    {
        var size = ObjectKind.Of(name).Size;
        return new(size, (spot, scale) => Add(spot.Y, IdOf(name), OnFoot(spot, size * scale, size * scale * 1.1f), (canvas, waits) =>
        {
            using var place = canvas.At(spot.X, spot.Y, scale: scale);
            if (!waits) canvas.Hover(name, 0, -size * 0.6f, size);
            foreach (var side in new[] { -0.38f, 0.38f, 0 })
                canvas.Bush(side * size, 0, size * 0.55f, family.Leaves, family.Accent);
        }));
    }

    /// <summary>Small things never lie on the ground.</summary>
    Standing Table(string[] names)
    {
        const float pitch = 116, height = 100;
        var width = names.Length * pitch + 40;
        return new(width * 0.75f, (spot, scale) =>
        {
            var room = width * scale / 2 + 50; // a long table stays on the screen
            spot.X = Math.Clamp(spot.X, room, Stage.CanvasWidth - room);
            Add(spot.Y, 0, OnFoot(spot, width * scale, (height + 20) * scale), (canvas, _) =>
            {
                using var place = canvas.At(spot.X, spot.Y, scale: scale);
                canvas.Table(0, 0, width, height, family.Accent);
            });
            for (var i = 0; i < names.Length; i++)
            {
                var name = names[i];
                var size = ObjectKind.Of(name).Size * scale;
                var foot = new SKPoint(spot.X + (i - (names.Length - 1) / 2f) * pitch * scale, spot.Y - height * scale);
                // The extra 0.1 draws a thing just after its table, which has the same Y. As a
                // piece of its own it can change its look alone.
                Add(spot.Y + 0.1f, IdOf(name), OnFoot(foot, size, size), (canvas, waits) =>
                    canvas.Stand(name, foot.X, foot.Y, size, wornOut: waits));
            }
        });
    }

    /// <summary>Plants and the like for the spots that stay free: large in the roomy ones, small in the others.</summary>
    IEnumerable<Standing> Fillers(int usedSpots)
    {
        const int roomySpots = 5, fillableSpots = 8;
        string[] smallOnes = [.. family.Near.Except(area.Objects).DefaultIfEmpty("rock")];
        // With five standing things, indices 5 to 7 are left, which are all small; with eight or
        // more there are no fillers.
        for (var i = usedSpots; i < fillableSpots; i++)
        {
            var isRoomy = i < roomySpots;
            var name = isRoomy ? family.Near[0] : smallOnes[i % smallOnes.Length];
            var size = isRoomy ? 260 : 115;
            yield return new(size, (spot, scale) => Add(spot.Y, 0, OnFoot(spot, size * scale, size * scale),
                (canvas, _) => canvas.Stand(name, spot.X, spot.Y, size * scale, grass)), KeepsOffLane: !family.IsRoom);
        }
    }

    /// <summary>Its verge and its lamps count too.</summary>
    bool IsOnLane(SKPoint spot)
    {
        const float verge = 40, lampRoom = 85;
        // Smoothed at the first question, then kept. The stop nearest in height stands for the
        // lane: where that is 200 wide, a spot less than 140 from its middle is on the lane.
        var beside = (laneLine ??= LaneArt.Smooth(layout.Lane)).MinBy(stop => MathF.Abs(stop.Y - spot.Y));
        return MathF.Abs(beside.X - spot.X) < beside.Width / 2 + verge || layout.Lamps.Any(lamp => SKPoint.Distance(lamp, spot) < lampRoom);
    }

    void PlaceSwimming(SKPath water)
    {
        if (area.IsUndersea) return;
        foreach (var (name, spot) in LargestFirst(ObjectsAt(ObjectPlace.Water)).Zip(layout.WaterSpots))
        {
            var size = ObjectKind.Of(name).Size * Perspective(spot.Y);
            // Water is needed at 0.3 of the size to either side, so 60 left and right for a size
            // of 200. The size stays that of the first spot, even if the swimmer moves.
            var afloat = Near(spot, 210).Where(near => IsInView(near) && Sides(near, size).All(side => IsIn(water, side)));
            PlaceInSight(spot, afloat, near => Swimming(name, near, size));
        }

        bool IsInView(SKPoint spot) =>
            spot.X is > 80 and < 1000 && spot.Y <= Ground.Bottom && (layout.Bridge is not { } bridge || MathF.Abs(spot.X - bridge.X) > 200);
    }

    void Swimming(string name, SKPoint spot, float size) => Add(spot.Y, IdOf(name), OnFoot(spot, size, size), (canvas, waits) =>
    {
        if (waits && ObjectKind.IsAlive(name)) canvas.WaterRings(spot.X, spot.Y, size * 0.5f);
        else if (waits && family.Air.HasFlag(SceneAir.Sea)) canvas.Aground(name, spot.X, spot.Y, size);
        else canvas.Swim(name, spot.X, spot.Y, size, wornOut: waits);
    });

    void PlaceHovering()
    {
        foreach (var name in ObjectsAt(ObjectPlace.Horizon))
        {
            var spot = OnScreen(new(720, 790));
            var size = ObjectKind.Of(name).Size;
            Add(0, IdOf(name), OnFoot(spot, size, size), (canvas, waits) =>
                canvas.Mountain(name, spot.X, spot.Y, size, family.Haze, waits));
        }

        SKPoint[] high = [new(545, 470), new(850, 590), new(215, 600), new(640, 690), new(300, 400), new(800, 400)];
        SKPoint[] low = [new(640, 1290), new(410, 1310)];
        var inTheOpen = ObjectsAt(ObjectPlace.Sky);
        if (area.IsUndersea) inTheOpen = ObjectsAt(ObjectPlace.Water).Concat(inTheOpen);
        foreach (var (name, spot) in LargestFirst(inTheOpen).Zip(high))
        {
            // a rainbow belongs behind the roofs
            var others = name == "rainbow" ? [] : Near(spot, 480).Where(near => Sky.Contains(near));
            // Sky spans y 380 to 760, so these depths run from 1.38 to 1.76: in front of the
            // horizon at 0 and behind standing things, whose depth is their Y.
            PlaceInSight(spot, others, near => Hovering(name, near, depth: 1 + near.Y / 1000));
        }
        foreach (var (name, spot) in ObjectsAt(ObjectPlace.NearGround).Zip(low))
            PlaceInSight(spot, Near(spot, 150), near => Hovering(name, near, depth: 3000));
    }

    void Hovering(string name, SKPoint spot, float depth)
    {
        var size = ObjectKind.Of(name).Size;
        Add(depth, IdOf(name), Around(spot.X, spot.Y, size, size), (canvas, waits) =>
        {
            // Bubbles come first, so undersea they replace the other waiting looks. A depth of
            // 3000 is also the mark of things near the ground, as PlaceHovering passes it; change
            // it in both places.
            if (!waits) canvas.Hover(name, spot.X, spot.Y, size);
            else if (area.IsUndersea) canvas.Bubbles(spot.X, spot.Y, size);
            else if (depth >= 3000) canvas.Stand("wilted-flower", spot.X, spot.Y + size / 2, size, grass);
            else if (ObjectKind.IsAlive(name)) canvas.Cloud(spot.X, spot.Y, size, Palette.White.WithAlpha(170));
            else canvas.Faded(name, spot.X, spot.Y, size);
        });
    }

    void PlaceFrontBushes()
    {
        // These bushes bypass OnScreen and keep their corners in mirrored areas. Being added last,
        // they make nothing step aside.
        Bush(new(40, 1610), 200, family.Accent);
        Bush(new(1040, 1600), 190, family.Petals[2]);

        void Bush(SKPoint spot, float size, SKColor berries) =>
            Add(2900, 0, OnFoot(spot, size * 1.3f, size * 0.8f), (canvas, _) => canvas.Bush(spot.X, spot.Y, size, family.Leaves, berries));
    }

    /// <summary>Places something at its own spot or, if that hides too much, at the best of the others.</summary>
    void PlaceInSight(SKPoint own, IEnumerable<SKPoint> others, Action<SKPoint> place)
    {
        var earlier = placed.Count;
        // A cost of 0 ends the search at once. Otherwise own is tried first, so it wins a tie.
        var best = Cost(own) == 0 ? own : others.Prepend(own).MinBy(Cost);
        place(OnScreen(best));

        float Cost(SKPoint spot)
        {
            // Placed on trial to learn its boxes, then removed again, so place must do nothing but
            // add pieces. New pieces are compared only with earlier ones: things on one table do
            // not push each other away.
            place(OnScreen(spot));
            var hidden = placed.Skip(earlier).Sum(one => placed.Take(earlier).Sum(other => TooMuchHidden(one.Box, other.Box)));
            placed.RemoveRange(earlier, placed.Count - earlier);
            return hidden * WorthOfSight + SKPoint.Distance(spot, own);
        }
    }

    /// <summary>
    /// Measured against the smaller box, so it does not matter which of the two is in front. Half
    /// of it shared gives 0.5 - 0.26 = 0.24, which weighs as much as 600 of distance; boxes that do
    /// not meet give 0.
    /// </summary>
    static float TooMuchHidden(SKRect one, SKRect other)
    {
        var shared = SKRect.Intersect(one, other);
        var smaller = MathF.Min(one.Width * one.Height, other.Width * other.Height);
        return MathF.Max(0, shared.Width * shared.Height / smaller - MayBeHidden);
    }

    /// <summary>
    /// A square grid around the spot, which is itself included: a reach of 210 makes 7 steps each
    /// way, so 15 x 15 = 225 points.
    /// </summary>
    static IEnumerable<SKPoint> Near(SKPoint spot, float reach)
    {
        var steps = (int)(reach / StepAside);
        var offsets = Enumerable.Range(-steps, steps * 2 + 1).Select(step => step * StepAside);
        return from x in offsets from y in offsets select spot + new SKPoint(x, y);
    }

    /// <summary>Where a thing of that size touches the ground, on its left and on its right.</summary>
    static SKPoint[] Sides(SKPoint foot, float size) => [foot - new SKPoint(size * 0.3f, 0), foot + new SKPoint(size * 0.3f, 0)];

    static bool IsIn(SKPath water, SKPoint point) => water.Contains(point.X, point.Y);

    static IEnumerable<string> LargestFirst(IEnumerable<string> names) => names.OrderByDescending(name => ObjectKind.Of(name).Size);

    void Add(float depth, int positionId, SKRect box, Action<SKCanvas, bool> draw) => placed.Add((depth, positionId, box, draw));

    static SKRect OnFoot(SKPoint foot, float width, float height) => new(foot.X - width / 2, foot.Y - height, foot.X + width / 2, foot.Y);

    /// <summary>Far things are smaller; indoors everything is near.</summary>
    float Perspective(float y) => (0.80f + 0.18f * (y - 900) / 660) * (family.IsRoom ? 1.25f : 1);

    SKPoint OnScreen(SKPoint spot) => area.IsMirrored ? new(1080 - spot.X, spot.Y) : spot;

    IEnumerable<string> ObjectsAt(ObjectPlace place) => area.Objects.Where(name => ObjectKind.Of(name).Place == place);

    int IdOf(string name) => Array.IndexOf(area.Objects, name) + 1;
}
