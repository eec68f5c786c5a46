namespace Velmora.Game.Data;

/// <summary>
/// A popup about the player's account: a picture, what it is about, perhaps something to look at or to fill in, and the choices.
/// </summary>
sealed class AccountWindow : PopupWindow
{
    const float Top = 96, PictureSize = 236, NarrowButton = 360, TextHeight = 168, ButtonHeight = 144, Gap = 26, Bottom = 74;

    /// <param name="more">Stands between the text and the buttons.</param>
    /// <param name="buttons">Narrow ones stand side by side, wide ones one below the other.</param>
    public AccountWindow(string title, string picture, string text, Node? more, Velvet velvet, params CandyButton[] buttons)
        : base(900, HeightFor(more, buttons), title, velvet)
    {
        var y = Height / 2 - Top;
        Place(new Medal(picture, velvet.Ribbon, PictureSize), PictureSize);
        Text = Place(new RichTextLocalize(text, TextLooks.Reading, 46) { Reading = true, Width = 740 }, TextHeight);
        if (more != null) Place(more, more.Height);
        if (AreNarrow(buttons))
        {
            Place(new Node { Width = 750, Children = buttons }, ButtonHeight);
            for (var i = 0; i < buttons.Length; i++) buttons[i].X = (i - (buttons.Length - 1) / 2f) * (NarrowButton + Gap);
        }
        else
        {
            foreach (var button in buttons) Place(button, ButtonHeight);
        }

        T Place<T>(T part, float height) where T : Node
        {
            part.Height = height;
            part.Y = y - height / 2;
            y -= height + Gap;
            return Add(part);
        }
    }

    public AccountWindow(string title, string picture, string text, params CandyButton[] buttons)
        : this(title, picture, text, null, Velvet.Hard, buttons) { }

    public RichTextLocalize Text { get; }

    static float HeightFor(Node? more, CandyButton[] buttons)
    {
        var rows = AreNarrow(buttons) ? 1 : buttons.Length;
        return Top + PictureSize + Gap + TextHeight + (more == null ? 0 : Gap + more.Height) + rows * (Gap + ButtonHeight) + Bottom;
    }

    static bool AreNarrow(CandyButton[] buttons) => buttons[0].Width <= NarrowButton;

    /// <summary>The picture on a round cushion, or pale things would be lost on the paper.</summary>
    sealed class Medal : KitPart
    {
        readonly Skin skin;

        public Medal(string picture, Skin skin, float size)
        {
            this.skin = skin;
            Size = new(size, size);
            Add(new Sprite(picture, size * 0.72f, size * 0.72f));
        }

        protected override object LookKey => (typeof(Medal), skin);

        protected override void Paint(SKCanvas canvas)
        {
            var radius = Width / 2;
            canvas.BoxShadow(Box, radius, 8, 9, 80);
            canvas.Disc(0, 0, radius, SKColors.White);
            canvas.Disc(0, 0, radius - 7, skin.Top, skin.Bottom);
            canvas.Glow(0, 0, radius - 7, SKColors.White.WithAlpha(120));
            canvas.Stitches(Box.Inset(20), radius - 20, SKColors.White.WithAlpha(150));
        }
    }
}
