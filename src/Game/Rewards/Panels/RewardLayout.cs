namespace Velmora.Game.Rewards;

/// <summary>Where the icons of a show stand: up to twelve in centred rows, more on an arc over a wave.</summary>
public static class RewardLayout
{
    const int OnArc = 5;

    /// <summary>By the number of icons: the distance between rows, and each row's icons with the distance between them.</summary>
    static readonly (float RowStep, (int Count, float Step)[] Rows)[] Layouts =
    [
        (0, [(1, 0)]),
        (0, [(2, 340)]),
        (0, [(3, 310)]),
        (360, [(2, 360), (2, 360)]),
        (300, [(3, 310), (2, 320)]),
        (300, [(3, 310), (3, 310)]),
        (270, [(2, 320), (3, 310), (2, 320)]),
        (270, [(3, 300), (3, 300), (2, 340)]),
        (270, [(3, 300), (3, 300), (3, 300)]),
        (260, [(3, 270), (4, 260), (3, 270)]),
        (260, [(3, 270), (4, 260), (4, 260)]),
        (260, [(4, 260), (4, 260), (4, 260)]),
    ];

    public static Vector2 PlaceOf(int index, int count)
    {
        if (count > Layouts.Length) return index < OnArc ? OnTheArc(index) : OnTheWave(index - OnArc, count - OnArc);
        var (rowStep, rows) = Layouts[count - 1];
        var row = 0;
        while (index >= rows[row].Count) index -= rows[row++].Count;
        return new(FromMiddle(index, rows[row].Count) * rows[row].Step, -FromMiddle(row, rows.Length) * rowStep);
    }

    static Vector2 OnTheArc(int index)
    {
        var step = FromMiddle(index, OnArc);
        if (Math.Abs(step) == 1) step *= 1.1f;
        return new(200 * step, 300 * MathF.Cos(0.65f * step));
    }

    /// <summary>The wave closes up where it would leave the screen.</summary>
    static Vector2 OnTheWave(int index, int count)
    {
        const float Widest = 900;
        var step = FromMiddle(index, count);
        var spacing = Math.Min(count % 2 == 1 ? 180 : 210, Widest / (count - 1));
        return new(spacing * step, -260 + 200 * MathF.Cos(step));
    }

    static float FromMiddle(int index, int count) => index - (count - 1) / 2f;
}
