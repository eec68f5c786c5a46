namespace Velmora.Tables;

/// <summary>Backgrounds in themes of five, tile skins, and the items that stand for them.</summary>
static class ThemeMaker
{
    const int BackgroundItems = 10_000, SkinItems = 20_000;

    public static void Make(Maker maker)
    {
        var levels = FreeBackgrounds().ToDictionary(free => free.ID, free => free.Level);
        List<BGItemData> backgrounds = [.. maker.Read("themes").SelectMany(line => MakeTheme(maker, line, levels))];
        List<TileData> skins = [.. maker.Read("tile-skins").Select((line, i) => MakeSkin(maker, line, i + 1))];
        maker.Tables.Add(new DTBGID { BGItemDatas = backgrounds });
        maker.Tables.Add(new DTTileID { TileDatas = skins });
        maker.Tables.Add(new DTTotalItemType
        {
            TotalItemData =
            [
                .. backgrounds.Select(row => new TotalItemData(BackgroundItems + row.ID, row.ID, (int)TotalItemType.Item_BgID)),
                .. skins.Select(row => new TotalItemData(SkinItems + row.ID, row.ID, (int)TotalItemType.Item_TileID)),
            ],
        });
    }

    /// <summary>The first, third and fifth of each theme, in order, with the levels that open them.</summary>
    public static IEnumerable<(int ID, int Level)> FreeBackgrounds() =>
        BackgroundLevels().Select((level, i) => (i / 3 * 5 + i % 3 * 2 + 1, level));

    static IEnumerable<int> BackgroundLevels()
    {
        yield return 1;
        for (var level = 10; level <= 475; level += 15) yield return level;
        for (var level = 520; level <= 1470; level += 50) yield return level;
        foreach (var level in (int[])[1920, 2420, 3020, 3140, 3260, 3380, 3500]) yield return level;
    }

    /// <summary>
    /// A background for sale opens with the free one before it, but never at level 1: the goal that counts backgrounds
    /// leaves out what everybody has from there on.
    /// </summary>
    static IEnumerable<BGItemData> MakeTheme(Maker maker, Sheet.Line line, Dictionary<int, int> freeLevels)
    {
        var theme = line.Number("Theme");
        maker.Text("General." + line["Name"], line["Name"]);
        for (var id = theme * 5 - 4; id <= theme * 5; id++)
        {
            var isFree = freeLevels.TryGetValue(id, out var level);
            yield return new()
            {
                ID = id,
                Theme = theme,
                ThemeName = line["Name"],
                BGUnlockLevel = isFree ? level : Math.Max(freeLevels[id - 1], 2),
                BGPrice = isFree ? 0 : Math.Min(500 + 100 * theme, 2000),
                BGSort = id,
            };
        }
    }

    static TileData MakeSkin(Maker maker, Sheet.Line line, int place)
    {
        maker.Text("General.Theme" + line["Skin"], line["Name"]);
        return new()
        {
            ID = line.Number("Skin"), TileName = line["Name"], TileUnlockLevel = 1, TilePrice = line.Number("Price"), TileSort = place,
        };
    }
}
