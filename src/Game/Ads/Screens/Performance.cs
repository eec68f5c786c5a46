/*
 * Plays one advert from the closed curtain to handing control back. The constructor builds the
 * scenery switched off, with an acting cast for interstitial and rewarded adverts and a still
 * poster for the other kinds; OnEnable then stops the game's clock and sound. OnUpdate drives the
 * rest from one counter of real time: it sets up the scenery, swaps the countdown for the cross,
 * moves the curtain and poses the cast. Leave only notes the moment of leaving, which brings End
 * forward; Finish, reached when the counter passes End, restores clock and sound, destroys the
 * node and calls the callback.
 */
namespace Velmora.Game.Ads;

/// <summary>
/// One advert on the whole screen: the curtain rises on a play or a poster, and falls on it. The game's time and sound
/// stand still meanwhile, so everything here follows real seconds.
/// </summary>
public sealed class Performance : Clip
{
    const float InterstitialSeconds = 5, ClosableAfter = 2, RewardedSeconds = 8;
    /// <summary>
    /// The curtain stays down for SettingUp while the scenery appears: the poster's 13 parts take
    /// 13 frames, about 0.217 seconds at 60 frames a second.
    /// </summary>
    const float SettingUp = 0.22f, FirstBeat = 0.55f, BowSeconds = 1;
    const string Jingle = "SFX_Advert_Jingle";
    const float JingleSeconds = 2.6f;

    /// <summary>
    /// Of the cross. Pages have theirs on the other side, their coins above it, and the map its entrances beside it: whoever taps
    /// twice, or after the advert has gone by itself, presses nothing that lies below.
    /// </summary>
    public static Vector2 WayOut => new(FontBook.Current.IsReadFromRight ? 310 : -310, 756);

    readonly Action closed;
    readonly float length, closableAt;
    readonly Node[] scenery;
    readonly Cast? cast;
    readonly CountdownRing ring;
    readonly CloseButton close;
    readonly TheatreCurtain curtain;
    float time, timeScaleBefore;
    float? leftAt;
    bool isHumming;
    int partsSetUp, jingle;

    public Performance(Spot spot, AdvertKind kind, Action closed)
    {
        (Spot, this.closed) = (spot, closed);
        var isRewarded = kind is AdvertKind.Rewarded or AdvertKind.NativeRewarded;
        (length, closableAt) = isRewarded ? (RewardedSeconds, RewardedSeconds) : (InterstitialSeconds, ClosableAfter);
        cast = kind is AdvertKind.Interstitial or AdvertKind.Rewarded ? new Cast(spot, hasStrings: true) : null;
        Stretch = TakesTaps = true;
        SortOrder = AdsCanvasPanel.AboveForms + 1;
        scenery =
        [
            cast == null ? new Sprite("Theatre[Velvet]") { Y = 200 } : new Sprite(spot.Backcloth) { Y = 190 },
            new Sprite("Theatre[Boards]") { Y = -480 },
            .. cast == null ? Poster(spot) : [cast],
            new Sprite("Theatre[Drape]") { X = -420, Y = 110 },
            new Sprite("Theatre[Drape]") { X = 420, Y = 110, FlipX = true },
            new Sprite("Theatre[Front]") { Y = -950 },
            new Sprite("Theatre[Valance]") { Y = 1010 },
            new Ribbon(700, 130, spot.Skin, spot.Headline) { Y = 550 },
            new RichTextLocalize(spot.Sentence, TextLooks.Reading, 50) { Y = -832, Size = new(780, 150), Reading = true },
            new Sprite("Theatre[Sign]")
            {
                Y = 850, Children = [new RichTextLocalize("Advert.Sign", TextLooks.Gold, 52) { Size = new(236, 76), Wrap = false }],
            },
        ];
        foreach (var part in scenery) part.Active = false;
        Children =
        [
            .. scenery,
            ring = new CountdownRing { Position = WayOut },
            close = new CloseButton(116) { Name = "CloseAdvert", Position = WayOut, DelayTime = 0, Clicked = Leave, Active = false },
            curtain = new TheatreCurtain(),
        ];
    }

    public Spot Spot { get; }

    /// <summary>
    /// Without a leave the sum is null and the full length counts. Leaving brings the end to one
    /// curtain fall later, but never beyond the length.
    /// </summary>
    float End => Math.Min(length, leftAt + TheatreCurtain.Seconds ?? length);

    protected override void OnEnable()
    {
        var clock = Stage.Current.Clock;
        (timeScaleBefore, clock.TimeScale) = (clock.TimeScale, 0);
        GameManager.Sound.IsSuspended = true;
        if (!GameManager.PlayerData.AudioMuted) jingle = Stage.Current.Sound.Play(Jingle);
    }

    protected override void OnUpdate()
    {
        // one part a frame behind the closed curtain, so that no frame has to paint them all
        if (partsSetUp < scenery.Length) scenery[partsSetUp++].Active = true;
        // The scaled clock stands still since OnEnable, so only the unscaled step moves this on.
        time += Stage.Current.Clock.UnscaledDeltaTime;
        if (time >= End)
        {
            Finish();
            return;
        }
        if (Stage.Current.Input.BackPressed) Leave();

        if (!isHumming && time >= JingleSeconds)
        {
            isHumming = true;
            GameManager.Sound.HumMusic();
        }
        // A rewarded advert may be closed only at its full 8 seconds, when Finish has already
        // returned, so its cross never shows; an interstitial gets it after 2.
        close.Active = time >= closableAt;
        ring.Active = !close.Active;
        ring.Show(closableAt - time, closableAt);
        var risen = Beats.Part(time, SettingUp, SettingUp + TheatreCurtain.Seconds);
        // 1 is down and 0 is up. The second part reaches 1 just at End, and the larger one wins,
        // so a rising curtain can't undo a falling one.
        curtain.Fallen = Math.Max(1 - risen, Beats.Part(time, End - TheatreCurtain.Seconds, End));
        if (cast != null) Act(cast);
    }

    /// <summary>
    /// This cast isn't kept in the field, so Act never reaches it and it stays in the rest pose its
    /// constructor gave it.
    /// </summary>
    static Node[] Poster(Spot spot) =>
    [
        new Playbill(spot.Skin, 40) { Y = 30, Size = new(800, 1080) },
        new Shape(664, 844, VelvetArt.Gold) { Y = -20, Radius = 130 },
        new Clip { Y = -20, Size = new(640, 820), Radius = 120, Children = [new Sprite(spot.Backcloth, 670, 1488) { Y = 20 }] },
        new Cast(spot, hasStrings: false) { Y = 50, Scale = 0.86f },
    ];

    void Act(Cast players)
    {
        // An interstitial bows at 4 seconds, or at 3 if it is left at 3; leaving at 4.5 doesn't
        // restart the bow.
        var bowAt = Math.Min(length - BowSeconds, leftAt ?? length);
        if (time >= bowAt)
        {
            players.Pose(Beats.Bow, Beats.Part(time, bowAt, End));
            return;
        }
        // The beats share the time between FirstBeat and the bow evenly: three in an interstitial
        // get 1.15 seconds each, so at 1.7 the second begins. The whole part picks the beat and
        // the fraction is its moment; before FirstBeat the first one waits at 0.
        var beats = Beats.Part(time, FirstBeat, length - BowSeconds) * Spot.Beats.Length;
        players.Pose(Spot.Beats[(int)beats % Spot.Beats.Length], beats % 1);
    }

    void Leave()
    {
        // Only the first leave counts, so tapping again doesn't put off the end.
        if (time >= closableAt) leftAt ??= time;
    }

    void Finish()
    {
        // Clock and sound are given back before the callback, so what it starts finds the game
        // running again.
        Stage.Current.Clock.TimeScale = timeScaleBefore;
        Stage.Current.Sound.Stop(jingle, fadeOut: 0.3f);
        GameManager.Sound.IsSuspended = false;
        Destroy();
        closed();
    }
}
