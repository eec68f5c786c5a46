namespace Velmora.Game.Merge;

/// <summary>A button of the merge game on the map. It follows the periods, the boxes and the offers by itself.</summary>
public abstract class MergeMapButton(string picture, Skin skin) : EntranceUIForm(picture, skin)
{
    static readonly int[] News =
    [
        MergeStartEventArgs.EventId, MergeEndEventArgs.EventId, RefreshMergeEnergyBoxEventArgs.EventId, MergeOfferCompleteEventArgs.EventId,
    ];

    protected static MergeManager Manager => MergeManager.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        foreach (var id in News) GameManager.Event.Subscribe(id, OnNews);
        Refresh();
    }

    public override void OnRelease()
    {
        foreach (var id in News) GameManager.Event.Unsubscribe(id, OnNews);
        Timer.OnReset();
        base.OnRelease();
    }

    public void Refresh()
    {
        Manager.InitializeActivity();
        Active = IsOnMap;
        if (Active) Show(Manager.Activity!);
    }

    protected abstract void Show(MergeActivityBase activity);

    void OnNews(object? sender, GameEventArgs args) => Refresh();
}
