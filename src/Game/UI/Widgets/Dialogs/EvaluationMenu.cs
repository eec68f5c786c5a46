/*
 * Collects a star count from the player and, when all five are given, leads on to a review prompt
 * or the store page. OnInit starts at zero; after that each tap on a star passes its number to
 * Show, which sets starNum and brings stars, word and rate button into line with it. The rate
 * button reads starNum, so the count has to change through Show alone. Closing the menu records an
 * event and rates nothing.
 */
namespace Velmora.Game.UI;

/// <summary>Asks the player for stars. Five of them lead on to the store.</summary>
public sealed class EvaluationMenu : PopupMenuForm
{
    const int BestRating = 5;

    /// <summary>
    /// Indexed by the star count itself, so it needs BestRating + 1 entries: 0 is the invitation
    /// before a choice, 5 the warmest word.
    /// </summary>
    static readonly string[] Words =
        [
            "Rate.THE BEST WE CAN GET", "Settings.I hate it", "Settings.I don t like it", "Settings.It's ok", "Settings.I like it!",
            "Settings.I love it!",
        ];

    readonly StarButton[] stars;
    readonly RichTextLocalize word;
    readonly CandyButton rate;
    readonly Puppet hand;
    int starNum;

    public EvaluationMenu()
    {
        // Numbers run from 1, so a tap hands over the count directly. Star 3 sits in the middle; 1
        // and 5 lie at -312 and 312.
        stars = [.. Enumerable.Range(1, 5).Select(number =>
            new StarButton { Name = $"Star{number}", Position = new((number - 3) * 156, 36), Clicked = () => OnStarButtonClick(number) })];
        Children =
        [
            new Backdrop(),
            new PopupWindow(980, 900, "Rate.Title", ribbon: Skin.Pink)
            {
                Closed = OnCloseButtonClick,
                Children =
                [
                    new RichTextLocalize("Rate.Text", TextLooks.Reading, 50) { Y = 240, Size = new(800, 80), Reading = true },
                    new Well(830, 300)
                    {
                        Y = 30, Children = [.. stars, word = new RichTextLocalize { Y = -92, FontSize = 56, Size = new(780, 80) }],
                    },
                    rate = new CandyButton(480, 170, Skin.Green, "Rate.Rate") { Name = "Rate", Y = -250, Clicked = OnRateButtonClick },
                    hand = new Puppet
                    {
                        Position = new(360, -30),
                        Motions = new Dictionary<string, Motion> { ["point"] = Recipes.Point() },
                        Children = [new Sprite("Things[backhand-index-pointing-up]", 130, 130) { Rotation = 12 }],
                    },
                ],
            },
        ];
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        GameManager.Firebase.RecordMessageByEvent("Rate_Menu_Show");
        Show(0);
        hand.Active = true;
        hand.Play("point", loop: true);
        base.OnInit(group, completeAction, userData);
    }

    void OnStarButtonClick(int index)
    {
        hand.Active = false;
        Show(index);
    }

    void Show(int count)
    {
        starNum = count;
        // Going from 2 stars to 4 pops only the third and fourth, after 0.1 and 0.15 seconds; the
        // others return early.
        for (var i = 0; i < stars.Length; i++) stars[i].Show(i < count, delay: i * 0.05f);
        word.Look = (count is 1 or 2 ? Skin.Red : Skin.Green).Text;
        word.Term = Words[count];
        rate.Usable = count > 0;
    }

    void OnCloseButtonClick()
    {
        GameManager.Firebase.RecordMessageByEvent("Rate_Menu_Close");
        HideSelf();
    }

    void OnRateButtonClick()
    {
        GameManager.Firebase.RecordMessageByEvent("Rate_Stars", ("Star", starNum));
        HideSelf();
        // Fewer than five stars end here, with the menu hidden and the count recorded.
        if (starNum < BestRating) return;
        GameManager.Firebase.RecordMessageByEvent("Rate_FiveStar");
        GameManager.PlayerData.RecordEffectiveRate();

        // the store asks a player only once; later the way to rate is its page
        var settings = Stage.Current.Settings;
        if (settings.GetInt(Constant.PlayerData.ClickedRateButton, 0) != 0)
        {
            GameLinks.OpenStorePage();
            return;
        }
        // Set before the answer arrives, so an ask that fails also uses up the one prompt, and the
        // next five stars go straight to the store page.
        settings.SetInt(Constant.PlayerData.ClickedRateButton, 1);
        GameManager.Task.AddSaveDataTask();
        Outside.Review.Ask(couldAsk =>
        {
            if (!couldAsk) GameLinks.OpenStorePage();
        });
    }

    sealed class StarButton : DelayButton
    {
        readonly Sprite full;

        public StarButton()
        {
            Size = new(150, 150);
            Children = [new Sprite("Sign[StarEmpty]", 146, 146), full = new Sprite("Sign[Star]", 146, 146) { Active = false }];
        }

        public void Show(bool isFull, float delay)
        {
            if (full.Active == isFull) return;
            // Quick taps can switch a star again while its last pop still waits or runs; that
            // tween would go on changing the scale set below.
            full.KillTweens();
            full.Active = isFull;
            full.Scale = 0;
            full.ScaleTo(1, 0.25f).SetEase(Ease.OutBack).SetDelay(delay);
        }
    }
}
