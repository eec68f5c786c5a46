namespace Velmora.Game.Frame;

public enum SceneType { None, Menu, Map, Game }

public enum SceneChangeType { None, MenuToMap, MapToGame, GameToMap }

/// <summary>Which part of the game is showing, and how the player came there.</summary>
public sealed class SceneComponent : FrameworkComponent
{
    public SceneType SceneType { get; private set; }

    /// <summary>The last way between two parts. Features on the map ask MapSteps.IsColdStart.</summary>
    public SceneChangeType SceneChangeType { get; private set; }

    public void SetSceneType(SceneType type)
    {
        SceneChangeType = (SceneType, type) switch
        {
            (SceneType.Menu, SceneType.Map) => SceneChangeType.MenuToMap,
            (SceneType.Map, SceneType.Game) => SceneChangeType.MapToGame,
            (SceneType.Game, SceneType.Map) => SceneChangeType.GameToMap,
            _ => SceneChangeType,
        };
        SceneType = type;
    }
}
