/*
 * Plays the opening of one card pack as a chain of coroutines over cards that are already drawn.
 * OnInit draws them and builds the hidden pack, the cards and the album entrance in scene; the
 * caller then starts Open through one of the two ShowPackAnim methods. Open bursts the pack and
 * turns the cards, then leaves a click handler on the background, and the tap on it starts
 * Collect. Collect flies the cards to the entrance and calls End, which clears the stage and runs
 * the complete action. The animation methods need pack and entrance, which are set only from the
 * draw until End.
 */
using System.Collections;

namespace Velmora.Game.Cards;

/// <summary>
/// One pack is opened before the player's eyes. Its user data is the pack's grade. The cards are drawn and saved before anything is
/// seen: the show only presents them. It stays open for the next pack, until its caller hides it.
/// </summary>
public sealed class GetCardPackPanel : UIForm, ICustomOnEscapeBtnClicked
{
    public const float PackScale = 1.25f;
    /// <summary>
    /// Beat is in seconds and paces most of the show; BurstReach is how far from PackPlace a card
    /// flies before it turns back.
    /// </summary>
    const float Beat = 0.2f, BurstReach = 490;

    static readonly Vector2 PackPlace = new(0, 20);

    readonly BlackBgManager blackBg;
    readonly RewardLight light;
    readonly Node scene, tapToCollect, flightVeil;
    readonly List<SkeletonCardItem> cards = [];
    PackFigure? pack;
    FakeEntrance? entrance;
    /// <summary>
    /// The running coroutine, first Open and later Collect, kept so that End can stop whichever it
    /// is.
    /// </summary>
    Steps? show;
    Action? completeAction;
    /// <summary>
    /// Whether GlobalMaskPanel was up when the pack was opened; End reads it to decide on showing
    /// it again.
    /// </summary>
    bool needsGlobalMask;

    public GetCardPackPanel()
    {
        UIType = UIFormType.PopupUI;
        Children =
        [
            blackBg = new BlackBgManager { Name = "CollectCards", HidesFoot = true },
            light = new RewardLight { Active = false },
            scene = new Node { Stretch = true },
            tapToCollect = new RichTextLocalize("Reward.Tap to collect", Skin.Violet.Text, 60) { Y = -700, Size = new(900, 90) },
            flightVeil = new Veil { Active = false },
        ];
    }

    /// <summary>A pack has been opened, and its cards aren't in the album yet.</summary>
    public bool IsBusy => pack != null;

    /// <summary>
    /// True from the last step of Open until the tap, because OnTapToCollect and End both clear the
    /// handler.
    /// </summary>
    public bool WaitsForTap => blackBg.Clicked != null;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        blackBg.OnShow(fadeTime: IsLight(group) ? 0.3f : 0);
        tapToCollect.Scale = 0;
        // The grade must come as an int. With anything else no pack is made, and OnShow closes the
        // panel again.
        if (userData is int grade) OpenCardPack(grade);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        // Hiding goes through a tween of no length instead of being called from inside OnShow.
        if (!IsBusy) Tween.Delay(0, HideSelf, this);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        blackBg.OnHide();
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnRelease()
    {
        // A release in mid-show still clears the stage and tells the caller. After a finished show
        // completeAction is null already, so that caller isn't told twice.
        End();
        base.OnRelease();
    }

    /// <summary>A show can't be left; once its cards lie open, this is a tap.</summary>
    public void OnEscapeBtnClicked() => blackBg.Clicked?.Invoke();

    /// <summary>Runs once, when the show ends or is cut short.</summary>
    public void SetCompleteAction(Action action) => completeAction = action;

    /// <summary>Starts with the pack in its place, where its icon has just arrived.</summary>
    public void ShowPackAnim() => show = Run(Open());

    /// <summary>Starts with the pack growing out of the middle.</summary>
    public void ShowPackAnimForTaskFlyReward()
    {
        (pack!.Active, pack.Scale) = (true, PackScale / 3);
        // Grows from 1.25 / 3, about 0.42, to 1.25; Open waits for the end of this, so the pack
        // bursts at full size.
        pack.ScaleTo(PackScale, 0.5f).SetEase(Ease.OutBack).OnComplete(ShowPackAnim);
    }

    /// <summary>
    /// Places around the middle. Counts other than 2, 3 and 4 take the six slots in order, so five
    /// cards leave the last one empty. Open pairs cards with slots by Zip, which makes six the most
    /// that can be laid out.
    /// </summary>
    static Vector2[] SlotsFor(int count) => count switch
    {
        2 => [new(-190, 0), new(190, 0)],
        3 => [new(-180, 250), new(180, 250), new(0, -250)],
        4 => [new(-180, 250), new(180, 250), new(-180, -250), new(180, -250)],
        _ => [new(-345, 250), new(0, 250), new(345, 250), new(-345, -250), new(0, -250), new(345, -250)],
    };

    /// <summary>Under a prize's dark, and over a popup, which takes its own along, the screen has been dark already and stays so.</summary>
    static bool IsLight(UIGroup? group) =>
        RewardManager.Instance.RewardPanel is null or TransparentRewardPanel && group is { UIFormCount: 1 };

    static void Sound(string name) => GameManager.Sound.PlayAudio(name);

    void OpenCardPack(int grade)
    {
        // Read once before the draw, so that the entrance and the cards share one album.
        var album = CardAlbum.Current;
        var drawn = CardUtil.OpenCardPack(grade);
        GameManager.Event.Fire(this, CardChangeEventArgs.Create());
        entrance = scene.Add(new FakeEntrance(album, CardModel.Instance.NewCompletedCardSet) { Position = new(290, 690) });
        // The entrance has taken the value over; clearing it keeps the next pack from presenting
        // the same set again.
        CardModel.Instance.NewCompletedCardSet = 0;
        cards.AddRange(drawn.Select(card => scene.Add(new SkeletonCardItem(album, card) { Position = PackPlace, Active = false })));
        pack = scene.Add(new PackFigure(grade) { Scale = PackScale, Active = false });
        // Has to be asked before HideMask, or the answer could no longer tell how things stood.
        needsGlobalMask = GameManager.UI.HasUIForm(nameof(GlobalMaskPanel));
        MapSteps.HideMask();
    }

    IEnumerator Open()
    {
        pack!.Active = true;
        pack.Play("open");
        light.Show(PackFigure.BurstsAt);
        Sound("Card_Collection_Quickly_Open_Card_Pack");
        yield return Wait.Seconds(Beat);
        EngineUtility.PlayerVibrator(EVibatorType.Medium);
        ShakeController.StartShake(speed: 20, strength: 0.5f, duration: 1);
        // One Beat of the time has passed already, so the cards fly out BurstsAt seconds after the
        // pack began to play, the same figure that light was given.
        yield return Wait.Seconds(PackFigure.BurstsAt - Beat);

        CardEffects.Confetti(scene, PackPlace);
        foreach (var (card, slot) in cards.Zip(SlotsFor(cards.Count))) Burst(card, slot);
        // A burst lasts 0.2 out, 0.1 of rest and 0.4 back, 0.7 seconds together, so the cards lie
        // in their slots before the first one turns.
        yield return Wait.Seconds(0.7f);
        yield return TurnCards();

        tapToCollect.PopUp();
        yield return Wait.Seconds(Beat);
        // Comes last, so that neither a tap nor Escape can start the collecting while cards still
        // move.
        blackBg.Clicked = OnTapToCollect;
    }

    /// <summary>Far out, a little off its way, and back into its slot.</summary>
    static void Burst(Node card, Vector2 slot)
    {
        var random = Stage.Current.Random;
        var tilt = float.DegreesToRadians(random.Float(10, 20) * (random.Chance(0.5) ? 1 : -1));
        // The direction to the slot, turned by 10 to 20 degrees to either side. A slot at
        // PackPlace itself would have no direction to normalize, so SlotsFor must not contain (0,
        // 20).
        var way = Vector2.Transform(Vector2.Normalize(slot - PackPlace), Matrix3x2.CreateRotation(tilt));
        (card.Active, card.Scale) = (true, 0.5f);
        // The way back also undoes the larger scale and the random turn, which leaves the card
        // upright at scale 1.
        Tween.Sequence(card)
            .Append(card.MoveTo(PackPlace + way * BurstReach, Beat).SetEase(Ease.OutQuad))
            .Join(card.ScaleTo(1.1f, Beat))
            .Join(card.RotateTo(random.Next(-15, 16), Beat))
            .Interval(0.1f)
            .Append(card.MoveTo(slot, 2 * Beat).SetEase(Ease.InOutQuad))
            .Join(card.ScaleTo(1, 2 * Beat))
            .Join(card.RotateTo(0, 2 * Beat));
    }

    /// <summary>The doubles one by one, then all new cards together.</summary>
    IEnumerator TurnCards()
    {
        foreach (var card in cards.Where(card => !card.IsNew))
        {
            yield return Wait.Seconds(Beat);
            Sound("Card_Collection_Flip_Cards");
            card.FlipCard(playVibrator: false);
        }
        yield return Wait.Seconds(2 * Beat);
        // Without a new card there is no second flip to hear or to wait for.
        if (!cards.Exists(card => card.IsNew)) yield break;
        Sound("Card_Collection_Flip_Cards");
        // Only the first new card vibrates and sounds on landing, so that several landing together
        // don't repeat it.
        foreach (var (i, card) in cards.Where(card => card.IsNew).Index())
        {
            card.FlipCard(playVibrator: i == 0);
            yield return null; // a frame paints one face
        }
        // A new card moves for 0.08 + 0.4 + 0.1 + 0.08 + 0.04 + 0.06 = 0.76 seconds, so the last
        // one has come to rest by then.
        yield return Wait.Seconds(0.8f);
    }

    void OnTapToCollect()
    {
        // Cleared first, so that a second tap can't start another Collect over the same cards.
        blackBg.Clicked = null;
        flightVeil.Active = true;
        show = Run(Collect());
    }

    IEnumerator Collect()
    {
        tapToCollect.KillTweens();
        tapToCollect.ScaleTo(0, Beat);
        light.Hide(1);
        entrance!.OnOpen();
        foreach (var card in cards) card.ConvertToStar();
        var hasDoubles = cards.Exists(card => !card.IsNew);
        if (hasDoubles)
        {
            EngineUtility.PlayerVibrator(EVibatorType.Short);
            Sound("Card_Collection_Break_Into_Stars");
        }
        // A double needs 0.2 seconds to shrink and 0.2 for its star to grow; three Beats, 0.6,
        // leave the star 0.2 to be seen.
        yield return Wait.Seconds(hasDoubles ? 3 * Beat : Beat);

        foreach (var card in cards) card.HideSlider();
        // The sliders fade for one Beat, and only new cards have ever shown theirs.
        if (cards.Exists(card => card.IsNew)) yield return Wait.Seconds(Beat);
        // Shared by the callbacks below. A card starts each 0.2 seconds but flies for 0.5, so
        // flights overlap and the end is known only when all have been counted down.
        var flying = cards.Count;
        foreach (var card in cards)
        {
            card.FlyTo(entrance.CanvasPosition, 0.5f).OnComplete(() =>
            {
                flying--;
                EngineUtility.PlayerVibrator(EVibatorType.Short);
                entrance.OnPunch();
                if (card.CompletesSet) entrance.ShowStripOut();
            });
            yield return Wait.Seconds(Beat);
        }
        yield return Wait.Until(() => flying == 0);
        // Must finish before End, which destroys the entrance along with everything else in scene.
        yield return entrance.Close();
        End();
    }

    /// <summary>
    /// Called at the end of Collect, or by OnRelease at any moment, even when no pack was opened.
    /// </summary>
    void End()
    {
        show?.Stop();
        this.KillTweens();
        light.Hide(0);
        flightVeil.Active = false;
        scene.DestroyChildren();
        cards.Clear();
        // Copied out and run last, after the fields are reset, so that the action finds IsBusy
        // false and may set up the next show.
        var complete = completeAction;
        pack = null;
        entrance = null;
        show = null;
        completeAction = null;
        blackBg.Clicked = null;
        // The mask returns only if it was up before and a lock process is still valid.
        if (needsGlobalMask && GameManager.Process.GetLockProcessInfo().IsValid) GameManager.UI.ShowUIForm(nameof(GlobalMaskPanel));
        needsGlobalMask = false;
        EngineUtility.InvokeSafely(complete);
    }
}
