namespace Velmora.Game.Map;

/// <summary>
/// The entrances along one side of the map. Those that are shown stand one below the other, and close up when one goes; what sells
/// something hangs in a stall. A crowd moves closer together, on a rail that sets it off from the scene; beyond ten a second lane begins
/// at the top. The others don't spread when one goes before a player's eyes: only the next arrival finds them further apart.
/// </summary>
sealed class EntranceColumn : Node
{
    const float RoomyStep = 220, Step = 194, CrowdedStep = 174, FromEdge = 80, LaneWidth = 156, Gap = 18;
    const int MostAtEase = 6, MostInALane = 10;

    readonly MapButtonForm[] entrances;
    readonly Lane[] lanes;
    readonly int inwards;
    (long Shown, bool IsCrowded) arranged = (-1, false);
    int mostShown;
    float longest;

    public EntranceColumn(IEnumerable<MapButtonForm> entrances, bool isLeft)
    {
        Name = isLeft ? "Left_Root" : "Right_Root";
        Anchor = isLeft ? Anchors.TopLeft : Anchors.TopRight;
        inwards = isLeft ? 1 : -1;
        Children = lanes = [new(), new()];
        this.entrances = [.. entrances];
        foreach (var entrance in this.entrances) Add(entrance).Active = true; // only active ones are found as parts of the screen
    }

    public bool IsCrowded => Math.Max(mostShown, ShownCount) > MostAtEase;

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
    public float ScaleFor(float height) => IsCrowded ? Math.Min(1, height / longest) : 1;

    /// <summary>The player comes to the map: all may stand at ease again.</summary>
    public void Spread() => (arranged, mostShown, longest) = ((-1, false), 0, 0);

    /// <summary>Costs next to nothing while the same entrances are shown.</summary>
    /// <param name="isCrowded">This side of the map is, or the other one: they look alike.</param>
    public void Arrange(bool isCrowded)
    {
        if ((Shown, isCrowded) == arranged) return;
        arranged = (Shown, isCrowded);
        mostShown = Math.Max(mostShown, ShownCount);
        var step = isCrowded ? CrowdedStep : mostShown < MostAtEase ? RoomyStep : Step;
        var shown = entrances.Where(entrance => entrance.Active).ToArray();
        foreach (var (i, lane) in lanes.Index())
        {
            var x = inwards * (FromEdge + i * LaneWidth);
            lane.Arrange(shown.Skip(i * MostInALane).Take(MostInALane), x, step, hasRail: isCrowded);
        }
        longest = Math.Max(longest, lanes.Max(lane => lane.Length));
    }

    sealed class Lane : Node
    {
        readonly Shape upperRail = Rail(), lowerRail = Rail();
        readonly EntranceStall stall = new() { Pivot = Anchors.Top };

        public Lane() => Children = [upperRail, stall, lowerRail];

        public float Length { get; private set; }

        public void Arrange(IEnumerable<MapButtonForm> entrances, float x, float step, bool hasRail)
        {
            Length = 0;
            MapButtonForm[] upper = [.. entrances.TakeWhile(entrance => !entrance.IsSale)], sales = [.. entrances.Where(entrance => entrance.IsSale)];
            Show(upperRail, upper, hasRail);
            Show(stall, sales, true, EntranceStall.AwningHeight);
            Show(lowerRail, [.. entrances.Skip(upper.Length + sales.Length)], hasRail);

            void Show(Node frame, MapButtonForm[] entrances, bool hasFrame, float head = 0)
            {
                frame.Active = hasFrame && entrances.Length > 0;
                if (entrances.Length == 0) return;
                const float own = MapButtonForm.Top - MapButtonForm.Bottom;
                if (Length > 0) Length += step - own + Gap;
                (frame.Position, frame.Size) = (new(x, -Length), new(LaneWidth - 8, head + (entrances.Length - 1) * step + own));
                foreach (var (i, entrance) in entrances.Index()) entrance.Position = new(x, -Length - head - MapButtonForm.Top - i * step);
                Length += frame.Height;
            }
        }

        static Shape Rail() => new(LaneWidth - 8, CrowdedStep, SKColors.White.WithAlpha(90)) { Pivot = Anchors.Top, Radius = 46 };
    }
}
