using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>Where a player goes from the map: everywhere once a day, again when it calls, and else into the next level.</summary>
sealed class Errands(Habits habits, Rng random)
{
    readonly Dictionary<Node, int> visitedAtLevel = [];

    /// <summary>Null: nothing is left to do but to play.</summary>
    public Node? Next(MapTopPanelManager map)
    {
        if (habits.WinsBetweenVisits is not { } pause) return null;
        var level = GameManager.PlayerData.NowLevel;
        var due = Sight.Pressables().Where(button => button.IsBelow(map) && button.Name != "LevelButton" && IsDue(button)).ToList();
        if (due.Count == 0) return null;
        var chosen = random.Pick(due);
        visitedAtLevel[chosen] = level;
        return chosen;

        bool IsDue(Node button)
        {
            var entrance = button.SelfAndAncestors().OfType<MapButtonForm>().FirstOrDefault();
            var isStory = button.Name is "Help_Btn" or "NewStory_Btn";
            var isShopping = button.Name == "ChangeBG_Btn" && !habits.IsRash && habits.AffordsLuxury;
            if (entrance != null && habits.IsRash && random.Chance(0.03)) return true; // it may have been offline the last time
            if (visitedAtLevel.TryGetValue(button, out var last))
                return level >= last + pause && (isStory || isShopping || (entrance != null && Sight.Calls(entrance)));
            if (entrance != null || isStory || isShopping || random.Chance(0.3)) return true;
            visitedAtLevel[button] = level; // the settings, the shop and the themes are for some days only
            return false;
        }
    }
}
