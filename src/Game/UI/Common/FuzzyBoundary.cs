using Velmora.Game.Activities;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.UI;

/// <summary>
/// What a window shows that is wider than the canvas: whatever fills the canvas goes on there, blurred and darker, and what darkens it
/// darkens its sides too. Once shown it stays; in a narrow window its two sides have no width.
/// </summary>
public sealed class FuzzyBoundary : UIForm
{
    /// <summary>Nobody notices that the sides follow a little later.</summary>
    const int FramesBetweenLooks = 6;

    /// <summary>So far the sides lie over the canvas: in its last pixel the map's stall may shine past the edge of a page.</summary>
    const float Hem = 3;

    readonly Side left = new(-1), right = new(1);
    readonly Dimness dimness = new();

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
        dimness.Look();
        if (dimness.Ground is not { } ground) return;
        if (ground.ActiveInTree) StandBefore(ground);
        var layers = LayersOf(ground).ToArray();
        foreach (var side in (ReadOnlySpan<Side>)[left, right]) side.Show(layers, ground.Tint, new(width, Height));
    }

    /// <summary>
    /// The sides hide what leaves the canvas of the page that they go on with, and of the map. What opens over it reaches across them by
    /// itself: the dark behind a popup, the light around a prize, cards that fly.
    /// </summary>
    void StandBefore(Node ground)
    {
        var page = ground.SelfAndAncestors().First(node => node.Parent == Stage.Current.Root).SiblingIndex;
        var place = Math.Max(page, GameManager.UI.GetUIGroup(UIFormType.TopUI)!.SiblingIndex);
        var own = UIGroup!.SiblingIndex;
        if (own != place + 1) UIGroup.SiblingIndex = own < place ? place : place + 1;
    }

    /// <summary>A place has light and adornments on its land. Of what is climbed, the strips in sight: the sides follow.</summary>
    static IEnumerable<(Painted, Vector2)> LayersOf(Painted ground) => ground switch
    {
        { Parent: TallScene scene } => scene.Children.OfType<Sprite>().Where(strip => strip.Active)
            .Select(strip => ((Painted)strip, strip.CanvasPosition)),
        Sprite => ground.Parent!.Children.Skip(ground.SiblingIndex + 1).TakeWhile(node => node.GetType() == typeof(Sprite))
            .Where(node => node.Active).Select(node => ((Painted)node, node.Position)).Prepend((ground, default)),
        _ => [(ground, default)],
    };

    /// <summary>Beside the canvas its ground is mirrored, so that it goes on without a seam. Painted once for each.</summary>
    sealed class Side(int side) : KitPart
    {
        const float Blur = 16, Seam = 46;

        /// <summary>The outermost pixels of a picture are half see-through.</summary>
        const float Overlap = 3;

        (Painted Picture, Vector2 Place)[] ground = [];
        string looks = "";

        protected override float Reach => 0;

        protected override object LookKey => (typeof(Side), side, looks);

        public void Show((Painted Picture, Vector2 Place)[] layers, SKColor tint, Vector2 size)
        {
            ground = layers;
            Change(ref looks, string.Join(' ', layers.Select(layer => layer.Picture.Looks)));
            Tint = tint;
            Size = size.X > 0 ? size with { X = size.X + Hem } : size;
            X = side * (Stage.CanvasWidth + size.X - Hem) / 2;
        }

        protected override void Paint(SKCanvas canvas)
        {
            canvas.ClipRect(Box);
            GoOn(canvas);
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
                foreach (var (picture, spot) in ground)
                {
                    using var layer = canvas.At(spot.X, -spot.Y);
                    picture.PaintOn(canvas);
                }
            }
            canvas.Restore();
        }
    }

    /// <summary>What darkens the canvas behind the sides darkens them too.</summary>
    sealed class Dimness : Node
    {
        readonly List<(Shade Shade, float Alpha)> shades = [];
        bool isPassed;

        public Dimness() => Stretch = true;

        /// <summary>What fills the canvas in front of all else that does; a page that doesn't lies over the last that did.</summary>
        public Painted? Ground { get; private set; }

        public void Look()
        {
            shades.Clear();
            isPassed = false;
            LookAt(Stage.Current.Root, 1, isLifted: false);
        }

        protected override void Draw(Brush brush)
        {
            var reach = Stage.Current.VisibleSize.X / 2;
            if (reach <= Width / 2) return;
            Look();
            foreach (var (shade, alpha) in shades)
            {
                foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(-reach, Hem - Width / 2), (Width / 2 - Hem, reach)])
                {
                    var side = new SKRect(from, -Height / 2, to, Height / 2);
                    brush.PlaceCanvas(this, side, HashCode.Combine(shade, shade.Color, alpha));
                    shade.Darken(brush, side, alpha);
                }
            }
        }

        /// <summary>Back to front: a ground covers the shades before it. What comes after the sides, or is lifted, reaches them itself.</summary>
        void LookAt(Node node, float alpha, bool isLifted)
        {
            isPassed |= node == this;
            if (!node.Active || node.Alpha == 0) return;
            alpha *= node.Alpha;
            isLifted |= node.SortOrder > 0;
            if (IsGround(node))
            {
                Ground = (Painted)node;
                shades.Clear();
            }
            else if (node is Shade shade && !isPassed && !isLifted) shades.Add((shade, alpha));
            for (var i = 0; i < node.Children.Count; i++) LookAt(node.Children[i], alpha, isLifted);
        }

        /// <summary>A cloth, the picture of a whole scene, or a strip of a tall one. On a poster a scene is smaller.</summary>
        static bool IsGround(Node node) => node is Cloth
            or Sprite { Key: not "", Width: Stage.CanvasWidth, Height: SceneFrame.Height, Scale: 1 }
            or Sprite { Parent: TallScene };
    }
}
