/*
 * Plays the gathering of a crowd from the heads that the model already holds. OnInit empties the
 * floe and sets the count to 1, OnShow starts the coroutine, and PlayFindAnim drops the heads in,
 * raises the count and at last shows the button. That button's Active also marks the search as
 * over: OnShow and the escape key both ask it.
 */
using System.Collections;
using Velmora.Game.Activities;
using static Velmora.Game.Glacier.GlacierQuestTaskManager;

namespace Velmora.Game.Glacier;

/// <summary>The search for players: they drop onto a great floe, faster and faster, until the hundred are together.</summary>
public sealed class GlacierQuestTeamMenu : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    const float FirstPause = 0.1f, Quickening = 0.004f, ShortestPause = 0.03f;

    /// <summary>How many stand in each row, from the front.</summary>
    static readonly int[] Rows = [1, 6, 8, 8, 7];

    readonly Node crowd, counter;
    readonly Ribbon title;
    readonly RichText peopleNum;
    readonly CandyButton okBtn;

    public GlacierQuestTeamMenu() => Children =
    [
        Scenes.Show("GlacierSea"),
        new Sprite("Glacier[Floe]", 460, 300) { Y = 290 },
        new Sprite("Glacier[Gold]") { Y = 410 },
        new Sprite("Glacier[Floe]", 1150, 750) { Y = -330 },
        crowd = new Node { KeepsSides = true },
        title = new Ribbon(760, 140, Skin.Blue) { Y = 830 },
        counter = new Plaque(460, 150) { Y = 660, Children = [peopleNum = new RichText(TextLooks.Gold, 92)] },
        okBtn = new CandyButton(520, 170, Skin.Green, "Common.Continue")
        {
            Name = "Together", Y = -830, Clicked = OnClickOkBtn, Face = { Stitched = true },
        },
    ];

    protected override Node Body => counter;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        crowd.DestroyChildren();
        okBtn.Active = false;
        title.Text = "GlacierQuest.Searching";
        ShowCount(1);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        // A finished search isn't played again when the menu is shown once more; an unfinished one
        // starts over on an empty floe.
        if (okBtn.Active || !ActiveInTree) return;
        crowd.DestroyChildren();
        crowd.Run(PlayFindAnim());
    }

    public void OnEscapeBtnClicked()
    {
        if (okBtn.Active) OnClickOkBtn();
    }

    /// <summary>
    /// Gives the places row by row, each row from its middle outwards. A row of 6 has columns -2.5
    /// to 2.5, so it starts at x -56 and 56. The rows make 30 places, and the first, (0, -510), is
    /// the player's.
    /// </summary>
    static IEnumerable<Vector2> Spots() => Rows.SelectMany((count, row) => Enumerable.Range(0, count)
        .Select(i => i - (count - 1) / 2f).OrderBy(MathF.Abs).Select(column => new Vector2(column * 112, -510 + row * 80)));

    IEnumerator PlayFindAnim()
    {
        yield return Wait.Seconds(0.4f);
        GameManager.Sound.PlayAudio("Glacier_Search_Com");
        var heads = GlacierQuestModel.Instance.HeadIdArray;
        foreach (var (i, (spot, head)) in Spots().Zip(heads).Index())
        {
            // Index 0 puts each newcomer behind those already there, as the rows go from front to
            // back.
            var figure = crowd.Add(new GlacierQuestHeadIcon(head, isSelf: i == 0) { Position = spot, Scale = 1.25f }, index: 0);
            figure.Play(i == 0 ? GlacierQuestHeadIcon.Enter : GlacierQuestHeadIcon.DropIn);
            // Whole-number division spreads the crowd over the heads: with 30 heads and a Crowd of
            // 100 the count goes 1, 4, 7 and ends at 100. It needs at least two heads, or it
            // divides by zero.
            ShowCount(1 + (Crowd - 1) * i / (heads.Length - 1));
            // The pause shrinks by 0.004 a head and stays at 0.03 from index 18 on.
            yield return Wait.Seconds(MathF.Max(FirstPause - i * Quickening, ShortestPause));
        }
        title.Text = "GlacierQuest.Found";
        counter.PunchScale(0.2f, 0.4f, swings: 1);
        (okBtn.Active, okBtn.Scale) = (true, 0);
        okBtn.ScaleTo(1, 0.4f).SetEase(Ease.OutBack);
    }

    void ShowCount(int people) => peopleNum.Text = $"{people}/{Crowd}";

    void OnClickOkBtn() => HandOver(nameof(GlacierQuestMenu));
}
