namespace Velmora.Game.Frame;

/// <summary>The first frame: the player's language, their sound settings, the interface.</summary>
public sealed class ProcedureLaunch : ProcedureBase
{
    public override void OnEnter()
    {
        ChooseLanguage();
        GameManager.Sound.FollowSettings();
        GameManager.Localization.Init();
        GameManager.UI.OnInit();
    }

    public override void OnUpate(float elapseSeconds, float realElapseSeconds) => ChangeState<ProcedureMenu>();

    /// <summary>The player's choice, else the system's language, else English. Whatever it is, it is their choice from now on.</summary>
    static void ChooseLanguage()
    {
        var texts = GameManager.Localization;
        var player = GameManager.PlayerData;
        if (!Enum.TryParse(player.Language, out Language language)) language = texts.SystemLanguage;
        if (!texts.CheckLanguageSupport(language)) language = Language.English;
        texts.Language = language;
        player.Language = language.ToString();
    }
}
