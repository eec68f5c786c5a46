/*
 * Draws one chest in one of three states and passes its claim to the dig run. The save decides at
 * construction whether the chest is unlocked; after that only the landing animation unlocks it,
 * while the claimed state is read from the save at each refresh. A successful claim redraws the
 * slot and hands the items to the chest area, which shows them.
 */
namespace Velmora.Game.Dig;

/// <summary>The chest of one stage: locked with its number below it, then waiting to be claimed, then open.</summary>
public sealed class ChestSlot : Node
{
    const float Side = 156, FootY = -110;

    readonly ChestArea area;
    readonly Sprite chest, tick, glow;
    readonly Node number;
    readonly CandyButton claimButton;
    bool isUnlock;

    public ChestSlot(int chestStage, ChestArea area)
    {
        (ChestStage, this.area) = (chestStage, area);
        // With stage 3 in play, chests 1 and 2 are unlocked, and 3 to 5 still show their number.
        isUnlock = chestStage < HiddenTempleManager.PlayerData.CurrentStage;
        chest = new(DigPainters.Chest(chestStage), Side, Side);
        Children =
        [
            glow = new("Sign[Rays]", 290, 290),
            new DelayButton
            {
                Name = $"Chest{chestStage}", Size = new(Side), Children = [chest], Clicked = () => area.ShowItemPromptBox(this),
            },
            number = new Badge($"{chestStage}", 66, Skin.Violet) { Y = FootY },
            tick = new("Sign[Tick]", 76, 76) { Y = FootY },
            claimButton = new(184, 84, Skin.Green, "Common.Claim") { Name = $"Claim{chestStage}", Y = FootY, Clicked = Claim },
        ];
        glow.RotateTo(360, 14).SetEase(Ease.Linear).SetLoops(-1);
        Refresh();
    }

    public int ChestStage { get; }

    /// <summary>The temple's chest has landed here.</summary>
    public void ShowChestSlotUnlockAnim()
    {
        isUnlock = true;
        Refresh();
        PopIn(claimButton);
        chest.PunchScale(0.25f, 0.4f);
        DigEffects.Play(this, Vector2.Zero, DigEffects.Dust, DigEffects.Glint);
    }

    static void PopIn(Node node)
    {
        node.Scale = 0;
        node.ScaleTo(1, 0.3f).SetEase(Ease.OutBack);
    }

    /// <summary>
    /// Number, claim button and tick share one spot, and exactly one of them is active after this.
    /// </summary>
    void Refresh()
    {
        var isClaimed = isUnlock && HiddenTempleManager.PlayerData.GetChestIsClaimed(ChestStage);
        chest.Key = DigPainters.Chest(ChestStage, isClaimed);
        number.Active = !isUnlock;
        tick.Active = isClaimed;
        glow.Active = claimButton.Active = isUnlock && !isClaimed;
    }

    void Claim()
    {
        // Where nothing is granted, the slot stays as it was, button included.
        if (DigRun.Claim(ChestStage) is not { Count: > 0 } items) return;
        Refresh();
        PopIn(tick);
        // Finishes a punch that is still running, so that the new one starts from the resting
        // scale.
        chest.KillTweens(complete: true);
        chest.PunchScale(-0.15f, 0.3f, swings: 2);
        RewardEffects.Pop(this, Vector2.Zero);
        area.PopRewards(this, items);
    }
}
