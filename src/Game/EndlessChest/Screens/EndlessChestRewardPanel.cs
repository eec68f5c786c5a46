namespace Velmora.Game.EndlessChest;

/// <summary>The free chests that were left when the offer ended, all in one.</summary>
public sealed class EndlessChestRewardPanel : ChestPanel
{
    public EndlessChestRewardPanel() : base(new ChestFigure(ChestLook.Velvet)) =>
        titleText.Add(new RichTextLocalize("Endless.Left over", TextLook.White, 48) { Y = -200, Size = new(900, 120) });

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        base.OnShow(rewardArea, onShowComplete);
        PopIn(titleText, 0.2f);
    }
}
