/*
 * Arranges boards in a grid of ten columns, each with a caption, and saves it as one PNG. Draw
 * sizes the picture and moves the canvas origin to each board in turn; DrawBoard deals the level
 * and paints its tiles from that origin. Cell, half the width of a drawn tile, sets the scale for
 * both.
 */
using SkiaSharp;
using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>Draws many boards from above into one picture, to see at a glance whether their shapes read.</summary>
static class ContactSheet
{
    const int Columns = 10;
    const float Cell = 9;
    const float Board = Cell * 18;

    static readonly SKColor[] Marks = [SKColors.Empty, new(0x59, 0xC7, 0xFF), new(0x8E, 0xE0, 0x4A)];

    public static void Draw(string path, IReadOnlyList<(int Number, DavoZuzad_LevelData Level)> boards)
    {
        // Rounds up so that a partly filled last row gets its height: 21 boards give 30 / 10 = 3
        // rows.
        var rows = (boards.Count + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo((int)(Columns * Board), (int)(rows * (Board + 14))));
        surface.Canvas.Clear(new SKColor(0x2E, 0x5E, 0x5A));
        using var font = new SKFont(SKTypeface.FromFile(Path.Combine(Assets.FindContent(), "fonts", "Baloo2_800ExtraBold.ttf")), 11);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        for (var i = 0; i < boards.Count; i++)
        {
            surface.Canvas.Save();
            // Index 23 lands in column 3, row 2: x = 3 * 162 + 9 = 495, y = 2 * 176 + 17 = 369.
            // Restore must follow, or the offsets would add up.
            surface.Canvas.Translate(i % Columns * Board + Cell, i / Columns * (Board + 14) + Cell + 8);
            var (number, level) = boards[i];
            surface.Canvas.DrawText($"{number} {level.TileLevelHardType}, {level.TotalItemNum} kinds", 0, -4, SKTextAlign.Left, font, ink);
            DrawBoard(surface.Canvas, level);
            surface.Canvas.Restore();
        }
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = File.Create(path);
        surface.Snapshot().Encode(SKEncodedImageFormat.Png, 90).SaveTo(file);
    }

    static void DrawBoard(SKCanvas canvas, DavoZuzad_LevelData level)
    {
        using var fill = new SKPaint { IsAntialias = true };
        using var edge = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, Color = new(0x4A, 0x38, 0x28), StrokeWidth = 0.8f };
        foreach (var tile in Deal.Start(level, new Rng(1)).Board.Tiles)
        {
            var place = tile.Place!;
            var x = (place.Position.X + 469) / 67 * Cell;
            // Y grows upwards in the level but downwards on the canvas, hence the subtraction;
            // each layer is lifted by 1.2 so that stacks show.
            var y = (469 - place.Position.Y) / 68 * Cell - place.Layer * 1.2f;
            var box = new SKRoundRect(new SKRect(x, y, x + Cell * 2, y + Cell * 2), 3);
            var light = (byte)(tile.IsDark ? 120 + place.Layer * 8 : 250);
            fill.Color = new SKColor(light, (byte)(light * 0.95), (byte)(light * 0.82));
            canvas.DrawRoundRect(box, fill);
            canvas.DrawRoundRect(box, edge);
            // Marks has colours for 1 and 2 only, so higher numbers must stop here.
            if (tile.AttachID is 0 or > 2) continue;
            fill.Color = Marks[tile.AttachID].WithAlpha(170);
            canvas.DrawRoundRect(box, fill);
        }
    }
}
