/*
 * Covers the small helpers of the game: data nodes, EngineUtility, Reward, OrderDictionary,
 * CollectionHelper and behaviour trees. The fixed clock makes the weekday cases repeatable, and
 * the StageDriver supplies the frames and the error log. The tree tests use two local actions:
 * Errand counts its runs inside a tree that the component updates, while Job records letters under
 * a node that the test evaluates and ticks by hand.
 */
namespace Velmora.Tests;

public sealed class HelperTests : IDisposable
{
    readonly StageDriver driver = new(new StageOptions { Now = new DateTime(2026, 5, 6, 10, 0, 0), Data = "" }); // a Wednesday

    public void Dispose() => driver.Dispose();

    [Fact]
    public void DataNodesAreReadByPath()
    {
        var data = GameManager.DataNode;
        data.SetData("Kitchen.Hats", 3);
        // Dot, slash and backslash all separate names, and leading or doubled separators are
        // skipped, so both spellings reach the same node.
        Assert.Equal((3, 3), (data.GetData("Kitchen/Hats", 0), data.GetData("\\Kitchen..Hats", 0)));
        // Kitchen exists as the parent of Hats but has no value of its own, so the caller's
        // default comes back.
        Assert.Equal(7, data.GetData("Kitchen", 7));
        // Removing a node takes its children with it.
        data.RemoveNode("Kitchen");
        Assert.Equal(0, data.GetData("Kitchen.Hats", 0));
        Assert.False(data.HasData("Kitchen"));
    }

    [Theory]
    [InlineData(999, "Coin1")]
    [InlineData(1000, "Coin3")]
    public void ManyCoinsLookLikeMore(int count, string key) =>
        Assert.Equal(key, EngineUtility.GetRewardSpriteKey(TotalItemData.Coin, count));

    /// <summary>
    /// Counting starts on Wednesday 6 May at 10:00. The answer is the midnight that closes the
    /// nearest listed day, and today counts: Wednesday gives the 7th at 0:00, Friday or Sunday
    /// gives the end of Friday, the 9th at 0:00.
    /// </summary>
    [Theory]
    [InlineData(7, DayOfWeek.Wednesday)]
    [InlineData(9, DayOfWeek.Friday, DayOfWeek.Sunday)]
    [InlineData(11, DayOfWeek.Sunday)]
    [InlineData(12, DayOfWeek.Monday, DayOfWeek.Tuesday)]
    public void TheNearestWeekdayEndsAtItsMidnight(int day, params DayOfWeek[] days) =>
        Assert.Equal(new DateTime(2026, 5, day), EngineUtility.GetTargetDateEndTime(days));

    [Fact]
    public void ARowIsCentred()
    {
        // Four places at a distance of 2 lie at -3, -1, 1 and 3 from the centre 10. A count of
        // zero gives the centre itself, not an empty list.
        var places = EngineUtility.GetAveragePosition(new(10, 0), new(2, 0), 4);
        Assert.Equal([7, 9, 11, 13], places.Select(p => p.X));
        Assert.Equal([new(10, 0)], EngineUtility.GetAveragePosition(new(10, 0), new(2, 0), 0));
    }

    [Fact]
    public void AListShowsExactlyItsRows()
    {
        var list = new Node();
        List<int> bound = [];
        // The first call builds three rows. The second needs two, so it reuses them, switches the
        // third off without removing it, and binds rows 0 and 1.
        EngineUtility.AddChild(list, () => new Node(), 3);
        EngineUtility.AddChild(list, () => new Node(), 2, (i, _) => bound.Add(i));
        Assert.Equal([true, true, false], list.Children.Select(c => c.Active));
        Assert.Equal([0, 1], bound);
    }

    [Fact]
    public void APivotIsFoundInTheParentsSpaceAndOnlyWhatShowsIsTakenAway()
    {
        var parent = driver.Stage.Root.Add(new Node { Position = new(100, 50), Scale = 2 });
        var box = parent.Add(new Node { Position = new(10, 20), Size = new(40, 60) });
        // The box is centred on (10, 20), so its top right corner lies half its size further: 10 +
        // 20 and 20 + 30. The parent's scale and position must cancel out; rounding absorbs what
        // the conversion loses.
        var corner = EngineUtility.GetNewAnchorPosition(box, Anchors.TopRight);
        Assert.Equal((30f, 50f), (MathF.Round(corner.X, 3), MathF.Round(corner.Y, 3)));

        var hidden = parent.Add(new Node { Active = false });
        // The active box goes, while the inactive node stays a child.
        EngineUtility.DestroyAllChild(parent);
        Assert.Equal([hidden], parent.Children);
    }

    [Fact]
    public void ARewardIsAnItemAndACount()
    {
        Assert.Equal((4, 25), (new Reward("4:25").itemId, new Reward("4:25").number));
        // A third part makes the text invalid: the number stays 0 and one error is logged. A part
        // that is not a number throws instead.
        Assert.Equal(0, new Reward("4:25:1").number);
        Assert.Single(driver.Errors);
        Assert.Throws<FormatException>(() => new Reward("x:1"));
    }

    [Fact]
    public void OrderDictionaryKeepsTheOrderOfItsKeys()
    {
        var map = new OrderDictionary<string, int> { ["a"] = 1, ["b"] = 2, ["c"] = 3 };
        // Overwriting a value leaves the key in its place, so a stays first and becomes the last
        // key when b and c are gone. Add, unlike the indexer, refuses a key that exists.
        map["a"] = 9;
        map.Remove("b");
        Assert.Equal("c", map.GetLastKey());
        map.Remove("c");
        Assert.Equal(("a", 9), (map.GetLastKey(), map.GetLastValue()));
        Assert.Contains("OrderDictionary Contain Key:a", Assert.Throws<ArgumentException>(() => map.Add("a", 1)).Message);
        map.Clear();
        // An empty map answers with the default value and does not throw.
        Assert.Equal(0, map.GetLastValue());
    }

    [Fact]
    public void ListsServeAsSlots()
    {
        List<int> slots = [1, 2];
        // Slot 4 lies past the end, so the list grows to five and the gaps hold 0. Being unique,
        // the 1 also leaves slot 0, where 0 takes its place.
        CollectionHelper.Set(slots, 4, 1, 0, isUnique: true);
        Assert.Equal([0, 2, 0, 0, 1], slots);
        // Ten are asked for from index 3, but the range is cut to the two that exist. A start past
        // the end gives an empty range, and a single read past the end gives 0.
        Assert.Equal([0, 1], CollectionHelper.TryGetRange(slots, 3, 10));
        Assert.Empty(CollectionHelper.TryGetRange(slots, 7, 3));
        Assert.Equal(0, CollectionHelper.Get(slots, 5));

        var queue = new Queue<int>([1, 2, 3, 4, 5]);
        CollectionHelper.Enqueue(queue, 6, 3);
        Assert.Equal([2, 3, 4, 5, 6], queue);
    }

    [Fact]
    public void ASequenceRunsOneActionATick()
    {
        var trees = Stage.Current.Single<BehaviorTreeComponent>();
        var tree = trees.CreateBehaviorTree<Errands>("Errands")!;
        // A name that is taken yields null, and the first tree keeps running.
        Assert.Null(trees.CreateBehaviorTree<Errands>("Errands"));
        driver.AdvanceFrames(1);
        Assert.Equal(0, tree.Done); // nobody has sent them yet
        tree.Database.SetData("Sent", true);
        // Each errand ends in the tick that runs it and the sequence moves on one child per tick,
        // so three frames give 3.
        driver.AdvanceFrames(3);
        Assert.Equal(3, tree.Done);
        tree.IsPaused = true;
        driver.AdvanceFrames(1);
        Assert.Equal(3, tree.Done);
        Assert.Equal((true, false), (trees.DestroyBehaviorTree("Errands"), trees.DestroyBehaviorTree("Errands")));
        Assert.Equal((true, null), (tree.IsDestroyed, trees.GetBehaviorTree("Errands")));
    }

    /// <summary>A takes one tick and only the first two frames let it run, B takes two. A dash: nothing may run.</summary>
    [Theory]
    [InlineData("selector", "A A B B")]
    [InlineData("flexible", "AB AB B B")]
    [InlineData("all", "AB B - -")]
    [InlineData("one", "A A - -")]
    public void ANodeOfManyChildrenDecidesWhichOfThemRun(string kind, string expected)
    {
        BTNode node = kind switch
        {
            "selector" => new BTPrioritySelector(),
            "flexible" => new BTParallelFlexible(),
            "all" => new BTParallel(BTParallel.ParallelFunction.And),
            _ => new BTParallel(BTParallel.ParallelFunction.Or),
        };
        var ran = "";
        // Frame is below 2 in frames 0 and 1. After that the selector turns to B and the flexible
        // node runs B alone. The two BTParallel kinds need the conditions of both children, so
        // they stop. Until then And waits for A and B to end, whereas Or is over as soon as A
        // ends, before B gets a turn.
        node.AddChild(new Job(() => ran += "A", 1, new BTPreconditionFloat("Frame", 2, BTPreconditionFloat.FloatFunction.LessThan)));
        node.AddChild(new Job(() => ran += "B", 2));
        var known = new Database();
        node.Activate(known);

        List<string> frames = [];
        for (var frame = 0; frame < 4; frame++)
        {
            driver.AdvanceFrames(1);
            known.SetData<float>("Frame", frame);
            ran = "";
            // Tick may run only after Evaluate has agreed; a refusal leaves ran empty, which is
            // written as a dash.
            if (node.Evaluate()) node.Tick(0, 0);
            frames.Add(ran == "" ? "-" : ran);
        }
        Assert.Equal(expected, string.Join(' ', frames));
    }

    sealed class Job(Action work, int ticks, BTPrecondition? precondition = null) : BTAction(precondition)
    {
        int left;

        /// <summary>
        /// Enter refills the counter whenever the action starts afresh, so a Job can run again
        /// after it has ended.
        /// </summary>
        protected override void Enter() => left = ticks;

        protected override BTResult Execute(float elapseSeconds, float realElapseSeconds)
        {
            work();
            // With ticks at 2 the first run leaves 1 and goes on, and the second leaves 0 and
            // ends. With 1 the first run ends it.
            return --left > 0 ? BTResult.Running : BTResult.Ended;
        }
    }

    sealed class Errands : BTTree
    {
        public int Done;

        protected override BTNode OnInit()
        {
            // The condition guards the whole sequence, so no errand runs until Sent is true in the
            // tree's database.
            var sequence = new BTSequence(new BTPreconditionBool("Sent", true));
            for (var i = 0; i < 3; i++) sequence.AddChild(new Errand(this));
            return sequence;
        }

        sealed class Errand(Errands tree) : BTAction
        {
            protected override BTResult Execute(float elapseSeconds, float realElapseSeconds)
            {
                tree.Done++;
                return BTResult.Ended;
            }
        }
    }
}
