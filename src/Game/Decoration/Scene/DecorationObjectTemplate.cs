namespace Velmora.Game.Decoration;

/// <summary>One look of an object: its picture, the red glow that says it can be restored, and the sound it repeats.</summary>
public class DecorationObjectTemplate : Node
{
    RedShine? shine;

    /// <param name="type">0 is worn out, 1 restored.</param>
    public DecorationObjectTemplate(AreaPiece piece, int type, string sound = "")
    {
        Size = piece.Size;
        Body = Add(new Node { Size = Size, Pivot = Anchors.Bottom, Anchor = Anchors.Bottom }); // things grow from the ground
        foreach (var picture in type > 0 ? piece.Restored : piece.Worn != null ? [piece.Worn] : [])
        {
            var sprite = Body.Add(MovingPart.Show(picture, piece.Position));
            if (picture.Motion == null) Picture = sprite;
        }
        Name = Picture?.Key ?? "";
        if (sound != "") Sound = Add(new AutoPlaySound(sound, playSoundInterval: 6 + piece.PositionId * 0.7f));
    }

    /// <summary>The picture, with whatever moves in it.</summary>
    public Node Body { get; }

    /// <summary>Null where nothing is seen yet.</summary>
    public Sprite? Picture { get; }

    public AutoPlaySound? Sound { get; }

    /// <summary>Weak devices go without: it would keep them drawing.</summary>
    public bool Glows
    {
        get => shine != null;
        set
        {
            if (value == Glows) return;
            shine?.Destroy();
            shine = value && Picture != null && !SystemInfoManager.IsLowPerformanceMachine()
                ? Add(new RedShine(Picture.Key) { Size = Picture.Size, Position = Picture.Position }, 0)
                : null;
        }
    }

    public void Hop()
    {
        if (!Body.IsMoving()) Body.JumpTo(Vector2.Zero, 36, 0.6f, jumps: 2);
    }

    /// <summary>
    /// The show of a piece that has its own. It lies over the restored one, removes itself, and answers how long the game waits.
    /// </summary>
    public virtual float GiveWayTo(DecorationObjectTemplate restored, DecorationArea area)
    {
        Destroy();
        return 0;
    }

    /// <summary>The outline of a picture as a soft light, which pulses.</summary>
    sealed class RedShine(string key) : KitPart
    {
        static readonly SKColor LightColor = new(181, 52, 52);

        protected override float Reach => 70;

        protected override object LookKey => (typeof(RedShine), key);

        protected override void OnEnable()
        {
            this.KillTweens();
            Alpha = 1;
            this.FadeTo(0.6f, 1).SetLoops(-1, yoyo: true);
        }

        protected override void Paint(SKCanvas canvas)
        {
            var light = LightColor.Mix(Palette.Urgent, 0.7f).Lighter(0.1f);
            // faint parts, as the shadow on the ground, are left out; the rest is spread and made strong again
            using var solid = SKColorFilter.CreateColorMatrix(Dye(light, strength: 4, threshold: 2));
            using var strong = SKColorFilter.CreateColorMatrix(Dye(light, strength: 2.6f, threshold: 0));
            using var outline = SKImageFilter.CreateColorFilter(solid);
            using var spread = SKImageFilter.CreateBlur(11, 11, outline);
            using var paint = new SKPaint { ImageFilter = spread, ColorFilter = strong };
            canvas.SaveLayer(paint);
            Pictures.Find(key)?.Paint(canvas);
            canvas.Restore();
        }

        static float[] Dye(SKColor color, float strength, float threshold) =>
            [0, 0, 0, 0, color.Red / 255f, 0, 0, 0, 0, color.Green / 255f, 0, 0, 0, 0, color.Blue / 255f, 0, 0, 0, strength, -threshold];
    }
}
