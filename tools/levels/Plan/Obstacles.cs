namespace Velmora.Levels;

enum Obstacle
{
    None,
    Ice,
    Glue,
}

/// <summary>
/// Which levels have ice or glue: of every four of a class, one each. Left to the tuner, most hard levels would be glued,
/// since that is the cheapest way to make a simulated player lose.
/// </summary>
static class Obstacles
{
    public static IEnumerable<LevelPlan> ShareOut(IEnumerable<LevelPlan> plans, int seed)
    {
        var random = new Rng(seed);
        return plans.GroupBy(plan => plan.Class)
            .SelectMany(ofClass => ofClass.Chunk(4))
            .SelectMany(four => four.Zip(Hand(random), (plan, obstacle) => plan with { Obstacle = obstacle }))
            .OrderBy(plan => plan.Level)
            .ToList();
    }

    static List<Obstacle> Hand(Rng random)
    {
        List<Obstacle> hand = [Obstacle.None, Obstacle.None, Obstacle.Ice, Obstacle.Glue];
        random.Shuffle(hand);
        return hand;
    }
}
