using Velmora.Game.Decoration;

namespace Velmora.Tests;

public sealed class SceneTests : StoryGame
{
    [Fact]
    public void InNoAreaDoPeopleAndPriceButtonsHideEachOther()
    {
        var table = GameManager.DataTable.Get<DTDecorateItem>();
        Expect.Nothing(Enumerable.Range(1, StoryProgress.LastArea).SelectMany(Faults));

        IEnumerable<string> Faults(int area)
        {
            var script = AreaScript.Of(area);
            if (script.Characters.Length != 2 || script.Objects.Length != table.GetDecorateItems(area).Count)
                yield return $"{area}: not complete";
            SKRect[] people = [.. script.Characters.Select(row => ScenePlaces.CharacterBox(row.Foot))];
            SKRect[] buttons = [.. script.Objects.Select(row => ScenePlaces.Box(row.UnlockBtnPos, ScenePlaces.ButtonSize))];
            if (people[0].IntersectsWith(people[1])) yield return $"{area}: the people meet";
            for (var i = 0; i < buttons.Length; i++)
            {
                if (people.Concat(buttons.Skip(i + 1).Take(2)).Any(buttons[i].IntersectsWith))
                    yield return $"{area}: button {i + 1} hides something";
            }
        }
    }

    [Fact]
    public void SomebodySpeaksAfterAQuietMinuteAndATouchStartsItAnew()
    {
        var bubble = GameManager.UI.GetUIForm<MapDecorationBGPanel>()!.Find<DecorationBGDialogBubble>()!;
        Driver.Advance(30);
        Driver.Tap(new Vector2(0, 600));
        Driver.Advance(59);
        Assert.Equal("", bubble.Term);
        Driver.Advance(2);
        Assert.StartsWith("Idle.1_", bubble.Term);
    }

    [Fact]
    public void NeitherRemarksNorCheersComeTwiceInARow()
    {
        var chatter = new Chatter();
        string[] remarks = [.. Enumerable.Range(0, 20).Select(_ => chatter.NextRemark(1, 2).Dialogue)];
        string[] cheers = [.. Enumerable.Range(0, 80).Select(_ => chatter.NextCheer(new()))];
        Assert.All(new[] { remarks, cheers }, said => Assert.DoesNotContain(said.Zip(said.Skip(1)), pair => pair.First == pair.Second));
        Assert.Equal(7, cheers.Distinct().Count());
        Assert.Equal("Idle.0_1", chatter.NextRemark(1, 3).Dialogue);
    }

    [Fact]
    public void OtherNewsDoNotStopTheZoom()
    {
        GameManager.Event.FireNow(null, CommonEventArgs.Create(CommonEventType.DecorationScaleUp));
        Driver.Advance(0.2f);
        GameManager.Event.FireNow(null, CommonEventArgs.Create(CommonEventType.Objective));
        Driver.Advance(0.5f);
        Assert.Equal(1.2f, Scene.Parent!.Scale, 3);
    }

    [Theory]
    [InlineData(Language.English, 20)]
    [InlineData(Language.Japanese, 10)]
    public void ALineTypesAtThePaceOfItsLanguageAndNextCompletesItFirst(Language language, float lettersPerSecond)
    {
        GameManager.Localization.Language = language;
        Driver.Advance(1);
        var story = Open<StoryPanel>(new StoryMoment(1, 0), seconds: 0.1f);
        Driver.AdvanceUntil(() => story.IsTyping);
        Driver.Advance(1);
        var text = (RichTextLocalize)Driver.Find("Content_Text");
        Assert.InRange(text.VisibleLetters, lettersPerSecond - 1, lettersPerSecond + 1);
        Tap("Next_Btn");
        Assert.Equal(("Story.1_0_1", text.LetterCount), (text.Term, text.VisibleLetters));
        Tap("Next_Btn");
        Assert.Equal("Story.1_0_2", text.Term);
    }

    /// <summary>The first three areas by default; all of them with VELMORA_LONG set.</summary>
    [Fact]
    public void APlayerWithEnoughStarsHearsEveryDialogue()
    {
        var last = Environment.GetEnvironmentVariable("VELMORA_LONG") == null ? 3 : StoryProgress.LastArea;
        Player.AddItemNum(TotalItemData.Star, 9000);
        var heard = 0;
        Open<DecorationOperationPanel>();
        for (var area = 1; area <= last; area++)
        {
            heard += WakeUp();
            Driver.Advance(0.6f);
            Driver.Tap(new Vector2(0, -700));
            TakeChest();
            var list = Open<DecorationViewPanel>();
            Driver.AdvanceUntil(() => !list.InAnim);
            if (area < last) GoTo(area + 1);
        }
        var lines = GameManager.DataTable.Get<DTHelp>().HelpDatas.Where(line => line.Chapter <= last);
        Assert.Equal(lines.DistinctBy(line => (line.Chapter, line.BuildSchedule)).Count(), heard);
        if (last == StoryProgress.LastArea) Assert.InRange(Driver.Find("ComingSoon").CanvasPosition.Y, -400, 400);
    }

    int WakeUp()
    {
        for (var heard = 0; ;)
        {
            Driver.AdvanceUntil(
                () => IsOpen<StoryPanel>() || IsOpen<DecorationAreaCompleteMenu>() || IsReady(), 20, "the next thing to do");
            if (IsOpen<DecorationAreaCompleteMenu>()) return heard;
            if (IsOpen<StoryPanel>()) heard += Math.Sign(Listen().Count);
            else Tap(Driver.Stage.Random.Pick(PriceButtons));
        }

        static bool IsReady() => GameManager.UI.GetUIForm<DecorationOperationPanel>() is { InAnim: false } && PriceButtons.Length > 0;
    }

    void GoTo(int area)
    {
        if (!GameManager.Download.IsHaveAssetByAreaId(area)) TapIn($"Chapter{area}", "ChapterButton");
        Driver.AdvanceUntil(() => GameManager.Download.IsHaveAssetByAreaId(area));
        Driver.Advance(0.1f);
        TapIn($"Chapter{area}", "ChapterButton");
    }
}
