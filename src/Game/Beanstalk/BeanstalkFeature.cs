namespace Velmora.Game.Beanstalk;

/// <summary>The beanstalk, climbed by wins in a row.</summary>
sealed class BeanstalkFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Beanstalk",
    [
        .. new[] { 3, 10, 100, 1000 }.Select(wins =>
            new DeveloperButton($"Beanstalk +{wins}", () => ClimbBeanstalkModel.Instance.CurrentWinStreak += wins)),
    ]);
}
