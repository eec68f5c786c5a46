namespace Velmora.Game.Decoration;

/// <summary>How the old look of an object leaves, and how the new one comes.</summary>
public enum DecorationObjectUpgradeEffectType
{
    /// <summary>Things bounce.</summary>
    FurnitureStyle_ScaleDownScaleUp,

    /// <summary>Living things come in a puff.</summary>
    CharacterSkeletonStyle_DisableEnable,

    /// <summary>The broom sweeps the land, and the new look shines through.</summary>
    BackgroundStyle_AlphaUp,

    /// <summary>The vet's horse takes a long breath, and sneezes its hay away.</summary>
    Special_19_4,

    /// <summary>The pieces have a show of their own.</summary>
    CustomBehaviour,
}

/// <summary>An object of a scene: its pictures, its style, and the sound it repeats once it stands.</summary>
public sealed record ObjectRow(AreaPiece Piece, DecorationObjectUpgradeEffectType Style, string Sound);

/// <summary>One of the two people of a scene, and where they stand.</summary>
public sealed record CharacterRow(int Role, string Picture, Vector2 Foot);

/// <summary>The rows from which a <see cref="DecorationArea"/> is built.</summary>
public sealed record AreaScript(ObjectRow[] Objects, CharacterRow[] Characters)
{
    public static readonly (int Area, int PositionId) OrlasHouse = (1, 1), Volcano = (15, 11), SneezingHorse = (19, 4);

    static readonly (string Sound, string Things)[] RepeatingSounds =
    [
        ("SFX_Story_Water", "fountain canoe swan dolphin lotus sailboat spouting-whale ferry ship bathtub fish"),
        ("SFX_Story_Fire", "fire candle diya-lamp cooking jack-o-lantern"),
        ("SFX_Story_Bees", "honeybee honey-pot"),
        ("SFX_Story_Birds", "bird dove parrot front-facing-baby-chick peacock cherry-blossom"),
        ("SFX_Story_Owl", "owl"),
        ("SFX_Story_Chimes", "bell tanabata-tree crystal-ball gem-stone snowflake mantelpiece-clock"),
        ("SFX_Story_Bubbles", "pot-of-food teapot alembic steaming-bowl coral oyster octopus"),
        ("SFX_Story_MusicBox", "carousel-horse ferris-wheel nesting-dolls mirror-ball"),
    ];

    public static AreaScript Of(int areaId)
    {
        var written = Stage.Current.Single<Dictionary<int, AreaScript>>();
        return written.TryGetValue(areaId, out var script) ? script : written[areaId] = Write(areaId);
    }

    static AreaScript Write(int areaId)
    {
        var plan = AreaPlan.Of(areaId);
        string[] things = [.. GameManager.DataTable.Get<DTDecorateItem>().GetDecorateItems(areaId).Select(item => item.UnlockIcon)];
        var speakers = GameManager.DataTable.Get<DTIdleDialogue>().IdleDialogueData
            .Where(row => row.Chapter == areaId).DistinctBy(row => row.Role);
        return new(
            [.. plan.Pieces.Where(piece => piece.PositionId > 0).OrderBy(piece => piece.PositionId).Select(Row)],
            [.. speakers.Zip(plan.Feet, (row, foot) => new CharacterRow(row.Role, row.Avatar, foot))]);

        ObjectRow Row(AreaPiece piece)
        {
            var thing = things.ElementAtOrDefault(piece.PositionId - 1) ?? "";
            return new(piece, StyleOf((areaId, piece.PositionId), thing, isLast: piece.PositionId == things.Length), SoundOf(thing));
        }
    }

    static DecorationObjectUpgradeEffectType StyleOf((int, int) place, string thing, bool isLast)
    {
        if (place == OrlasHouse || place == Volcano) return DecorationObjectUpgradeEffectType.CustomBehaviour;
        if (place == SneezingHorse) return DecorationObjectUpgradeEffectType.Special_19_4;
        if (isLast) return DecorationObjectUpgradeEffectType.BackgroundStyle_AlphaUp;
        return Creatures.Has(thing)
            ? DecorationObjectUpgradeEffectType.CharacterSkeletonStyle_DisableEnable
            : DecorationObjectUpgradeEffectType.FurnitureStyle_ScaleDownScaleUp;
    }

    static string SoundOf(string thing) => RepeatingSounds.FirstOrDefault(row => row.Things.Split(' ').Contains(thing)).Sound ?? "";
}
