namespace Velmora.Game.Rewards;

/// <summary>Where the icons of a show stand: up to twelve in centred rows, more on arcs, one below the other.</summary>
public static class RewardLayout
{
    const int OnArc = 5, ArcsAtFullSize = 3;
    const float ArcStep = 270;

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
        if (count > Layouts.Length) return OnTheArcs(index, count);
        var (rowStep, rows) = Layouts[count - 1];
        var row = 0;
        while (index >= rows[row].Count) index -= rows[row++].Count;
        return new(FromMiddle(index, rows[row].Count) * rows[row].Step, -FromMiddle(row, rows.Length) * rowStep);
    }

    /// <summary>How large each of so many icons is.</summary>
    public static float ScaleOf(int count) =>
        count switch { <= 1 => 1, <= 3 => 0.75f, 4 => 0.8f, <= 9 => 0.7f, _ => 0.6f * Squeeze(count) };

    static Vector2 OnTheArcs(int index, int count)
    {
        var arc = index / OnArc;
        var step = FromMiddle(index % OnArc, Math.Min(count - arc * OnArc, OnArc));
        step = MathF.Round(step, MidpointRounding.AwayFromZero); // an even number of icons leaves the middle free
        if (Math.Abs(step) == 1) step *= 1.1f;
        return new(200 * step, 300 * MathF.Cos(0.65f * step) - arc * ArcStep * Squeeze(count));
    }

    /// <summary>Further arcs share the height of the first three.</summary>
    static float Squeeze(int count) => Math.Min(1, ArcsAtFullSize / MathF.Ceiling((float)count / OnArc));

    static float FromMiddle(int index, int count) => index - (count - 1) / 2f;
}
