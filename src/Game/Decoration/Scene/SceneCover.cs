namespace Velmora.Game.Decoration;

/// <summary>Belongs on a page that hides the map's scene altogether: while it shows, the scene isn't drawn.</summary>
sealed class SceneCover : Node
{
    Node? scene;

    /// <summary>One page may open before the other has closed.</summary>
    static HashSet<SceneCover> Showing => Stage.Current.Single<HashSet<SceneCover>>();

    protected override void OnEnable()
    {
        scene = GameManager.UI.GetUIForm<MapDecorationBGPanel>();
        scene?.Alpha = 0;
        Showing.Add(this);
    }

    protected override void OnDisable()
    {
        Showing.Remove(this);
        if (Showing.Count == 0) scene?.Alpha = 1;
    }
}
