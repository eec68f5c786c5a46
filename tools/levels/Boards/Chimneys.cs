namespace Velmora.Levels;

/// <summary>Piles of single tiles on a picture.</summary>
/// <param name="Stride">So many tiles lie straight on each other before a pile steps half a tile aside, or back.</param>
sealed record Chimneys(List<Spot> Feet, int Stride, bool LeanUpright)
{
    public List<Spot> At(int since) => (since - 1) / Stride % 2 == 0 ? Feet : Feet.ConvertAll(Aside);

    /// <summary>Towards the middle of the board, so that both sides stay alike.</summary>
    Spot Aside(Spot foot) => LeanUpright
        ? foot.Move(0, Math.Sign(Spot.Middle - foot.Y))
        : foot.Move(Math.Sign(Spot.Middle - foot.X), 0);
}
