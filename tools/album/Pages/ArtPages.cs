/*
 * Lays painted pictures out in grids, found by key or by prefix. Each page hands Gallery a
 * function that lists its keys, and Gallery calls it only when the page is shown, then fits every
 * picture into a cell of equal size.
 */
namespace Velmora.Album;

/// <summary>What is painted once and shown by its key: tiles, items, areas, backgrounds.</summary>
sealed class ArtPages : AlbumPages
{
    static readonly int[] TileSkins = [1, 2, 3, 4, 5, 6, 1001, 1002];

    public override IEnumerable<Page> Pages =>
    [
        Gallery("art-tiles", 17, 61, () => [.. TileSkins.SelectMany(skin => Kinds().Select(kind => $"TileIcons{skin}[{kind}]"))]),
        Gallery("art-on-tiles", 5, 200, () => Painted("Tile[", "GoldAttachment[", "TileIcons1[2", "TileIcons1[17", "TileIcons1[20")),
        Gallery("art-items", 10, 100, () => Painted("TotalItemAtlas[", "Sign[", "HeadPortrait_")),
        Gallery("art-features", 8, 130, () => Painted("Objective[", "ElementGuide[", "TileEditor[", "UICommon[")),
        Gallery("art-backgrounds", 10, 104, () => [.. Enumerable.Range(1, 100).Select(id => $"BGSmall[{id}]")], height: 136),
        Gallery("art-areas", 4, 240, () => [.. Enumerable.Range(1, AreaPlan.Count).Select(id => $"Area{id}_After")], height: 142),
        Gallery("art-areas-before", 4, 240, () => [.. Enumerable.Range(1, AreaPlan.Count).Select(id => $"Area{id}_Before")], height: 142),
        Gallery("art-emblems", 7, 150, () => [.. Enumerable.Range(1, AreaPlan.Count).Select(id => $"Area{id}_Round")]),
    ];

    /// <summary>
    /// The range is 2 to 19; without 17 that leaves 17 kinds, as many as art-tiles has columns, so
    /// each skin fills one row.
    /// </summary>
    static IEnumerable<int> Kinds() => Enumerable.Range(2, 18).Where(kind => kind != 17);

    /// <summary>
    /// Keys keep the order of the prefixes and are sorted by character within each, so [10] comes
    /// before [2]. Prefixes can overlap, as "TileIcons1[2" also matches "TileIcons1[20", hence
    /// Distinct.
    /// </summary>
    static string[] Painted(params string[] prefixes) =>
        [
            .. prefixes.SelectMany(prefix =>
                Pictures.PaintedKeys.Where(key => key.StartsWith(prefix, StringComparison.Ordinal)).Order(StringComparer.Ordinal))
                .Distinct(),
        ];

    static Page Gallery(string name, int columns, float size, Func<string[]> findKeys, float height = 0) => new(name, driver =>
    {
        var root = driver.Stage.Root.Add(new Shape(1080, 1920, Palette.Colors("BDE9FF DDF3E4 FFEBD0")));
        var keys = findKeys(); // not before the game is loaded
        // A height of 0 means square cells. With 10 columns, size 104 and height 136, the pitch is
        // 108 and the rise about 141.
        if (height == 0) height = size;
        float pitch = 1080f / columns, rise = height * pitch / size;
        for (var i = 0; i < keys.Length; i++)
        {
            var sprite = root.Add(new Sprite(keys[i])
            {
                Position = new((i % columns - (columns - 1) / 2f) * pitch, 950 - rise / 2 - i / columns * rise),
            });
            // The smaller ratio keeps the proportions: 200 by 100 in a cell of 100 by 100 becomes
            // 92 by 46.
            sprite.Size *= MathF.Min(size / sprite.Width, height / sprite.Height) * 0.92f;
        }
    });
}
