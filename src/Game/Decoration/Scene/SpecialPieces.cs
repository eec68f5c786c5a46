/*
 * Holds two worn-out pieces that bring their own show for being restored. GiveWayTo starts tweens
 * and returns at once with the seconds the game should wait, while the tweens go on and at last
 * destroy the piece. Both reach beyond themselves: one moves its parent among the area's children,
 * the other borrows another object of the area, and each puts back what it moved.
 */
namespace Velmora.Game.Decoration;

/// <summary>Orla's house, the first thing a player restores: the land goes dark, and a sponge washes the years off.</summary>
public sealed class DecorationObjectTemplate_1_1(AreaPiece piece) : DecorationObjectTemplate(piece, type: 0)
{
    const float WashSeconds = 3.7f, WholeShow = 5.1f;
    const int Strokes = 8;

    public override float GiveWayTo(DecorationObjectTemplate restored, DecorationArea area)
    {
        var house = Parent!;
        var order = house.SiblingIndex;
        var shady = area.Add(new HoleMask { Color = Palette.Shadow, TakesTaps = false, Alpha = 0 });
        // The mask was added last and so lies over the area. The house takes its place in the
        // order to stay lit, and gets its old one back once the mask is gone.
        house.SiblingIndex = shady.SiblingIndex;
        shady.FadeTo(0.7f, 0.2f);
        restored.Alpha = 0; // what is new above the roof comes with the first stroke
        restored.FadeTo(1, WashSeconds / Strokes);

        // the old picture is wiped away from the roof down
        Picture!.FillMethod = FillMethod.BottomToTop;
        // The lowest 12 percent stays until Body fades out at the end.
        Picture.FillTo(0.12f, WashSeconds).SetEase(Ease.Linear);
        var foam = StoryEffects.Foam(WashSeconds);
        var sponge = Add(new Node
        {
            Position = new(-Width * 0.3f, Height * 0.5f), Children = [foam, new Sprite("Things[sponge]", 170, 170)],
        });
        var washing = Tween.Sequence(this);
        for (var stroke = 1; stroke <= Strokes; stroke++)
        {
            var side = stroke % 2 == 0 ? -1 : 1;
            washing.Call(() => GameManager.Sound.PlayAudio("SFX_Story_Scrub"))
                .Append(sponge.MoveTo(side * Width * 0.3f, Height * (0.5f - 0.9f * stroke / Strokes), WashSeconds / Strokes)
                    .SetEase(Ease.InOutSine))
                .Join(sponge.RotateTo(side * 18, WashSeconds / Strokes));
        }
        washing.Call(foam.Stop)
            .Append(shady.FadeTo(0, 0.2f))
            .Join(sponge.FadeTo(0, 0.2f))
            .Call(() =>
            {
                shady.Destroy();
                house.SiblingIndex = order;
                restored.Add(StoryEffects.Sparkle());
            })
            .Interval(0.3f)
            .Append(Body.FadeTo(0, 1))
            .OnComplete(Destroy);
        // Strokes of 3.7 s, 0.2 for the light, a pause of 0.3 and a fade of 1 make 5.2 s, so the
        // game goes on 0.1 s before the piece is destroyed.
        return WholeShow;
    }
}

/// <summary>The volcano with the hiccups: it smokes until the giant's cup flies up and pours out its water.</summary>
public sealed class DecorationObjectTemplate_15_11 : DecorationObjectTemplate
{
    const int CupPosition = 9;
    const float FirstLegSeconds = 0.3f, PourSeconds = 0.8f, HomeSeconds = 0.9f, CalmSeconds = 3;

    /// <summary>From above the trees up to the crater, around the volcano's middle.</summary>
    static readonly Vector2[] RoadPoints = [new(-300, -250), new(-320, -40), new(-225, 110)];

    readonly ParticleEffect smoke;

    public DecorationObjectTemplate_15_11(AreaPiece piece) : base(piece, type: 0, "SFX_Story_Fire") =>
        smoke = Add(StoryEffects.Smoke(new(0, Height * 0.36f)));

    public override float GiveWayTo(DecorationObjectTemplate restored, DecorationArea area)
    {
        GameManager.Sound.PlayAudio("SFX_Decoration_Extinguisher");
        var cup = area.Objects[CupPosition];
        var home = cup.Position;
        var flight = Tween.Sequence(cup);
        // The cup is placed in the area, but RoadPoints lie around the volcano, so home is
        // converted here and each target is converted back below.
        Vector2[] road = [home - Parent!.Position, .. RoadPoints];
        // The first leg sets the pace for all: if it is 300 long, speed is 1000 and the others
        // take about 0.21 and 0.18 s.
        var speed = Vector2.Distance(road[0], road[1]) / FirstLegSeconds;
        var seconds = PourSeconds;
        foreach (var (from, to) in road.Zip(road.Skip(1)))
        {
            var leg = Vector2.Distance(from, to) / speed;
            flight.Append(cup.MoveTo(Parent.Position + to, leg).SetEase(Ease.InOutSine));
            seconds += leg;
        }
        flight.Call(() => Parent.Add(StoryEffects.Pour(RoadPoints[^1] + new Vector2(150, 40), PourSeconds)))
            .Append(cup.RotateTo(-110, PourSeconds / 3))
            .Interval(PourSeconds * 2 / 3)
            .Call(smoke.Stop)
            .Append(cup.MoveTo(home, HomeSeconds).SetEase(Ease.InOutSine))
            .Join(cup.RotateTo(0, HomeSeconds / 2));
        this.FadeTo(0, CalmSeconds).SetEase(Ease.InQuad).OnComplete(Destroy);
        // Only the legs and the pouring count, about 1.49 s in that example; the cup flies home
        // while the game goes on.
        return seconds;
    }
}
