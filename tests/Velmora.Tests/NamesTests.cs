/*
 * Searches the game's source text for names written as plain strings or type arguments and checks
 * that the picture, sound, text, form, table or motion behind each exists. Every kind pairs a
 * pattern, whose group "name" catches the name, with a test for its existence. The patterns are
 * first proved to match something, then the missing names of all files are gathered and reported
 * together.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Velmora.Tests;

/// <summary>
/// A misspelt name would only show once a player gets there.
/// Names that are put together while the game runs aren't seen here: the log tells of them.
/// </summary>
public class NamesTests
{
    [Fact]
    public void WhatTheCodeNamesExists()
    {
        RuntimeHelpers.RunModuleConstructor(typeof(GameManager).Module.ModuleHandle); // painters are there once the game is loaded
        using var driver = new StageDriver();
        var assets = driver.Stage.Assets;
        var texts = Texts.Read(assets, "en");
        var project = Path.Combine(Assets.FindContent(), "..");
        // Takes what stands before the first dot of each line in the English texts and joins these
        // with bars, for use as alternatives in the text pattern. A string thus counts as a text's
        // name only if it begins with a known subject or is passed to one of the listed methods.
        var subjects = string.Join(
            '|',
            Directory.GetFiles(Path.Combine(project, "tools", "texts", "en"))
                .SelectMany(File.ReadLines)
                .Select(line => line.Split('.')[0])
                .Distinct());
        // Read once and kept, since a motion may be played in one file and defined in another.
        var code = Directory.EnumerateFiles(Path.Combine(project, "src", "Game"), "*.cs", SearchOption.AllDirectories)
            .Select(file => (Name: Path.GetFileName(file), Text: File.ReadAllText(file)))
            .ToArray();

        (string Kind, string Pattern, Func<string, bool> Exists)[] kinds =
        [
            ("picture", """(?<![$@])"(?<name>[A-Za-z]\w*\[[\w-]+\])" """, Pictures.Has),
            ("sound", """Play(Audio|Music|BgMusic|UISound)\("(?<name>\w+)"|(?<![$@])"(?<name>(SFX|FPX|BGM)_\w+)" """,
             name => assets.Has($"sounds/{name}.ogg")),
            ("text",
             $"""(?<![$@])"(?<name>({subjects})\.[^"]+)"|(RichTextLocalize|GetString|SetTerm|ShowWeakHint)\("(?<name>\w+\.[^"]+)" """,
             name => texts.Find(name) != null),
            ("form", """UIForm\("(?<name>\w+)"|(?<![$@=])"(?<name>[A-Z][A-Za-z]+(Panel|Menu))" """, FormCatalog.Instance.Has),
            ("table", @"\bGet<(?<name>DT\w+)>", name => assets.Has($"Tables/{name}.json")),
            ("motion or effect", """\.Play\("(?<name>\w+)" """, name => code.Any(file => file.Text.Contains($"[\"{name}\"] ="))),
        ];
        // a pattern that finds nothing guards nothing
        Assert.All(kinds, kind => Assert.Contains(code, file => Regex.IsMatch(file.Text, kind.Pattern.Trim())));
        // Trim drops the blank that keeps a pattern's last quote apart from the closing quotes of
        // the raw string. Where a pattern has several groups called "name", the value is that of
        // the alternative that matched. Strings with $ or @ before them are passed over by the
        // lookbehind.
        var missing = from kind in kinds
                      from file in code
                      from Match match in Regex.Matches(file.Text, kind.Pattern.Trim())
                      let name = match.Groups["name"].Value
                      where !kind.Exists(name)
                      select $"{file.Name}: no {kind.Kind} is named \"{name}\"";
        Expect.Nothing(missing);
    }
}
