/*
 * Checks the pictures, both those painted by code and those kept as files: that they exist, show
 * something, cover the screen where they have to and match their painters. The keys come from
 * ScenePictures, Pictures and AreaPlan, so a new scene or area is tested without a change here.
 * LeavesPaint and the local Draw render a picture small, around the middle of a surface, for a
 * look at the raw bytes.
 */
using System.Runtime.CompilerServices;

namespace Velmora.Tests;

public class PaintersTests
{
    /// <summary>
    /// Naming a type with typeof doesn't run its module's initializer, so it is forced here. The
    /// runtime runs it once, and the call for a later test does nothing.
    /// </summary>
    public PaintersTests() =>
        RuntimeHelpers.RunModuleConstructor(typeof(GameManager).Module.ModuleHandle); // painters are there once the game is loaded

    [Fact]
    public void NothingShowsThroughAPlaceThatFillsTheScreen()
    {
        using var driver = new StageDriver();
        var scenes = ScenePictures.Painters.Where(scene => scene.Value.Size.Y == SceneFrame.Height)
            .Select(scene => ScenePictures.FileOf(scene.Key));
        var lands = Enumerable.Range(1, AreaPlan.Count).Select(area => $"{AreaPictures.Folder}/{AreaPlan.LandKey(area)}.webp");
        Assert.DoesNotContain(scenes.Concat(lands), file => !SKBitmap.DecodeBounds(Path.Combine(Assets.FindContent(), file)).IsOpaque);
    }

    [Fact]
    public void EveryDrawnPictureShowsSomething()
    {
        using var driver = new StageDriver();
        // Two keys that have to be there, so the check below can't pass just because the list of
        // painted pictures is empty.
        Assert.Contains("TileIcons1[2]", Pictures.PaintedKeys);
        Assert.Equal("Area15_0_11", AreaPlan.Of(15).Pieces.Single(piece => piece.PositionId == 11).Worn!.Key); // one area stands for all
        using var surface = SKSurface.Create(new SKImageInfo(32, 32, SKColorType.Rgba8888, SKAlphaType.Premul));
        // ToArray paints them here and now, so errors logged by the painters are already in
        // driver.Errors when it is checked.
        var empty = Pictures.PaintedKeys.Where(key => !LeavesPaint(surface, Pictures.Find(key)!)).ToArray();
        Expect.Nothing(empty);
        Expect.Nothing(driver.Errors);
    }

    /// <summary>After a change to a place: dotnet run -c Release --project tools/places -- make.</summary>
    [Fact]
    public void EverythingInThePlacesOfTheStoryHasItsPicture()
    {
        using var driver = new StageDriver();
        var pictures = Enumerable.Range(1, AreaPlan.Count).SelectMany(area =>
        {
            var plan = AreaPlan.Of(area);
            // A piece may lack its worn or light picture and an area its festive one; OfType drops
            // those nulls below.
            var parts = plan.Pieces.SelectMany(piece => piece.Restored.Append(piece.Worn).Append(piece.Light)).Append(plan.Festive);
            string[] icons = [.. plan.Pieces.Where(piece => piece.PositionId > 0).Select(piece => AreaPlan.IconKey(area, piece.PositionId))];
            string[] cards = [.. "Land Before After Round Background BackgroundSmall".Split(' ').Select(card => $"Area{area}_{card}")];
            return parts.OfType<AreaPicture>().Select(part => part.Key).Concat(icons).Concat(cards);
        });
        var backgrounds = Enumerable.Range(1, AreaPictures.LevelBackgrounds).Select(id => $"Background{id}").Append("BackgroundCalendar");
        pictures = pictures.Concat(backgrounds.SelectMany(name => (string[])[name, $"{name}Small"]));
        Expect.Nothing(pictures.Where(name => !driver.Stage.Assets.Has(AreaPictures.FileOf(name))));
    }

    /// <summary>After a change to the landscapes: dotnet run -c Release --project tools/scenes.</summary>
    [Fact]
    public void ScenesWereDrawnBeforehandAndLookAsTheyAreDrawnNow()
    {
        using var driver = new StageDriver();
        string[] undrawn =
        [
            .. ScenePictures.Painters.Select(scene => scene.Key).Where(key => !driver.Stage.Assets.Has(ScenePictures.FileOf(key))),
        ];
        Expect.Nothing(undrawn);

        foreach (var key in new[] { "Fairground", "GiftRoom" })
        {
            var (now, kept) = (Draw(ScenePictures.Painters.Single(scene => scene.Key == key).Value), Draw(Pictures.Find(key)!));
            // The mean over 60 * 80 * 4 = 19200 bytes, each from 0 to 255. A limit of 6 leaves
            // room for small differences between the file and a fresh drawing.
            var difference = now.Zip(kept, (a, b) => Math.Abs(a - b)).Average();
            Assert.True(difference < 6, $"{key} differs by {difference:0.0}");
        }

        static byte[] Draw(PictureSource picture)
        {
            using var surface = SKSurface.Create(new SKImageInfo(60, 80, SKColorType.Rgba8888, SKAlphaType.Premul));
            // Painters draw around the origin, so it goes to the middle of the 60 by 80 surface.
            // The scale follows the width: a picture 120 wide is halved.
            surface.Canvas.Translate(30, 40);
            surface.Canvas.Scale(60 / picture.Size.X);
            picture.Paint(surface.Canvas);
            return surface.PeekPixels().GetPixelSpan().ToArray();
        }
    }

    static bool LeavesPaint(SKSurface surface, PictureSource picture)
    {
        var canvas = surface.Canvas;
        // The surface is shared by the pictures, so the last one has to be wiped, or an empty
        // picture would pass on its predecessor's paint.
        canvas.Clear(SKColors.Transparent);
        canvas.Save();
        canvas.Translate(16, 16);
        // The longer side is fitted to 32: a picture of 64 by 128 is drawn at 0.25, as 16 by 32.
        canvas.Scale(32 / MathF.Max(picture.Size.X, picture.Size.Y));
        picture.Paint(canvas);
        canvas.Restore();
        using var pixels = surface.PeekPixels();
        // Transparent premultiplied pixels are all zeros, so a single other byte proves that there
        // is paint.
        return pixels.GetPixelSpan().ContainsAnyExcept((byte)0);
    }
}
