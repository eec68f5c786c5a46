namespace Velmora.Tables;

static class ThemeCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        var backgrounds = tables.Get<DTBGID>().BGItemDatas.ToDictionary(row => row.ID);
        var skins = tables.Get<DTTileID>().TileDatas.Select(row => row.ID).ToHashSet();
        foreach (var item in tables.Get<DTTotalItemType>().TotalItemData)
        {
            var exists = item.TotalItemType switch
            {
                TotalItemType.Item_BgID => backgrounds.ContainsKey(item.RefID),
                TotalItemType.Item_TileID => skins.Contains(item.RefID),
                TotalItemType.Item_PortraitID => item.RefID is >= 1 and <= 9,
                _ => false,
            };
            faults.Unless(exists, $"DTTotalItemType, item {item.ID}", $"there is no {item.TotalItemType} {item.RefID}");
        }

        var last = 0;
        foreach (var row in tables.Get<DTLevelReward>().LevelRewardDatas)
        {
            var place = $"DTLevelReward, level {row.RewardGetLevel}";
            faults.Unless(row.RewardGetLevel > last, place, "it stands below a higher level");
            last = row.RewardGetLevel;
            if (row.RewardTypes == "2" && backgrounds.TryGetValue(int.Parse(row.RewardIDs), out var background))
                faults.Unless(background.BGUnlockLevel == row.RewardGetLevel, place, $"background {background.ID} opens at level {background.BGUnlockLevel}");
        }
    }
}
