/*
 * Draws a place layer by layer, saves each layer as a cropped WebP file and describes it in a
 * tab-separated row. Make goes from the land through its lights, the festive veil and the land's
 * moving parts to the pieces from far to near, then adds the feet and the cards, which get files
 * but no rows. Row ids follow from the number of rows so far, so the order of calls decides them.
 * Rows, byte count and part counter only grow: use one instance for one call of Make.
 */
using System.Globalization;
using Velmora.Game.Decoration;

namespace Velmora.Places;

/// <summary>Makes the files of a place for the game, and its rows in the table.</summary>
sealed class PlaceMaker(int number, string folder)
{
    const int LandQuality = 80, ThingQuality = 82, VeilQuality = 70;

    readonly Place place = StoryPlaces.Of(number);
    readonly List<string> rows = [];
    /// <summary>
    /// Numbers the files across the whole place. It also counts a part whose picture turns out
    /// empty, so the names can have gaps.
    /// </summary>
    int movingParts;

    public long Bytes { get; private set; }

    public IReadOnlyList<string> Make()
    {
        using var land = Picture.Draw(SceneFrame.Whole, place.DrawLand, SKColors.Black);
        Save(land, "Land", LandQuality);
        AddRow("Land", PlacePartKind.Land, 0, land.Box, place.Air);
        foreach (var lights in place.Lights.GroupBy(light => light.PositionId)) // the game has one picture for all that an object lights
            AddVeil($"Light_{lights.Key}", PlacePartKind.Light, lights.Key, land, canvas => canvas.Lights(lights));
        // The ground for the festive veil must already hold the light of all objects; against the
        // bare land, the veil would contain that light a second time.
        using var litLand = Picture.Draw(SceneFrame.Whole, canvas =>
        {
            canvas.Picture(land);
            canvas.Lights(place.Lights);
        }, SKColors.Black);
        AddVeil("Festive", PlacePartKind.Festive, 0, litLand, place.DrawFestive); // by then everything shines
        AddMovingParts(0, isBehind: false);

        var buttons = ButtonPlaces.Find(number);
        for (var i = 0; i < place.Pieces.Count; i++)
        {
            var piece = place.Pieces[i];
            if (piece.PositionId == 0) AddPicture($"Filler_{i}", PlacePartKind.Filler, 0, piece.Area, canvas => piece.Draw(canvas, false));
            else AddObject(piece, buttons[piece.PositionId]);
        }
        foreach (var (i, foot) in place.Feet.Index())
            AddRow("", PlacePartKind.Foot, i + 1, new(foot.X, foot.Y, foot.X, foot.Y), place.LightOnPeople);
        new PlaceCards(place, Save).Make();
        return rows;
    }

    void AddObject(PlacePiece piece, SKPoint button)
    {
        var id = piece.PositionId;
        AddRow("", PlacePartKind.Object, id, piece.Box, button.X, button.Y);
        AddPicture($"0_{id}", PlacePartKind.Worn, id, piece.Area, canvas => piece.Draw(canvas, true));
        // Rows run from back to front: the parts behind the object must come before its restored
        // picture, the others after it.
        AddMovingParts(id, isBehind: true);
        AddPicture($"1_{id}", PlacePartKind.Restored, id, piece.Area, canvas => piece.Draw(canvas, false));
        AddMovingParts(id, isBehind: false);
    }

    void AddMovingParts(int positionId, bool isBehind)
    {
        foreach (var part in place.MovingParts.Where(part => part.PositionId == positionId && part.IsBehind == isBehind))
        {
            var motion = part.Motion;
            AddPicture(
                $"Moving_{++movingParts}", PlacePartKind.Moving, positionId, part.Box, part.Draw,
                motion.Kind, motion.Amount, motion.Seconds, motion.Pivot.X, motion.Pivot.Y, motion.Start);
        }
    }

    void AddPicture(string name, PlacePartKind kind, int positionId, SKRect area, Action<SKCanvas> draw, params object[] more)
    {
        using var whole = Picture.Draw(area, draw);
        Add(whole, name, kind, positionId, ThingQuality, more);
    }

    /// <summary>
    /// Draws the same thing on the ground and on nothing, and lets Over work out the veil between
    /// them. Over compares the pixels by index, so the ground must cover SceneFrame.Whole too.
    /// Where light lifts a grey of 100 to 131, the veil is white with an alpha of 31 / 155 = 0.2.
    /// </summary>
    void AddVeil(string name, PlacePartKind kind, int positionId, Picture ground, Action<SKCanvas> draw)
    {
        using var whole = Picture.Draw(SceneFrame.Whole, canvas =>
        {
            canvas.Picture(ground);
            draw(canvas);
        }, SKColors.Black);
        using var alone = Picture.Draw(SceneFrame.Whole, draw);
        using var veil = whole.Over(ground, alone);
        Add(veil, name, kind, positionId, VeilQuality);
    }

    /// <summary>
    /// A drawing that leaves nothing visible gets neither file nor row, so it uses up no id. The
    /// row holds the cropped box, not the area drawn.
    /// </summary>
    void Add(Picture whole, string name, PlacePartKind kind, int positionId, int quality, params object[] more)
    {
        using var picture = whole.Cropped();
        if (picture == null) return;
        Save(picture, name, quality);
        AddRow(name, kind, positionId, picture.Box, more);
    }

    void Save(Picture picture, string name, int quality) =>
        Bytes += picture.Save(Path.Combine(folder, $"Area{number}_{name}.webp"), quality);

    /// <summary>
    /// With 1000 ids to an area, the fifth row of area 3 would get 3004. An area needs fewer rows
    /// than ids, or it runs into the next one's; a row added early shifts all later ids.
    /// </summary>
    void AddRow(string name, PlacePartKind kind, int positionId, SKRect box, params object[] more)
    {
        var id = number * DRPlacePart.IdsOfAnArea + rows.Count;
        var corners = string.Join('_', new[] { box.Left, box.Top, box.Right, box.Bottom }.Select(Cell));
        string[] cells = [$"{id}", name == "" ? "" : $"Area{number}_{name}", $"{kind}", $"{positionId}", corners, .. more.Select(Cell)];
        rows.Add("\t" + string.Join('\t', cells));
    }

    /// <summary>
    /// Fractions get a point in any culture and at most two decimals: 0.333 becomes 0.33, and 2
    /// stays 2.
    /// </summary>
    public static string Cell<T>(T value) =>
        value is float fraction ? fraction.ToString("0.##", CultureInfo.InvariantCulture) : $"{value}";
}
