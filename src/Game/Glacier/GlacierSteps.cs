using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Glacier;

/// <summary>The glacier quest on the map.</summary>
static class GlacierSteps
{
    public static void ShowGlacierQuest()
    {
        if (GameManager.Task.GlacierQuestTaskManager?.CheckIsComplete() != true) End(ProcessType.GlacierQuest);
    }
}
