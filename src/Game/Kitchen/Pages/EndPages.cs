/*
 * Shows the two closing scenes of a kitchen. EndPage settles the dues in OnInit and, when closed,
 * lets the reward panel show them; the panel gets Manager.EndSteps as its callback, which takes
 * over the release of the map that KitchenPopup.OnHide would do. HarvestKitchenCompleteMenu stands
 * apart from that: it builds its picture once, from the harvest manager's tasks, and gives
 * PopInPopup the pieces through Parts.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Kitchen;

/// <summary>A run is over. What its praise still covers is paid as the page opens, and shown when it has closed.</summary>
public abstract class EndPage : KitchenPopup
{
    protected EndPage(KitchenManagerBase manager) : base(manager)
    {
        var window = Window(1080, Kind.Term("Title"));
        Children = [new Backdrop(), window];
        window.Add(new KitchenVignette(Kind, "help", hasCustomers: true) { Y = 200 });
        window.Add(Words(Kind.Term("End"), -140, 200));
        window.Add(new CandyButton(540, 170, Skin.Green, "Common.OK") { Name = "OK", Y = -365, Clicked = OnClose });
    }

    protected override bool HoldsMapStep => true;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Manager.PayDues();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnClose()
    {
        // Must come before HideSelf. HoldsMapStep is true here, so OnHide would otherwise call
        // EndSteps itself, and the map would go on before the rewards have been shown.
        IsHandingOver = true;
        HideSelf();
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, Manager.EndSteps);
    }
}

public sealed class KitchenEndMenu() : EndPage(KitchenManager.Instance);

public sealed class HarvestKitchenEndMenu() : EndPage(HarvestKitchenManager.Instance);

/// <summary>The last chest is open: every dish of the book comes to the table, around Bruno.</summary>
public sealed class HarvestKitchenCompleteMenu : PopInPopup
{
    const float Radius = 440;

    /// <summary>
    /// The same nodes are also in Children, but without the dark ground and the particles, which
    /// are not among the Parts.
    /// </summary>
    readonly Node[] parts;

    public HarvestKitchenCompleteMenu()
    {
        var dishes = HarvestKitchenManager.Instance.Tasks;
        var host = new HostFigure(KitchenKind.Harvest) { Y = -170 };
        host.Pose("idle");
        // The dishes are numbered before they are split, so the ring runs on from one group to the
        // next. Twelve dishes make three groups of four; thirteen make a fourth group of one.
        // Chunk needs a size of at least 1, so there must be three dishes or more.
        parts =
        [
            new Node
            {
                Children =
                [
                    new Sprite("Reward[Rays]", 1100, 1100), host, new Ribbon(440, 100, Skin.Yellow, "HarvestKitchen.Title") { Y = -200 },
                ],
            },
            .. dishes.Index().Chunk(dishes.Count / 3).Select(course => new Node
            {
                Children = [.. course.Select(dish => OnRing(dish.Item.ID, (float)dish.Index / dishes.Count))],
            }),
            new RichTextLocalize("HarvestKitchen.Awesome", TextLooks.Gold, 110) { Y = 670, Size = new(980, 260) },
            new RichTextLocalize("Common.Tap to continue", TextLooks.Gold, 54) { Y = -720, Size = new(900, 80) },
        ];
        Children = [Dark, new ParticleEffect(RewardEffects.Drift), .. parts];
    }

    protected override IReadOnlyList<Node> Parts => parts;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        Tween.Delay(0.6f, () => RewardEffects.Fountain(this, new(0, 100)), this);
    }

    protected override void Leave()
    {
        EngineUtility.PlayerVibrator(EVibatorType.Short);
        base.Leave();
    }

    static Sprite OnRing(int dish, float share)
    {
        // SinCos gives the sine first, so the ring starts at the top and runs clockwise: share 0
        // lies at (0, 440), share 0.25 at (440, 0).
        var (x, y) = MathF.SinCos(share * MathF.Tau);
        return new(FoodPainters.DishKey(dish), 170, 170) { Position = new Vector2(x, y) * Radius };
    }
}
