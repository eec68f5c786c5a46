namespace Velmora.Game.Rewards;

/// <summary>A crate of the harvest kitchen. Its items pop up one after another above it.</summary>
public sealed class HarvestKitchenChestRewardPanel() : ChestPanel(new ChestFigure(CrateOf(2)), new PoppingArea())
{
    /// <summary>1 to 5 choose the crate's dye; the kitchen sets it when the panel is made.</summary>
    public int ChestId { set => ((ChestFigure)chest).Dress(CrateOf(value)); }

    public static ChestLook CrateOf(int chestId) =>
        new(chestId switch { 1 => ChestLook.Wood, 3 => Skin.Blue, 4 => Skin.Red, 5 => Skin.Violet, _ => Skin.Green }, ChestTrim.Planks);

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        ShowChest("OpenBox");
        After(0.6f, () =>
        {
            EngineUtility.PlayerVibrator(EVibatorType.Medium);
            ShowItems(rewardArea, onShowComplete);
        });
    }

    sealed class PoppingArea : ChestRewardArea
    {
        public override void OnShow(Action? callback) => PopInTurn(callback);
    }
}
