using System.Globalization;

namespace Velmora.Game.Frame;

/// <summary>Small helpers that many features share: names of pictures, places in a row, rows of children, days.</summary>
public static class EngineUtility
{
    const int HeapOfCoins = 1000;

    /// <summary>The key of one picture in an atlas: "TotalItemAtlas[Coin1]".</summary>
    public static string GetSpriteKey(string spriteKey, string atlasName = Constant.ResourceConfig.TotalItemAtlas) =>
        $"{atlasName}[{spriteKey}]";

    /// <summary>The picture of an item as a reward; many coins look like more.</summary>
    public static string GetRewardSpriteKey(TotalItemData item, int num) => item.TotalItemType switch
    {
        TotalItemType.Item_BgID or TotalItemType.Item_TileID or TotalItemType.Item_PortraitID =>
            item.ID.ToString(CultureInfo.InvariantCulture),
        TotalItemType.Coin => num >= HeapOfCoins ? "Coin3" : "Coin1",
        TotalItemType.MergeEnergyBox when item == TotalItemData.MergeEnergyBox => Merge.MergeManager.Instance.GetMergeEnergyBoxName,
        _ => item.TotalItemType.ToString(),
    };

    public static string GetTaskObjectSpriteName(TaskTarget taskTarget) => taskTarget switch
    {
        TaskTarget.FallBalls => "DropTaskIcon",
        TaskTarget.CollectCandies => "PinataTaskIcon",
        _ => $"{taskTarget}TaskIcon",
    };

    /// <summary>Places in a row around the centre.</summary>
    public static Vector2[] GetAveragePosition(Vector2 center, Vector2 delta, int count)
    {
        if (count < 2) return [center];
        var positions = new Vector2[count];
        for (var i = 0; i < count; i++) positions[i] = center + delta * (i - (count - 1) / 2f);
        return positions;
    }

    /// <summary>
    /// Shows exactly so many children: makes the missing ones, hides the spare ones, and hands each shown one to the binder.
    /// </summary>
    public static void AddChild<T>(Node parent, Func<T> make, int count, Action<int, T>? binder = null) where T : Node
    {
        while (parent.Children.Count < count) parent.Add(make());
        for (var i = 0; i < parent.Children.Count; i++)
        {
            parent.Children[i].Active = i < count;
            if (i < count) binder?.Invoke(i, (T)parent.Children[i]);
        }
    }

    /// <summary>Shows or hides all children; those whose name contains the text get the opposite.</summary>
    public static void SetChildActive(Node parent, bool isActive, string exclusiveName)
    {
        foreach (var child in parent.Children) child.Active = isActive ^ child.Name.Contains(exclusiveName, StringComparison.Ordinal);
    }

    public static void SetChildActive(Node parent, bool isActive, Node? exclusive)
    {
        foreach (var child in parent.Children) child.Active = isActive ^ (child == exclusive);
    }

    /// <summary>Takes away whatever is shown below the node; hidden things stay.</summary>
    public static void DestroyAllChild(Node parent)
    {
        foreach (var node in parent.Descendants().Where(node => node.ActiveInTree).ToArray()) node.Destroy();
    }

    /// <summary>The point of a node's box at another pivot, in the parent's space.</summary>
    public static Vector2 GetNewAnchorPosition(Node node, Vector2 newPivot)
    {
        var place = node.ToCanvas((newPivot - node.Pivot) * node.Size);
        return node.Parent?.FromCanvas(place) ?? place;
    }

    /// <summary>For callers that must go on whatever the action does: a failure is only logged.</summary>
    public static void InvokeSafely(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception e)
        {
            Log.Error($"{action!.Target?.GetType().Name}.{action.Method.Name} failed", e);
        }
    }

    public static void InvokeSafely<T>(Action<T>? action, T t) => InvokeSafely(action == null ? null : () => action(t));

    public static void InvokeSafely<T, K>(Action<T, K>? action, T t, K k) => InvokeSafely(action == null ? null : () => action(t, k));

    /// <summary>Lets the device vibrate, if the player likes that.</summary>
    public static void PlayerVibrator(EVibatorType type)
    {
        if (!GameManager.PlayerData.ShakeMuted) EngineVibrator.PlayerVibrator(type);
    }

    /// <summary>In gigabytes, with two decimals.</summary>
    public static double GetSystemMemory() => Math.Round(Outside.Device.SystemMemory / 1024.0, 2);

    /// <summary>The number of a day: whole days since 1970.</summary>
    public static int GetDay(DateTime date) => (int)(date - DateTime.UnixEpoch).TotalDays;

    /// <summary>The midnight that closes the nearest of these weekdays, today included.</summary>
    public static DateTime GetTargetDateEndTime(params DayOfWeek[] daysOfWeek)
    {
        if (daysOfWeek.Length == 0) throw new ArgumentException("Target Date can't be null");
        var today = Dates.Now.Date;
        return today.AddDays(1 + daysOfWeek.Min(day => (day - today.DayOfWeek + 7) % 7));
    }
}
