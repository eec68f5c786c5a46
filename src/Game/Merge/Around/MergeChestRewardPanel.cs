namespace Velmora.Game.Merge;

/// <summary>Rewards that burst out of a golden chest.</summary>
public sealed class MergeChestRewardPanel() : ChestPanel(new ChestFigure(Skin.Yellow), new MergeChestRewardArea { DeltaY = 240 });

/// <summary>Among seven rewards, a tile skin takes the middle.</summary>
public sealed class MergeChestRewardArea : ChestRewardArea
{
    const int FullCount = 7, Middle = 3;

    public override Vector2 GetRewardLocalPosition(int index)
    {
        var skin = LaidOut.FindIndex(reward => reward.RewardType.TotalItemType == TotalItemType.Item_TileID);
        if (LaidOut.Count != FullCount || skin < 0) return base.GetRewardLocalPosition(index);
        return base.GetRewardLocalPosition(index == skin ? Middle : index == Middle ? skin : index);
    }
}
