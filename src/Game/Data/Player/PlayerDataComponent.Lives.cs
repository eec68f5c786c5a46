namespace Velmora.Game.Data;

// lives come back with time, and some things last for a time
partial class PlayerDataComponent
{
    const int LongestTime = 99 * 60;

    public int FullLifeNum => Constant.GameConfig.FullLives;

    /// <summary>When the wait for the next life began; empty while the lives are full.</summary>
    public string StartRecoverLifeTime
    {
        get => Stage.Current.Settings.GetString(Constant.PlayerData.StartRecoverLifeTime, "");
        set => SetText(Constant.PlayerData.StartRecoverLifeTime, value);
    }

    /// <summary>Adds the lives that have come back, and answers the minutes to the next one: 0 when they are full.</summary>
    public float GetRecoverLifeTime()
    {
        const int interval = Constant.GameConfig.RecoverLifeInterval;
        var missing = FullLifeNum - LifeNum;
        if (missing <= 0) return 0;

        var now = Dates.Now;
        if (StartRecoverLifeTime == "") StartRecoverLifeTime = StoredDate.Write(now);
        if (!StoredDate.TryRead(StartRecoverLifeTime, out var start))
        {
            AddItemNum(TotalItemData.Life, missing);
            StartRecoverLifeTime = StoredDate.Write(now);
            return 0;
        }

        var elapsed = (long)(now - start).TotalSeconds;
        if (elapsed <= -interval)
        {
            // the clock was ahead, or the player has gone west: until it came there again, each countdown would end without a life.
            // Most time zones lie whole half hours apart, so the minutes that have passed still count.
            elapsed = (elapsed % interval + interval) % interval;
            StartRecoverLifeTime = StoredDate.Write(now.AddSeconds(-elapsed));
        }
        var gained = elapsed / interval;
        if (gained >= missing)
        {
            AddItemNum(TotalItemData.Life, missing);
            StartRecoverLifeTime = "";
            return 0;
        }
        if (gained > 0)
        {
            AddItemNum(TotalItemData.Life, (int)gained);
            StartRecoverLifeTime = StoredDate.Write(start.AddSeconds(gained * interval));
        }
        return (interval - elapsed % interval) / 60f;
    }

    /// <summary>Minutes of infinite lives left.</summary>
    public float GetInfiniteLifeTime() => TimeLeft(Constant.PlayerData.InfiniteLifeEndTime,
        unreadable => GameManager.Firebase.RecordMessageByEventSelectContent("Life_Time_Covert_Error", unreadable));

    public void AddInfiniteLifeTime(int minutes) => SetTimeLeft(Constant.PlayerData.InfiniteLifeEndTime, GetInfiniteLifeTime() + minutes);

    /// <summary>Minutes left of an infinite booster, named by itself or by the booster that it stands for.</summary>
    public float GetInfiniteBoostTime(TotalItemType boostType) => TimeLeft(BoostKey(boostType));

    public void AddInfiniteBoostTime(TotalItemType boostType, int minutes) =>
        SetTimeLeft(BoostKey(boostType), GetInfiniteBoostTime(boostType) + minutes);

    /// <summary>False for an item that is counted, not timed.</summary>
    bool AddTime(TotalItemType type, int minutes)
    {
        switch (type)
        {
            case TotalItemType.InfiniteLife:
                AddInfiniteLifeTime(minutes);
                return true;
            case TotalItemType.InfiniteMagnifierBoost or TotalItemType.InfiniteAddOneStepBoost or TotalItemType.InfiniteFireworkBoost:
                AddInfiniteBoostTime(type, minutes);
                return true;
            default:
                return false;
        }
    }

    void StartRecoveryOnSpending(int num)
    {
        if (LifeNum >= FullLifeNum && LifeNum - num < FullLifeNum) StartRecoverLifeTime = StoredDate.Write(Dates.Now);
    }

    static float TimeLeft(string key, Action<string>? reportUnreadable = null)
    {
        var text = Stage.Current.Settings.GetString(key, "");
        if (text == "") return 0;
        if (!StoredDate.TryRead(text, out var end))
        {
            SetTimeLeft(key, 0);
            reportUnreadable?.Invoke(text);
            return 0;
        }
        var minutes = (float)(end - Dates.Now).TotalMinutes;
        if (minutes > LongestTime && !DateModel.Instance.IsClockInDoubt) SetTimeLeft(key, LongestTime);
        return Math.Clamp(minutes, 0, LongestTime);
    }

    static void SetTimeLeft(string key, float minutes) =>
        SetText(key, StoredDate.Write(Dates.Now.AddMinutes(Math.Min(minutes, LongestTime))));

    static void SetText(string key, string value)
    {
        Stage.Current.Settings.SetString(key, value);
        GameManager.Task.AddSaveDataTask();
    }

    static string BoostKey(TotalItemType type) => Constant.PlayerData.InfiniteBoostEndTimePrefix + type switch
    {
        TotalItemType.Prop_AddOneStep => TotalItemType.InfiniteAddOneStepBoost,
        TotalItemType.MagnifierBoost => TotalItemType.InfiniteMagnifierBoost,
        TotalItemType.FireworkBoost => TotalItemType.InfiniteFireworkBoost,
        _ => type,
    };
}
