namespace Velmora.Game.UI;

public static class Padlocks
{
    /// <summary>The answer to a tap on what is locked.</summary>
    public static void Rattle(this Node padlock)
    {
        padlock.KillTweens(complete: true);
        padlock.PunchPosition(new(10, 0), 0.25f);
    }
}
