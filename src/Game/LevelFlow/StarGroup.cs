namespace Velmora.Game.LevelFlow;

/// <summary>The one, two or three stars of a level, standing together.</summary>
sealed class StarGroup : Node
{
    public StarGroup(int count)
    {
        Stars = count switch
        {
            1 => [Star(0, 10, 470, 0)],
            2 => [Star(-165, 0, 400, 12), Star(165, 0, 400, -12)],
            _ => [Star(0, 40, 430, 0), Star(-270, -60, 300, 20), Star(270, -60, 300, -20)],
        };
        foreach (var star in Stars) Add(star, index: 0);
    }

    /// <summary>The foremost first.</summary>
    public IReadOnlyList<Sprite> Stars { get; }

    static Sprite Star(float x, float y, float size, float turn) =>
        new("TotalItemAtlas[Star]", size, size) { Position = new(x, y), Rotation = turn };
}
