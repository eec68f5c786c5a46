namespace Velmora.Game.UI;

/// <summary>From the upper end of the map's edge to the lower: what comes and goes moves nothing else away from where fingers find it.</summary>
public enum EntranceRank { Lasting, Sale, Passing }

/// <summary>
/// The looks of a feature's button on the map. Its name lies over the picture's lower edge, and below it stands one thing: the time
/// left, the progress, a word, or the level that opens it. A countdown goes on to its end whatever stands there.
/// </summary>
public abstract class MapButtonForm : UIForm
{
    /// <summary>What is seen of it, its signs included, lies between these heights.</summary>
    public const float Top = 81, Bottom = -103;

    const float Side = 124, NameY = -48, BelowY = -82, BelowHeight = 38, GoodsSide = 118;

    readonly Node below;
    readonly RichTextLocalize title;
    readonly ObjectShaker warningSign;
    readonly Badge sign, caption, offlineBanner;
    readonly Sprite padlock;
    readonly Skin skin;
    Func<string> writeCaption = () => "";
    SaleSticker? sticker;
    Sprite? goods;

    protected MapButtonForm(string title, string picture, Skin skin)
    {
        this.skin = skin;
        Stretch = false;
        Size = new(Side, Side);
        Children =
        [
            below = new Node
            {
                Y = BelowY,
                Children =
                [
                    Timer = new ClockBar(BelowHeight, hasClock: false) { Active = false },
                    Slider = new SimpleSlider(124, 34) { Active = false },
                    caption = new Badge("", BelowHeight, skin),
                ],
            },
            offlineBanner = new Badge("Common.Offline", BelowHeight, Skin.Grey) { Y = BelowY, Active = false },
            EntranceBtn = new CandyButton(Side, Side, skin) { Icon = picture, Clicked = OnButtonClick },
            padlock = new Sprite("Sign[Lock]", 54, 54) { Position = new(42, -8), Active = false },
            warningSign = new ObjectShaker
            {
                Position = new(52, 54), AngleShake = 16, ShakeBetweenTime = 1.6f, Active = false, Children = [sign = new Badge("!", 50)],
            },
        ];
        Picture = EntranceBtn.Add(new Node());
        this.title = EntranceBtn.Add(new RichTextLocalize(title, MaterialPresetName.Text_Black_Outline_Underlay, 31)
        {
            Y = NameY, Size = new(148, 44), Wrap = false,
        });
        // a tap on what stands below it, or just beside it, counts; where they stand closest, this is all the room between neighbours
        EntranceBtn.Add(new Node { Y = -13, Size = new(156, 174), TakesTaps = true });
    }

    public CandyButton EntranceBtn { get; }

    /// <summary>The term of its name.</summary>
    public string Title { get => title.Term; protected set => title.Term = value; }

    public virtual EntranceRank Rank => EntranceRank.Lasting;

    public bool IsSale => Rank == EntranceRank.Sale;

    /// <summary>The player has come far enough to see it; asked each time the map opens.</summary>
    public virtual bool IsOnMap => true;

    /// <summary>For what is more than an icon: the name lies over it.</summary>
    protected Node Picture { get; }

    protected ClockBar Timer { get; }

    protected SimpleSlider Slider { get; }

    /// <summary>Calls for a tap: with "!", or with how many things wait.</summary>
    public void SetWarningSign(bool isShown, int count = 0)
    {
        sign.Text = count > 0 ? $"{count}" : "!";
        sign.X = (sign.Height - sign.Width) / 2; // a long number grows inwards, not out of the window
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
            sticker = Picture.Add(new SaleSticker(cut, dye) { Y = 8 }, 0); // its lowest point stays above the time
            this.goods = Picture.Add(new Sprite("", GoodsSide, GoodsSide) { Y = 6 }, 1);
        }
        (sticker.Skin, this.goods!.Key) = (dye, goods);
    }

    /// <summary>Says so in place of what else stands below the picture, which goes on out of sight.</summary>
    protected void ShowOffline(bool isOffline)
    {
        offlineBanner.Active = isOffline;
        below.Alpha = isOffline ? 0 : 1;
    }

    /// <param name="isDeadline">It lasts for days, and what isn't used by then is lost or settled. What comes back every day has none.</param>
    protected void ShowTime(DateTime end, Action over, bool isDeadline = false)
    {
        ShowBelow(Timer);
        (Timer.CountdownOver, Timer.WarnsOnLastDay) = (over, isDeadline);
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
