/*
 * Chooses a middle for the price button of each numbered piece in a place. Find builds one
 * instance, lets Settle improve the starting spots round by round, and returns the result. Settle
 * tries a grid of spots around an object and keeps the one with the lowest Cost, which weighs
 * distance from the ideal spot against what the button would cover. Silhouette supplies the
 * covered share from a coarse drawing. The arrays run in parallel, so one index means the same
 * object in each.
 */
using Velmora.Game.Decoration;

namespace Velmora.Places;

/// <summary>Finds room for the price buttons: of many places around each object, the one that hides least.</summary>
sealed class ButtonPlaces
{
    const int Step = 20, Rounds = 6;
    /// <summary>
    /// Costs are in squared canvas units, so weights compare with distance: hiding 1% of the object
    /// itself costs 400, as much as moving 20 away; 1% of another waiting object costs 4000, about
    /// 63 away.
    /// </summary>
    const float Forbidden = 1e6f, WorthOfWords = 1.7f, WorthOfSight = 4e5f, WorthOfRestored = 1.2e5f, WorthOfItself = 4e4f;

    readonly Place place;
    readonly PlacePiece[] objects;
    readonly Silhouette[] waiting, restored;
    readonly List<DecorateItem> items;
    readonly SKPoint[] buttons;

    ButtonPlaces(int number)
    {
        place = StoryPlaces.Of(number);
        objects = [.. place.Pieces.Where(piece => piece.PositionId > 0).OrderBy(piece => piece.PositionId)];
        waiting = [.. objects.Select(piece => new Silhouette(piece, isWorn: true))];
        restored = [.. objects.Select(piece => new Silhouette(piece, isWorn: false))];
        // Cost pairs items[i] with objects[i], so this list must come in the order of PositionId,
        // with an entry for each object.
        items = GameManager.DataTable.Get<DTDecorateItem>().GetDecorateItems(number);
        buttons = [.. objects.Zip(waiting, (piece, thing) => piece.Price ?? Best(thing))];
    }

    /// <returns>Their middles on the place's canvas, by the objects' numbers.</returns>
    public static Dictionary<int, SKPoint> Find(int number)
    {
        var found = new ButtonPlaces(number);
        found.Settle();
        return found.objects.Zip(found.buttons).ToDictionary(pair => pair.First.PositionId, pair => pair.Second);
    }

    /// <summary>Each in turn takes its best place among the others, until nobody wants to move.</summary>
    void Settle()
    {
        for (var round = 0; round < Rounds; round++)
        {
            var before = buttons.ToArray();
            for (var i = 0; i < objects.Length; i++)
            {
                // A given price spot stays put, yet still pushes others away through Cost. Moves
                // take effect at once, so later objects in the round see them. MinBy throws if no
                // candidate fits the room.
                if (objects[i].Price == null) buttons[i] = Around(waiting[i]).MinBy(spot => Cost(spot, i));
            }
            // Exact comparison works because each round offers the same candidates, and ties go to
            // the first.
            if (before.SequenceEqual(buttons)) return;
        }
    }

    float Cost(SKPoint spot, int index)
    {
        var box = ButtonBox(spot);
        var cost = (spot - Best(waiting[index])).LengthSquared + waiting[index].ShareIn(box) * WorthOfItself;
        foreach (var foot in place.Feet) cost += Overlap(box, Person(foot)) * Forbidden + Overlap(box, SpeakingRoom(foot)) * WorthOfWords;
        for (var other = 0; other < objects.Length; other++)
        {
            if (other == index) continue;
            // Unless this item needs the other, the other may still be worn while this button
            // shows. If it does need it, only the restored look can be behind the button.
            if (!Needs(items[index], items[other])) cost += waiting[other].ShareIn(box) * WorthOfSight;
            if (!Needs(items[other], items[index])) cost += restored[other].ShareIn(box) * WorthOfRestored;
            if (WaitTogether(items[index], items[other])) cost += Overlap(box, ButtonBox(buttons[other])) * Forbidden;
        }
        return cost;
    }

    /// <summary>Where neither needs the other, there is a moment at which both can be restored.</summary>
    bool WaitTogether(DecorateItem one, DecorateItem other) => !Needs(one, other) && !Needs(other, one);

    /// <summary>
    /// Follows requirements through all their ancestors. They must form no cycle, and each id must
    /// occur exactly once among the items, or Single throws.
    /// </summary>
    bool Needs(DecorateItem later, DecorateItem earlier) =>
        later.Require.Any(id => id == earlier.ID || Needs(items.Single(item => item.ID == id), earlier));

    static SKRect ButtonBox(SKPoint middle) =>
        Outlines.Around(middle.X, middle.Y, ScenePlaces.ButtonSize.X, ScenePlaces.ButtonSize.Y);

    static SKRect Person(SKPoint foot) => Outlines.Around(
        foot.X, foot.Y - ScenePlaces.CharacterSize.Y / 2, ScenePlaces.CharacterSize.X, ScenePlaces.CharacterSize.Y);

    /// <summary>Where somebody's bubble would best be.</summary>
    static SKRect SpeakingRoom(SKPoint foot) => Outlines.Around(foot.X, foot.Y - ScenePlaces.CharacterSize.Y - 130, 420, 260);

    static float Overlap(SKRect one, SKRect other) => ScenePlaces.Overlap(one, other);

    /// <summary>A large object wears its button; over a small one it floats and points down.</summary>
    static SKPoint Best(Silhouette thing)
    {
        var box = thing.Box;
        // Y grows downwards. At height 400 the middle moves up 80; at 200 the button's lower edge
        // lies 50 above the object's middle.
        return new(box.MidX, box.MidY - (box.Height > 300 ? box.Height * 0.2f : box.Height * 0.25f + ScenePlaces.ButtonSize.Y / 2));
    }

    static IEnumerable<SKPoint> Around(Silhouette thing) =>
        from right in Range(-160, 160)
        from down in Range(-160, 200)
        let spot = Best(thing) + new SKPoint(right, down)
        where ScenePlaces.DecoratingRoom.Contains(ScenePlaces.FromDrawing(ButtonBox(spot)))
        select spot;

    /// <summary>
    /// Includes both ends when Step divides the span: -160 to 160 gives 17 values.
    /// </summary>
    static IEnumerable<int> Range(int from, int to) => Enumerable.Range(0, (to - from) / Step + 1).Select(i => from + i * Step);

    /// <summary>What there is to see of a thing. Its middle counts for more than its edges.</summary>
    sealed class Silhouette
    {
        const float Cell = 10;
        const byte Solid = 128;

        readonly List<(SKPoint Place, float Weight)> cells = [];
        readonly float whole;

        public Silhouette(PlacePiece piece, bool isWorn)
        {
            var (area, box) = (piece.Area, piece.Box);
            using var pixels = new SKBitmap(new SKImageInfo((int)(area.Width / Cell) + 1, (int)(area.Height / Cell) + 1));
            using (var canvas = new SKCanvas(pixels))
            {
                canvas.Clear();
                // Scale comes before Translate so that the shift is in place units; each pixel
                // then stands for a 10 by 10 cell.
                canvas.Scale(1 / Cell);
                canvas.Translate(-area.Left, -area.Top);
                piece.Draw(canvas, isWorn);
            }
            for (var y = 0; y < pixels.Height; y++)
            for (var x = 0; x < pixels.Width; x++)
            {
                if (pixels.GetPixel(x, y).Alpha < Solid) continue;
                var spot = new SKPoint(area.Left + (x + 0.5f) * Cell, area.Top + (y + 0.5f) * Cell);
                var (aside, up) = ((spot.X - box.MidX) / box.Width, (spot.Y - box.MidY) / box.Height);
                // Full weight up to 0.1 of the box's size from its middle, 0.7 at 0.25, and 0.4
                // from 0.4 outwards.
                cells.Add((spot, Math.Clamp(1.2f - 2 * MathF.Sqrt(aside * aside + up * up), 0.4f, 1)));
            }
            whole = cells.Sum(cell => cell.Weight);
            Box = cells.Count == 0 ? box : new(
                cells.Min(cell => cell.Place.X), cells.Min(cell => cell.Place.Y), cells.Max(cell => cell.Place.X), cells.Max(cell => cell.Place.Y));
        }

        public SKRect Box { get; }

        /// <summary>
        /// A piece with no solid cell hides nothing; the check avoids dividing zero by zero.
        /// </summary>
        public float ShareIn(SKRect box) => whole == 0 ? 0 : cells.Where(cell => box.Contains(cell.Place)).Sum(cell => cell.Weight) / whole;
    }
}
