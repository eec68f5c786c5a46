namespace Velmora.Game.Data;

/// <summary>The objects that stars restore.</summary>
public sealed class DTDecorateItem
{
    public List<DecorateItem> decorateItem { get; init; } = [];

    public DecorateItem? GetDecorateItem(Predicate<DecorateItem> condition) => decorateItem.Find(condition);

    public DecorateItem? GetDecorateItem(int inputID) => decorateItem.Find(row => row.ID == inputID);

    public List<DecorateItem> GetDecorateItems(int areaId) => decorateItem.FindAll(row => row.Belong == areaId);
}

public sealed class DecorateItem
{
    int[]? require;

    public int ID { get; init; }
    public string Name { get; init; } = "";

    /// <summary>The area it stands in.</summary>
    public int Belong { get; init; }

    /// <summary>The objects that must be restored before it; empty for none.</summary>
    public string RequireString { get; init; } = "";

    /// <summary>In stars.</summary>
    public int Cost { get; init; }

    public string UnlockIcon { get; init; } = "";

    /// <summary>Who says the line once it is restored.</summary>
    public int PlayDialogueCharacterIndex { get; init; }

    public string PlayDialogueTerm { get; init; } = "";
    public string PlayAudio { get; init; } = "";

    public int[] Require => require ??= RequireString == "" ? [] : [.. Cell.StrictNumbers(RequireString)];
}
