using System.Globalization;
using Velmora.Game.Map;
using Velmora.Game.Puzzle;

namespace Velmora.Game.UI;

/// <summary>
/// Tells a program that plays the real window what a player would see: where a button is, which screen is in front.
/// One line asks, one line answers; places are pixels from the window's middle. It never taps.
/// </summary>
public static class Informant
{
    public static void Serve(TextReader questions, TextWriter answers)
    {
        var stage = Stage.Current;
        new Thread(Listen) { Name = nameof(Informant), IsBackground = true }.Start();

        void Listen()
        {
            while (questions.ReadLine()?.Split(' ') is { } question) stage.Post(() => answers.WriteLine(Answer(question)));
        }
    }

    static string Answer(string[] question) => question switch
    {
        ["screen"] => Screen(),
        ["where", var name] => PlaceOf(Visible<Node>().FirstOrDefault(node => node.Name == name && TakesTap(node))),
        ["way"] => PlaceOf(WayOn()),
        ["tile"] => PlaceOf(NextTile()),
        ["entrances"] => string.Join(' ', MapTopPanelManager.Current?.Entrances.Where(TakesTap).Select(entrance => entrance.Name) ?? []),
        ["owns"] => Owned(),
        ["drawn"] => (Stage.Current.Desktop as GameWindow)?.DrawsWith ?? "",
        ["prepare", var level] => Prepare(int.Parse(level, CultureInfo.InvariantCulture)),
        _ => "?",
    };

    /// <summary>"map" where the map is the player's, "busy" between screens, else the form in front.</summary>
    static string Screen()
    {
        if (GameManager.UI.GetUIForm<TopSureQuitPanel>() is { ActiveInTree: true } question) return question.Name; // over all else
        if (RewardManager.Instance.IsShowing) return "rewards";
        var front = ((UIFormType[])[UIFormType.GuideUI, UIFormType.PopupUI, UIFormType.CenterUI])
            .Select(group => GameManager.UI.GetUIGroup(group)?.CurrentUIForm)
            .FirstOrDefault(form => form is { ActiveInTree: true });
        if (front is not MapTopPanelManager hud) return front?.Name ?? "busy";
        var isQuiet = GameManager.Procedure is { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.None };
        return isQuiet && hud.Interactable && !GameManager.UI.IsAsyncLoading ? "map" : "busy";
    }

    /// <summary>Where a hand points, else the largest button, else the middle of the screen.</summary>
    static Node WayOn() =>
        (Node?)Visible<GuideHand>().FirstOrDefault()
        ?? Visible<DelayButton>().Where(TakesTap).MaxBy(button => button.Width * button.Height)
        ?? Stage.Current.Root;

    static Node? NextTile()
    {
        if (GameManager.UI.GetUIForm<DavoZuzadPanel>() is not { ActiveInTree: true, PanelData: not null } level) return null;
        return new AttentivePlayer(new Rng(1)).Choose(level.Play) is { } tile ? level.ViewOf(tile) : null;
    }

    static string Owned()
    {
        var (player, restored) = (GameManager.PlayerData, DecorationModel.Instance.Data.decorateIDTypeDic.Count(entry => entry.Value > 0));
        var (coins, stars) = (player.GetItemNum(TotalItemData.Coin), player.GetItemNum(TotalItemData.Star));
        return $"level={player.NowLevel} restored={restored} coins={coins} stars={stars}";
    }

    /// <summary>For the next start.</summary>
    static string Prepare(int level)
    {
        GameManager.PlayerData.NowLevel = level;
        return "done";
    }

    static IEnumerable<T> Visible<T>() where T : Node =>
        Stage.Current.Root.Descendants().OfType<T>().Where(node => node is { ActiveInTree: true, Alpha: > 0 });

    /// <summary>What slides out of the window could still be hit there, but by no finger.</summary>
    static bool TakesTap(Node node)
    {
        if (node is not { ActiveInTree: true, Interactable: true }) return false;
        var (place, edge) = (node.ToCanvas(node.BoxCenter), Stage.Current.VisibleSize / 2);
        return Math.Abs(place.X) < edge.X && Math.Abs(place.Y) < edge.Y && Stage.Current.Input.HitTest(place)?.IsBelow(node) == true;
    }

    static string PlaceOf(Node? node)
    {
        if (node == null) return "";
        var stage = Stage.Current;
        var place = node is GuideHand ? node.CanvasPosition : node.ToCanvas(node.BoxCenter);
        var pixel = new Vector2(place.X, -place.Y) * stage.Density;
        return $"{(int)pixel.X} {(int)pixel.Y}";
    }
}
