namespace Velmora.Game.UI;

/// <summary>The group of one side of the screen: its forms stand one below the other, in the order in which they were first made.</summary>
sealed class ColumnGroup(UIFormType side) : UIGroup(side.ToString(), UIGroupType.Static)
{
    const int Crowd = 5;
    const float FromEdge = 72.4f, FirstY = -580;

    /// <summary>What makes room when the right column overflows.</summary>
    const string Dispensable = "NewPlayerPackageEntrance";

    protected override void RefreshLayout()
    {
        var isLeft = side == UIFormType.LeftUI;
        var forms = GetAllUIForms();
        if (!isLeft && forms.Length > Crowd && Array.Find(forms, form => form.GetType().Name == Dispensable) is { } spare)
        {
            GameManager.UI.HideUIForm(spare); // which lays the column out again
            return;
        }
        var (step, scale) = forms.Length >= Crowd && Height <= Stage.CanvasHeight ? (215, 0.95f) : (229, 1f);
        foreach (var (i, form) in forms.OrderBy(form => form.SerialId).Index())
        {
            form.Anchor = isLeft ? Anchors.TopLeft : Anchors.TopRight;
            (form.Position, form.Scale) = (new(isLeft ? FromEdge : -FromEdge, FirstY - i * step), scale);
        }
    }
}
