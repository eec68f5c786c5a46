/*
 * Queues the beanstalk's forms and its last chest as steps of the map, which take their turn with
 * the others.
 */
using static Velmora.Game.Beanstalk.BeanstalkFeature;
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Beanstalk;

/// <summary>What the beanstalk shows on the map, each right behind the phase that has asked for it.</summary>
static class BeanstalkSteps
{
    /// <summary>
    /// The form's name is worked out when the step runs, so it follows the skin setting of that
    /// moment.
    /// </summary>
    public static void QueueForm(string name)
    {
        const ProcessType step = ProcessType.CheckClimbBeanstalk;
        QueueNext(
            step, () => Show(step, Climb.GetClimbBeanstalkMenuName(name), shown: () => GameManager.PlayerData.IsFirstShowEveryday = false),
            Climb.CheckActivityStateNeedToLockProcess);
    }

    /// <summary>
    /// With no step running there is nothing to wait for, and the chest shows at once.
    /// </summary>
    public static void QueueLastChest()
    {
        const ProcessType step = ProcessType.ShowClimbBeanstalkEndProcess;
        if (GameManager.Process.CurrentProcessName == null) ShowChest();
        else QueueNext(step, ShowChest);

        static void ShowChest() => RewardManager.Instance.ShowNeedGetRewards(
            RewardPanelType.DefaultRewardPanel, autoGetReward: false, () => End(step), onCreatePanelSuccess: HideMask);
    }
}
