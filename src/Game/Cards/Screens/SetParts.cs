namespace Velmora.Game.Cards;

/// <summary>A set's cover over the banner with its name.</summary>
sealed class SetEmblem : Node
{
    public SetEmblem(CardAlbum album, int set) => Children =
    [
        new SetCover(album, set) { Y = 30 },
        new ButtonFace(304, 80, album.DyeOf(set)) { Y = -106, Radius = 24 },
        new RichTextLocalize(album.PageOf(set).Name, album.DyeOf(set).Text, 38) { Y = -101, Size = new(274, 58) },
    ];
}

/// <summary>One item of a prize and its amount.</summary>
sealed class CardSetRewardSlot : ItemSlot
{
    public CardSetRewardSlot(ItemData prize, float size) : base(size) => OnInit(prize.type, prize.num);

    public static Row RowOf(IEnumerable<ItemData> prizes, float size) =>
        new() { Spacing = size / 7, Children = [.. prizes.Select(prize => new CardSetRewardSlot(prize, size))] };
}

/// <summary>Leads to the album and to its rules, and waits until the button is pressed.</summary>
public sealed class CardSetGuideMenu : GuideMenu
{
    protected override bool HasArrow => true;

    public static void Show(Guide guide) => Show(nameof(CardSetGuideMenu), guide);

    /// <summary>The album's cloth lies over everything else.</summary>
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Light.GuideImage.Darkness = 1;
        Light.GuideImage.DestroyChildren();
        Light.GuideImage.Add(new ScrapbookCloth(CardAlbum.Current));
        base.OnInit(group, completeAction, userData);
    }
}

static class CardTouches
{
    /// <summary>Swells a little beyond its size, and settles.</summary>
    public static Sequence PopUp(this Node node, float size = 1) =>
        Tween.Sequence(node).Append(node.ScaleTo(1.1f * size, 0.2f)).Append(node.ScaleTo(size, 0.2f));

    public static void ShowNumbers(this RichTextLocalize text, params int[] numbers)
    {
        foreach (var (i, number) in numbers.Index()) text.SetParameterValue($"{i}", $"{number}");
    }

    public static void Show(this SimpleSlider bar, int count, int total) => (bar.TotalNum, bar.CurrentNum) = (total, count);
}
