/*
 * Dresses the reward screen for a prop with its name, its explanation and a claim button. OnShow
 * takes the texts from the PropPack of the last reward, fades them in and, after a pause, swaps
 * the tip for the button's face. The click handler comes from outside through SetOnClickEvent, and
 * the back key runs the same one.
 */
using Velmora.Game.Shop;

namespace Velmora.Game.LevelFlow;

/// <summary>Presents a new prop and says what it does. Only the button claims it; the words stand there until its face appears.</summary>
public sealed class SkillUnlockRewardPanel : RewardPanel
{
    const float PropY = 170, Hesitation = 5;

    readonly Node words;
    readonly RichTextLocalize name, text;
    readonly DelayButton claim;
    readonly ButtonFace claimFace;

    public SkillUnlockRewardPanel()
    {
        (titleText.Term, tipText.Term) = ("Game.Unlocked", "Common.Claim");
        (light.Y, tipText.Y) = (PropY, -560);
        words = Add(new Node
        {
            Alpha = 0,
            Children =
            [
                name = new RichTextLocalize("", Skin.Pink.Text, 100) { Y = -190, Size = new(900, 130) },
                text = new RichTextLocalize("", Skin.Violet.Text, 56) { Y = -320, Size = new(860, 140) },
            ],
        });
        claimFace = new ButtonFace(520, 170, Skin.Green, "Common.Claim") { Alpha = 0 };
        // Lies where the tip stands and is there from the start; only its face is transparent
        // until the pause is over.
        claim = Add(new DelayButton { Name = "Claim", Y = tipText.Y, Size = claimFace.Size, Body = claimFace, Children = [claimFace] });
    }

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        // Needs at least one reward: an empty list throws.
        var pack = PropPack.Of(rewardArea.Rewards[^1].RewardType);
        (name.Term, text.Term) = (pack.Name, pack.Text);
        rewardArea.Y = PropY;
        if (rewardArea.RewardTypeCount == 1) rewardArea.Scale = 1.25f;
        base.OnShow(rewardArea, onShowComplete);
        words.FadeTo(1, 0.4f).SetDelay(0.2f);
        After(Hesitation, () =>
        {
            tipText.Active = false;
            claimFace.FadeTo(1, 0.2f);
        });
    }

    public override void OnHide(bool quickHide, Action? onHideComplete)
    {
        // Goes first, so that no second tap claims while the panel fades.
        claim.Active = false;
        // The fade-in runs until 0.6 seconds and would otherwise work against the fade-out.
        words.KillTweens();
        words.FadeTo(0, 0.2f);
        base.OnHide(quickHide, onHideComplete);
    }

    public override void SetOnClickEvent(Action onClick) => claim.Clicked = onClick;

    public override void ClearOnClickEvent() => claim.Clicked = null;

    public override void OnBackKey() => claim.Clicked?.Invoke();
}
