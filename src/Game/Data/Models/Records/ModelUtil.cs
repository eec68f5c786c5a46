using System.Text.Json;

namespace Velmora.Game.Data;

/// <summary>Chooses the name that all records of this installation begin with.</summary>
public static class ModelUtil
{
    const string LastPrefNameKey = "BaseModel.SettingsStore.LastPrefName";
    const string Current = "KQ";
    const string Older = "Player";

    /// <summary>Chosen once: the older name only where it holds the further game.</summary>
    public static string LastPrefName
    {
        get
        {
            var settings = Stage.Current.Settings;
            var known = settings.GetString(LastPrefNameKey, "");
            if (known != "") return known;

            var olderLevel = StoredLevel(Older);
            var chosen = olderLevel >= 1 && olderLevel >= StoredLevel(Current) ? Older : Current;
            settings.SetString(LastPrefNameKey, chosen);
            settings.Flush();
            return chosen;
        }
    }

    /// <summary>Every model starts anew from what is stored; those who hold one must ask for it again.</summary>
    public static void ForgetModels()
    {
        foreach (var type in typeof(ModelUtil).Assembly.GetTypes().Where(IsModel)) Stage.Current.ForgetSingle(type);

        static bool IsModel(Type type)
        {
            for (var parent = type.BaseType; parent != null; parent = parent.BaseType)
            {
                if (parent.IsGenericType && parent.GetGenericTypeDefinition() == typeof(BaseModel<,>)) return !type.IsAbstract;
            }
            return false;
        }
    }

    static int StoredLevel(string prefix)
    {
        try
        {
            return RecordJson.Read<LevelModelData>(Stage.Current.Settings.GetString($"{prefix}.{nameof(LevelModelData)}", ""))?.Level ?? 0;
        }
        catch (JsonException)
        {
            return 0;
        }
    }
}
