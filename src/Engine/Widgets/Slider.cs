namespace Velmora.Engine;

/// <summary>A value from 0 to 1, shown by a filled part and moved by a handle, where it has one.</summary>
public class Slider : Node, IPressable, IDraggable
{
    float value;

    /// <summary>Shows the value: a bar's sprite with a fill method, or any node, which then gets the width.</summary>
    public Node? Fill { get; init; }

    public Node? Handle { get; init; }

    public Action<float>? Moved { get; set; }

    /// <summary>Only shows; no finger moves it.</summary>
    public bool IsReadOnly { get => !TakesTaps; set => TakesTaps = !value; }

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (this.value == value) return;
            SetQuietly(value);
            Moved?.Invoke(value);
        }
    }

    public void SetQuietly(float newValue)
    {
        value = Math.Clamp(newValue, 0, 1);
        if (Fill is Sprite { FillMethod: not FillMethod.None } sprite) sprite.FillAmount = value;
        else if (Fill != null) Fill.Width = Width * value;
        if (Handle != null) Handle.X = Width * (value - 0.5f);
    }

    public void OnPress(Pointer pointer) => Follow(pointer);

    public void OnDrag(Pointer pointer) => Follow(pointer);

    protected override void OnEnable() => SetQuietly(value);

    void Follow(Pointer pointer)
    {
        if (!IsReadOnly && Width > 0) Value = (FromCanvas(pointer.Position).X - BoxCenter.X) / Width + 0.5f;
    }
}
