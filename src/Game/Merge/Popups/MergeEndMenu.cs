namespace Velmora.Game.Merge;

/// <summary>Tells that the time is up. Shown with a list, it shows what the board was worth; the player has that already.</summary>
public class MergeEndMenu : MergePopup
{
    readonly Node notice, list;
    readonly Grid slots;
    List<ItemData>? rewards;

    public MergeEndMenu(MergeLook look) : base(look, look.Title, 1240) => Hold(
        Banner(new Sprite(look.Emblem, 290, 290) { Y = -16 }),
        notice = new Node
        {
            Children =
            [
                new RichTextLocalize("Merge.TimeUp", look.Skin.Text, 84) { Y = 20, Size = new(640, 110) },
                new Sprite("Things[hourglass-done]", 130, 130) { Position = new(330, 160), Rotation = -14 },
                Paragraph("Merge.EndText", -190, height: 260),
                new CandyButton(600, 160, Skin.Green, "Merge.LastChance") { Name = "LastChance", Y = -456, Clicked = ReturnToBoard },
            ],
        },
        list = new Node
        {
            Children =
            [
                new RichTextLocalize("Merge.RewardText", TextLooks.Reading, 46) { Y = 58, Size = new(780, 100), Reading = true },
                new Well(800, 350) { Y = -176, Children = [slots = new Grid { Cell = new(170, 160), CentersLastRow = true }] },
                new CandyButton(520, 160, Skin.Green, "Common.Claim") { Name = "ClaimBoard", Y = -466, Clicked = OnClose },
            ],
        });

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        // shown anew without its list, as after a sign-in, it must not offer a last chance for a period that was settled
        rewards = userData as List<ItemData> ?? (MergeManager.Instance.Activity is { HasStarted: true, IsOver: true } ? null : rewards);
        (notice.Active, list.Active) = (rewards == null, rewards != null);
        if (rewards == null) return;
        (slots.Columns, slots.Scale) = rewards.Count switch { <= 3 => (rewards.Count, 1.3f), <= 8 => (4, 1f), _ => (6, 0.72f) };
        EngineUtility.AddChild(slots, () => new ItemSlot(150) { Look = SlotLook.Bare }, rewards.Count, (i, slot) => slot.OnInit([rewards[i]]));
        slots.ArrangeNow();
    }

    public override void OnClose()
    {
        if (list.Active) LeadTo(Claim);
        else if (MergeManager.PlayerData.MergeEnergyBoxNum < 1) LeadTo(MergeManager.Instance.EndActivity);
        else AskInEnd(nameof(MergeLastChanceMenu));
    }

    /// <summary>It may be a handful of coins, so nobody is congratulated.</summary>
    void Claim() => RewardManager.Instance.ShowNeedGetRewards(
        RewardPanelType.DefaultRewardPanel, false, MergeSteps.FinishEnd,
        onCreatePanelSuccess: () => RewardManager.Instance.RewardPanel?.Title = Look.Title);
}
