/*
 * Packs up to 256 place numbers into four 64-bit words, so that union, intersection and difference
 * work on whole sets. Sets of one place are built once and serve both Of and the indexer.
 * Enumeration runs from the highest bit down, which Solver needs to tap upper tiles first.
 */
using System.Runtime.Intrinsics;

namespace Velmora.Game.Puzzle;

/// <summary>A set of a board's places, by their number.</summary>
readonly record struct TileSet(Vector256<ulong> Words)
{
    public const int Most = 256;

    const int InWord = 64;

    /// <summary>
    /// Place 130 becomes bit 2 of word 2; a number outside 0 to 255 has no entry and throws.
    /// </summary>
    static readonly TileSet[] Singles = [.. Enumerable.Range(0, Most)
        .Select(place => new TileSet(Vector256<ulong>.Zero.WithElement(place / InWord, 1UL << place % InWord)))];

    public int Count => (int)(ulong.PopCount(Words[0]) + ulong.PopCount(Words[1]) + ulong.PopCount(Words[2]) + ulong.PopCount(Words[3]));

    public bool IsEmpty => Words == Vector256<ulong>.Zero;

    public bool this[int place] => !(this & Of(place)).IsEmpty;

    public static TileSet Of(int place) => Singles[place];

    public static TileSet operator |(TileSet a, TileSet b) => new(a.Words | b.Words);

    public static TileSet operator &(TileSet a, TileSet b) => new(a.Words & b.Words);

    public static TileSet operator -(TileSet a, TileSet b) => new(a.Words & ~b.Words);

    /// <summary>From the highest number down: on a board, from the top.</summary>
    public Enumerator GetEnumerator() => new(this);

    public struct Enumerator(TileSet set)
    {
        /// <summary>
        /// Starts one past the last word, since MoveNext steps down before it reads.
        /// </summary>
        int word = Most / InWord;
        ulong bits;

        public int Current { get; private set; }

        public bool MoveNext()
        {
            while (bits == 0)
            {
                if (word == 0) return false;
                bits = set.Words[--word];
            }
            var bit = BitOperations.Log2(bits);
            bits ^= 1UL << bit;
            Current = word * InWord + bit;
            return true;
        }
    }
}
