namespace Velmora.Places;

/// <summary>Draws a place with all that stands in it, as the game puts it together from files.</summary>
static class Scenery
{
    public static void Everything(this SKCanvas canvas, Place place, Func<int, bool> isRestored, bool isFestive)
    {
        place.DrawLand(canvas);
        canvas.Lights(place.Lights.Where(light => isRestored(light.PositionId)));
        if (isFestive) place.DrawFestive(canvas);
        canvas.MovingParts(place, 0, isBehind: false);
        foreach (var piece in place.Pieces) canvas.Piece(place, piece, isWorn: piece.PositionId > 0 && !isRestored(piece.PositionId));
    }

    public static void Lights(this SKCanvas canvas, IEnumerable<PlaceLight> lights)
    {
        foreach (var light in lights) light.Draw(canvas);
    }

    /// <summary>With what moves in it, once it is restored.</summary>
    public static void Piece(this SKCanvas canvas, Place place, PlacePiece piece, bool isWorn)
    {
        var isMoving = piece.PositionId > 0 && !isWorn;
        if (isMoving) canvas.MovingParts(place, piece.PositionId, isBehind: true);
        using (canvas.Inside(piece.Area)) // the game shows each as a picture of its own: what reaches beyond is cut there too
        {
            canvas.SaveLayer(null);
            piece.Draw(canvas, isWorn);
        }
        if (isMoving) canvas.MovingParts(place, piece.PositionId, isBehind: false);
    }

    public static void People(this SKCanvas canvas, Place place, int number)
    {
        using var light = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(place.LightOnPeople, SKBlendMode.Modulate) };
        canvas.SaveLayer(light);
        foreach (var (name, foot) in PeopleOf(number).Zip(place.Feet)) canvas.Person(name, foot.X, foot.Y);
        canvas.Restore();
    }

    static IEnumerable<string> PeopleOf(int number) => GameManager.DataTable.Get<DTIdleDialogue>().IdleDialogueData
        .Where(row => row.Chapter == number).DistinctBy(row => row.Role).Select(row => row.Avatar);

    static void MovingParts(this SKCanvas canvas, Place place, int positionId, bool isBehind)
    {
        foreach (var part in place.MovingParts.Where(part => part.PositionId == positionId && part.IsBehind == isBehind))
        {
            if (part.Motion.Kind == MotionKind.Rise) canvas.Rising(part);
            else part.Draw(canvas);
        }
    }

    /// <summary>On its way, as in the moment when the game begins to move it: smoke lies in no other place than the chimney otherwise.</summary>
    static void Rising(this SKCanvas canvas, MovingPart part)
    {
        var share = part.Motion.Start;
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * Math.Min(share * 6, 1) * (1 - share))) };
        using var place = canvas.At(part.Box.MidX, part.Box.MidY - share * part.Motion.Amount, scale: 1 + share * 0.5f);
        canvas.Translate(-part.Box.MidX, -part.Box.MidY);
        canvas.SaveLayer(paint);
        part.Draw(canvas);
        canvas.Restore();
    }
}
