/*
 * Registers the pictures of food, dishes and play signals for both kitchens. Register walks the
 * tables below and gives each food two pictures, a bare icon and one on a tile, both painted by
 * PaintFood. The tables decide which id shows which thing, so the ids used by the game's data have
 * to agree with them. Painters work around an origin in the middle of the picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Kitchen;

/// <summary>What is cooked in both kitchens, alone and on its tile, and what they share besides.</summary>
static class FoodPainters
{
    /// <summary>
    /// The place in the list makes the id, counted from 1: hamburger is 1 and cupcake 11. Inserting
    /// a name shifts the ids of those after it.
    /// </summary>
    static readonly string[] DinerFoods =
    [
        "hamburger", "french-fries", "pizza", "hot-dog", "doughnut", "cooking", "cup-with-straw", "poultry-leg", "shortcake",
        "croissant", "cupcake",
    ];

    /// <summary>
    /// Ids are written out here because they have gaps; the order of the entries does not matter.
    /// </summary>
    static readonly Dictionary<int, string> HarvestFoods = new()
    {
        [1] = "tomato", [2] = "leafy-green", [3] = "egg", [5] = "sheaf-of-rice", [6] = "cheese-wedge", [7] = "mushroom", [8] = "carrot",
        [9] = "potato", [11] = "onion", [12] = "red-apple", [13] = "honey-pot", [14] = "glass-of-milk", [15] = "ear-of-corn",
        [16] = "hot-pepper", [18] = "strawberry",
        [27] = "grapes", [36] = "pear", [41] = "eggplant", [39] = "watermelon", [31] = "chestnut", [26] = "cherries", [17] = "peanuts",
        [10] = "pea-pod", [4] = "banana",
    };

    /// <summary>
    /// Numbered by place from 1 as well, so green-salad is dishes_1 and shortcake dishes_15.
    /// </summary>
    static readonly string[] Dishes =
    [
        "green-salad", "bread", "pizza", "pot-of-food", "pie", "pancakes", "taco", "sandwich", "steaming-bowl", "custard", "spaghetti",
        "fondue", "curry-rice", "shallow-pan-of-food", "shortcake",
    ];

    public static string DishKey(int dish) => $"HarvestKitchenDishes[dishes_{dish}]";

    public static void Register()
    {
        foreach (var (i, food) in DinerFoods.Index()) AddFood(KitchenKind.Diner, i + 1, food);
        foreach (var (id, food) in HarvestFoods) AddFood(KitchenKind.Harvest, id, food);
        // The coins share the keys of the foods, so their ids must differ from those in the
        // tables.
        AddFood(KitchenKind.Diner, KitchenGamePanelData.DinerCoin, null);
        AddFood(KitchenKind.Harvest, KitchenGamePanelData.HarvestCoin, null);
        foreach (var (i, dish) in Dishes.Index()) Pictures.Add(DishKey(i + 1), 380, 380, canvas => PaintDish(canvas, dish));

        Pictures.Add("KitchenCommon[Praise]", 120, 120, PaintPraise, margin: 12);
        Pictures.Add("KitchenCommon[WarningLine]", 960, 44, canvas => PaintLine(canvas, Hex("FFD23E")), margin: 10);
        Pictures.Add("KitchenCommon[FailureLine]", 960, 44, canvas => PaintLine(canvas, Hex("FF3E5E")), margin: 10);
        Pictures.Add("KitchenCommon[TopFail]", 960, 220, canvas => canvas.Box(Around(0, 0, 960, 220), 0, Urgent, Urgent.Clear()));
        Pictures.Add("KitchenCommon[BarWarning]", 960, 168, PaintBarWarning, margin: 50);
        Pictures.Add("KitchenCommon[Order1]", 250, 162, canvas => canvas.Bubble(Around(0, 0, 250, 162), BubbleTail.Bottom), margin: 60);
        Pictures.Add("KitchenCommon[Order2]", 340, 162, canvas => canvas.Bubble(Around(0, 0, 340, 162), BubbleTail.Bottom), margin: 60);
    }

    /// <param name="thing">Null is the coin.</param>
    static void AddFood(KitchenKind kind, int id, string? thing)
    {
        Pictures.Add(kind.Icon(id), 112, 112, canvas => PaintFood(canvas, thing, 110), margin: 10);
        Pictures.Add(kind.Tile(id), Belt.RowHeight, Belt.RowHeight, canvas =>
        {
            if (kind.IsHarvest) PaintMat(canvas);
            else PaintPlate(canvas);
            // Lifts the food by 5 so that it seems to lie on the plate or mat. It must follow the
            // painting of these, or they would be lifted too.
            using var raised = canvas.At(0, -5);
            PaintFood(canvas, thing, 102);
        }, margin: 10);
    }

    static void PaintFood(SKCanvas canvas, string? thing, float size)
    {
        // The coin is drawn smaller than a food of the same size: 102 gives about 88.
        if (thing == null) canvas.Coin(0, 0, size * 0.86f);
        else canvas.Thing(thing, 0, 0, size, shadow: 3);
    }

    static void PaintDish(SKCanvas canvas, string dish)
    {
        canvas.Thing(dish, 0, 0, 370);
        // Only the dish gets mushrooms; the diner's pizza is painted by PaintFood and stays plain.
        if (dish != "pizza") return;
        foreach (var (x, y, turn) in ((float, float, float)[])[(-34, 10, -18), (32, 36, 12), (58, -62, 6)])
        {
            // Undone at the end of each round, so the shifts and turns of the three mushrooms do
            // not add up.
            using var topping = canvas.At(x, y, turn);
            canvas.Thing("mushroom", 0, 0, 90, shadow: 4);
        }
    }

    static void PaintPlate(SKCanvas canvas)
    {
        canvas.Oval(0, 7, 62, 61, Shadow.WithAlpha(120), blur: 3);
        // The same disc as the plate's but 6 lower, so that its edge shows below as the plate's
        // thickness.
        canvas.Disc(0, 3, 63, Hex("B4C4D6"), Hex("8FA2BC"));
        canvas.Disc(0, -3, 63, White, Hex("F0F5FA"));
        canvas.OvalLine(0, -3, 56, 56, 3, Hex("7FDCC4"));
        canvas.Disc(0, -3, 47, Hex("C4E6E6"), Hex("EEFBF8"));
    }

    static void PaintMat(SKCanvas canvas)
    {
        var mat = Around(0, -3, 125, 121);
        canvas.BoxShadow(mat, 36, 9, 3, 130);
        canvas.Box(mat.Moved(0, 7), 36, Hex("B0732E"));
        canvas.Box(mat, 36, Hex("F7DA9A"), Hex("E5B566"));
        canvas.DashedBox(mat.Inset(6), 30, 5, Hex("C48A3E"));
        canvas.Box(mat.Inset(13), 24, Hex("FFF6DA"), Hex("FBE7B4"));
        // Seven lines each way, 12 apart. Both sets are moved up by 3, because the mat is centred
        // on -3.
        for (var line = -36; line <= 36; line += 12)
        {
            canvas.Straight(-42, line - 3, 42, line - 3, 2, Hex("D9A85A", 60));
            canvas.Straight(line, -43, line, 37, 2, Hex("D9A85A", 60));
        }
    }

    static void PaintPraise(SKCanvas canvas)
    {
        canvas.BadgePill(Around(0, 0, 112, 112), Skin.Pink);
        canvas.Thing("thumbs-up", 0, -2, 82, shadow: 3);
    }

    static void PaintLine(SKCanvas canvas, SKColor color)
    {
        canvas.Oval(0, 0, 480, 12, color.WithAlpha(150), blur: 7);
        for (var x = -450; x <= 450; x += 60)
        {
            // The darker stroke is 15 wide and the bright one over it 9, which leaves an edge of 3
            // on either side.
            canvas.Straight(x - 16, 0, x + 16, 0, 15, color.Darker(0.55f));
            canvas.Straight(x - 16, 0, x + 16, 0, 9, color);
        }
    }

    /// <summary>The slots show through: the last free one is what it warns of.</summary>
    static void PaintBarWarning(SKCanvas canvas)
    {
        var bar = Around(0, 0, 940, 160);
        // Each round takes one more slot out of the area that can be painted, so this has to come
        // before the glow and the box. The holes are 110 wide and clear the discs of 108 that the
        // diner's bar has there.
        for (var slot = 0; slot < ChosenBar.Slots; slot++)
            canvas.ClipRoundRect(new(Around(BarView.SlotX(slot), 0, 110, 110), 36), SKClipOperation.Difference, antialias: true);
        canvas.BoxGlow(bar, 50, 16, Hex("FF1E3E"));
        canvas.Box(bar, 50, Hex("FF6A5E"), Hex("E01E3E"));
        canvas.BoxLine(bar, 50, 6, Hex("FFE4DC"));
    }
}
