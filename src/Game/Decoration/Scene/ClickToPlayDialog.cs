namespace Velmora.Game.Decoration;

/// <summary>One of the people of a scene. They look on, breathe, and answer a tap.</summary>
public sealed class ClickToPlayDialog : DelayButton
{
    const float AwaySeconds = 0.4f;

    readonly Sprite figure;

    public ClickToPlayDialog(CharacterRow row, SKColor light)
    {
        CharacterIndex = row.Role;
        Name = $"Character{row.Role}";
        Size = ScenePlaces.CharacterSize;
        Position = row.Foot + new Vector2(0, Height / 2);
        BtnAnimType = BtnAnimType.None;
        var person = AreaPictures.Person;
        figure = Add(new Sprite(AreaPictures.PersonKey(row.Picture, light))
        {
            Pivot = new(-person.Left / person.Width, person.Bottom / person.Height), Anchor = Anchors.Bottom, Breathes = true,
        });
    }

    public int CharacterIndex { get; }

    /// <summary>On the canvas, with y up.</summary>
    public SKRect Box => ScenePlaces.Box(CanvasPosition, Size);

    /// <summary>Who speaks in a dialogue stands large before the scene, and mustn't be seen in it as well.</summary>
    public void SetAway(bool isAway) => figure.FadeTo(isAway ? 0 : 1, AwaySeconds);

    public void Hop() => figure.JumpTo(Vector2.Zero, 22, 0.55f, jumps: 2).SetDelay(CharacterIndex * 0.08f);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!MovingPart.IsTimeToMove(this)) return;
        var breath = MathF.Sin((float)(Stage.Current.Clock.Time / (2.2f + CharacterIndex * 0.34f) % 1) * MathF.Tau);
        figure.ScaleXY = new(1 - 0.008f * breath, 1 + 0.02f * breath);
    }
}
