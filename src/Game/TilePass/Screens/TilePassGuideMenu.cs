namespace Velmora.Game.TilePass;

/// <summary>
/// Noor, the pilot, shows where the pass is activated. Only that place and the way out stay out of the dark, and whoever leaves without a
/// tap there meets her again.
/// </summary>
sealed class TilePassGuideMenu : Node
{
    const int AboveTheDark = 1;

    readonly GuideHand hand;
    Node[] lifted = [];

    public TilePassGuideMenu()
    {
        (Stretch, Active) = (true, false);
        var words = new RichTextLocalize("TilePass.Guide2", TextLooks.Reading, 48) { Size = new(500, 290), Reading = true };
        words.SetParameterValue("0", "<color=#1c7800>", localize: false);
        words.SetParameterValue("1", "</color>", localize: false);
        Children =
        [
            new Backdrop(),
            new Sprite("Sign[Glow]", 640, 640) { Position = new(-300, 20) },
            new Sprite("People[Noor]", 440, 440) { Position = new(-300, 40) },
            new Sprite("Sign[Cloud]", 500, 200) { Position = new(-300, -180) },
            new Card(570, 350) { Position = new(210, 30), Children = [words] },
            hand = new GuideHand { SortOrder = AboveTheDark + 1 },
        ];
    }

    public void Show(Node target, Node wayOut)
    {
        (Active, Alpha) = (true, 0);
        this.FadeTo(1, 0.2f);
        lifted = [target, wayOut];
        foreach (var node in lifted) node.SortOrder = AboveTheDark;
        hand.CanvasPosition = target.CanvasPosition + new Vector2(10, -40);
        hand.Tap();
    }

    public void Hide()
    {
        foreach (var node in lifted) node.SortOrder = null;
        lifted = [];
        hand.KillTweens();
        Active = false;
    }
}
