/*
 * Checks that cosmetic items point to something that exists, and that the level rewards rise and
 * agree with the backgrounds they open. Both parts of Look share the backgrounds by ID; the tile
 * skins serve the items only.
 */
namespace Velmora.Tables;

static class ThemeCheck
{
    const int Portraits = 9;

    public static void Look(TableSet tables, Faults faults)
    {
        // ToDictionary throws when an ID repeats; TableCheck catches that and reports that this
        // check stopped.
        var backgrounds = tables.Get<DTBGID>().BGItemDatas.ToDictionary(row => row.ID);
        var skins = tables.Get<DTTileID>().TileDatas.Select(row => row.ID).ToHashSet();
        foreach (var item in tables.Get<DTTotalItemType>().TotalItemData)
        {
            // The type decides where RefID points. A type without a case here counts as missing,
            // so a new kind of item needs a line of its own.
            var exists = item.TotalItemType switch
            {
                TotalItemType.Item_BgID => backgrounds.ContainsKey(item.RefID),
                TotalItemType.Item_TileID => skins.Contains(item.RefID),
                TotalItemType.Item_PortraitID => item.RefID is >= 1 and <= Portraits,
                _ => false,
            };
            faults.At($"DTTotalItemType, item {item.ID}").Must(exists, $"there is no {item.TotalItemType} {item.RefID}");
        }

        // Starting at 0 makes the first level at least 1. Levels must strictly rise, so the same
        // level twice is a fault as well.
        var last = 0;
        foreach (var row in tables.Get<DTLevelReward>().LevelRewardDatas)
        {
            var place = faults.At($"DTLevelReward, level {row.RewardGetLevel}");
            place.Must(row.RewardGetLevel > last, "it stands below a higher level");
            last = row.RewardGetLevel;
            // Only a reward that is a single background, with "2" as its whole type text, is
            // compared with the background's own unlock level. An ID without a background is
            // passed over here.
            if (row.RewardTypes == "2" && backgrounds.TryGetValue(int.Parse(row.RewardIDs), out var background))
                place.Must(
                    background.BGUnlockLevel == row.RewardGetLevel,
                    $"background {background.ID} opens at level {background.BGUnlockLevel}");
        }
    }
}
