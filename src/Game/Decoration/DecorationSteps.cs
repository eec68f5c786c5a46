using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Decoration;

/// <summary>The story on the map: what a game that ended too early left undone is made up for.</summary>
static class DecorationSteps
{
    const ProcessType Step = ProcessType.CheckDecorationAreaCompleteReward;

    static DecorationModel Model => DecorationModel.Instance;

    public static void CompleteArea()
    {
        StoryProgress.KeepPromise();
        if (!StoryProgress.IsRewardDue) End(Step);
        else if (!Model.inAreaCompleteAnim) TellEnding();
    }

    static void TellEnding()
    {
        Model.inAreaCompleteAnim = true;
        if (StoryProgress.DueStory is not { } ending) Celebrate();
        else Show(Step, nameof(StoryPanel), userData: ending, shown: CelebrateAfterwards, failed: GiveUp, endsStep: true);

        static void CelebrateAfterwards() => GameManager.UI.GetUIForm<StoryPanel>()?.SetHideAction(Celebrate);
    }

    static void Celebrate()
    {
        // another game may have come from the cloud during the dialogue
        if (StoryProgress.IsRewardDue) Show(Step, nameof(DecorationAreaCompleteMenu), failed: GiveUp, endsStep: true);
    }

    /// <summary>The chest is offered again the next time.</summary>
    public static void GiveUp()
    {
        Model.inAreaCompleteAnim = false;
        End(Step);
    }
}
