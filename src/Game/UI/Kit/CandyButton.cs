namespace Velmora.Game.UI;

/// <summary>The button of almost every screen: it behaves as all buttons do and wears candy.</summary>
public class CandyButton : DelayButton
{
    bool isUsable = true;

    public CandyButton(float width, float height, Skin? skin = null, string text = "")
    {
        Size = new(width, height);
        Face = Add(new ButtonFace(width, height, skin ?? Skin.Green, text));
    }

    public ButtonFace Face { get; }

    /// <summary>A term, or words as they are.</summary>
    public string Text { get => Face.Text; set => Face.Text = value; }

    /// <summary>The key of a picture. Beside a text it stands on the left.</summary>
    public string Icon { get => Face.Icon; set => Face.Icon = value; }

    public Skin Skin { get => Face.Skin; set => Face.Skin = value; }

    /// <summary>False: grey, and taps do nothing.</summary>
    public bool Usable
    {
        get => isUsable;
        set
        {
            isUsable = Interactable = value;
            Face.Look = value ? ButtonLook.Normal : ButtonLook.Disabled;
        }
    }

    protected override void OnResized()
    {
        if (Face != null) Face.Size = Size; // the first size is set before there is a face
    }
}

/// <summary>A square button with a sign.</summary>
public class SymbolButton : CandyButton
{
    public SymbolButton(Symbol symbol, Skin skin, float size = 100) : base(size, size, skin)
    {
        Face.Radius = size * 0.4f;
        Face.Add(new SymbolPicture(symbol, skin, size * 0.6f) { Position = Face.FaceCenter });
    }
}

/// <summary>The way out, on the upper right corner of popups and pages.</summary>
public sealed class CloseButton : SymbolButton
{
    public CloseButton(float size = 100) : base(Symbol.Cross, Skin.Red, size) => Name = "Close";
}

/// <summary>Leads to how something is played.</summary>
public sealed class RulesButton : CandyButton
{
    public RulesButton(float size = 100) : base(size, size, Skin.Blue, "?") => Name = "Rules";
}

/// <summary>Stands in for a welcome page's way on, until the player has reached the feature's level. A tap rattles its lock.</summary>
public sealed class LockedButton : CandyButton
{
    public LockedButton(float width, float height, int level) : base(width, height, Skin.Grey, "Theme.Unlock at Level {0}")
    {
        (Name, Clicked, Icon) = ("Locked", Rattle, "Sign[Lock]");
        Face.Label!.SetParameterValue("level", $"{level}");
    }

    void Rattle()
    {
        var padlock = Face.Find<Sprite>()!;
        padlock.KillTweens(complete: true);
        padlock.PunchRotation(24, 0.5f);
    }
}
