/*
 * Builds one step of the ladder from its table row. The menu then places it, colours its number as
 * the climber passes, and swaps its chest for a tick once that is claimed.
 */
namespace Velmora.Game.Beanstalk;

/// <summary>One step of the ladder: its length of stalk with its number, and on one side a leaf, or a cloud with a chest.</summary>
public sealed class ClimbBeanstalkGO : Node
{
    const float SideX = 305;

    readonly Badge number;
    readonly Sprite? tick;

    public ClimbBeanstalkGO(ClimbBeanstalkTaskDatas step, StalkLook look, Action<ClimbBeanstalkTaskDatas, Vector2> showContent)
    {
        (Step, Name, Active) = (step.TargetNum, $"Step{step.TargetNum}", false);
        // Odd steps hold their chest on the left, even ones on the right, over the larger leaf.
        var side = Step % 2 == 1 ? -1 : 1;
        Add(new Sprite(look.Key("Leaf")) { Position = new(-side * 190, 70), FlipX = side > 0, Scale = 0.75f });
        Add(new Sprite(look.Key("Leaf")) { Position = new(side * 230, -70), FlipX = side < 0 });
        Add(new Sprite(look.Key("Stalk")));
        // With three visitors, step 2 gets number 1, step 4 number 2 and step 6 number 0.
        if (Step % 2 == 0)
            Add(new Sprite($"Things[{look.Visitors[Step / 2 % look.Visitors.Length]}]", 120, 120) { Position = new(-240, 130) });
        number = Add(new Badge($"{Step}", 92, Skin.Yellow));
        // From here on Chest and tick stay null, and ShowClaimed does nothing on such a step.
        if (step.ChestType <= 0) return;

        Add(new Sprite("Stalk[Cloud]") { Position = new(side * SideX, -70) });
        tick = Add(new Sprite("Sign[Tick]", 130, 130) { Position = new(side * SideX, 10), Active = false });
        Chest = Add(new DelayButton { Name = $"Chest{Step}", Size = new(250), Position = new(side * SideX, 60) });
        Chest.Add(new Sprite("Sign[Glow]", 400, 400));
        Chest.Add(look.MakeChest(step.ChestType));
        // The position is read at the tap, because the ladder scrolls.
        Chest.Clicked = () => showContent(step, Chest.CanvasPosition);
    }

    public int Step { get; }

    public DelayButton? Chest { get; }

    public void ShowReached(bool isReached) => number.Skin = isReached ? Skin.Green : Skin.Yellow;

    public void ShowClaimed()
    {
        Chest?.Active = false;
        tick?.Active = true;
    }
}
