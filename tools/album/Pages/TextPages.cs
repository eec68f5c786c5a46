/*
 * Draws text samples on plain sheets, without the map. ShowLanguages puts a button, a title and a
 * paragraph in each of up to six languages on a page, ShowStyles sets out the presets in a grid,
 * and ShowField shows a text field empty, filled and with a selection. Positions are measured from
 * the middle of a sheet of 1080 by 1920, with y growing upwards.
 */
namespace Velmora.Album.Pages;

/// <summary>A button, a title and a paragraph in every language, all text styles, and a field to type in.</summary>
public sealed class TextPages : AlbumPages
{
    /// <summary>
    /// Bound to the row height of 312 in ShowLanguages: the sixth row starts at 870 - 5 * 312 =
    /// -690 and its paragraph ends at -925, just above the edge at -960. A seventh wouldn't fit.
    /// </summary>
    const int LanguagesOnAPage = 6;

    static readonly SKColor Paper = new(0xFF, 0xF1, 0xD6), Sunk = new(0xEB, 0xC4, 0x8C), Leaf = new(0x43, 0xBC, 0x4C);

    public override IEnumerable<Page> Pages =>
    [
        .. Languages.Supported.Chunk(LanguagesOnAPage)
            .Select((languages, i) => new Page($"text-languages-{i + 1}", driver => ShowLanguages(driver, languages))),
        new("text-styles", ShowStyles),
        new("text-field", ShowField),
    ];

    static void ShowLanguages(StageDriver driver, LanguageFacts[] languages)
    {
        var root = driver.Stage.Root;
        root.Add(new Shape(1080, 1920, Paper));
        for (var i = 0; i < languages.Length; i++)
        {
            var code = languages[i].Code;
            var texts = Texts.Read(driver.Stage.Assets, code);
            // A term without a text in this language is drawn as the term itself, so a gap is
            // visible in the picture.
            RichText Show(string term, TextLook look, float size) => new(look, size, texts.Find(term) ?? term) { FontLanguage = code };

            var y = 870 - i * 312;
            var button = root.Add(new Shape(360, 130, Leaf) { X = -320, Y = y, Radius = 46 });
            var caption = button.Add(Show("Common.Continue", MaterialPresetName.Btn_Green.Look(), 74));
            caption.Size = new(310, 100);
            var title = root.Add(Show("Common.Congratulations!", MaterialPresetName.Title_Purple.Look(), 96));
            (title.Size, title.Position) = (new(600, 120), new(200, y));

            root.Add(new Shape(1000, 150, Sunk) { Y = y - 160, Radius = 20 });
            var paragraph = root.Add(Show("Account.Sign in text", TextLooks.Reading, 42));
            paragraph.Size = new(960, 140);
            paragraph.Y = y - 160;
            paragraph.Reading = true;
            paragraph.Align = TextAlign.Left;
        }
    }

    static void ShowStyles(StageDriver driver)
    {
        var root = driver.Stage.Root;
        root.Add(new Shape(1080, 1920, Sunk));
        foreach (var name in Enum.GetValues<MaterialPresetName>())
        {
            // The cell comes from the enum's number, not from the loop: value 5 is column 1, row
            // 1, at (-133, 786). A gap in the numbers leaves an empty cell.
            var place = new Vector2((int)name % 4 * 265 - 398, 890 - (int)name / 4 * 104);
            root.Add(new RichText(name.Look(), 60, "Level 12") { Position = place });
            root.Add(new RichText(TextLooks.Reading, 22, name.ToString())
            {
                Position = place - new Vector2(0, 52), Size = new(280, 30), Reading = true,
            });
        }
    }

    static void ShowField(StageDriver driver)
    {
        var root = driver.Stage.Root;
        root.Add(new Shape(1080, 1920, Paper));
        TextField Field(float y)
        {
            var field = new TextField(TextLooks.Reading, 56, TextLook.Plain(Sunk)) { Size = new(560, 90), Hint = "Enter your name" };
            root.Add(new Shape(640, 120, SKColors.White) { Y = y, Radius = 30, Stroke = 5, StrokeColor = Sunk, Children = [field] });
            return field;
        }
        Field(400);
        // Puts right-to-left Arabic beside Latin and Chinese letters in one line.
        Field(200).Text = "أنا Anna 小明";
        var selecting = Field(0);
        selecting.Text = "Velmora";
        // Focus precedes the key presses so that they reach this field, where Shift with Left
        // stretches the selection.
        selecting.Focus();
        for (var i = 0; i < 4; i++) driver.Press(Key.Left, shift: true);
    }
}
