/*
 * Shows one free or paid reward of a stage and the marks on it: padlock, shade, claim button or
 * tick. Show sets the card outright for a stage, and Refresh later moves it to the current state
 * with animations. Both read the state from SeasonPass and TilePassModel, and the caller tells
 * them whether the plane has passed. Clicks go to the action given in ClaimClicked; the card
 * itself pays nothing.
 */
using static Velmora.Game.TilePass.TilePassPainters;

namespace Velmora.Game.TilePass;

/// <summary>One reward of a stage: in the shade until the plane has passed, then to be claimed, locked or ticked off.</summary>
public sealed class PassRewardCard : DelayButton
{
    const float MarkX = 96, ShadeAlpha = 0.2f;

    readonly bool isVip;
    readonly ItemSlot slot;
    readonly CandyButton claim;
    readonly Sprite tick, light, far;
    readonly Shape shade;
    readonly Puppet padlock;

    public PassRewardCard(bool isVip)
    {
        this.isVip = isVip;
        Size = new(CardWidth, CardHeight);
        BtnAnimType = BtnAnimType.None;
        Children =
        [
            new Sprite(isVip ? "TilePass[VipCard]" : "TilePass[FreeCard]"),
            slot = new RoyalItemSlot(168, isRoyalReward: isVip) { X = -104 },
            far = new Sprite("Sign[Cloud]", 150, 60) { X = MarkX },
            shade = new Shape(CardWidth, CardHeight, Skin.Blue.Rim) { Radius = 40 },
            light = new Sprite("Sign[Rays]", 200, 200) { X = MarkX, Active = false },
            claim = new CandyButton(190, 100, Skin.Green, "Common.Claim") { Name = "Claim", X = MarkX },
            tick = new Sprite("Sign[Tick]", 100, 100) { X = MarkX },
            padlock = new Puppet
            {
                X = MarkX,
                Motions = new Dictionary<string, Motion> { ["idle"] = Recipes.Unlock() },
                Children = [new Sprite("Sign[Lock]", 104, 104)],
            },
        ];
    }

    public PassReward Reward { get; private set; }

    public Action ClaimClicked { set => claim.Clicked = value; }

    /// <summary>
    /// Read from the model at each call, so buying the pass unlocks the card at the next Refresh.
    /// Free cards have no lock.
    /// </summary>
    public bool IsLocked => isVip && !TilePassModel.Instance.IsVIP;

    public void Show(int stage, bool isPassed)
    {
        Reward = new(stage, isVip);
        Name = $"{(isVip ? "Vip" : "Free")}{stage}";
        // A card may be shown again for another stage. Tweens still running from before would
        // overwrite the scales and alphas set below, so they stop first.
        foreach (var part in (Node[])[claim, tick, shade, light]) part.KillTweens();
        slot.OnInit(Reward.Items());
        padlock.Show("idle", 0);
        (padlock.Active, light.Active) = (IsLocked, false);
        (shade.Active, shade.Alpha, far.Active) = (!isPassed, ShadeAlpha, !isPassed && !IsLocked);
        (claim.Active, claim.Scale) = (isPassed && Reward.CanClaim(), 1);
        (tick.Active, tick.Scale) = (isPassed && Reward.IsClaimed(), 1);
    }

    /// <summary>Moves to what is true now, with a flourish for whatever has changed.</summary>
    public void Refresh(bool isPassed)
    {
        // The padlock stays active until its motion ends, and Refresh can come again meanwhile, so
        // the IsPlaying test keeps the motion from restarting.
        if (padlock.Active && !IsLocked && !padlock.IsPlaying) padlock.Play("idle", onComplete: () => padlock.Active = false);
        far.Active = !isPassed && !IsLocked;
        // Ahead of the plane neither button nor tick appears, even if the model would already
        // allow a claim.
        if (!isPassed) return;
        if (shade.Active) shade.FadeTo(0, 0.5f).OnComplete(() => shade.Active = false);
        // Has to come before Reveal, which activates the button and so ends the only sign that the
        // reward has just become claimable.
        if (Reward.CanClaim() && !claim.Active) Shine();
        Reveal(claim, Reward.CanClaim());
        Reveal(tick, Reward.IsClaimed());
    }

    public void RattleLock() => padlock.Rattle();

    static void Reveal(Node mark, bool isShown)
    {
        // Repeated calls leave a mark alone that is already right, so its pop does not start over.
        if (mark.Active == isShown) return;
        (mark.Active, mark.Scale) = (isShown, 0);
        if (isShown) mark.ScaleTo(1, 0.4f).SetEase(Ease.OutBack);
    }

    void Shine()
    {
        // The last shine left the rays large, turned and transparent, so all of it is set back
        // first.
        light.Active = true;
        light.Scale = 1;
        light.Alpha = 1;
        light.Rotation = 0;
        light.ScaleTo(3, 0.6f).SetEase(Ease.OutCubic);
        light.RotateTo(50, 0.6f).SetEase(Ease.OutCubic);
        light.FadeTo(0, 0.6f).OnComplete(() => light.Active = false);
    }
}
