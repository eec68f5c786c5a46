/*
 * Fills the Pictures registry with the shop's artwork, each entry a "Shop[...]" key with a paint
 * routine that gets a canvas. Register does this through Add, which wraps the name into the key
 * and gives every picture the same square size; the awning and the shelf bring their own sizes and
 * take their drawing from StallArt. The Containers table drives both the loop in Register and
 * ContainerOf, so a key handed out there has a picture once Register has run. Coordinates are
 * measured from the middle of a picture, with y growing downwards.
 */
using Velmora.Game.Puzzle;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Shop;

/// <summary>What the shop draws itself: "Shop[Coins3]", "Shop[Big_Bundle]" and the stall.</summary>
static class ShopPainters
{
    const float Size = 220;

    /// <summary>
    /// A product added here gets its picture and its key together, since both are built from the
    /// enum's name; the value names the thing that is drawn.
    /// </summary>
    static readonly Dictionary<ProductNameType, string> Containers = new()
    {
        [ProductNameType.Special_Offer] = "wrapped-gift",
        [ProductNameType.Big_Bundle] = "purse",
        [ProductNameType.Super_Bundle] = "basket",
        [ProductNameType.Mega_Bundle] = "handbag",
        [ProductNameType.Ultra_Bundle] = "amphora",
        [ProductNameType.Giant_Bundle] = "shopping-cart",
        [ProductNameType.Champion_Bundle] = "trophy",
    };

    /// <summary>Null for a product that comes in none.</summary>
    public static string? ContainerOf(ProductNameType product) => Containers.ContainsKey(product) ? $"Shop[{product}]" : null;

    public static void Register()
    {
        Add("Coins1", canvas => canvas.CoinHeap(0, 0, 150, 1));
        Add("Coins2", canvas => canvas.CoinHeap(0, -4, 176, 2));
        Add("Coins3", canvas => canvas.CoinHeap(0, -14, 210, 3));
        Add("Coins4", canvas => Spilling(canvas, () => canvas.Thing("money-bag", 0, -16, 176, shadow: 6)));
        Add("Coins5", canvas => Spilling(canvas, () =>
        {
            canvas.Thing("money-bag", -52, -30, 140, turn: -12);
            canvas.Thing("money-bag", 52, -30, 140, turn: 12);
            canvas.Thing("money-bag", 0, -2, 160, shadow: 6);
        }));
        Add("Coins6", canvas => Spilling(canvas, () => canvas.Chest(0, 8, 180, Skin.Red, open: true)));
        foreach (var (product, thing) in Containers)
            Add($"{product}", canvas => Spilling(canvas, () => canvas.Thing(thing, 0, -14, 190, shadow: 6)));
        Add("NoAds", NoAds);
        Add("PlayOn", PlayOn);

        Pictures.Add("Shop[Awning]", Stage.CanvasWidth, 240, canvas =>
        {
            // The awning paints eleven slanted stripes that reach past both edges, so the clip
            // cuts them at 540 on either side.
            using var clip = canvas.Inside(new SKRect(-540, -130, 540, 160));
            canvas.Awning();
        }, margin: 40);
        Pictures.Add("Shop[Shelf]", Stage.CanvasWidth, 70, StallArt.Shelf);
    }

    static void Add(string name, Action<SKCanvas> paint) => Pictures.Add($"Shop[{name}]", Size, Size, paint, margin: 24);

    /// <summary>A container with coins heaped at both sides of its foot.</summary>
    static void Spilling(SKCanvas canvas, Action container)
    {
        // The container comes first, so that the coins and the spark lie in front of it.
        container();
        canvas.CoinHeap(-72, 44, 84, 2);
        canvas.CoinHeap(76, 50, 72, 1);
        canvas.Spark(78, -66, 20, White);
    }

    /// <summary>What a continue does: three tiles leave the rack.</summary>
    static void PlayOn(SKCanvas canvas)
    {
        // The scale holds until the method ends and shrinks all that follows: the tray's 382
        // becomes about 214, within the 220 of the picture.
        using var place = canvas.At(0, 40, scale: 0.56f);
        canvas.SlotTray(Around(0, 0, 382, 139));
        string[] tiles = ["cherries", "lemon", "avocado"];
        for (var i = 0; i < tiles.Length; i++)
        {
            // For the three tiles, (i - 1) * 117 gives -117, 0 and 117; each tile hangs 112 above
            // its own recess.
            canvas.SlotRecess((i - 1) * 117, 0);
            canvas.DrawTile(tiles[i], (i - 1) * 117, -112, scale: 0.86f);
        }
    }

    static void NoAds(SKCanvas canvas)
    {
        canvas.Disc(0, 6, 100, Skin.Red.Rim);
        canvas.Disc(0, 0, 98, Skin.Red.Top, Skin.Red.Bottom);
        canvas.Disc(0, 0, 76, White, Hex("FFE9DC"));
        canvas.Thing("television", 0, -4, 122);
        // The two points lie 180 degrees apart, so the bar runs through the centre, 160 long. It
        // is drawn after the television in order to cross it out.
        var (from, to) = (OnCircle(0, 0, 80, 225), OnCircle(0, 0, 80, 45));
        canvas.Straight(from.X, from.Y, to.X, to.Y, 20, Skin.Red.Bottom);
        canvas.Arc(87, 200, 50, 7, White.WithAlpha(170));
    }
}
