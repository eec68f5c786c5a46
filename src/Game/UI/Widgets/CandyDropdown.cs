/*
 * Gives the base Dropdown its looks: a button face with the chosen text and an arrow, a card as
 * the panel, and a row for each choice. Count, ShowChosen, MakePanel and MakeRow are what it
 * supplies to the base, and all of them rest on the list given at construction.
 */
namespace Velmora.Game.UI;

/// <summary>A choice from a list that opens, in the game's look. Choices are terms, or words as they are.</summary>
public sealed class CandyDropdown : Dropdown
{
    readonly IReadOnlyList<string> choices;
    readonly RichTextLocalize label;

    public CandyDropdown(float width, IReadOnlyList<string> choices, int chosen = 0)
    {
        const float height = 100, arrowRoom = 90;
        this.choices = choices;
        Size = new(width, height);
        var face = Add(new ButtonFace(width, height, Skin.Ivory));
        // The label leaves the right end to the arrow. At width 400 it is 270 wide around -33, so
        // it ends at 102, and the arrow's middle is at 155.
        label = Add(new RichTextLocalize("", TextLooks.Reading, 46)
        {
            Position = new(-arrowRoom / 2 + 12, face.FaceCenter.Y), Size = new(width - arrowRoom - 40, height * 0.7f),
        });
        Add(new SymbolPicture(Symbol.Next, Skin.Green, 50)
        {
            Position = new((width - arrowRoom) / 2, face.FaceCenter.Y - 2), Rotation = -90,
        });
        // Comes last, because showing the choice needs both the list and the label. It must be an
        // index within the list.
        Chosen = chosen;
    }

    public override int Count => choices.Count;

    protected override void ShowChosen() => label.Term = choices[Chosen];

    protected override Node MakePanel(Node rows) => new Card(rows.Width + 32, rows.Height + 32) { Children = [rows] };

    /// <summary>
    /// The green ground is decided when the row is made, from the choice at that moment.
    /// </summary>
    protected override Node MakeRow(int index) => new Shape(Width - 32, 84, index == Chosen ? Skin.Green.Top : SKColors.Transparent)
    {
        Radius = 28,
        Children = [new RichTextLocalize(choices[index], TextLooks.Reading, 44) { Stretch = true, Margin = 12 }],
    };
}
