using Velmora.Game;

namespace Velmora.Album;

/// <summary>The widgets that every screen uses, in their states.</summary>
sealed class WidgetPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("widgets", driver => Sheet(driver, Widgets)) { Seconds = 2.1f },
        new("widgets-prompts", driver => Sheet(driver, Prompts)),
        new("widgets-list", driver => Sheet(driver, League)) { Seconds = 0.9f },
    ];

    static IEnumerable<Node> Widgets() =>
    [
        .. Row(880, 264, [new TimeSpan(2, 5, 10, 0), new(23, 59, 12), new(0, 29, 41), new(-1, 0, 0)], left =>
        {
            var bar = new ClockBar(54) { Urgent = left.TotalHours is > 0 and < 1 };
            bar.StartCountdown(Now + left);
            return bar;
        }),
        new SimpleSlider(440, 56) { TotalNum = 10, CurrentNum = 3, Position = new(-260, 770) },
        new SimpleSlider(440, 56, Skin.Green) { TotalNum = 20, CurrentNum = 20, Position = new(260, 770) },

        .. Row(600, 210, [0f, 0.35f, 1], share =>
        {
            var gauge = new CircleFillArea(180, share < 1 ? Skin.Yellow : Skin.Green) { Children = [new Sprite("TotalItemAtlas[Chest2]", 96, 96)] };
            gauge.SetValue(share);
            return gauge;
        }, middle: -290),
        new ClockFace(150) { RunsByItself = true, Position = new(170, 600) },
        Counter(128, 1302, new(400, 600)),

        .. Row(380, 190, Entrances, entrance => entrance),

        .. Row(160, 176, [Item(TotalItemData.Coin, 500), Item(TotalItemData.Coin, 2500), Item(TotalItemData.InfiniteLifeTime, 90), Item(TotalItemData.FireworkBoost, 3), Item(TotalItemData.Prop_ChangePos, 2), Item(new(10007, 7, 8), 1)], items =>
        {
            var slot = new ItemSlot();
            slot.OnInit(items);
            return slot;
        }),
    ];

    static IReadOnlyList<ItemData> Item(TotalItemData type, int num) => [new(type, num)];

    static CounterBloom Counter(int from, int to, Vector2 place)
    {
        var counter = new CounterBloom(TextLooks.Gold, 100) { Position = place };
        counter.OnInit(from);
        counter.TextNumChange(to);
        return counter;
    }

    static Entrance[] Entrances =>
    [
        new("Things[trophy]", Skin.Violet, entrance => entrance.Count(Now.AddHours(62), 3)),
        new("Sign[Wheel]", Skin.Pink, entrance => entrance.Say("Common.Free")),
        new("Things[basket]", Skin.Green, entrance => entrance.Progress(7, 11)),
        new("Things[frog]", Skin.Blue, entrance => entrance.Lock(40)),
        new("Things[pig]", Skin.Red, entrance => entrance.Say("Common.Full", sign: true)),
    ];

    /// <summary>Each box speaks of the thing that it points at, however near the edge that stands.</summary>
    static IEnumerable<Node> Prompts()
    {
        var chest = new ItemPromptBox();
        chest.Init([new(TotalItemData.Coin, 500), new(TotalItemData.Prop_Absorb, 2), new(TotalItemData.InfiniteLifeTime, 30), new(TotalItemData.MagnifierBoost, 1), new(TotalItemData.CardPack3, 1), new(TotalItemData.Prop_Grab, 3), new(TotalItemData.Star, 5)]);
        var (locked, offline, wheel) = (new TextPromptBox("Theme.Unlock at Level {0}"), new TextPromptBox("Connection.Check it and try again"), new ButtonPromptBox("Common.Free"));
        locked.SetText("Theme.Unlock at Level {0}", "20");
        return
        [
            Pointed(new Sprite("TotalItemAtlas[Chest2]", 170, 170), new(0, 380), chest, PromptBoxShowDirection.Up),
            Pointed(new Sprite("Sign[Lock]", 130, 130), new(-440, 60), locked, PromptBoxShowDirection.Right),
            Pointed(new Sprite("Things[satellite-antenna]", 150, 150), new(420, -160), offline, PromptBoxShowDirection.Down),
            Pointed(new Sprite("Sign[Wheel]", 170, 170), new(400, -700), wheel, PromptBoxShowDirection.Left),
        ];
    }

    static Node Pointed(Node thing, Vector2 place, PromptBox box, PromptBoxShowDirection direction)
    {
        thing.Position = place;
        return new Opened(() => box.ShowPromptBox(direction, place)) { Stretch = true, Children = [thing, box] };
    }

    static IEnumerable<Node> League()
    {
        var list = new ScrollArea { Size = new(960, 1560), Radius = 50, ContentPaddingTop = 24, ContentPaddingBottom = 24 };
        string[] names = ["Mira", "Jonas", "Aiko", "Léa", "Пётр", "ليلى", "Tom_77", "王小明", "Sofía", "Nguyễn", "Kofi", "Ella", "김민준", "Şule", "Olaf"];
        for (var i = 0; i < 40; i++) list.AddColumnLast(new Rival(names[i % names.Length], 4210 - i * 73, isPlayer: i == 9));
        return [new Opened(() =>
        {
            list.OnInit(9);
            list.DoPanelMove(9, 5);
        }) { Children = [new Well(1000, 1600), list] }];
    }

    static DateTime Now => Stage.Current.Clock.Now;

    static void Sheet(StageDriver driver, Func<IEnumerable<Node>> widgets)
    {
        driver.Stage.Root.Add(GameManager.Instance);
        GameManager.Localization.Language = Language.English;
        GameManager.Localization.Init();
        driver.AdvanceFrames(2);
        driver.Stage.Root.Add(new Shape(1080, 1920, Palette.Colors("BDE9FF DDF3E4 FFEBD0")) { Children = [.. widgets()] });
    }

    static IEnumerable<Node> Row<T>(float y, float pitch, T[] values, Func<T, Node> make, float middle = 0) => values.Select((value, i) =>
    {
        var node = make(value);
        node.Position = new(middle + (i - (values.Length - 1) / 2f) * pitch, y);
        return node;
    });

    /// <summary>Does something as soon as it is on stage, as a form does when it is shown.</summary>
    sealed class Opened(Action open) : Node
    {
        protected override void OnEnable() => Run(Open());

        System.Collections.IEnumerator Open()
        {
            open();
            yield break;
        }
    }

    sealed class Rival(string name, int score, bool isPlayer) : ScrollColumn<RivalRow>(150)
    {
        protected override void Show(RivalRow row) => row.Show(Index + 1, name, score, isPlayer);
    }

    sealed class RivalRow : Node
    {
        readonly Card card;
        readonly Badge rank;
        readonly NamePanelManager name;
        readonly RichText score;

        public RivalRow()
        {
            Size = new(900, 150);
            Children =
            [
                card = new Card(900, 134)
                {
                    Children =
                    [
                        rank = new Badge("1", 76, Skin.Yellow) { X = -380 },
                        name = new NamePanelManager(TextLooks.Reading, 50) { X = -200, Size = new(220, 70) },
                        new Sprite("TotalItemAtlas[PkItem]", 84, 84) { X = 230 },
                        score = new RichText(Skin.Violet.Text, 50) { X = 350 },
                    ],
                },
            ];
        }

        public void Show(int place, string player, int points, bool isPlayer)
        {
            (card.Skin, card.Lit) = (isPlayer ? Skin.Yellow : Skin.Blue, isPlayer);
            (rank.Text, rank.Skin) = ($"{place}", place <= 3 ? Skin.Yellow : Skin.Violet);
            name.OnInit(player);
            score.Text = $"{points}";
        }
    }

    /// <summary>An entrance as the map would have it.</summary>
    sealed class Entrance : MapButtonBase
    {
        public Entrance(string picture, Skin skin, Action<Entrance> show) : base(picture, skin) => show(this);

        public void Count(DateTime end, int waiting)
        {
            ShowTime(end, () => { });
            SetWarningSign(true, waiting);
        }

        public void Say(string word, bool sign = false)
        {
            ShowCaption(word);
            SetWarningSign(sign);
        }

        public void Progress(int num, int total) => ShowProgress(num, total);

        public void Lock(int level) => ShowLocked(level);
    }
}
