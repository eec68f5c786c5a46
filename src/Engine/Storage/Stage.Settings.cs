namespace Velmora.Engine;

public sealed partial class Stage
{
    readonly int player;
    SettingsStore? settings;

    /// <summary>What this game remembers from one day to the next.</summary>
    public SettingsStore Settings => settings ??= Owned(SettingsStore.Open(DataFolder, player));
}
