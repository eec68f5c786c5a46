namespace Velmora.Game.Decoration;

/// <summary>A visit to a finished place: only its name and the way back lie over the scene, whose people still answer a tap.</summary>
public sealed class DecorationViewFinishedAreaPanel : CenterForm, ICustomOnEscapeBtnClicked
{
    readonly Ribbon title;

    public DecorationViewFinishedAreaPanel() => Children =
    [
        title = new Ribbon(640, 128, Skin.Pink) { Anchor = Anchors.Bottom, Y = 160 },
        new CloseButton(112) { Name = "closeBtn", Anchor = Anchors.Top, Position = new(456, -98), Clicked = OnEscapeBtnClicked },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        title.Text = $"Story.Chapter{StoryProgress.OperatingArea}";
        base.OnInit(group, completeAction, userData);
    }

    public void OnEscapeBtnClicked()
    {
        DecorationModel.Instance.ClearTempDecoratingOperatingAreaID();
        HideSelf();
    }
}
