namespace Velmora.Game.Map;

/// <summary>
/// The entrances along one side of the map. Those that are shown stand one below the other, and close up when one goes.
/// A crowd moves closer together, on a rail that sets it off from the scene; beyond ten a second lane begins at the top.
/// </summary>
sealed class EntranceColumn : Node
{
    const float RoomyStep = 220, Step = 190, CrowdedStep = 168, FromEdge = 80, LaneWidth = 156;
    const int MostAtEase = 6, MostInALane = 10;

    readonly MapButtonForm[] entrances;
    readonly Shape[] rails;
    readonly int inwards;
    (long Shown, bool IsCrowded) arranged = (-1, false);

    public EntranceColumn(IEnumerable<MapButtonForm> entrances, bool isLeft)
    {
        Name = isLeft ? "Left_Root" : "Right_Root";
        Anchor = isLeft ? Anchors.TopLeft : Anchors.TopRight;
        inwards = isLeft ? 1 : -1;
        Children = rails = [Rail(lane: 0), Rail(lane: 1)];
        this.entrances = [.. entrances];
        foreach (var entrance in this.entrances) Add(entrance).Active = true; // only active ones are found as parts of the screen
    }

    public bool IsCrowded => ShownCount > MostAtEase;

    int ShownCount => (int)long.PopCount(Shown);

    /// <summary>A bit for each entrance.</summary>
    long Shown
    {
        get
        {
            long shown = 0;
            foreach (var entrance in entrances) shown = shown << 1 | (entrance.Active ? 1L : 0);
            return shown;
        }
    }

    /// <summary>The scale at which the column fits into so much height.</summary>
    public float ScaleFor(float height) => IsCrowded ? Math.Min(1, height / (Math.Min(ShownCount, MostInALane) * CrowdedStep)) : 1;

    /// <summary>Costs next to nothing while the same entrances are shown.</summary>
    /// <param name="isCrowded">This side of the map is, or the other one: they look alike.</param>
    public void Arrange(bool isCrowded)
    {
        if ((Shown, isCrowded) == arranged) return;
        arranged = (Shown, isCrowded);
        var step = isCrowded ? CrowdedStep : ShownCount < MostAtEase ? RoomyStep : Step;
        foreach (var (i, entrance) in entrances.Where(entrance => entrance.Active).Index())
            entrance.Position = new(MiddleOf(lane: i / MostInALane), -CrowdedStep / 2 - i % MostInALane * step);
        foreach (var (lane, rail) in rails.Index())
        {
            var count = Math.Clamp(ShownCount - lane * MostInALane, 0, MostInALane);
            (rail.Active, rail.Height) = (isCrowded && count > 0, count * CrowdedStep + 8);
        }
    }

    float MiddleOf(int lane) => inwards * (FromEdge + lane * LaneWidth);

    Shape Rail(int lane) => new(LaneWidth - 8, CrowdedStep, SKColors.White.WithAlpha(90))
    {
        Pivot = Anchors.Top, Position = new(MiddleOf(lane), -4), Radius = 46, Active = false,
    };
}
