/*
 * Holds the stages that are measured, each a name with an action that fills an empty stage.
 * Measure.Frames calls Build once and afterwards only steps and draws, so all motion has to come
 * from the tweens and particles started here; the tweens loop without end and outlast any warm-up.
 * The level is many small sprites, the list keeps all its rows as nodes, and the long list has Row
 * objects that write their text into a RowCard.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Benchmarks;

/// <summary>What is drawn.</summary>
sealed record Scene(string Name, Action<Stage> Build)
{
    public static readonly Scene[] All = [new("level", BuildLevel), new("list", BuildList), new("long list", BuildLongList)];

    /// <summary>200 tiles of which 40 move, the bar, the props, 200 particles and text over a landscape.</summary>
    static void BuildLevel(Stage stage)
    {
        var root = stage.Root;
        root.Add(new Sprite("Area1_Land"));
        for (var i = 0; i < 200; i++)
        {
            // Pictures 2 to 15 repeat along each row, and every third tile is uncovered: 0 is
            // "[2]", 1 is "[3_Covered]", 14 is "[2_Covered]". Columns run from -455 to 455,
            // centred on 0, and rows go down from 700 to -252.
            var tile = root.Add(new Sprite($"TileIcons1[{2 + i % 14}{(i % 3 == 0 ? "" : "_Covered")}]")
            {
                Position = new((i % 14 - 6.5f) * 70, 700 - i / 14 * 68),
            });
            if (i % 5 == 0) tile.MoveYTo(tile.Y + 60, 0.7f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
        }
        root.Add(new SlotBarView { Y = -502 });
        TotalItemData[] props = [TotalItemData.Prop_Back, TotalItemData.Prop_ChangePos, TotalItemData.Prop_Absorb, TotalItemData.Prop_Grab];
        // Four places 234 apart, from -351 to 351, centred on 0.
        for (var i = 0; i < props.Length; i++) root.Add(new SkillItem(props[i]) { X = -351 + i * 234, Y = -740 }).Show(3, isUnlocked: true);
        // At 200 a second with a life of one second, about 200 are alive once the first second is
        // over.
        root.Add(new ParticleEffect(new ParticleStyle
        {
            Rate = 200, Seconds = 1e6f, Life = (1, 1), Speed = (100, 500), Colors = [SKColors.Gold, SKColors.White],
        }));
        root.Add(new RichText(Skin.Violet.Text, 60, "Level 128") { Y = 862 });
    }

    static void BuildList(Stage stage)
    {
        var view = stage.Root.Add(new ScrollView { Size = new(1000, 1700), Radius = 60 });
        // Each row takes 228, of which its card fills 206. The first centre lies half a row down,
        // at -114, the last at -13,566, so 60 rows fill the 13,680 exactly.
        view.Content.Size = new(1000, 60 * 228);
        for (var i = 0; i < 60; i++)
        {
            view.Content.Add(new Card(960, 206)
            {
                Anchor = Anchors.Top, Y = -114 - i * 228,
                Children =
                [
                    new Sprite("TotalItemAtlas[Coin]", 140, 140) { X = -380 },
                    new RichText(TextLooks.Reading, 50, $"Row {i + 1} of the list"),
                    new CandyButton(240, 110, Skin.Green, "Claim") { X = 330 },
                ],
            });
        }
        Tween.Value(1, 0, 8, place => view.VerticalPosition = place).SetLoops(-1, yoyo: true);
    }

    /// <summary>A thousand rows, of which those near the window are on stage.</summary>
    static void BuildLongList(Stage stage)
    {
        var list = stage.Root.Add(new ScrollArea { Size = new(1000, 1700), Radius = 60 });
        for (var i = 0; i < 1000; i++) list.AddColumnLast(new Row());
        list.OnInit();
        // About 7.7 rows a second at an even pace. Warm-up and measured frames together take some
        // 25 seconds of play, so they all fall within the first pass of 130.
        Tween.Value(1, 0, 130, place => list.VerticalPosition = place).SetEase(Ease.Linear).SetLoops(-1, yoyo: true);
    }

    sealed class Row() : ScrollColumn<RowCard>(228)
    {
        /// <summary>
        /// Writes the only thing that differs between rows; the rest of a card is the same for
        /// each.
        /// </summary>
        protected override void Show(RowCard row) => row.Title.Text = $"Row {Index + 1} of the list";
    }

    sealed class RowCard : Node
    {
        /// <summary>
        /// Title is set by its initializer, which runs before this body, so it can already be
        /// listed among the children.
        /// </summary>
        public RowCard() =>
            Children =
            [
                new Card(960, 206),
                new Sprite("TotalItemAtlas[Coin]", 140, 140) { X = -380 },
                Title,
                new CandyButton(240, 110, Skin.Green, "Claim") { X = 330 },
            ];

        public RichText Title { get; } = new(TextLooks.Reading, 50);
    }
}
