namespace Velmora.Game.Decoration;

/// <summary>A scene behind everything else. In a window that is taller than the scene it grows, until no edge shows.</summary>
public abstract class SceneForm : UIForm
{
    protected override void OnResized()
    {
        base.OnResized();
        Scale = MathF.Max(1, Height / SceneFrame.Height);
    }
}
