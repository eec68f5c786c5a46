using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;

namespace Velmora.Game.Puzzle;

/// <summary>
/// What a level introduces: a prop that comes with it, or something new on its tiles. The start of the level goes on afterwards.
/// </summary>
public sealed partial class DavoZuzadPanel
{
    static readonly Dictionary<int, int> ElementOfLevel = new()
    {
        [Constant.GameConfig.UnlockElementIceLevel] = AttachIds.Ice,
        [Constant.GameConfig.UnlockElementGlueLevel] = AttachIds.Glue,
        [Constant.GameConfig.UnlockElementFireworksLevel] = DavoZuzadUtil.FireworkTileID,
        [Constant.GameConfig.UnlockElementCurtainLevel] = AttachIds.OpenCurtain,
    };

    /// <summary>The picture of a tile, wherever it is now.</summary>
    internal TileItem ViewOf(TileItemData tile) => board[tile];

    /// <summary>The start of the level goes on: introductions call it when they are over, however they ended.</summary>
    internal void FinishIntroduction()
    {
        var goOn = ElementGuideFinish;
        ElementGuideFinish = null;
        goOn?.Invoke();
    }

    /// <summary>Later in this same level, but never in the place of the pause page, nor once the level is given up.</summary>
    void AfterPopups(float seconds, Action action) => After(seconds, () =>
    {
        if (PanelData!.IsGivenUp) return;
        if (GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI)) || GameManager.UI.IsAsyncLoading) AfterPopups(0.1f, action);
        else action();
    });

    /// <summary>Notes the props that the player has come past, and introduces the one of this level.</summary>
    bool RefreshSkillUnlockData(int level)
    {
        var isCalendar = ProcedureUtil.IsCalendarLevel; // it opens long after the last prop
        PlayerBehaviorModel.Instance.RecordSkillUnlock([
            .. PropRules.Where(rule => isCalendar || level > rule.Value.UnlockLevel).Select(rule => rule.Key),
        ]);
        RefreshProps();
        if (isCalendar) return false;
        var skill = Array.Find(skills, skill => PropRules[skill.Prop.TotalItemType].UnlockLevel == level);
        if (skill == null || GameManager.PlayerData.IsSkillUnlock(skill.Prop.TotalItemType)) return false;
        ShowUnlockPanel(skill);
        return true;
    }

    void ShowUnlockPanel(SkillItem skill)
    {
        RewardManager.Instance.AddNeedGetReward(skill.Prop, PropPack.Count);
        GameManager.PlayerData.RecordSkillUnlock(skill.Prop.TotalItemType);
        HoldTaps();
        IsShowingRewardAnim = true;
        AfterPopups(0.5f, () =>
        {
            // undo needs something to take back
            if (skill.Prop == TotalItemData.Prop_Back && play.Board.Tiles.LastOrDefault(tile => !tile.IsBeCover) is { } tile)
                play.Take(tile);
            IsRefresh = false;
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.SkillUnlockRewardPanel, autoGetReward: false, () =>
            {
                IsShowingRewardAnim = false;
                SkillUnlockAnim(skill);
            });
        });
    }

    /// <summary>The padlock springs open, and a finger leads to the first use, which is free.</summary>
    void SkillUnlockAnim(SkillItem skill)
    {
        skillFree = skill.Prop;
        skill.ShowSkillUnlockAnim(GameManager.PlayerData.GetItemNum(skill.Prop));
        AfterPopups(1.2f, () =>
        {
            skill.SetFree(true);
            RefreshProps();
            FreeTaps();
            var type = GuideOf(skill.Prop);
            if (type is GuideType.Skill_Back or GuideType.Skill_Grab && play.Bar.OpenCount < 1) FinishIntroduction();
            else
            {
                CommonGuideMenuUtil.ShowSkillGuide(
                    type, skill, play.Bar.Tiles.Select(ViewOf), () => After(type == GuideType.Skill_Absorb ? 4 : 2, FinishIntroduction));
            }
        });
    }

    static GuideType GuideOf(TotalItemData prop) => prop.TotalItemType switch
    {
        TotalItemType.Prop_Back => GuideType.Skill_Back,
        TotalItemType.Prop_ChangePos => GuideType.Skill_ChangePos,
        TotalItemType.Prop_Absorb => GuideType.Skill_Absorb,
        _ => GuideType.Skill_Grab,
    };

    bool ShowElementUnlockPanel(int level)
    {
        if (ProcedureUtil.IsCalendarLevel || NewElementOf(level) is not { } element) return false;
        HoldTaps();
        AfterPopups(2, () => GameManager.UI.ShowUIForm(nameof(ElementUnlockPanel), _ =>
        {
            FreeTaps();
            RecordMet(element);
        }, () =>
        {
            FreeTaps();
            FinishIntroduction();
        }, element));
        return true;
    }

    /// <summary>Who has left the level before its notice came hasn't met it yet.</summary>
    int? NewElementOf(int level)
    {
        if (ElementOfLevel.TryGetValue(level, out var element))
            return Stage.Current.Settings.GetInt(MetElementKey(element)) == 0 ? element : null;
        return CommonModel.Instance.Data.NewPlayerForGoldCollection && PanelData is { DavoZuzadData.GoldTileCount: > 0 }
            ? AttachIds.Gold
            : null;
    }

    static void RecordMet(int element)
    {
        if (element == AttachIds.Gold) CommonModel.Instance.SetNewPlayerForGoldCollection(false);
        else Stage.Current.Settings.SetInt(MetElementKey(element), 1);
        GameManager.Task.AddSaveDataTask();
    }

    static string MetElementKey(int element) => $"IsElementPanelPopup_{element}";

    /// <summary>Who plays without adverts is offered a pack for a hard level, unless this level's was bought already.</summary>
    static bool ShowLevelSupportPackMenu(Action closed)
    {
        if (Shop.LevelPacks.SupportForm is not { } menu) return false;
        GameManager.UI.ShowUIForm(menu, form => form.SetHideCompleteAction(closed), closed);
        return true;
    }
}
