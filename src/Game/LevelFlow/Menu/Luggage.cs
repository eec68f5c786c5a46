namespace Velmora.Game.LevelFlow;

/// <summary>
/// What the Play button takes along, on its upper edge. A choice outlives its level: who looks at nothing but this button sees each
/// chosen booster fly to it from its card, and what the level will spend.
/// </summary>
sealed class Luggage : Node
{
    const float Gap = 8, FlightSeconds = 0.4f;

    readonly LevelPlayBooster[] boosters;
    readonly Node button;
    readonly Tag?[] tags;

    public Luggage(LevelPlayBooster[] boosters, Node button)
    {
        (this.boosters, this.button, tags) = (boosters, button, new Tag?[boosters.Length]);
        foreach (var booster in boosters) booster.Refreshed = () => Refresh(booster);
    }

    /// <summary>The menu opens: what is chosen from before sets off once it can be seen.</summary>
    public void PackAnew(float delay)
    {
        foreach (var i in Enumerable.Range(0, tags.Length))
        {
            Unpack(i);
            if (!boosters[i].IsChosen) continue;
            var wait = delay + i * 0.25f;
            boosters[i].Hop(wait);
            Pack(i, wait);
        }
        Arrange();
    }

    void Refresh(LevelPlayBooster booster)
    {
        var i = Array.IndexOf(boosters, booster);
        if (tags[i] is { } tag && tag.IsSpent == booster.IsSpentNext && booster.IsChosen) return;
        if (tags[i] == null && !booster.IsChosen) return;
        Unpack(i);
        if (booster.IsChosen) Pack(i, delay: 0);
        Arrange();
    }

    void Unpack(int i)
    {
        tags[i]?.Destroy();
        tags[i] = null;
    }

    void Pack(int i, float delay)
    {
        var tag = tags[i] = Add(new Tag(boosters[i]));
        tag.Body.Scale = 0;
        Tween.Delay(delay, () =>
        {
            var body = tag.Body;
            body.Position = tag.FromCanvas(boosters[i].PictureCanvasPosition);
            body.Scale = 1.4f;
            Tween.Sequence(body)
                .Append(body.JumpTo(Vector2.Zero, 90, FlightSeconds)).Join(body.ScaleTo(1, FlightSeconds).SetEase(Ease.InQuad))
                .Call(() =>
                {
                    if (!ActiveInTree) return; // the menu has closed
                    GameManager.Sound.PlayAudio("FPX_Champion_Stage_1");
                    button.KillTweens(complete: true);
                    button.PunchScale(-0.05f, 0.25f, 1);
                })
                .Append(body.PunchScale(0.25f, 0.4f, 2));
        }, tag);
    }

    void Arrange()
    {
        var packed = tags.OfType<Tag>().ToList();
        var x = -(packed.Sum(tag => tag.Width) + Gap * (packed.Count - 1)) / 2;
        foreach (var tag in packed)
        {
            var place = x + tag.Width / 2;
            if (tag.Body.Scale > 0) tag.MoveXTo(place, 0.2f);
            else tag.X = place;
            x += tag.Width + Gap;
        }
    }

    /// <summary>A booster's picture, and that the stock loses one. One without end costs nothing.</summary>
    sealed class Tag : Node
    {
        const float High = 92;

        static readonly TextLook Ink = TextLook.Plain(new(226, 44, 72));

        public Tag(LevelPlayBooster booster)
        {
            IsSpent = booster.IsSpentNext;
            Size = new(IsSpent ? 172 : High, High);
            Body = Add(new Node
            {
                Children =
                [
                    new Card(Width, High) { Radius = High / 2 },
                    new Sprite(booster.Picture, 90, 90) { X = (High - Width) / 2 },
                ],
            });
            if (IsSpent) Body.Add(new RichText(Ink, 64, "-1") { X = 36, Size = new(90, 80) });
        }

        public Node Body { get; }

        public bool IsSpent { get; }
    }
}
