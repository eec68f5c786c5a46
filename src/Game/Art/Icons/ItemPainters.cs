/*
 * Registers the item pictures under TotalItemAtlas keys, all 160 units square and drawn round the
 * origin. Register goes through the list, and small helpers wrap the common cases: a single thing,
 * a thing with the endless mark, a background, a tile skin. Backgrounds and tile skins have
 * numeric keys, their id added to a fixed offset. PrizeKey builds those same keys for callers, so
 * both sides must go on using the same constants. PrizeKey treats every type other than Item_BgID
 * as a tile skin.
 */
namespace Velmora.Game.Art;

/// <summary>The pictures of everything the game counts, grants and sells: "TotalItemAtlas[Coin]" and its like.</summary>
static class ItemPainters
{
    const float Size = 160;

    /// <summary>The item table numbers prizes from here.</summary>
    const int FirstBackground = 10_000, FirstTileSkin = 20_000;

    /// <summary>The picture of a background or a tile skin as a prize.</summary>
    public static string PrizeKey(TotalItemType type, int id) =>
        $"TotalItemAtlas[{(type == TotalItemType.Item_BgID ? FirstBackground : FirstTileSkin) + id}]";

    public static void Register()
    {
        Add("Coin", canvas => canvas.Coin(0, 0, 138));
        Add("Coin1", canvas => canvas.CoinHeap(0, 0, Size, 1));
        Add("Coin3", canvas => canvas.CoinHeap(0, 0, Size, 3));
        Add("Star", canvas => canvas.GoldStar(0, 2, 74));

        Add("Prop_Back", canvas => canvas.SymbolCandy(Symbol.Undo, Skin.Blue, 0, 0, 146));
        Add("Prop_ChangePos", canvas => canvas.SymbolCandy(Symbol.Shuffle, Skin.Pink, 0, 0, 146));
        AddThing("Prop_Absorb", "magnet", turn: -16);
        Add("Prop_Grab", canvas =>
        {
            // The same 146 square and nearly the same corner radius as the candies above, so that
            // the helpers look alike.
            var face = canvas.Button(SKRect.Create(-73, -73, 146, 146), Skin.Violet, radius: 67);
            canvas.CraneGrab(face.MidX, face.MidY, 112);
        });
        Add("Prop_AddOneStep", canvas => canvas.ExtraSlot(0, 0, Size));
        AddThing("MagnifierBoost", "magnifying-glass-tilted-left");
        AddThing("FireworkBoost", "firecracker");
        AddEndless("InfiniteMagnifierBoost", canvas => Thing(canvas, "magnifying-glass-tilted-left"));
        AddEndless("InfiniteFireworkBoost", canvas => Thing(canvas, "firecracker"));
        AddEndless("InfiniteAddOneStepBoost", canvas => canvas.DrawTile("star", -4, -4, scale: 0.94f, turn: -8));

        AddThing("Life", "red-heart");
        AddEndless("InfiniteLife", canvas => Thing(canvas, "red-heart"));
        Add("RemoveAds", canvas =>
        {
            Thing(canvas, "clapper-board");
            canvas.Thing("no-entry", 42, 38, 80, shadow: 5);
        });

        AddThing("Gasoline", "oil-drum");
        AddThing("Pickaxe", "pick");
        AddThing("Basket", "basket");
        AddThing("KitchenKey", "old-key");
        AddThing("Balloon", "balloon");
        AddThing("TilePassTarget", "oil-drum");
        Add("ChefHat", canvas => canvas.ChefHat(0, 0, 150));
        AddEnergyBoxes();

        for (var rarity = 1; rarity <= 5; rarity++)
        {
            // A for loop has one counter for all its rounds, so the painter needs this copy. Run
            // after the loop it would otherwise see 6, which is past the last of CardPack's five
            // skins.
            var stars = rarity;
            Add($"CardPack{rarity}", canvas => canvas.CardPack(0, 0, 156, stars));
        }
        // Background ids start at 1 and go up to the count inclusive; id 3 gets the key
        // TotalItemAtlas[10003]. Passing the id to a method also gives each painter its own value.
        for (var id = 1; id <= AreaPictures.LevelBackgrounds; id++) AddBackground(id);
        foreach (var skin in TileSkin.All) AddTileSkin(skin);

        Skin[] chests = [Skin.Blue, Skin.Violet, Skin.Pink, Skin.Yellow, Skin.Red];
        for (var i = 0; i < chests.Length; i++)
        {
            // Keys count from 1 while the array counts from 0, so Chest1 is the blue one.
            var skin = chests[i];
            Add($"Chest{i + 1}", canvas => canvas.Chest(0, 0, 156, skin));
            // A raised lid makes the chest taller, so it is drawn a little smaller and 14 units
            // lower to stay in the square.
            Add($"Chest{i + 1}_Open", canvas => canvas.Chest(0, 14, 150, skin, open: true));
        }
    }

    /// <summary>One box for each theme of the merge game, with a thing from that theme beside the flash.</summary>
    static void AddEnergyBoxes()
    {
        (string Theme, string Thing)[] themes =
        [
            ("", ""), ("_Halloween", "jack-o-lantern"), ("_Christmas", "christmas-tree"), ("_StPatricks", "four-leaf-clover"),
            ("_LoveGiftBattle", "tulip"), ("_Cinderella", "crown"),
        ];
        // The empty theme yields the plain key MergeEnergyBox, and its empty thing means that
        // nothing is drawn beside the flash.
        foreach (var (theme, thing) in themes)
        {
            Add("MergeEnergyBox" + theme, canvas =>
            {
                canvas.Thing("package", 0, 4, 150, shadow: 6);
                canvas.Thing("high-voltage", -2, 14, 84, shadow: 4);
                if (thing != "") canvas.Thing(thing, 46, -44, 62, turn: 10, shadow: 4);
            });
        }

        // in the mine it is a pickaxe, and the dig's may lie beside it
        Add("MergeEnergyBox_DigTreasure", canvas =>
        {
            canvas.Thing("pick", 0, 0, 156, shadow: 6);
            canvas.Thing("bone", -28, 34, 104, turn: -8, shadow: 6);
        });
    }

    /// <summary>A background as a prize: a postcard of it.</summary>
    static void AddBackground(int id) => Add($"{FirstBackground + id}", canvas =>
    {
        var card = Outlines.Around(0, 0, 124, 152);
        using var place = canvas.At(0, 0, turn: -5);
        canvas.BoxShadow(card, 18, 6, 5);
        canvas.Box(card, 18, Palette.Bronze);
        canvas.Box(card.Inset(3), 16, Palette.White);
        // Scaling comes after the card, so only the background shrinks. The turn is still in
        // force, which keeps the picture aligned with its frame.
        canvas.Scale(0.385f);
        // The background is looked up when this painter runs, not when it is registered. BGSmall
        // pictures must exist by then, since a missing one gives null and the call throws.
        Pictures.Find($"BGSmall[{id}]")!.Paint(canvas);
    });

    /// <summary>A tile skin as a prize: three of its tiles.</summary>
    static void AddTileSkin(TileSkin skin) => Add($"{FirstTileSkin + skin.Id}", canvas =>
    {
        canvas.DrawTile(skin.PictureOf(2), -34, -22, skin, 0.66f, turn: -10);
        canvas.DrawTile(skin.PictureOf(3), 34, -22, skin, 0.66f, turn: 10);
        // The middle tile comes last and is slightly larger, so it lies in front of the two tilted
        // ones.
        canvas.DrawTile(skin.PictureOf(4), 0, 26, skin, 0.72f);
    });

    static void AddThing(string item, string thing, float turn = 0) => Add(item, canvas => Thing(canvas, thing, turn));

    static void AddEndless(string item, Action<SKCanvas> paint) => Add(item, canvas =>
    {
        // The item goes first so that the mark lies on top of it.
        paint(canvas);
        canvas.EndlessMark(40, -50, 74); // the time stands in the lower corner
    });

    static void Thing(SKCanvas canvas, string name, float turn = 0) => canvas.Thing(name, 0, -1, 148, turn, shadow: 6);

    static void Add(string item, Action<SKCanvas> paint) => Pictures.Add($"TotalItemAtlas[{item}]", Size, Size, paint, margin: 12);
}
