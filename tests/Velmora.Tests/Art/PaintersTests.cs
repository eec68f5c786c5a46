using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Velmora.Tests;

public partial class PaintersTests
{
    public PaintersTests() =>
        RuntimeHelpers.RunModuleConstructor(typeof(GameManager).Module.ModuleHandle); // painters are there once the game is loaded

    [Fact]
    public void Every_drawn_picture_shows_something()
    {
        using var driver = new StageDriver();
        Assert.Contains("TileIcons1[2]", Pictures.PaintedKeys);
        using var surface = SKSurface.Create(new SKImageInfo(32, 32, SKColorType.Rgba8888, SKAlphaType.Premul));
        var empty = Pictures.PaintedKeys.Where(key => !IsOneOfManyScenes().IsMatch(key) && !LeavesPaint(surface, Pictures.Find(key)!)).ToArray();
        Assert.Empty(empty);
        Assert.Empty(driver.Errors);
    }

    [Fact]
    public void Every_thing_in_a_scene_has_its_picture()
    {
        using var driver = new StageDriver();
        var things = SceneFamilies.All.SelectMany(family => family.Things).Concat(StoryAreas.All.SelectMany(area => area.Objects));
        var missing = things.Select(thing => thing.Split('@')[0]).Distinct().Where(thing => !driver.Stage.Assets.Has($"pictures/Things/{thing}.webp"));
        Assert.Empty(missing);
    }

    [Fact]
    public void Each_area_places_every_object_of_its_story_once()
    {
        var left = from area in StoryAreas.All
                   from id in Enumerable.Range(1, area.Objects.Length)
                   where AreaPlan.Of(area.Number).Pieces.Count(piece => piece.PositionId == id) != 1
                   select $"{area.Number} {area.Objects[id - 1]}";
        Assert.Empty(left);
    }

    /// <summary>Scenes take long to draw; a few stand for all.</summary>
    [GeneratedRegex("^(Area(?!15_)|BG_(?!7$))")]
    private static partial Regex IsOneOfManyScenes();

    static bool LeavesPaint(SKSurface surface, PictureSource picture)
    {
        var canvas = surface.Canvas;
        canvas.Clear(SKColors.Transparent);
        canvas.Save();
        canvas.Translate(16, 16);
        canvas.Scale(32 / MathF.Max(picture.Size.X, picture.Size.Y));
        picture.Paint(canvas);
        canvas.Restore();
        using var pixels = surface.PeekPixels();
        return pixels.GetPixelSpan().ContainsAnyExcept((byte)0);
    }
}
