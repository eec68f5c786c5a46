namespace Velmora.Engine;

public sealed partial class Stage
{
    SettingsStore? settings;

    /// <summary>What this game remembers from one day to the next.</summary>
    public SettingsStore Settings => settings ??= Owned(SettingsStore.Open(DataFolder));
}
