/*
 * Decides whether a prop may be used, takes payment for it and starts its effect on the play. A
 * press goes through PressProp and an offer's gift through GetSkillAction; both meet in
 * HandleSkillEvent, which checks lock, work and stock before Work acts. Work holds taps with
 * Occupy and times its steps with After, which drops them once PanelData has changed. The extra
 * slot has its own path, from PressExtraSlot to play.AddSlot.
 */
using System.Globalization;

namespace Velmora.Game.Puzzle;

/// <summary>The props: when each can be used, what it costs, and how it acts.</summary>
public sealed partial class DavoZuzadPanel
{
    const int MostOfferedProps = 3;

    /// <summary>
    /// Prop_AddOneStep has no entry, so looking it up here would throw. IsShowTileAnim also walks
    /// this table, to see whether a prop unlocks at the current level.
    /// </summary>
    static readonly Dictionary<TotalItemType, PropRule> PropRules = new()
    {
        [TotalItemType.Prop_Back] = new(UnlockLevel: 5, "SFX_UndoTool_Choose", ObjectiveType.Use_Undo),
        [TotalItemType.Prop_ChangePos] = new(UnlockLevel: 9, "SFX_ShuffleTool_Choose", ObjectiveType.Use_Shuffle),
        [TotalItemType.Prop_Absorb] = new(UnlockLevel: 13, "SFX_MagnetTool_Choose", ObjectiveType.Use_Magnet),
        [TotalItemType.Prop_Grab] = new(UnlockLevel: 20, "SFX_GrappleTool_Choose", ObjectiveType.Use_Crane),
    };

    /// <summary>The prop whose next use is free, because it has just been unlocked.</summary>
    TotalItemData? skillFree;

    /// <summary>Bigger boards grow, and undo, crane and continue act on the board instead of the holding row.</summary>
    internal static bool ChangesScale => GameManager.Firebase.GetBool(Constant.RemoteConfig.ItemFunction_Change_Scale, false);

    /// <summary>Up to three props that an offer may give away now.</summary>
    public List<TotalItemData> GetCanUseSkills()
    {
        List<TotalItemData> props = [.. skills.Select(skill => skill.Prop).Where(CanUse)];
        // The extra slot goes in first but is as likely to be dropped as the rest: with four
        // usable props the list holds five, and two random removals leave three.
        if (!play.HasExtraSlot) props.Insert(0, TotalItemData.Prop_AddOneStep);
        while (props.Count > MostOfferedProps) props.RemoveAt(Stage.Current.Random.Next(props.Count));
        return props;
    }

    /// <summary>Uses a prop that an offer gave. One that finds nothing to do now waits for its time among the others.</summary>
    public void GetSkillAction(TotalItemData prop)
    {
        // If the slot is already there, CanUse is false in the second branch and || stops before
        // ButtonOf, which would throw for a prop without a button. The gift is then kept as one
        // item.
        if (prop == TotalItemData.Prop_AddOneStep && !play.HasExtraSlot) play.AddSlot();
        else if (!CanUse(prop) || !HandleSkillEvent(ButtonOf(prop), isForceUse: true))
            RewardManager.Instance.ShowNeedGetRewards(
                RewardPanelType.None, new Dictionary<TotalItemData, int> { [prop] = 1 }, autoGetReward: true, null);
    }

    bool CanUse(TotalItemData prop) => Array.Find(skills, skill => skill.Prop == prop) is { IsCanUse: true } && FindsWork(prop);

    SkillItem ButtonOf(TotalItemData prop) => skills.First(skill => skill.Prop == prop);

    static bool IsUnLock(TotalItemData prop) =>
        GameManager.PlayerData.NowLevel >= PropRules[prop.TotalItemType].UnlockLevel
            && GameManager.PlayerData.IsSkillUnlock(prop.TotalItemType);

    /// <summary>The level's clock stands while a prop works, or is being bought.</summary>
    void PressProp(SkillItem skill)
    {
        // The clock stops before anything is checked. On true it stays stopped, and for a working
        // prop the timer in Occupy starts it again.
        Tell(CommonEventType.PauseLevelTime);
        if (!HandleSkillEvent(skill, isForceUse: false)) Tell(CommonEventType.ContinueLevelTime);
    }

    /// <summary>Every use of a prop passes here: a press, or one that is free.</summary>
    /// <returns>False when nothing follows.</returns>
    bool HandleSkillEvent(SkillItem skill, bool isForceUse)
    {
        var prop = skill.Prop;
        var isFree = isForceUse || skillFree == prop;
        // A free use skips the lock, the stock check and Pay, so it costs nothing and records
        // neither the event nor the objective progress.
        if (!isFree && !IsUnLock(prop))
        {
            GameManager.UI.ShowWeakHint(
                "Theme.Unlock at Level {0}",
                new Vector2(0, -0.2f * WorldUnit),
                PropRules[prop.TotalItemType].UnlockLevel.ToString(CultureInfo.InvariantCulture));
            skill.ShowLockAnim();
            return false;
        }
        // Asked before stock and payment, so a prop that has nothing to do is neither sold nor
        // spent.
        if (PanelData == null || !FindsWork(prop)) return false;
        // An empty stock counts as handled: true keeps the clock stopped behind the purchase menu,
        // and a menu that fails to show starts it again.
        if (!isFree && !GameManager.PlayerData.CheckNum(prop))
        {
            GameManager.UI.ShowUIForm(
                "SkillPropPurchaseMenu",
                showFailAction: () => Tell(CommonEventType.ContinueLevelTime),
                userData: prop);
            return true;
        }
        if (!isFree && !Pay(prop)) return false;
        // A gift from an offer leaves the free first use in place; a press spends it.
        if (!isForceUse && skillFree == prop)
        {
            skillFree = null;
            skill.SetFree(false);
            skill.PlayFingerAnim(false);
        }
        RefreshProps();
        GameManager.Sound.PlayAudio(PropRules[prop.TotalItemType].ChooseSound);
        Work(skill);
        return true;
    }

    bool FindsWork(TotalItemData prop) => prop.TotalItemType switch
    {
        TotalItemType.Prop_Back => play.CanUndo,
        TotalItemType.Prop_ChangePos => play.CanShuffle,
        TotalItemType.Prop_Absorb => play.CanAbsorb,
        TotalItemType.Prop_Grab => play.CanGrab(pull: ChangesScale),
        _ => false,
    };

    bool Pay(TotalItemData prop)
    {
        var player = GameManager.PlayerData;
        // The item is taken first; when that fails, nothing is recorded and the press ends with
        // the clock running again.
        if (!player.UseItem(prop, 1, true)) return false;
        GameManager.Firebase.RecordMessageByEvent("Level_Prop_Use", ("Level", player.NowLevel), ("PropID", prop.ID));
        if (ProcedureUtil.IsCalendarLevel)
            GameManager.Firebase.RecordMessageByEvent("DailyChallenge_Level_Prop_Use", ("DailyLevel", PanelData!.LevelNum));
        GameManager.Objective.ChangeObjectiveProgress(PropRules[prop.TotalItemType].Objective, 1);
        return true;
    }

    void Work(SkillItem skill)
    {
        switch (skill.Prop.TotalItemType)
        {
            case TotalItemType.Prop_Back:
                Occupy(PropShow.TakingBack);
                play.Undo(toBoard: ChangesScale);
                break;
            case TotalItemType.Prop_ChangePos:
                Occupy(PropShow.Shuffling);
                propShow.Blow(center.CanvasPosition);
                After(PropShow.ShuffleStart, () => play.Shuffle());
                break;
            case TotalItemType.Prop_Absorb:
                Pull(skill, 1.5f, "SFX_MagnetTool", () => play.Absorb());
                break;
            case TotalItemType.Prop_Grab:
                Pull(skill, 1, "SFX_GrappleTool", () => play.Grab(pull: ChangesScale));
                break;
        }
    }

    void Pull(SkillItem skill, float seconds, string sound, Action act)
    {
        // The hold covers the swing and the work: with seconds at 1.5 the act runs at Swing, and
        // the taps come back 1.5 seconds later.
        Occupy(PropShow.Swing + seconds);
        propShow.Pull(skill, bar.CanvasPosition, seconds);
        After(PropShow.Swing, () =>
        {
            GameManager.Sound.PlayAudio(sound);
            act();
        });
    }

    /// <summary>The screen takes no taps while a prop works.</summary>
    void Occupy(float seconds)
    {
        // Each hold needs its own release. If the level changes first, After drops the release,
        // and OnInit sets holds back to zero.
        HoldTaps();
        After(seconds, () =>
        {
            FreeTaps();
            Tell(CommonEventType.ContinueLevelTime);
        });
    }

    /// <summary>Later in this same level.</summary>
    void After(float seconds, Action action)
    {
        // The level is remembered at the call and compared when the time is up; a call made
        // without a level never runs its action.
        var level = PanelData;
        GameManager.Task.AddDelayTriggerTask(seconds, () =>
        {
            if (level != null && PanelData == level) action();
        });
    }

    void Tell(CommonEventType type) => GameManager.Event.Fire(this, CommonEventArgs.Create(type));

    void RefreshProps()
    {
        foreach (var skill in skills) skill.Show(GameManager.PlayerData.GetItemNum(skill.Prop), IsUnLock(skill.Prop));
        RefreshAddOneStepButton();
        RefreshSkillItemState();
    }

    /// <summary>Dims the props that would find nothing to do.</summary>
    void RefreshSkillItemState()
    {
        if (PanelData == null) return;
        // These states come from plain counts, while FindsWork asks the play, so a changed rule
        // must be looked at in both. With six ordinary tiles of one kind KindCount is 1, and
        // shuffle is dimmed.
        ButtonOf(TotalItemData.Prop_Back).SetState(play.Bar.OpenCount > 0);
        ButtonOf(TotalItemData.Prop_ChangePos).SetState(play.Board.OrdinaryCount > 0 && play.Board.KindCount > 1);
        ButtonOf(TotalItemData.Prop_Absorb).SetState(play.Board.OrdinaryCount > 0 || play.HoldingRow.Count > 0);
        ButtonOf(TotalItemData.Prop_Grab).SetState(play.Bar.OpenCount > 0);
    }

    void RefreshAddOneStepButton() =>
        bar.ExtraSlot.Refresh(
            GameManager.PlayerData.GetItemNum(TotalItemData.Prop_AddOneStep), GameManager.Ads.CheckRewardedAdIsLoaded(), play.IsGameLose);

    void PressExtraSlot()
    {
        if (!play.CanAddSlot) return;
        var player = GameManager.PlayerData;
        // Without an item in stock, a decided game or an advert that was shown ends the press
        // here. If no advert was shown, UseItem is tried, and its failure opens the purchase menu.
        if (!player.CheckNum(TotalItemData.Prop_AddOneStep) && (play.IsDecided || GameManager.Ads.ShowRewardedAd(ExtraSlotAdvert))) return;
        if (player.UseItem(TotalItemData.Prop_AddOneStep, 1, true)) ShowUseAddOneStepSkill();
        else GameManager.UI.ShowUIForm("BoostPurchaseMenu", userData: TotalItemData.Prop_AddOneStep);
    }

    /// <summary>The slot counts at once; its button bursts.</summary>
    void ShowUseAddOneStepSkill()
    {
        if (!play.HasExtraSlot) play.AddSlot();
    }

    readonly record struct PropRule(int UnlockLevel, string ChooseSound, ObjectiveType Objective);
}
