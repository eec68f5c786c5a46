using static Velmora.Game.Beanstalk.BeanstalkFeature;
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Beanstalk;

/// <summary>What the beanstalk shows on the map, each right behind the phase that has asked for it.</summary>
static class BeanstalkSteps
{
    public static void QueueForm(string name)
    {
        const ProcessType step = ProcessType.CheckClimbBeanstalk;
        GameManager.PlayerData.IsFirstShowEveryday = false;
        GameManager.Process.RegisterAfter(
            GameManager.Process.CurrentProcessName ?? "", step, () => Show(step, Climb.GetClimbBeanstalkMenuName(name), shown: HideMask),
            Climb.CheckActivityStateNeedToLockProcess);
    }

    public static void QueueLastChest()
    {
        const ProcessType step = ProcessType.ShowClimbBeanstalkEndProcess;
        if (GameManager.Process.CurrentProcessName is { } running) GameManager.Process.RegisterAfter(running, step, ShowChest);
        else ShowChest();

        static void ShowChest() => RewardManager.Instance.ShowNeedGetRewards(
            RewardPanelType.DefaultRewardPanel, autoGetReward: false, () => End(step), onCreatePanelSuccess: HideMask);
    }
}
