namespace Velmora.Tests;

/// <summary>
/// Fails with all that was found, in full: an ordinary assertion cuts each text after 50 letters, often just before the name that matters.
/// </summary>
static class Expect
{
    public static void Nothing(IEnumerable<string> faults)
    {
        string[] all = [.. faults];
        if (all.Length > 0) Assert.Fail(string.Join('\n', all));
    }

    public static void NoErrors(StageDriver driver) => Nothing(driver.Errors);
}
