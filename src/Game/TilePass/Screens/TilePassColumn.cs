/*
 * Draws one stage of the route and is filled with data by Show, which may be called again for
 * another stage. Show sets the state at once, without animation, while Refresh updates the cards
 * and animates the step from not passed to passed. The fill of the way doubles as the memory of
 * whether the stage has been lit.
 */
namespace Velmora.Game.TilePass;

/// <summary>One stage of the route: its milestone, the way that leads to it, and a reward on each side.</summary>
public sealed class TilePassColumn : Node
{
    public const float Pitch = 270;

    const float CardX = 312;

    readonly PassRewardCard[] cards = [new(isVip: false) { X = -CardX }, new(isVip: true) { X = CardX }];
    readonly Sprite way, milestone, star;
    readonly RichText number;

    public TilePassColumn() => Children =
    [
        new Sprite("TilePass[FarRoute]") { Y = Pitch / 2 },
        way = new Sprite("TilePass[Route]") { Y = Pitch / 2, FillMethod = FillMethod.TopToBottom },
        milestone = new Sprite
        {
            Children = [number = new RichText { FontSize = 56 }, star = new Sprite("Sign[Star]", 72, 72)],
        },
        .. cards,
    ];

    public void Show(int stage, PassRoute route)
    {
        var isPassed = stage <= route.Passed;
        (number.Text, number.Active, star.Active) = ($"{stage}", stage > 0, stage == 0);
        // A fill still running from an earlier Show or Refresh would overwrite the amount set
        // next.
        way.KillTweens();
        way.FillAmount = isPassed ? 1 : 0;
        Light(isPassed);
        foreach (var card in cards)
        {
            card.Show(stage, isPassed);
            // Assigned, not added, so showing the column again replaces the old handlers instead
            // of stacking them.
            card.Clicked = () => route.Tapped(card);
            card.ClaimClicked = () => route.Claimed(card);
        }
    }

    public void Refresh(bool isPassed)
    {
        foreach (var card in cards) card.Refresh(isPassed);
        // Any fill above zero means the stage is lit already, so repeated refreshes, such as after
        // a claim, don't replay the animation.
        if (!isPassed || way.FillAmount > 0) return;
        way.FillTo(1, 0.15f);
        Light(true);
        milestone.PunchScale(0.3f, 0.4f);
    }

    void Light(bool isLit)
    {
        milestone.Key = isLit ? "TilePass[Milestone]" : "TilePass[FarMilestone]";
        number.Look = (isLit ? Skin.Yellow : Skin.Blue).Text;
    }
}
