namespace Velmora.Game.Merge;

/// <summary>The themes' short cuts in the developer's window. Each works only while its theme runs.</summary>
static class ThemeRows
{
    public static DeveloperButton[] Make() =>
    [
        Row(MergeTheme.Christmas, "Every ornament", period =>
            MergeModel.Instance.CurrentMaxMergeStage = period.MaxPropId - PropIds.FirstMain),
        Row(MergeTheme.Christmas, "Ripe bubbles", _ => TreeBubbles.RipenAll()),
        Row(MergeTheme.LoveGiftBattle, "The thief's last stage", _ => ThiefBattle.BeginStage(ThiefBattle.Stages)),
        Row(MergeTheme.DigTreasure, "1000 metres down", _ => MineDepth.Layers += MineDepth.MetresAMark / MineDepth.MetresALayer),
        Row(MergeTheme.DigTreasure, "+500 gem points", _ => MineStages.Points += 500),
        Row(MergeTheme.DigTreasure, "The mine's last stage", period => MineStages.Number = period.Tables.Stages.Count),
    ];

    /// <summary>The screens close first: they show the change when they next open.</summary>
    static DeveloperButton Row(MergeTheme theme, string caption, Action<MergeActivityBase> change) => new(caption, () =>
    {
        if (MergeManager.Instance.Activity is not { HasStarted: true } period || period.Theme != theme) return;
        GameManager.UI.HideUIForm(nameof(MergeChristmasMenu));
        GameManager.UI.HideUIForm(period.Look.BoardName);
        change(period);
    });
}
