/*
 * Each test builds its own FormStage, adds one button, presses it and advances the driver's time
 * before it checks sounds, vibrations, clicks or scale.
 */
namespace Velmora.Tests;

/// <summary>What a finger hears and feels of each kind of button.</summary>
public sealed class TapFeedbackTests
{
    [Theory]
    [InlineData("tile", 1, 1)]
    [InlineData("still tile", 0, 1)]
    [InlineData("switch", 1, 0)]
    public void AStillTileIsSilentAndASwitchDoesNotVibrate(string kind, int sounds, int vibrations)
    {
        using var game = new FormStage();
        // The device can vibrate and shaking is not muted, so a vibration count of zero has to
        // come from the kind of button.
        var device = new LocalDevice { CanVibrate = true };
        Outside.Device = device;
        GameManager.PlayerData.ShakeMuted = false;
        Node button = kind == "switch" ? new SwitchButton() : new TileDelayButton { DisableAnim = kind == "still tile" };
        button.Size = new(200, 200);
        game.Driver.Tap(game.Driver.Stage.Root.Add(button));
        game.Driver.Advance(0.2f);
        Assert.Equal((sounds, vibrations), (game.Driver.Stage.Sound.Played.Count(), device.Vibrations.Count));
    }

    [Fact]
    public void AButtonThatGivesWayStaysUnderAFingerAtItsEdge()
    {
        using var game = new FormStage();
        var clicks = 0;
        game.Driver.Stage.Root.Add(new DelayButton { Size = new(200, 200), Clicked = () => clicks++ });
        // Around a centre at the origin the button reaches to 100, so 97 is just inside. Once it
        // shrinks below 0.97 of its size the finger is outside what is drawn, yet the release must
        // still count as a click.
        game.Driver.Stage.Input.Press(new(0, 97));
        game.Driver.Advance(0.2f);
        game.Driver.Stage.Input.Release(new(0, 97));
        game.Driver.Advance(0.2f);
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData(BtnAnimType.Big, 1.3f)]
    [InlineData(BtnAnimType.Small, 0.88f)]
    [InlineData(BtnAnimType.None, 1)]
    public void AHeldTileMovesAsItWasTold(BtnAnimType way, float scale)
    {
        using var game = new FormStage();
        var tile = game.Driver.Stage.Root.Add(new TileDelayButton { BtnAnimType = way, Size = new(200, 200) });
        game.Driver.Stage.Input.Press(Vector2.Zero);
        game.Driver.Advance(0.3f);
        // The finger is still down, so this is the held scale; the integer 2 compares to two
        // decimals.
        Assert.Equal(scale, tile.Scale, 2);
    }
}
