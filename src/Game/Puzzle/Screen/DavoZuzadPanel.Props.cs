namespace Velmora.Game;

/// <summary>The props: when each can be used, what it costs, and how it acts.</summary>
public sealed partial class DavoZuzadPanel
{
    static readonly Dictionary<TotalItemType, (int UnlockLevel, string ChooseSound)> PropRules = new()
    {
        [TotalItemType.Prop_Back] = (5, "SFX_UndoTool_Choose"),
        [TotalItemType.Prop_ChangePos] = (9, "SFX_ShuffleTool_Choose"),
        [TotalItemType.Prop_Absorb] = (13, "SFX_MagnetTool_Choose"),
        [TotalItemType.Prop_Grab] = (20, "SFX_GrappleTool_Choose"),
    };

    /// <summary>Bigger boards grow, and undo, crane and continue act on the board instead of the holding row.</summary>
    static bool ChangesScale => GameManager.Firebase.GetBool(Constant.RemoteConfig.ItemFunction_Change_Scale, false);

    static bool IsUnLock(TotalItemData prop) =>
        GameManager.PlayerData.NowLevel >= PropRules[prop.TotalItemType].UnlockLevel && GameManager.PlayerData.IsSkillUnlock(prop.TotalItemType);

    /// <summary>Every use of a prop passes here: a press, or one that is free.</summary>
    void HandleSkillEvent(SkillItem skill, bool isForceUse)
    {
        var prop = skill.Prop;
        if (!isForceUse && !IsUnLock(prop))
        {
            GameManager.UI.ShowWeakHint("Theme.Unlock at Level {0}", PropRules[prop.TotalItemType].UnlockLevel.ToString(System.Globalization.CultureInfo.InvariantCulture));
            skill.ShowLockAnim();
            return;
        }
        if (play.IsGameWin || play.IsGameLose || !FindsWork(prop)) return;
        if (!isForceUse && !Pay(prop)) return;

        GameManager.Sound.PlayAudio(PropRules[prop.TotalItemType].ChooseSound);
        switch (prop.TotalItemType)
        {
            case TotalItemType.Prop_Back: play.Undo(toBoard: ChangesScale); break;
            case TotalItemType.Prop_ChangePos: play.Shuffle(); break;
            case TotalItemType.Prop_Absorb:
                GameManager.Sound.PlayAudio("SFX_MagnetTool");
                play.Absorb();
                break;
            case TotalItemType.Prop_Grab:
                GameManager.Sound.PlayAudio("SFX_GrappleTool");
                play.Grab(pull: ChangesScale);
                break;
        }
        RefreshProps();
    }

    bool FindsWork(TotalItemData prop) => prop.TotalItemType switch
    {
        TotalItemType.Prop_Back => play.Bar.OpenCount > 0,
        TotalItemType.Prop_ChangePos => play.Board.Count > 1,
        TotalItemType.Prop_Absorb => play.Board.OrdinaryCount > 0 || play.HoldingRow.Count > 0,
        TotalItemType.Prop_Grab => ChangesScale ? play.Board.OrdinaryCount > 0 : play.Bar.OpenCount > 0,
        _ => false,
    };

    /// <summary>Without stock the purchase is offered instead.</summary>
    static bool Pay(TotalItemData prop)
    {
        var player = GameManager.PlayerData;
        if (!player.CheckNum(prop))
        {
            GameManager.UI.ShowUIForm("SkillPropPurchaseMenu", userData: prop);
            return false;
        }
        if (!player.UseItem(prop, 1, true)) return false;
        GameManager.Firebase.RecordMessageByEvent("Level_Prop_Use", ("Level", player.NowLevel), ("PropID", prop.ID));
        return true;
    }

    void RefreshProps()
    {
        foreach (var skill in skills) skill.Show(GameManager.PlayerData.GetItemNum(skill.Prop), IsUnLock(skill.Prop));
        bar.ExtraSlot.Refresh(GameManager.PlayerData.GetItemNum(TotalItemData.Prop_AddOneStep), hasAdvert: false);
        RefreshSkillItemState();
    }

    /// <summary>Dims the props that would find nothing to do.</summary>
    void RefreshSkillItemState()
    {
        if (PanelData == null) return;
        skills[0].SetState(play.Bar.OpenCount > 0);
        skills[1].SetState(play.Board.OrdinaryCount > 0 && play.Board.KindCount > 1);
        skills[2].SetState(play.Board.OrdinaryCount > 0 || play.HoldingRow.Count > 0);
        skills[3].SetState(play.Bar.OpenCount > 0);
    }

    void PressExtraSlot()
    {
        if (play.IsGameWin || play.IsGameLose) return;
        if (GameManager.PlayerData.UseItem(TotalItemData.Prop_AddOneStep, 1, true)) bar.ExtraSlot.Open(play.AddSlot);
        else GameManager.UI.ShowUIForm("BoostPurchaseMenu", userData: TotalItemData.Prop_AddOneStep);
    }
}
