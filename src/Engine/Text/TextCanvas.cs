namespace Velmora.Engine;

/// <summary>Text inside a picture that is painted once. A text of its own is a node: RichText.</summary>
public static class TextCanvas
{
    /// <summary>x and y are the middle of the text's box.</summary>
    public static void DrawText(this SKCanvas canvas, string text, float x, float y, TextLook look, TextFormat format)
    {
        var markup = Markup.Read(text);
        using var drawing = new TextDrawing(
            new TextLayout(FontBook.Current.Shape(markup.Text, format), format, look.Outline), markup, look);
        canvas.Translate(x, y);
        drawing.Draw(canvas);
        canvas.Translate(-x, -y);
    }
}
