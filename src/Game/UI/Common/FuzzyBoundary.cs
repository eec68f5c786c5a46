using Velmora.Game.Activities;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.UI;

/// <summary>
/// What a window shows that is wider than the canvas: the scene behind everything goes on there, blurred and darker; before the
/// first one, velvet. Once shown it stays; in a narrow window its two sides have no width.
/// </summary>
public sealed class FuzzyBoundary : UIForm
{
    /// <summary>Nobody notices that the sides follow a little later.</summary>
    const int FramesBetweenLooks = 6;

    /// <summary>So far the sides lie over the canvas: in its last pixel the map's stall may shine past the edge of a page.</summary>
    const float Hem = 3;

    readonly Side left = new(-1), right = new(1);
    readonly Dimness dimness = new();
    (string Key, Vector2 Place)[] layers = [];
    SKColor tint = SKColors.White;

    public FuzzyBoundary()
    {
        (UIType, KeepsSides, BlocksTaps) = (UIFormType.FuzzyBoundaryUI, true, false);
        Children = [left, right, dimness];
    }

    public override bool IsAutoRelease => false;

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        var width = MathF.Max(0, (Stage.Current.VisibleSize.X - Stage.CanvasWidth) / 2);
        if (width == 0 && left.Width == 0 || Stage.Current.Clock.Frame % FramesBetweenLooks != 0) return;
        dimness.Scene = FindScene(Stage.Current.Root);
        if (dimness.Scene is { } scene) // a page without one lies over the last that was seen
        {
            (layers, tint) = (scene.Parent is TallScene tall ? [.. StripsOf(tall)] : [(scene.Key, default), .. LaidOn(scene)], scene.Tint);
        }
        foreach (var side in (ReadOnlySpan<Side>)[left, right]) side.Show(layers, tint, new(width, Height));
    }

    /// <summary>The light and the adornments on the ground of a place.</summary>
    static IEnumerable<(string, Vector2)> LaidOn(Sprite scene) => scene.Parent!.Children.Skip(scene.SiblingIndex + 1)
        .TakeWhile(node => node.GetType() == typeof(Sprite))
        .Where(node => node.Active)
        .Select(node => (((Sprite)node).Key, node.Position));

    /// <summary>Where they stand now: the sides follow a climb from strip to strip.</summary>
    static IEnumerable<(string, Vector2)> StripsOf(TallScene scene) =>
        scene.Children.OfType<Sprite>().Where(strip => strip.Active).Select(strip => (strip.Key, strip.CanvasPosition));

    /// <summary>The last picture of a whole scene, or of a tall one's strips, that is drawn; on a poster it is smaller.</summary>
    static Sprite? FindScene(Node node)
    {
        for (var i = node.Children.Count - 1; i >= 0; i--)
        {
            var child = node.Children[i];
            if (!child.Active || child.Alpha == 0) continue;
            if (FindScene(child) is { } scene) return scene;
            if (child is Sprite { Key: not "", Width: Stage.CanvasWidth, Height: SceneFrame.Height, Scale: 1 }
                or Sprite { Parent: TallScene }) return (Sprite)child;
        }
        return null;
    }

    /// <summary>Beside the canvas the scene is mirrored, so that it goes on without a seam. Painted once for each scene.</summary>
    sealed class Side(int side) : KitPart
    {
        const float Blur = 16, Seam = 46;

        /// <summary>The outermost pixels of a picture are half see-through.</summary>
        const float Overlap = 3;

        (string Key, Vector2 Place)[] scene = [];
        string looks = "";

        protected override float Reach => 0;

        protected override object LookKey => (typeof(Side), side, looks);

        public void Show((string Key, Vector2 Place)[] layers, SKColor tint, Vector2 size)
        {
            scene = layers;
            Change(ref looks, string.Join(' ', layers.Select(layer => layer.Key)));
            Tint = tint;
            Size = size.X > 0 ? size with { X = size.X + Hem } : size;
            X = side * (Stage.CanvasWidth + size.X - Hem) / 2;
        }

        protected override void Paint(SKCanvas canvas)
        {
            canvas.ClipRect(Box);
            if (scene.Length > 0) GoOn(canvas);
            else Velvet(canvas);
            using var dusk = new SKPaint { BlendMode = SKBlendMode.Multiply };
            var (near, far) = (-side * Width / 2, side * Width / 2);
            dusk.Shader = SKShader.CreateLinearGradient(new(near, 0), new(far, 0), Colors("A99BD0 5A4C92"), SKShaderTileMode.Clamp);
            canvas.DrawRect(Box, dusk);
            dusk.BlendMode = SKBlendMode.SrcOver;
            // the canvas lies a little above its surroundings
            dusk.Shader = SKShader.CreateLinearGradient(new(near, 0), new(near + side * Seam, 0), [Ink.WithAlpha(170), Ink.Clear()], SKShaderTileMode.Clamp);
            canvas.DrawRect(Box, dusk);
        }

        void GoOn(SKCanvas canvas)
        {
            // without the box its edges would mix with the nothing beyond them, and let a veil of dusk through
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(Blur, Blur, SKShaderTileMode.Clamp, null, Box) };
            canvas.SaveLayer(soft);
            for (var copy = 1; (copy - 1) * Stage.CanvasWidth - Overlap < Width; copy++)
            {
                using var place = canvas.At(side * (copy * Stage.CanvasWidth - Overlap - (Stage.CanvasWidth + Width) / 2), 0);
                canvas.Scale(copy % 2 == 1 ? -1 : 1, 1);
                foreach (var (key, spot) in scene)
                {
                    using var layer = canvas.At(spot.X, -spot.Y);
                    Pictures.Find(key)?.Paint(canvas);
                }
            }
            canvas.Restore();
        }

        void Velvet(SKCanvas canvas)
        {
            var random = new Random(7);
            var fold = 0f;
            for (var x = -Width / 2; x < Width / 2; x += fold)
            {
                fold = random.Next(90, 230);
                using var cloth = new SKPaint();
                cloth.Shader = SKShader.CreateLinearGradient(
                    new(x, 0), new(x + fold, 0), Colors("46208A 6A38B4 7C48C6 6432AC 46208A"), SKShaderTileMode.Clamp);
                canvas.DrawRect(x, -Height / 2, fold + 1, Height, cloth);
            }
        }
    }

    /// <summary>
    /// What dims the canvas, behind a popup or around what a guide speaks of, dims its sides as well, unless the scene covers it there too.
    /// Above all forms it reaches them by itself.
    /// </summary>
    sealed class Dimness : Node
    {
        public Dimness() => Stretch = true;

        /// <summary>What the sides go on with.</summary>
        public Sprite? Scene { get; set; }

        protected override void Draw(Brush brush)
        {
            var reach = Stage.Current.VisibleSize.X / 2;
            if (reach <= Width / 2) return;
            foreach (var shade in Shade.Showing)
            {
                if (Scene is { ActiveInTree: true } scene && !IsOver(shade, scene) || IsAboveForms(shade)) continue;
                var alpha = shade.ShownAlpha;
                foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(-reach, Hem - Width / 2), (Width / 2 - Hem, reach)])
                {
                    var side = new SKRect(from, -Height / 2, to, Height / 2);
                    brush.PlaceCanvas(this, side, HashCode.Combine(shade, shade.Color, alpha));
                    shade.Darken(brush, side, alpha);
                }
            }
        }

        static bool IsAboveForms(Node? node)
        {
            while (node is { SortOrder: null or <= 0 }) node = node.Parent;
            return node != null;
        }

        /// <summary>Where their branches part, the later one is drawn over the other.</summary>
        static bool IsOver(Node node, Node other)
        {
            for (; other.Parent != null; other = other.Parent)
                for (var own = node; own.Parent != null; own = own.Parent)
                    if (own.Parent == other.Parent) return own.SiblingIndex > other.SiblingIndex;
            return false;
        }
    }
}
