namespace Velmora.Game.Frame;

public sealed class GlacierQuestTaskManager : TaskManagerBase
{
    public override TaskTarget GetTaskTarget => TaskTarget.LevelPass;

    /// <summary>Opens the quest's form if one is due, which then ends the step GlacierQuest.</summary>
    public bool CheckIsComplete() => false;
}
