using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class Snow
{
    static readonly SKColorFilter Frost = SKColorFilter.CreateBlendMode(Hex("F2EEFF"), SKBlendMode.SrcIn);
    static readonly SKColorFilter Cold = ColorChange.Mute(0.42f, 0.72f, 0.72f, 0.92f);

    /// <summary>A snowy slope: the light catches its edge, and soft hollows lie below, violet unless their shade is given.</summary>
    public static void SnowField(this SKCanvas canvas, string outline, string colors, SKColor? shade = null)
    {
        using var field = Svg(outline);
        var random = new Random((int)field.Bounds.Top);
        canvas.ShapeLine(field, 26, (shade ?? Hex("5A4CA8")).WithAlpha(90), blur: 12);
        canvas.Shape(field, Colors(colors));
        using var inside = canvas.Inside(field);
        canvas.ShapeLine(field, 18, Hex("FFF0FA", 170), blur: 7);
        for (var i = 0; i < 16; i++)
        {
            float x = random.Next(1080), y = field.Bounds.Top + 60 + random.Next(500), half = 80 + random.Next(150);
            canvas.Oval(x, y, half, half * 0.16f, (shade ?? Hex("6A5CD0")).WithAlpha(40), blur: 14);
            canvas.Oval(x - 20, y - half * 0.2f, half * 0.8f, half * 0.1f, Hex("FFE8FA", 60), blur: 10);
        }
    }

    /// <summary>A soft heap; (x, y) is the middle of its foot.</summary>
    public static void SnowHeap(this SKCanvas canvas, float x, float y, float width, float height)
    {
        using var place = canvas.At(x, y);
        canvas.Scale(width / 200, height / 100);
        const string heap = "M-100 2C-94-26-74-30-58-42C-44-76-28-98 0-98C28-98 42-74 56-46C74-34 94-26 100 2Q0 20-100 2Z";
        canvas.Outline(heap, Colors("FFFFFF E8E0FF B8AEEC"));
        canvas.Outline("M20-92C34-84 44-70 56-46C74-34 94-26 100 2Q70 12 30 10Q66-30 20-92Z", Hex("7468D0", 50));
    }

    /// <summary>What nobody has cared for all winter: its colours are pale, and snow lies on all its edges.</summary>
    public static void Snowed(this SKCanvas canvas, Action draw)
    {
        const float depth = 8;
        using (canvas.At(-depth * 0.2f, -depth)) Through(Frost);
        Through(Cold);

        void Through(SKColorFilter filter)
        {
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.SaveLayer(paint);
            draw();
            canvas.Restore();
        }
    }
}
