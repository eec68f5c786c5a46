namespace Velmora.Game.Rewards;

/// <summary>The red chest that every few won levels bring.</summary>
public sealed class ChestRewardPanel() : ChestPanel(new ChestFigure(Skin.Red))
{
    protected override string Clip => "red";
}

/// <summary>The gift of the well-done page: it jumps from its place there, lands, and loses its lid.</summary>
public sealed class GiftRewardPanel() : ChestPanel(new GiftFigure(), new ChestRewardArea { DelayTime = 0.05f })
{
    /// <summary>Where the gift stood, in world units; without it, it appears in its place.</summary>
    public Vector2? From { get; set; }

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        chest.Scale = 0.42f;
        if (From is { } from) chest.WorldPosition = from;
        JumpIn(power: 0.2f);
        After(0.52f, () => Tween.Sequence(chest)
            .Append(chest.ScaleTo(new Vector2(1.1f, 0.9f), 0.13f))
            .Append(chest.ScaleTo(new Vector2(0.95f, 1.05f), 0.13f))
            .Append(chest.ScaleTo(1, 0.13f)));
        After(0.9f, () => chest.Play(GiftFigure.Clip));
        After(1.25f, () => ShowItems(rewardArea, onShowComplete));
    }
}

/// <summary>The piggy bank.</summary>
public sealed class RoyalChestRewardPanel() : ChestPanel(new PiggyFigure(), new ChestRewardArea { DelayTime = 1.25f })
{
    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        ShowChest("active_fall");
        ShowTitleThenItems(0.2f, onShowComplete);
        After(1.6f, () =>
        {
            Sound("SFX_Bonus_Bank_Open");
            chest.Play("active_open", onComplete: () => chest.Play("idle_shine", loop: true));
        });
    }
}

/// <summary>The parcel in which a package from the shop arrives.</summary>
public sealed class NewPlayerPackageRewardPanel() : ChestPanel(new ParcelFigure(), new ChestRewardArea { DelayTime = 0.02f })
{
    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        ShowChest(ParcelFigure.Clip);
        After(0.43333f, () => ShowItems(rewardArea, onShowComplete));
    }
}

/// <summary>The chest that has waited beside a restored area's bar: it takes its time, and sinks to make room as it opens.</summary>
public sealed class DecorationChestRewardPanel()
    : ChestPanel(new ChestFigure(Skin.Pink), new DecorationChestRewardArea { DelayTime = 1.1f })
{
    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        chest.Y = ChestY + 200;
        ShowChest("active");
        ShowTitleThenItems(0.8f, onShowComplete);
        After(2, () =>
        {
            Sound(nameof(SoundType.SFX_magic_pop_open_02));
            chest.MoveYTo(ChestY, 0.2f);
        });
    }
}
