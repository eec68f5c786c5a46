namespace Velmora.Game;

/// <summary>A choice from a list that opens, in the game's look. Choices are terms, or words as they are.</summary>
public sealed class CandyDropdown : Dropdown
{
    readonly IReadOnlyList<string> choices;
    readonly ButtonFace face;

    public CandyDropdown(float width, IReadOnlyList<string> choices, int chosen = 0)
    {
        this.choices = choices;
        Size = new(width, 100);
        face = Add(new ButtonFace(width, 100, Skin.Ivory));
        face.Add(new SymbolPicture(Symbol.Next, Skin.Ivory, 44) { Anchor = Anchors.Right, Position = new(-46, face.FaceCenter.Y), Rotation = -90 });
        Chosen = chosen;
    }

    public override int Count => choices.Count;

    protected override void ShowChosen() => face.Text = Chosen < 0 ? "" : choices[Chosen];

    protected override Node MakePanel(Node rows) => new Card(rows.Width + 32, rows.Height + 32) { Children = [rows] };

    protected override Node MakeRow(int index) => new Shape(Width - 32, 84, index == Chosen ? Skin.Green.Top : SKColors.Transparent)
    {
        Radius = 28,
        Children = [new RichTextLocalize(choices[index], TextLooks.Reading, 44) { Stretch = true, Margin = 12 }],
    };
}
