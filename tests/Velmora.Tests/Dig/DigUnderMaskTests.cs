/*
 * Registers a later process whose lock check holds, runs the dig's OpenScreen step, and checks
 * that the temple's menu opens without the global mask panel.
 */
using Velmora.Game.Dig;

namespace Velmora.Tests;

public class DigUnderMaskTests() : MapGame(level: 55)
{
    [Fact]
    public void TheMaskOfALaterStepLeavesTheDigAlone()
    {
        HiddenTempleManager.Instance.StartActivity();
        GameManager.Process.Register("Later", 0, () => { }, checkLock: () => true);

        RunStep(ProcessType.ShowHiddenTempleEndProcess, DigSteps.OpenScreen);

        Assert.True(IsOpen<HiddenTempleMainMenu>());
        Assert.False(IsOpen<GlobalMaskPanel>());
    }
}
