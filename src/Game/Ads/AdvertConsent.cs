/*
 * Gets the player's consent before adverts are requested and reports the answer to the analytics.
 * Gather refreshes the consent state, shows the form if one is required and calls back only when
 * adverts may be requested. AskAgain resets the earlier answer first and always calls back once
 * the form reports its end. Both record through RecordAnswer.
 */
namespace Velmora.Game.Ads;

/// <summary>The question before the first advert, and what the analytics learn of its answer.</summary>
static class AdvertConsent
{
    static readonly string[] TestDevices = ["SIMULATOR", "test-phone-1", "test-phone-2", "test-tablet-1", "test-tablet-2"];

    public static bool IsNeeded => AdsCommon.IsOpenUseGprp || GameManager.DataNode.GetData("IsOpenUMPTest", false);

    static IConsent Consent => Outside.Adverts.Consent;

    /// <summary>Goes on only if adverts may be requested.</summary>
    public static void Gather(Action allowed)
    {
        var ownDevice = Stage.Current.Settings.GetString("UMPTestDevericeId");
        // The device's own stored id joins the fixed list; an empty one is left out.
        Consent.Update(new(IsUnderAge: false, ownDevice == "" ? TestDevices : [.. TestDevices, ownDevice]), error =>
        {
            // A failed update shows no form and records no answer, but adverts may still go on if
            // the consent state already allows them.
            if (error == null) Consent.ShowFormIfRequired(_ => AfterForm());
            else if (Consent.CanRequestAdverts) allowed();
        });

        // The form's own error is ignored here, since CanRequestAdverts decides. If it is false,
        // the caller of Gather hears nothing.
        void AfterForm()
        {
            if (!Consent.CanRequestAdverts) return;
            RecordAnswer();
            allowed();
        }
    }

    public static void AskAgain(Action? dismissed)
    {
        Consent.Reset();
        Log.Info($"Consent: {Consent.Status}");
        Consent.ShowFormIfRequired(error =>
        {
            if (error != null) Log.Warning($"ConsentForm Showing Failed: {error}");
            Log.Info($"Consent: {Consent.Status}");
            RecordAnswer();
            dismissed?.Invoke();
        });
    }

    static void RecordAnswer()
    {
        // Null or empty purposes match no first character, so nothing is recorded. Otherwise that
        // character speaks for all four fields: "10" gives granted, "01" gives denied.
        if (Consent.Purposes is not [var firstPurpose, ..]) return;
        var isGranted = firstPurpose == '1';
        var state = isGranted ? "granted" : "denied";
        GameManager.Firebase.RecordMessageByEvent(
            "consent", ("ad_storage", state), ("analytics_storage", state), ("ad_user_data", state), ("ad_personalization", state));
        GameManager.Firebase.RecordMessageByEvent(isGranted ? "GDPR_GRANTED" : "GDPR_DENIED");
    }
}
