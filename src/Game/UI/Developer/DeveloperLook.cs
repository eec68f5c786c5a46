/*
 * Holds the colours, text style and controls that the developers' pages are built from.
 * DeveloperButton asks its caption and IsLit functions at each update, so whoever changes a state
 * has no button to notify. NumberChooser builds on it: its text field is the only place the
 * current number is kept, and the buttons read and write it through Number. A changed number goes
 * to a dictionary on the stage when the chooser is disabled, and the next chooser with the same
 * key starts from it.
 */
using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>Plain and dense: this window isn't part of the game's world.</summary>
static class DeveloperLook
{
    public static readonly SKColor Paper = Palette.Hex("20122F", 245),
        Line = Palette.Hex("8A6FB5"),
        Key = Palette.Hex("4A3368"),
        Lit = Palette.Hex("2F7A4A");

    public static RichText Text(string text, float size = 30, string color = "FFFFFF") =>
        new(TextLook.Plain(Palette.Hex(color)), size, text) { Reading = true, FontLanguage = "en" };
}

/// <summary>Acts at once; its caption can tell a state, and changes with it.</summary>
sealed class DeveloperButton : DelayButton
{
    readonly Func<string> caption;
    readonly Shape face;
    readonly RichText label;

    public DeveloperButton(Func<string> caption, Action act)
    {
        this.caption = caption;
        (Clicked, DelayTime) = (act, 0);
        Children =
        [
            face = new Shape { Stretch = true, Radius = 14, Colors = [DeveloperLook.Key] },
            label = DeveloperLook.Text(""),
        ];
    }

    /// <summary>
    /// A fixed caption is also the node's name, by which it can be looked up.
    /// </summary>
    public DeveloperButton(string caption, Action act) : this(() => caption, act) => Name = caption;

    /// <summary>Green while this holds.</summary>
    public Func<bool>? IsLit { get; init; }

    protected override void OnUpdate()
    {
        label.Text = caption();
        var color = IsLit?.Invoke() == true ? DeveloperLook.Lit : DeveloperLook.Key;
        // Colors gets a new array only when the state has turned, not at each update.
        if (face.Colors[0] != color) face.Colors = [color];
    }

    protected override void OnResized()
    {
        if (label != null) label.Size = new(Width - 16, Height - 8); // the first size comes before the children
    }
}

/// <summary>A number, typed or stepped, and what is done with it.</summary>
sealed class NumberChooser : Node
{
    readonly TextField input;
    readonly string key;
    readonly int first;

    public NumberChooser(Func<int, string> caption, int start, int smallest, Action<int> act)
    {
        Size = new(990, 84);
        Children =
        [
            new DeveloperButton("<<", () => Number--) { Size = new(130, 84), X = -430 },
            new Shape(230, 84, SKColors.White) { X = -240, Radius = 14 },
            input = new TextField(TextLook.Plain(Palette.Ink), 40)
            {
                X = -240, Size = new(190, 84), Align = TextAlign.Center, MaxLength = 7,
            },
            new DeveloperButton(">>", () => Number++) { Size = new(130, 84), X = -50 },
            new DeveloperButton(() => caption(Number), () => act(Number)) { Size = new(470, 84), X = 260, Name = caption(0) },
        ];
        // Must come before Number is set, as the setter raises the value to it.
        Smallest = smallest;
        // The caption changes with the number, so its form for 0 serves as the key. Choosers with
        // the same caption for 0 share one remembered number, and the caption function must accept
        // 0 even where Smallest is higher.
        key = caption(0);
        Number = Chosen.GetValueOrDefault(key, start);
        // Read back after the limit is applied, so that OnDisable can tell a changed number from
        // one left alone.
        first = Number;
    }

    public int Smallest { get; }

    public int Number
    {
        // Only plain digits count: an empty field, a sign or a space gives Smallest. With a
        // Smallest of 1, "12" gives 12 and "0" gives 1.
        get =>
            int.TryParse(input.Text, NumberStyles.None, CultureInfo.InvariantCulture, out var number)
                ? Math.Max(number, Smallest)
                : Smallest;
        set => input.Text = Math.Max(value, Smallest).ToString(CultureInfo.InvariantCulture);
    }

    static Dictionary<string, int> Chosen => Stage.Current.Single<ChosenNumbers>();

    protected override void OnDisable()
    {
        if (Number != first) Chosen[key] = Number;
    }

    /// <summary>The window is made anew at each opening; what was chosen in it stays.</summary>
    sealed class ChosenNumbers : Dictionary<string, int>;
}
