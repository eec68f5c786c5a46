using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Velmora.Game.Data;

/// <summary>The form in which the player's records are kept: compact JSON under the fields' own names.</summary>
static class RecordJson
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        Converters = { new ItemNameConverter() },
        // a map keeps the entries that a later version of the game added to its defaults
        PreferredObjectCreationHandling = JsonObjectCreationHandling.Populate,
        // names in any script stay legible in the store
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = JsonTypeInfoResolver.Combine(RecordTypes.Default, new DefaultJsonTypeInfoResolver())
            .WithAddedModifier(KeepDefaultsForNull),
    };

    static readonly JsonSerializerOptions indented = new(options) { WriteIndented = true };

    public static string Write<T>(T value, bool isIndented = false) => JsonSerializer.Serialize(value, isIndented ? indented : options);

    /// <summary>The first record takes long to read, whatever is in it: another core can do that while the window opens.</summary>
    public static Task WarmUp() => Task.Run(() => Read<CommonModelData>(Write(new CommonModelData())));

    /// <summary>Nothing for an empty text.</summary>
    public static T? Read<T>(string content) where T : class =>
        string.IsNullOrEmpty(content) ? null : JsonSerializer.Deserialize<T>(content, options);

    /// <summary>A list that an older game left out must not come back as null.</summary>
    static void KeepDefaultsForNull(JsonTypeInfo type)
    {
        foreach (var member in type.Properties)
        {
            if (member.Set is not { } set || member.PropertyType.IsValueType || member.AssociatedParameter != null) continue;
            member.Set = (target, value) =>
            {
                if (value != null) set(target, value);
            };
        }
    }
}

/// <summary>What the compiler prepares, so that the start-up doesn't have to; a record that isn't listed works too, but slower.</summary>
[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata, IncludeFields = true)]
[JsonSerializable(typeof(string[]))]
[JsonSerializable(typeof(ActivityModelData))]
[JsonSerializable(typeof(AdsModelData))]
[JsonSerializable(typeof(BGModelData))]
[JsonSerializable(typeof(BalloonRiseData))]
[JsonSerializable(typeof(CalendarChallengeData))]
[JsonSerializable(typeof(CardData))]
[JsonSerializable(typeof(ClimbBeanstalkData))]
[JsonSerializable(typeof(CommonModelData))]
[JsonSerializable(typeof(DateModelData))]
[JsonSerializable(typeof(DecorationModelData))]
[JsonSerializable(typeof(EndlessChestData))]
[JsonSerializable(typeof(GlacierQuestData))]
[JsonSerializable(typeof(GoldCollectionData))]
[JsonSerializable(typeof(HarvestKitchenData))]
[JsonSerializable(typeof(ItemModelData))]
[JsonSerializable(typeof(KitchenData))]
[JsonSerializable(typeof(LevelModelData))]
[JsonSerializable(typeof(MergeData))]
[JsonSerializable(typeof(NotificationModelData))]
[JsonSerializable(typeof(PersonRankRecordedData))]
[JsonSerializable(typeof(PiggyBankModelData))]
[JsonSerializable(typeof(PkGameModelData))]
[JsonSerializable(typeof(PlayerBehaviorModelData))]
[JsonSerializable(typeof(PlayerLoginData))]
[JsonSerializable(typeof(PurchaseData))]
[JsonSerializable(typeof(StoryModelData))]
[JsonSerializable(typeof(TilePassModel.TilePassData))]
sealed partial class RecordTypes : JsonSerializerContext;
