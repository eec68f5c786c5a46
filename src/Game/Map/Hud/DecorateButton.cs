/*
 * Offers either the decorating of the current area or the next story, on two buttons that share
 * one place. Refresh reads progress from DecorationModel and sets buttons, picture, slider, badge
 * and pulse together; it must be called whenever those numbers may have changed, as nothing here
 * listens for changes.
 */
namespace Velmora.Game.Map;

/// <summary>Leads to the place that the player is restoring and says how far they are; once it is done, on to the next story.</summary>
sealed class DecorateButton : Node
{
    const float ButtonWidth = 228, ButtonHeight = 190;

    readonly CandyButton newStory;
    readonly Sprite picture, glow;
    readonly SimpleSlider progress;
    readonly Badge redPoint;
    readonly RichTextLocalize storyText;

    public DecorateButton()
    {
        // The halo comes before the story button, so that it lies behind it.
        Children =
        [
            Help_Btn = new CandyButton(ButtonWidth, ButtonHeight, Skin.Yellow) { Name = "Help_Btn", Clicked = Decorate },
            glow = new Sprite("Reward[Halo]", 400, 400),
            newStory = new CandyButton(ButtonWidth, ButtonHeight, Skin.Pink) { Name = "NewStory_Btn", Clicked = OpenNewStory },
        ];
        picture = Help_Btn.Add(new Sprite { Y = 30, Size = new(124, 124) });
        progress = Help_Btn.Add(new SimpleSlider(180, 40) { Y = -50 });
        redPoint = Help_Btn.Add(new Badge { Name = "DecorateRedPoint", Position = new(98, 84) });
        newStory.Add(new Sprite("Things[open-book]", 116, 116) { Y = 34 });
        storyText = newStory.Add(new RichTextLocalize("", Skin.Pink.Text, 42) { Y = -46, Size = new(200, 56), Wrap = false });
    }

    public CandyButton Help_Btn { get; }

    public static bool IsLastArea => Model.GetDecorationOperatingAreaID() == Constant.GameConfig.MaxDecorationArea;

    static DecorationModel Model => DecorationModel.Instance;

    public void Refresh()
    {
        var area = Model.GetDecorationOperatingAreaID();
        var (finished, all) = (Model.GetTargetAreaFinishedDecorationCount(area), Model.GetTargetAreaMaxDecorationCount(area));
        // With 3 of 5 objects done and the area's assets present, the help button shows. With 5 of
        // 5, or without the assets, the story button does. With 0 of 0 neither shows.
        Help_Btn.Active = finished < all && GameManager.Download.IsCurAreaHaveAsset();
        newStory.Active = !Help_Btn.Active && all > 0; // an area without objects has lost its table: it isn't done
        // The last area leads to no further story, so its button says so and gets no halo.
        glow.Active = newStory.Active && !IsLastArea;
        picture.Key = area switch { 2 => "Things[house-with-garden]", 3 => "Figures[sailboat]", _ => "Things[hammer-and-wrench]" };
        (progress.TotalNum, progress.CurrentNum) = (all, finished);
        storyText.Term = IsLastArea ? "Story.ComingSoon" : "Help.NewStory";

        var affordable = Model.GetOperatingAreaCanDecorateObjectNum();
        // On the first level the badge stays at zero until the help guide has been shown; the
        // pulse below ignores this and follows what is affordable.
        var awaitsGuide = GameManager.PlayerData.NowLevel == Constant.GameConfig.FirstLevel
            && !PlayerBehaviorModel.Instance.HasShownHelpFirstGuide();
        redPoint.Count = awaitsGuide ? 0 : affordable;
        Pulse(affordable > 0);
    }

    void Pulse(bool isOn)
    {
        // The pulse loops forever, so the old one is ended and the size restored before another
        // starts or the picture rests.
        picture.KillTweens();
        picture.Scale = 1;
        if (!isOn) return;
        Tween.Sequence(picture)
            .Append(picture.ScaleTo(1.15f, 0.2f).SetEase(Ease.OutCubic))
            .Append(picture.ScaleTo(0.95f, 0.22f).SetEase(Ease.InQuad))
            .Append(picture.ScaleTo(1.05f, 0.15f).SetEase(Ease.OutQuad))
            .Append(picture.ScaleTo(1, 0.15f).SetEase(Ease.InQuad))
            .Interval(1).SetLoops(-1);
    }

    static void Decorate() => GameManager.UI.ShowUIForm("DecorationOperationPanel");

    static void OpenNewStory()
    {
        // Ignored while map processes are queued. The flag tells the opened panel whether this was
        // the last area.
        if (GameManager.Process.Count == 0) GameManager.UI.ShowUIForm("DecorationViewPanel", userData: IsLastArea);
    }
}
