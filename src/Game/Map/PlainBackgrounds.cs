namespace Velmora.Game.Map;

/// <summary>Holds what lies behind a map, across the whole screen.</summary>
public sealed class MapBgManager : Node
{
    public MapBgManager() => Stretch = true;
}

/// <summary>A sky and nothing else, for behind a map that has no place to show.</summary>
public class DefaultMapBg : UIForm
{
    public DefaultMapBg()
    {
        UIType = UIFormType.BgUI;
        Add(new MapBgManager { Children = [new FestiveSky()] });
    }
}

/// <summary>The same sky, seen only between its show and its hide.</summary>
public sealed class GameSplashBG : DefaultMapBg
{
    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        Active = true;
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        base.OnHide(hideSuccessAction, userData);
        Active = false;
    }
}
