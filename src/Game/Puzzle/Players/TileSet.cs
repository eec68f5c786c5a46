using System.Numerics;

namespace Velmora.Game.Puzzle;

/// <summary>A set of a board's places, by their number.</summary>
readonly record struct TileSet(ulong A, ulong B, ulong C, ulong D)
{
    public const int Most = 256;

    public int Count => BitOperations.PopCount(A) + BitOperations.PopCount(B) + BitOperations.PopCount(C) + BitOperations.PopCount(D);

    public bool this[int place] => (Word(place / 64) >> place % 64 & 1) != 0;

    public static TileSet Of(int place)
    {
        var bit = 1UL << place % 64;
        return (place / 64) switch { 0 => new(bit, 0, 0, 0), 1 => new(0, bit, 0, 0), 2 => new(0, 0, bit, 0), _ => new(0, 0, 0, bit) };
    }

    public static TileSet operator |(TileSet a, TileSet b) => new(a.A | b.A, a.B | b.B, a.C | b.C, a.D | b.D);

    public static TileSet operator &(TileSet a, TileSet b) => new(a.A & b.A, a.B & b.B, a.C & b.C, a.D & b.D);

    public static TileSet operator -(TileSet a, TileSet b) => new(a.A & ~b.A, a.B & ~b.B, a.C & ~b.C, a.D & ~b.D);

    /// <summary>From the highest number down: on a board, from the top.</summary>
    public Enumerator GetEnumerator() => new(this);

    ulong Word(int number) => number switch { 0 => A, 1 => B, 2 => C, _ => D };

    public struct Enumerator(TileSet set)
    {
        int word = Most / 64;
        ulong bits;

        public int Current { get; private set; }

        public bool MoveNext()
        {
            while (bits == 0)
            {
                if (word == 0) return false;
                bits = set.Word(--word);
            }
            var bit = BitOperations.Log2(bits);
            bits ^= 1UL << bit;
            Current = word * 64 + bit;
            return true;
        }
    }
}
