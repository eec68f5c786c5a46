namespace Velmora.Game.Merge;

/// <summary>Rewards that burst out of a golden chest.</summary>
public sealed class MergeChestRewardPanel() : ChestPanel(new ChestFigure(Skin.Yellow));
