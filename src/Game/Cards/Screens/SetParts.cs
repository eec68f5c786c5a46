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
    /// <summary>Its dark is a veil that shows in full: what lies behind can still be made out.</summary>
    public CardSetGuideMenu() => (Light.GuideImage.Color, Light.GuideImage.Darkness) = (Palette.Hex("1B0B3C", 199), 1);

    protected override bool HasArrow => true;

    public static void Show(Guide guide) => Show(nameof(CardSetGuideMenu), guide);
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
