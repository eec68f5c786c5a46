/*
 * Draws one booster card and turns the state held by its BoosterChoice into what can be seen.
 * Refresh maps that state to the nodes; selecting, unlocking, clicks, stock events and the end of
 * the endless clock lead back to it. While enabled, the card is registered as a receiver of flying
 * items and listens for stock changes, and OnDisable undoes both. The constructor shows no state
 * yet, so the owner has to call Refresh before the card is seen.
 */
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Game.LevelFlow;

/// <summary>A booster that can be taken into the level: locked, in stock, chosen, running without end, or for sale.</summary>
public sealed class LevelPlayBooster : DelayButton, IItemFlyReceiver
{
    /// <summary>
    /// LevelPlayMenu blocks input for this long before it opens the guide, and Unlock fits the
    /// padlock's motion into it.
    /// </summary>
    public const float UnlockSeconds = 1;

    /// <summary>Stock, tick and plus take turns here, clear of the name.</summary>
    static readonly Vector2 Corner = new(128, 114);

    readonly BoosterChoice choice;
    readonly Card card;
    readonly Node content, tick, plus;
    readonly RichTextLocalize name;
    readonly Puppet padlock;
    readonly Badge stock;
    readonly ClockBar endless;

    public LevelPlayBooster(TotalItemData item)
    {
        choice = new(item);
        (Name, Size, Clicked) = ($"Boost_{Boost}", new(290, 260), OnButtonClick);
        var level = new RichTextLocalize("Common.Level", Skin.Grey.Text, 40) { Y = -86, Size = new(240, 56) };
        level.SetParameterValue("0", $"{choice.UnlockLevel}");
        Children =
        [
            card = new Card(290, 260),
            content = new Node
            {
                Children =
                [
                    new Sprite(Picture, 160, 160) { Y = 22 },
                    name = new RichTextLocalize(PropPack.Of(item).Name, Skin.Ivory.Text, 36) { Y = -86, Size = new(250, 56) },
                    stock = new Badge("", 70) { Position = Corner },
                    tick = new Sprite("Sign[Tick]", 84, 84) { Position = Corner },
                    plus = new ButtonFace(80, 80, Skin.Green) { Position = Corner, Radius = 32, Icon = "Sign[Plus]" },
                    endless = new ClockBar(56) { Y = 130, Urgent = true, UsesDays = false }, // as endless lives
                ],
            },
            padlock = new Puppet
            {
                Children = [new Sprite("Sign[Lock]", 150, 150) { Y = 22 }, level],
                Motions = new Dictionary<string, Motion> { ["active_lock"] = Recipes.Unlock() },
                Heard = _ => PuzzleEffects.Play("SlotSpark", this, Vector2.Zero),
            },
        ];
    }

    public TotalItemType Boost => choice.Item.TotalItemType;

    public string Picture => choice.Item.PictureKey();

    public bool WaitsForUnlock => choice.WaitsForUnlock;

    public string GuideTerm => Boost == TotalItemType.FireworkBoost ? "Game.MegaFireworkGuide" : "Game.ExtraSlotGuide";

    public ReceiverType ReceiverType => Boost == TotalItemType.FireworkBoost ? ReceiverType.Boost3 : ReceiverType.Boost2;

    public Node GetReceiverSceneObject => this;

    public void Refresh()
    {
        // A refresh in the middle of the burst, say from a stock event, would swap padlock and
        // content too early. Unlock calls Refresh itself after the motion.
        if (padlock.IsPlaying) return;
        // Comes before the state is read, so that the next line sees what it changes.
        choice.FollowEndlessTime();
        // A choice counts only on an unlocked booster, so a stored one can't light a locked card.
        var (minutes, isChosen) = (choice.EndlessMinutes, choice.IsUnlocked && choice.IsSelected);
        (content.Active, padlock.Active) = (choice.IsUnlocked, !choice.IsUnlocked);
        (card.Skin, card.Lit) = (isChosen ? Skin.Green : choice.IsUnlocked ? Skin.Ivory : Skin.Grey, isChosen);
        name.Look = isChosen ? Skin.Green.Text : TextLooks.Reading;
        // Corner shows one thing at a time. Not chosen with stock 3: the badge gets 3. Not chosen
        // with stock 0: the plus. Chosen: the badge gets 0 and the tick shows, unless endless
        // minutes are left, when the clock bar says it instead.
        stock.Count = isChosen ? 0 : choice.Stock;
        plus.Active = !isChosen && choice.Stock < 1;
        tick.Active = isChosen && minutes <= 0;
        // Stands before the early return, so the bar is reset even when no endless minutes are
        // left.
        endless.OnReset();
        endless.Active = minutes > 0;
        if (minutes <= 0) return;
        // The refresh after the countdown reads the minutes again, and with none left the card
        // goes back to tick, stock or plus.
        endless.CountdownOver = () => Tween.Delay(0.1f, Refresh, this);
        endless.StartCountdown(Dates.Now.AddMinutes(minutes));
    }

    public void Select()
    {
        choice.IsSelected = true;
        Refresh();
    }

    /// <summary>The booster and its gift are the player's at once; then the padlock bursts.</summary>
    public void Unlock()
    {
        choice.Unlock();
        GameManager.Sound.PlayAudio("SFX_Help_Chapter_Unlock");
        // Sets the speed at which the motion takes 0.85 s: a motion of 1.7 s runs at speed 2.
        // Refresh follows 0.02 s later, so the card is ready before the menu's wait of 1 s ends
        // and the guide points at it.
        padlock.Speed = padlock.LengthOf("active_lock") / (UnlockSeconds - 0.15f);
        padlock.Play("active_lock", onComplete: () => Tween.Delay(0.02f, Refresh, this));
    }

    public Vector2 GetItemTargetPos(TotalItemData type) => WorldPosition;

    public void OnFlyHit(TotalItemData type)
    {
        // Items can land in quick succession. Completing the last punch first brings the card back
        // to its resting scale, so that punches don't add up.
        this.KillTweens(complete: true);
        this.PunchScale(-0.1f, 0.1f, 1);
    }

    public void OnFlyEnd(TotalItemData type) => OnFlyHit(type);

    protected override void OnEnable()
    {
        RewardManager.Instance.RegisterItemFlyReceiver(this);
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
    }

    protected override void OnDisable()
    {
        // A padlock that still counted as playing would make the next Refresh return at once.
        padlock.Stop();
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (args is CommonEventArgs { Type: CommonEventType.BoostNumChange }) Refresh();
    }

    void OnButtonClick()
    {
        // The lock is asked first. A chosen booster can be put back even at stock 0, while
        // choosing one by click needs a stock of at least 1; without it the click leads to the
        // purchase menu.
        if (!choice.IsUnlocked)
        {
            padlock.Rattle();
            GameManager.UI.ShowWeakHint("Theme.Unlock at Level {0}", new Vector2(0, -0.2f * WorldUnit), $"{choice.UnlockLevel}");
        }
        else if (choice.IsSelected || choice.Stock > 0)
        {
            choice.IsSelected = !choice.IsSelected;
            Refresh();
        }
        else
        {
            GameManager.UI.ShowUIForm(nameof(BoostPurchaseMenu), userData: choice.Item);
        }
    }
}
