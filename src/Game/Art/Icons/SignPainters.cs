/*
 * Registers general marks under Sign keys, with painters that draw round the origin. Most go
 * through Add, which gives them a square of 100 and a margin of 10. The rays, the glow and the
 * cloud need other sizes and so call Pictures.Add directly.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>Signs and marks that screens use all over: "Sign[Tick]", "Sign[Plus]", "Sign[Star]" and others.</summary>
static class SignPainters
{
    const float Size = 100;

    public static void Register()
    {
        Add("Tick", canvas => canvas.Tick(0, 0, 96));
        Add("Plus", canvas => canvas.PlusMark(0, 0, 96));
        Add("Coin", canvas => canvas.Coin(0, 0, 96));
        // The stars take a radius where the other marks take a full width, so 50 fills the square.
        Add("Star", canvas => canvas.GoldStar(0, 0, 50));
        Add("StarEmpty", canvas => canvas.EmptyStar(0, 0, 50));
        Add("Lock", canvas => canvas.Thing("locked", 0, 0, 96, shadow: 5));
        Add("Crane", canvas => canvas.CraneGrab(0, 0, 96));
        Add("Clock", canvas => canvas.Thing("alarm-clock", 0, 0, 96));
        Add("Wheel", canvas => canvas.LuckyWheel(0, 4, 92));
        Add("Spark", canvas => canvas.Spark(0, 0, 48, Hex("FFF9D8")));
        Add("Dot", canvas =>
        {
            // Each disc covers the middle of the one before: the rim shows mostly below, and a
            // white ring 10 wide stays round the red.
            canvas.Disc(0, 2, 48, Skin.Red.Rim);
            canvas.Disc(0, 0, 46, White);
            canvas.Disc(0, 0, 36, Skin.Red.Top, Skin.Red.Bottom);
        });
        Pictures.Add("Sign[Rays]", 1000, 1000, canvas => canvas.Rays(0, 0, 500, 16, Hex("FFF0A0", 190)));
        Pictures.Add("Sign[Glow]", 400, 400, canvas => canvas.Glow(0, 0, 200, LampLight.WithAlpha(220)));
        Pictures.Add("Sign[Cloud]", 400, 160, canvas => canvas.Cloud(0, 29, 370, White));
    }

    static void Add(string name, Action<SKCanvas> paint) => Pictures.Add($"Sign[{name}]", Size, Size, paint, margin: 10);
}
