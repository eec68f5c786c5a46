namespace Velmora.Game.UI;

/// <summary>What the back key does on each screen: the first case that applies decides.</summary>
sealed class BackKey(GameUIComponent ui)
{
    const string QuitQuestion = "TopSureQuitPanel", Level = ProcedureGame.Level;

    public void Press()
    {
        try
        {
            Decide();
        }
        catch (Exception exception)
        {
            Log.Error("back key", exception);
            ui.ShowUIForm(QuitQuestion);
        }
    }

    void Decide()
    {
        if (IsOnScreen("LoadingMenu") || GameManager.Ads.IsShowing) return;
        if (IsOnScreen(QuitQuestion)) ui.HideUIForm(QuitQuestion);
        else if (RewardsTakeIt() || ui.IsHasFormInGroup("GuideUI")) return;
        else if (Current(UIFormType.PopupUI) is { ActiveInTree: true } popup)
        {
            if (!popup.IsGuide) Leave(popup); // the others may not be closed
        }
        else if (Current(UIFormType.CenterUI) is not { IsGuide: false } screen) AskFromBaseScreen();
        else if (screen.ActiveInTree) Leave(screen);
    }

    void AskFromBaseScreen()
    {
        if (IsBetweenScreens()) return;
        if (ui.HasUIForm(Level)) ui.ShowUIForm("GameSettingPanel", userData: "ShowByClick");
        else ui.ShowUIForm(QuitQuestion);
    }

    /// <summary>A question would come up over the level, or the map, that is on its way.</summary>
    bool IsBetweenScreens() => GameManager.Procedure.CurrentProcedure switch
    {
        MapProcedure map => map.IsToGame,
        ProcedureGame => !ui.HasUIForm(Level),
        ProcedureMapPreload => true,
        _ => false,
    };

    void Leave(UIForm form)
    {
        if (form is ICustomOnEscapeBtnClicked custom) custom.OnEscapeBtnClicked();
        else ui.HideUIForm(form);
    }

    UIForm? Current(UIFormType type) => ui.GetUIGroup(type)?.CurrentUIForm;

    bool IsOnScreen(string name) => ui.GetUIForm(name) is { ActiveInTree: true };

    /// <summary>Rewards that are still on their way, or a reward panel whose backdrop is pressed instead.</summary>
    static bool RewardsTakeIt() => Stage.Current.Single<RewardBackKey>().TakesIt?.Invoke() == true;
}

/// <summary>The reward panels register here how they answer the back key.</summary>
public sealed class RewardBackKey
{
    public Func<bool>? TakesIt { get; set; }
}
