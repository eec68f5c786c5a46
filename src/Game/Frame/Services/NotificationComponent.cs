namespace Velmora.Game;

/// <summary>Reminders outside the game.</summary>
public sealed partial class NotificationComponent : FrameworkComponent
{
}
