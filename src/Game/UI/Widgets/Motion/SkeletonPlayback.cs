using System.Collections;

namespace Velmora.Game.UI;

/// <summary>Lets the figure that holds it play a motion now and then, with a rest of one to three seconds between.</summary>
public sealed class SkeletonPlaybackControl(string motion) : Node
{
    const float ShortestRest = 1, LongestRest = 3;

    protected override void OnEnable()
    {
        if (Parent is Puppet figure) Run(Play(figure));
    }

    IEnumerator Play(Puppet figure)
    {
        while (true)
        {
            figure.Play(motion);
            yield return Wait.Until(() => !figure.IsPlaying);
            yield return Wait.Seconds(Stage.Current.Random.Float(ShortestRest, LongestRest));
        }
    }
}

/// <summary>Lets the figure that holds it stand still on weak devices.</summary>
public sealed class SkeletonPlaybackLimiter(SkeletonPlaybackLimiter.DeviceTier deviceTier) : Node
{
    public enum DeviceTier { SuperLowMemory, SuperLowDevice }

    protected override void OnEnable()
    {
        var isWeak = deviceTier == DeviceTier.SuperLowMemory
            ? SystemInfoManager.IsSuperLowMemorySize
            : SystemInfoManager.DeviceType <= DeviceType.SurpLow;
        if (isWeak && Parent is Puppet figure) figure.Speed = 0;
    }
}
