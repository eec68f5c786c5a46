namespace Velmora.Game.Rewards;

/// <summary>A panel whose figure jumps out of the screen below, from a place that the feature names before the show.</summary>
public abstract class JumpingChestPanel(Puppet figure, ChestRewardArea area, string clip) : ChestPanel(figure, area)
{
    protected string chestAnimName = clip;

    /// <summary>Runs once, as the figure leaves its place: the moment to hide the one that stood there.</summary>
    public Action? OnShowCallback { get; set; }

    public void SetOnShowCallback(Action action) => OnShowCallback = action;

    protected void Leave(float jumpPower, float growSeconds)
    {
        JumpIn(jumpPower, growSeconds);
        var left = OnShowCallback;
        OnShowCallback = null;
        left?.Invoke();
    }
}

/// <summary>The leaf-green chest from the beanstalk.</summary>
public sealed class ClimbBeanstalkChestRewardPanel()
    : JumpingChestPanel(new ChestFigure(ChestLook.Leafy), new() { DelayTime = 0.95f }, "01")
{
    float jumpPower = 0.2f;

    /// <summary>For a feature whose chest looks different.</summary>
    public ChestLook Look { set => ((ChestFigure)chest).Dress(value); }

    /// <param name="inputGlobalPosition">In world units.</param>
    public void SetChestTypeAndPosition(string inputAnimName, Vector2 inputGlobalPosition, float scaleRatio, float jumpPower)
    {
        chestAnimName = inputAnimName;
        chest.WorldPosition = inputGlobalPosition;
        chest.Scale = scaleRatio;
        this.jumpPower = jumpPower;
    }

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        chest.Play(chestAnimName);
        Leave(jumpPower, growSeconds: 0.5f);
        Sound(nameof(SoundType.SFX_DigTreasure_Active_Reward_Show));
        ShowTitleThenItems(0.2f, onShowComplete);
        After(1.3f, () => Sound(nameof(SoundType.SFX_magic_pop_open_02)));
        After(1.7f, () => Sound(nameof(SoundType.SFX_shopBuySuccess)));
    }
}

/// <summary>An egg from the beanstalk: the player breaks it with one tap, and collects with another.</summary>
public sealed class ClimbBeanstalkLevelChestRewardPanel : JumpingChestPanel
{
    readonly HammerFigure hammer;
    readonly DelayButton claimBtn;

    public ClimbBeanstalkLevelChestRewardPanel() : base(new EggFigure(), new() { DelayTime = 0.05f }, "idle1")
    {
        hammer = Add(new HammerFigure { Y = ChestY + 190 });
        claimBtn = Add(new DelayButton { Name = "BreakEgg", Stretch = true, Active = false, BtnAnimType = BtnAnimType.None });
    }

    EggFigure Egg => (EggFigure)chest;

    /// <param name="index">The egg's colour, 0 to 2.</param>
    /// <param name="inputGlobalPosition">In world units.</param>
    public void SetChestTypeAndPosition(int index, string inputAnimName, Vector2 inputGlobalPosition)
    {
        Egg.Kind = index;
        chestAnimName = inputAnimName;
        chest.WorldPosition = inputGlobalPosition;
        chest.Scale = 0.6f;
    }

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        var collect = tipText.Term;
        chest.Play(chestAnimName, loop: true);
        Leave(jumpPower: 0.2f, growSeconds: 1);
        tipText.Term = "Common.Tap to open";
        PopIn(titleText, 0.2f);
        PopIn(tipText, 0.2f);
        After(0.4f, () => claimBtn.Active = true);
        claimBtn.Clicked = () =>
        {
            (claimBtn.Active, tipText.Active, tipText.Term) = (false, false, collect);
            hammer.Play("idle");
            After(HammerFigure.StrikesAt, () =>
            {
                Sound("SFX_Easter_Egg");
                Egg.Break();
                ShowItems(rewardArea, onShowComplete);
            });
        };
    }

    public override void OnHide(bool quickHide, Action? onHideComplete)
    {
        claimBtn.Active = false;
        base.OnHide(quickHide, onHideComplete);
    }

    public override void OnBackKey()
    {
        if (claimBtn.Active) claimBtn.Clicked?.Invoke();
        else base.OnBackKey();
    }
}
