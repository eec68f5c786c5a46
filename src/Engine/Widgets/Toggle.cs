namespace Velmora.Engine;

/// <summary>Something that is on or off and changes with a tap.</summary>
public class Toggle : Node, IPressable
{
    bool isOn;

    public Toggle() => TakesTaps = true;

    /// <summary>At most one of a group is on.</summary>
    public ToggleGroup? Group { get; init; }

    /// <summary>Shown while it is on.</summary>
    public Node? Mark { get; init; }

    public Action<bool>? Switched { get; set; }

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            if (value && Group is { } group && !group.Choose(this)) return;
            SetQuietly(value);
            Switched?.Invoke(value);
        }
    }

    public void SetQuietly(bool value)
    {
        isOn = value;
        if (Mark != null) Mark.Active = value;
        if (value) Group?.Chose(this);
    }

    public void OnClick(Pointer pointer)
    {
        if (!isOn || Group is null or { CanBeEmpty: true }) IsOn = !isOn;
    }

    protected override void OnEnable()
    {
        if (Mark != null) Mark.Active = isOn;
    }
}

/// <summary>Toggles of which at most one is on. A veto keeps the one that is.</summary>
public sealed class ToggleGroup
{
    public Toggle? Chosen { get; private set; }

    public bool CanBeEmpty { get; init; }

    /// <summary>Asked before another is chosen; false refuses it.</summary>
    public Func<Toggle, bool>? MayChoose { get; set; }

    internal bool Choose(Toggle toggle) => toggle == Chosen || MayChoose?.Invoke(toggle) != false;

    internal void Chose(Toggle toggle)
    {
        var before = Chosen;
        Chosen = toggle;
        if (before != toggle && before is { IsOn: true }) before.IsOn = false;
    }
}
