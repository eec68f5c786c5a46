using System.Text.RegularExpressions;

namespace Velmora.Tests;

public class RulesTests
{
    /// <summary>Bots play the rules for months, without a picture: nothing there may wait for a screen, a sound or a movement.</summary>
    [Fact]
    public void RulesKnowNoScreen()
    {
        var game = Path.Combine(Assets.FindContent(), "..", "src", "Game");
        var files = Directory.GetDirectories(game, "Rules", SearchOption.AllDirectories).SelectMany(folder => Directory.GetFiles(folder, "*.cs"));
        Expect.Nothing(
            from file in files
            from line in File.ReadLines(file)
            where Regex.IsMatch(line, @"GameManager\.(UI|Sound)\b|\bShowNeedGetRewards\b|\bTween\.|: (Node|UIForm|CenterForm|PopupMenuForm)\b")
            select $"{Path.GetFileName(file)}: {line.Trim()}");
    }
}
