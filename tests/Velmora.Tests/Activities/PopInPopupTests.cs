using Velmora.Game.Duel;

namespace Velmora.Tests;

public class PopInPopupTests() : MapGame(level: 2)
{
    /// <summary>A step may show the rules while the player has just opened them.</summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(3)]
    public void RulesThatAreAskedForTwiceStillClose(float secondsBetween)
    {
        GameManager.UI.ShowUIForm(nameof(PkRulesPanel));
        Driver.Advance(secondsBetween);
        GameManager.UI.ShowUIForm(nameof(PkRulesPanel));
        Driver.Advance(3);

        Driver.Tap(Vector2.Zero);
        Driver.Advance(1);
        Assert.False(IsOpen<PkRulesPanel>());
    }
}
