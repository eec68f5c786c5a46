namespace Velmora.Game.Frame;

/// <summary>Shows the splash and waits for its logo.</summary>
public sealed class ProcedureMenu : ProcedureBase
{
    public const string Splash = "SplashLoadingMenuManager";

    bool isSplashOver;
    ISplash? splash;

    public override void OnEnter()
    {
        GameManager.Scene.SetSceneType(SceneType.Menu);
        GameManager.UI.ShowUIForm(Splash, form =>
        {
            splash = form as ISplash;
            isSplashOver = splash == null;
        }, () => isSplashOver = true);
    }

    public override void OnUpate(float elapseSeconds, float realElapseSeconds)
    {
        if (isSplashOver || splash?.LogoShowAnimComplete == true) ChangeState<ProcedureResourcesPreload>();
    }
}

/// <summary>The start-up's screen, as the start-up uses it.</summary>
public interface ISplash
{
    bool LogoShowAnimComplete { get; }

    /// <summary>The bar has reached its target.</summary>
    bool CheckSliderAnimComplete { get; }

    /// <summary>From 0 to 1; a smaller value than before is ignored.</summary>
    void SetTargetValue(float value);
}
