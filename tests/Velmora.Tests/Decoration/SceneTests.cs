/*
 * Checks how the story's areas are laid out and how people, dialogues and buttons behave in them.
 * The layout tests work out boxes or draw pixels from the game's tables, turn each fault into a
 * line of text and hand the lines to Expect.Nothing. The other tests play: they bring the game
 * into a state, tap or open a screen, advance the driver's clock and look at the result.
 * WaitingTogether serves two of the layout tests by telling which price buttons can be on screen
 * at once. The base class has started the game before a test begins, so its tables can be read
 * straight away.
 */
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
            var objects = Enumerable.Range(1, table.GetDecorateItems(area).Count);
            // Position ids must run 1, 2, 3 and so on in the script's order, because the arrays
            // below are indexed from 0 and the messages name object i + 1.
            if (script.Characters.Length != 2 || !objects.SequenceEqual(script.Objects.Select(row => row.Piece.PositionId)))
                yield return $"{area}: not complete";
            SKRect[] people = [.. script.Characters.Select(row => ScenePlaces.CharacterBox(row.Foot))];
            SKRect[] buttons = [.. script.Objects.Select(row => ScenePlaces.Box(row.Piece.Button, ScenePlaces.ButtonSize))];
            SKRect[] things = [.. script.Objects.Select(row => ScenePlaces.Box(row.Piece.Position, row.Piece.Size))];
            if (people[0].IntersectsWith(people[1])) yield return $"{area}: the people meet";
            // Each set of places is unrolled into its members: [0, 2] gives button 0 with [0, 2]
            // and button 2 with [0, 2]. A button is thus compared just with those that can wait
            // beside it, and two that never wait together may share a spot.
            foreach (var (i, places) in WaitingTogether(area).SelectMany(places => places.Select(i => (i, places))))
            {
                if (people.Concat(places.Where(other => other != i).Select(other => buttons[other])).Any(buttons[i].IntersectsWith))
                    yield return $"{area}: button {i + 1} hides something";
                // A button may touch another waiting object, but not cover more than 40% of its
                // box. Its own object is left out, since the button belongs there.
                foreach (var other in places.Where(other => other != i && Share(buttons[i], things[other]) > 0.4f))
                    yield return $"{area}: button {i + 1} lies on {other + 1}, which waits too";
            }
        }
    }

    /// <summary>How much of the second the first hides.</summary>
    static float Share(SKRect one, SKRect other) => ScenePlaces.Overlap(one, other) / (other.Width * other.Height);

    /// <summary>
    /// Pieces are taken as listed from back to front, so whatever follows a piece can cover it.
    /// Boxes sort out the candidates cheaply: pictures are loaded and counted only if a nearer box
    /// covers over 20% of the object. Pieces with position id 0 are not judged themselves but still
    /// count as covering others.
    /// </summary>
    [Fact]
    public void NoObjectIsHiddenBehindWhatStandsBeforeIt() => Expect.Nothing(
        from area in Enumerable.Range(1, StoryProgress.LastArea)
        let pieces = AreaPlan.Of(area).Pieces
        from piece in pieces.Index()
        where piece.Item.PositionId > 0
        let box = ScenePlaces.Box(piece.Item.Position, piece.Item.Size)
        let nearer = pieces.Skip(piece.Index + 1).Where(other => Share(ScenePlaces.Box(other.Position, other.Size), box) > 0.2f).ToArray()
        where nearer.Length > 0
        from isRestored in new[] { false, true }
        let hidden = HiddenShare(piece.Item, nearer, isRestored)
        where hidden > 0.4f
        select $"{area}: {hidden:P0} of object {piece.Item.PositionId} are hidden{(isRestored ? "" : " while it waits")}");

    /// <summary>By what one sees: most of many a box is air.</summary>
    static float HiddenShare(AreaPiece piece, AreaPiece[] nearer, bool isRestored)
    {
        // A quarter of the size leaves a sixteenth of the pixels to count and hardly changes a
        // share. Alpha is enough, as colours play no part.
        const float scale = 0.25f;
        using var pixels = new SKBitmap(new SKImageInfo((int)(piece.Size.X * scale), (int)(piece.Size.Y * scale), SKColorType.Alpha8));
        using var canvas = new SKCanvas(pixels);
        canvas.Scale(scale);
        // Moves the piece to the middle of the bitmap; Y grows upwards in the game and downwards
        // on the canvas. A piece of 400 x 200 at (100, 50) has its centre drawn at (100, -50);
        // adding (100, 150) gives (200, 100), which the scale turns into (50, 25) on a bitmap of
        // 100 x 50.
        canvas.Translate(piece.Size.X / 2 - piece.Position.X, piece.Size.Y / 2 + piece.Position.Y);
        Draw(piece, SKBlendMode.SrcOver);
        var whole = Seen();
        // DstOut erases what lies under the opaque parts of the nearer pictures, so a spot covered
        // twice counts once. The piece must be counted before this, or there is nothing to compare
        // with.
        foreach (var other in nearer) Draw(other, SKBlendMode.DstOut);
        // With 1000 pixels before and 550 after, 0.45 is hidden, which the caller reports. A piece
        // that shows nothing counts as not hidden, which also avoids dividing by zero.
        return whole == 0 ? 0 : 1 - Seen() / (float)whole;

        int Seen() => pixels.GetPixelSpan().ToArray().Count(alpha => alpha > 127);

        void Draw(AreaPiece shown, SKBlendMode mode)
        {
            // The covering pieces are drawn in the same state as the piece under test. Moving
            // parts are passed over for the first still one, as their place changes; a piece
            // without a worn picture draws nothing while it waits.
            var picture = isRestored || shown.PositionId == 0 ? shown.Restored.First(part => part.Motion == null) : shown.Worn;
            if (picture == null) return;
            using var image = SKImage.FromEncodedData(Path.Combine(Assets.FindContent(), "pictures", "Places", picture.Key + ".webp"));
            using var paint = new SKPaint { BlendMode = mode };
            // Positions are centres with Y upwards, while the canvas wants the top left corner:
            // (100, 50) with a size of 40 x 20 becomes (80, -60).
            var corner = new SKPoint(picture.Position.X - picture.Size.X / 2, -picture.Position.Y - picture.Size.Y / 2);
            canvas.DrawImage(image, SKRect.Create(corner, new(picture.Size.X, picture.Size.Y)), new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
    }

    [Fact]
    public void TheLastThingRestoredAdornsTheLandWhicheverItIs()
    {
        const int last = 3;
        // The state comes from the function given here and not from the player's progress: all
        // objects are restored but the one at index 3. As index 3 is not the highest, a rule that
        // waits for the final object in the list would fail.
        var area = Driver.Stage.Root.Add(new DecorationArea(1, position => position == last ? 0 : 1));
        var festive = area.Find("Festive")!;
        Assert.False(festive.Active);
        area.Objects[last].ShowUpgradeAnim(() => { });
        Driver.Advance(0.2f);
        Assert.True(festive.Active);
    }

    [Fact]
    public void WhatLivesInAPlaceStandsStillWhileSomethingLiesOverIt()
    {
        StoryShortcut.JumpTo(1, restored: 8);
        Driver.Advance(1);
        Assert.True(Lives());
        var popup = Open<EarnMoreStarPanel>(1);
        Assert.False(Lives());
        GameManager.UI.HideUIForm(popup.UIFormName);
        Driver.Advance(1);
        Assert.True(Lives());

        // Advances the clock by 0.2 seconds, so each call moves the game on. One changed part is
        // enough for true, and a scene without moving parts gives false; the first assertion
        // therefore also proves that there is something to stop.
        bool Lives()
        {
            var before = Poses();
            Driver.Advance(0.2f);
            return !before.SequenceEqual(Poses());
        }

        (Vector2, float, Vector2, float)[] Poses() =>
            [.. Scene.Descendants().OfType<MovingPart>().Select(part => (part.Position, part.Rotation, part.ScaleXY, part.Alpha))];
    }

    [Fact]
    public void NobodyTalksToSomebodyWhoseRibbonHasTheSameColour()
    {
        // One group is one dialogue, with the name of the speaker of each line.
        var dialogues = GameManager.DataTable.Get<DTHelp>().HelpDatas.GroupBy(line => (line.Chapter, line.BuildSchedule), line => line.Name);
        // Speakers are made distinct before their skins are looked up, so two equal skins mean two
        // different people: three speakers with two distinct skins give 2 < 3 and are reported.
        // Grey is refused for anybody, even without a clash.
        Expect.Nothing(
            from speakers in dialogues
            let skins = speakers.Distinct().Select(StoryPanel.SkinOf).ToList()
            where skins.Contains(Skin.Grey) || skins.Distinct().Count() < skins.Count
            select $"{speakers.Key}: {string.Join(", ", speakers.Distinct())}");
    }

    /// <summary>Everybody's longest in a language of long words by default; all, in all languages, with VELMORA_LONG set.</summary>
    [Fact]
    public void NoRemarkCoversAnybodyOrAnyButton()
    {
        var isLong = Environment.GetEnvironmentVariable("VELMORA_LONG") != null;
        // Remarks come from two tables, the idle talk and the lines said about objects, and are
        // filed under chapter and role. A lookup answers an unknown key with an empty sequence, so
        // somebody without remarks passes.
        var remarks = GameManager.DataTable.Get<DTIdleDialogue>().IdleDialogueData.Select(row => (row.Chapter, row.Role, row.Dialogue))
            .Concat(GameManager.DataTable.Get<DTDecorateItem>().decorateItem
                .Select(row => (Chapter: row.Belong, Role: row.PlayDialogueCharacterIndex, Dialogue: row.PlayDialogueTerm)))
            .Where(remark => remark.Dialogue != "")
            .ToLookup(remark => (remark.Chapter, remark.Role), remark => remark.Dialogue);
        var onMap = Driver.Stage.Root.Add(new DecorationBGDialogBubble(ScenePlaces.MapRoom));
        var atWork = Driver.Stage.Root.Add(new DecorationBGDialogBubble(ScenePlaces.DecoratingRoom));
        var scripts = Enumerable.Range(1, StoryProgress.LastArea).ToDictionary(area => area, AreaScript.Of);
        // Worked out once for each area, as it runs through all combinations of restored objects
        // and does not depend on the language.
        var waiting = scripts.Keys.ToDictionary(area => area, WaitingTogether);
        Expect.Nothing(Languages.Supported.Where(language => isLong || language.Code == "de").SelectMany(language =>
        {
            // The inner query runs lazily, but SelectMany finishes it before it asks for the next
            // language, so the bubbles are measured while this language is set. Running languages
            // in parallel or collecting the queries first would break that.
            GameManager.Localization.Language = language.Language;
            Driver.Advance(1);
            var texts = Texts.Read(Driver.Stage.Assets, language.Code);
            return
                from area in scripts.Keys
                from speaker in scripts[area].Characters
                from term in remarks[(area, speaker.Role)].OrderByDescending(term => texts.Find(term)!.Length).Take(isLong ? 100 : 1)
                where !FindsRoom(scripts[area], speaker, term, waiting[area])
                select $"{language.Code}: {term} covers something";
        }));

        // On the map the bubble has to spare just the other person; on the decorating screen it
        // must also find a place for each set of buttons that can wait together.
        bool FindsRoom(AreaScript script, CharacterRow speaker, string term, List<int[]> waitingTogether)
        {
            var mouth = ScenePlaces.CharacterBox(speaker.Foot);
            // Single throws unless exactly one other person is in the script.
            var other = ScenePlaces.CharacterBox(script.Characters.Single(one => one != speaker).Foot);
            SKRect[] buttons = [.. script.Objects.Select(row => ScenePlaces.Box(row.Piece.Button, ScenePlaces.ButtonSize))];
            return IsClear(onMap, [other]) && waitingTogether.All(places => IsClear(atWork, [other, .. places.Select(i => buttons[i])]));

            bool IsClear(DecorationBGDialogBubble bubble, SKRect[] keepFree)
            {
                // The bubble is told what to keep free and chooses its place; its box is then
                // checked against the same list and the speaker.
                bubble.ShowTalk(term, mouth, keepFree);
                return !keepFree.Append(mouth).Any(bubble.Box.IntersectsWith) && !IsCrossed(bubble);
            }

            // by the tail, on its way to the speaker
            bool IsCrossed(DecorationBGDialogBubble bubble)
            {
                var (tip, box, face) = (bubble.CanvasPosition, bubble.Box, other.Inset(30));
                // The point of the box nearest to the tip, where the tail starts. With the tip at
                // (50, 0) and a box from (100, 40) to (300, 120) it is (100, 40).
                Vector2 root = new(Math.Clamp(tip.X, box.Left, box.Right), Math.Clamp(tip.Y, box.Top, box.Bottom));
                // Twenty spots from the tip, at 0, 0.05 and on to 0.95 of the way. The root itself
                // is left out, as it belongs to the box, which has been checked before.
                return Enumerable.Range(0, 20).Select(step => Vector2.Lerp(tip, root, step / 20f)).Any(spot => face.Contains(spot.X, spot.Y));
            }
        }
    }

    [Fact]
    public void SomebodySpeaksAfterAQuietMinuteAndATouchStartsItAnew()
    {
        var bubble = GameManager.UI.GetUIForm<MapDecorationBGPanel>()!.Find<DecorationBGDialogBubble>()!;
        Driver.Advance(30);
        // Without this touch the 30 seconds before and the 59 after would make 89, well past the
        // minute. With it, silence must last through 59 and end by 61.
        Driver.Tap(new Vector2(0, 600));
        Driver.Advance(59);
        Assert.Equal("", bubble.Term);
        Driver.Advance(2);
        Assert.StartsWith("Idle.1_", bubble.Term);
    }

    [Fact]
    public void ATapTooManyOnADialogueMakesNobodySpeak()
    {
        var bubble = GameManager.UI.GetUIForm<MapDecorationBGPanel>()!.Find<DecorationBGDialogBubble>()!;
        Open<StoryPanel>(new StoryMoment(1, 0), seconds: 1.5f);
        var next = Driver.Find("Next_Btn");
        while (next.Active) Tap("Next_Btn", 0.1f);
        // The last line is done but the panel may still be closing, and taps in that time must not
        // reach the people. The same taps after it has gone do make somebody speak, which proves
        // that they hit.
        TapPeople();
        Assert.Equal("", bubble.Term);
        Driver.AdvanceUntil(() => !IsOpen<StoryPanel>());
        Driver.Advance(0.5f);
        TapPeople();
        Assert.StartsWith("Idle.", bubble.Term);

        void TapPeople()
        {
            for (var taps = 0; taps < 4; taps++)
            {
                foreach (var person in Scene.Characters) Driver.Tap(person.ToCanvas(person.BoxCenter));
                Driver.Advance(0.1f);
            }
        }
    }

    [Fact]
    public void ATapMeantForTheCrossSkipsNoDialogueThatHasJustBegun()
    {
        JumpTo(1);
        // The place of the cross is noted while its panel is on top, because the taps go to that
        // spot after the dialogue has opened over it.
        var cross = Open<DecorationOperationPanel>().Find<CloseButton>()!.CanvasPosition;
        Open<StoryPanel>(new StoryMoment(1, 0), seconds: 0.6f);
        for (var taps = 0; taps < 2; taps++)
        {
            Driver.Tap(cross);
            Driver.Advance(1);
        }
        // The first line must still stand: the taps may neither close the dialogue nor move it on.
        Assert.Equal((true, "Story.1_0_1"), (IsOpen<StoryPanel>(), ((RichTextLocalize)Driver.Find("Content_Text")).Term));
        Tap("Skip_Btn", 1.5f);
        Assert.False(IsOpen<StoryPanel>());
    }

    [Fact]
    public void WhoSkipsADialogueBeforeItsSpeakerHasComeSeesNobody()
    {
        JumpTo(1);
        Open<StoryPanel>(new StoryMoment(1, 0), seconds: 0.6f);
        Tap("Skip_Btn", 0.2f);
        // The panel has to be still open, or an invisible speaker would prove nothing.
        Assert.Equal((true, 0), (IsOpen<StoryPanel>(), Driver.Find("Avator_Image").Parent!.Alpha));
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(3, 1)]
    public void AgathaStandsOnHerFarmUntilTheOthersTakeHerToTheSea(int newestArea, int people)
    {
        JumpTo(newestArea);
        // A new scene is built after the jump, so that it picks its people by the progress just
        // set.
        Assert.Equal(people, new DecorationArea(2).Characters.Count);
    }

    [Fact]
    public void NeitherRemarksNorCheersComeTwiceInARow()
    {
        var chatter = new Chatter();
        string[] remarks = [.. Enumerable.Range(0, 20).Select(_ => chatter.NextRemark(1, 2).Dialogue)];
        string[] cheers = [.. Enumerable.Range(0, 80).Select(_ => chatter.NextCheer(new()))];
        // Zipping a list with itself shifted by one gives the neighbours: a, b, c becomes (a, b)
        // and (b, c).
        Assert.All(new[] { remarks, cheers }, said => Assert.DoesNotContain(said.Zip(said.Skip(1)), pair => pair.First == pair.Second));
        Assert.Equal(7, cheers.Distinct().Count());
        Assert.Equal("Idle.0_1", chatter.NextRemark(1, 3).Dialogue);
    }

    [Fact]
    public void OtherNewsDoNotStopTheZoom()
    {
        GameManager.Event.FireNow(null, CommonEventArgs.Create(CommonEventType.DecorationScaleUp));
        Driver.Advance(0.2f);
        // Sent in the middle of the zoom through the same event class, so a listener that does not
        // look at the type would disturb it.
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
        // Typing starts some time after the panel opens, so the second that is measured begins
        // here.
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
        // A dialogue has many lines in the table, so they are reduced to distinct pairs of chapter
        // and schedule before they are compared with the dialogues heard.
        Assert.Equal(lines.DistinctBy(line => (line.Chapter, line.BuildSchedule)).Count(), heard);
        if (last == StoryProgress.LastArea) Assert.InRange(Driver.Find("ComingSoon").CanvasPosition.Y, -400, 400);
    }

    /// <summary>The places of the objects that can have their buttons at the same time, in whatever order the player restores.</summary>
    static List<int[]> WaitingTogether(int area)
    {
        var items = GameManager.DataTable.Get<DTDecorateItem>().GetDecorateItems(area);
        // One bit for each required object: one that needs those at index 0 and 1 gets 1 + 2 = 3.
        // The sum is right as long as no id is repeated and each is found in the same area.
        var needs = items.Select(item => item.Require.Sum(id => 1 << items.FindIndex(other => other.ID == id))).ToArray();
        var places = Enumerable.Range(0, items.Count);
        // The first condition drops states that cannot be reached, where something is restored
        // before what it needs; the second keeps what is free to be restored next. If the third of
        // three needs the other two, state 0 gives [0, 1], state 1 gives [1], state 3 gives [2],
        // and state 4 is dropped. The full state gives an empty set.
        return
        [
            .. from restored in Enumerable.Range(0, 1 << items.Count) // a bit for each object
               where places.All(i => (restored >> i & 1) == 0 || (needs[i] & ~restored) == 0)
               select places.Where(i => (restored >> i & 1) == 0 && (needs[i] & ~restored) == 0).ToArray(),
        ];
    }

    int WakeUp()
    {
        for (var heard = 0; ;)
        {
            Driver.AdvanceUntil(
                () => IsOpen<StoryPanel>() || IsOpen<DecorationAreaCompleteMenu>() || IsReady(), 20, "the next thing to do");
            if (IsOpen<DecorationAreaCompleteMenu>()) return heard;
            // A dialogue counts once however many lines it has: Sign turns 5 into 1 and leaves 0
            // as it is.
            if (IsOpen<StoryPanel>()) heard += Math.Sign(Listen().Count);
            else Tap(Driver.Stage.Random.Pick(PriceButtons));
        }

        static bool IsReady() => GameManager.UI.GetUIForm<DecorationOperationPanel>() is { InAnim: false } && PriceButtons.Length > 0;
    }

    void GoTo(int area)
    {
        // A missing area takes two taps, one to fetch it and one to enter. If it is already there,
        // the first is left out, as it would enter at once.
        if (!GameManager.Download.IsHaveAssetByAreaId(area)) TapIn($"Chapter{area}", "ChapterButton");
        Driver.AdvanceUntil(() => GameManager.Download.IsHaveAssetByAreaId(area));
        Driver.Advance(0.1f);
        TapIn($"Chapter{area}", "ChapterButton");
    }
}
