/*
 * Swings an arrow between two points of the canvas until it is hidden. Show turns it and starts an
 * endless tween, which runs until the next Show or Hide kills it. It starts inactive and lets taps
 * through to what lies beneath.
 */
namespace Velmora.Game.UI;

/// <summary>A golden arrow that bounces beside what is to be tapped.</summary>
public sealed class GuideArrow : KitPart
{
    const float SwingSeconds = 0.6f;

    public GuideArrow()
    {
        Size = new(130, 150);
        (Active, BlocksTaps, KeepsSides) = (false, false, true);
    }

    protected override object LookKey => typeof(GuideArrow);

    /// <summary>Swings between two places of the canvas.</summary>
    public void Show(Vector2 start, Vector2 end, PromptBoxShowDirection direction)
    {
        this.KillTweens();
        Active = true;
        // Placed at the far end just to read that point back as a Position, which MoveTo travels
        // in; then it goes to its start.
        CanvasPosition = end;
        var far = Position; // its parent may move meanwhile
        CanvasPosition = start;
        // Unturned, the outline points up; angles grow counterclockwise, so 90 points left and 270
        // right.
        Rotation = direction switch
        {
            PromptBoxShowDirection.Up => 0,
            PromptBoxShowDirection.Left => 90,
            PromptBoxShowDirection.Down => 180,
            _ => 270,
        };
        this.MoveTo(far, SwingSeconds).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
    }

    public void Hide()
    {
        this.KillTweens();
        Active = false;
    }

    protected override void Paint(SKCanvas canvas)
    {
        using var arrow = Outlines.Svg("M0-60L52 0H22V60H-22V0H-52Z");
        canvas.ShapeLine(arrow, 34, Palette.White);
        canvas.ShapeLine(arrow, 22, Skin.Yellow.Rim);
        canvas.RoundedShape(arrow, 10, Skin.Yellow.Bottom, Skin.Yellow.Top);
    }
}
