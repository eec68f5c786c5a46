/*
 * Runs the lucky wheel's popup, from the buttons to the landing of the prize. Each button leads to
 * Spin, where LuckyWheel takes the price and grants the prize at once; all that follows is show.
 * Show turns the wheel to that prize, then opens the reward panel, whose callback sets the screen
 * free again. IsBusy guards this whole stretch, and SetBusy, besides setting it, brings the
 * buttons up to date with LuckyWheel.
 */
using System.Collections;
using Velmora.Game.Activities;

namespace Velmora.Game.Turntable;

/// <summary>The lucky wheel's screen. From the start of a spin until its prize has landed it takes no other spin, and stays.</summary>
public sealed class NormalTurntable : PopupMenuForm, ICustomOnEscapeBtnClicked, IItemFlyReceiver
{
    const float ButtonsY = -770, ButtonX = 256;

    readonly PrizeWheel wheel;
    readonly CandyButton free;
    readonly AdvertButton advert;
    readonly PriceButton coins;
    readonly Node controls;
    /// <summary>
    /// The button that prizes fly to, set by each spin that is paid.
    /// </summary>
    Node payer;
    /// <summary>
    /// The end of the day for which the wheel was last filled; OnUpdate compares it to notice a new
    /// day.
    /// </summary>
    DateTime shownDayEnd;

    public NormalTurntable()
    {
        Children =
        [
            new Backdrop(),
            Scenes.Show("Fairground"),
            new Ribbon(640, 140, Skin.Pink, "Turntable.Title") { Y = 716 },
            wheel = new PrizeWheel { Y = 40 },
            controls = new Node
            {
                Children =
                [
                    new CoinBarManager { Position = new(-340, 872) },
                    new LifeBar(opensShop: false) { Position = new(20, 872) },
                    new CloseButton { Name = "Close", Position = new(466, 872), Clicked = OnClose },
                    free = new CandyButton(470, 186, Skin.Green, "Turntable.Free spin")
                    {
                        Name = "FreeSpin", Position = new(-ButtonX, ButtonsY), Clicked = () => Spin(SpinKind.Free),
                    },
                    advert = new AdvertButton(470, 186, "Turntable.Spin", "TurntableReward")
                    {
                        Position = new(-ButtonX, ButtonsY), MayWatch = () => !IsBusy, Ended = OnAdvertEnded,
                    },
                    coins = new PriceButton("Turntable.Spin", 470, Skin.Blue) { Name = "CoinSpin", Y = ButtonsY, Clicked = SpinForCoins },
                ],
            },
            new PressWatcher(wheel.Hurry),
        ];
        payer = coins;
    }

    public bool IsBusy { get; private set; }

    public ReceiverType ReceiverType => ReceiverType.Common;

    /// <summary>Prizes fly to the button that paid for them.</summary>
    public Node GetReceiverSceneObject => payer.Active ? payer : advert.Active ? advert : coins;

    protected override Node Body => wheel;

    static DateTime DayEnd => DateModel.Instance.Data.TodayEndTime;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        GameManager.Sound.PlayMusic("SFX_Wheel_Bgm");
        // Paired with the removal in OnReset, so that prizes fly here only while the screen is in
        // use.
        RewardManager.Instance.RegisterItemFlyReceiver(this);
        ShowToday();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        wheel.Rest();
        base.OnReset();
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        // A new day may bring a free spin and new prices. It waits for the end of a spin, since
        // Fill would stop the wheel and set it back to 0.
        if (!IsBusy && shownDayEnd != DayEnd) ShowToday();
    }

    /// <summary>A card pack that was won here is opened over the fairground, not over the map.</summary>
    public override void OnCover()
    {
        base.OnCover();
        if (IsBusy) Active = true;
    }

    public override void OnClose()
    {
        if (IsBusy || advert.IsWatching) return;
        HideSelf();
        GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
    }

    public void OnEscapeBtnClicked() => OnClose();

    public Vector2 GetItemTargetPos(TotalItemData type) => GetReceiverSceneObject.WorldPosition;

    public void OnFlyHit(TotalItemData type)
    {
        // Prizes may hit in quick succession. Finishing the last punch first lets each start from
        // the full size.
        GetReceiverSceneObject.KillTweens(complete: true);
        GetReceiverSceneObject.PunchScale(-0.1f, 0.1f, swings: 1);
    }

    public void OnFlyEnd(TotalItemData type) => OnFlyHit(type);

    void ShowToday()
    {
        shownDayEnd = DayEnd;
        wheel.Fill(LuckyWheel.Slices);
        SetBusy(false);
    }

    void SpinForCoins()
    {
        // Asked here too, because LuckyWheel.Spin would only return null, while a player short of
        // coins is led to the shop. Exactly the price is enough.
        if (GameManager.PlayerData.CoinNum >= LuckyWheel.CoinPrice)
        {
            Spin(SpinKind.Coins);
            return;
        }
        GameManager.Firebase.RecordCoinNotEnough(CoinWay.Turntable, GameManager.PlayerData.NowLevel);
        GameManager.Purchase.OpenShop();
    }

    void OnAdvertEnded(bool isEarned)
    {
        // An advert broken off costs nothing, as it is counted only within LuckyWheel.Spin.
        if (isEarned) Spin(SpinKind.Advert);
    }

    void Spin(SpinKind kind)
    {
        // LuckyWheel.Spin must stay last in this condition: it pays and grants, so it may run only
        // when nothing else forbids the spin.
        if (IsBusy || advert.IsWatching || LuckyWheel.Spin(kind) is not { } prize) return;
        // A free spin names the advert button, because its own disappears in SetBusy and the
        // advert button stands in the same place. If that one is hidden too,
        // GetReceiverSceneObject falls back to the coin button.
        payer = kind == SpinKind.Coins ? coins : advert;
        SetBusy(true);
        // the root runs the show, so that it ends also if another popup covers this one meanwhile
        GameManager.Instance.Run(Show(prize));
    }

    IEnumerator Show(TurntableReward prize)
    {
        // The place in the list is the place on the wheel, as Fill lays the slices out in the same
        // order.
        yield return wheel.SpinTo(LuckyWheel.Slices.IndexOf(prize));
        // Only the callback given here ends the busy time; until it runs, the buttons are dead and
        // the screen can't be closed.
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.TurntableRewardPanel, false, () => SetBusy(false), wheel.Rest);
    }

    /// <summary>
    /// Call it after the spin is paid, as everything shown is read anew: after the day's first coin
    /// spin, for instance, the price goes from 100 to 200.
    /// </summary>
    void SetBusy(bool isBusy)
    {
        IsBusy = isBusy;
        controls.Interactable = !isBusy;
        free.Active = LuckyWheel.HasFreeSpin;
        advert.Active = !free.Active && LuckyWheel.HasAdvertSpins;
        advert.ReadyTime = LuckyWheel.NextAdvertTime;
        // Free and advert share the left place and are never both active. With neither, the coin
        // button moves to the middle.
        coins.X = free.Active || advert.Active ? ButtonX : 0;
        coins.Price = LuckyWheel.CoinPrice;
    }
}
