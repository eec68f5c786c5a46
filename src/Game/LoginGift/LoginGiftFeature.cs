/*
 * Plugs the login gift into the game: its map button, its pictures and two rows for developers.
 */
namespace Velmora.Game.LoginGift;

/// <summary>A parcel a day, from a shelf of seven: see <see cref="GiftCycle"/>.</summary>
sealed class LoginGiftFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Login gift",
    [
        DeveloperTools.Opener("Open login gift", () => GameManager.UI.ShowUIForm(nameof(LoginGiftPanel))),
        new NumberChooser(days => $"{days} gifts taken", 6, 0, days => GameManager.PlayerData.AccumulatedLoginDays = days),
    ]);

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new LoginGiftButton()];

    /// <summary>
    /// LoginGiftPanel and DaySlot look these pictures up by key, so both sets must be registered.
    /// </summary>
    public override void AddPictures()
    {
        GiftRoomArt.Register();
        ParcelArt.Register();
    }
}
