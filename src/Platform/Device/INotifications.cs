namespace Velmora.Platform;

/// <summary>Reminders that the device shows while the game is away.</summary>
public interface INotifications
{
    void Schedule(Notification notification);

    void CancelAll();
}

/// <summary><paramref name="Time"/> is local; <paramref name="Data"/> comes back when the player taps it.</summary>
public sealed record Notification(string Title, string Body, DateTime Time, string SmallIcon, string LargeIcon, string Data);

/// <summary>Keeps the reminders, but shows none: a game that was closed on a computer stays quiet.</summary>
public sealed class LocalNotifications : INotifications
{
    readonly List<Notification> scheduled = [];

    public IReadOnlyList<Notification> Scheduled => scheduled;

    public void Schedule(Notification notification) => scheduled.Add(notification);

    public void CancelAll() => scheduled.Clear();
}
