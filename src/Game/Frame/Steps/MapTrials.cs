namespace Velmora.Game.Frame;

/// <summary>For tests and the album, on their way to something else.</summary>
public static class MapTrials
{
    /// <summary>Closes the popups and guides that the map's steps show, until the map is the player's.</summary>
    /// <param name="until">Or until this step has its turn.</param>
    public static void PassMapSteps(this StageDriver driver, float limit = 60, ProcessType? until = null) => driver.AdvanceUntil(() =>
    {
        if (until != null && GameManager.Process.CurrentProcessName == $"{until}") return true;
        if (GameManager.Procedure.CurrentProcedure is ProcedureExecuteProcess)
        {
            var greetings = GameManager.UI.GetAllLoadedUIForms().Where(form => form.UIType is UIFormType.PopupUI or UIFormType.GuideUI);
            foreach (var form in greetings.Where(form => form.Active && form is not GlobalMaskPanel)) GameManager.UI.HideUIForm(form);
            GameManager.UI.HideUIForm(Merge.MergeManager.Instance.Activity?.Look.OpenBoard); // it opens by itself when boxes pile up
            GameManager.UI.HideUIForm(GameManager.UI.GetUIForm<Dig.HiddenTempleMainMenu>()); // as the dig does for pickaxes
            if (GameManager.UI.GetUIGroup(UIFormType.CenterUI)?.CurrentUIForm is { Active: true } page
                && page is Beanstalk.ClimbBeanstalkMenu or EndlessChest.EndlessChestPanel or BalloonRace.BalloonRiseMainMenu)
                GameManager.UI.HideUIForm(page);
        }
        return GameManager.Procedure is { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.None };
    }, limit, "the map");

    /// <summary>As if the map had been reached from a level. None of its steps run.</summary>
    public static void ComeFromLevel()
    {
        GameManager.Scene.SetSceneType(SceneType.Game);
        GameManager.Scene.SetSceneType(SceneType.Map);
    }

    /// <summary>As if a level had just been left.</summary>
    public static void BeginReturn()
    {
        GameManager.Scene.SetSceneType(SceneType.Game);
        GameManager.Procedure.ProcedureSkipType = ProcedureSkipType.GameToMap;
        GameManager.Procedure.ChangeState<ProcedureMapPreload>();
    }
}
