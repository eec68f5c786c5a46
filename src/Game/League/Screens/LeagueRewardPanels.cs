namespace Velmora.Game.League;

/// <summary>The prizes spring out of the cup of the player's league.</summary>
public sealed class PersonRankRewardPanel() : ChestPanel(new CupFigure(Metal.Current))
{
    sealed class CupFigure : Puppet
    {
        const float Side = 440, Foot = 280;

        public CupFigure(Metal metal)
        {
            Motions = new Dictionary<string, Motion> { ["open"] = Openings.Burst(0.78f) };
            Children = [BoxArt.Whole(Foot, FigurePart.Light(), new Sprite(metal.Cup, Side, Side) { Y = Side / 2 - Foot })];
        }
    }
}

/// <summary>A chest in the metal of the player's league.</summary>
public sealed class PersonRankRewardPanel2() : ChestPanel(new ChestFigure(new ChestLook(Metal.Current.Skin, ChestTrim.Stitches)));
