using Velmora.Game.Activities;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.UI;

/// <summary>
/// What a window shows that is wider than the canvas: whatever fills the canvas goes on there, blurred and darker, and what darkens it
/// darkens its sides too. Where a page fades in or out over another, its sides do the same. Once shown it stays; in a narrow window its
/// sides have no width.
/// </summary>
public sealed class FuzzyBoundary : UIForm
{
    /// <summary>So far the sides lie over the canvas: in its last pixel the map's stall may shine past the edge of a page.</summary>
    const float Hem = 3;

    readonly List<(Shade Shade, float Alpha)> shades = [];
    readonly Surroundings behind = new() { Active = false }, front = new();
    Painted? ground, groundBehind;
    float groundAlpha;

    public FuzzyBoundary()
    {
        (UIType, KeepsSides, BlocksTaps) = (UIFormType.FuzzyBoundaryUI, true, false);
        Children = [behind, front, new Dimness(shades), new Lookout(Look)];
    }

    public override bool IsAutoRelease => false;

    void Look()
    {
        var width = MathF.Max(0, (Stage.Current.VisibleSize.X - Stage.CanvasWidth) / 2);
        if (width == 0 && front.SideWidth == 0) return;
        FindGround();
        front.Show(ground, new(width, Height)); // a page that fills nothing lies over the last that did
        if (ground != null && groundAlpha == 1) (groundBehind, groundAlpha) = (ground, front.Light);
        behind.Active = groundBehind != null && groundAlpha < 1;
        front.Alpha = behind.Active ? groundAlpha : 1;
        if (behind.Active) behind.Show(groundBehind, new(width, Height), isLit: false);
    }

    /// <summary>
    /// Finds what fills the canvas in front of all else that does, and what darkens it, and has the sides stand right before that page and
    /// the map: they hide what leaves the canvas there. What opens over them reaches across by itself: the dark behind a popup, the light
    /// around a prize, cards that fly.
    /// </summary>
    void FindGround()
    {
        shades.Clear();
        (ground, groundBehind) = (null, null);
        var (place, shadesBehind) = (0, 0);
        var layers = Stage.Current.Root.Children;
        for (var i = 0; i < layers.Count; i++)
        {
            var hasGround = LookAt(layers[i], 1, isLifted: false);
            if (hasGround || layers[i] is UIGroup { GroupName: nameof(UIFormType.TopUI) }) (place, shadesBehind) = (i, shades.Count);
        }
        shades.RemoveRange(shadesBehind, shades.Count - shadesBehind);
        var own = UIGroup!.SiblingIndex;
        if (own != place + 1) UIGroup.SiblingIndex = own < place ? place : place + 1;
    }

    /// <summary>Back to front: a ground covers the shades before it. What is lifted over all forms reaches the sides itself.</summary>
    bool LookAt(Node node, float alpha, bool isLifted)
    {
        if (!node.Active || node.Alpha == 0) return false;
        alpha *= node.Alpha;
        isLifted |= node.SortOrder > 0;
        var hasGround = IsGround(node) && !isLifted;
        if (hasGround)
        {
            shades.Clear();
            if (node.Parent != ground?.Parent) groundBehind = ground;
            // what lights a place lies on its land
            if (node.Parent != ground?.Parent || node is Cloth) (ground, groundAlpha) = ((Painted)node, alpha);
        }
        else if (node is Shade shade && !isLifted) shades.Add((shade, alpha));
        for (var i = 0; i < node.Children.Count; i++) hasGround |= LookAt(node.Children[i], alpha, isLifted);
        return hasGround;
    }

    /// <summary>A cloth, the picture of a whole scene, or a strip of a tall one. On a poster a scene is smaller.</summary>
    public static bool IsGround(Node node) => node is Cloth
        or Sprite { Key: not "", Width: Stage.CanvasWidth, Height: SceneFrame.Height, Scale: >= 1 }
        or Sprite { Parent: TallScene };

    /// <summary>Is drawn before all else: the sides show the same moment as the canvas.</summary>
    sealed class Lookout : Node
    {
        readonly Action look;

        public Lookout(Action look) => (this.look, SortOrder) = (look, -1);

        protected override void Draw(Brush brush) => look();
    }

    /// <summary>The two sides of one page.</summary>
    sealed class Surroundings : Node
    {
        readonly List<(Painted Picture, Vector2 Place)> ground = [];
        readonly Side left, right;

        public Surroundings() => (KeepsSides, Children) = (true, [left = new(-1, ground), right = new(1, ground)]);

        public float SideWidth => left.Width;

        /// <summary>How much is seen of what comes slowly over the land of a place.</summary>
        public float Light { get; private set; } = 1;

        /// <param name="found">Null: still the last one.</param>
        /// <param name="isLit">With what is still coming.</param>
        public void Show(Painted? found, Vector2 size, bool isLit = true)
        {
            if (found != null) Gather(found, isLit);
            if (ground.Count == 0) return;
            var isClimbed = ground[0].Picture.Parent is TallScene;
            if (isClimbed) size.Y = ground.Count * TallScene.StripHeight;
            var middle = isClimbed ? (ground[0].Place.Y + ground[^1].Place.Y) / 2 : 0;
            foreach (var side in (ReadOnlySpan<Side>)[left, right]) side.Show(size, middle);
        }

        /// <summary>
        /// A place has light and adornments on its land. Of what is climbed, the strips in sight: the sides move with them.
        /// </summary>
        void Gather(Painted found, bool isLit)
        {
            ground.Clear();
            Light = 1;
            var (pictures, isClimbed) = (found.Parent!.Children, found.Parent is TallScene);
            for (var i = isClimbed ? 0 : found.SiblingIndex; i < pictures.Count; i++)
            {
                var picture = pictures[i];
                if (picture != found && (found is Cloth || picture.GetType() != typeof(Sprite))) return;
                if (!picture.Active) continue;
                if (picture != found && picture.Alpha < 1)
                {
                    if (!isLit) continue;
                    Light = picture.Alpha;
                }
                ground.Add(((Painted)picture, isClimbed ? picture.CanvasPosition : picture.Position));
            }
        }
    }

    /// <summary>Beside the canvas its ground is mirrored, so that it goes on without a seam. Painted once for each.</summary>
    sealed class Side(int side, List<(Painted Picture, Vector2 Place)> ground) : KitPart
    {
        const float Blur = 16, Seam = 46;

        /// <summary>What is blurred needs no fine pixels: a quarter as wide, it is ready in a fifth of the time.</summary>
        const float Shrink = 4;

        /// <summary>The outermost pixels of a picture are half see-through.</summary>
        const float Overlap = 3 * Shrink;

        int looks;

        protected override float Reach => 0;

        protected override object LookKey => (typeof(Side), side, looks);

        public void Show(Vector2 size, float middle)
        {
            var hash = new HashCode();
            foreach (var (picture, _) in ground) hash.Add(picture is Sprite sprite ? sprite.Key : picture.Looks); // a key leaves no garbage
            Change(ref looks, hash.ToHashCode());
            Tint = ground[0].Picture.Tint;
            Size = size.X > 0 ? size with { X = size.X + Hem } : size;
            Position = new(side * (Stage.CanvasWidth + size.X - Hem) / 2, middle);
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
            var box = SKMatrix.CreateScale(1 / Shrink, 1 / Shrink).MapRect(Box);
            using var blur = SKImageFilter.CreateBlur(Blur / Shrink, Blur / Shrink, SKShaderTileMode.Clamp, null, box);
            using var soft = new SKPaint();
            soft.ImageFilter = SKImageFilter.CreateMatrix(SKMatrix.CreateScale(Shrink, Shrink), new(SKFilterMode.Linear), blur);
            canvas.SaveLayer(soft);
            canvas.Scale(1 / Shrink);
            for (var copy = 1; (copy - 1) * Stage.CanvasWidth - Overlap < Width; copy++)
            {
                using var place = canvas.At(side * (copy * Stage.CanvasWidth - Overlap - (Stage.CanvasWidth + Width) / 2), 0);
                canvas.Scale(copy % 2 == 1 ? -1 : 1, 1);
                foreach (var (picture, spot) in ground)
                {
                    using var layer = canvas.At(spot.X, Y - spot.Y);
                    picture.PaintOn(canvas);
                }
            }
            canvas.Restore();
        }
    }

    /// <summary>What darkens the canvas behind the sides darkens them too.</summary>
    sealed class Dimness : Node
    {
        readonly List<(Shade Shade, float Alpha)> shades;

        public Dimness(List<(Shade Shade, float Alpha)> shades) => (this.shades, Stretch) = (shades, true);

        protected override void Draw(Brush brush)
        {
            var reach = Stage.Current.VisibleSize.X / 2;
            if (reach <= Width / 2) return;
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
    }
}
