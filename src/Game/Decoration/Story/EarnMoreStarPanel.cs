/*
 * Fills a popup anew at each opening: OnInit turns the optional number into the text's parameter
 * and term, and decides whether the guiding finger taps on the play button. That button runs Play,
 * which records the guide OnInit asks about, hides the popup and opens the level menu. OnRelease
 * stops the finger.
 */
using System.Globalization;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Decoration;

/// <summary>
/// Says where stars come from, and leads to the next level. Given a number above 0, it also says that so many are missing.
/// </summary>
public sealed class EarnMoreStarPanel : PopupMenuForm
{
    readonly RichTextLocalize info;
    readonly GuideHand finger;

    public EarnMoreStarPanel() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new PopupWindow(980, 1000, "Decoration.Earn stars", ribbon: Skin.Yellow)
        {
            Closed = HideSelf,
            Children =
            [
                new Well(840, 340)
                {
                    Y = 180,
                    Children =
                    [
                        new Sprite("Sign[Glow]", 380, 330),
                        new Sprite("TileIcons1[2]") { Position = new(-320, -36), Rotation = 10 },
                        new Sprite("TileIcons1[2]") { Position = new(-210, -40), Rotation = -9 },
                        new Sprite("TileIcons1[2]") { Position = new(-266, 56) },
                        new Sprite("Sign[Star]", 200, 200),
                        new Sprite("ThingsLarge[house-with-garden]", 250, 250) { X = 270 },
                        new Sprite("Sign[Spark]", 64, 64) { Position = new(-108, 96) },
                        new Sprite("Sign[Spark]", 84, 84) { Position = new(140, 100) },
                    ],
                },
                info = new RichTextLocalize("", TextLooks.Reading, 52) { Name = "Info", Reading = true, Y = -105, Size = new(820, 190) },
                new CandyButton(560, 170, Skin.Green, "Common.Play") { Name = "Continue_Btn", Y = -330, Clicked = Play },
                finger = new GuideHand { Position = new(150, -360) },
            ],
        },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Anything but an int, null included, counts as 0 and so gives the general text without
        // the finger.
        var lackNum = userData as int? ?? 0;
        info.SetParameterValue("value", lackNum.ToString(CultureInfo.InvariantCulture));
        info.Term = lackNum > 0 ? "Decoration.Stars missing" : "Decoration.Win levels";
        // The finger needs both a shortage and a guide not yet recorded: 3 missing stars can bring
        // it, 0 can't.
        finger.Active = lackNum > 0 && !PlayerBehaviorModel.Instance.HasShownEarnMoreStarGuide();
        if (finger.Active) finger.Tap();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnRelease()
    {
        // Ends the tapping that OnInit may have started, before the form is given back.
        finger.KillTweens();
        base.OnRelease();
    }

    void Play()
    {
        // The backdrop and the cross don't come through here, so after them the finger can show
        // again at the next shortage.
        PlayerBehaviorModel.Instance.RecordEarnMoreStarGuide();
        HideSelf();
        LevelPlayMenu.Open();
    }
}
