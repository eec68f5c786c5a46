namespace Velmora.Game.Puzzle;

/// <summary>Moves and sizes a board so that it stands in the middle of the screen and fits.</summary>
public static class BoardPlacement
{
    const float SmallestScale = 0.875f;

    /// <summary>Height to width. A window that is dragged only a little taller than 16:9 has no room for an eighth row yet.</summary>
    const float RoomForEightRows = 1.9f;

    /// <param name="heightToWidth">Of the screen; 16:9 is the design's.</param>
    /// <param name="largestScale">
    /// Where boards may grow to fill the screen ("ItemFunction_Change_Scale"): how far. Null where they may not.
    /// </param>
    public static void Place(DavoZuzad_LevelData level, float heightToWidth, float? largestScale)
    {
        int maxX = -8, maxY = -8, minX = 0, minY = 0;
        foreach (var cell in level.AllLayerTileDict.Values.SelectMany(cells => cells.Keys))
        {
            var (x, y) = (CellGrid.ColumnOf(cell) - 7, CellGrid.RowOf(cell) - 7);
            (minX, maxX) = (Math.Min(minX, x), Math.Max(maxX, x));
            (minY, maxY) = (Math.Min(minY, y), Math.Max(maxY, y));
        }
        var across = 7 / ((maxX - minX) / 2f + 1);
        var rows = (maxY - minY) / 2f + 1;
        const float design = 1920f / 1080;
        if (largestScale is { } largest)
        {
            var fit = Math.Min(across, Math.Max(1, heightToWidth / design) * 8 / rows);
            level.Scale = fit < SmallestScale ? SmallestScale : Math.Min(fit, largest);
            level.MoveVect = [level.Scale * (minX + maxX) * -0.5f, level.Scale * (minY + maxY) * -0.5f];
            return;
        }
        var down = heightToWidth >= RoomForEightRows ? 1 : 7 / rows;
        if (heightToWidth > design) down = Math.Min(down, 1); // on a tall screen no board grows
        var plain = Math.Min(down, across);
        level.Scale = plain < SmallestScale ? SmallestScale : Math.Min(plain, 1.4f);
        level.MoveVect = [(minX + maxX) * -0.5f, (minY + maxY) * -0.5f];
    }
}
