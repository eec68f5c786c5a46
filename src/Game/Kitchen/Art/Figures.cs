namespace Velmora.Game.Kitchen;

/// <summary>
/// Who stands at the counter, with the origin on its edge: townspeople in the diner, animals with a napkin round the neck at the
/// harvest table. Each waits ("idle"), stamps ("angry"), hops ("happy") and droops ("unhappy").
/// </summary>
public sealed class CustomerFigure : Puppet
{
    public CustomerFigure(KitchenKind kind, int look)
    {
        Add(new Node
        {
            Name = "Body",
            Children =
            [
                new Sprite($"People[{kind.Name}{look}]", 300, 300) { Y = 118 },
                new Sprite("Things[red-heart]", 76, 76) { Name = "Heart", Position = new(120, 170), Alpha = 0 },
                new Sprite("Things[anger-symbol]", 76, 76) { Name = "Anger", Position = new(105, 215), Alpha = 0 },
            ],
        });
        var breath = 2 + look * 0.11f; // no two breathe together
        Motions = new Dictionary<string, Motion>
        {
            ["idle"] = Clip(
                breath, squash: [(0, 1), (breath / 2, 1.025f), (breath, 1)], turn: [(0, -1.5f), (breath / 2, 1.5f), (breath, -1.5f)]),
            ["happy"] = Clip(0.8f, squash: [(0, 1), (0.1f, 1.12f), (0.25f, 0.93f), (0.42f, 1.1f), (0.56f, 0.96f), (0.8f, 1)],
                rise: [(0.1f, 0), (0.26f, 26), (0.42f, 0), (0.56f, 18), (0.7f, 0)], shown: "Heart"),
            ["angry"] = Clip(1, turn: [(0, 0), (0.15f, 8), (0.3f, -8), (0.45f, 8), (0.6f, -8), (0.8f, 0)],
                rise: [(0, 0), (0.08f, 12), (0.15f, -8), (0.23f, 12), (0.3f, -8), (0.38f, 12), (0.45f, -8), (0.8f, 0)], shown: "Anger"),
            ["unhappy"] = Clip(0.8f, squash: [(0, 1), (0.8f, 1.06f)], turn: [(0, 0), (0.8f, 9)], rise: [(0, 0), (0.8f, -30)]),
        };
    }

    public void Rest() => Play("idle", loop: true);

    public void Hop() => Play("happy", onComplete: Rest);

    public void Stamp() => Play("angry", onComplete: Rest);

    public void Droop() => Play("unhappy");

    /// <summary>Every clip sets every track, so that none inherits a pose from the one it interrupts.</summary>
    static Motion Clip(
        float seconds, (float, float)[]? squash = null, (float, float)[]? turn = null, (float, float)[]? rise = null, string shown = "")
    {
        var motion = new Motion(seconds).Squash("Body", squash ?? [(0, 1)]).Turn("Body", turn ?? [(0, 0)]).MoveY("Body", rise ?? [(0, 0)]);
        foreach (var mark in (string[])["Heart", "Anger"])
            motion.Fade(mark, mark == shown ? [(0, 0), (0.15f, 1), (seconds - 0.2f, 1), (seconds, 0)] : [(0, 0)]);
        return motion;
    }
}

/// <summary>The cook of a kitchen, from the chest up, with the origin at his foot. A pose is struck once and then held.</summary>
public sealed class HostFigure : Puppet
{
    static readonly string[] Marks = ["good", "worry"];

    public HostFigure(KitchenKind kind)
    {
        Add(new Node
        {
            Name = "Body",
            Children =
            [
                new Sprite(kind.Host, 480, 480) { Y = 200 },
                new Sprite("Things[sparkles]", 110, 110) { Name = "good", Position = new(-150, 330), Alpha = 0 },
                new Sprite("Things[sweat-droplets]", 110, 110) { Name = "worry", Position = new(125, 300), Alpha = 0 },
            ],
        });
        Motions = new Dictionary<string, Motion>
        {
            ["idle"] = Hold("", 0), ["help"] = Strike("", -4), ["help_idle"] = Hold("", -4), ["good"] = Strike("good", 3),
            ["good_idle"] = Hold("good", 3), ["worry"] = Strike("worry", 7), ["worry_idle"] = Hold("worry", 7),
        };
    }

    public void Pose(string pose)
    {
        if (pose == "idle") Play(pose, loop: true);
        else Play(pose, onComplete: () => Play(pose + "_idle", loop: true));
    }

    /// <param name="mark">What shows beside him, if anything.</param>
    static Motion Strike(string mark, float lean)
    {
        var motion = new Motion(0.5f)
            .Squash("Body", (0, 1), (0.12f, 1.08f), (0.3f, 0.96f), (0.5f, 1)).Turn("Body", (0, 0), (0.3f, lean));
        return Showing(mark, mark == "" ? motion : motion.Grow(mark, (0, 0), (0.3f, 1.25f), (0.5f, 1)));
    }

    static Motion Hold(string mark, float lean)
    {
        var motion = new Motion(2.4f)
            .Squash("Body", (0, 1), (1.2f, 1.02f), (2.4f, 1))
            .Turn("Body", (0, lean), (1.2f, lean + 1.5f), (2.4f, lean));
        return Showing(mark, mark == "" ? motion : motion.Turn(mark, (0, 0), (0.3f, 14), (0.6f, -6), (0.9f, 14), (1.3f, 0)));
    }

    static Motion Showing(string mark, Motion motion) =>
        Marks.Aggregate(motion, (sum, other) => sum.Fade(other, (0, other == mark ? 1 : 0)));
}
