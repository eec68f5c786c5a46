using Velmora.Game.LevelFlow;
using Velmora.Game.Map;

namespace Velmora.Game.Data;

/// <summary>
/// Another saved game takes this one's place. That may be chosen over any screen, and whatever is open then belongs to a game that is
/// gone: the player comes to rest on the map of the new one.
/// </summary>
public static class RestoredGame
{
    /// <summary>How often it has happened since the start: work that takes a while can tell by it that its game is gone.</summary>
    public static int TakeOvers => Stage.Current.Single<Tally>().Count;

    /// <param name="replaceRecords">Writes the other game into the player's records.</param>
    public static void TakeOver(Action replaceRecords)
    {
        var place = GameManager.Procedure.CurrentProcedure;
        if (place is MapProcedure) ClearMap();
        else if (place is ProcedureGame && ProcedureUtil.IsCalendarLevel)
            GameManager.Task.CalendarChallengeManager.CalendarChallengeFail();

        replaceRecords();
        Stage.Current.Single<Tally>().Count++;
        LevelPayout.Forget();
        BoosterChoice.Forget();
        GameManager.Sound.FollowSettings();
        LevelAttempt.Begin(costLife: false); // a life that the other game spent isn't this one's to get back
        MapLevelBtn.ShownLevel = GameManager.PlayerData.NowLevel;
        GameManager.Event.FireNow(null, CommonEventArgs.Create(CommonEventType.RefreshUIBySyncData));

        if (place is MapProcedure) ShowMapAnew();
        else if (place is ProcedureGame) ProcedureUtil.ProcedureGameToMap();
    }

    /// <summary>Before the records change, so that what a screen books as it closes goes to the game it belonged to.</summary>
    static void ClearMap()
    {
        GameManager.Process.UnregisterAll();
        foreach (var form in GameManager.UI.GetAllLoadedUIForms().Where(StandsBeforeMap)) GameManager.UI.HideUIForm(form);
        EntranceFlyObjectManager.Instance.Clear();
        RewardManager.Instance.OnRelease();
    }

    static bool StandsBeforeMap(UIForm form) =>
        form is not MapTopPanelManager && form.UIType is UIFormType.CenterUI or UIFormType.PopupUI or UIFormType.GuideUI;

    static void ShowMapAnew()
    {
        GameManager.UI.RefreshUIByFirebaseLogin();
        GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
    }

    sealed class Tally
    {
        public int Count;
    }
}
