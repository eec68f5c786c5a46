/*
 * Checks that the BalloonSky scene covers the whole height of the window, by looking for the
 * colour of a shape laid behind it.
 */
using Velmora.Game.Activities;

namespace Velmora.Tests;

public sealed class ActivitySceneTests
{
    /// <summary>The picture ends at 9:20. The window is pulled longer while the scene shows.</summary>
    [Fact]
    public void ASceneFillsAWindowThatIsTallerThanItsPicture()
    {
        using var driver = new StageDriver();
        var behind = new SKColor(1, 2, 3);
        driver.Stage.Root.Add(new Shape(4000, 8000, behind));
        driver.Stage.Root.Add(Scenes.Show("BalloonSky"));
        // At a width of 216, a height of 480 is exactly 9:20 and 700 is taller; column 108 is the
        // middle.
        foreach (var height in (int[])[480, 700])
        {
            driver.Stage.Resize(216, height);
            driver.Advance(0.2f);
            using var picture = SKBitmap.FromImage(driver.TakePicture());
            Assert.DoesNotContain(behind, Enumerable.Range(0, height).Select(y => picture.GetPixel(108, y)));
        }
    }
}
