using Velmora.Game.Activities;

namespace Velmora.Game.League;

/// <summary>What the league's three menus share: the hall, the title and the clock of the player's league and term.</summary>
public abstract class LeagueHall() : ContestMenu(Metal.Current.Hall)
{
    bool isPresented;

    protected Sprite Cup { get; } = new(Metal.Bronze.Cup);
    protected Ribbon Title { get; } = new(660, 130);
    protected ClockBar Clock { get; } = new(58);

    protected static PersonRankModel League => PersonRankModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        isPresented = false;
        var metal = Metal.Current;
        SceneKey = metal.Hall;
        Cup.Key = metal.Cup;
        Title.Skin = metal.Skin;
        Title.Text = metal.Title;
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        if (isPresented || !Active) return;
        isPresented = true;
        Present();
    }

    public override void OnReset()
    {
        Clock.OnReset();
        base.OnReset();
    }

    protected static T Placed<T>(T node, float y, float size = 0) where T : Node
    {
        node.Y = y;
        if (size > 0) node.Size = new(size, size);
        return node;
    }

    /// <summary>Once, as soon as it is in sight: behind another popup nothing moves.</summary>
    protected virtual void Present() { }

    /// <summary>Now, and again when the term ends: with a result, or with the next term for who had no place in this one.</summary>
    protected virtual void ShowTerm()
    {
        PersonRankActivityManager.Current.CheckActivityTime();
        Clock.CountdownOver = ShowTerm;
        if (League.TaskState == PersonRankState.Finished) Clock.SetFinishState();
        else Clock.StartCountdown(League.EndTime);
    }
}
