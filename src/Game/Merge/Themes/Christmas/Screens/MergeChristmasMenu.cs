/*
 * Ties the saved state of the tree and its bubbles to their figures on the screen. OnInit builds
 * the room from that state and listens for adverts, OnShow opens the guide or the prize, and
 * OnReset takes it all down again. Decorate changes the state first and then plays the animation,
 * after which OnDressed brings buttons and bubbles up to date. A popped bubble reports to
 * OnPopped, which lets the reward fly and calls the bubble back a moment later.
 */
using Velmora.Game.Decoration;

namespace Velmora.Game.Merge;

/// <summary>The room with the tree: ornaments are hung up here, and bubbles popped. It lies over the board, which stays as it is.</summary>
public sealed class MergeChristmasMenu : UIForm, ICustomOnEscapeBtnClicked
{
    const string Music = "SFX_Merge_Xmas_Tree_Bgm", GuideKey = "HasShowedChristmasDecorateGuide";
    const float ButtonY = -790, FanfareSeconds = 10, TipSeconds = 3, RefillSeconds = 1;
    const int FlyingCoins = 3;

    /// <summary>
    /// Indexed by the bubble's slot, so there must be at least TreeBubbles.MostBubbles places.
    /// </summary>
    static readonly Vector2[] BubblePlaces =
        [new(-330, 330), new(340, 230), new(-420, 40), new(424, -60), new(290, 520), new(-420, -250), new(-220, 570)];

    readonly MergeLook look;
    readonly TreeFigure figure;
    readonly Ribbon title;
    readonly DelayButton present, close;
    readonly CandyButton back, decorate;
    readonly Node bubbles, effects, goal;
    readonly Sprite goalThing, goalOrnament;
    readonly ItemPromptBox prizeBox;
    readonly MergeCoinBar coinBar;
    readonly Spotlight guide;
    ChristmasTree tree = null!;

    public MergeChristmasMenu(MergeLook look)
    {
        this.look = look;
        TakesTaps = true;
        present = new DelayButton
        {
            Name = "TreePresent", Size = new(220), Position = new(330, -500), Clicked = TogglePrize,
            Children = [new Sprite("Sign[Glow]", 360, 360), new Sprite("ThingsLarge[wrapped-gift]", 230, 230)],
        };
        Children =
        [
            figure = new TreeFigure(look),
            title = new Ribbon(660, 124, look.Skin) { Y = 850, Tail = 60 },
            new Node { KeepsSides = true, Children = [present] }, // on the free side of the painted rug
            bubbles = new Node(),
            goal = new Card(400, 140)
            {
                Y = ButtonY + 170,
                Children =
                [
                    goalThing = new Sprite { Size = new(130), X = -112 }, new SymbolPicture(Symbol.Next, look.Skin, 60),
                    goalOrnament = new Sprite { Size = new(120), X = 112 },
                ],
            },
            back = new CandyButton(480, 160, Skin.Blue, "Merge.Merge") { Name = "BackToBoard", Y = ButtonY, Clicked = ReturnToBoard },
            decorate = new CandyButton(600, 180, Skin.Green, "Merge.Decorate") { Name = "Decorate", Y = ButtonY, Clicked = Decorate },
            close = new CloseButton { Name = "CloseTree", Position = new(462, 868), Clicked = HideSelf },
            coinBar = new MergeCoinBar { Position = new(-370, 730) },
            effects = new Node { BlocksTaps = false },
            prizeBox = new ItemPromptBox { BlocksTaps = false, CenterOffset = 120 },
            guide = new Spotlight { Active = false },
        ];
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        // The form expects this activity to be the running one; with another the cast fails.
        tree = ((MergeActivity_Christmas)MergeManager.Instance.Activity!).Tree;
        figure.Show(ChristmasTree.Dressed);
        RefreshBubbles();
        RefreshButtons();
        GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        GameManager.Sound.PlayMusic(Music);
        // The guide opens once, at the first visit with an ornament ready to hang. Otherwise the
        // prize is shown.
        if (!ChristmasTree.CanDecorate || Stage.Current.Settings.GetInt(GuideKey) == 1)
        {
            ShowPrize();
            return;
        }
        MergePlayerData.SetInt(GuideKey, 1);
        guide.Active = true;
        guide.Show(new Guide("Merge.GuideDecorate", decorate));
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        // While a board is open, the usual music is not started here.
        if (look.OpenBoard == null) GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
        base.OnHide(hideSuccessAction, userData);
        GameManager.Process.EndProcess(ProcessType.AutoShowChristmasProcess);
    }

    /// <summary>All that was still to come ends here, the music after the fanfare too.</summary>
    public override void OnReset()
    {
        // The partner of the subscription in OnInit; without it a closed form would still be told
        // of adverts.
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
        this.KillTweens();
        figure.Show(0);
        EndGuide();
        prizeBox.HidePromptBox();
        // Emptying the node also makes the next RefreshBubbles count as an opening.
        bubbles.DestroyChildren();
        effects.DestroyChildren();
        base.OnReset();
    }

    /// <summary>While an ornament goes on there is no way out.</summary>
    public void OnEscapeBtnClicked()
    {
        if (close.Active) HideSelf();
    }

    void Decorate()
    {
        // By the time this passes, the ornament is saved and the prize paid; the rest is show.
        // Closing the room midway loses nothing.
        if (!decorate.Active || !tree.Decorate()) return;
        EndGuide();
        prizeBox.HidePromptBox();
        // Both come back in RefreshButtons, after the animation. Until then a second tap does
        // nothing, and the escape button, which looks at close, is blocked too.
        decorate.Active = close.Active = false;
        // Dressed already counts the new ornament.
        figure.Dress(ChristmasTree.Dressed).Interval(0.4f).Call(OnDressed);
        GameManager.Sound.PlayAudio(ChristmasTree.IsComplete ? "SFX_Xmas_Tree_Compelete" : "SFX_Xmas_Tree_Dressup");
        if (!ChristmasTree.IsComplete) return;
        // Makes room for the fanfare; the room's music is due again after FanfareSeconds.
        GameManager.Sound.StopMusic(1);
        GameManager.Sound.PlayMusicLater(Music, FanfareSeconds);
    }

    void OnDressed()
    {
        RefreshBubbles();
        RefreshButtons();
        (ChristmasTree.IsComplete ? title : decorate.Active ? decorate : (Node)back).PunchScale(0.12f, 0.4f, swings: 2);
        if (!ChristmasTree.IsComplete) return;
        var skin = effects.Add(new BgOrTileFlyReward());
        // The skin was paid in ChristmasTree.Decorate, unless it was owned before, and
        // autoGetReward is off here.
        skin.OnInit(tree.Prize.type, 1, 1, autoGetReward: false);
        GameManager.UI.ShowUIForm(nameof(GetBGOrTileItemPanel), userData: skin);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_ShowBGPanel));
    }

    void RefreshButtons()
    {
        title.Text = ChristmasTree.IsComplete ? "Merge.TreeComplete" : "Merge.TreeTitle";
        (close.Active, decorate.Active) = (true, ChristmasTree.CanDecorate);
        // While the tree is unfinished, either this button or the one for decorating is there, at
        // the same place. A complete tree has neither.
        back.Active = goal.Active = !ChristmasTree.CanDecorate && !ChristmasTree.IsComplete;
        // A complete tree has no next ornament: the number would be 7 and the level 0.
        if (ChristmasTree.IsComplete) return;
        // With two ornaments hung, this shows the third, and the thing of level 8 as the goal.
        decorate.Icon = goalOrnament.Key = look.Ornament(ChristmasTree.Dressed + 1);
        goalThing.Key = look.Picture($"Main_{ChristmasTree.NextLevel}");
    }

    /// <summary>New ones jump out of the present.</summary>
    void RefreshBubbles()
    {
        // Has to be read before bubbles are added below.
        var isOpening = bubbles.Children.Count == 0;
        foreach (var shown in bubbles.Children.OfType<ChristmasRewardBubble>()) shown.Refresh();
        // Bubbles are added in the order of their slots and removed only all together, so the
        // count of those shown is the next slot. With three shown and four in use, only slot 3 is
        // built.
        foreach (var bubble in TreeBubbles.InUse.Skip(bubbles.Children.Count))
        {
            // Ask before building the button, as its constructor fills an empty bubble. Later on
            // an empty prize is no sign of a new bubble, because Decorate has already filled and
            // ripened it; then each added one counts as new.
            var isNew = !isOpening || bubble.Prize == null;
            var added = bubbles.Add(new ChristmasRewardBubble(look, bubble) { Position = BubblePlaces[bubble.Slot], Popped = OnPopped });
            if (isNew) added.Appear(present.CanvasPosition);
        }
    }

    void OnPopped(ChristmasRewardBubble bubble, ItemData reward)
    {
        prizeBox.HidePromptBox();
        Activities.RewardGetTip.Show(effects, reward, bubble.CanvasPosition);
        // The bubble got its next prize when it was popped; only its return to the screen waits.
        Tween.Delay(RefillSeconds, () => bubble.Appear(present.CanvasPosition), bubble);
        if (reward.type != TotalItemData.Coin)
        {
            // Both lower buttons share one place, so this position is right whichever of them is
            // showing.
            Fly(reward.type, bubble, decorate.CanvasPosition, 0, OnItemLanded);
            return;
        }
        coinBar.Show();
        coinBar.OnCoinFlyEnd();
        // Three coins fly whatever the amount, each starting 0.1 after the last.
        for (var i = 0; i < FlyingCoins; i++) Fly(reward.type, bubble, coinBar.Icon.CanvasPosition, i * 0.1f, coinBar.OnCoinFlyHit);
    }

    void OnItemLanded()
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
        (decorate.Active ? decorate : back).Nudge();
    }

    void Fly(TotalItemData item, Node from, Vector2 to, float delay, Action landed)
    {
        var flying = effects.Add(new Sprite(item.PictureKey(), 110, 110));
        flying.CanvasPosition = from.CanvasPosition;
        // The picture is gone before landed runs, which then only has to answer at the target.
        flying.MoveToCanvas(to, 0.6f).SetDelay(delay).SetEase(Ease.InBack).OnComplete(() =>
        {
            MergeEffects.Play("FX_ItemGenerate", effects, to);
            flying.Destroy();
            landed();
        });
    }

    void TogglePrize()
    {
        if (prizeBox.Active) prizeBox.HidePromptBox();
        else ShowPrize();
    }

    void ShowPrize()
    {
        // Once the skin is owned there is nothing left to promise, so a tap on the present does
        // nothing.
        if (tree.IsPrizeOwned) return;
        prizeBox.Init([tree.Prize]);
        prizeBox.ShowPromptBox(PromptBoxShowDirection.Up, present.CanvasPosition, TipSeconds);
    }

    void EndGuide()
    {
        guide.Clear();
        guide.Active = false;
    }

    void ReturnToBoard()
    {
        HideSelf();
        look.Show(nameof(MergeMainMenu));
    }

    void OnAdvertEnded(object? sender, GameEventArgs args)
    {
        // Goes to each bubble, as each checks for itself whether the advert was its own.
        foreach (var bubble in bubbles.Children.OfType<ChristmasRewardBubble>()) bubble.OnAdvertEnded((RewardAdEarnedRewardEventArgs)args);
    }
}
