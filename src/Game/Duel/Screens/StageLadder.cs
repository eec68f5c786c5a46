namespace Velmora.Game.Duel;

/// <summary>The four stages as pit stops along a road, each with its prize. A little kart stands at the player's.</summary>
sealed class StageLadder : Node
{
    const float Pitch = 236, RoadY = -62, SecondsAStage = 0.33f, Pause = 0.4f;

    readonly Sprite[] pits;
    readonly Sprite marker;
    readonly RichTextLocalize canGetCoinNumText;

    public StageLadder() => Children =
    [
        new Plaque(1020, 400) { Radius = 60 },
        new Node
        {
            KeepsSides = true,
            Children =
            [
                .. pits = [.. Enumerable.Range(1, PkGameModelData.LastStage).Select(Pit)],
                new Sprite("Duel[Road]") { Y = RoadY },
                marker = new Sprite("Duel[KartBlue]", 150, 78),
            ],
        },
        canGetCoinNumText = new RichTextLocalize("Pk.Prize", TextLooks.Gold, 50) { Y = -138, Size = new(900, 66) },
    ];

    /// <summary>The kart hops from stage to stage.</summary>
    public void Show(int from, int to, Action done)
    {
        this.KillTweens();
        (from, to) = (Math.Clamp(from, 1, pits.Length), Math.Clamp(to, 1, pits.Length));
        marker.Position = PlaceOf(from);
        Light(from);
        var way = Tween.Sequence(this).Interval(Pause);
        for (var stage = from; stage != to;)
        {
            var next = stage += Math.Sign(to - from);
            way.Append(marker.JumpTo(PlaceOf(next), 96, SecondsAStage)).Call(() => Light(next));
        }
        way.OnComplete(done);
    }

    static Vector2 PlaceOf(int stage) => new((stage - 2.5f) * Pitch, RoadY + 14);

    static Sprite Pit(int stage) => new("Duel[Pit]")
    {
        Position = new(PlaceOf(stage).X, 72),
        Children =
        [
            new Sprite("TotalItemAtlas[Coin]", 62, 62) { Y = -10 },
            new RichText(TextLooks.Gold, 46, $"{PkGameModel.PrizeOf(stage)}") { Y = -54 },
        ],
    };

    void Light(int stage)
    {
        foreach (var (i, pit) in pits.Index()) pit.Key = i + 1 == stage ? "Duel[PitLit]" : "Duel[Pit]";
        canGetCoinNumText.SetParameterValue("0", $"{PkGameModel.PrizeOf(stage)}");
    }
}
