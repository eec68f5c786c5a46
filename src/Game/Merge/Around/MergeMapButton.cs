namespace Velmora.Game.Merge;

/// <summary>A button of the merge game on the map. It follows the periods, the boxes and the offers by itself.</summary>
public abstract class MergeMapButton(string picture, Skin skin) : EntranceUIForm("", picture, skin)
{
    protected override int[] News =>
    [
        MergeStartEventArgs.EventId, MergeEndEventArgs.EventId, RefreshMergeEnergyBoxEventArgs.EventId, MergeOfferCompleteEventArgs.EventId,
    ];

    protected static MergeManager Manager => MergeManager.Instance;

    public override void Refresh()
    {
        Manager.InitializeActivity();
        Active = IsOnMap;
        if (Active) Show(Manager.Activity!);
    }

    protected abstract void Show(MergeActivityBase activity);
}
