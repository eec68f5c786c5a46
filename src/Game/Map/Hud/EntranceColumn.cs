namespace Velmora.Game.Map;

/// <summary>The entrances along one side of the map. Those that are shown stand one below the other, and close up when one goes.</summary>
sealed class EntranceColumn : Node
{
    const float Step = 190, RoomyStep = 220, FromEdge = 80;
    const int MostAtFullSize = 6;

    readonly MapButtonForm[] entrances;
    readonly int inwards;
    long arranged = -1;

    public EntranceColumn(IEnumerable<MapButtonForm> entrances, bool isLeft)
    {
        Name = isLeft ? "Left_Root" : "Right_Root";
        Anchor = isLeft ? Anchors.TopLeft : Anchors.TopRight;
        inwards = isLeft ? 1 : -1;
        this.entrances = [.. entrances];
        foreach (var entrance in this.entrances) Add(entrance).Active = true; // only active ones are found as parts of the screen
    }

    public int ShownCount { get; private set; }

    /// <summary>The scale at which the column fits into so much height.</summary>
    public float ScaleFor(float height) => ShownCount <= MostAtFullSize ? 1 : Math.Min(1, height / (ShownCount * Step));

    /// <summary>Costs next to nothing while the same entrances are shown.</summary>
    public void Arrange()
    {
        long shown = 0;
        for (var i = 0; i < entrances.Length; i++) shown = shown << 1 | (entrances[i].Active ? 1L : 0);
        if (shown == arranged) return;
        (arranged, ShownCount) = (shown, (int)long.PopCount(shown));
        var step = ShownCount < MostAtFullSize ? RoomyStep : Step;
        foreach (var (i, entrance) in entrances.Where(entrance => entrance.Active).Index())
            entrance.Position = new(inwards * FromEdge, -Step / 2 - i * step);
    }
}
