/*
 * Draws a paper tag with its picture, count and caption, and swings it for as long as it lives.
 * The parts hang below the node's origin, so turning the node swings them together. The nested
 * Paper paints the sheet, the thread and the pin.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>
/// A tag on a thread, which swings: the tokens that a win of this level brings. The node's place is the pin it hangs from.
/// </summary>
public sealed class LevelTag : Node
{
    public LevelTag(LevelTagOffer offer)
    {
        // The loop runs from this angle to 6 and back, 1.4 s each way. Without it the tag would
        // swing to one side only.
        Rotation = -7;
        Children =
        [
            new Paper(offer.Paper) { Y = -165 },
            new Sprite(offer.Picture, 116, 116) { Y = -170 },
            new RichTextLocalize(offer.IsFirstTry ? "Common.FirstTry" : "Common.Rewards", offer.Paper.Text, 32) { Y = -102, Size = new(160, 44) },
            new RichText(TextLooks.Gold, 60, $"x{offer.Count}") { Y = -238 },
        ];
        this.RotateTo(6, 1.4f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
    }

    sealed class Paper : KitPart
    {
        readonly Skin skin;

        public Paper(Skin skin) => (this.skin, Size) = (skin, new(190, 240));

        /// <summary>
        /// The drawing leaves its box: half the height is 120, but the pin at -165 with radius 13
        /// ends at 178. That is 58 outside, which 64 covers.
        /// </summary>
        protected override float Reach => 64;

        /// <summary>
        /// Names what the painting depends on. The size is fixed, so the skin is the one thing that
        /// varies; a further input to Paint would belong here too.
        /// </summary>
        protected override object LookKey => (typeof(Paper), skin);

        protected override void Paint(SKCanvas canvas)
        {
            using var outline = Outlines.Svg("M-48-108H48L83-74V108H-83V-74Z");
            using var seam = Outlines.Svg("M-46-104H46L80-72V105H-80V-72Z");
            canvas.BoxShadow(Box.Inset(8), 30, 10, 8);
            canvas.ShapeLine(outline, 26, skin.Rim);
            canvas.RoundedShape(outline, 14, skin.Top, skin.Bottom);
            canvas.ShapeLine(seam, 2.5f, Palette.White.WithAlpha(150));
            canvas.Glow(0, 8, 80, Palette.White.WithAlpha(150));
            canvas.Disc(0, -99, 10, skin.Rim);
            canvas.Straight(0, -99, 0, -165, 9, Palette.Bronze);
            canvas.Straight(0, -99, 0, -165, 5, Palette.GoldThread);
            // On the canvas y grows downward, so -165 lies above the sheet's middle. As the sheet
            // itself stands at Y -165, the pin lands on the tag's origin, the point it turns
            // around.
            canvas.Disc(0, -165, 13, Palette.Bronze);
            canvas.Disc(0, -166, 10, Skin.Yellow.Top, Skin.Yellow.Bottom);
        }
    }
}
