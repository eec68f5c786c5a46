namespace Velmora.Game.Art;

/// <summary>An area of the story map: the land as one picture, "Area3_Land", and the pieces on it, back to front.</summary>
public sealed class AreaPlan
{
    public const int Count = 47;

    static readonly Lazy<AreaPlan>[] Plans = [.. Enumerable.Range(0, Count).Select(i => new Lazy<AreaPlan>(() => new(StoryAreas.All[i])))];

    readonly StoryArea area;

    AreaPlan(StoryArea area)
    {
        this.area = area;
        Pieces = new AreaPlanner(area).Plan();
        foreach (var piece in Pieces) piece.Register();
    }

    /// <summary>Areas count from 1. The pieces have their pictures from then on.</summary>
    public static AreaPlan Of(int areaId) => Plans[Math.Clamp(areaId, 1, Count) - 1].Value;

    /// <summary>From the farthest to the nearest.</summary>
    public IReadOnlyList<AreaPiece> Pieces { get; }

    /// <summary>As high as the tallest window.</summary>
    public string LandKey => $"Area{area.Number}_Land";

    internal SceneFamily Landscape => area.Family;

    internal void DrawLand(SKCanvas canvas) => AreaLand.Draw(canvas, area);
}
