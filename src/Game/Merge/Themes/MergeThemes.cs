namespace Velmora.Game.Merge;

/// <summary>The themes of the merge game, one line each.</summary>
public static class MergeThemes
{
    public static MergeActivityBase[] MakeAll() =>
    [
        new MergeActivity_Halloween(),
        new MergeActivity_Christmas(),
        new MergeActivity_Cinderella(),
        new MergeActivity_LoveGiftBattle(),
        new MergeActivity_StPatricks(),
        new MergeActivity_DigTreasure(),
    ];

    /// <summary>Null where the game lacks the period's theme.</summary>
    public static MergeActivityBase? For(DRMergeSchedule period)
    {
        var activity = Array.Find(MakeAll(), theme => theme.Theme == period.Theme);
        activity?.Initialize(period);
        return activity;
    }
}
