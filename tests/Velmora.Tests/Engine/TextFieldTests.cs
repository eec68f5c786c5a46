/*
 * Checks a text field through the keys, taps and drags a player would use, sent by the StageDriver
 * to a field on its stage. Typing reaches a field only while it has the focus, which a tap on it
 * gives and a tap elsewhere takes away.
 */
namespace Velmora.Tests;

public class TextFieldTests
{
    [Fact]
    public void APlayerTypesSelectsCopiesAndPastes()
    {
        using var driver = new StageDriver();
        var field = driver.Stage.Root.Add(new TextField(TextLook.White) { Size = new(600, 90), MaxLength = 12 });
        driver.Type("lost"); // nobody listens yet
        driver.Tap(field);
        driver.Type("Anna <b>");
        Assert.Equal("Anna <b>", field.Text);

        driver.Press(Key.Home);
        for (var i = 0; i < 4; i++) driver.Press(Key.Right, shift: true);
        Assert.Equal("Anna", field.SelectedText);
        driver.Press(Key.X, control: true);
        driver.Press(Key.End);
        driver.Press(Key.V, control: true);
        Assert.Equal(" <b>Anna", field.Text);

        driver.Press(Key.Backspace);
        driver.Type("👩‍🚀é\n123456");
        // Seven letters stood there; the astronaut, é and 123 make twelve. The line break is
        // dropped and 456 no longer fits.
        Assert.Equal(" <b>Ann👩‍🚀é123", field.Text); // 12 letters as a reader counts them
        driver.Press(Key.Left);
        driver.Press(Key.Left);
        driver.Press(Key.Left);
        driver.Press(Key.Left);
        // Four steps left pass 3, 2, 1 and é, so this removes the astronaut whole, though it
        // consists of several characters.
        driver.Press(Key.Backspace);
        Assert.Equal(" <b>Anné123", field.Text);
    }

    [Fact]
    public void AFingerPlacesTheCaretAndSelects()
    {
        using var driver = new StageDriver();
        var field = driver.Stage.Root.Add(new TextField(TextLook.White) { Size = new(600, 90), Text = "Velmora" });
        // The field is 600 wide around the middle, so both ends lie just inside its edges.
        driver.Drag(new(-299, 0), new(299, 0));
        Assert.Equal("Velmora", field.SelectedText);
        driver.Tap(new Vector2(-299, 0));
        driver.Type("O ");
        Assert.Equal("O Velmora", field.Text);

        driver.Tap(new Vector2(0, 400)); // elsewhere
        driver.Type("x");
        Assert.Equal((false, "O Velmora"), (field.HasFocus, field.Text));
    }
}
