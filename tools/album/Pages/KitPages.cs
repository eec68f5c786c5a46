/*
 * Lays out the building blocks of the screens by hand, directly on the stage's root, without going
 * to the map or reading player data. Parts is a sheet of single pieces in their variants, while
 * Popup and FullPage combine the same pieces as a real screen would, the latter with PageRow for
 * its repeated rows. Texts, amounts and shares are plain sample values. Positions count from the
 * middle of the parent with Y growing upwards, and later children lie over earlier ones, so the
 * order in a list matters.
 */
namespace Velmora.Album;

/// <summary>The parts that screens are made of, in their states, and a popup built from them.</summary>
sealed class KitPages : AlbumPages
{
    /// <summary>
    /// Each lambda builds its tree anew when it runs, so no node is shared between pages or between
    /// two runs of one page.
    /// </summary>
    public override IEnumerable<Page> Pages =>
    [
        new("kit-parts", driver => driver.Stage.Root.Add(Parts())),
        new("kit-popup", driver => driver.Stage.Root.Add(Popup())),
        new("kit-page", driver => driver.Stage.Root.Add(FullPage())),
    ];

    /// <summary>
    /// Button looks and slot looks come from their enums, so a new member appears here by itself,
    /// but the skins are listed by hand and a new one has to be added. Room is tight on a sheet
    /// 1080 wide: eight skin buttons of 126 take 1008, and a ninth wouldn't fit; of the look
    /// buttons, 246 wide, four fit and a fifth wouldn't. A bar's Share and Text are set separately
    /// and nothing here ties them together, so change both.
    /// </summary>
    static Node Parts() => new Shape(1080, 1920, Palette.Colors("BDE9FF DDF3E4 FFEBD0"))
    {
        Children =
        [
            .. Row(
                880,
                134,
                [Skin.Green, Skin.Blue, Skin.Violet, Skin.Yellow, Skin.Red, Skin.Pink, Skin.Grey, Skin.Ivory],
                skin => new CandyButton(126, 92, skin, "Play")),
            .. Row(750, 262, Enum.GetValues<ButtonLook>(), look =>
                new ButtonFace(246, 120, Skin.Green, look.ToString()) { Look = look, Icon = "Sign[Coin]" }),
            new Ribbon(600, 140, Skin.Pink, "Season Pass") { Y = 610 },
            new Ribbon(256, 84, Skin.Blue, "Normal") { Position = new(-370, 470), Tail = 28 },
            new Ribbon(256, 84, Skin.Red, "Super hard") { Position = new(370, 470), Tail = 28 },

            new ProgressBar(440, 56) { Share = 0.62f, Text = "12 / 20", Position = new(-280, 350) },
            new ProgressBar(440, 40, Skin.Green) { Share = 0.4f, Position = new(270, 350) },
            new ResourceBar(248, "Sign[Coin]") { Text = "12.3k", Position = new(-370, 250) },
            new ResourceBar(226, "Things[red-heart]") { Text = "12:48", Position = new(-80, 250) },
            new ResourceBar(196, "Sign[Star]") { Text = "27", CanBuy = false, Position = new(190, 250) },
            new SymbolButton(Symbol.Gear, Skin.Blue) { Position = new(360, 250) },
            new CloseButton { Position = new(475, 250) },

            .. Row(140, 84, ["3", "12", "!", "x2"], text => new Badge(text), middle: -364),
            new Badge("Free", 52, Skin.Green) { Position = new(-130, 140) },
            new ClockBar(52) { Text = "23:59:12", Position = new(40, 140) },
            new ClockBar(52) { Text = "29:41", Urgent = true, Position = new(240, 140) },
            new CandySwitch(isOn: true) { Position = new(440, 140) },
            new CandySwitch { Position = new(440, 50) },

            .. Row(
                0,
                180,
                Enum.GetValues<SlotLook>(),
                look => new ItemSlotFrame { Look = look, Item = "TotalItemAtlas[Coin1]", Amount = "500" },
                middle: -80),
            new SpeechBubble("Opens at level 20", tail: BubbleTail.BottomLeft) { Position = new(-260, -180) },
            new SpeechBubble("Our garden house is ready! But the old wheel is rusty.", 460, BubbleTail.Top) { Position = new(280, -210) },
            new Plaque(372, 112) { Position = new(-290, -340), Children = [new RichText(Skin.Violet.Text, 60, "Level 128")] },
            new Card(404, 206, Skin.Blue) { Position = new(280, -440), Lit = true },
            new Card(404, 150, Skin.Yellow) { Position = new(-290, -500) },
            new PopupWindow(460, 330, "Super hard", Velvet.SuperHard) { Position = new(-260, -770) },
            new PopupWindow(460, 330, velvet: Velvet.Normal) { Position = new(260, -750), Children = [new Well(340, 210)] },
        ],
    };

    /// <summary>
    /// The land and the backdrop come before the window so that they lie behind it. Closed gets an
    /// empty handler, so closing has no effect of the page's own. The three slots differ on
    /// purpose: one is chosen, one is plain with an amount, and one has no amount at all.
    /// </summary>
    static Node Popup() => new()
    {
        Stretch = true,
        Children =
        [
            new Sprite("Area1_Land"),
            new Backdrop(),
            new PopupWindow(1032, 1250, "Level 128")
            {
                Y = 80,
                Closed = () => { },
                Children =
                [
                    new Well(794, 300)
                    {
                        // Counted from the middle of the window, which is itself raised by 80, so
                        // the well's middle stands at 310 on the stage. The tiles inside it count
                        // from the well in turn.
                        Y = 230,
                        Children =
                        [
                            .. Row(
                                0,
                                104,
                                [9f, -2, -8],
                                turn => new Sprite("TileIcons1[2]") { Rotation = turn, Scale = 1.08f },
                                middle: -136),
                            new RichText(TextLooks.Gold, 104, "x 96") { X = 170 },
                        ],
                    },
                    new ItemSlotFrame(220)
                    {
                        Position = new(-278, -90), Item = "TotalItemAtlas[MagnifierBoost]", Amount = "4", Look = SlotLook.Chosen,
                    },
                    new ItemSlotFrame(220) { Position = new(0, -90), Item = "TotalItemAtlas[Prop_AddOneStep]", Amount = "2" },
                    new ItemSlotFrame(220) { Position = new(278, -90), Item = "TotalItemAtlas[FireworkBoost]" },
                    new CandyButton(290, 176, Skin.Yellow, "Free") { Position = new(-300, -400), Icon = "Things[clapper-board]" },
                    new CandyButton(560, 190, Skin.Green, "Play") { Position = new(150, -400), Face = { Stitched = true, Radius = 70 } },
                ],
            },
        ],
    };

    /// <summary>
    /// The closed tabs come before the page body and the open one after it, so that the body covers
    /// the edges of the closed ones and the open one joins it. The tabs stand 330 apart, at -329, 1
    /// and 331. The round level buttons sit at 272 to either side of a bar whose half width is 260,
    /// so they cover its ends. The share of 0.7 is 14 / 20 worked out by hand.
    /// </summary>
    static Node FullPage() => new()
    {
        Stretch = true,
        Children =
        [
            new FestiveSky(),
            new Ribbon(660, 140, Skin.Pink, "Season Pass") { Y = 856 },
            new CloseButton { Position = new(466, 868) },
            new ClockBar(54) { Text = "18d 02h", Y = 742 },
            new ProgressBar(520, 62) { Share = 0.7f, Text = "14 / 20", Y = 630 },
            new ButtonFace(108, 108, Skin.Yellow, "7") { Radius = 54, Position = new(-272, 630) },
            new ButtonFace(108, 108, Skin.Yellow, "8") { Radius = 54, Position = new(272, 630) },
            new TabFace("Tasks", 1, 420),
            new TabFace("Friends", 331, 420),
            new PageBody(420),
            new TabFace("Rewards", -329, 420, isOpen: true),
            .. new[] { 240f, 12, -216, -444 }.Select(PageRow),
            new CandyButton(720, 170, Skin.Yellow, "Go golden") { Y = -838, Icon = "Things[crown]" },
        ],
    };

    /// <summary>
    /// The height also decides the state: rows at 240 and 12 are lit and ticked, those at -216 and
    /// -444 are unlit and locked. Moving a row across zero therefore changes its look, though the
    /// claim button stays on every row.
    /// </summary>
    static Node PageRow(float y) => new()
    {
        Y = y,
        Children =
        [
            new Card(404, 206, Skin.Blue)
            {
                // Mirrors the right card's 278, which leaves 556 - 404 = 152 between the two.
                X = -278,
                Lit = y > 0,
                Children =
                [
                    new Sprite("TotalItemAtlas[Prop_Absorb]") { X = -104 }, new CandyButton(192, 112, Skin.Green, "Claim") { X = 90 },
                ],
            },
            new Card(404, 206, Skin.Yellow)
            {
                X = 278,
                Children = [new Sprite("TotalItemAtlas[Chest3]") { X = -104 }, new Sprite(y > 0 ? "Sign[Tick]" : "Sign[Lock]") { X = 90 }],
            },
        ],
    };
}
