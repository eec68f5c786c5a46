using System.Globalization;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>The ready-made pictures, by name. Painters draw with them; a sprite shows one as "Things[balloon]".</summary>
static class Things
{
    /// <summary>The small pictures are 256 pixels wide: drawn larger than this they blur.</summary>
    const float LargestSmall = 230;

    static readonly string[] SmallFirst = ["Things", "ThingsLarge", "Figures"], LargeFirst = ["ThingsLarge", "Things", "Figures"];

    static readonly SKRect WholePicture = new(0.06f, 0.06f, 0.94f, 0.94f);

    /// <summary>Draws a picture with its middle at (x, y). Shadow is how far it floats above the ground behind it.</summary>
    public static void Thing(
        this SKCanvas canvas, string name, float x, float y, float size,
        float turn = 0, float shadow = 0, SKColorFilter? filter = null)
    {
        using var place = canvas.At(x, y, turn);
        using var paint = new SKPaint { ColorFilter = filter };
        if (shadow > 0)
        {
            var softness = shadow * 0.6f;
            paint.ImageFilter = SKImageFilter.CreateDropShadow(0, shadow, softness, softness, Shadow.WithAlpha(120));
        }
        canvas.ThingIn(Around(0, 0, size, size), name, paint);
    }

    /// <summary>Somebody of the story, from the chest up. A sprite shows them as "People[Orla]".</summary>
    public static void Portrait(this SKCanvas canvas, string name, float x, float y, float width)
    {
        if (Pictures.Find($"People[{name}]") is not { } portrait) return;
        using var place = canvas.At(x, y, scale: width / portrait.Size.X);
        portrait.Paint(canvas);
    }

    /// <summary>Not every picture exists in both sizes: the other one is better than none. Figures are our own, in one size.</summary>
    public static void ThingIn(this SKCanvas canvas, SKRect box, string name, SKPaint? paint = null)
    {
        var folders = box.Width > LargestSmall ? LargeFirst : SmallFirst;
        var files = folders.Select(folder => $"pictures/{folder}/{name}.webp");
        if (files.Any(file => PictureFiles.Current.Draw(canvas, file, box, paint))) return;
        if (!files.Any(Stage.Current.Assets.Has)) Stage.Current.ReportMissing("picture file", files.First()); // a damaged one is named already
    }

    /// <summary>One of our own, whole: somebody from head to foot, a ship, a mountain.</summary>
    public static bool IsFigure(string name) => Stage.Current.Assets.Has($"pictures/Figures/{name}.webp");

    /// <summary>Where the opaque part of a picture lies, in shares of its width.</summary>
    public static SKRect SolidPart(string name) => Stage.Current.Single<SolidParts>().ByName.GetValueOrDefault(name, WholePicture);

    /// <summary>How much higher than the small drawing the large one ends, if a thing of this width is shown by it.</summary>
    public static float GapBelowLarge(string name, float width) =>
        width > LargestSmall ? (WholePicture.Bottom - SolidPart(name).Bottom) * width : 0;

    sealed class SolidParts
    {
        public Dictionary<string, SKRect> ByName { get; } = (Stage.Current.Assets.ReadText("pictures/ThingsLarge/solid.tsv") ?? "")
            .Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(line => line.Split('\t'))
            .ToDictionary(cells => cells[0], cells => new SKRect(Number(cells[1]), Number(cells[2]), Number(cells[3]), Number(cells[4])));

        static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
    }
}
