namespace Velmora.Game.Rewards;

/// <summary>
/// A panel whose items come out of something that opens. As it is, the figure plays its clip and the items spill out; a subclass names
/// its figure, and where it wants another course it writes that in <see cref="OnShow"/> from the steps below.
/// </summary>
public abstract class ChestPanel : RewardPanel
{
    protected const float ChestY = -430;
    const float Jump = 0.5f;

    protected readonly Puppet chest;
    protected readonly ChestRewardArea chestRewardArea;

    /// <param name="figure">Its origin is its mouth.</param>
    protected ChestPanel(Puppet figure, ChestRewardArea? area = null)
    {
        (titleText.Y, light.Y, tipText.Y) = (730, 110, -800);
        chest = Add(figure, titleText.SiblingIndex);
        (chest.Y, chest.Active, chest.Heard) = (ChestY, false, OnHeard);
        chestRewardArea = Add(area ?? new ChestRewardArea());
        chestRewardArea.StartPos = chest;
    }

    public override RewardArea CustomRewardArea => chestRewardArea;

    protected virtual string Clip => "open";

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        ShowChest(Clip);
        After(0.42f, () => ShowItems(rewardArea, onShowComplete));
    }

    public override void OnHide(bool quickHide, Action? onHideComplete)
    {
        chest.KillTweens();
        chest.Active = !quickHide && chest.Active;
        chest.FadeTo(0, 0.15f);
        base.OnHide(quickHide, onHideComplete);
    }

    /// <summary>The figure pops up in its place and plays.</summary>
    protected void ShowChest(string clip)
    {
        ShowBackdrop();
        (chest.Active, chest.Scale) = (true, 0.5f);
        chest.ScaleTo(1, 0.25f).SetEase(Ease.OutBack);
        chest.Play(clip);
    }

    /// <summary>The figure jumps to its place from where it was put, while the scene darkens.</summary>
    /// <param name="power">The height of the jump, in world units.</param>
    protected void JumpIn(float power, float growSeconds = Jump)
    {
        ShowBackdrop(fadeSeconds: 1);
        chest.Active = true;
        chest.JumpTo(new(0, ChestY), power * WorldUnit, Jump);
        chest.ScaleTo(1, growSeconds);
    }

    /// <summary>A chest leaps from where it stood on the screen below, rattling, and opens under the title when it has landed.</summary>
    /// <param name="from">In world units.</param>
    protected void LeapAndOpen(Vector2 from, float scale, float power, Action onShowComplete)
    {
        (chest.WorldPosition, chest.Scale) = (from, scale);
        chest.Play("01");
        JumpIn(power);
        ShowTitleThenItems(0.2f, onShowComplete);
    }

    /// <summary>The title pops up, and when it is at its largest the area is shown.</summary>
    protected void ShowTitleThenItems(float delay, Action onShowComplete)
    {
        PopIn(titleText, delay);
        After(delay + 0.2f, () => ShowItems(chestRewardArea, onShowComplete));
    }

    protected static void Sound(string name) => GameManager.Sound.PlayAudio(name);

    void OnHeard(string news)
    {
        if (news != Openings.Opened) return;
        (chest as ChestFigure)?.HoldsCoins = chestRewardArea.HasCoins;
        RewardEffects.Fountain(this, chest.Position);
    }
}
