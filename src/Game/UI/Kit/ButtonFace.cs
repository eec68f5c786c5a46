namespace Velmora.Game.UI;

/// <summary>
/// The candy that every button wears, with a word, a picture or both on it.
/// It takes no taps: whoever reacts to them holds it and sets its look.
/// </summary>
public class ButtonFace : KitPart
{
    Skin skin = Skin.Green;
    ButtonLook look;
    float radius, fontSize;
    bool isStitched;
    string text = "", icon = "";
    RichTextLocalize? label;
    Sprite? picture;

    public ButtonFace() { }

    public ButtonFace(float width, float height, Skin skin, string text = "")
    {
        Size = new(width, height);
        Skin = skin;
        Text = text;
    }

    public Skin Skin { get => skin; set => Change(ref skin, value); }

    public ButtonLook Look { get => look; set => Change(ref look, value); }

    /// <summary>0 fits the corners to the height.</summary>
    public float Radius { get => radius; set => Change(ref radius, value); }

    /// <summary>A seam of white thread, for a screen's main button.</summary>
    public bool Stitched { get => isStitched; set => Change(ref isStitched, value); }

    /// <summary>A term, or words as they are.</summary>
    public string Text { get => text; set => Change(ref text, value); }

    /// <summary>0 fits the letters to the height.</summary>
    public float FontSize { get => fontSize; set => Change(ref fontSize, value); }

    /// <summary>The key of a picture. Beside a text it stands on the left.</summary>
    public string Icon { get => icon; set => Change(ref icon, value); }

    /// <summary>Null without a text.</summary>
    public RichTextLocalize? Label => label;

    /// <summary>The middle of the part on which things lie; it sinks when the button is pressed.</summary>
    public Vector2 FaceCenter => new(0, -FaceBox.MidY);

    protected override object LookKey => (typeof(ButtonFace), skin, look, radius, isStitched);

    protected override void Paint(SKCanvas canvas)
    {
        var face = canvas.Button(Box, skin, look, radius);
        if (!isStitched) return;
        var seam = MathF.Min(16, Height * 0.09f);
        var corner = radius == 0 ? ButtonArt.Radius(Height) : radius;
        canvas.Stitches(face.Inset(seam), corner - seam - 4, SKColors.White.WithAlpha(140));
    }

    protected override void Arrange()
    {
        if (Height <= 0) return;
        var face = FaceBox;
        var iconSize = icon == "" ? 0 : face.Height * (text == "" ? 0.84f : 0.78f);
        var left = face.Left + face.Width * 0.05f;
        if (icon != "" && text != "") left += iconSize + face.Width * 0.02f;
        ShowIcon(text == "" ? 0 : face.Left + face.Width * 0.05f + iconSize / 2, iconSize);
        ShowText(left, face.Right - face.Width * 0.05f, face.Height * 0.9f);
    }

    SKRect FaceBox
    {
        get
        {
            var box = Box;
            if (look == ButtonLook.Pressed) box.Top += 8 * Math.Clamp(Height / 150, 0.35f, 1.3f);
            return ButtonArt.Face(box, look == ButtonLook.Pressed);
        }
    }

    void ShowIcon(float x, float size)
    {
        if (icon == "" && picture == null) return;
        picture ??= Add(new Sprite());
        picture.Key = icon;
        picture.Size = new(size, size);
        picture.Position = new(x, FaceCenter.Y);
        picture.Gray = look == ButtonLook.Disabled ? 0.8f : 0;
    }

    void ShowText(float left, float right, float height)
    {
        if (text == "" && label == null) return;
        label ??= Add(new RichTextLocalize());
        label.Look = look == ButtonLook.Disabled ? Skin.Grey.Text : skin.Text;
        label.FontSize = fontSize > 0 ? fontSize : MathF.Min(Height * 0.5f, 112);
        label.Size = new(right - left, height);
        label.Position = new((left + right) / 2, FaceCenter.Y);
        if (text == "") label.Text = "";
        else label.Term = text;
    }
}
