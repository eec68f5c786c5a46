/*
 * Takes the player on from a finished level. ResultPage.OnInit offers at most one way to another
 * level, the ticket button or the advert, and both end in StartAnother, which hands over to the
 * game's form. Closing hands over to the hub instead. WinPage and LosePage add their own pictures
 * and words and call the base OnInit first; WinPage then arranges its buttons by what that call
 * has turned on.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Kitchen;

/// <summary>After a level, won or lost: another one for tickets or for an advert, or back to the hub.</summary>
public abstract class ResultPage : KitchenPopup
{
    readonly HubEntry entry;

    /// <summary>
    /// Both buttons are made here but neither placed nor added: each subclass gives them one common
    /// position and puts them among its Children.
    /// </summary>
    protected ResultPage(KitchenManagerBase manager, HubEntry entry, string deed, string placement) : base(manager)
    {
        this.entry = entry;
        Again = new TicketButton(Kind, deed, 540) { Clicked = PayForAnother };
        Advert = new AdvertButton(540, 190, deed, placement) { Started = Manager.NoteAdvert, Ended = OnAdvertEnded };
    }

    protected TicketButton Again { get; }

    protected AdvertButton Advert { get; }

    protected virtual bool OffersAnother => true;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Noted on opening, so that it is already there when OnClose brings up the hub.
        Manager.HubEntry = entry;
        // It can say that the tickets suffice without a check, since the next line hides the
        // button where they don't.
        Again.Show(Manager.Cost, suffices: true);
        Again.Active = OffersAnother && Manager.CanOpenGame;
        // The advert is the second choice. Enough tickets show only the ticket button, too few
        // show the advert if the manager offers one, and OffersAnother false shows neither.
        Advert.Active = OffersAnother && !Again.Active && Manager.OffersAdvert();
        GameManager.Sound.StopMusic(0);
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>
    /// The game's form is hidden only once the hub is there, so no gap opens between the two.
    /// </summary>
    public override void OnClose() =>
        AfterBreak(() => HandOver(KitchenPage.Main, () => GameManager.UI.HideUIForm(Kind.Form(KitchenPage.Game))));

    protected abstract void RecordAnother(bool isPaid);

    void PayForAnother()
    {
        // A payment that fails leaves the page as it was. One that succeeds is made before the
        // break, so the next level is already paid for when the interstitial starts.
        if (!Manager.PayChallenge()) return;
        RecordAnother(isPaid: true);
        AfterBreak(StartAnother);
    }

    void OnAdvertEnded(bool isEarned)
    {
        if (!isEarned) return;
        RecordAnother(isPaid: false);
        // Goes straight on without AfterBreak: whoever has just watched an advert for the level
        // isn't shown an interstitial as well.
        StartAnother();
    }

    /// <summary>A level's form that is shown again begins anew.</summary>
    void StartAnother() => HandOver(KitchenPage.Game);

    void AfterBreak(Action goOn)
    {
        // The back key asks for Interactable, so it can't close the page a second time during the
        // break. The next OnInit sets it again.
        Interactable = false;
        GameManager.Ads.ShowInterstitialAd(goOn);
    }
}

public abstract class WinPage : ResultPage
{
    const float ButtonY = -620;

    readonly RichText praiseNumText;
    readonly CandyButton okButton;
    readonly Node praise;

    protected WinPage(KitchenManagerBase manager) : base(manager, HubEntry.Win, "Common.Next", "KitchenGameNextLevel")
    {
        var window = Window(900, "Common.Well done!");
        window.Y = 60;
        window.Add(new KitchenVignette(Kind, "good", hasCustomers: true) { Y = 115 });
        praise = window.Add(new Node
        {
            Y = -255,
            Children =
            [
                new Sprite("KitchenCommon[Praise]", 210, 210) { X = -160 },
                praiseNumText = new RichText(Skin.Pink.Text, 150) { X = 130 },
            ],
        });
        okButton = new CandyButton(400, 190, Skin.Blue, "Common.OK") { Name = "OK", Y = ButtonY, Clicked = OnClose };
        // They can share a place because OnInit never shows both.
        Again.Position = Advert.Position = new(240, ButtonY);
        Children = [new Backdrop { HidesFoot = true }, window, okButton, Again, Advert, new TicketBar(manager)];
    }

    /// <summary>A finished stage is paid in the hub first.</summary>
    protected override bool OffersAnother => !Manager.IsStageDue;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Has to run first: with another level on offer OK moves left to -266, and without one it
        // stands green in the middle, which is read from the buttons that this call sets.
        base.OnInit(group, completeAction, userData);
        // Shows the gain and not the sum: from 45 to 57 it reads "x 12". OldPraiseNum must
        // therefore still hold the earlier count when the page opens.
        praiseNumText.Text = $"x {Manager.Model.PraiseNum - Manager.Model.OldPraiseNum}";
        (okButton.X, okButton.Skin) = Again.Active || Advert.Active ? (-266, Skin.Blue) : (0, Skin.Green);
        GameManager.Sound.PlayUISound(nameof(SoundType.SFX_Kitchen_Match_Level_Success));
        Kind.Vibrate(EVibatorType.VeryShort);
        // The sequence leaves the scale at 1, so every opening starts again from 0. The praise
        // waits a quarter of a second, then grows as the fountain starts.
        praise.Scale = 0;
        Tween.Sequence(this).Interval(0.25f).Call(() => RewardEffects.Fountain(this, new(0, -200)))
            .Append(praise.ScaleTo(1, 0.4f).SetEase(Ease.OutBack));
    }

    protected override void RecordAnother(bool isPaid) => Manager.Record("Challenge_Next_Level", ("type", isPaid ? 1 : 2));
}

/// <summary>Its user data is the level, lost or left.</summary>
public abstract class LosePage : ResultPage
{
    const float SecondsBeforeLeaving = 0.5f;

    readonly PopupWindow window;
    readonly RichTextLocalize words, tapToContinue;

    protected LosePage(KitchenManagerBase manager) : base(manager, HubEntry.Loss, "Common.Retry", "KitchenGameRetryLevel")
    {
        // It is set to take no taps, so that a tap on it can reach the backdrop, which leads to
        // the hub.
        window = Window(1030, "Level.Failed");
        (window.Y, window.TakesTaps) = (165, false);
        window.Add(new KitchenVignette(Kind, "worry", hasCustomers: true) { Y = 195 });
        words = window.Add(Words("", -142, 190));
        Again.Y = Advert.Y = -190;
        Children =
        [
            new Backdrop { Name = "ToHub", Clicked = OnClose }, window, Again, Advert,
            tapToContinue = new RichTextLocalize("Common.Tap to continue", TextLooks.Gold, 54) { Y = -430, Size = new(900, 80) },
            new TicketBar(manager),
        ];
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        // Only a level that isn't lost counts as left. Missing user data falls through both tests
        // and shows the failed title with the kind's own guide line.
        var isLeft = userData is KitchenPlay { IsLost: false };
        var isTrayFull = userData is KitchenPlay { Phase: KitchenPhase.LostByBar };
        window.Ribbon!.Text = isLeft ? Kind.Term("Title") : "Level.Failed";
        words.Term = isLeft ? "Kitchen.Left" : isTrayFull ? "Kitchen.GuideTray" : Kind.Term("GuideLine");
        GameManager.Sound.PlayUISound(nameof(SoundType.SFX_Kitchen_Match_Level_Failed));
        tapToContinue.Active = false;
        Tween.Delay(SecondsBeforeLeaving, () => tapToContinue.Active = true, this);
    }

    public override void OnClose()
    {
        // The hint doubles as the lock: a tap or the back key does nothing in the first half
        // second, so a tap still meant for the level doesn't skip the page. The retry buttons
        // don't wait for it.
        if (tapToContinue.Active) base.OnClose();
    }

    protected override void RecordAnother(bool isPaid)
    {
        if (isPaid) Manager.Record("Challenge_Retry", ("stage", Manager.Model.TaskId));
        else Manager.Record("Challenge_Retry_ad");
    }
}

public sealed class KitchenGameWinMenu() : WinPage(KitchenManager.Instance);

public sealed class HarvestKitchenGameWinMenu() : WinPage(HarvestKitchenManager.Instance);

public sealed class KitchenGameLoseMenu() : LosePage(KitchenManager.Instance);

public sealed class HarvestKitchenGameLoseMenu() : LosePage(HarvestKitchenManager.Instance);
