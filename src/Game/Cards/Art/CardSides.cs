/*
 * Paints the looks of a card place and the cover picture of a set. CardSide gives its three
 * subclasses one size, the raised Board and the row of stars; CardFace and CardBack build on
 * Board, while CardHollow paints a sunken floor instead. Each Paint works from back to front, so a
 * later call covers an earlier one. Where LookKey is overridden, it must name whatever Paint
 * depends on, since pictures are shared by it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Cards;

/// <summary>What can be seen where a card is: its face, its back, or its empty place.</summary>
abstract class CardSide : KitPart
{
    public const float Radius = 30, NameY = -150;
    /// <summary>
    /// A card with this many stars is the golden case in both CardFace and CardHollow, so the two
    /// change together.
    /// </summary>
    protected const int MostStars = 5;

    protected CardSide() => Size = new(290, 390);

    protected static SKColor[] Gold => Colors("FFF6A8 FFCB3A F0961A FFD95C");

    protected void Board(SKCanvas canvas, SKColor rim, params SKColor[] colors)
    {
        // Back to front: a soft shadow 12 lower, the rim 6 lower as the card's thickness, the rim
        // itself, then the face. The face is 3 smaller on each side and its radius shrinks by the
        // same 3, which keeps the visible rim even around the corners.
        canvas.Box(Box.Moved(0, 12).Inset(2), Radius, Shadow.WithAlpha(50));
        canvas.Box(Box.Moved(0, 6), Radius, rim);
        canvas.Box(Box, Radius, rim);
        canvas.Box(Box.Inset(3), Radius - 3, colors);
    }

    /// <summary>
    /// Spreads the stars 46 apart around x = 0: three stand at -46, 0 and 46, four at -69, -23, 23
    /// and 69. Dividing by 2f keeps the half steps of even counts; zero stars give no places.
    /// </summary>
    protected static IEnumerable<float> StarPlaces(int stars) => Enumerable.Range(0, stars).Select(i => (i - (stars - 1) / 2f) * 46);
}

/// <summary>Its picture is its own and goes with it: kept, those of one album would hold 20 MB.</summary>
sealed class CardFace(CardAlbum album, CardInfo card) : CardSide
{
    protected override void Paint(SKCanvas canvas)
    {
        var (isGold, dye) = (card.CardStar == MostStars, album.DyeOf(card.CardSetID));
        if (isGold) Board(canvas, Hex("9A5208"), Gold);
        else Board(canvas, dye.Rim, White, Hex("FBEFD8"));
        var window = Box.Inset(15);
        using (canvas.Inside(window, Radius - 12))
        {
            // The remainder turns the card's id into its number within the set. The shift of 14
            // has a scope of its own, so the band and line below stay in place.
            using (canvas.At(0, -14)) canvas.CardScene(album.PageOf(card.CardSetID), card.CardID % CardInfo.IdsPerSet, hasRays: isGold);
            canvas.Box(window with { Top = 118 }, 0, dye.Top, dye.Bottom, dye.Lip);
            canvas.Straight(window.Left, 118, window.Right, 118, 5, isGold ? GoldThread : White);
        }
        // Drawn after the clip has ended, or the outer half of the line would be cut off. The
        // stars follow for the same reason: their centres lie at 12 from the top, outside the
        // window that starts at 15.
        canvas.BoxLine(window, Radius - 12, 3, isGold ? Hex("B8690E") : dye.Lip.WithAlpha(150));
        foreach (var x in StarPlaces(card.CardStar)) canvas.GoldStar(x, Box.Top + 12, 26);
    }
}

/// <summary>Pressed into the paper, with the stars of the card that belongs there.</summary>
sealed class CardHollow(int stars) : CardSide
{
    protected override object LookKey => (typeof(CardHollow), stars);

    protected override void Paint(SKCanvas canvas)
    {
        var (deep, floor) = stars == MostStars ? (Hex("D9A238"), Hex("F8DC8C")) : (Hex("CFAE7C"), Hex("EED9B2"));
        canvas.Box(Box.Moved(0, 4), Radius, White.WithAlpha(220));
        canvas.Box(Box, Radius, deep);
        // The floor starts 10 below the top but only 3 from the other sides, so the wider dark
        // strip above reads as the shadow inside a hollow.
        canvas.Box(Box.Inset(3) with { Top = Box.Top + 10 }, Radius - 3, floor.Mix(deep, 0.25f), floor, floor);
        canvas.DashedBox(Box.Inset(20), Radius - 12, 3, deep);
        using var mark = Svg("M-34-46C-34-92 36-92 36-48C36-20 0-20 0 14M0 52V53");
        // The light copy lies 4 lower and must come first; the darker mark then covers all but its
        // lower edge, which makes it look pressed in.
        using (canvas.At(0, 4)) canvas.ShapeLine(mark, 24, White.WithAlpha(190));
        canvas.ShapeLine(mark, 24, deep.Mix(floor, 0.25f));
        foreach (var x in StarPlaces(stars))
        {
            using var star = Star(x, Box.Top + 52, 17, 0.5f);
            canvas.RoundedShape(star, 6, deep.Darker(0.18f));
        }
    }
}

sealed class CardBack(CardAlbum album, bool isGold = false) : CardSide
{
    protected override object LookKey => (typeof(CardBack), album.Theme, isGold);

    protected override void Paint(SKCanvas canvas)
    {
        // Gold changes only the dye and the stitches; the medal and sticker stay those of the
        // album.
        var dye = isGold ? Skin.Yellow : album.Cloth;
        Board(canvas, dye.Rim, White, Hex("FBEFD8"));
        using (canvas.Inside(Box.Inset(14), Radius - 12))
        {
            canvas.Box(Box, 0, dye.Top, dye.Bottom, dye.Lip);
            canvas.Quilt(Box, 56);
        }
        canvas.Stitches(Box.Inset(28), Radius - 16, isGold ? White : GoldThread);
        canvas.Medal(0, 0, 84, album.Accent);
        canvas.Thing(album.Sticker, 0, 0, 104, shadow: 4);
    }
}

/// <summary>The picture of a set, as a photograph with a white edge.</summary>
sealed class SetCover : KitPart
{
    readonly CardAlbum album;
    readonly int set;

    public SetCover(CardAlbum album, int set) => (this.album, this.set, Size) = (album, set, new(280, 280));

    protected override object LookKey => (typeof(SetCover), album.Theme, set);

    protected override void Paint(SKCanvas canvas)
    {
        var (dye, page) = (album.DyeOf(set), album.PageOf(set));
        canvas.Box(Box.Moved(0, 10), 56, Shadow.WithAlpha(60));
        canvas.Box(Box, 56, dye.Rim);
        canvas.Box(Box.Inset(3), 53, White, Hex("FBEFD8"));
        // Both scopes last to the end of the method and close in reverse order, so the scale is
        // undone before the clip.
        using var inside = canvas.Inside(Box.Inset(14), 44);
        using var place = canvas.At(0, -6, scale: 0.92f);
        canvas.CardScene(page, page.PictureList.Length, hasRays: false);
    }
}
