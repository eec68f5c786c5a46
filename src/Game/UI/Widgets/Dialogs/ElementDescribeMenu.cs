using static Velmora.Game.Frame.Constant.GameConfig;

namespace Velmora.Game.UI;

/// <summary>What waits on the boards and what helps there, each with the level at which it comes.</summary>
public sealed class ElementDescribeMenu : PopupMenuForm
{
    static readonly Element[] Elements =
    [
        new("TotalItemAtlas[Prop_Back]", "Shop.Glove", "Skill.Undo the last tile in the rack", 5),
        new("TotalItemAtlas[MagnifierBoost]", "Game.Magnifier", "Game.MagnifierGuide", UnlockMagnifierBoostLevel),
        new("TotalItemAtlas[Prop_ChangePos]", "Shop.Fan", "Skill.Shuffle all tiles on the board", 9),
        new("TotalItemAtlas[Prop_AddOneStep]", "Game.Extra Slot", "Game.ExtraSlotGuide", UnlockAddOneStepBoostLevel),
        new("ElementGuide[1]", "Element.Ice", "Element.IceInfo", UnlockElementIceLevel),
        new("TotalItemAtlas[Prop_Absorb]", "Shop.Magnet", "Skill.Make an auto-match", 13),
        new("TotalItemAtlas[Prop_Grab]", "Shop.Crane", "Common.Move 3 surface tiles away", 20),
        new("ElementGuide[2]", "Element.Glue", "Element.GlueInfo", UnlockElementGlueLevel),
        new("TotalItemAtlas[FireworkBoost]", "Game.Mega Firework", "Game.MegaFireworkGuide", UnlockFireworkBoost),
        new("TotalItemAtlas[Gasoline]", "Element.Oil", "Element.OilInfo", UnlockTilePassLevel),
        new("ElementGuide[3]", "Element.Gold", "Element.GoldInfo", UnlockGoldCollectionLevel),
    ];

    readonly ElementDescribeArea[] areas = [.. Elements.Select(element => new ElementDescribeArea(element))];

    public ElementDescribeMenu()
    {
        var rows = new Column { Anchor = Anchors.Top, Pivot = Anchors.Top, Spacing = 20, Padding = 10, Children = areas };
        rows.ArrangeNow();
        var list = new ScrollView { Size = new(900, 1190), Radius = 50, Y = -50 };
        list.Content.Size = new(900, rows.Height);
        list.Content.Add(rows);
        Children = [new Backdrop { Clicked = HideSelf }, new PopupWindow(1000, 1440, "Element.Title") { Closed = HideSelf, Children = [list] }];
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        foreach (var area in areas) area.Refresh(GameManager.PlayerData.NowLevel);
        base.OnShow(showSuccessAction, userData);
    }

    sealed record Element(string Picture, string Title, string Text, int UnlockLevel);

    sealed class ElementDescribeArea : Node
    {
        readonly Element element;
        readonly Card card;
        readonly Sprite picture, padlock;
        readonly RichTextLocalize text;

        public ElementDescribeArea(Element element)
        {
            this.element = element;
            Size = new(860, 220);
            picture = new Sprite(element.Picture) { X = -310 };
            picture.Size *= 190 / MathF.Max(picture.Width, picture.Height);
            Children =
            [
                card = new Card(860, 220)
                {
                    Children =
                    [
                        picture,
                        padlock = new Sprite("Sign[Lock]", 76, 76) { Position = new(-250, -60) },
                        new RichTextLocalize(element.Title, Skin.Violet.Text, 56) { Position = new(110, 60), Size = new(560, 70) },
                        text = new RichTextLocalize("", TextLooks.Reading, 38) { Position = new(110, -36), Size = new(580, 108), Reading = true },
                    ],
                },
            ];
        }

        public void Refresh(int level)
        {
            var isLocked = level < element.UnlockLevel;
            padlock.Active = isLocked;
            picture.Gray = isLocked ? 0.8f : 0;
            card.Skin = isLocked ? Skin.Grey : Skin.Ivory;
            text.SetParameterValue("0", $"{element.UnlockLevel}", localize: false);
            text.Term = isLocked ? "Theme.Unlock at Level {0}" : element.Text;
        }
    }
}
