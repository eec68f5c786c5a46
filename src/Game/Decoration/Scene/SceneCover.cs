namespace Velmora.Game.Decoration;

/// <summary>Belongs on a page that hides the map's scene altogether: while it shows, the scene isn't drawn.</summary>
sealed class SceneCover : Node
{
    Node? scene;

    protected override void OnEnable()
    {
        scene = GameManager.UI.GetUIForm<MapDecorationBGPanel>();
        scene?.Alpha = 0;
    }

    protected override void OnDisable() => scene?.Alpha = 1;
}
