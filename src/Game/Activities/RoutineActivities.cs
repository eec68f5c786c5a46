namespace Velmora.Game.Activities;

/// <summary>The activities that take turns, in the order they are asked: dig, merge, kitchen, harvest kitchen, beanstalk.</summary>
static class RoutineActivities
{
    public static ActivityManagerBase[] Make() =>
    [
        new Dig.HiddenTempleManager(),
        new Merge.MergeManager(),
        Kitchen.KitchenManager.Instance,
        Kitchen.HarvestKitchenManager.Instance,
        new Beanstalk.ClimbBeanstalkManager(),
    ];
}
