/*
 * Building blocks for the level editor's screens: a cell to press with a picture and a count, a
 * field for a typed number, and a question that covers what lies under it. None of them reads or
 * changes the level. Whoever creates one passes in a callback for the press, the typed number or
 * the confirmation, and sets what is shown through the write-only properties and ShowCount.
 */
using System.Globalization;

namespace Velmora.Game.Puzzle;

/// <summary>Something to draw with, lit while it is chosen, and how many of it lie on the board.</summary>
sealed class PaletteCell : DelayButton
{
    public static readonly SKColor Right = Palette.Hex("7DF08A"), Wrong = Palette.Hex("FF8A8A");

    readonly Shape face;
    readonly Sprite picture;
    readonly RichText? count;

    /// <summary>
    /// With a count the cell is 24 taller than wide and the picture moves up by 12 to leave room
    /// for the number; a width of 82 gives 82 by 106. Without one it is square.
    /// </summary>
    public PaletteCell(string key, float width, Action choose, bool hasCount = true)
    {
        Name = key;
        Clicked = choose;
        DelayTime = 0;
        Size = new(width, hasCount ? width + 24 : width);
        Children =
        [
            face = new Shape(Width, Height) { Radius = 14 },
            picture = new Sprite(key, TileArt.CellWidth, TileArt.CellHeight)
            {
                Scale = (width - 12) / TileArt.CellWidth, Y = hasCount ? 12 : 0,
            },
        ];
        if (hasCount) count = Add(new RichText(TextLook.White, 26) { Y = -Height / 2 + 14, FontLanguage = "en" });
        IsChosen = false;
    }

    public bool IsChosen { set => face.Colors = [value ? DeveloperLook.Lit : DeveloperLook.Key]; }

    /// <summary>A kind that the level doesn't deal is dark.</summary>
    public bool IsDark { set => picture.Tint = value ? new(82, 82, 82) : SKColors.White; }

    /// <summary>
    /// Only for cells made with hasCount, since count is null in the others and this would throw.
    /// Zero shows as blank.
    /// </summary>
    public void ShowCount(int number, bool isRight)
    {
        count!.Text = number == 0 ? "" : number.ToString(CultureInfo.InvariantCulture);
        count.Look = TextLook.Plain(isRight ? Right : Wrong);
    }
}

/// <summary>A number to type. It counts once the typing is over.</summary>
sealed class NumberField : Node
{
    readonly TextField input;

    /// <param name="typed">Null for what isn't a number.</param>
    public NumberField(float width, Action<int?> typed)
    {
        // NumberStyles.None takes bare digits only, so "12" gives 12, while "-3", " 3" or an empty
        // text give null.
        Size = new(width, 72);
        Children =
        [
            new Shape(width, 72, SKColors.White) { Radius = 14 },
            input = new TextField(TextLook.Plain(Palette.Ink), 38)
            {
                Size = new(width - 16, 72), Align = TextAlign.Center, MaxLength = 5,
                Submitted = _ => Stage.Current.Input.Focus = null,
                Left = text => typed(int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : null),
            },
        ];
    }

    public int Number { set => input.Text = value.ToString(CultureInfo.InvariantCulture); }
}

/// <summary>Asks before something is thrown away.</summary>
sealed class EditorQuestion : Node
{
    public EditorQuestion(string text, string yes, Action confirmed)
    {
        (Stretch, TakesTaps) = (true, true);
        Children =
        [
            new Shape { Stretch = true, Colors = [new(0, 0, 0, 150)] },
            new Shape(860, 360, SKColors.White) { Radius = 40 },
            new RichText(TextLook.Plain(SKColors.Black), 46, text) { Y = 70, Size = new(780, 140) },
            new DeveloperButton("Cancel", Destroy) { Position = new(-200, -90), Size = new(340, 100) },
            new DeveloperButton(yes, () =>
            {
                // The question goes first, so it doesn't stay open if confirmed throws.
                Destroy();
                confirmed();
            }) { Position = new(200, -90), Size = new(340, 100) },
        ];
    }
}
