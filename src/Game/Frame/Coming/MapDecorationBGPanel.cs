namespace Velmora.Game;

/// <summary>The map's world: the area that the player restores, as far as they have come. Its life arrives with the story.</summary>
public sealed class MapDecorationBGPanel : UIForm
{
    public MapDecorationBGPanel()
    {
        UIType = UIFormType.GeneralUI;
        Children = [new AreaPicture { Size = new(Stage.CanvasWidth, SceneFrame.Height) }];
    }

    public override bool IsAutoRelease => false;

    sealed class AreaPicture : Painted
    {
        protected override void OnEnable() => Repaint();

        protected override void Paint(SKCanvas canvas)
        {
            var area = DecorationModel.Instance;
            var id = Math.Max(area.GetDecorationOperatingAreaID(), 1);
            canvas.Translate(-Stage.CanvasWidth / 2, -Stage.CanvasHeight / 2);
            AreaPlan.Of(id).Draw(canvas, number => number > 0 && area.GetTargetDecorationType(id, number - 1) <= 0);
        }
    }
}
