/*
 * Adds a warning to leaving a level, while a run is open and leaving isn't free. The player stands
 * frozen on the lower floe, and the higher one bears the number that a win would reach.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Glacier;

/// <summary>Warns that giving up ends the run, and shows the floe that the player is playing for.</summary>
public sealed class GlacierQuestLosePanel : BaseGameFailPanel
{
    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.GlacierQuestLosePanel;

    public override bool IsShowFailPanel => Model.ActivityState == GlacierQuestState.Open && !LevelExit.CostsNothing;

    static GlacierQuestModel Model => GlacierQuestModel.Instance;

    public override void ShowFailPanel()
    {
        Add(new Shape(720, 310, Palette.Colors("1E2478 2F8ED0 1858AC")) { Y = PictureY + 10, Radius = 44 });
        Add(new Sprite("Glacier[Floe]", 300, 196) { Position = new(170, PictureY + 10) });
        // CurLevel counts the levels won, so after three wins this shows 4. An open run has six at
        // most, which makes 7 the highest number.
        PopIn(Add(new RichText(TextLooks.Gold, 130, $"{Model.CurLevel + 1}") { Position = new(170, PictureY + 66) }), delay: 0.1f);
        Add(new Sprite("Glacier[Floe]", 300, 196) { Position = new(-170, PictureY - 50) });
        var player = Add(GlacierQuestHeadIcon.OfPlayer());
        player.Position = new(-170, PictureY - 58);
        player.Freeze();
        PopIn(player, scale: 1.2f);
        var describeText = Add(Caption("GlacierQuest.Warning"));
        // The two parameters open and close the red stretch, so the translated text decides which
        // words it covers.
        describeText.SetParameterValue("0", "<color=#EF002A>");
        describeText.SetParameterValue("1", "</color>");
    }
}
