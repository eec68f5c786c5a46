/*
 * Builds the thief from three pictures under one node and defines his motions as keys of second
 * and value. Motions find the pictures by node name, so both sides use the same constants.
 * PlayOnce falls back to idle. Sneezing adds the same sneezes to "hit" and "out", and their events
 * set the pace at which MergeThiefBoard shows the hits.
 */
namespace Velmora.Game.Merge;

/// <summary>Jasper with his sack. "hit" and "out" report each of three sneezes; "in" reports his chuckle.</summary>
sealed class ThiefFigure : Puppet
{
    public const string Sneeze = "hit", Chuckle = "heihei";

    /// <summary>From one sneeze to the next.</summary>
    public const float Beat = 0.32f;

    const string Whole = "Whole", Jasper = "Jasper", Sack = "Sack", Balloons = "Balloons";
    /// <summary>
    /// SneezesEnd is 3 * 0.32 + 0.1 = 1.06 seconds. Its 3 must match ThiefBattle.HitsInBouquet, or
    /// the return to rest would no longer follow the last sneeze.
    /// </summary>
    const float Away = 1150, SneezesEnd = 3 * Beat + 0.1f;

    public ThiefFigure(MergeLook look)
    {
        KeepsSides = true;
        Children =
        [
            new Node
            {
                Name = Whole,
                Children =
                [
                    new Sprite(look.Picture("Lift")) { Name = Balloons, Position = new(190, -30), Pivot = Anchors.Bottom },
                    new Sprite(look.Picture("Sack")) { Name = Sack, Position = new(150, -150), Pivot = Anchors.Bottom },
                    new Sprite("People[Thief]", 320, 320) { Name = Jasper, Position = new(-20, -160), Pivot = Anchors.Bottom },
                ],
            },
        ];
        // At 1.4 seconds in "out" the balloons are full and he begins to lift;
        // MergeThiefBoard.Suffer waits the same 1.4 before he speaks, so change them together.
        Motions = new Dictionary<string, Motion>
        {
            ["idle"] = Standing(2.4f).Squash(Jasper, (0, 1), (1.2f, 1.03f), (2.4f, 1)).Turn(Sack, (0, 0), (1.2f, -3), (2.4f, 0)),
            ["in"] = new Motion(1.7f).MoveY(Whole, (0, Away), (1, -14), (1.2f, 0)).Turn(Whole, (0, 12), (0.5f, -8), (1.1f, 0))
                .Fade(Balloons, (1, 1), (1.5f, 0)).MoveY(Balloons, (1, 0), (1.7f, 300)).Event(1.2f, Chuckle),
            ["joke"] = Standing(1.2f).Turn(Jasper, (0, 0), (0.2f, 10), (0.45f, -10), (0.7f, 10), (0.95f, -8), (1.2f, 0))
                .MoveY(Jasper, (0, 0), (0.2f, 26), (0.45f, 0), (0.7f, 26), (1.2f, 0)),
            ["hit"] = Sneezing(Standing(SneezesEnd)),
            ["out"] = Sneezing(new Motion(3.4f)).Fade(Balloons, (0, 0), (SneezesEnd, 0), (SneezesEnd + 0.1f, 1))
                .Grow(Balloons, (SneezesEnd, 0.2f), (1.4f, 1)).MoveY(Whole, (0, 0), (1.4f, 0), (2.3f, 60), (3.4f, Away))
                .Turn(Whole, (0, 0), (1.4f, 0), (1.9f, -10), (2.5f, 9), (3.2f, -6)),
        };
    }

    public void PlayOnce(string motion) => Play(motion, onComplete: () => Play("idle", loop: true));

    /// <summary>
    /// Keeps the balloons invisible for the whole motion, since they belong to his coming and
    /// going.
    /// </summary>
    static Motion Standing(float seconds) => new Motion(seconds).Fade(Balloons, (0, 0), (seconds, 0));

    /// <summary>Three times: he leans back, and bursts forward.</summary>
    static Motion Sneezing(Motion motion)
    {
        for (var i = 0; i < ThiefBattle.HitsInBouquet; i++) motion.Event((i + 0.5f) * Beat, Sneeze);
        return motion.Turn(Jasper, Keys(0, -12, 16)).Squash(Jasper, Keys(1, 0.9f, 1.14f)).Turn(Sack, Keys(0, 6, -20));

        // The first lean back is at 0.112 seconds and the burst at 0.224, with the others 0.32
        // apart; the sneeze's event at 0.16 falls between the two.
        static (float, float)[] Keys(float rest, float back, float forth) =>
        [
            (0, rest),
            .. Enumerable.Range(0, ThiefBattle.HitsInBouquet)
                .SelectMany(i => new[] { ((i + 0.35f) * Beat, back), ((i + 0.7f) * Beat, forth) }),
            (SneezesEnd, rest),
        ];
    }
}
