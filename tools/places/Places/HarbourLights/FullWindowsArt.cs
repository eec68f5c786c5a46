using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A tall town house with somebody behind each window, 236 wide and 410 high; (0, 0) is its doorstep.</summary>
static class FullWindowsArt
{
    const int Columns = 4, Floors = 5;

    static readonly Cast.Bust[] Tenants = [.. Cast.Diners.Values];

    public static void FullWindows(this SKCanvas canvas, bool isEmpty)
    {
        canvas.Across("M-106 0V-336H106V0Z", "FFC6A0 F4787E B0447E 6C2F74");
        canvas.Across("M-118-330Q-104-392-66-400H66Q104-392 118-330Z", "8CF0DC 2FA6A8 24588C");
        canvas.Box(new(-118, -340, 118, -322), 8, Colors("FFF4DC D898A8"));
        canvas.Box(new(-112, -78, 112, -66), 6, Colors("FFF4DC D898A8"));
        for (var i = 0; i < Columns * Floors; i++)
            Window(canvas, (i % Columns - 1.5f) * 50, -300 + i / Columns * 50, i, isEmpty);
        foreach (var x in new[] { -44, 44 }) Window(canvas, x, -360, x > 0 ? 9 : 3, isEmpty);
        Door(canvas, isEmpty);
    }

    static void Window(SKCanvas canvas, float x, float y, int number, bool isEmpty)
    {
        using var place = canvas.At(x, y);
        using var pane = Svg("M-15 17V-8Q-15-21 0-21Q15-21 15-8V17Z");
        if (!isEmpty) canvas.Glow(0, 0, 34, Hex("FFC850", 150));
        canvas.ShapeLine(pane, 6, Hex("FFF0DC"));
        canvas.Shape(pane, isEmpty ? Colors("5E4A88 3A2860") : number % 3 == 0 ? Colors("FFF8C8 FFAE58") : Colors("FFFDE0 FFD45A"));
        if (isEmpty && number == 9) canvas.Eyes(0, 2, 6);
        if (isEmpty && number == 4) canvas.Thing("spider-web", 0, 0, 34);
        using (canvas.Inside(pane))
            if (!isEmpty) canvas.Portrait(Tenants[number * 7 % Tenants.Length], 34);
        canvas.Box(Around(0, 20, 40, 7), 3, Colors("FFF4DC C888A0"));
    }

    static void Door(SKCanvas canvas, bool isEmpty)
    {
        using var door = Svg("M-22 0V-36Q-22-58 0-58Q22-58 22-36V0Z");
        canvas.ShapeLine(door, 9, Hex("FFF0DC"));
        canvas.Shape(door, Hex("3CC0B4"), Hex("1F6A90"));
        foreach (var side in new[] { -66, 66 })
        {
            canvas.Box(Around(side, -26, 58, 40), 5, isEmpty ? Colors("5E4A88 3A2860") : Colors("FFFDE0 FFC24A"));
            canvas.Awning(side - 36, side + 36, -62, 22, Hex("FFB43C"));
        }
    }
}
