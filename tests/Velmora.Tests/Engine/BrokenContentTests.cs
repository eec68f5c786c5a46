/*
 * Runs the stage and a level over a temporary content folder that holds a single spoiled or empty
 * file, written before the driver or game starts and deleted after the using block has disposed of
 * what reads from it.
 */
namespace Velmora.Tests;

public class BrokenContentTests
{
    [Theory]
    [InlineData("fonts/LilitaOne_400Regular.ttf", "LilitaOne_400Regular")]
    [InlineData("pictures/Things/red-heart.webp", "red-heart")]
    public void ABrokenFileIsNamedInOneLineAndTheRestIsDrawn(string file, string name)
    {
        var content = Directory.CreateTempSubdirectory("velmora-content-").FullName;
        new Assets(content).WriteText(file, "broken");
        using (var driver = new StageDriver(new StageOptions { Content = content }))
        {
            // The real content joins as a further folder, so whatever the temporary one lacks is
            // still found.
            driver.Stage.Assets.AddFolder(Assets.FindContent());
            driver.Stage.Root.Add(new Sprite("Things[red-heart]", 100, 100));
            driver.Stage.Root.Add(new RichText(TextLook.White, 50, "Hello"));
            driver.Stage.Root.Add(new GameLogo());
            driver.TakePicture().Dispose();
            // Three nodes are drawn over the broken file, yet exactly one error may be recorded;
            // the line doubles as the assertion's message.
            var line = Assert.Single(driver.Errors);
            Assert.True(line.Contains(name) && !line.Contains('\n'), line);
        }
        Directory.Delete(content, recursive: true);
    }

    [Fact]
    public void WithoutItsObjectsAnAreaLeadsToNoNewStory()
    {
        var content = Directory.CreateTempSubdirectory("velmora-content-").FullName;
        new Assets(content).WriteText("Tables/DTDecorateItem.json", "{}");
        using (var game = new LevelGame(content: content))
        {
            Assert.False(game.Driver.Shows("New story"));
            game.Press("LevelButton");
            game.WaitForLevel();
        }
        Directory.Delete(content, recursive: true);
    }
}
