namespace Velmora.Game.Rewards;

/// <summary>The greatest of prizes: a golden chest that keeps the player guessing, with fountains to both sides when it opens.</summary>
public sealed class JackpotRewardPanel : ChestPanel
{
    const float OpensAt = 1.3f, FountainsApart = 340;

    public JackpotRewardPanel() : base(new ChestFigure(new ChestLook(Skin.Yellow, ChestTrim.Stitches)), new() { DelayTime = 0.95f }) =>
        titleText.Term = "Turntable.Jackpot";

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        ShowChest("01");
        ShowTitleThenItems(0.2f, onShowComplete);
        foreach (var side in (int[])[-1, 1]) After(OpensAt + 0.2f, () => RewardEffects.Fountain(this, new(side * FountainsApart, ChestY)));
    }
}

/// <summary>The wooden chest for a task on the map.</summary>
public sealed class MapTaskChestRewardPanel() : ChestPanel(new ChestFigure(ChestLook.Wood));

/// <summary>A piñata, which bursts into confetti.</summary>
public sealed class PinataRewardPanel() : ChestPanel(new PinataFigure(), new ChestRewardArea { DelayTime = PinataFigure.OpensAt - 0.4f })
{
    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        ShowChest(Clip);
        ShowTitleThenItems(0.2f, onShowComplete);
        After(PinataFigure.OpensAt, () =>
        {
            Sound(nameof(SoundType.SFX_magic_pop_open_02));
            RewardEffects.Shatter(this, chest.Position, Skin.Pink.Top, Skin.Yellow.Top, Skin.Blue.Top, Skin.Green.Top);
        });
    }
}
