/*
 * Builds a small figure from a coat and a portrait, and gives it clips for arriving, landing and
 * cheering. Clips and sinking both move the inner Figure node, which leaves the icon's own
 * position to its owner. The particle styles below are shared with the platform, whose crumbling
 * throws up spray and mist.
 */
namespace Velmora.Game.Glacier;

/// <summary>One of the crowd: a portrait in a winter coat, who stands on the origin. The player wears gold.</summary>
sealed class GlacierQuestHeadIcon : Puppet
{
    public const string DropIn = "01", Land = "02", Enter = "03", Cheer = "04";

    /// <summary>
    /// One set serves all icons. The clips find their target by the name Figure, so the node must
    /// keep it.
    /// </summary>
    static readonly Dictionary<string, Motion> Clips = new()
    {
        [DropIn] = new Motion(0.6f).MoveY("Figure", (0, 150), (0.25f, 0)).Fade("Figure", (0, 0), (0.15f, 1))
            .Squash("Figure", (0.2f, 0.9f), (0.35f, 1.2f), (0.6f, 1)),
        [Land] = new Motion(0.35f).Squash("Figure", (0, 1), (0.1f, 1.22f), (0.24f, 0.94f), (0.35f, 1)),
        [Enter] = new Motion(0.7f).Grow("Figure", (0, 0), (0.35f, 1.4f), (0.7f, 1)),
        [Cheer] = new Motion(1).Squash("Figure", (0, 1), (0.1f, 1.22f), (0.3f, 0.9f), (0.55f, 1.15f), (1, 1))
            .MoveY("Figure", (0.1f, 0), (0.32f, 56), (0.52f, 0), (0.72f, 28), (0.9f, 0))
            .Turn("Figure", (0.1f, 0), (0.32f, 10), (0.72f, -8), (1, 0)),
    };

    readonly Node figure;

    public GlacierQuestHeadIcon(int headId, bool isSelf)
    {
        Motions = Clips;
        // The crowd's coat is the remainder by 5, so head 7 wears coat 2. The player's index, 5,
        // is one past those and can't come up for others.
        figure = Add(new Node
        {
            Name = "Figure", Scale = isSelf ? 1.2f : 1,
            Children =
            [
                new Sprite($"Glacier[Coat{(isSelf ? IceFloeArt.Coats : headId % IceFloeArt.Coats)}]") { Y = 26 },
                new Sprite(PortraitPainters.Key(headId, isSelf), 88, 88) { Y = 82 },
            ],
        });
    }

    public static GlacierQuestHeadIcon OfPlayer() => new(GameManager.PlayerData.HeadPortrait, isSelf: true);

    public void Freeze() => figure.Add(new Sprite("Glacier[Cube]") { Y = 64 });

    /// <summary>Freezes into a cube, bobs, and goes under.</summary>
    public void Sink()
    {
        // A clip still running would pull the figure against the tweens below.
        Stop();
        Freeze();
        var water = Add(new Sprite("Glacier[Ripple]") { Y = 14, Scale = 0.5f });
        water.ScaleTo(1, 0.4f).SetEase(Ease.OutQuad);
        water.FadeTo(0, 0.8f).SetDelay(2.6f);
        // From here the figure lives inside a clipping node, which cuts it off as it drops out of
        // the bottom.
        var aboveWater = Add(new Clip { Size = new(280, 300), Radius = 140, Pivot = Anchors.Bottom });
        figure.SetParent(aboveWater);
        Add(new ParticleEffect(IceEffects.Splash));
        var afloat = figure.Y;
        // The lean follows from the place: an X of 40 gives 14, an X of 35 gives -14.
        figure.RotateTo(X % 2 < 1 ? 14 : -14, 1.6f);
        // Down 70, back up to 16 below the start, then under: 2.95 s in all. The ripple, fading
        // from 2.6 s to 3.4 s, outlasts it.
        Tween.Sequence(this)
            .Append(figure.MoveYTo(afloat - 70, 0.25f))
            .Append(figure.MoveYTo(afloat - 16, 0.5f))
            .Append(figure.MoveYTo(afloat - 210, 2.2f).SetEase(Ease.InQuad));
    }
}

static class IceEffects
{
    public static readonly ParticleStyle Splash = new()
    {
        Shape = ParticleShape.Dot, Colors = Palette.Colors("FFFFFF BDEBFF 7CD4FF"), Burst = 16, Life = (0.45f, 0.8f), Size = (14, 28),
        Speed = (260, 560), Direction = (50, 130), Gravity = 1500, Area = new(80, 10), EndSize = 0.4f,
    };

    /// <summary>
    /// Copied from Splash, so a change there to colour, speed or gravity reaches this one too.
    /// </summary>
    public static readonly ParticleStyle Spray = Splash with { Burst = 30, Area = new(340, 90) };

    public static readonly ParticleStyle Mist = new()
    {
        Shape = ParticleShape.Dot, Colors = [Palette.White.WithAlpha(46)], Rate = 12, Seconds = 1.4f, Life = (1, 1.6f), Size = (90, 150),
        Speed = (20, 70), Direction = (60, 120), Area = new(320, 70), EndSize = 1.5f, FadeFrom = 0.2f,
    };
}
