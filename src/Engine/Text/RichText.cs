namespace Velmora.Engine;

/// <summary>
/// A text on the stage. Without a size of its own its box is as large as the text. With a width, long text wraps; with a height
/// too, it shrinks until it fits. Known tags: &lt;color=#217F02&gt;…&lt;/color&gt; and &lt;br&gt;.
/// </summary>
public class RichText : Painted, IShowsText
{
    Markup markup = Markup.Read("");
    readonly bool hasTags = true;
    string text = "";
    TextLook look = TextLook.White;
    TextFormat format = new();
    TextLayout? layout;
    string laidOutLanguage = "";
    Vector2 ownSize;
    bool hasWidth, hasHeight, isFitting, isMirrored;
    int visibleLetters = int.MaxValue;
    float circleRadius;
    TextDrawing? drawing;

    public RichText() { }

    public RichText(TextLook look, float fontSize = 50, string text = "")
    {
        this.look = look;
        format = format with { Size = fontSize };
        Text = text;
    }

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            text = value;
            markup = hasTags ? Markup.Read(value) : new Markup(value, []);
            SetAnew();
        }
    }

    /// <summary>False: shows exactly what a player typed.</summary>
    public bool HasTags { get => hasTags; init => hasTags = value; }

    public TextLook Look { get => look; set { look = value; SetAnew(); } }

    public float FontSize { get => format.Size; set => Format = format with { Size = value }; }

    /// <summary>Null is the game's language.</summary>
    public string? FontLanguage { get => format.Language; set => Format = format with { Language = value }; }

    /// <summary>A calmer font for stories, hints and explanations.</summary>
    public bool Reading { get => format.Reading; set => Format = format with { Reading = value }; }

    /// <summary>Where lines stand in the box. A text without a width of its own starts, or ends, at its position.</summary>
    public TextAlign Align { get => format.Align; set => Format = format with { Align = value }; }

    /// <summary>As a part of the size.</summary>
    public float LetterSpacing { get => format.LetterSpacing; set => Format = format with { LetterSpacing = value }; }

    public float LineSpacing { get => format.LineSpacing; set => Format = format with { LineSpacing = value }; }

    /// <summary>False: long text stays on its line and only shrinks.</summary>
    public bool Wrap { get => format.Wrap; set => Format = format with { Wrap = value }; }

    /// <summary>Bends the line onto a circle whose top is the middle of the box; less than 0 bends it into a bowl.</summary>
    public float CircleRadius { get => circleRadius; set { circleRadius = value; SetAnew(); } }

    /// <summary>For typing: how many letters can be seen; the others keep their room.</summary>
    public int VisibleLetters
    {
        get => visibleLetters;
        set
        {
            if (visibleLetters == value) return;
            visibleLetters = value;
            Redraw();
        }
    }

    public int LetterCount => Layout.LetterCount;

    public int LineCount => Layout.Lines.Count;

    /// <summary>The size of its letters, after they have shrunk to fit.</summary>
    public float ShownSize => Layout.Size;

    public float ShownWidth => Layout.Width;

    /// <summary>Where the capitals of its lines stand, from the middle of the box, y down.</summary>
    public IEnumerable<SKRect> LineBoxes =>
        Layout.Lines.Select(line => SKRect.Create(line.Left, line.Baseline - Layout.CapHeight, line.Width, Layout.CapHeight));

    /// <summary>No font has one of its letters.</summary>
    public bool ShowsEmptyBox => Layout.Lines.SelectMany(Layout.GlyphsOf).Any(glyph => glyph.Id == 0);

    /// <summary>What the text would take on one line, or on the lines it has.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            var free = new TextLayout(FontBook.Current.Shape(markup.Text, format), format with { Width = 0, Height = 0 }, look.Outline);
            return new(free.Width, free.Height);
        }
    }

    /// <summary>How high the text stands when it wraps at this width.</summary>
    public float HeightAt(float width) =>
        new TextLayout(FontBook.Current.Shape(markup.Text, format), format with { Width = width, Height = 0 }, look.Outline).Height;

    /// <summary>Where a caret before this character stands, from the middle of the box; for a text of one line without tags.</summary>
    public float CaretAt(int character) => Layout.CaretAt(character);

    string IShowsText.ShownText => markup.Text;

    protected override SKRect PaintArea => Drawing.Area;

    protected override void Paint(SKCanvas canvas) => Drawing.Draw(canvas);

    protected override void OnEnable() => SetInBox();

    protected override void OnDestroy()
    {
        drawing?.Dispose();
        drawing = null;
        base.OnDestroy();
    }

    protected override void OnCloned()
    {
        drawing = null; // whoever goes first frees it
        base.OnCloned();
    }

    protected override void OnResized()
    {
        if (isFitting || Size == ownSize) return;
        hasWidth = Width > 0 && (hasWidth || Width != ownSize.X);
        hasHeight = Height > 0 && (hasHeight || Height != ownSize.Y);
        ownSize = Size;
        SetAnew();
    }

    protected internal override void Draw(Brush brush)
    {
        if (laidOutLanguage != FontBook.Current.Language || isMirrored != brush.IsMirrored)
        {
            isMirrored = brush.IsMirrored;
            SetAnew();
        }
        if (markup.Text.Length > 0) base.Draw(brush);
    }

    TextFormat Format
    {
        set
        {
            if (format == value) return;
            format = value;
            SetAnew();
        }
    }

    TextLayout Layout
    {
        get
        {
            if (layout == null) SetInBox();
            return layout!;
        }
    }

    TextDrawing Drawing => drawing ??= new(Layout, markup, look, visibleLetters, circleRadius);

    void SetAnew()
    {
        layout = null;
        // off the stage nobody needs the size yet, and more may change
        if (ActiveInTree) SetInBox();
        Redraw();
    }

    void Redraw()
    {
        drawing?.Dispose();
        drawing = null;
        Repaint();
    }

    void SetInBox()
    {
        if (layout != null) return;
        laidOutLanguage = FontBook.Current.Language;
        var box = format with
        {
            Width = hasWidth ? Width : 0, Height = hasHeight ? Height : 0, Align = isMirrored ? Opposite(format.Align) : format.Align,
        };
        layout = new(FontBook.Current.Shape(markup.Text, format), box, look.Outline);
        if (hasWidth && hasHeight) return;

        isFitting = true;
        ownSize = new(hasWidth ? Width : layout.Width, hasHeight ? Height : layout.Height);
        if (!hasWidth && format.Align != TextAlign.Center) Pivot = new(format.Align == TextAlign.Left ? 0 : 1, Pivot.Y);
        Size = ownSize;
        isFitting = false;
    }

    static TextAlign Opposite(TextAlign align) =>
        align switch { TextAlign.Left => TextAlign.Right, TextAlign.Right => TextAlign.Left, _ => align };
}
