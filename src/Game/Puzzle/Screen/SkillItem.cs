/*
 * Shows a prop as a button whose look follows from three facts: whether it is unlocked, whether it
 * would be of use now, and whether its next use is free. Show takes the first and ends in
 * SetState, which keeps the second and works out colour, fade and whether it can be pressed.
 * SetFree stores the third and switches its mark; the stock count and the plus follow at the next
 * Show.
 */
namespace Velmora.Game.Puzzle;

/// <summary>One of the four prop buttons: locked, ready with its stock, or for sale.</summary>
public sealed class SkillItem : DelayButton
{
    readonly Sprite face;
    readonly Node item;
    readonly Puppet padlock;
    readonly Badge stockBadge, freeMark;
    readonly Node buyMarker;
    readonly Sprite finger;
    /// <summary>
    /// Usable until told otherwise, so Show may come before the first SetState.
    /// </summary>
    bool isUsable = true, isFree;

    public SkillItem(TotalItemData prop)
    {
        Prop = prop;
        Name = prop.TotalItemType.ToString();
        Size = new(196, 188);
        Children =
        [
            face = new Sprite { Size = Size },
            item = new Node { Size = Size, Y = 6, Children = [new PropPicture(prop.TotalItemType, 120)] },
            padlock = new Puppet
            {
                Name = "Padlock", Size = Size,
                Children = [new Sprite("Sign[Lock]", 104, 104) { Y = 8 }],
                Motions = new Dictionary<string, Motion>
                {
                    ["shake_lock"] = new Motion(0.5f).Turn("", (0, 0), (0.08f, 12), (0.18f, -12), (0.28f, 9), (0.38f, -6), (0.5f, 0)),
                    ["active_lock"] = Recipes.Unlock(),
                },
            },
            stockBadge = new Badge("", 66) { X = 72, Y = -72 },
            buyMarker = new ButtonFace(66, 66, Skin.Green) { X = 72, Y = -70, Radius = 26, Icon = "Sign[Plus]" },
            freeMark = new Badge("Common.Free", 56, Skin.Green) { Y = 88, Active = false },
            finger = new Sprite("Things[backhand-index-pointing-up]", 130, 130) { X = 34, Y = -78, Rotation = 18, Active = false },
        ];
    }

    public TotalItemData Prop { get; }

    public bool IsUnlocked { get; private set; }

    /// <summary>Unlocked and of use right now.</summary>
    public bool IsCanUse => IsUnlocked && isUsable;

    public void Show(int stock, bool isUnlocked)
    {
        IsUnlocked = isUnlocked;
        padlock.Active = !isUnlocked;
        item.Active = isUnlocked;
        // Unlocked with 3 left, it gets a count of 3 and no plus; with none left, 0 and the plus;
        // while locked or free, 0 and no plus.
        stockBadge.Count = isUnlocked && !isFree ? stock : 0;
        buyMarker.Active = isUnlocked && !isFree && stock < 1;
        // Comes last because SetState reads IsUnlocked; the usability passed on is the one kept
        // from before.
        SetState(isUsable);
    }

    /// <summary>A prop that would find nothing to do is dimmed. A locked one stays pressable: it explains itself.</summary>
    public void SetState(bool isCanUse)
    {
        isUsable = isCanUse;
        Interactable = !IsUnlocked || isCanUse;
        face.Gray = IsUnlocked ? 0 : 1;
        item.Alpha = isCanUse ? 1 : 0.55f;
        // The tint is for an unlocked prop without use; a locked one is told apart by its gray
        // face.
        face.Tint = IsUnlocked && !isCanUse ? new SKColor(0xB4, 0xA6, 0xC8) : SKColors.White;
    }

    /// <summary>Its colour tells how hard the level is.</summary>
    public void SetSkillBGImage(int level) => face.Key = $"UICommon[{DTLevelUtil.GetSkillBGImageName(level)}]";

    public void ShowLockAnim() => padlock.Play("shake_lock");

    /// <summary>The padlock springs open and the prop appears.</summary>
    public void ShowSkillUnlockAnim(int stock)
    {
        TapFeedback.Give("SFX_Help_Chapter_Unlock");
        padlock.Active = true;
        // The state changes only when the motion ends. Until then IsUnlocked keeps its value, so a
        // locked prop cannot be used while its padlock opens.
        padlock.Play("active_lock", onComplete: () =>
        {
            Show(stock, isUnlocked: true);
            // Has to follow Show, whose SetState sets the alpha to its final value; the other way
            // round, the zero would be overwritten and the prop would not fade in.
            item.Alpha = 0;
            item.FadeTo(isUsable ? 1 : 0.55f, 0.2f);
            item.PunchScale(0.25f, 0.4f);
        });
    }

    /// <summary>The next use costs nothing, and says so.</summary>
    public void SetFree(bool free)
    {
        isFree = free;
        freeMark.Active = free;
    }

    /// <summary>A finger points at the button, now and then.</summary>
    public void PlayFingerAnim(bool isPlay)
    {
        // Asking again while the finger is active leaves its loop running instead of starting it
        // over.
        if (isPlay && finger.Active) return;
        finger.KillTweens();
        finger.Active = isPlay && IsCanUse;
        if (!finger.Active) return;
        finger.Alpha = 0;
        // One round takes 6 seconds: 0.5 to appear, 3 in view, 0.5 to fade and 2 unseen. The
        // bobbing below is a loop of its own, 0.45 seconds each way.
        Tween.Sequence(finger).Append(finger.FadeTo(1, 0.5f)).Interval(3).Append(finger.FadeTo(0, 0.5f)).Interval(2).SetLoops(-1);
        finger.MoveYTo(-58, 0.45f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
    }
}
