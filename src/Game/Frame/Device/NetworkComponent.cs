namespace Velmora.Game.Frame;

/// <summary>Whether the game is online.</summary>
public sealed class NetworkComponent : FrameworkComponent
{
    /// <summary>True when there is no connection and the game has to show it.</summary>
    public bool CheckInternetIsNotReachable() =>
        !Outside.Network.IsReachable && GameManager.Firebase.GetBool(Constant.RemoteConfig.Enable_Offline_Restrictions, true);
}
