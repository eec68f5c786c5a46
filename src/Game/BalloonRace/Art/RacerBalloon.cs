namespace Velmora.Game.BalloonRace;

/// <summary>A hot-air balloon that sways, with a face in its basket. Its origin is the basket's floor.</summary>
sealed class RacerBalloon : Node
{
    const float MiddleY = 158;

    readonly Node body;
    readonly int lane;

    public RacerBalloon(int lane, string portrait)
    {
        this.lane = lane;
        body = Add(new Node
        {
            Y = MiddleY,
            Children =
            [
                new Sprite(BalloonArt.Whole(lane)), new Sprite(portrait, 92, 92) { Y = -86 }, new Sprite("BalloonRise[Basket]"),
            ],
        });
    }

    /// <summary>The player's own, in the gold ring.</summary>
    public static RacerBalloon OfPlayer() =>
        new(BalloonArt.PlayersLane, PortraitPainters.Key(GameManager.PlayerData.HeadPortrait, isSelf: true));

    public static string PortraitOf(BalloonRisePlayerBase racer) => PortraitPainters.Key(racer.Avatar, racer.IsSelf);

    /// <summary>Rides on the envelope.</summary>
    public T Carry<T>(T node) where T : Node => body.Add(node);

    protected override void OnUpdate() => body.Y = MiddleY + 6 * MathF.Sin((float)Stage.Current.Clock.Time * 1.7f + lane * 1.3f);
}
