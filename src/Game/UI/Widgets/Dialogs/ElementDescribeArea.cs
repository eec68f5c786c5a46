namespace Velmora.Game.UI;

/// <summary>Something on a board, or a help there: its picture, the terms of its name and description, and the level it comes at.</summary>
public sealed record DescribedElement(string Picture, string Title, string Text, int UnlockLevel);

/// <summary>A card that describes one element, or says which level brings it.</summary>
public sealed class ElementDescribeArea : Node
{
    readonly DescribedElement element;
    readonly Card card;
    readonly Sprite picture, padlock;
    readonly RichTextLocalize text;

    public ElementDescribeArea(DescribedElement element)
    {
        this.element = element;
        Size = new(860, 220);
        picture = new Sprite(element.Picture) { X = -310 };
        picture.Size *= 190 / MathF.Max(picture.Width, picture.Height);
        Children =
        [
            card = new Card(860, 220)
            {
                Children =
                [
                    picture,
                    padlock = new Sprite("Sign[Lock]", 76, 76) { Position = new(-250, -60) },
                    new RichTextLocalize(element.Title, Skin.Violet.Text, 56) { Position = new(110, 60), Size = new(560, 70) },
                    text = new RichTextLocalize("", TextLooks.Reading, 38)
                    {
                        Position = new(110, -36), Size = new(580, 108), Reading = true,
                    },
                ],
            },
        ];
    }

    public void Refresh(int level)
    {
        var isLocked = level < element.UnlockLevel;
        padlock.Active = isLocked;
        picture.Gray = isLocked ? 0.8f : 0;
        card.Skin = isLocked ? Skin.Grey : Skin.Ivory;
        text.SetParameterValue("0", $"{element.UnlockLevel}", localize: false);
        text.Term = isLocked ? "Theme.Unlock at Level {0}" : element.Text;
    }
}
