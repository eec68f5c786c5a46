/*
 * Sets out the shared widgets on bare sheets that don't need the map. ShowWidgets lines up rows of
 * one widget in several states, with the local Add turning an array of values into a row of nodes,
 * and places a few single pieces between them. ShowPrompts points one prompt box in each of four
 * directions. Both begin with Sheet, which also loads the texts.
 */
namespace Velmora.Album;

/// <summary>The bare widgets that every screen uses, in their states. Lists and entrances are on their features' pages.</summary>
sealed class WidgetPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("widgets", ShowWidgets) { Seconds = 2.1f },
        new("widgets-prompts", ShowPrompts),
    ];

    static void ShowWidgets(StageDriver driver)
    {
        var sheet = Sheet(driver);
        // Read once, so that the bars count from the same moment.
        var now = driver.Stage.Clock.Now;
        // Covers days, hours, minutes and a time already past. Only the third bar is urgent: 29:41
        // is about 0.49 hours, while -1 hour fails the test for more than 0.
        Add(sheet, 886, 264, [new TimeSpan(2, 5, 10, 0), new(23, 59, 12), new(0, 29, 41), new(-1, 0, 0)], left =>
        {
            var bar = new ClockBar(54) { Urgent = left.TotalHours is > 0 and < 1 };
            bar.StartCountdown(now + left);
            return bar;
        });
        Add(sheet, 786, 520, [3f, 20], number =>
            new SimpleSlider(490, 56, number < 20 ? Skin.Yellow : Skin.Green) { TotalNum = 20, CurrentNum = number });
        // Only a full share of 1 turns green. The row is moved left by 238 to make room for the
        // clock and the counter, which stand at the same height.
        Add(sheet, 630, 200, [0f, 0.35f, 1], share =>
        {
            var gauge = new CircleFillArea(178, share < 1 ? Skin.Yellow : Skin.Green)
            {
                Children = [new Sprite("TotalItemAtlas[Chest2]", 96, 96)],
            };
            gauge.SetValue(share);
            return gauge;
        }, middle: -238);
        sheet.Add(new ClockFace(150) { RunsByItself = true, Position = new(190, 630) });
        var counter = sheet.Add(new CounterBloom(TextLooks.Gold, 100) { Position = new(400, 630) });
        counter.OnInit(1298);
        // Going from 1298 to 1302 changes three digits at once, with a carry into the hundreds.
        counter.TextNumChange(1302);

        // The amount also picks the look: 3 is ready to claim, 2 is greyed out and the others are
        // normal. Changing an amount here can therefore change the state shown.
        Add(
            sheet,
            380,
            176,
            [
                new(TotalItemData.Coin, 500), new(TotalItemData.InfiniteLifeTime, 90), new(TotalItemData.FireworkBoost, 3),
                new(TotalItemData.Prop_ChangePos, 2), new(TotalItemData.CardPack3, 1), new ItemData(new(10007, 7, 8), 1),
            ],
            item =>
                Filled(
                    new ItemSlot { Look = item.num switch { 3 => SlotLook.ToClaim, 2 => SlotLook.GreyedOut, _ => SlotLook.Normal } },
                    item));
        // Here too the amount picks the kind of slot, and the order of the cases matters: 1 is
        // caught by the first, so below 5 leaves only the 3 stars, and the 5 coins fall through to
        // AddItemSlot.
        Add(
            sheet,
            170,
            176,
            [
                new(TotalItemData.Coin, 12500),
                new(TotalItemData.Coin, 5),
                new(TotalItemData.Star, 3),
                new ItemData(TotalItemData.RemoveAds, 1),
            ],
            item =>
                Filled(item.num switch
                {
                    12500 or 1 => new ShopItemSlot(150),
                    < 5 => new PromptItemSlot(),
                    _ => new AddItemSlot(),
                }, item), middle: -180);

        var languages = sheet.Add(new CandyDropdown(440, ["English", "Deutsch", "日本語", "العربية", "Türkçe", "ไทย"], chosen: 1)
        {
            Position = new(-290, -60),
        });
        // Opened once it is on the sheet; the other dropdown stays closed, so both states are in
        // the picture.
        languages.Open();
        sheet.Add(new CandyDropdown(330, ["Settings.Music"]) { Position = new(350, 170) });

        var chest = sheet.Add(new Sprite("TotalItemAtlas[Chest1]", 170, 170) { Position = new(260, -640) });
        var box = sheet.Add(new ItemPromptBox { MaxColumns = 3 });
        box.Init([
            new(TotalItemData.Coin, 500), new(TotalItemData.Prop_Absorb, 2), new(TotalItemData.InfiniteLifeTime, 30),
            new(TotalItemData.MagnifierBoost, 1), new(TotalItemData.Star, 5),
        ]);
        // Shown after Init has filled the box, and aimed at the chest's canvas position, which is
        // read once the chest is on the sheet.
        box.ShowPromptBox(PromptBoxShowDirection.Up, chest.CanvasPosition);
    }

    /// <summary>
    /// Returns the slot that it fills, so a row can create and fill one in a single expression.
    /// </summary>
    static ItemSlot Filled(ItemSlot slot, ItemData item)
    {
        slot.OnInit([item]);
        return slot;
    }

    /// <summary>Each box speaks of the thing that it points at, however near the edge that stands.</summary>
    static void ShowPrompts(StageDriver driver)
    {
        var sheet = Sheet(driver);
        var chest = new ItemPromptBox();
        chest.Init([
            new(TotalItemData.Coin, 500), new(TotalItemData.Prop_Absorb, 2), new(TotalItemData.InfiniteLifeTime, 75),
            new(TotalItemData.MagnifierBoost, 1), new(TotalItemData.CardPack3, 1), new(TotalItemData.Prop_Grab, 3),
            new(TotalItemData.Star, 5),
        ]);
        var locked = new TextPromptBox();
        locked.SetText("Theme.Unlock at Level {0}", "20");

        Point(new Sprite("TotalItemAtlas[Chest2]", 170, 170), 0, 380, chest, PromptBoxShowDirection.Up);
        Point(new Sprite("Sign[Lock]", 130, 130), -440, 60, locked, PromptBoxShowDirection.Right);
        Point(
            new Sprite("Things[satellite-antenna]", 150, 150), 420, -160, new TextPromptBox("Connection.Check it and try again"),
            PromptBoxShowDirection.Down);
        Point(new Sprite("Sign[Wheel]", 170, 170), 400, -700, new ButtonPromptBox("Common.Free"), PromptBoxShowDirection.Left);

        // The thing is placed and added before its canvas position is read, as the box is aimed by
        // that point. The lock tests the edge: at -440 and 130 wide it reaches -505, with the
        // sheet ending at -540.
        void Point(Node thing, float x, float y, PromptBox box, PromptBoxShowDirection direction)
        {
            thing.Position = new(x, y);
            sheet.Add(thing);
            sheet.Add(box).ShowPromptBox(direction, thing.CanvasPosition);
        }
    }

    /// <summary>
    /// Call it before building widgets, as their terms need the loaded texts.
    /// </summary>
    static Node Sheet(StageDriver driver)
    {
        var sheet = driver.Stage.Root.Add(new Shape(1080, 1920, Palette.Colors("BDE9FF DDF3E4 FFEBD0")));
        LoadTexts(driver);
        return sheet;
    }

    /// <summary>
    /// Row works out the places from the height, the pitch and the middle; this only puts its nodes
    /// on the sheet.
    /// </summary>
    static void Add<T>(Node sheet, float y, float pitch, T[] values, Func<T, Node> make, float middle = 0)
    {
        foreach (var node in Row(y, pitch, values, make, middle)) sheet.Add(node);
    }
}
