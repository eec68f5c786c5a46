namespace Velmora.Game.Activities;

/// <summary>The place behind an activity's screen.</summary>
public static class Scenes
{
    /// <summary>The painter draws from (0, 0) to (1080, 1920), and on above and below as <see cref="SceneFrame"/> says.</summary>
    public static void Add(string key, Action<SKCanvas> paint) => ScenePictures.Add(key, Stage.CanvasWidth, SceneFrame.Height, canvas =>
    {
        canvas.Translate(-Stage.CanvasWidth / 2, -Stage.CanvasHeight / 2);
        paint(canvas);
    });

    /// <summary>No tap gets past it, not even in a window that is taller than its picture.</summary>
    public static Sprite Show(string key) => new Scene(key) { TakesTaps = true };

    sealed class Scene(string key) : Sprite(key)
    {
        public override bool Covers(Vector2 point) => true;
    }
}
