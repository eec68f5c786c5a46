/*
 * Shows facts in two columns, names on the left and values on the right. The caller passes a
 * function such as System or Environment, and OnUpdate calls it again at each refresh, so the
 * values are current. Both columns are single texts whose rows match by line number alone, so a
 * name or value must not break into two lines.
 */
using System.Globalization;
using System.Runtime.InteropServices;

namespace Velmora.Game.UI;

/// <summary>Facts, each on a line of its own, told anew every second.</summary>
sealed class InformationWindow : Node
{
    readonly Func<IEnumerable<(string Name, object? Value)>> facts;
    readonly RichText names, values;

    public InformationWindow(Func<IEnumerable<(string, object?)>> facts)
    {
        this.facts = facts;
        names = Add(DeveloperLook.Text("", 32, "C9A9F2"));
        values = Add(DeveloperLook.Text("", 32));
        foreach (var column in new[] { names, values })
            (column.Align, column.Anchor, column.Pivot) = (TextAlign.Left, Anchors.TopLeft, Anchors.TopLeft);
        values.X = 330;
    }

    /// <summary>
    /// The method's own name hides the namespace System in this class, so the processor count needs
    /// global::. Shifting by 20 turns bytes into megabytes: 157,286,400 becomes 150. The memory
    /// counted is the managed heap, without forcing a collection.
    /// </summary>
    public static IEnumerable<(string, object?)> System() =>
    [
        ("Device", Outside.Device.Model),
        ("Tier", SystemInfoManager.DeviceType),
        ("Memory", $"{Outside.Device.SystemMemory} MB"),
        ("Graphics memory", $"{Outside.Device.GraphicsMemory} MB"),
        ("Region", Outside.Device.Region),
        ("System", RuntimeInformation.OSDescription),
        ("Processors", global::System.Environment.ProcessorCount),
        ("Window", $"{Stage.Current.WindowSize.X} × {Stage.Current.WindowSize.Y}"),
        ("Used by the game", $"{GC.GetTotalMemory(false) >> 20} MB"),
    ];

    /// <summary>
    /// Before there is a current procedure its value is null, which becomes an empty line and keeps
    /// the rows below in step.
    /// </summary>
    public static IEnumerable<(string, object?)> Environment() =>
    [
        ("Runtime", RuntimeInformation.FrameworkDescription),
        ("Developer build", DebuggerComponent.IsDeveloperBuild),
        ("Date", Dates.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)),
        ("Frame", Stage.Current.Clock.Frame),
        ("Procedure", GameManager.Procedure.CurrentProcedure?.ProcedureName),
        ("Language", GameManager.Localization.Language),
        ("Level", GameManager.PlayerData.NowLevel),
        ("Account", GameManager.PlayerData.UserName),
        ("Saved in", Stage.Current.DataFolder),
    ];

    protected override void OnUpdate()
    {
        // Empty names mean nothing has been shown yet, so the first update fills the page at once.
        // After that it waits for frame numbers divisible by 60, a second apart at 60 frames a
        // second.
        if (names.Text != "" && Stage.Current.Clock.Frame % 60 != 0) return;
        // Taken once into an array, so that both columns come from the same reading.
        var now = facts().ToArray();
        names.Text = string.Join('\n', now.Select(fact => fact.Name));
        values.Text = string.Join('\n', now.Select(fact => Convert.ToString(fact.Value, CultureInfo.InvariantCulture)));
    }
}
