/*
 * Offers one prop in a button that slides in from beside its resting place, counts down on a bar
 * and slides out again. Offer starts the run, which ends by calling Leave; Leave makes the button
 * inactive only when its slide is over. Active thus covers the way out too, and an offer made
 * during it is ignored.
 */
namespace Velmora.Game.Ads;

/// <summary>Slides in with one prop for an advert, and out again when its ten seconds are over.</summary>
public sealed class DaliyWatchAdsTemplateNew : DelayButton
{
    const float Seconds = 10, Outside = 500;

    readonly Sprite picture;
    readonly ProgressBar time;
    readonly float place;

    public DaliyWatchAdsTemplateNew(float x)
    {
        (place, X) = (x, x);
        Size = new(170, 200);
        Active = false;
        Children =
        [
            new ButtonFace(170, 200, Skin.Yellow) { Radius = 46 },
            new Card(140, 124) { Y = 24, Radius = 34 },
            picture = new Sprite("Sign[Glow]", 108, 108) { Y = 24 },
            new Sprite("Things[clapper-board]", 66, 66) { Position = new(60, 80) },
            time = new ProgressBar(136, 26, Skin.Green) { Y = -62 },
        ];
    }

    public TotalItemData Item { get; private set; } = TotalItemData.Prop_Back;

    public void Offer(TotalItemData prop)
    {
        if (Active) return;
        Item = prop;
        picture.Key = EngineUtility.GetSpriteKey(prop.TotalItemType.ToString());
        this.KillTweens();
        (Active, X, time.Share) = (true, place + Outside, 1);
        GameManager.Firebase.RecordMessageByEvent("Level_Time_Limited_Tool_ADs_Show");
        // The share is rounded to fiftieths, so over 10 seconds the bar drops in 50 steps, one
        // about every 0.2 seconds.
        Tween.Sequence(this)
            .Append(this.MoveXTo(place, 0.4f).SetEase(Ease.OutBack))
            .Append(Tween.Value(1, 0, Seconds, share => time.Share = MathF.Round(share * 50) / 50).SetEase(Ease.Linear))
            .Call(Leave);
    }

    /// <summary>
    /// Called early, it cuts the countdown short. Called again while sliding out, it starts the
    /// slide anew from where the button stands.
    /// </summary>
    public void Leave()
    {
        if (!Active) return;
        this.KillTweens();
        this.MoveXTo(place + Outside, 0.4f).SetEase(Ease.InBack).OnComplete(() => Active = false);
    }
}
