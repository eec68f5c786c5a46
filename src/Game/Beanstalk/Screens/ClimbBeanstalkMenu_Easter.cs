/*
 * Gives the ladder its sky garden look, adds airships to the base form's sky and opens chests in
 * the egg panel.
 */
namespace Velmora.Game.Beanstalk;

/// <summary>The ladder in the sky garden: airships drift past, and its chests are painted eggs.</summary>
public sealed class ClimbBeanstalkMenu_Easter : ClimbBeanstalkMenu
{
    public ClimbBeanstalkMenu_Easter() : base(StalkLook.SkyGarden)
    {
        for (var i = 0; i < SkyScenes.Airships; i++)
        {
            // Odd ships fly right, even ones left, between -760 and 760. The 0.25 starts them a
            // quarter of the way along, and higher numbers fly faster: 30 seconds for the first,
            // 25 for the next.
            var way = i % 2 == 1 ? 1 : -1;
            var ship = sky.Add(new Sprite($"Stalk[Airship{i}]") { Position = new(-way * 760, 1250 + i * 620), FlipX = way < 0 });
            Tween.Value(0, 1, 30 - 5 * i, share => ship.X = way * ((share + 0.25f) % 1 - 0.5f) * 1520, ship)
                .SetEase(Ease.Linear)
                .SetLoops(-1);
        }
    }

    protected override void OpenChest(int chestType, Vector2 worldPlace, Action collected) => RewardManager.Instance.ShowNeedGetRewards(
        RewardPanelType.ClimbBeanstalkLevelChestRewardPanel, autoGetReward: false, collected, onCreatePanelSuccess: () =>
            (RewardManager.Instance.RewardPanel as ClimbBeanstalkLevelChestRewardPanel)
                ?.SetChestTypeAndPosition(StalkLook.EggOf(chestType), "idle1", worldPlace));
}
