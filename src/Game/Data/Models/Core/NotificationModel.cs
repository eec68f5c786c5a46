namespace Velmora.Game.Data;

public sealed class NotificationModelData
{
    public bool IsNotificationForbidden;
    public DateTime NotificationScheduledWeek = Constant.GameConfig.DateTimeMin;
    public int LastNotificationRandomNum;
}

/// <summary>What was planned to remind the player of, and whether they want that.</summary>
public sealed class NotificationModel : BaseModel<NotificationModel, NotificationModelData>
{
    public void SetNotificationMuted(bool value) => Change(ref Data.IsNotificationForbidden, value);

    public void SetNotificationScheduledWeek(DateTime value) => Change(ref Data.NotificationScheduledWeek, value);

    /// <summary>Not worth a write of its own.</summary>
    public void SetLastNotificationRandomNum(int value) => Data.LastNotificationRandomNum = value;
}
