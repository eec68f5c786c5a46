using Velmora.Game.Decoration;

namespace Velmora.Game.Frame;

/// <summary>The map's world: the area that the player restores, as far as they have come. Its life arrives with the story.</summary>
public sealed class MapDecorationBGPanel : SceneForm
{
    AreaView? view;
    int shownArea;

    public MapDecorationBGPanel() => UIType = UIFormType.GeneralUI;

    public override bool IsAutoRelease => false;

    /// <summary>The area as it stands now.</summary>
    public static AreaView MakeView() => new(AreaId, TypeOf);

    protected override void OnEnable()
    {
        base.OnEnable();
        if (view != null && shownArea == AreaId)
        {
            view.ShowAll(TypeOf);
            return;
        }
        view?.Destroy();
        view = Add(MakeView());
        shownArea = AreaId;
    }

    static int AreaId => Math.Max(DecorationModel.Instance.GetDecorationOperatingAreaID(), 1);

    static int TypeOf(int positionId) => Math.Clamp(DecorationModel.Instance.GetTargetDecorationType(AreaId, positionId - 1), 0, 1);
}
