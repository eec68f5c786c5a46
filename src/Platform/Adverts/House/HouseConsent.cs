/*
 * Derives the consent status from the answer kept in the venue and from what Update has found out.
 * Update comes before the form, which is shown only while the status is Required.
 */
namespace Velmora.Platform;

/// <summary>Every player of an open house is asked once. Adverts run after either answer.</summary>
public sealed class HouseConsent(HouseAdverts house) : IConsent
{
    bool isUpdated, isRequired;

    /// <summary>For trials: what every call from now on fails with.</summary>
    public string? Error { get; set; }

    /// <summary>
    /// A kept answer wins even before any Update. Both "1" and "0" count as Obtained; only an empty
    /// text leads on to the flags.
    /// </summary>
    public ConsentStatus Status =>
        Purposes != "" ? ConsentStatus.Obtained
        : !isUpdated ? ConsentStatus.Unknown
        : isRequired ? ConsentStatus.Required
        : ConsentStatus.NotRequired;

    public bool CanRequestAdverts => Status is ConsentStatus.Obtained or ConsentStatus.NotRequired;

    public bool IsOptionsRequired => isRequired;

    public string Purposes => house.Venue.Purposes;

    public void Update(ConsentRequest request, Action<string?> answer) => house.Host.Post(() =>
    {
        if (Error == null) (isUpdated, isRequired) = (true, house.IsOpen);
        answer(Error);
    });

    public void ShowFormIfRequired(Action<string?> answer)
    {
        // Without an error this answers null, so a form that isn't needed counts as success.
        if (Error != null || Status != ConsentStatus.Required)
        {
            house.Host.Post(() => answer(Error));
            return;
        }
        house.Venue.AskConsent(isGranted =>
        {
            house.Venue.Purposes = isGranted ? "1" : "0";
            answer(null);
        });
    }

    public void Reset() => house.Venue.Purposes = "";
}
