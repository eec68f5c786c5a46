namespace Velmora.Game.Merge;

/// <summary>The points of the stage in hand: gems fly to its left end, and its chest waits at the right. A tap lists all stages.</summary>
public sealed class StageBar : DelayButton
{
    const float FillSeconds = 0.6f, SecondsToSeePrizes = 1.8f;

    readonly SimpleSlider slider;
    readonly Sprite gem, chest;
    readonly Badge number;
    MineStages stages = null!;

    public StageBar(MergeLook look)
    {
        (Name, Size) = ("Stages", new(820, 120));
        Clicked = () => GameManager.UI.ShowUIForm(nameof(MergeStageRewardMenu_DigTreasure));
        Children =
        [
            slider = new SimpleSlider(640, 68, Skin.Green) { MinValue = 0.1f },
            gem = new Sprite(look.Picture("Gems"), 150, 150) { X = -340 },
            chest = new Sprite(look.Picture("StageChest"), 140, 140) { Position = new(336, 6) },
            number = new Badge("", 54, Skin.Blue) { Position = new(-296, -40) },
        ];
    }

    public Vector2 GemPlace => gem.CanvasPosition;

    public void Show(MineStages shown)
    {
        stages = shown;
        this.KillTweens();
        slider.OnReset();
        ShowStage();
        ShowPoints();
    }

    public void ShowStageHitAnim()
    {
        gem.Nudge();
        MergeEffects.Play("FX_ItemGenerate", this, GemPlace);
    }

    /// <summary>Runs up to the points that there are by then.</summary>
    public void Fill(float delay)
    {
        this.KillTweens();
        Tween.Sequence(this).Interval(delay).Call(Rise).Interval(FillSeconds + 0.05f).Call(ShowPoints);

        void Rise()
        {
            if (MineStages.Points == 0 || stages.Current is not { } stage) return;
            slider.DOValue(MineStages.Points, stage.TargetNum, FillSeconds);
            GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DigTreasure_Progress));
        }
    }

    /// <summary>The chest jumps off the bar, and spills what has just been paid.</summary>
    public void ShowPayment(Action done)
    {
        RewardManager.Instance.autoGetRewardDelayTime = SecondsToSeePrizes;
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.ClimbBeanstalkChestRewardPanel, true, done, null, () =>
        {
            if (RewardManager.Instance.RewardPanel is not ClimbBeanstalkChestRewardPanel panel) return;
            panel.Look = new(MineArt.ChestDye);
            panel.SetChestTypeAndPosition("03", chest.WorldPosition, scaleRatio: 0.3f, jumpPower: 0.2f);
            panel.SetOnShowCallback(() => chest.Active = false);
        });
    }

    /// <summary>A new chest pops up, and the points that were left over run in.</summary>
    public void BeginNext()
    {
        ShowStage();
        (slider.CurrentNum, chest.Scale) = (0, 0);
        chest.ScaleTo(1, 0.4f).SetEase(Ease.OutBack);
        if (stages.Current == null) ShowPoints();
        else Fill(delay: 0);
    }

    void ShowStage()
    {
        number.Count = Math.Min(MineStages.Number, stages.Rows.Count);
        chest.Active = stages.Current != null;
        slider.TotalNum = stages.Current?.TargetNum ?? 0;
    }

    void ShowPoints()
    {
        slider.CurrentNum = MineStages.Points;
        if (stages.Current == null) slider.Caption = "Story.Finished";
    }
}
