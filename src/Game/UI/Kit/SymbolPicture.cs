/*
 * Paints one sign around its own middle, as large as the part is wide, in the colours of a given
 * skin.
 */
namespace Velmora.Game.UI;

/// <summary>A white sign in the rim colour of the button it lies on.</summary>
public sealed class SymbolPicture : KitPart
{
    readonly Symbol symbol;
    readonly Skin skin;

    public SymbolPicture(Symbol symbol, Skin skin, float size)
    {
        (this.symbol, this.skin) = (symbol, skin);
        Size = new(size, size);
    }

    protected override bool PointsAside => symbol == Symbol.Next || symbol == Symbol.Back || symbol == Symbol.Undo;

    /// <summary>
    /// Both values are fixed at construction, so nothing here has to ask for a repaint.
    /// </summary>
    protected override object LookKey => (symbol, skin);

    protected override void Paint(SKCanvas canvas)
    {
        // The gear has a drawing call of its own and doesn't go through Symbol.
        if (symbol == Symbol.Gear) canvas.Gear(0, 0, Width, skin);
        else canvas.Symbol(symbol, 0, 0, Width, skin);
    }
}
