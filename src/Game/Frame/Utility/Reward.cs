/*
 * Turns a text such as "12:3" into itemId 12 and number 3, parsed the same way under every system
 * language.
 */
using System.Globalization;

namespace Velmora.Game.Frame;

/// <summary>One reward as tables write it: "item:count".</summary>
public sealed class Reward
{
    public int itemId;
    public int number;

    public Reward(string text)
    {
        var parts = text.Split(':');
        if (parts.Length != 2)
        {
            // Both fields stay 0 then, whereas a part that isn't a number throws below.
            Log.Error($"Unexpected splitString.Length = {parts.Length}");
            return;
        }
        itemId = int.Parse(parts[0], CultureInfo.InvariantCulture);
        number = int.Parse(parts[1], CultureInfo.InvariantCulture);
    }
}
