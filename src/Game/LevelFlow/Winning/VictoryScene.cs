/*
 * Runs the whole victory animation from its constructor; nothing has to be called afterwards. The
 * tiles circle inwards, one sequence swells and turns the star as they arrive, and rockets rise in
 * one salvo or two. Tiles and rockets carry their own tweens and are destroyed on arrival. The
 * order of the children matters, since tiles and rockets are put in at index 1, between glow and
 * star.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>
/// Tiles whirl up from below and melt into a star that grows with each of them; then it bursts into light. A hard level's brings
/// another one, a super-hard level's two, and then the fireworks rise twice.
/// </summary>
public sealed class VictoryScene : Node
{
    /// <summary>
    /// Kinds run from 2 to 16, one per tile, and begin again at 2 with the sixteenth tile.
    /// </summary>
    const int TileCount = 26, KindCount = 15, FirstKind = 2;
    /// <summary>
    /// The last of 26 tiles sets out after 25 * 0.02 = 0.5 seconds and flies for 0.8, which gives
    /// 1.3 for the finished star; keep these in step.
    /// </summary>
    const float WhirlSeconds = 0.8f, TileInterval = 0.02f, StarComplete = 1.3f, FireworksAt = 1.9f, SecondSalvo = 0.4f;

    /// <summary>Spreads the tiles evenly, as the seeds of a sunflower.</summary>
    const float GoldenAngle = 2.4f;

    static readonly Vector2 Middle = new(0, 250);

    /// <summary>
    /// Each place takes the colour of the same index in Celebration.Party, which must be at least
    /// as long.
    /// </summary>
    static readonly Vector2[] Bursts = [new(-340, 600), new(350, 680), new(-380, 60), new(390, 150), new(0, 780)];

    readonly Node glow, star, title, tapText;

    public VictoryScene(int skin, int hardness)
    {
        KeepsSides = true;
        Children =
        [
            glow = new Sprite("Sign[Glow]", 1100, 1100) { Position = Middle, Alpha = 0 },
            star = new Node
            {
                Position = Middle, Scale = 0, Rotation = 144,
                Children = [new StarGroup(LevelHardness.Multiplier(hardness)) { Scale = 1.25f }], // as on the page that follows, but greater
            },
            title = new RichTextLocalize("Win.Victory", TextLooks.Gold, 170) { Y = -220, Size = new(980, 240), Scale = 0 },
            tapText = new RichTextLocalize("Common.Tap to continue", Skin.Violet.Text, 52) { Y = -735, Size = new(900, 80), Scale = 0 },
        ];
        // A salvo lasts 4 * 0.08 + 0.26 = 0.58 seconds, so the second ends at 2.88, just before
        // GameWinPanel closes at 2.9.
        if (hardness == LevelHardness.SuperHard) Tween.Delay(FireworksAt + SecondSalvo, Salvo, this);
        for (var i = 0; i < TileCount; i++) Whirl(DavoZuzadUtil.GetTileSprite(skin, FirstKind + i % KindCount), i);
        Tween.Sequence(this)
            .Insert(0.6f, star.ScaleTo(0.75f, StarComplete - 0.6f).SetEase(Ease.InSine))
            .Insert(0.6f, star.RotateTo(0, StarComplete - 0.4f).SetEase(Ease.OutSine))
            .Insert(0.6f, glow.FadeTo(0.9f, 0.8f))
            .CallAt(StarComplete, () => Celebration.Play("StarLanding", this, Middle))
            .Insert(StarComplete, star.ScaleTo(1.18f, 0.16f))
            .Insert(StarComplete + 0.16f, star.ScaleTo(1, 0.3f).SetEase(Ease.OutBack))
            .Insert(StarComplete + 0.1f, title.ScaleTo(1, 0.35f).SetEase(Ease.OutBack))
            .CallAt(FireworksAt, Salvo)
            .Insert(FireworksAt, tapText.ScaleTo(1.1f, 0.2f))
            .Insert(FireworksAt + 0.2f, tapText.ScaleTo(1, 0.2f));
    }

    /// <summary>Along a spiral whose middle rises to the star.</summary>
    void Whirl(string picture, int index)
    {
        var tile = Add(new Sprite(picture, TileArt.CellWidth * 1.2f, TileArt.CellHeight * 1.2f) { Active = false }, index: 1);
        var start = index * GoldenAngle;
        Tween.Value(0, 1, WhirlSeconds, Place, tile).SetEase(Ease.Linear).SetDelay(index * TileInterval).OnComplete(tile.Destroy);

        void Place(float share)
        {
            // The radius shrinks from 620 over 465 halfway to 0, ever faster, while the tile turns
            // 4.5 radians around a middle that climbs from -700 to the star.
            var (angle, radius) = (start + share * 4.5f, 620 * (1 - share * share));
            var eye = Vector2.Lerp(new(0, -700), Middle, Ease.OutQuad.At(share));
            tile.Active = true;
            tile.Position = eye + radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle) * 0.8f);
            (tile.Rotation, tile.Scale, tile.Alpha) = (share * 300, 1 - share * share * 0.6f, MathF.Min(1, share * 8));
        }
    }

    void Salvo()
    {
        for (var i = 0; i < Bursts.Length; i++)
        {
            var (place, color) = (Bursts[i], Celebration.Party[i]);
            // Half the sideways distance at the start makes the rockets fan out: one leaves from
            // -170 and bursts at -340.
            var start = new Vector2(place.X * 0.5f, -1100);
            var rocket = Add(new Sprite("Sign[Spark]", 70, 70) { Position = start, Tint = color }, index: 1); // behind the star
            // Takes the rocket's index and so slips in right beneath it.
            var trail = Add(new Trail(rocket, 16, color), rocket.SiblingIndex);
            rocket.MoveTo(place, 0.26f).SetEase(Ease.OutQuad).SetDelay(i * 0.08f).OnComplete(() =>
            {
                trail.Destroy();
                rocket.Destroy();
                Celebration.Play("Firework", this, place, [color, color, Palette.White]);
            });
        }
    }
}
