/*
 * Shows nine portraits in a grid of three columns and stores the tapped one in the player data
 * straight away. The toggles share one group, and each reports through Switched to Wear, which
 * saves the choice and celebrates it. OnInit notes the portrait worn at the start, and OnHide
 * compares it with the one worn at the end to decide whether a change is recorded.
 */
namespace Velmora.Game.Map;

/// <summary>Nine faces, of which the player wears one. A choice holds at once.</summary>
public sealed class HeadPortraitPanel : PopupMenuForm
{
    const int Faces = 9;
    const float FaceSize = 230;

    /// <summary>
    /// The portrait numbers run from 1 to 9, so number n sits at index n - 1.
    /// </summary>
    readonly UICommonController[] cells;
    int firstHeadIndex;

    public HeadPortraitPanel()
    {
        var group = new ToggleGroup();
        cells = [.. Enumerable.Range(1, Faces).Select(number => Cell(number, group))];
        Children =
        [
            new Backdrop { Clicked = HideSelf },
            new PopupWindow(1000, 1300, "Settings.Choose a portrait", ribbon: Skin.Pink)
            {
                Closed = HideSelf,
                Children =
                [
                    new Well(860, 860) { Y = 66 },
                    new Grid { Y = 66, Columns = 3, Cell = new(FaceSize), Spacing = 42, RowSpacing = 42, Children = cells },
                    new CandyButton(440, 150, Skin.Green, "Common.OK") { Name = "OK", Y = -482, Clicked = HideSelf },
                ],
            },
        ];
    }

    static PlayerDataComponent Player => GameManager.PlayerData;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Player.IsShowHeadPortraitRedPoint = false;
        firstHeadIndex = Player.HeadPortrait;
        // Clamping keeps the index inside the array: a stored 0 selects the first cell and a
        // stored 12 the ninth.
        cells[Math.Clamp(firstHeadIndex, 1, Faces) - 1].Toggle.IsOn = true;
        base.OnInit(group, completeAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        // Counts one change for a visit, not one for each tap: going from 3 to 5 and back to 3
        // records nothing.
        if (Player.HeadPortrait != firstHeadIndex) GameManager.Firebase.RecordMessageByEvent("Edit_Avatar_Count");
        firstHeadIndex = Player.HeadPortrait;
        base.OnHide(hideSuccessAction, userData);
    }

    /// <summary>
    /// The mark holds a larger copy of the face, 244 against 220, and comes last among the
    /// children, so it covers the plain one. It is both a child of the toggle and its Mark.
    /// </summary>
    static UICommonController Cell(int number, ToggleGroup group)
    {
        var chosen = new Node
        {
            Active = false,
            Children =
            [
                new Sprite("Reward[Halo]", 340, 340),
                new Sprite($"HeadPortrait_{number}_{number}", FaceSize + 14, FaceSize + 14),
                new Sprite("Sign[Tick]", 84, 84) { Position = new(84, -84) },
            ],
        };
        return new(new Toggle
        {
            Name = $"Portrait{number}", Size = new(FaceSize), Group = group, Mark = chosen,
            Children = [new Sprite($"HeadPortrait_{number}", FaceSize - 10, FaceSize - 10), chosen],
            Switched = isOn =>
            {
                // OnInit also switches a toggle on. Comparing with the stored number keeps the
                // portrait already worn from counting as a new choice.
                if (isOn && Player.HeadPortrait != number) Wear(number, chosen);
            },
        });
    }

    static void Wear(int number, Node mark)
    {
        Player.HeadPortrait = number;
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Change_Avatar, 1);
        TapFeedback.Give(TapFeedback.ClickSound);
        // Completing the running punch brings the mark back to its resting scale, so that quick
        // taps don't build on a half-swollen one.
        mark.KillTweens(complete: true);
        mark.PunchScale(0.14f, 0.3f, 2);
        RewardEffects.Pop(mark, Vector2.Zero);
    }
}
