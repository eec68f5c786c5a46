using Velmora.Game.Activities;

namespace Velmora.Game.Merge;

/// <summary>How a theme looks and sounds, and the names of its forms and pictures.</summary>
/// <param name="Velvet">Frames and ribbons.</param>
/// <param name="Confetti">What flies when something new is made.</param>
public sealed record MergeLook(MergeTheme Theme, Velvet Velvet, SKColor[] Confetti)
{
    public string Music { get; init; } = "SFX_Merge_Bgm";

    public ParticleShape ConfettiShape { get; init; } = ParticleShape.Leaf;

    /// <summary>Of the tag that hangs from a level's menu.</summary>
    public Skin TagPaper { get; init; } = Skin.Yellow;

    /// <summary>Of the button on the map, where the ribbon's would look like a neighbour's.</summary>
    public Skin ButtonSkin { get => field ?? Skin; init; }

    /// <summary>From one square to the next.</summary>
    public float Cell { get; init; } = Prop.Side;

    /// <summary>What a player who watched an advert for boxes gets.</summary>
    public int AdvertBoxes { get; init; } = 3;

    /// <summary>A picture of which a few flutter out of every packing box that opens.</summary>
    public string? OutOfBoxes { get; init; }

    /// <summary>What drifts behind the board.</summary>
    internal SceneAir Air { get; init; }

    /// <summary>The route that the boxes feed: its pictures are "Main_1", "Main_2" and so on.</summary>
    public string FirstRoute { get; init; } = "Main";

    /// <summary>What it is all for, where that isn't the final chest.</summary>
    public Func<MergeLook, PicturedRule>? LastRule { get; init; }

    public FirstLesson Lesson { get; init; } = new("Merge.Guide2_ST", Row: 3, Col: 1);

    /// <summary>The shared terms for which the theme has words of its own, under <see cref="NameOf"/>.</summary>
    public string[] OwnTerms { get; init; } = [];

    public Skin Skin => Velvet.Ribbon;

    public string Title => $"Merge.Title_{Theme}";

    public string NameOnMap => $"Merge.OnMap_{Theme}";

    /// <summary>The place, as large as the window.</summary>
    public string Scene => $"MergeScene_{Theme}";

    /// <summary>The head of the popups, 800 by 380.</summary>
    public string Banner => Picture("Banner");

    /// <summary>The squares with their frame.</summary>
    public string Cloth => Picture("Cloth");

    /// <summary>What the progress strip fills with, along <see cref="ProgressBoard.PlaceOf"/>.</summary>
    public string Strip => Picture("Strip");

    /// <summary>What the strip's left end stands on.</summary>
    public string StripFoot => Picture("StripFoot");

    /// <summary>On the button on the map.</summary>
    public string Emblem => Picture("Emblem");

    public string BoxName => NameOf(nameof(TotalItemType.MergeEnergyBox));

    public string Box => EngineUtility.GetSpriteKey(BoxName);

    public string BoardName => NameOf(nameof(MergeMainMenu));

    public MergeMainMenuBase? OpenBoard => GameManager.UI.GetUIForm(BoardName) as MergeMainMenuBase;

    public string NameOf(string name) => $"{name}_{Theme}";

    public string Term(string shared) => OwnTerms.Contains(shared) ? NameOf(shared) : shared;

    public string Picture(string name) => EngineUtility.GetSpriteKey(name, NameOf("MergePropAtlas"));

    /// <summary>Opens one of the shared forms in this theme, unless it is open.</summary>
    public void Show(string form, object? userData = null)
    {
        if (!GameManager.UI.HasUIForm(NameOf(form))) GameManager.UI.ShowUIForm(NameOf(form), userData: userData);
    }
}

/// <summary>The first drag on a small board: from this square onto its right neighbour. The web lies one square further.</summary>
public sealed record FirstLesson(string Term, int Row, int Col);
