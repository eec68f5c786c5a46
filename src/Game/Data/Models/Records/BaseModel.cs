using System.Text.Json;

namespace Velmora.Game.Data;

/// <summary>A part of the player's world: one record, loaded on first use and written as a whole.</summary>
public abstract class BaseModel<TModel, TData>
    where TModel : BaseModel<TModel, TData>, new()
    where TData : class, new()
{
    const int StoredFalse = 1, StoredTrue = 2;

    protected BaseModel() => Data = GetLocalModel();

    public static TModel Instance => Stage.Current.Single<TModel>();

    public TData Data { get; protected set; }

    /// <summary>The key of the record in the settings store.</summary>
    public string PrefName => $"{ModelUtil.LastPrefName}.{typeof(TData).Name}";

    /// <summary>The stored record; one that can't be read is set aside, and the player starts this part anew.</summary>
    public TData GetLocalModel()
    {
        var text = Settings.GetString(PrefName, "");
        try
        {
            return Deserialize(text);
        }
        catch (JsonException e)
        {
            Log.Error($"The record {PrefName} can't be read and is set aside", e);
            SetString($"{PrefName}.Unreadable", text, saveNow: true);
            if (this is IServiceModel) FirebaseServiceUtil.ForgetUploads();
            return new TData();
        }
    }

    /// <summary>Writes the record. It reaches the disk with whatever else changes in this frame.</summary>
    public void SaveToLocal() => SetString(PrefName, Serialize(), saveNow: true);

    public string Serialize() => RecordJson.Write(Data);

    public TData Deserialize(string content) => RecordJson.Read<TData>(content) ?? new TData();

    /// <summary>Forgets the stored record; the one in memory stays as it is.</summary>
    public void ClearData() => DeleteKey(PrefName);

    public bool HasKey(string name) => Settings.Has(name);

    public string GetString(string name, string defaultValue) => Settings.GetString(name, defaultValue);

    public void SetString(string name, string value, bool saveNow)
    {
        Settings.SetString(name, value);
        if (saveNow) GameManager.Task.AddSaveDataTask();
    }

    public bool GetBool(string name, bool defaultValue) =>
        Settings.GetInt(name, 0) switch { StoredTrue => true, StoredFalse => false, _ => defaultValue };

    public void SetBool(string name, bool value) => Settings.SetInt(name, value ? StoredTrue : StoredFalse);

    public int GetInt(string name, int defaultValue) => Settings.GetInt(name, defaultValue);

    public void SetInt(string name, int value)
    {
        Settings.SetInt(name, value);
        GameManager.Task.AddSaveDataTask();
    }

    public float GetFloat(string name, float defaultValue) => Settings.GetFloat(name, defaultValue);

    public void SetFloat(string name, float value) => Settings.SetFloat(name, value);

    public DateTime GetDateTime(string name) =>
        StoredDate.TryRead(Settings.GetString(name, ""), out var date) ? date : Constant.GameConfig.DateTimeMin;

    public void SetDateTime(string name, DateTime value) => SetString(name, StoredDate.Write(value), saveNow: true);

    public void DeleteKey(string key) => Settings.Delete(key);

    protected static SettingsStore Settings => Stage.Current.Settings;

    /// <summary>Stores a value and writes the record if that changed it.</summary>
    protected bool Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return false;
        Store(ref field, value);
        return true;
    }

    /// <summary>Stores a value and writes the record.</summary>
    protected void Store<T>(ref T field, T value)
    {
        field = value;
        SaveToLocal();
    }
}
