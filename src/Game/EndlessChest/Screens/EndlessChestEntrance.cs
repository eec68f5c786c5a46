namespace Velmora.Game.EndlessChest;

/// <summary>On the map while the offer runs; it calls while the next chest is free.</summary>
public sealed class EndlessChestEntrance() : EntranceUIForm("Vault[Icon]", Skin.Violet)
{
    public override bool IsOnMap => ChestChain.Offer != null;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnNews);
        Refresh();
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnNews);
        base.OnRelease();
    }

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(EndlessChestPanel));

    void OnNews(object? sender, GameEventArgs args)
    {
        if (args is CommonEventArgs { Type: CommonEventType.EndlessOver or CommonEventType.EndlessBalance
            or CommonEventType.EndlssGetFreeReward })
            Refresh();
    }

    void Refresh()
    {
        var offer = ChestChain.Offer;
        Active = offer != null;
        if (offer == null) return;
        EndlessChestModel.Instance.RecordActivityId(offer.ActivityID);
        SetWarningSign(ChestChain.HasFreeChests);
        ShowTime(offer.EndDateTime.AddSeconds(1), OnCountdownOver); // its last second still belongs to the offer
    }

    /// <summary>An open panel settles the offer itself, when it is closed.</summary>
    void OnCountdownOver()
    {
        Active = false;
        if (MapSteps.IsMapInFront) EndlessChestSteps.QueuePayOut();
    }
}
