using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Decoration;

/// <summary>The story on the map: a finished area is celebrated.</summary>
static class DecorationSteps
{
    public static void CompleteArea()
    {
        var area = DecorationModel.Instance;
        var current = area.Data.DecorationAreaID;
        if (area.GetTryToOverrideDecorationAreaID() == current + 1)
        {
            area.SetDecorationAreaID(current + 1);
            End(ProcessType.CheckDecorationAreaCompleteReward);
        }
        else if (!area.CheckTargetAreaIsComplete(current) || area.GetTargetAreaGetReward(current))
        {
            End(ProcessType.CheckDecorationAreaCompleteReward);
        }
        else if (!area.inAreaCompleteAnim)
        {
            area.inAreaCompleteAnim = true;
            Show(
                ProcessType.CheckDecorationAreaCompleteReward,
                "DecorationAreaCompleteMenu",
                failed: () => area.inAreaCompleteAnim = false,
                endsStep: true);
        }
    }
}
