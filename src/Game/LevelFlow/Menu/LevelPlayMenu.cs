/*
 * Shows the goal and the boosters before a level or after a loss, and starts the level. OnInit
 * fills the holders that the constructor left empty, OnShow refreshes the boosters, lays out the
 * buttons and may unlock a booster, and OnReset empties the holders for the next opening. Play and
 * an earned advert reward both end in Start, which enters from the map or goes through RetryGame.
 * Interactable is false while a padlock bursts, and the back key respects that.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

public enum LevelPlayType { Play, Retry }

/// <summary>
/// Stands between the map and a level, and between a lost level and its next try: the goal, the boosters to take along,
/// and what running activities add. Its user data is a <see cref="LevelPlayType"/>; without one it is Play.
/// </summary>
public sealed class LevelPlayMenu : LevelPopup, ICustomOnEscapeBtnClicked
{
    /// <summary>Before the first booster there is nothing to choose, and a level starts at once.</summary>
    const int FirstLevel = Constant.GameConfig.UnlockAddOneStepBoostLevel;

    const string AdvertPlacement = "LevelReward";
    const float PlayHeight = 1304, RetryHeight = 1354, AreaWidth = 794;

    readonly PopupWindow window;
    readonly Node head, area, tagHolder, bannerHolder;
    readonly LevelPlayBooster[] boosters;
    readonly CandyButton play, advert;
    /// <summary>
    /// Set by OnInit. It decides where Start and Close lead and whether OnShow may unlock a
    /// booster.
    /// </summary>
    LevelPlayType type;

    public LevelPlayMenu()
    {
        boosters = [new(TotalItemData.Prop_AddOneStep) { X = -170 }, new(TotalItemData.FireworkBoost) { X = 170 }];
        Children =
        [
            new Backdrop(),
            window = new PopupWindow(1032, PlayHeight, "Common.Level")
            {
                Closed = Close,
                Children =
                [
                    head = new Node { Anchor = Anchors.Top, Y = -172 },
                    area = new Node { Anchor = Anchors.Top, Pivot = Anchors.Top, Y = -245 },
                    new RichTextLocalize("Level.Choose boosters", TextLooks.Reading, 48)
                    {
                        Anchor = Anchors.Bottom, Y = 716, Size = new(800, 70),
                    },
                    new Node { Anchor = Anchors.Bottom, Y = 524, Children = boosters },
                    new Node
                    {
                        Anchor = Anchors.Bottom, Y = 205,
                        Children =
                        [
                            play = new CandyButton(600, 209) { Name = "Play", Clicked = Start, Face = { Stitched = true } },
                            advert = new CandyButton(380, 209, Skin.Yellow, "Level.Free booster")
                            {
                                Name = "AdBoost", IsFinal = true, X = 239, Clicked = WatchAdvert, Face = { FontSize = 56 },
                            },
                        ],
                    },
                    tagHolder = new Node { Anchor = Anchors.Top, Position = new(-420, -92) },
                ],
            },
            bannerHolder = new Node { Y = -745 },
            new ArrivingLives { Anchor = Anchors.Top, Position = new(42, -98) },
        ];
        // all on the upper edge: in most languages the words below take two lines
        advert.Face.Add(new Sprite("Things[clapper-board]", 110, 110) { Position = new(154, 118), Rotation = -12 });
        advert.Face.Add(new ObjectSwitchAnim
        {
            Position = new(-146, 118), Children = [.. boosters.Select(booster => new Sprite(booster.Picture, 110, 110))],
        });
        advert.Face.Add(new Badge("?", 50, Skin.Blue) { Position = new(-88, 108) }); // chance picks one of them
    }

    /// <summary>Before it the way into a level costs a life at once.</summary>
    public static bool ComesBeforeLevel => Player.NowLevel >= FirstLevel;

    protected override bool HoldsClock => false;

    static PlayerDataComponent Player => GameManager.PlayerData;

    /// <summary>
    /// A level without counted losses is a first try; this affects only the words on the Play
    /// button.
    /// </summary>
    static bool IsFirstTry => LevelExit.LossesOf(Player.NowLevel) == 0;

    /// <summary>What every Play button outside of a level does.</summary>
    public static void Open()
    {
        if (ComesBeforeLevel) GameManager.UI.ShowUIForm(nameof(LevelPlayMenu));
        else ProcedureUtil.ProcedureMapToGame();
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Missing user data, or data of another type, gives Play.
        type = userData as LevelPlayType? ?? LevelPlayType.Play;
        play.IsFinal = type == LevelPlayType.Retry;
        GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, OnRewardAdEarned);
        // Set anew at each opening, so that an unlock which never got to its end can't leave the
        // menu blocked.
        Interactable = true;
        window.Ribbon!.Title.SetParameterValue("level", $"{Player.NowLevel}");
        // Has to run before the rest: both branches set area.Size, which the areas below take in
        // their constructors, and InitPlay may fill bannerHolder, which decides the window's
        // place.
        if (type == LevelPlayType.Retry) InitRetry();
        else InitPlay();
        // The first guest with a streak replaces the tile goal by its own area; without one the
        // normal area is shown.
        var streak = LevelGuests.Ask(guest => guest.PickaxeStreak).FirstOrDefault();
        area.Add<Node>(streak == null
            ? new LevelPlayMenu_NormalArea(area.Size, type)
            : new LevelPlayMenu_HiddenTempleArea(area.Size, type, streak));
        // Several guests may offer a tag, but there is one place for it: the lowest Kind wins.
        if (LevelGuests.Ask(guest => guest.Tag).MinBy(tag => tag.Kind) is { } offer) tagHolder.Add(new LevelTag(offer));
        // The banner sits below the middle at -745, so the window moves up by 110 to make room. A
        // retry adds no banner and stays at -20.
        window.Y = bannerHolder.Children.Count > 0 ? 90 : -20;
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        // The advert needs its unlock level and a loaded video. With it, two buttons of width 380
        // stand at -239 and 239, which leaves 98 between them; without it Play takes 600 in the
        // middle.
        advert.Active = Player.NowLevel >= Constant.GameConfig.UnlockAdBoostLevel && GameManager.Ads.CheckRewardedAdIsLoaded();
        (play.X, play.Width) = advert.Active ? (-239, 380) : (0, 600);
        foreach (var booster in boosters) booster.Refresh();
        base.OnShow(showSuccessAction, userData);
        // Unlocks one booster per opening, the first in array order; another one waits for the
        // next time. The test of Interactable keeps a second show from starting an unlock during a
        // running one.
        if (type == LevelPlayType.Play && Interactable && Array.Find(boosters, booster => booster.WaitsForUnlock) is { } news) Unlock(news);
    }

    public override void OnReset()
    {
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, OnRewardAdEarned);
        // OnInit adds new children at each opening, so what stayed here would pile up.
        foreach (var holder in (Node[])[head, area, tagHolder, bannerHolder]) holder.DestroyChildren();
        base.OnReset();
    }

    public void OnEscapeBtnClicked()
    {
        if (Interactable) Close();
    }

    /// <summary>Who has just bought a booster wants to use it.</summary>
    public void SelectTargetBooster(TotalItemType boost) => Array.Find(boosters, booster => booster.Boost == boost)?.Select();

    void InitPlay()
    {
        (window.Height, area.Size) = (PlayHeight, new(AreaWidth, 300));
        head.Add(new DifficultyLabel(Hardness));
        var praises = IsFirstTry && GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Use_Level_Start_FirstTry, false);
        play.Text = praises ? "Common.FirstTry" : "Common.Play";
        // Only the banner comes after this line, and devices with very little memory go without
        // it. Anything they need belongs above.
        if (SystemInfoManager.IsSuperLowMemorySize) return;
        if (LevelGuests.Ask(guest => guest.Banner).MinBy(banner => banner.Type) is { } offer) bannerHolder.Add(offer.Make()).SlideIn();
    }

    void InitRetry()
    {
        (window.Height, area.Size) = (RetryHeight, new(AreaWidth, 350));
        head.Add(new LevelFailLabel());
        play.Text = "Common.Retry";
        // The music stops only to make way for the losing sound; where that is forbidden, it plays
        // on.
        if (!GameManager.Sound.IsSoundForbidden("LOSE"))
        {
            GameManager.Sound.StopMusic(0.1f);
            GameManager.Sound.PlayAudio("LOSE");
        }
        if (Player.LifeNum == 0)
            GameManager.Firebase.RecordMessageByEvent("Lives_None", ("LevelNum", Player.NowLevel), ("CoinNum", Player.CoinNum));
        GameManager.Firebase.RecordMessageByEvent("Level_Retry", ("FailSource", "Fail"));
    }

    /// <summary>The menu waits while the padlock bursts.</summary>
    void Unlock(LevelPlayBooster booster)
    {
        Interactable = false;
        booster.Unlock();
        Tween.Delay(LevelPlayBooster.UnlockSeconds, () =>
        {
            Interactable = true;
            // The menu may have closed during the wait, and the guide would point at a card that
            // is gone. Interactable is given back before this test, so it returns either way.
            if (!ActiveInTree) return;
            CommonGuideMenu.Show(new Guide(booster.GuideTerm, booster)
            {
                Arrow = PromptBoxShowDirection.Down, TipPlace = new(0, head.CanvasPosition.Y - 38), // covers the whole label
            });
        }, this);
    }

    void Start()
    {
        if (type == LevelPlayType.Retry) RetryGame();
        else ProcedureUtil.ProcedureMapToGame();
    }

    void WatchAdvert()
    {
        // Asked before the advert, so that nobody watches one for a level that can't be entered.
        if (!ProcedureUtil.MayPlay)
        {
            GameManager.UI.ShowUIForm("LifeShopPanel");
            return;
        }
        // Only a started advert is logged. The level doesn't start here but in OnRewardAdEarned,
        // once the reward has come.
        if (GameManager.Ads.TryRewardedAd(AdvertPlacement)) GameManager.Firebase.RecordMessageByEvent("PreLevelReward_Ad");
    }

    void OnRewardAdEarned(object? sender, GameEventArgs args)
    {
        // Adverts shown elsewhere, such as the one in ShopBuyItemPanel, raise the same event; the
        // placement tells them apart.
        if (args is not RewardAdEarnedRewardEventArgs { UserData: AdvertPlacement }) return;
        // Has to be set before Start, because RetryGame reads it to leave out the interstitial
        // advert.
        GameManager.DataNode.SetData("UsedAdsBoost", true);
        Start();
    }

    /// <summary>Without a life everything stays as it is, behind the shop for lives.</summary>
    void RetryGame() => ProcedureUtil.ProcedureGameToGame(mayPlay =>
    {
        if (!mayPlay) return;
        GameManager.Firebase.RecordMessageByEvent("Level_Restart", ("Level", Player.NowLevel));
        if (LevelAttempt.Current.IsQuitFromPause)
        {
            GameManager.Firebase.RecordMessageByEvent("Level_Setting_Restart", ("Level", Player.NowLevel));
        }
        // The lost level's panel stays open until here, since LevelPlayMenu_NormalArea reads its
        // tile counts from it.
        GameManager.UI.HideUIForm(nameof(DavoZuzadPanel));
        HideSelf();
        // Whoever has just watched an advert for a booster goes straight on. Otherwise the next
        // run is handed to the interstitial as its callback.
        if (GameManager.DataNode.GetData("UsedAdsBoost", false)) ProcedureUtil.StartNextRun();
        else GameManager.Ads.ShowInterstitialAd(ProcedureUtil.StartNextRun);
    });

    void Close()
    {
        HideSelf();
        // After a loss there is no level to return to, so closing leads to the map. Before a
        // level, hiding the menu is enough.
        if (type == LevelPlayType.Retry) LevelExit.LeaveForMap();
    }
}
