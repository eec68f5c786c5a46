/*
 * Figures for the card album: a parrot moved by named key frames, a small book whose opening is
 * faked by squeezing flat pictures, and a fan of cards. The book keeps its cover and the inside of
 * the cover as two parts about one spine, and Pose shows one of them at a time.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Cards;

/// <summary>The keeper of the album: it flutters in, and then looks about.</summary>
sealed class ParrotFigure : Puppet
{
    public ParrotFigure(float size = 220)
    {
        Add(new Sprite("Things[parrot]", size, size) { Name = "Bird", Pivot = new(0.5f, 0.2f) });
        // Pairs are (second, value), and "Bird" must match the sprite's name. In "move" the bird
        // comes from (420, 260), arrives at 0.6 s and hops 22 high once more. It ends at zero,
        // where "idle" begins, so the change shows no jump.
        Motions = new Dictionary<string, Motion>
        {
            ["move"] = new Motion(0.9f)
                .MoveX("Bird", (0, 420), (0.6f, 0))
                .MoveY("Bird", (0, 260), (0.2f, 130), (0.35f, 150), (0.6f, 0), (0.72f, 22), (0.84f, 0))
                .Turn("Bird", (0, 24), (0.3f, 8), (0.5f, -14), (0.8f, 0)),
            ["idle"] = new Motion(3.6f)
                .Turn("Bird", (0.6f, 0), (0.9f, 10), (1.6f, 10), (1.9f, -5), (2.3f, 0))
                .MoveY("Bird", (2.8f, 0), (2.95f, 16), (3.1f, 0)),
        };
    }

    public void Land() => Play("move", onComplete: () => Play("idle", loop: true));
}

/// <summary>The album in small, whose cover swings open about its spine.</summary>
sealed class BookFigure : Node
{
    const float Swing = 0.3f;

    /// <summary>
    /// The open lid is the board moved left by its own width of 160, so both meet at x = 0, the
    /// spine.
    /// </summary>
    static readonly SKRect Board = new(0, -100, 160, 100), OpenLid = Board.Moved(-160, 0);

    readonly CardAlbum album;
    readonly Node spine, cover, lining;
    /// <summary>
    /// Kept so that a swing started halfway goes on from there; it still takes the full Swing time.
    /// </summary>
    float openness;

    public BookFigure(CardAlbum album)
    {
        (this.album, KeepsSides) = (album, true);
        spine = Add(new Node
        {
            Children =
            [
                new FigurePart("Pages", album.Theme, Board.Inset(-12), new(0, 0), canvas => PaintPage(canvas, Board, firstSet: 5)),
                lining = new FigurePart(
                    "Lining", album.Theme, OpenLid.Inset(-12), new(0, 0), canvas => PaintPage(canvas, OpenLid, firstSet: 1)),
                cover = new FigurePart("Cover", album.Theme, Board.Inset(-12), new(0, 0), PaintCover),
            ],
        });
        Pose(0);
    }

    public Tween SwingTo(bool isOpen) => Tween.Value(openness, isOpen ? 1 : 0, Swing, Pose, this);

    /// <summary>
    /// The cosine gives the visible width of a turning cover. At share 0.25 the cover is 71% wide,
    /// at 0.5 it stands edge-on, and at 0.75 the lining is 71% wide on the other side. The spine
    /// moves from -80 to 0 meanwhile, so the book is centred both closed and open.
    /// </summary>
    void Pose(float share)
    {
        openness = share;
        var width = MathF.Cos(share * MathF.PI);
        (cover.Active, lining.Active) = (width > 0, width <= 0);
        cover.ScaleX = lining.ScaleX = MathF.Abs(width);
        spine.X = -Board.MidX * (1 - share);
    }

    /// <summary>Four sets, each with its cover stuck in.</summary>
    void PaintPage(SKCanvas canvas, SKRect board, int firstSet)
    {
        canvas.Box(board.Inset(-5), 18, album.Cloth.Rim);
        canvas.Box(board, 14, album.Cloth.Bottom);
        canvas.Box(board.Inset(7), 8, Hex("FFFAEC"), Hex("F2D9AA"));
        canvas.Oval(0, 0, 16, 96, Shadow.WithAlpha(70), blur: 8); // the fold
        for (var i = 0; i < 4; i++)
        {
            var (dye, page) = (album.DyeOf(firstSet + i), album.PageOf(firstSet + i));
            // Two columns 68 apart and two rows 90 apart: the left page holds sets 1 to 4, the
            // right one 5 to 8.
            var card = Outlines.Around(board.MidX - 34 + i % 2 * 68, i / 2 * 90 - 45, 58, 80);
            canvas.Box(card.Moved(0, 4), 9, Shadow.WithAlpha(70));
            canvas.Box(card.Inset(-2), 10, dye.Rim);
            canvas.Box(card, 8, White);
            // The clip lasts to the end of this turn of the loop, so the coloured strip at the
            // foot is cut to the card's round corners too. The scene, 360 wide, shrinks to 90 and
            // covers the inner 50 by 72.
            using var inside = canvas.Inside(card.Inset(4), 5);
            using (canvas.At(card.MidX, card.MidY - 6, scale: 0.25f)) canvas.CardScene(page, page.PictureList.Length, hasRays: false);
            canvas.Box(card with { Top = card.Bottom - 19 }, 0, dye.Top, dye.Bottom);
        }
    }

    void PaintCover(SKCanvas canvas)
    {
        canvas.Box(Board.Inset(-5), 18, album.Cloth.Rim);
        canvas.Box(Board, 14, album.Cloth.Top, album.Cloth.Lip);
        canvas.Box(Board with { Right = 24 }, 10, album.Accent.Top, album.Accent.Bottom);
        canvas.DashedBox(Board.Inset(12) with { Left = 34 }, 8, 3, GoldThread);
        canvas.Medal(91, 0, 46, album.Accent);
        canvas.Thing(album.Sticker, 91, 0, 58);
    }
}

/// <summary>The best cards of the album, fanned out.</summary>
sealed class CardFan : Node
{
    public CardFan(CardAlbum album, int count = 3)
    {
        // The last cards of the list count as the best, and the very last becomes index 0.
        var gems = CardModel.Instance.StarCardDict[5].TakeLast(count).Reverse();
        // Added from the highest index down, so that index 0 comes last and lies on top in the
        // middle.
        foreach (var (i, card) in gems.Index().Reverse())
        {
            // Indices 0, 1, 2, 3 give the sides 0, -1, 1, -2: the middle first, then left and
            // right in turn.
            var side = (i + 1) / 2 * (i % 2 == 0 ? 1 : -1);
            // no card covers its neighbour's name
            Add(new CardItem(album, card, isOwned: true)
            {
                Position = new(side * 282, -side * side * 24), Rotation = side * -6, Scale = side == 0 ? 1 : 0.84f,
            });
        }
    }
}
