namespace Velmora.Game.Merge;

static class Nudges
{
    /// <summary>Gives way a little, as something arrives.</summary>
    public static void Nudge(this Node node)
    {
        node.KillTweens(complete: true);
        node.PunchScale(-0.14f, 0.2f, swings: 1);
    }
}
