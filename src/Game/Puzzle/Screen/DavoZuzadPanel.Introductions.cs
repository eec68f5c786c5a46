namespace Velmora.Game;

/// <summary>What a level introduces. A new prop is handed over without ceremony until the introductions have forms of their own.</summary>
public sealed partial class DavoZuzadPanel
{
    const int GiftOfNewProp = 3;

    /// <summary>Notes the props that the player has come past, and introduces the one of this level.</summary>
    bool RefreshSkillUnlockData(int level)
    {
        if (ProcedureUtil.IsCalendarLevel) return false;
        PlayerBehaviorModel.Instance.RecordSkillUnlock([.. PropRules.Where(rule => level > rule.Value.UnlockLevel).Select(rule => rule.Key)]);
        var skill = Array.Find(skills, skill => PropRules[skill.Prop.TotalItemType].UnlockLevel == level);
        if (skill == null || GameManager.PlayerData.IsSkillUnlock(skill.Prop.TotalItemType)) return false;
        GameManager.PlayerData.AddItemNum(skill.Prop, GiftOfNewProp);
        GameManager.PlayerData.RecordSkillUnlock(skill.Prop.TotalItemType);
        After(1.2f, () =>
        {
            skillFree = skill.Prop;
            skill.SetFree(true);
            skill.ShowSkillUnlockAnim(GameManager.PlayerData.GetItemNum(skill.Prop));
            FinishIntroduction();
        });
        return true;
    }

    void FinishIntroduction()
    {
        var goOn = ElementGuideFinish;
        ElementGuideFinish = null;
        goOn?.Invoke();
    }

    /// <summary>Ice, glue and their like have nobody yet who introduces them.</summary>
    static bool ShowElementUnlockPanel(int level) => false;

    /// <summary>Nothing is on offer for hard levels yet.</summary>
    static bool ShowLevelSupportPackMenu(Action closed) => false;
}
