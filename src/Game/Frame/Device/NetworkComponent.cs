namespace Velmora.Game.Frame;

/// <summary>Whether the game is online.</summary>
public sealed class NetworkComponent : FrameworkComponent
{
    /// <summary>Or doesn't mind being offline.</summary>
    public bool IsOnline => !CheckInternetIsNotReachable();

    /// <summary>True when there is no connection and the game has to show it.</summary>
    public bool CheckInternetIsNotReachable() =>
        !Outside.Network.IsReachable && GameManager.Firebase.GetBool(Constant.RemoteConfig.Enable_Offline_Restrictions, true);
}
