/*
 * Draws three rule pages from live card data instead of fixed pictures. OnInit puts a fresh swiper
 * into the pages node, and the swiper gets its pages from MakePage, which picks the caption, the
 * dye and one of three drawing methods by page number. Those methods place their figures through
 * At, by formulas centred on the middle item.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Cards;

/// <summary>How the collection works, on three pictured pages. A drag turns them, a tap closes.</summary>
public sealed class CardSetRulesPanel : PopInPopup
{
    static readonly string[] Captions = ["Card.Rule1", "Card.Rule2", "Card.Rule3"];

    readonly CardAlbum album = CardAlbum.Current;
    readonly Node pages;

    public CardSetRulesPanel()
    {
        Parts =
        [
            new Ribbon(700, 150, album.Accent, album.Title) { Y = 760 },
            pages = new Node { Stretch = true },
            new RichTextLocalize("Common.Tap to close", TextLooks.Gold, 54) { Y = -830, Size = new(900, 80) },
        ];
        // Parts must be filled before this line, which spreads it into the children.
        Children = [Dark, .. Parts];
    }

    protected override IReadOnlyList<Node> Parts { get; }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // The old swiper is removed first, so opening the panel again starts at page 0 with a
        // single swiper.
        pages.DestroyChildren();
        pages.Add(new PageSwiper(Captions.Length, firstPage: 0, footY: -680, MakePage));
        base.OnInit(group, completeAction, userData);
    }

    protected override void Leave()
    {
        TapFeedback.Give("SFX_UI_close");
        base.Leave();
    }

    static Node Arrow(float y) => new SymbolPicture(Symbol.Next, Skin.Yellow, 100) { Y = y, Rotation = -90, Tint = Palette.GoldThread };

    static Node At(float x, float y, float scale, Node node, float turn = 0)
    {
        (node.Position, node.Scale, node.Rotation) = (new(x, y), scale, turn);
        return node;
    }

    /// <summary>
    /// The page number indexes both Captions and the album's dyes, so a further caption also needs
    /// a dye and its own case in the switch; without one it would repeat the last drawing.
    /// </summary>
    ScrapbookPaper MakePage(int page) => new(960, 1180, album.Dyes[page])
    {
        Y = 30,
        Children =
        [
            new RichTextLocalize(Captions[page], album.Dyes[page].Text, 60) { Y = 440, Size = new(840, 220) },
            .. page switch { 0 => PacksHoldCards(), 1 => SetsPay(), _ => DoublesBuyChests() },
        ],
    };

    /// <summary>
    /// Five packs in an arc: i runs from -2 to 2 and picks figures 1 to 5. The outer ones sit at x
    /// = -340 and 340, 40 lower than the middle one and turned 14 degrees either way.
    /// </summary>
    Node[] PacksHoldCards() =>
    [
        .. Enumerable.Range(-2, 5).Select(i => At(i * 170, 110 - i * i * 10, 0.5f, new PackFigure(i + 3), turn: i * -7)),
        Arrow(-78),
        At(0, -340, 0.98f, new CardFan(album)),
    ];

    /// <summary>
    /// Fans out the cards of the first set. Index 4 is the centre, so the fan is symmetrical for
    /// nine cards: index 0 lands at x = -352, y = 46, turned by 16.
    /// </summary>
    Node[] SetsPay() =>
    [
        .. CardUtil.Sets.Take(1).SelectMany(set => set.CardDict.Values).Select((card, i) =>
            At((i - 4) * 88, 110 - (i - 4) * (i - 4) * 4, 0.56f, new CardItem(album, card, isOwned: true), turn: (i - 4) * -4)),
        Arrow(-78),
        At(-220, -340, 1.1f, new SetEmblem(album, 1), turn: 4),
        At(210, -320, 0.72f, new ChestFigure(CardPainters.FinalChest)),
    ];

    Node[] DoublesBuyChests()
    {
        // Needs at least one card under key 3. The same card is drawn twice to picture a double,
        // and its CardStar sets how many stars follow the equals sign, alternating between heights
        // 70 and 150.
        var card = CardModel.Instance.StarCardDict[3][0];
        return
        [
            At(-270, 110, 0.66f, new CardItem(album, card, isOwned: true), turn: 10),
            At(-130, 100, 0.66f, new CardItem(album, card, isOwned: true), turn: -8),
            new RichText(TextLooks.Gold, 110, "=") { Position = new(50, 100) },
            .. Enumerable.Range(0, card.CardStar).Select(i => At(180 + i * 75, 70 + i % 2 * 80, 1.3f, new Sprite("Cards[Star]"))),
            Arrow(-108),
            .. CardStore.Chests.Select((chest, i) =>
                At((i - 1) * 290, -330, 0.44f + i * 0.05f, new ChestFigure(CardPainters.StarChest(chest.ID)))),
        ];
    }
}
