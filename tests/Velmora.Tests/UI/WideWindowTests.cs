/*
 * Measures the brightness of one pixel in the margin of a wide window while scenes, darks and
 * shapes change on the level's page. Light lets half a second pass before it looks, LightNow looks
 * at once, and the tests compare readings from before and after a change. The order of reads
 * therefore matters, as reading Light moves the game on.
 */
using Velmora.Game.Activities;
using Velmora.Game.Beanstalk;

namespace Velmora.Tests;

/// <summary>What a wide window shows beside the canvas.</summary>
public sealed class WideWindowTests : IDisposable
{
    readonly LevelGame game = new();
    /// <summary>
    /// Initializers run from top to bottom, so this must stay below the game, whose level form it
    /// picks up.
    /// </summary>
    readonly Node page = GameManager.UI.GetUIGroup(UIFormType.CenterUI)!.CurrentUIForm!;

    public WideWindowTests() => game.Driver.Stage.Resize(300, 200);

    /// <summary>How light it is to the left of the canvas.</summary>
    float Light
    {
        get
        {
            game.Driver.Advance(0.5f);
            return LightNow;
        }
    }

    float LightNow
    {
        get
        {
            using var picture = game.Driver.TakePicture();
            using var pixels = SKBitmap.FromImage(picture);
            // A 9:16 canvas 200 high is 112.5 wide and leaves 93.75 on either side of a window of
            // 300, so x = 30 is in the margin. The value runs from 0 to 100.
            pixels.GetPixel(30, 60).ToHsv(out _, out _, out var light);
            return light;
        }
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void AGuidesDarkReachesItsEdges()
    {
        game.Driver.Stage.Resize(600, 200);
        var bright = Light;
        CommonGuideMenu.Show(new("Element.Try", page.Add(new CandyButton(200, 200))));
        Assert.InRange(Light, 0, bright * 0.8f);
    }

    [Fact]
    public void ItChangesInTheSameFrameAsTheScreen()
    {
        var before = Light;
        page.Add(Scenes.Show("GiftRoom"));
        game.Driver.AdvanceFrames();
        // Taken without letting time pass; a margin that lagged behind would differ from the
        // settled reading below.
        var light = LightNow;
        Assert.NotEqual(before, light);
        Assert.Equal(Light, light);
    }

    [Fact]
    public void ItFadesWithThePage()
    {
        var before = Light;
        var fading = page.Add(new Node { Stretch = true, Alpha = 0.5f, Children = [Scenes.Show("GiftRoom")] });
        var between = Light;
        fading.Alpha = 1;
        // Light is read here at full alpha, so half alpha must lie midway between the two, give or
        // take 2.
        Assert.Equal((before + Light) / 2, between, 2f);
    }

    [Fact]
    public void ItMovesWithWhatIsClimbed()
    {
        var sky = page.Add(new Node { Y = -960, Children = [new TallScene(StalkLook.Meadow.Sky, SkyScenes.Strips)] });
        var light = Light;
        sky.Y = 960 - SkyScenes.Height;
        Assert.NotEqual(light, Light, 1f);
    }

    [Fact]
    public void ADarkThatAPageCoversIsNotSeenThereEither()
    {
        var dark = new Backdrop();
        // The dark comes first among the children, so the scene is drawn over it.
        page.Add(new Node { Stretch = true, Children = [dark, Scenes.Show("GiftRoom")] });
        var withDark = Light;
        dark.Active = false;
        Assert.Equal(Light, withDark);
    }

    [Fact]
    public void ADarkAboveAllFormsIsNoDeeperThere()
    {
        var question = page.Add(new Node { Stretch = true, Children = [new Backdrop()] });
        var light = Light;
        question.SortOrder = 1;
        Assert.Equal(light, Light, 1f);
    }

    [Fact]
    public void WhatLeavesAPageIsHiddenButWhatFliesOverItIsSeen()
    {
        var light = Light;
        // The window is 2880 canvas units wide (300 / 200 * 1920), so 3000 would cover the
        // measured pixel if it were not cut off.
        var flying = page.Add(new Shape(3000, 1000, SKColors.White));
        Assert.Equal(light, Light);
        GameManager.UI.GetUIGroup(UIFormType.PopupUI)!.Add(flying);
        Assert.Equal(100, Light);
    }
}
