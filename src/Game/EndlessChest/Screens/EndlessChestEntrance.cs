namespace Velmora.Game.EndlessChest;

/// <summary>On the map while the offer runs; it calls while the next chest is free.</summary>
public sealed class EndlessChestEntrance() : EntranceUIForm("Endless.OnMap", "Vault[Icon]", Skin.Green)
{
    public override EntranceRank Rank => EntranceRank.Passing;

    public override bool IsOnMap => ChestChain.Offer != null;

    protected override CommonEventType[] CommonNews =>
        [CommonEventType.EndlessOver, CommonEventType.EndlessBalance, CommonEventType.EndlssGetFreeReward];

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(EndlessChestPanel));

    public override void Refresh()
    {
        var offer = ChestChain.Offer;
        Active = offer != null;
        if (offer == null) return;
        EndlessChestModel.Instance.RecordActivityId(offer.ActivityID);
        SetWarningSign(ChestChain.HasFreeChests);
        ShowTime(offer.EndDateTime.AddSeconds(1), OnCountdownOver, isDeadline: true); // its last second still belongs to the offer
    }

    /// <summary>An open panel settles the offer itself, when it is closed.</summary>
    void OnCountdownOver()
    {
        Active = false;
        MapSteps.OnceMapIsFree(EndlessChestSteps.QueuePayOut);
    }
}
