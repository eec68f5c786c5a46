using Velmora.Game.LevelFlow;

namespace Velmora.Game.Activities;

/// <summary>A popup that fills the window with a place of its own, and stays in sight below other popups.</summary>
public abstract class ContestMenu : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    /// <summary>Long enough for a level to begin, which drops the map's steps.</summary>
    const float LevelStartSeconds = 0.3f;

    readonly Sprite scene;

    protected ContestMenu(string sceneKey) =>
        Children = [new Backdrop(), scene = Scenes.Show(sceneKey), Content = new Node { Stretch = true }];

    /// <summary>What stands in the place.</summary>
    protected Node Content { get; }

    protected string SceneKey { set => scene.Key = value; }
    protected override Node Body => Content;

    public override void OnCover() { }

    public virtual void OnEscapeBtnClicked() => Close();

    protected void Furnish(Node[] things)
    {
        foreach (var thing in things) Content.Add(thing);
    }

    protected virtual void Close() => HideSelf();

    protected CloseButton MakeCloseButton() => new(110) { Name = "Close", Position = new(455, 860), Clicked = Close };

    protected static CandyButton MakeRulesButton(string rules) =>
        new RulesButton(110) { Position = new(-455, 860), Clicked = () => GameManager.UI.ShowUIForm(rules) };

    /// <summary>On to the next level. No other step opens a popup over its menu.</summary>
    protected void LeadToLevel()
    {
        var end = StepAside();
        MapSteps.Show(nameof(LevelPlayMenu), () => GameManager.Task.AddDelayTriggerTask(LevelStartSeconds, end));
    }
}
