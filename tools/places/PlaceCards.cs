/*
 * Renders one place in several framings and hands each picture to the save delegate. Make drives
 * it: the whole scene is reframed for the chapter cards, the emblem and the backgrounds, while
 * each numbered object is drawn alone for its icon. A picture is disposed soon after the delegate
 * returns, so the delegate must be done with its pixels by then.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The pictures that show a place elsewhere: in the chapter list, in its emblem, on price buttons and behind levels.</summary>
sealed class PlaceCards(Place place, Action<Picture, string, int> save)
{
    const int Quality = 80;

    SKRect Landmark => place.Pieces.Single(piece => piece.PositionId == place.Landmark).Box;

    public void Make()
    {
        Save("Before", AreaPictures.Card, canvas => Chapter(canvas, isAwake: false));
        Save("After", AreaPictures.Card, canvas => Chapter(canvas, isAwake: true));
        Save("Round", AreaPictures.Emblem, Emblem);
        foreach (var piece in place.Pieces.Where(piece => piece.PositionId > 0)) Icon(piece);

        var behindTiles = new Background(canvas => Scene(canvas, isAwake: true));
        using var background = Picture.Draw(SceneFrame.Whole, behindTiles.Draw, SKColors.Black);
        save(background, "Background", Quality);
        Save("BackgroundSmall", AreaPictures.SmallBackground, behindTiles.DrawSmall);
    }

    void Save(string name, Vector2 size, Action<SKCanvas> draw)
    {
        using var picture = Picture.Draw(SKRect.Create(size.X, size.Y), draw, SKColors.Black);
        save(picture, name, Quality);
    }

    void Scene(SKCanvas canvas, bool isAwake) => canvas.Everything(place, _ => isAwake, isFestive: isAwake);

    /// <summary>From the landmark's head, which the chapter's ribbon leaves free, as far down as the card reaches.</summary>
    void Chapter(SKCanvas canvas, bool isAwake)
    {
        // The scale comes first, so both numbers are in units of the place. A landmark with its
        // top at 500 moves the scene up by 400 and sits 100 below the card's edge; one at 900
        // moves it by only 700 and sits at 200.
        const int ribbon = 100, lowest = 700;
        canvas.Scale(AreaPictures.Card.X / Stage.CanvasWidth);
        canvas.Translate(0, -MathF.Min(Landmark.Top - ribbon, lowest));
        Scene(canvas, isAwake);
    }

    void Emblem(SKCanvas canvas)
    {
        var box = Landmark;
        // A box of 400 by 300 gets a window of 488. Without the cap at the canvas width, the clamp
        // below would get a maximum under its minimum and throw.
        var side = MathF.Min(MathF.Max(box.Width, box.Height) * 1.22f, Stage.CanvasWidth);
        canvas.Scale(AreaPictures.Emblem.X / side);
        canvas.Translate(-Math.Clamp(box.MidX - side / 2, 0, Stage.CanvasWidth - side), side / 2 - box.MidY);
        Scene(canvas, isAwake: true);
    }

    /// <summary>
    /// The restored thing itself, as large as the button allows, without its shadow and its glow. A narrow one of its own sets off what is
    /// as pale as the button.
    /// </summary>
    void Icon(PlacePiece piece)
    {
        const byte faint = 130, solid = 175;
        const float shade = 3;
        byte[] same = [.. Enumerable.Range(0, 256).Select(value => (byte)value)];
        // Alpha up to 130 becomes 0, from 175 on it stays, and between them it ramps: 150 gives
        // 150 * 20 / 45, cut to 66.
        byte[] alphas = [.. same.Select(alpha => (byte)(alpha * Math.Clamp((alpha - faint) / (float)(solid - faint), 0, 1)))];
        using var whole = Picture.Draw(piece.Face ?? piece.Area, canvas =>
        {
            using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateTable(alphas, same, same, same) };
            canvas.SaveLayer(paint);
            canvas.Piece(place, piece, isWorn: false);
            canvas.Restore();
        });
        using var thing = whole.Cropped()!;
        var (box, size) = (thing.Box, AreaPictures.Icon);
        using var icon = Picture.Draw(SKRect.Create(size.X, size.Y), canvas =>
        {
            canvas.Translate(size.X / 2, size.Y / 2);
            using var paint = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 1, shade, shade, Shadow.WithAlpha(130)) };
            // The layer is opened before the scaling, so the shadow is equally wide on each icon,
            // however much its thing shrinks. The margin of 3 on each side leaves room for it.
            canvas.SaveLayer(paint);
            canvas.Scale(MathF.Min((size.X - 2 * shade) / box.Width, (size.Y - 2 * shade) / box.Height));
            canvas.Translate(-box.MidX, -box.MidY);
            using var image = SKImage.FromBitmap(thing.Pixels);
            canvas.DrawImage(image, box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.Restore();
        });
        save(icon, $"Icon_{piece.PositionId}", Quality);
    }
}
