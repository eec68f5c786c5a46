/*
 * Holds a sentence on a card and sizes the card from the text and the OK button. Both setters run
 * Fit at once, so Height is already right when Spotlight reads it to work out the place it then
 * hands to OnShow. OnShow and OnHide switch the card on and off.
 */
namespace Velmora.Game.UI;

/// <summary>The words of a guide on a card that grows to fit them, with or without a button below.</summary>
public sealed class GuideTipBox : KitPart
{
    const float TextWidth = 700, Padding = 50, PaddingWithButton = 230;

    readonly RichTextLocalize words;

    public GuideTipBox()
    {
        Active = false;
        Children =
        [
            words = new RichTextLocalize("", TextLooks.Reading, 52)
            {
                Anchor = Anchors.Top, Pivot = Anchors.Top, Y = -Padding, Reading = true,
            },
            new Sprite("Things[light-bulb]", 130, 130) { Anchor = Anchors.TopLeft, Position = new(10, -4), Rotation = 16 },
            OkButton = new CandyButton(360, 140, Skin.Green, "Common.OK") { Name = "OK", Anchor = Anchors.Bottom, Y = 120, Active = false },
        ];
    }

    public CandyButton OkButton { get; }

    protected override float Reach => 50;

    protected override object LookKey => typeof(GuideTipBox);

    public void SetText(string term)
    {
        words.Term = term;
        Fit();
    }

    public void SetOkButton(bool isShow)
    {
        // Comes before Fit, which reads Active to choose the lower padding.
        OkButton.Active = isShow;
        Fit();
    }

    /// <param name="place">On the canvas.</param>
    public void OnShow(Vector2 place)
    {
        this.KillTweens();
        Active = true;
        Fit();
        (CanvasPosition, Scale) = (place, 0.5f);
        // Swells from half size to 1.1 and settles at 1, in 0.3 seconds.
        Tween.Sequence(this).Append(this.ScaleTo(1.1f, 0.15f)).Append(this.ScaleTo(1, 0.15f));
    }

    public void OnHide()
    {
        this.KillTweens();
        Active = false;
    }

    protected override void OnEnable() => Fit();

    protected override void Paint(SKCanvas canvas)
    {
        canvas.Card(Box, 52, Skin.Ivory, isLit: true);
        canvas.Stitches(Box.Inset(20), 36, Palette.Bronze.WithAlpha(110));
    }

    void Fit()
    {
        // The text is measured at its fixed width first, because the card's height is built on the
        // result.
        words.Size = new(TextWidth, words.HeightAt(TextWidth));
        // A text 120 high gives a card 850 wide and 50 + 120 + 50 = 220 high, or 50 + 120 + 230 =
        // 400 with the button.
        Size = new(TextWidth + Padding * 3, Padding + words.Height + (OkButton.Active ? PaddingWithButton : Padding));
    }
}
