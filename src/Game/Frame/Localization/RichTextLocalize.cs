using System.Diagnostics;

namespace Velmora.Game.Frame;

/// <summary>A value that a text takes in; values count in the order in which they were named.</summary>
public sealed record ParamValue(string Name, string Value);

/// <summary>A text that shows a term in the player's language and changes with it. What is no term shows as it is.</summary>
[StackTraceHidden]
public class RichTextLocalize : RichText
{
    readonly List<ParamValue> values = [];
    string finalTerm = "";

    public RichTextLocalize() { }

    public RichTextLocalize(string term, MaterialPresetName preset = MaterialPresetName.None, float fontSize = 50)
        : this(term, preset.Look(), fontSize) { }

    public RichTextLocalize(string term, TextLook look, float fontSize = 50)
        : base(look, fontSize) => Term = term;

    public string Term { get => finalTerm; set => SetTerm(value); }

    public IReadOnlyList<ParamValue> Params => values;

    /// <summary>In a text that needs more than one line, each comma ends a line.</summary>
    public bool AutoLineFeed { get; set; }

    /// <summary>An empty term changes nothing.</summary>
    public void SetTerm(string? term)
    {
        if (string.IsNullOrEmpty(term)) return;
        finalTerm = term;
        Localize();
    }

    public void SetParameterValue(string name, string value, bool localize = true)
    {
        var place = values.FindIndex(known => known.Name == name);
        if (place < 0) values.Add(new(name, value));
        else values[place] = new(name, value);
        if (localize) Localize();
    }

    public void SetMaterialPreset(MaterialPresetName preset)
    {
        if (preset != MaterialPresetName.None) Look = preset.Look();
    }

    protected override void OnEnable()
    {
        GameManager.Event.Subscribe(LanguageChangeEventArgs.EventId, OnLanguageChange);
        Localize();
        base.OnEnable();
    }

    protected override void OnDisable() => GameManager.Event.Unsubscribe(LanguageChangeEventArgs.EventId, OnLanguageChange);

    void OnLanguageChange(object? sender, GameEventArgs args) => Localize();

    void Localize()
    {
        if (finalTerm.Length == 0) return;
        Text = GameManager.Localization.GetString(finalTerm, [.. values.Select(value => value.Value)]);
        if (!AutoLineFeed || LineCount < 2) return;
        Text = GameManager.Localization.Language switch
        {
            Language.Arabic => Text,
            Language.ChineseSimplified or Language.ChineseTraditional => Text.Replace("，", "，\n"),
            _ => Text.Replace(",", ",\n"),
        };
    }
}
