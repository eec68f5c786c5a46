/*
 * Checks how text is broken into lines, ordered by direction, given fonts, fitted into a box, read
 * from markup and shown on the stage. Most tests shape a string with FontBook.Current, make a
 * TextLayout from the result and a TextFormat, and look at its lines or glyphs. The StageDriver is
 * created first in these tests, even where nothing else uses it. Lines and glyphs point back into
 * the string by index, which is how the tests compare them with what was typed.
 */
namespace Velmora.Tests;

public class TextTests
{
    /// <summary>
    /// A bar in the expected text marks a line's end. The rows hold rules of each language: French
    /// keeps the exclamation mark with its word, Chinese starts no line with a comma or full stop,
    /// and Polish keeps the single letter z with the word after it. Japanese breaks at zero-width
    /// spaces, and inside a phrase only where the phrase is too long for a line.
    /// </summary>
    [Theory]
    [InlineData("en", "The cat jumps over the old fence.", "The cat jumps|over the old|fence.")]
    [InlineData("en", "One\ntwo three four five six seven", "One|two three four|five six seven")]
    [InlineData("fr", "Bravo mon ami, encore une fois !", "Bravo mon|ami, encore|une fois !")]
    [InlineData("ja", "同じ\u200Bタイルを\u200B三枚\u200Bそろえましょう。バーが\u200Bいっぱいです", "同じ\u200Bタイルを\u200B|三枚\u200B|そろえましょ|う。バーが\u200B|いっぱいです")]
    [InlineData("zh-Hans", "当收集栏满了，关卡就会失败，请注意。", "当收集栏满了，|关卡就会失败，|请注意。")]
    [InlineData("th", "ข้อมูลบัญชีของคุณถูกบันทึกเรียบร้อยแล้ว", "ข้อมูลบัญ|ชีของคุณถูกบัน|ทึกเรียบร้อย|แล้ว")]
    [InlineData("pl", "Zdejmij je z półki", "Zdejmij je|z półki")]
    public void LinesBreakWhereTheLanguageAllows(string language, string text, string expected)
    {
        using var driver = new StageDriver();
        var format = new TextFormat { Language = language, Size = 50, Width = 330, Align = TextAlign.Left };
        var layout = new TextLayout(FontBook.Current.Shape(text, format), format);
        // A space at a break belongs to neither line, but a zero-width space stays at the end of
        // its line.
        Assert.Equal(expected, string.Join('|', layout.Lines.Select(line => text[line.Start..line.End])));
        Assert.True(layout.Width <= 331);
    }

    [Fact]
    public void TwoCentredLinesOfPhrasesPartAtAClause()
    {
        using var driver = new StageDriver();
        // The zero-width space offers a break after seven letters, but the one after the
        // exclamation mark must win, as it ends a clause.
        const string Text = "同着！参加費が\u200B戻ります";
        var format = new TextFormat { Language = "ja", Size = 50, Width = 440 };
        var layout = new TextLayout(FontBook.Current.Shape(Text, format), format);
        Assert.Equal("同着！", Text[..layout.Lines[0].End]);
    }

    [Fact]
    public void ATextIsStillThereAtAnotherSizeWhenItsCopyHasGone()
    {
        using var driver = new StageDriver();
        var text = driver.Stage.Root.Add(new RichText(TextLook.White, 90, "Temple"));
        Assert.True(IsSeen());
        var copy = driver.Stage.Root.Add(text.Clone());
        copy.Y = 400;
        driver.AdvanceFrames(1);
        // Should the copy take anything with it that both use, the text could not be drawn at its
        // new size below.
        copy.Destroy();
        text.Scale = 1.4f;
        Assert.True(IsSeen());

        bool IsSeen()
        {
            using var picture = SKBitmap.FromImage(driver.TakePicture());
            // Any bright pixel counts, so nothing else bright may stand on the stage.
            return picture.Pixels.Any(pixel => pixel.Red > 200);
        }
    }

    /// <summary>Capitals stand for right-to-left letters here, as they are read from the right.</summary>
    [Theory]
    [InlineData("ar", "ABC 125 DE", "ED 125 CBA")]
    [InlineData("ar", "AB Velmora one CD!", "!DC Velmora one BA")]
    [InlineData("ar", "AB (5/10) +20 50%", "50% +20 (5/10) BA")]
    [InlineData("ar", "+20", "+20")]
    [InlineData("en", "go AB CD now", "go DC BA now")]
    public void DirectionsMixAsAReaderExpects(string language, string typed, string expected)
    {
        const string letters = "ابتثج";
        using var driver = new StageDriver();
        // Each capital from A to E becomes one Arabic letter, C the third for example. The length
        // stays the same, so a glyph's index fits the typed string as well.
        var text = string.Concat(typed.Select(c => c is >= 'A' and <= 'E' ? letters[c - 'A'] : c));
        var format = new TextFormat { Language = language };
        var layout = new TextLayout(FontBook.Current.Shape(text, format), format);
        var seen = layout.GlyphsOf(layout.Lines[0]).Select(glyph => typed[glyph.Character]);
        // brackets turn round with the direction; the letters' places are what counts
        Assert.Equal(expected.Replace('(', '|').Replace(')', '|'), string.Concat(seen).Replace('(', '|').Replace(')', '|'));
    }

    [Theory]
    [InlineData("en", "Łucja Ştefan Γιώργος שלום 小明 Đặng Іван สมชาย 민준 ნინო தமிழ் 🦊❤️")]
    [InlineData("ja", "龍馬 Łucja")]
    public void EveryNameHasItsLettersAndOneFontForAWord(string language, string names)
    {
        using var driver = new StageDriver();
        var format = new TextFormat { Language = language };
        var layout = new TextLayout(FontBook.Current.Shape(names, format), format);
        var glyphs = layout.GlyphsOf(layout.Lines[0]).ToArray();
        // Glyph 0 is what a font shows for a character it lacks.
        Assert.All(glyphs, glyph => Assert.NotEqual(0, glyph.Id));
        foreach (var name in names.Split(' '))
        {
            // Finds the first occurrence, so no name in a row may also be part of an earlier one.
            var start = names.IndexOf(name, StringComparison.Ordinal);
            // A whole name must come from one face: Łucja may not take its first letter from one
            // font and the rest from another.
            Assert.Single(glyphs.Where(glyph => glyph.Character >= start && glyph.Character < start + name.Length)
                .Select(glyph => glyph.Face)
                .Distinct());
        }
        Expect.Nothing(driver.Errors);
    }

    [Fact]
    public void LongTextShrinksAndThenWrapsButNeverLeavesItsBox()
    {
        using var driver = new StageDriver();
        TextLayout Set(string text, float height) => new(
            FontBook.Current.Shape(text, new()), new TextFormat { Size = 80, Width = 300, Height = height }, 0.2f);

        Assert.Equal(80, Set("Play", 100).Size);
        Assert.Equal((1, true), (Set("Play again", 100).Lines.Count, Set("Play again", 100).Size < 80));
        // At a height of 100 two words shrink to stay on one line; at 160 three words wrap onto
        // two.
        Assert.Equal(2, Set("Play again tomorrow", 160).Lines.Count);
        foreach (var text in new[] { "Donaudampfschifffahrtsgesellschaft", "one two three four five six seven eight nine ten eleven" })
        {
            var layout = Set(text, 120);
            // The box is 300 by 120 around zero and baselines grow downwards, so the capitals of
            // the first line may reach up to -60 and the last baseline down to 60. One unit of
            // width is left for rounding.
            Assert.True(layout.Width <= 301 && layout.Lines[^1].Baseline <= 60 && layout.Lines[0].Baseline - layout.CapHeight >= -60, text);
        }
    }

    [Fact]
    public void OnlyKnownTagsAreTags()
    {
        var markup = Markup.Read("I <3 <color=#ff0000>you <color=#00FF00>two</color></color> <b>now</b>");
        Assert.Equal("I <3 you two now", markup.Text);
        // The places count in the text without its tags: 2 is the bracket of <3, 5 is the y of
        // you, 9 is the t of two, where the inner colour wins, and 13 is the n of now, where both
        // colours have ended.
        Assert.Equal([null, SKColors.Red, new SKColor(0, 255, 0), null], new[] { 2, 5, 9, 13 }.Select(markup.ColorAt));
    }

    [Fact]
    public void ATextTakesTheSizeItNeedsUnlessItIsGivenOne()
    {
        using var driver = new StageDriver();
        var label = driver.Stage.Root.Add(new RichText(TextLook.White, 50, "Go") { Align = TextAlign.Left });
        var before = label.Width;
        // No frame passes before the size is read, so a new text must be measured at once or when
        // asked.
        label.Text = "Go on and on";
        Assert.True(label.Width > before * 2 && label.Height > 50);
        Assert.Equal(label.Width / 2, label.BoxCenter.X); // starts at its position

        // With a given width only the height follows the text, and it must agree with what
        // HeightAt foretells for that width.
        var paragraph = driver.Stage.Root.Add(new RichText(TextLook.White, 50, "A long story that needs several lines") { Width = 400 });
        Assert.Equal((400f, 3), (paragraph.Width, paragraph.LineCount));
        Assert.Equal(paragraph.HeightAt(400), paragraph.Height);
        Assert.Equal("A long story that needs several lines".Length, paragraph.LetterCount);
    }
}
