using System.Globalization;

namespace Velmora.Game.Data;

/// <summary>Dates that are kept as texts of their own, the same on every device.</summary>
static class StoredDate
{
    public static string Write(DateTime date) => date.ToString(Constant.GameConfig.DefaultDateTimeFormet, CultureInfo.InvariantCulture);

    public static bool TryRead(string text, out DateTime date) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out date);
}
