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

    /// <summary>No tap gets past it. In a window that is taller than its picture, it goes on above and below as its own reflection.</summary>
    public static Sprite Show(string key) => new Scene(key) { TakesTaps = true };

    sealed class Scene(string key) : Sprite(key)
    {
        /// <summary>The outermost pixels of a picture are half see-through.</summary>
        const float Overlap = 6;

        Sprite[] reflections = [];

        public override bool Covers(Vector2 point) => true;

        protected override void OnEnable()
        {
            Stage.Current.Resized += Reflect;
            Reflect();
        }

        protected override void OnDisable()
        {
            Stage.Current.Resized -= Reflect;
            base.OnDisable();
        }

        void Reflect()
        {
            foreach (var old in reflections) old.Destroy();
            reflections = Stage.Current.Root.Height <= Height ? [] : [Reflection(Height - Overlap), Reflection(Overlap - Height)];
        }

        /// <summary>Turned and then mirrored, it stands on its head.</summary>
        Sprite Reflection(float y) => Add(new Sprite(Key) { Y = y, Rotation = 180, FlipX = true });
    }
}
