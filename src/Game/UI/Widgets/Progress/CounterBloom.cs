/*
 * Keeps one text for the number and lays short-lived digits over it. OnInit writes at once, while
 * TextNumChange starts the blooms and swaps the text beneath them later. Both set nowNum first,
 * because RefreshOutputText writes from it.
 */
using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>A number whose digits burst into bloom when they change.</summary>
public sealed class CounterBloom : Node
{
    readonly RichText outputText;
    int nowNum;

    public CounterBloom(TextLook look, float fontSize)
    {
        KeepsSides = true;
        outputText = Add(new RichText(look, fontSize, "0") { Wrap = false });
    }

    /// <summary>How large a new digit is at first.</summary>
    public float MaxSize { get; init; } = 2.2f;

    public float PunchTime { get; init; } = 0.2f;

    public void OnInit(int startNum)
    {
        nowNum = startNum;
        RefreshOutputText();
    }

    public void TextNumChange(int targetNum)
    {
        if (targetNum == nowNum) return;
        string before = Write(nowNum), after = Write(targetNum);
        nowNum = targetNum;
        // Only measured, not added: outputText still shows the old number, whose carets could
        // misplace the new digits.
        var line = new RichText(outputText.Look, outputText.FontSize, after) { Wrap = false };
        // Compared by place from the left: 129 to 130 blooms the 3 and the 0, 99 to 100 all three
        // digits.
        for (var i = 0; i < after.Length; i++)
        {
            if (i >= before.Length || after[i] != before[i]) Bloom(after[i..(i + 1)], (line.CaretAt(i) + line.CaretAt(i + 1)) / 2);
        }
        // By default the text changes after 0.1 seconds, under blooms that last 0.2.
        Tween.Delay(PunchTime - 0.1f, RefreshOutputText, outputText);
    }

    void Bloom(string digit, float x)
    {
        var bloom = Add(new RichText(outputText.Look, outputText.FontSize, digit) { X = x, Alpha = 0, Scale = MaxSize });
        bloom.FadeTo(1, PunchTime - 0.05f);
        bloom.ScaleTo(1, PunchTime).OnComplete(bloom.Destroy);
    }

    void RefreshOutputText() => outputText.Text = Write(nowNum);

    static string Write(int num) => num.ToString(CultureInfo.InvariantCulture);
}
