namespace Velmora.Game.Rewards;

/// <summary>
/// Makes the panel of a show. A feature brings a panel of its own by naming a class after its <see cref="RewardPanelType"/>.
/// </summary>
public sealed class RewardPanels
{
    static readonly IReadOnlyDictionary<string, Type> Classes = typeof(RewardPanel).Assembly.GetTypes()
        .Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(RewardPanel)))
        .ToDictionary(type => type.Name);

    readonly Dictionary<RewardPanelType, Func<RewardPanel>> makers = [];

    public static RewardPanels Instance => Stage.Current.Single<RewardPanels>();

    /// <summary>For a type whose panel is a shared class with other looks.</summary>
    public void Add(RewardPanelType type, Func<RewardPanel> make) => makers[type] = make;

    public RewardPanel Make(RewardPanelType type)
    {
        var panel = MakeOwn(type) ?? new RewardPanel();
        (panel.Name, panel.RewardPanelType) = (type.ToString(), type);
        return panel;
    }

    /// <summary>Null for the panels that make their own sounds.</summary>
    public static string? StartSoundOf(RewardPanelType type) => type switch
    {
        RewardPanelType.SkillUnlockRewardPanel => nameof(SoundType.SFX_DecorationObjectFinished),
        RewardPanelType.ClimbBeanstalkChestRewardPanel or RewardPanelType.MergeDigChestRewardPanel => null,
        >= RewardPanelType.CardSetRewardPanel and <= RewardPanelType.CardTransparentRewardPanel => null,
        _ => nameof(SoundType.SFX_shopBuySuccess),
    };

    RewardPanel? MakeOwn(RewardPanelType type)
    {
        try
        {
            if (makers.TryGetValue(type, out var make)) return make();
            return Classes.TryGetValue(type.ToString(), out var own) ? (RewardPanel?)Activator.CreateInstance(own) : null;
        }
        catch (Exception exception)
        {
            Log.Error($"The reward panel {type} can't be made", exception);
            return null;
        }
    }
}
