namespace Velmora.Game.Data;

/// <summary>An item and how many of it.</summary>
public sealed class ItemData(TotalItemData type, int num)
{
    public TotalItemData type = type;
    public int num = num;
}
