/*
 * Draws the pig and holds its motions. A caller sets Fill for the level of the coins and plays a
 * motion by name, where the number in the name is the bank's status. Of the motions only the
 * highest jump raises an event; Heard answers it with Spill, which throws coins and sets off the
 * sparks through Glitter.
 */
namespace Velmora.Game.Shop;

/// <summary>The pig, with coins rising in its belly. The fuller it is, the livelier it rests and the higher it jumps.</summary>
public sealed class Pig : Puppet
{
    /// <summary>The states of <see cref="PiggyBankModel.GetBankStatus"/>.</summary>
    public const int Empty = 1, Filling = 2, Full = 3;

    const string Figure = "Figure";

    readonly Sprite coins;
    readonly ParticleEffect sparks;

    public Pig()
    {
        Children =
        [
            new Sprite("Shop[Pig]")
            {
                Name = Figure, Pivot = Anchors.Bottom, Y = -320,
                Children =
                [
                    coins = new Sprite("Shop[PigCoins]") { Y = -PigArt.BellyDrop, FillMethod = FillMethod.BottomToTop },
                    new Sprite("Shop[PigGlass]") { Y = -PigArt.BellyDrop },
                ],
            },
            sparks = new ParticleEffect(Sparks) { Y = 300, Active = false },
        ];
        // Callers build these names from the status: idle1 to idle3 match Empty, Filling and Full.
        // The lowest jump has no number, so status 1 needs a case of its own, as in
        // PiggyBankMenu.Jump.
        Motions = new Dictionary<string, Motion>
        {
            ["idle1"] = Recipes.Breathe(Figure, 3),
            ["idle2"] = Recipes.Breathe(Figure).Turn(Figure, (0, 0), (0.6f, 3), (1.8f, -3), (2.4f, 0)),
            ["idle3"] = Recipes.Call(Figure),
            ["idle_Jump"] = Jump(24),
            ["idle_Jump2"] = Jump(56),
            ["idle_Jump3"] = Jump(110).Event(0.3f, "spill"),
        };
        // The sparks go to sleep when a burst ends, which is why Glitter wakes them before it
        // restarts them.
        sparks.Ended = () => sparks.Active = false;
        // The event's name isn't looked at, so any further event added to a motion would spill
        // coins too.
        Heard = _ => Spill();
    }

    /// <summary>From 0, empty, to 1, full.</summary>
    public float Fill { set => coins.FillAmount = value; }

    static ParticleStyle Sparks => new()
    {
        Shape = ParticleShape.Spark, Colors = Palette.Colors("FFF6B0 FFD028"), Burst = 18, Life = (0.6f, 0.9f), Size = (20, 44),
        Gravity = 500,
    };

    public void Glitter()
    {
        sparks.Active = true;
        sparks.Restart();
    }

    /// <summary>
    /// Only the height differs between jumps. The pig leaves the ground at 0.16, is highest at 0.38
    /// and lands at 0.6, and the squash at 0.66 follows the landing; a changed time in one track
    /// needs the other changed with it.
    /// </summary>
    static Motion Jump(float height) => new Motion(0.9f)
        .MoveY(Figure, (0, 0), (0.16f, 0), (0.38f, height), (0.6f, 0), (0.9f, 0))
        .Squash(Figure, (0, 1), (0.16f, 1.1f), (0.3f, 0.93f), (0.55f, 0.98f), (0.66f, 1.08f), (0.9f, 1));

    /// <summary>Coins leap out of the slot and fall to both sides.</summary>
    void Spill()
    {
        Glitter();
        for (var i = 0; i < 8; i++)
        {
            var coin = Add(new Sprite("Sign[Coin]", 76, 76) { Y = 330 });
            // Even coins go left and odd ones right, each further out: 0 lands at (-260, -250), 1
            // at (274, -274), 2 at (-288, -298), and 3 is back at the first depth with (302,
            // -250).
            var landing = new Vector2((i % 2 * 2 - 1) * (260 + i * 14), -250 - i % 3 * 24);
            // Each coin destroys itself once it has faded, or every spill would leave eight more
            // children on the pig.
            coin.JumpTo(landing, 420 - i * 16, 0.8f + i * 0.04f)
                .OnComplete(() => coin.FadeTo(0, 0.3f).SetDelay(0.5f).OnComplete(coin.Destroy));
        }
    }
}
