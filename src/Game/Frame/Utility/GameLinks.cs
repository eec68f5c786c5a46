using System.Runtime.InteropServices;

namespace Velmora.Game.Frame;

/// <summary>The pages and the address outside the game that players are led to. Each is a remote setting, with a default of ours.</summary>
public static class GameLinks
{
    /// <summary>Where a hint covers none of the settings' buttons.</summary>
    static readonly Vector2 BelowButtons = new(0, -870);

    public static string Version => typeof(GameLinks).Assembly.GetName().Version?.ToString(3) ?? "";

    public static void OpenTerms() => OpenPage(Constant.RemoteConfig.Terms_Page, ownPage: "TermsPanel");

    public static void OpenPrivacyPolicy() => OpenPage(Constant.RemoteConfig.Privacy_Page, ownPage: "PrivacyPanel");

    /// <summary>Few desktops have a store that answers, so the player is thanked either way.</summary>
    public static void OpenStorePage()
    {
        var address = Setting(Constant.RemoteConfig.Store_Page, $"market://details?id={AppDomain.CurrentDomain.FriendlyName}");
        Stage.Current.Desktop.OpenLink(address);
        GameManager.UI.ShowWeakHint("Shop.Thank you", Vector2.Zero); // lower, it would cover the level button
        RewardEffects.Fountain(Stage.Current.Root, default);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationObjectFinished));
    }

    /// <summary>
    /// Opens a mail for the player to finish, which already tells what the game runs on. Who has no mail program gets the address.
    /// </summary>
    public static void WriteToSupport()
    {
        var address = Setting(Constant.RemoteConfig.Support_Address, "support@velmora.example");
        var body = "\n\n\n\nThe following information is valuable for us to analyze and solve your issues.Please keep it.\n Velmora!"
            + $"Game Version:{Version}\n"
            + $"Device info:{Outside.Device.Model}Desktop\n"
            + $"OS info:{RuntimeInformation.OSDescription}\n"
            + $"CPU info:{RuntimeInformation.ProcessArchitecture}\n"
            + $"GPU info:{(Stage.Current.Desktop as GameWindow)?.DrawsWith}\n"
            + $"Language info:{GameManager.Localization.Language}\n";
        var mail = $"mailto:{address}?subject={Uri.EscapeDataString("Velmora! Support Request")}&body={Uri.EscapeDataString(body)}";
        if (Stage.Current.Desktop.OpenLink(mail)) return;
        Stage.Current.Desktop.Clipboard = address;
        GameManager.UI.ShowWeakHint("Settings.Address copied", BelowButtons, address);
    }

    static string Setting(string key, string fallback) => GameManager.Firebase.GetString(key, fallback);

    static void OpenPage(string key, string ownPage)
    {
        if (Setting(key, "") is { Length: > 0 } address) Open(address);
        else GameManager.UI.ShowUIForm(ownPage);
    }

    static void Open(string address)
    {
        if (!Stage.Current.Desktop.OpenLink(address)) GameManager.UI.ShowWeakHint("Settings.Link failed", BelowButtons);
    }
}
