namespace Velmora.Game.Frame;

/// <summary>An ornament that the weakest devices go without.</summary>
public class SceneObjectLimiter : Node
{
    protected override void OnEnable()
    {
        if (SystemInfoManager.IsSuperLowMemorySize) Active = false;
    }
}
