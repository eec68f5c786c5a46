/*
 * Invites the player with a poster in the skin's colours, a countdown to the activity's end and a
 * button that hands over to the ladder.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Beanstalk.BeanstalkFeature;

namespace Velmora.Game.Beanstalk;

/// <summary>Once a day the beanstalk invites the player to its ladder.</summary>
public sealed class ClimbBeanstalkWelcomeMenu(StalkLook look) : PosterPopup(look.Title, look.Ribbon, Poster(look))
{
    public ClimbBeanstalkWelcomeMenu() : this(StalkLook.Meadow) { }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        describeText.Term = "ClimbBeanstalk.Welcome";
        LockBelow(Constant.GameConfig.UnlockClimbBeanstalkEventLevel);
        mainButton.Text = "Common.Go";
        // The name is looked up at the tap, so it follows the skin setting of that moment.
        mainButton.Clicked = () => HandOver(Climb.GetClimbBeanstalkMenuName(nameof(ClimbBeanstalkMenu)));
        CountDownTo(GameManager.Activity.GetCurActivityEndTime());
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>
    /// Static, because it runs for the base constructor's arguments. Chest type 4 gives a red chest
    /// in the meadow and egg 2 in the garden.
    /// </summary>
    static Node[] Poster(StalkLook look) =>
    [
        new Sprite($"{look.Sky}1"),
        new Sprite(look.Key("Leaf")) { Position = new(-130, -250), FlipX = true, Scale = 0.6f },
        new Sprite(look.Key("Stalk")) { Y = -230, Scale = 0.7f },
        new Sprite(look.Key("Crown")) { Y = 80, Scale = 0.62f },
        new Sprite("Stalk[Cloud]") { Position = new(280, -270) },
        new Node { Position = new(280, -150), Children = [look.MakeChest(4)] },
    ];
}
