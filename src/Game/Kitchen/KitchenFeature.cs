using Velmora.Game.LevelFlow;
using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Kitchen;

/// <summary>
/// A second tile game, in two kitchens that are one piece of code: <see cref="KitchenKind"/> says how they differ.
/// A run is <see cref="KitchenManagerBase"/>, its hub <see cref="KitchenHub"/>, a level's rules <see cref="KitchenPlay"/>.
/// </summary>
/// <remarks>Each kitchen is a feature of its own, because each has its own say in the screens around a level.</remarks>
abstract class KitchenFeatureBase(Func<KitchenManagerBase> manager) : Feature, ILevelGuest
{
    const int PraiseOfTrial = 100, SpeedStep = 5;

    public override DeveloperSection DeveloperRows => new(Manager.Kind.IsHarvest ? "Harvest kitchen" : "Kitchen",
    [
        Giver(Manager.Kind.IsHarvest ? "+15 baskets" : "+15 chef hats", 15, Manager.Kind.Ticket),
        new DeveloperButton(
            Manager.Kind.IsHarvest ? "Harvest level won" : "Kitchen level won", () => Manager.ActivityLevelWin(PraiseOfTrial)),
        new DeveloperButton("Faster belt", () => ChangeSpeed(SpeedStep)),
        new DeveloperButton("Slower belt", () => ChangeSpeed(-SpeedStep)),
        new DeveloperButton("Start it, if it is due", Manager.ActivityStartProcess),
        new DeveloperButton("Let its time run out", () => Manager.Model.EndTime = Dates.Now),
    ]);

    public LevelTagOffer? Tag
    {
        get
        {
            if (!Manager.CheckLevelWinCanGetTarget()) return null;
            return new(
                Manager.Kind.Token,
                Manager.Kind.TicketPicture,
                Manager.Kind.IsHarvest ? Skin.Yellow : Skin.Blue,
                KitchenManagerBase.TicketsOfCurrentLevel,
                IsFirstTry: LevelExit.LossesOf(Player.NowLevel) == 0);
        }
    }

    KitchenManagerBase Manager => manager();

    public abstract IEnumerable<BaseGameFailPanel> MakeLosePages();

    public WinToken? TokenOf(int hardness)
    {
        if (!Manager.CheckLevelWinCanGetTarget() || Manager.WonTickets == 0) return null;
        var usual = KitchenManagerBase.GetPropNum(hardness, isFirstTry: false);
        return new(Manager.Kind.Token, Manager.Kind.TicketPicture, usual, KitchenManagerBase.GetPropNum(hardness, isFirstTry: true));
    }

    void ChangeSpeed(float by)
    {
        if (GameManager.UI.GetUIForm(Manager.Kind.Form(KitchenPage.Game)) is not KitchenLevelMenu { Play.Belt: var belt }) return;
        belt.Speed = MathF.Max(belt.Speed + by, 1);
    }
}

sealed class KitchenFeature() : KitchenFeatureBase(() => KitchenManager.Instance)
{
    const int FetchesDinerFrom = 21, FetchesHarvestFrom = 11;

    /// <summary>Asks for what is missing of both kitchens, well before the player may enter them.</summary>
    public static void FetchAhead()
    {
        if (Player.NowLevel >= FetchesDinerFrom) KitchenManager.Instance.DownloadAsset();
        if (Player.NowLevel >= FetchesHarvestFrom) HarvestKitchenManager.Instance.DownloadAsset();
    }

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new KitchenEntrance()];

    public override IEnumerable<BaseGameFailPanel> MakeLosePages() => [new KitchenLosePanel()];

    public override void AddPictures()
    {
        FoodPainters.Register();
        DinerArt.Register();
    }
}

sealed class HarvestKitchenFeature() : KitchenFeatureBase(() => HarvestKitchenManager.Instance)
{
    public override IEnumerable<MapButtonForm> MakeEntrances() => [new HarvestKitchenEntrance()];

    public override IEnumerable<BaseGameFailPanel> MakeLosePages() => [new HarvestKitchenLosePanel()];

    public override void AddPictures() => OrchardArt.Register();
}
