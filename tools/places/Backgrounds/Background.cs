using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A picture that lies behind the tiles, drawn from <see cref="SceneFrame.Top"/> to <see cref="SceneFrame.Bottom"/>. Players collect
/// them.
/// </summary>
/// <param name="Land">What is far. Where the tiles lie it is soft, so that it never competes with them.</param>
/// <param name="Near">What frames it, crisp: in the upper corners, and from the rack down.</param>
sealed record Background(Action<SKCanvas> Land, Action<SKCanvas> Near)
{
    /// <summary>Where the tiles of a level lie.</summary>
    public const float BoardTop = 170, BoardBottom = 1330;

    const float FarBlur = 2.5f, BoardBlur = 13;

    /// <summary>Where the small picture begins: it leaves out the highest sky.</summary>
    public float SmallTop { get; init; } = 330;

    /// <summary>One whose land needs no frame: around the tiles it is crisp itself.</summary>
    /// <param name="near">What stands before it, if anything.</param>
    public static Background Crisp(Action<SKCanvas> land, Action<SKCanvas>? near = null) => new(land, canvas =>
    {
        AroundTheBoard(canvas, land);
        near?.Invoke(canvas);
    });

    /// <summary>For lists and prizes: all of it crisp.</summary>
    public void DrawSmall(SKCanvas canvas)
    {
        canvas.Scale(AreaPictures.SmallBackground.X / Stage.CanvasWidth);
        canvas.Translate(0, -SmallTop);
        Land(canvas);
        Near(canvas);
    }

    public void Draw(SKCanvas canvas)
    {
        using var land = Picture.Draw(SceneFrame.Whole, Land, SKColors.Black);
        Soften(canvas, land, land);
        Near(canvas);
    }

    /// <summary>Soft where the tiles lie, nearly crisp around them.</summary>
    /// <param name="around">What is seen there: the land, maybe adorned.</param>
    public static void Soften(SKCanvas canvas, Picture land, Picture around)
    {
        Soft(around, FarBlur);
        canvas.SaveLayer(null);
        Soft(land, BoardBlur);
        using (var mask = Strokes.Fill(BoardTop - 200, BoardBottom + 200, White.Clear(), White, White, White, White, White, White, White.Clear()))
        {
            mask.BlendMode = SKBlendMode.DstIn;
            canvas.DrawRect(SceneFrame.Whole, mask);
        }
        canvas.Restore();

        void Soft(Picture picture, float blur)
        {
            // within its own edges, or they darken
            using var filter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp, null, SceneFrame.Whole);
            using var paint = new SKPaint { ImageFilter = filter };
            canvas.SaveLayer(paint);
            canvas.Picture(picture);
            canvas.Restore();
        }
    }

    /// <summary>Draws only what lies above the tiles and from the rack down, with soft edges.</summary>
    static void AroundTheBoard(SKCanvas canvas, Action<SKCanvas> draw)
    {
        const float softness = 90;
        using var view = NightRevealArt.Recorded(draw);
        Band(SceneFrame.Top, BoardTop + softness, visible: BoardTop, hidden: BoardTop + softness);
        Band(BoardBottom, SceneFrame.Bottom, visible: BoardBottom + softness, hidden: BoardBottom);

        void Band(float top, float bottom, float visible, float hidden)
        {
            using var clip = canvas.Inside(new SKRect(0, top, Stage.CanvasWidth, bottom));
            canvas.SaveLayer(null);
            canvas.DrawPicture(view);
            using var mask = new SKPaint { BlendMode = SKBlendMode.DstIn };
            mask.Shader = SKShader.CreateLinearGradient(new(0, visible), new(0, hidden), [White, White.Clear()], SKShaderTileMode.Clamp);
            canvas.DrawPaint(mask);
            canvas.Restore();
        }
    }
}
