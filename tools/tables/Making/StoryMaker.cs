namespace Velmora.Tables;

/// <summary>The story: 47 areas with what is restored in them, the moments between, and what people say in passing.</summary>
static class StoryMaker
{
    /// <summary>So many objects wait side by side, so that the player can choose.</summary>
    const int Choice = 3;

    public static void Make(Maker maker)
    {
        List<IdleDialogueData> remarks = [.. MakeRemarks(maker)];
        var cheers = remarks.Zip(maker.Read("story/idle")).ToLookup(
            row => (row.First.Chapter, row.First.BuildScheduleStart), row => row.Second["follows"] == "" ? row.First : Timeless(row.First));
        List<HelpData> story = [.. maker.Read("story/dialogues").Select(line => MakeLine(maker, line))];
        var costs = maker.Read("areas").ToDictionary(line => line.Number("Area"));

        var (areas, items) = (new DTDecorateArea(), new DTDecorateItem());
        foreach (var line in maker.Read("story/areas"))
        {
            var id = line.Number("area");
            var name = maker.StoryText($"Story.Chapter{id}", line["name"]);
            maker.StoryText(name + ".Des_Before", line["before"]);
            maker.StoryText(name + ".Des_After", line["after"]);
            areas.decorateArea.Add(new() { ID = id, Name = name, RewardString = costs[id]["Reward"] });
            items.decorateItem.AddRange(MakeObjects(maker, line, costs[id]["Costs"].Split(','), story, remarks, cheers));
        }
        object[] tables = [areas, items, new DTHelp { HelpDatas = story }, new DTIdleDialogue { IdleDialogueData = remarks }];
        foreach (var table in tables) maker.Tables.Add(table);

        // what is only told in the dialogue that follows isn't cheered before it: then they say something that always holds
        IdleDialogueData Timeless(IdleDialogueData remark) => remarks.Last(other =>
            (other.Chapter, other.Role, other.BuildScheduleStart) == (remark.Chapter, remark.Role, 0)
            && other.BuildScheduleEnd >= remark.BuildScheduleStart);
    }

    static HelpData MakeLine(Maker maker, Sheet.Line line)
    {
        var (area, step, order) = (line.Number("area"), line.Number("step"), line.Number("order"));
        var term = $"{area}_{step}_{order}";
        maker.StoryText("Story." + term, line["text"]);
        maker.StoryText("Story." + line["speaker"], line["speaker"]);
        return new()
        {
            ID = area * 10_000 + step * 100 + order,
            Avatar = maker.Person(line["speaker"] + FaceOf(maker, line["speaker"], line["mood"])),
            Name = line["speaker"],
            Dialogue = term,
            Chapter = area,
            BuildSchedule = step,
        };
    }

    /// <summary>Mostly it is their own. Whoever laughs there has a quiet one.</summary>
    static string FaceOf(Maker maker, string speaker, string mood) => mood switch
    {
        "worried" => "Worried",
        "surprised" => "Surprised",
        "grumpy" => "Grumpy",
        "tender" => "Tender",
        "calm" or "curious" when maker.HasPerson(speaker + "Calm") => "Calm",
        _ => "",
    };

    /// <summary>In each area the characters are numbered as they first speak.</summary>
    static IEnumerable<IdleDialogueData> MakeRemarks(Maker maker) =>
        from area in maker.Read("story/idle").GroupBy(line => line.Number("area"))
        let people = area.Select(line => line["speaker"]).Distinct().ToList()
        from remark in area.Select((line, i) => (Line: line, Number: i + 1))
        select new IdleDialogueData
        {
            ID = area.Key * 100 + remark.Number,
            Role = people.IndexOf(remark.Line["speaker"]) + 1,
            Avatar = maker.Person(remark.Line["speaker"]),
            Dialogue = maker.StoryText($"Idle.{area.Key}_{remark.Number}", remark.Line["text"]),
            Chapter = area.Key,
            BuildScheduleStart = remark.Line.Number("from"),
            BuildScheduleEnd = remark.Line.Number("to"),
        };

    static IEnumerable<DecorateItem> MakeObjects(
        Maker maker, Sheet.Line area, string[] costs, List<HelpData> story, List<IdleDialogueData> remarks,
        ILookup<(int Chapter, int Restored), IdleDialogueData> cheers)
    {
        var id = area.Number("area");
        var objects = area["objects"].Split(" | ");
        var requirements = Requirements(objects.Length,
            moments: [.. story.Where(line => line.Chapter == id).Select(line => line.BuildSchedule)],
            mentioned: [.. remarks.Where(remark => remark.Chapter == id).Select(remark => remark.BuildScheduleStart)]);
        for (var place = 1; place <= objects.Length; place++)
        {
            if (objects[place - 1].Split('=') is not [var thing, var name])
                throw new FormatException($"{area.Place}: \"{objects[place - 1]}\" is not thing=Name");
            var cheer = cheers[(id, place)].FirstOrDefault();
            yield return new()
            {
                ID = ObjectID(id, place),
                Name = maker.StoryText($"Story.Object{ObjectID(id, place)}", name),
                Belong = id,
                RequireString = string.Join(',', requirements[place].Select(before => ObjectID(id, before))),
                Cost = int.Parse(costs[place - 1]),
                UnlockIcon = thing,
                PlayDialogueCharacterIndex = cheer?.Role ?? 0,
                PlayDialogueTerm = cheer?.Dialogue ?? "",
            };
        }
    }

    static int ObjectID(int area, int place) => area * 100 + place;

    /// <summary>
    /// The objects that must stand before each one. The player may choose, but at a moment of the story everything up to it
    /// stands, and what a remark mentions stands before the remark is made.
    /// </summary>
    static List<int>[] Requirements(int count, HashSet<int> moments, HashSet<int> mentioned)
    {
        var needed = new HashSet<int>[count + 1];
        var result = new List<int>[count + 1];
        for (var place = 1; place <= count; place++)
        {
            var lastMoment = moments.Where(moment => moment < place).DefaultIfEmpty(0).Max();
            List<int> direct =
            [
                .. Enumerable.Range(1, place - 1)
                    .Where(before => before <= lastMoment || before <= place - Choice || mentioned.Contains(before)),
            ];
            needed[place] = [.. direct];
            // what another requirement needs anyway isn't named again
            result[place] = direct.FindAll(before => !direct.Exists(other => other > before && needed[other].Contains(before)));
        }
        return result;
    }
}
