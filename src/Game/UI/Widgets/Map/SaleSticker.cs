using static Velmora.Game.Art.Outlines;

namespace Velmora.Game.UI;

/// <summary>What a sale's sticker is cut to. At the size of a button on the map it is the outline that tells two sales apart.</summary>
public enum StickerCut { Burst, Cloth, Tag, Coin, Stop }

/// <summary>Says that a button on the map sells something. The goods lie before it.</summary>
public sealed class SaleSticker : KitPart
{
    readonly StickerCut cut;
    Skin skin;

    public SaleSticker(StickerCut cut, Skin skin)
    {
        (this.cut, this.skin) = (cut, skin);
        Size = new(140, 132);
    }

    public Skin Skin { get => skin; set => Change(ref skin, value); }

    protected override object LookKey => (typeof(SaleSticker), cut, skin);

    protected override void Paint(SKCanvas canvas)
    {
        using var outline = Outline();
        using (canvas.At(0, 5)) canvas.RoundedShape(outline, 18, skin.Rim);
        canvas.RoundedShape(outline, 18, skin.Rim);
        canvas.RoundedShape(outline, 10, SKColors.White);
        canvas.Shape(outline, skin.Top, skin.Bottom);
        using var inside = canvas.Inside(outline);
        if (cut == StickerCut.Cloth) Weave(canvas);
        else canvas.Glow(0, -6, 62, SKColors.White.WithAlpha(130));
    }

    SKPath Outline() => cut switch
    {
        StickerCut.Burst => Polygon([.. Enumerable.Range(0, 24).Select(i => OnCircle(0, -5, i % 2 == 0 ? 59 : 48, (i + 1) * 15))]),
        StickerCut.Cloth => Svg("M0-62L62 0L0 62L-62 0Z"),
        StickerCut.Tag => Svg("M-26-58H26L56-26V54H-56V-26Z"),
        StickerCut.Coin => Polygon([.. Enumerable.Range(0, 60).Select(i => OnCircle(0, 0, 58, i * 6))]),
        _ => Polygon([.. Enumerable.Range(0, 8).Select(i => OnCircle(0, 0, 60, i * 45 + 22.5f))]),
    };

    static void Weave(SKCanvas canvas)
    {
        const float thread = 15;
        foreach (var turn in new[] { 45, -45 })
        {
            using var turned = canvas.At(0, 0, turn);
            for (var x = -thread * 3.5f; x < 60; x += thread * 2) canvas.Box(new(x, -70, x + thread, 70), 0, SKColors.White.WithAlpha(120));
        }
    }
}
