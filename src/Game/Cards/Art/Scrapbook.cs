using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Cards;

/// <summary>The cloth of the album's binding.</summary>
sealed class ScrapbookCloth(CardAlbum album) : Cloth
{
    protected override object LookKey => (typeof(ScrapbookCloth), album.Theme);

    protected override void Paint(SKCanvas canvas)
    {
        canvas.Box(Box, 0, album.Cloth.Bottom.Lighter(0.15f), album.Cloth.Lip, album.Cloth.Rim);
        canvas.Quilt(Box, 120);
        canvas.Stitches(Box.Inset(14), 40, GoldThread);
    }
}

/// <summary>A stack of cream pages. The uppermost can carry a band in the dye of its set.</summary>
sealed class ScrapbookPaper : KitPart
{
    const float Radius = 48, BandHeight = 300, Fringe = 24, Scallops = 17;

    public ScrapbookPaper(float width, float height, Skin? band = null)
    {
        Size = new(width, height);
        if (band != null) Add(new Band(band) { Size = new(width, BandHeight + Fringe), Anchor = Anchors.Top, Pivot = Anchors.Top });
    }

    protected override object LookKey => typeof(ScrapbookPaper);

    protected override void Paint(SKCanvas canvas)
    {
        canvas.Box(Box.Moved(0, 26), Radius, Shadow.WithAlpha(80));
        canvas.Box(Box.Moved(0, 16), Radius, Hex("D9B47C"));
        canvas.Box(Box.Moved(0, 8), Radius, Hex("EED6A8"));
        canvas.Box(Box, Radius, Hex("FFFAEC"), Hex("FBE9C8"));
    }

    /// <summary>A picture of its own, so that pages of all dyes share the large one.</summary>
    sealed class Band(Skin dye) : KitPart
    {
        protected override object LookKey => (typeof(Band), dye);

        protected override float Reach => 0;

        protected override void Paint(SKCanvas canvas)
        {
            var head = Box with { Bottom = Box.Top + BandHeight };
            using var inside = canvas.Inside(Box with { Bottom = Box.Bottom + Radius }, Radius);
            for (var i = 0; i <= Scallops; i++) canvas.Disc(Box.Left + i * Width / Scallops, head.Bottom - 10, 32, dye.Bottom);
            canvas.Box(head, 0, dye.Top, dye.Bottom);
            using (canvas.Inside(head)) canvas.Quilt(head, 70);
            canvas.Stitches(head.Inset(16), Radius - 14, White.WithAlpha(200));
        }
    }
}

static class ScrapbookArt
{
    /// <summary>Seams that cross in diamonds; they run beyond the box.</summary>
    public static void Quilt(this SKCanvas canvas, SKRect box, float pitch)
    {
        for (var x = box.Left - box.Height; x < box.Right; x += pitch)
        {
            canvas.Straight(x, box.Top, x + box.Height, box.Bottom, 3, White.WithAlpha(34));
            canvas.Straight(x + box.Height, box.Top, x, box.Bottom, 3, Shadow.WithAlpha(26));
        }
    }

    /// <summary>A round patch in a gold ring.</summary>
    public static void Medal(this SKCanvas canvas, float x, float y, float radius, Skin dye)
    {
        canvas.Disc(x, y + radius * 0.05f, radius, Hex("8F4506"));
        canvas.Disc(x, y, radius * 0.97f, Colors("FFF6A8 FFCB3A F0961A"));
        canvas.Disc(x, y, radius * 0.82f, dye.Lip, dye.Top);
    }
}
