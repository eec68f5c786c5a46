/*
 * A pickaxe that plays one swing and then switches itself off. MineShaft reads Active as the sign
 * that it is free to swing again.
 */
namespace Velmora.Game.Merge;

/// <summary>Winds up over a square, strikes, and goes.</summary>
sealed class Pickaxe : Puppet
{
    /// <summary>
    /// The moment when the arm reaches 22 degrees, the far end of the strike, after drawing back to
    /// -55.
    /// </summary>
    public const float SecondsToHit = 0.267f;

    public Pickaxe()
    {
        var head = new Sprite("Things[pick]", 170, 170) { Position = new(-62, 62) };
        Children = [new Node { Name = "Arm", Position = new(135, -15), Children = [head] }];
        Motions = new Dictionary<string, Motion>
        {
            ["chuizi"] = new Motion(0.55f)
                .Turn("Arm", (0, -10), (0.18f, -55), (SecondsToHit, 22), (0.36f, 6), (0.55f, 10))
                .Fade("Arm", (0, 0.4f), (0.06f, 1), (0.42f, 1), (0.55f, 0)),
        };
    }

    public void Swing(Vector2 place)
    {
        (Active, Position) = (true, place);
        Play("chuizi", onComplete: () => Active = false);
    }
}
