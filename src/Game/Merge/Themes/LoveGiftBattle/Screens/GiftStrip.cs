/*
 * Shows how far the battle has come, as a row of medals on a progress line that Show moves to a
 * given stage.
 */
namespace Velmora.Game.Merge;

/// <summary>The seven gifts on a line: the won ones ticked, the one at stake large, those to come grey.</summary>
sealed class GiftStrip : Node
{
    const float Pitch = 142, Side = 96, AtStake = 1.25f;

    readonly ProgressBar line;
    readonly Shape[] medals;

    public GiftStrip(MergeLook look)
    {
        medals = [.. Enumerable.Range(1, ThiefBattle.Stages).Select(Medal)];
        Children = [line = new ProgressBar(Pitch * (ThiefBattle.Stages - 1), 34, look.Skin), .. medals];

        Shape Medal(int stage) => new(Side, Side, Skin.Ivory.Top, Skin.Ivory.Bottom)
        {
            X = (stage - (ThiefBattle.Stages + 1) / 2f) * Pitch, Radius = Side / 2, Stroke = 5, StrokeColor = look.Skin.Bottom,
            Children = [new Sprite(look.Picture($"Gift_{stage}"), 92, 92), new Sprite("Sign[Tick]", 50, 50) { Position = new(32, -30) }],
        };
    }

    public void Show(int stage, float seconds)
    {
        // The cap is for stage 8, after the last win, which would give 7/6.
        line.FillTo(Math.Min(1, (stage - 1f) / (ThiefBattle.Stages - 1)), seconds);
        foreach (var (i, medal) in medals.Index())
        {
            ((Sprite)medal.Children[0]).Gray = i < stage ? 0 : 0.85f;
            medal.Children[1].Active = i < stage - 1;
            medal.ScaleTo(i == stage - 1 ? AtStake : 0.9f, seconds).SetEase(Ease.OutBack);
        }
    }
}
