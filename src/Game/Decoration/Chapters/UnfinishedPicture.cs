namespace Velmora.Game.Decoration;

/// <summary>On a chapter's card: its place as far as it is restored. It is shown small and still, and nobody stands there.</summary>
sealed class UnfinishedPicture : Clip
{
    (int Area, int Restored) shown;

    public UnfinishedPicture() => (Size, Radius) = (AreaPictures.Card, 24);

    /// <summary>Nothing where nothing is restored yet.</summary>
    /// <param name="area">0 for none.</param>
    public void Show(int area)
    {
        var restored = area == 0 ? 0 : DecorationModel.Instance.GetTargetAreaFinishedDecorationCount(area);
        Active = restored > 0;
        if (shown == (area, restored)) return;
        shown = (area, restored);
        DestroyChildren();
        if (Active) Add(Scene(AreaPlan.Of(area), id => DecorationModel.Instance.GetTargetDecorationType(area, id - 1) > 0, area));
    }

    static Node Scene(AreaPlan plan, Predicate<int> isRestored, int area)
    {
        var scale = AreaPictures.Card.X / Stage.CanvasWidth;
        var lights = plan.Pieces.OrderBy(piece => piece.PositionId).Where(IsAwake).Select(piece => piece.Light).OfType<AreaPicture>();
        var things = plan.Pieces.SelectMany(piece => IsAwake(piece) ? piece.Restored : piece.Worn is { } worn ? [worn] : []);
        return new()
        {
            Scale = scale, Y = AreaPictures.Card.Y / 2 - plan.CardTop * scale,
            Children = [new Sprite(AreaPlan.LandKey(area)), .. lights.Concat(things).Select(picture => MovingPart.Show(picture))],
        };

        bool IsAwake(AreaPiece piece) => piece.PositionId == 0 || isRestored(piece.PositionId);
    }
}
