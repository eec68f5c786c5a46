namespace Velmora.Game.Shop;

/// <summary>
/// The body of a pack: its scene in a frame of its colour, its hero over the top edge, its title. The goods are added below.
/// </summary>
public sealed class PackPoster : Node
{
    /// <summary>The middle and the size of the room for goods.</summary>
    public const float GoodsY = -275, GoodsWidth = 920, GoodsHeight = 820;

    public PackPoster(PackLook look, Action closed)
    {
        (Size, Y, TakesTaps) = (new(1000, 1460), 28, true); // so high that no price lies where a won level's way home was
        Children =
        [
            new Scenery(look) { Size = Size },
            new Sprite("Sign[Glow]", 640, 640) { Y = 570 },
            Falling(look),
            new Sprite(look.LeftKey, 200, 200) { Position = new(-345, 465), Rotation = 9 },
            new Sprite(look.RightKey, 200, 200) { Position = new(345, 465), Rotation = -9 },
            new Node { Y = 625, Children = [Hero = new Sprite(look.HeroKey, 480, 480)] },
            Title = new Ribbon(740, 140, look.Skin, look.Title) { Y = 305 },
            Clock = new ClockBar(58) { Y = 196, Active = false },
            new CloseButton { Anchor = Anchors.TopRight, Position = new(-52, -44), Clicked = closed },
        ];
        Hero.MoveYTo(14, 1.6f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
    }

    public Node Hero { get; }

    public Ribbon Title { get; }

    public ClockBar Clock { get; }

    static ParticleEffect Falling(PackLook look) => new(new ParticleStyle
    {
        Shape = look.Fall, Colors = Palette.Colors(look.FallColors), Burst = 8, Rate = 6, Seconds = float.MaxValue, Life = (3, 4),
        Area = new(820, 300), Speed = (60, 130), Direction = (260, 280), Spin = (-90, 90), Size = (14, 26), EndSize = 1, FadeFrom = 0.6f,
    })
    { Y = 540, BlocksTaps = false };

    sealed class Scenery(PackLook look) : KitPart
    {
        const float Radius = 76, Frame = 22;

        protected override object LookKey => look;

        protected override void Paint(SKCanvas canvas)
        {
            var skin = look.Skin;
            canvas.Box(Box.Moved(0, 12), Radius, skin.Rim);
            canvas.Box(Box, Radius, skin.Top, skin.Bottom);
            var window = Box.Inset(Frame);
            using (canvas.Inside(window, Radius - Frame))
            using (canvas.At(0, -look.SceneLift))
            {
                // sharp, whoever lives there would look out between the goods with half a face
                using var blur = SKImageFilter.CreateBlur(16, 16);
                using var soft = new SKPaint { ImageFilter = blur };
                canvas.SaveLayer(soft);
                Pictures.Find($"BG_{look.Scene}")!.Paint(canvas);
                canvas.Restore();
            }
            canvas.BoxLine(window, Radius - Frame, 6, skin.Rim);
            canvas.Stitches(Box.Inset(10), Radius - 10, Palette.GoldThread);
        }
    }
}
