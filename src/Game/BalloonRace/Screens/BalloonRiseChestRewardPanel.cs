namespace Velmora.Game.BalloonRace;

/// <summary>A stage's chest jumps from where the race screen had it, drops and bursts open.</summary>
public sealed class BalloonRiseChestRewardPanel() : ChestPanel(new ChestFigure(BalloonArt.ChestOf(1)), new() { DelayTime = 0.05f })
{
    public const float ChestWidth = 520;

    /// <param name="canvasPlace">The middle of its picture there.</param>
    public void SetChest(int stage, Vector2 canvasPlace, float scale)
    {
        ((ChestFigure)chest).Dress(BalloonArt.ChestOf(stage));
        (chest.CanvasPosition, chest.Scale) = (canvasPlace + new Vector2(0, BalloonArt.ChestMouth * scale), scale);
    }

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        JumpIn(power: 0.4f, growSeconds: 0.4f);
        ShowBackdrop();
        light.KillTweens(complete: true); // the race screen had it shine already
        After(0.5f, () => chest.Play("OpenBox"));
        ShowTitleThenItems(0.9f, onShowComplete);
    }
}
