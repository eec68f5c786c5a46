/*
 * Ties the frog pond to the rest of the game: developer rows, a map button, its pictures and the
 * payout of its purchase, which FrogLadder works out.
 */
namespace Velmora.Game.FrogJump;

/// <summary>A frog that crosses its pond once a day: see <see cref="FrogLadder"/>.</summary>
sealed class FrogJumpFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Frog",
    [
        DeveloperTools.Opener("Open frog jump", () => GameManager.UI.ShowUIForm(nameof(FrogJumpMenu))),
        new DeveloperButton("Frog: end the wait", () => GameManager.PlayerData.NextFrogAdReadyTime = DateTime.MinValue),
        new NumberChooser(leaf => $"Frog on leaf {leaf}", 5, 0, leaf => GameManager.PlayerData.CurFrogJumpLevel = leaf),
    ]);

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new FrogJumpEntranceBtn()];

    public override void AddPictures() => PondArt.Register();

    public override void OnPurchased(PurchaseOrder order)
    {
        // The number is the leaf where the purchase began, so the payout covers the leaves after
        // it.
        if (order.Product == ProductNameType.Frog_ad) FrogLadder.GrantRest(from: order.Number);
    }
}
