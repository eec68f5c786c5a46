namespace Velmora.Game.TilePass;

/// <summary>
/// Noor, the pilot, tells of the free rewards and shows where the pass adds to them. What she speaks of and the way out stay out of
/// the dark; a tap beside them is answer enough, for good.
/// </summary>
sealed class TilePassGuideMenu : Node
{
    const int AboveTheDark = 1;
    const float Clearance = 430;

    readonly Node speaker;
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
            new Backdrop { Clicked = Decline },
            speaker = new Node
            {
                Children =
                [
                    new Sprite("Sign[Glow]", 640, 640) { Position = new(-300, 20) },
                    new Sprite("People[Noor]", 440, 440) { Position = new(-300, 40) },
                    new Sprite("Sign[Cloud]", 500, 200) { Position = new(-300, -180) },
                    new Card(570, 350) { Position = new(210, 30), Children = [words] },
                ],
            },
            hand = new GuideHand { SortOrder = AboveTheDark + 1 },
        ];
    }

    /// <param name="free">A free reward, which she doesn't cover.</param>
    public void Show(Node target, PassRewardCard? free, params Node[] alsoLit)
    {
        (Active, Alpha) = (true, 0);
        this.FadeTo(1, 0.2f);
        lifted = [target, .. alsoLit];
        if (free != null)
        {
            lifted = [.. lifted, free];
            speaker.Y = free.CanvasPosition.Y + (free.CanvasPosition.Y > 0 ? -Clearance : Clearance);
        }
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

    public void Decline()
    {
        if (!Active) return;
        TilePassModel.Instance.ShowedGuide = true;
        Hide();
    }
}
