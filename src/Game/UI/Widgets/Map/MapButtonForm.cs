namespace Velmora.Game.UI;

/// <summary>From the upper end of the map's edge to the lower: what comes and goes moves nothing else away from where fingers find it.</summary>
public enum EntranceRank { Lasting, Sale, Passing }

/// <summary>
/// The looks of a feature's button on the map. Below its picture stands one thing: the time left, the progress, a word, or the
/// level that opens it. A countdown goes on to its end whatever stands there.
/// </summary>
public abstract class MapButtonForm : UIForm
{
    const float Side = 124, BelowY = -68, GoodsSide = 118;

    readonly Node below;
    readonly ObjectShaker warningSign;
    readonly Badge sign, caption, offlineBanner;
    readonly Sprite padlock;
    readonly Skin skin;
    Func<string> writeCaption = () => "";
    SaleSticker? sticker;
    Sprite? goods;

    protected MapButtonForm(string picture, Skin skin)
    {
        this.skin = skin;
        Stretch = false;
        Size = new(Side, Side);
        Children =
        [
            EntranceBtn = new CandyButton(Side, Side, skin) { Icon = picture, Clicked = OnButtonClick },
            below = new Node
            {
                Y = BelowY,
                Children =
                [
                    Timer = new ClockBar(42, hasClock: false) { Active = false },
                    Slider = new SimpleSlider(134, 38) { Active = false },
                    caption = new Badge("", 44, skin),
                ],
            },
            offlineBanner = new Badge("Common.Offline", 44, Skin.Grey) { Y = BelowY, Active = false },
            padlock = new Sprite("Sign[Lock]", 54, 54) { Position = new(38, -26), Active = false },
            warningSign = new ObjectShaker
            {
                Position = new(52, 54), AngleShake = 16, ShakeBetweenTime = 1.6f, Active = false, Children = [sign = new Badge("!", 50)],
            },
        ];
        EntranceBtn.Add(new Node { Y = -8, Size = new(156, 168), TakesTaps = true }); // a tap on its caption or just beside it counts
    }

    public CandyButton EntranceBtn { get; }

    public virtual EntranceRank Rank => EntranceRank.Lasting;

    public bool IsSale => Rank == EntranceRank.Sale;

    /// <summary>The player has come far enough to see it; asked each time the map opens.</summary>
    public virtual bool IsOnMap => true;

    protected ClockBar Timer { get; }

    protected SimpleSlider Slider { get; }

    /// <summary>Calls for a tap: with "!", or with how many things wait.</summary>
    public void SetWarningSign(bool isShown, int count = 0)
    {
        sign.Text = count > 0 ? $"{count}" : "!";
        if (warningSign.Active == isShown) return;
        warningSign.Active = isShown;
        if (isShown) warningSign.OnInit();
        else warningSign.OnReset();
    }

    /// <summary>What a tap does.</summary>
    public virtual void OnButtonClick() { }

    public override void OnLanguageChanged()
    {
        if (caption.Active) caption.Text = writeCaption();
        base.OnLanguageChanged();
    }

    /// <summary>Tells a sale from a game: instead of the square, a sticker of its own with the goods before it.</summary>
    /// <param name="goods">Its picture; empty when the button brings its own.</param>
    protected void ShowGoods(string goods, StickerCut cut, Skin dye)
    {
        if (sticker == null)
        {
            EntranceBtn.Face.Active = false;
            sticker = EntranceBtn.Add(new SaleSticker(cut, dye), 0);
            this.goods = EntranceBtn.Add(new Sprite("", GoodsSide, GoodsSide) { Y = 6 }, 1);
        }
        (sticker.Skin, this.goods!.Key) = (dye, goods);
    }

    /// <summary>Says so in place of what else stands below the picture, which goes on out of sight.</summary>
    protected void ShowOffline(bool isOffline)
    {
        offlineBanner.Active = isOffline;
        below.Alpha = isOffline ? 0 : 1;
    }

    protected void ShowTime(DateTime end, Action over)
    {
        ShowBelow(Timer);
        Timer.CountdownOver = over;
        Timer.StartCountdown(end);
    }

    protected void ShowProgress(float num, float total)
    {
        ShowBelow(Slider);
        (Slider.TotalNum, Slider.CurrentNum) = (total, num);
    }

    /// <summary>A term, or words as they are.</summary>
    protected void ShowCaption(string text) => ShowCaption(() => text);

    /// <summary>Grey, with the level that opens it. A tap still tells more.</summary>
    protected void ShowLocked(int unlockLevel)
    {
        ShowCaption(() => GameManager.Localization.GetString("Common.Level", $"{unlockLevel}"));
        caption.Skin = Skin.Grey;
        EntranceBtn.Face.Look = ButtonLook.Disabled;
        padlock.Active = true;
    }

    protected void RattleLock() => padlock.Rattle();

    void ShowCaption(Func<string> write)
    {
        ShowBelow(caption);
        writeCaption = write;
        (caption.Skin, caption.Text) = (skin, write());
    }

    void ShowBelow(Node shown)
    {
        foreach (var node in new Node[] { Timer, Slider, caption }) node.Active = node == shown;
        EntranceBtn.Face.Look = ButtonLook.Normal;
        padlock.Active = false;
    }
}
