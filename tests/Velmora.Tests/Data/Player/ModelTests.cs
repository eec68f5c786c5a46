/*
 * Finds the concrete classes derived from BaseModel<,> by reflection and puts them through the
 * same checks, so a new model is covered without being listed. Fill and Sample change a record's
 * fields, calling each other for nested objects. The record then passes through the local settings
 * or the cloud document and must come back equal. Two further tests follow pending items and
 * objectives to the cloud and back with fixed numbers. The PlayerGame has to exist first, because
 * the models keep their records in its settings.
 */
using System.Collections;
using System.Reflection;
using System.Text.Json.Serialization;

namespace Velmora.Tests;

/// <summary>What holds for every model, whatever it keeps.</summary>
public sealed class ModelTests : IDisposable
{
    readonly PlayerGame game = new();

    public void Dispose() => game.Dispose();

    public static TheoryData<Type> Models => [.. All];

    public static TheoryData<Type> ServiceModels => [.. All.Where(type => type.IsAssignableTo(typeof(IServiceModel)))];

    static IEnumerable<Type> All => typeof(ItemModel).Assembly.GetTypes().Where(type => RecordOf(type) != null && !type.IsAbstract);

    [Theory]
    [MemberData(nameof(Models))]
    public void ARecordComesBackAsItWasWritten(Type type)
    {
        dynamic model = Activator.CreateInstance(type)!;
        string fresh = model.Serialize();
        Fill((object)model.Data, 1);
        string filled = model.Serialize();
        // Without this check, a model that writes nothing would pass the comparisons below.
        Assert.NotEqual(fresh, filled);
        model.SaveToLocal();

        // A second instance shares no memory with the first, so its text must come from the
        // settings.
        dynamic reloaded = Activator.CreateInstance(type)!;
        Assert.Equal(filled, reloaded.Serialize());
        Assert.Equal(filled, game.Settings.GetString($"KQ.{RecordOf(type)!.Name}"));
        Expect.Nothing(game.Errors);
    }

    [Theory]
    [MemberData(nameof(ServiceModels))]
    public void CloudValuesAreTakenOverWholeOrNotAtAll(Type type)
    {
        dynamic source = Activator.CreateInstance(type)!;
        Fill((object)source.Data, 1);
        var document = ((IServiceModel)source).GetNeedSaveToServiceDictAllModelVersion();

        dynamic model = Activator.CreateInstance(type)!;
        IServiceModel target = model;
        string before = model.Serialize();
        foreach (var key in document.Keys)
        {
            // Each round spoils one value in a copy by giving it the wrong type. The other values
            // stay good, so a load that applied them before reaching the bad one would show in the
            // comparison with the text from before.
            var damaged = new Dictionary<string, object>(document) { [key] = document[key] is string ? 7L : "{" };
            var fault = Assert.Throws<FormatException>(() => target.SaveServiceDataToLocalAllModelVersion(damaged));
            Assert.Contains(key, fault.Message);
            Assert.Equal(before, model.Serialize());
        }

        document["Unknown.Key"] = "?";
        // An int may come back as a long and must still be accepted, and a key that no model knows
        // must not stop the load.
        target.SaveServiceDataToLocalAllModelVersion(document.ToDictionary(
            value => value.Key, value => value.Value is int number ? (long)number : value.Value));
        document.Remove("Unknown.Key");
        Assert.Equal(document, target.GetNeedSaveToServiceDictAllModelVersion());
    }

    [Fact]
    public void TheCloudGetsPendingItemsTooAndTheyDontReturnOnTopOfItsCopy()
    {
        var items = ItemModel.Instance;
        items.AddAdditionalItem(TotalItemType.Coin, 500, isSave: true);
        var document = items.GetNeedSaveToServiceDictAllModelVersion();
        Assert.Equal(1500, document["ItemModel.Coin"]);

        // The document holds 1000 + 500 = 1500. Loading it must also drop the 70 still pending
        // here, or the total would be 1570 or more.
        items.AddAdditionalItem(TotalItemType.Coin, 70, isSave: true);
        document["ItemModel.Gold"] = 3;
        items.SaveServiceDataToLocalAllModelVersion(document);
        Assert.Equal(1500, items.GetItemTotalNum(TotalItemType.Coin));
    }

    [Fact]
    public void ObjectivesTravelWithTheCloud()
    {
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 5);
        GameManager.PlayerData.NowLevel = 24;
        // Only the 3 made after the level was set to 24 are in the document, not the 5 before it.
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 3);
        var document = GameManager.Objective.GetNeedSaveToServiceDictAllModelVersion();
        Assert.Equal((3, 42), (document["ObjectModel.Objective.AllTime_Pass_Levels"], document.Count));

        GameManager.Objective.ResetDailyObjectiveProgress();
        GameManager.Objective.SaveServiceDataToLocalAllModelVersion(document);
        Assert.Equal(document, GameManager.Objective.GetNeedSaveToServiceDictAllModelVersion());
    }

    /// <summary>The record class of a model.</summary>
    static Type? RecordOf(Type type)
    {
        // Climbs the base classes until one is built from BaseModel<,> and takes its second type
        // argument. Null means that the type is no model, which All uses as its filter.
        for (var current = type.BaseType; current != null; current = current.BaseType)
        {
            if (current.IsGenericType && current.GetGenericTypeDefinition() == typeof(BaseModel<,>))
                return current.GetGenericArguments()[1];
        }
        return null;
    }

    /// <summary>
    /// Constants cannot be set and ignored fields are not written, so both are left out. The seed
    /// grows with each field, so two fields that swapped their values would be noticed.
    /// </summary>
    static void Fill(object data, int seed)
    {
        foreach (var field in data.GetType()
            .GetFields()
            .Where(field => !field.IsLiteral && field.GetCustomAttribute<JsonIgnoreAttribute>() == null))
            field.SetValue(data, Sample(field.FieldType, field.GetValue(data), seed++));
    }

    /// <summary>Something other than the default.</summary>
    static object? Sample(Type type, object? present, int seed)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(bool)) return !(present as bool? ?? false);
        if (type == typeof(int)) return 1000 + seed;
        if (type == typeof(long)) return 5_000_000_000L + seed;
        if (type == typeof(float)) return seed + 0.25f;
        if (type == typeof(string)) return $"Zoë \"{seed}\" 猫";
        if (type == typeof(DateTime)) return new DateTime(2031, 2, 3, 4, 5, 6).AddDays(seed);
        // Picks index 1 to 3, passing over the first member; seed 1 gives index 2. The enum needs
        // enough members for that.
        if (type.IsEnum) return Enum.GetValues(type).GetValue(1 + seed % 3);
        if (type.IsArray) return new[] { 3, 1, 2 };
        if (type.GetConstructors() is [var only] && only.GetParameters() is { Length: > 0 } values)
            return only.Invoke([.. values.Select(value => Sample(value.ParameterType, null, seed++))]);

        var made = present ?? Activator.CreateInstance(type)!;
        var parts = type.GetGenericArguments();
        // Containers keep their default entries and get more. For a map from an enum to int, seed
        // 1 sets the key at index 2 to 1002.
        if (made is IDictionary map) map[Sample(parts[0], null, seed)!] = Sample(parts[1], null, seed + 1);
        else if (made is IList list) list.Add(Sample(parts[0], null, seed));
        else if (made is Queue<int> queue) foreach (var number in (int[])[seed, 5, 4]) queue.Enqueue(number);
        else if (made is HashSet<int> set) set.Add(seed);
        else Fill(made, seed);
        return made;
    }
}
