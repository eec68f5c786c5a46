/*
 * Draws four corner marks around a place, hidden until Show moves them there with a short pop in
 * scale.
 */
using static Velmora.Game.Art.Outlines;

namespace Velmora.Game.Merge;

/// <summary>Four corners around the chosen thing.</summary>
sealed class SelectedBox : KitPart
{
    public SelectedBox(float side) => (Size, Active) = (new(side), false);

    public void Show(Vector2 place)
    {
        // Showing the same place again doesn't restart the pop.
        if (Active && Position == place) return;
        this.KillTweens();
        (Active, Position, Scale) = (true, place, 0.8f);
        Tween.Sequence(this).Append(this.ScaleTo(1.05f, 0.15f)).Append(this.ScaleTo(1, 0.15f));
    }

    protected override void Paint(SKCanvas canvas)
    {
        canvas.Scale(Width / Prop.Side);
        using var corner = Svg("M-83-46V-63Q-83-83-63-83H-46");
        for (var i = 0; i < 4; i++)
        {
            // White goes first and wider, so a rim of (16 - 10) / 2 = 3 shows on either side of
            // the pink.
            canvas.ShapeLine(corner, 16, Palette.White);
            canvas.ShapeLine(corner, 10, Skin.Pink.Bottom);
            canvas.RotateDegrees(90);
        }
    }
}
