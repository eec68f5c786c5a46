/*
 * Creates short-lived sprites, moves them between two canvas points and reports each arrival
 * through callbacks. Star flights tell the last landing from the others, so a caller can react to
 * each star and finish once. Every sprite destroys itself at the end of its tween, and Clear
 * removes whatever is still there.
 */
namespace Velmora.Game.Decoration;

/// <summary>
/// The stars that fly to a price button, and the shine that flies from a restored object to the slider. Places are on the canvas.
/// </summary>
public sealed class StarFlights : Node
{
    const int MostStars = 10;
    const float FlightSeconds = 0.5f, StarDelay = 0.1f, ShineLingers = 0.3f;

    public StarFlights() => BlocksTaps = false;

    /// <summary>What costs nothing needs no flight.</summary>
    public void PlayStarFlyingAnim(int starNum, Vector2 start, Vector2 target, Action landed, Action lastLanded)
    {
        var count = Math.Min(starNum, MostStars);
        // With no star to land, the finish is reported at once, before this method returns.
        if (count < 1) lastLanded();
        for (var i = 0; i < count; i++)
        {
            var star = Add(new Sprite("Sign[Star]") { Position = FromCanvas(start) });
            // Delays grow with the index, so the last star made is the last to land. A cost of 25
            // sends 10 stars: nine call landed, and the tenth calls lastLanded after 0.9 + 0.5 =
            // 1.4 seconds.
            var arrive = i == count - 1 ? lastLanded : landed;
            star.RotateTo(-144, FlightSeconds).SetDelay(i * StarDelay);
            star.JumpTo(FromCanvas(target), -10, FlightSeconds).SetDelay(i * StarDelay).OnComplete(() =>
            {
                GameManager.Sound.PlayAudio("SFX_itemget");
                star.Destroy();
                arrive();
            });
        }
    }

    public void PlayShinningFlyAnim(Vector2 start, Vector2 target, Action arrived)
    {
        var shine = Add(new Sprite("Sign[Glow]", 200, 200)
        {
            Position = FromCanvas(start), Children = [new Sprite("Sign[Spark]", 130, 130)],
        });
        var trail = Add(new Trail(shine, 44, Palette.GoldThread), 0);
        // The caller hears of the arrival after 0.5 seconds, while the shine still has 0.3 seconds
        // to fade.
        Tween.Sequence(shine)
            .Append(shine.MoveTo(FromCanvas(target), FlightSeconds).SetEase(Ease.InOutSine))
            .Call(arrived)
            .Append(shine.FadeTo(0, ShineLingers))
            .OnComplete(() =>
            {
                trail.Destroy();
                shine.Destroy();
            });
    }

    public void Clear() => DestroyChildren();
}
