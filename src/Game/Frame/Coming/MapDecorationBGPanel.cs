namespace Velmora.Game;

/// <summary>The map's world: the area that the player restores, as far as they have come. Its life arrives with the story.</summary>
public sealed class MapDecorationBGPanel : SceneForm
{
    AreaView? view;
    int shownArea;

    public MapDecorationBGPanel() => UIType = UIFormType.GeneralUI;

    public override bool IsAutoRelease => false;

    protected override void OnEnable()
    {
        base.OnEnable();
        var area = DecorationModel.Instance;
        var id = Math.Max(area.GetDecorationOperatingAreaID(), 1);
        int TypeOf(int positionId) => Math.Clamp(area.GetTargetDecorationType(id, positionId - 1), 0, 1);
        if (view == null || shownArea != id)
        {
            view?.Destroy();
            view = Add(new AreaView(id, TypeOf));
            shownArea = id;
        }
        else view.ShowAll(TypeOf);
    }
}
