namespace Velmora.Game.Shop;

/// <summary>A pack around one prop, and how many times its price it is worth, in per cent.</summary>
public sealed record SupportPack(TotalItemData Prop, ProductNameType Product, int Rate);

/// <summary>The packs that go by levels instead of dates: support for a hard one, and the ceremony of every fiftieth.</summary>
public static class LevelPacks
{
    const int CeremonyInterval = 50, LastUnsupportedLevel = 200;
    const string SupportKey = "LevelSupportPackBuyedLevel", CeremonyKey = "CeremonyPackGrade", DueKey = "CeremonyPackDue";

    static readonly SupportPack[] SupportPacks =
    [
        new(TotalItemData.Prop_Back, ProductNameType.Hard_Level_Package_1, 500),
        new(TotalItemData.Prop_ChangePos, ProductNameType.Hard_Level_Package_2, 600),
        new(TotalItemData.Prop_Absorb, ProductNameType.Hard_Level_Package_3, 500),
        new(TotalItemData.Prop_AddOneStep, ProductNameType.Hard_Level_Package_4, 600),
        new(TotalItemData.Prop_Grab, ProductNameType.Hard_Level_Package_5, 600),
    ];

    /// <summary>The level for which support was bought last, as the player counts levels.</summary>
    public static int SupportedLevel { get => Stage.Current.Settings.GetInt(SupportKey); set => Store(SupportKey, value); }

    /// <summary>A purchase raises the ceremony to its larger pack, a refusal lowers it again.</summary>
    public static bool IsCeremonyRaised { get => Stage.Current.Settings.GetInt(CeremonyKey) > 0; set => Store(CeremonyKey, value ? 1 : 0); }

    /// <summary>A fiftieth level is won and not yet celebrated: its arrival on the map may be cut short by the next level.</summary>
    public static bool IsCeremonyDue { get => Stage.Current.Settings.GetInt(DueKey) > 0 && CeremonyLevel > 0; set => Store(DueKey, value ? 1 : 0); }

    /// <summary>The last level that is celebrated.</summary>
    public static int CeremonyLevel => LevelsWon - LevelsWon % CeremonyInterval;

    static int LevelsWon => GameManager.PlayerData.NowLevel - 1;

    /// <summary>The form that offers support for the level that begins; null where none is offered. Only customers are asked.</summary>
    public static string? SupportForm
    {
        get
        {
            var player = GameManager.PlayerData;
            var level = player.RealLevel(player.NowLevel);
            var isOffered = player.IsRemoveAds && level > LastUnsupportedLevel && player.NowLevel != SupportedLevel;
            if (!isOffered || ProcedureUtil.IsCalendarLevel) return null;
            return DTLevelUtil.GetLevelHard(level) switch
            {
                LevelHardness.Hard => "HardLevelSupportPackMenu",
                LevelHardness.SuperHard => "SuperhardLevelSupportPackMenu",
                _ => null,
            };
        }
    }

    public static void NoteWin() => IsCeremonyDue |= LevelsWon == CeremonyLevel;

    /// <summary>For the prop of which the player has fewest; chance decides between equals.</summary>
    public static SupportPack ChooseSupport()
    {
        var scarcest = SupportPacks.GroupBy(pack => GameManager.PlayerData.GetItemNum(pack.Prop)).MinBy(packs => packs.Key)!;
        return Stage.Current.Random.Pick([.. scarcest]);
    }

    static void Store(string key, int value)
    {
        Stage.Current.Settings.SetInt(key, value);
        GameManager.Task.AddSaveDataTask();
    }
}
