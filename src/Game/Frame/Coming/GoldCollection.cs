/*
 * Reports no current task and no completion, whatever the player does.
 */
namespace Velmora.Game.Frame;

public sealed class GoldCollectionTaskManager : TaskManagerBase
{
    public bool HasCurrentTask => false;

    public bool CheckAllTaskComplete() => false;
}
