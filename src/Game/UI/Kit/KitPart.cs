namespace Velmora.Game.UI;

/// <summary>A part of the game's look: painted once for its size and state, with room around its box for shadow and glow.</summary>
public abstract class KitPart : Painted
{
    protected virtual float Reach => 26;

    protected override SKRect PaintArea
    {
        get
        {
            var area = Box;
            area.Inflate(Reach, Reach);
            return area;
        }
    }

    protected SKRect Box => new(-Width / 2, -Height / 2, Width / 2, Height / 2);

    /// <summary>Takes over a new state and draws it.</summary>
    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Repaint();
        Arrange();
    }

    /// <summary>Places the parts inside; runs when the size or the state changes.</summary>
    protected virtual void Arrange() { }

    protected override void OnResized()
    {
        base.OnResized();
        Arrange();
    }
}
