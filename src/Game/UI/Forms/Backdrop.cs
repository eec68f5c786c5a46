namespace Velmora.Game;

/// <summary>Dims what lies behind a popup and takes the taps that miss it.</summary>
public class Backdrop : Shape, IPressable
{
    public Backdrop()
    {
        Stretch = true;
        Margin = -400; // past the edges, on windows wider than the canvas and while the screen shakes
        Colors = [new(0x1B, 0x0B, 0x3C, 175), new(0x2A, 0x10, 0x58, 180)];
        TakesTaps = true;
    }

    public Action? Clicked { get; set; }

    public void OnClick(Pointer pointer) => Clicked?.Invoke();
}
