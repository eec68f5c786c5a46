/*
 * Holds a hero and three props and poses them for any moment of a beat. Pose puts every puppet
 * back to rest, lets the beat move them, and only then fits shadow and strings to where they ended
 * up. A pose therefore depends on the beat and its time alone, not on the pose before it.
 */
namespace Velmora.Game.Ads;

/// <summary>The puppets of one spot, on their strings. Places are those of the theatre, whose boards lie below the middle.</summary>
public sealed class Cast : Node
{
    const float HeroSize = 480, PropSize = 210, Boards = -500, Flies = 800;

    /// <summary>
    /// In the order of puppets: hero, left, right, top. A spot must bring three props, one for each
    /// remaining place.
    /// </summary>
    static readonly Vector2[] Rest = [new(0, Boards), new(-345, Boards + 110), new(345, Boards + 110), new(0, 230)];

    readonly Node[] puppets, strings;
    readonly Node shadow;

    public Cast(Spot spot, bool hasStrings)
    {
        KeepsSides = true;
        Hero = new Sprite(spot.Hero, HeroSize, HeroSize) { Pivot = Anchors.Bottom };
        Props = [.. spot.Props.Select(key => new Sprite(key, PropSize, PropSize))];
        puppets = [Hero, .. Props];
        strings = hasStrings ? [.. puppets.Select(_ => new PuppetString())] : [];
        Children =
        [
            Rays = new Sprite("Sign[Rays]", 720, 720) { Position = Rest[^1] },
            new Sprite("Sign[Glow]", 420, 420) { Position = Rest[^1] },
            shadow = new Sprite("Theatre[Shadow]") { Y = Boards + 22 },
            .. strings,
            .. puppets,
        ];
        Pose((_, _) => { }, 0);
    }

    public Node Hero { get; }

    public Node[] Props { get; }

    public Node Left => Props[0];

    public Node Right => Props[1];

    public Node Top => Props[2];

    /// <summary>Behind the prop at the top; unseen at rest.</summary>
    public Node Rays { get; }

    public void Pose(Beat beat, float time)
    {
        // Beats add to positions, so without this reset a hop would climb further with each frame.
        for (var i = 0; i < puppets.Length; i++) (puppets[i].Position, puppets[i].Rotation, puppets[i].Scale) = (Rest[i], 0, 1);
        Rays.Alpha = 0;
        beat(this, time);

        shadow.X = Hero.X;
        // The shadow is full with the hero on the boards, 0.65 at half height (-250) and 0.3 from
        // 0 upwards.
        shadow.Alpha = 1 - 0.7f * Beats.Part(Hero.Y, Boards, 0);
        for (var i = 0; i < strings.Length; i++)
        {
            // The hero is placed by its feet, so its string is tied 240 higher; at rest that is
            // -260, and the string is 1060 long.
            var knot = puppets[i].Position + new Vector2(0, i == 0 ? HeroSize / 2 : 0);
            strings[i].Position = knot;
            strings[i].Height = Flies - knot.Y;
            // A puppet shrunk to 0.3 leaves its string at 0.3 alpha, while a grown one keeps it at
            // 1.
            strings[i].Alpha = Math.Min(1, puppets[i].ScaleX);
        }
    }

    /// <summary>Its length changes in every frame, so it isn't kept as a picture.</summary>
    sealed class PuppetString : Node
    {
        static readonly SKColor Twine = Palette.Hex("D9A04A", 190);

        protected override void Draw(Brush brush)
        {
            brush.PlaceCanvas(this, new(-1.5f, -Height, 1.5f, 0), looks: 0);
            brush.Canvas.DrawRect(-1.5f, -Height, 3, Height, brush.PaintFor(Twine));
        }
    }
}
