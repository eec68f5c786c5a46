namespace Velmora.Game.Merge;

/// <summary>It stays when the time is up.</summary>
public sealed class MergeStartMenu_LoveGiftBattle(MergeLook look) : MergeStartMenu(look)
{
    protected override void OnTimeUp() { }
}

/// <summary>Tells how the battle has ended.</summary>
public abstract class MergeEndMenu_LoveGiftBattle : MergePopup
{
    /// <summary>Who has seen one of these needn't be told again.</summary>
    public const string ShownKey = $"Showed{nameof(MergeEndMenu)}";

    protected MergeEndMenu_LoveGiftBattle(MergeLook look, string hero, string headline, string text) : base(look, look.Title, 1160) => Hold(
        Banner(new Sprite(look.Picture(hero)) { Y = -10 }),
        new RichTextLocalize(headline, look.Skin.Text, 80) { Y = 0, Size = new(760, 110) },
        Paragraph(text, -176),
        new CandyButton(520, 160, Skin.Green, "Common.Continue") { Name = "EndNoticeOk", Y = -410, Clicked = OnClose });

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        GameManager.DataNode.SetData(ShownKey, true);
    }
}

/// <summary>The time is up, and Jasper still has presents.</summary>
public sealed class MergeEndMenu_Fail(MergeLook look) : MergeEndMenu_LoveGiftBattle(look, "Smug", "Merge.TimeUp", "DateMerge.FailText")
{
    public override void OnClose() => LeadTo(MergeManager.Instance.EndActivity);
}

/// <summary>The last stage is won. The board waits behind it, with the last gift.</summary>
public sealed class MergeEndMenu_Success(MergeLook look)
    : MergeEndMenu_LoveGiftBattle(look, "Victory", "DateMerge.SuccessTitle", "DateMerge.CompleteTip");

/// <summary>Asks before the square is left for good.</summary>
public sealed class MergeGiveUpMenu_LoveGiftBattle(MergeLook look) : MergeGiveUpMenu(look)
{
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        if (Activity.IsComplete) Ask(Look.Picture($"Gift_{ThiefBattle.Stages}"), "DateMerge.LeaveText", "DateMerge.Leave", isLost: false);
        else Ask(Look.Box, "Merge.GiveUpText", "Merge.GiveUp", isLost: true);
    }

    public override void OnClose()
    {
        if (Activity.IsComplete || GameManager.DataNode.GetData(MergeEndMenu_LoveGiftBattle.ShownKey, false)) base.OnClose();
        else LeadTo(() =>
        {
            MergeSteps.ShowInEnd(nameof(MergeEndMenu_Fail));
            MergeSteps.CloseBoardForEnd(Look);
        });
    }
}
