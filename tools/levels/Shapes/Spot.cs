namespace Velmora.Levels;

/// <summary>The place of a tile in half tiles from the upper left, 0 to 14 each way.</summary>
readonly record struct Spot(int X, int Y)
{
    public const int Last = 14, Middle = Last / 2;

    public int Cell => X + 16 * Y;

    public Spot Mirrored => new(Last - X, Y);

    public Spot UpsideDown => new(X, Last - Y);

    public double FromMiddle => Math.Sqrt((X - 7) * (X - 7) + (Y - 7) * (Y - 7));

    public Spot Move(int x, int y) => new(X + x, Y + y);

    public static Spot operator +(Spot a, Spot b) => new(a.X + b.X, a.Y + b.Y);
}
