/*
 * Runs a kitchen level on screen and ties its rules, its pictures and the run's manager together.
 * OnInit makes a new play and table, subscribes to their events and only then opens the play;
 * OnUpdate advances it frame by frame until OnRelease clears everything away. Time stands still
 * while a hold is set, and each reason for holding has its own: lost attention, a question to the
 * player, a guide. Changes of phase lead to the page for a win or a loss, and the answers of the
 * continue page come back as common events.
 */
using Velmora.Game.Activities;
using Velmora.Game.Decoration;

namespace Velmora.Game.Kitchen;

/// <summary>
/// The screen of a kitchen level. Every showing is a new <see cref="KitchenPlay"/>: this form lets its time pass, holds it for guides
/// and questions, and opens the page that follows it.
/// </summary>
public abstract class KitchenLevelMenu : CenterForm, ICustomOnEscapeBtnClicked
{
    const string BannerRequest = "Kitchen";
    const float LossSeconds = 1;

    /// <summary>Over the guests, below their orders: there a tip hides nothing of the belt and the tray.</summary>
    const float DangerTipY = 490;

    readonly KitchenManagerBase manager;
    readonly Node tableHolder, guideHolder;
    readonly CoinBarManager coinBar;
    readonly ResourceBar served;
    readonly CloseButton closeBtn;

    protected KitchenLevelMenu(KitchenManagerBase manager)
    {
        this.manager = manager;
        Children =
        [
            new SceneCover(),
            Scenes.Show(Kind.Part("Level")),
            KitchenEffects.Air(Kind, KitchenTable.CounterY),
            coinBar = new CoinBarManager(opensShop: false) { Anchor = Anchors.Top, Position = new(-370, -62) },
            served = new ResourceBar(270, Kind.GuestPicture, 100) { Anchor = Anchors.Top, Y = -62, CanBuy = false },
            closeBtn = new CloseButton { Name = "Leave", Anchor = Anchors.Top, Position = new(465, -62), Clicked = AskToQuit },
            tableHolder = new Node(),
            guideHolder = new Node { Stretch = true },
        ];
    }

    public KitchenPlay Play { get; private set; } = null!;

    public KitchenTable Table { get; private set; } = null!;

    KitchenKind Kind => manager.Kind;

    /// <summary>The window has the focus, and no popup lies over the belt.</summary>
    static bool HasAttention =>
        Stage.Current is { HasFocus: true, IsPaused: false } && !GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI));

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        GameManager.Sound.PlayMusic(Kind.Music);
        GameManager.Ads.HideBanner(BannerRequest);
        Play = manager.MakeLevel();
        // Built before the form subscribes, so the table's handlers run first: when GuideToBar
        // holds the play, the tile has already been handed to the bar.
        Table = tableHolder.Add(new KitchenTable(Kind, Play, coinBar));
        Play.PhaseChanged += OnPhaseChanged;
        Play.WarningChanged += GuideToLine;
        Play.Taken += _ => GuideToBar();
        Play.Counter.Leaving += (_, _) =>
        {
            ShowServed();
            served.Punch();
        };
        // This event source outlives the level, so OnRelease has to unsubscribe. The handlers on
        // Play need no such step, since each showing makes a new one.
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        ShowServed();
        // Comes after the subscriptions, so that whatever opening raises reaches both table and
        // form.
        Play.Open();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (!IsAvailable) return;
        // Set or lifted anew in each frame. Only this hold is touched, so a question or guide
        // keeps the play waiting when the focus returns.
        if (HasAttention) Play.Release(KitchenHold.Attention);
        else Play.Hold(KitchenHold.Attention);
        Play.Advance(elapseSeconds);
        // The belt's picture reads the height the rules have just reached; called before Advance,
        // it would trail by a frame.
        Table.Belt.Follow();
        closeBtn.Interactable = Play.IsRunning;
    }

    public override void OnRelease()
    {
        // Also cancels a FollowLoss still waiting, which would otherwise open a page for a level
        // that has been left.
        this.KillTweens();
        tableHolder.DestroyChildren();
        guideHolder.DestroyChildren();
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        GameManager.Ads.ShowBanner(BannerRequest);
        GameManager.PlayerData.SyncAllItemData(); // coins that were still flying
        coinBar.RefreshCoinText();
        base.OnRelease();
    }

    public void OnEscapeBtnClicked() => AskToQuit();

    void ShowServed() => served.Text = $"{Play.Counter.Praise}/{Play.Counter.Total}";

    void AskToQuit()
    {
        // The escape key gets here without the close button, so the button's Interactable alone
        // wouldn't keep it out.
        if (!Play.IsRunning) return;
        // Stays until KitchenContinue arrives in OnCommonEvent.
        Play.Hold(KitchenHold.Question);
        ShowContinuePage();
    }

    void ShowContinuePage() => GameManager.UI.ShowUIForm(Kind.Form(KitchenPage.GameContinue), userData: Play);

    void FollowLoss()
    {
        // The loss isn't reported to the manager yet, because the player may still carry on from
        // the continue page.
        if (manager.IsWorthWinning(Play))
        {
            ShowContinuePage();
            return;
        }
        manager.ActivityLevelLose();
        GameManager.UI.ShowUIForm(Kind.Form(KitchenPage.GameLose), userData: Play);
    }

    void OnPhaseChanged()
    {
        // Both kinds of loss come first, then the win; any other phase may show the first guide,
        // if the model still asks for it.
        if (Play.IsLost)
        {
            Table.ShowLoss();
            // Leaves the signs of failure in view for a second before a page covers them.
            Tween.Delay(LossSeconds, FollowLoss, this);
        }
        else if (Play.Phase == KitchenPhase.Won)
        {
            manager.ActivityLevelWin(Play.Counter.Praise);
            GameManager.UI.ShowUIForm(Kind.Form(KitchenPage.GameWin));
        }
        else if (manager.Model.IsShowGameGuide)
        {
            manager.Model.IsShowGameGuide = false;
            Guide(Kind.Term("GuideOrder"), (620, new(520, 500)), tipY: 130);
        }
    }

    void GuideToLine()
    {
        // The event also comes when a warning ends, and a guide over a lost level would be of no
        // use. The model's flag is cleared before the guide opens, so it shows once.
        if (!Play.IsWarning || Play.IsLost || !manager.Model.IsShowTopGuide) return;
        manager.Model.IsShowTopGuide = false;
        Guide(Kind.Term("GuideLine"), lit: null, DangerTipY);
    }

    void GuideToBar()
    {
        // Goes on only if the bar is nearly full but not full; a tile that fills it leaves the
        // guide for another time.
        if (Play.Bar is not { IsNearlyFull: true, IsFull: false } || !manager.Model.IsShowChooseBarGuide) return;
        manager.Model.IsShowChooseBarGuide = false;
        Guide("Kitchen.GuideBar", lit: null, DangerTipY);
    }

    void Guide(string term, (float Y, Vector2 Size)? lit, float tipY)
    {
        Play.Hold(KitchenHold.Guide);
        guideHolder.Add(new LevelGuide(term, lit, tipY, () =>
        {
            Play.Release(KitchenHold.Guide);
            Kind.Vibrate(EVibatorType.VeryShort);
        }));
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        var news = ((CommonEventArgs)args).Type;
        if (news == CommonEventType.KitchenContinue) Play.Release(KitchenHold.Question);
        // Continuing after a loss counts only while the play is lost; in any other phase the
        // message is ignored.
        if (news != CommonEventType.KitchenLoseContinue || !Play.IsLost) return;
        // The rules go first, since ShowContinue empties the bar's picture and then reads the
        // warning from the bar's state.
        Play.Continue();
        Table.ShowContinue();
    }
}

/// <summary>
/// The two screens differ only in their manager, which supplies the kind, the model and the level.
/// </summary>
public sealed class KitchenGameMenu() : KitchenLevelMenu(KitchenManager.Instance);

public sealed class HarvestKitchenGameMenu() : KitchenLevelMenu(HarvestKitchenManager.Instance);
