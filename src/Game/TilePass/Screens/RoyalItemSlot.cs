namespace Velmora.Game.TilePass;

/// <summary>A reward of the season pass. Several items are a chest, a finer one in the paid column.</summary>
public sealed class RoyalItemSlot : ItemSlot
{
    public RoyalItemSlot(float size, bool isRoyalReward) : base(size)
    {
        Look = SlotLook.Bare;
        ChestKey = isRoyalReward ? "TotalItemAtlas[decorationChestSmall]" : "TotalItemAtlas[Chest3]";
    }
}
