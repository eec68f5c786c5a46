namespace Velmora.Game.Map;

/// <summary>
/// The entrances along one side of the map. Those that are shown stand one below the other, and close up when one goes; what sells
/// something hangs below the games, in a stall. A crowd moves closer together, on a rail that sets it off from the scene; beyond ten
/// a second lane begins at the top.
/// </summary>
sealed class EntranceColumn : Node
{
    const float RoomyStep = 220, Step = 190, CrowdedStep = 168, FromEdge = 80, LaneWidth = 156, StallGap = 14;
    const int MostAtEase = 6, MostInALane = 10;

    readonly MapButtonForm[] entrances;
    readonly Lane[] lanes;
    readonly int inwards;
    (long Shown, bool IsCrowded) arranged = (-1, false);

    public EntranceColumn(IEnumerable<MapButtonForm> entrances, bool isLeft)
    {
        Name = isLeft ? "Left_Root" : "Right_Root";
        Anchor = isLeft ? Anchors.TopLeft : Anchors.TopRight;
        inwards = isLeft ? 1 : -1;
        Children = lanes = [new(), new()];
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

    /// <summary>The scale at which the column fits into so much height. It has been arranged.</summary>
    public float ScaleFor(float height) => IsCrowded ? Math.Min(1, height / lanes.Max(lane => lane.Length)) : 1;

    /// <summary>Costs next to nothing while the same entrances are shown.</summary>
    /// <param name="isCrowded">This side of the map is, or the other one: they look alike.</param>
    public void Arrange(bool isCrowded)
    {
        if ((Shown, isCrowded) == arranged) return;
        arranged = (Shown, isCrowded);
        var step = isCrowded ? CrowdedStep : ShownCount < MostAtEase ? RoomyStep : Step;
        var shown = entrances.Where(entrance => entrance.Active).ToArray();
        foreach (var (i, lane) in lanes.Index())
        {
            var x = inwards * (FromEdge + i * LaneWidth);
            lane.Arrange(shown.Skip(i * MostInALane).Take(MostInALane), x, step, hasRail: isCrowded);
        }
    }

    sealed class Lane : Node
    {
        readonly Shape rail = new(LaneWidth - 8, CrowdedStep, SKColors.White.WithAlpha(90)) { Pivot = Anchors.Top, Radius = 46 };
        readonly EntranceStall stall = new() { Pivot = Anchors.Top };

        public Lane() => Children = [rail, stall];

        public float Length { get; private set; }

        public void Arrange(IEnumerable<MapButtonForm> entrances, float x, float step, bool hasRail)
        {
            var (games, sales) = (entrances.Where(entrance => !entrance.IsSale).ToArray(), entrances.Where(entrance => entrance.IsSale).ToArray());
            (rail.Active, rail.Position, rail.Height) = (hasRail && games.Length > 0, new(x, -4), games.Length * step + 8);
            Length = Line(games, 0);
            stall.Active = sales.Length > 0;
            if (!stall.Active) return;

            if (games.Length > 0) Length += StallGap;
            (stall.Position, stall.Size) = (new(x, -Length), new(LaneWidth - 8, EntranceStall.AwningHeight + sales.Length * step));
            Length = Line(sales, Length + EntranceStall.AwningHeight);

            float Line(MapButtonForm[] entrances, float from)
            {
                foreach (var (i, entrance) in entrances.Index()) entrance.Position = new(x, -from - CrowdedStep / 2 - i * step);
                return from + entrances.Length * step;
            }
        }
    }
}
