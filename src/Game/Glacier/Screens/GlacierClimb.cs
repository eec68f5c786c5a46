/*
 * Draws one step of the run and plays it. The constructor lays out the floes and splits the
 * visible figures into jumpers, who reach the next floe, and stragglers, who don't; the player
 * joins one of the two lists. Jump then moves those same figures from where they stand, so it fits
 * one call per object.
 */
using System.Collections;

namespace Velmora.Game.Glacier;

/// <summary>Eight floes that zigzag up to the gold, and the crowd on one of them. It is made for one showing of one step.</summary>
sealed class GlacierClimb : Node
{
    const int MostStragglers = 3, Finalists = 6;
    const float JumpSeconds = 0.5f;

    /// <summary>
    /// From the start at the bottom to the gold at the top; the index is the number of levels won.
    /// </summary>
    static readonly Vector2[] Places =
    [
        new(-240, -610), new(245, -495), new(-250, -355), new(255, -235), new(-255, -100), new(250, 10), new(-250, 135), new(110, 280),
    ];

    readonly GlacierQuestPlatform floe;
    readonly List<GlacierQuestHeadIcon> jumpers = [], stragglers = [];
    readonly int step;

    /// <param name="dropping">How many of the people won't reach the next floe.</param>
    /// <param name="playerFalls">The player is among them.</param>
    public GlacierClimb(int step, int people, int dropping, bool playerFalls)
    {
        (this.step, People, KeepsSides) = (step, people, true);
        // At step 3 floes 1 and 2 are broken. The start, floe 0, stays whole, and Jump spares it
        // too.
        var floes = Places.Select((place, i) => new GlacierQuestPlatform(i, isBroken: i > 0 && i < step) { Position = place }).ToArray();
        floe = floes[step];
        Children =
        [
            .. Enumerable.Reverse(floes),
            Gold = new Sprite("Glacier[Gold]", 330, 238) { Position = Places[^1] + new Vector2(0, 112) },
            Crowd = new Node { Position = Places[step] + new Vector2(0, 40), Size = new(400, 240) },
        ];
        var isLastJump = step == GlacierQuestTaskManager.WinsNeeded - 1 && dropping > 0;
        var standing = isLastJump ? Finalists : Math.Min(people, GlacierQuestPlatform.Spots.Length);
        // The player counts as one of the stragglers: with 20 dropping and the player among them,
        // min(20, 3) - 1 = 2 strangers join in.
        var others = Math.Min(dropping, MostStragglers) - (playerFalls ? 1 : 0);
        for (var i = 0; i < others; i++) stragglers.Add(Stand(Stranger(people), new(i * 90 - 90, 70)));
        // The last spot is kept for the player, so 6 standing means five strangers here.
        foreach (var spot in GlacierQuestPlatform.Spots[^standing..^1]) jumpers.Add(Stand(Stranger(people), spot));
        Player = Stand(GlacierQuestHeadIcon.OfPlayer(), GlacierQuestPlatform.Spots[^1]);
        Player.Add(new Sprite("Sign[Glow]", 260, 260) { Y = 80, Tint = Palette.GoldThread, Active = !playerFalls }, index: 0);
        (playerFalls ? stragglers : jumpers).Add(Player);
    }

    /// <summary>Before the jump.</summary>
    public int People { get; }

    public Node Gold { get; }

    public Node Crowd { get; }

    GlacierQuestHeadIcon Player { get; }

    /// <summary>The crowd hops up, the floe behind cracks, and the stragglers sink.</summary>
    /// <param name="falling">The moment they lose their footing.</param>
    public IEnumerator Jump(Action falling)
    {
        GameManager.Sound.PlayAudio("Glacier_Stage_Change");
        var height = step is 2 or 5 ? 170 : 100;
        // The player was added last and so comes first in the reversed list. The others wait until
        // that jump is over; if the player falls, nobody waits.
        var lead = jumpers.Contains(Player) ? JumpSeconds : 0;
        var delay = 0f;
        foreach (var (i, jumper) in Enumerable.Reverse(jumpers).Index())
        {
            // They follow in threes: behind a leading player the delays are 0.51, 0.52, 0.63, 0.64
            // and so on. After the loop this holds the last jumper's delay.
            delay = i == 0 ? 0 : lead + 0.01f * i + 0.1f * (i / 3);
            jumper.JumpTo(jumper.Position + Places[step + 1] - Places[step], height, JumpSeconds).SetDelay(delay)
                .OnComplete(() => jumper.Play(jumper == Player ? GlacierQuestHeadIcon.Cheer : GlacierQuestHeadIcon.Land));
        }
        // Together with the 0.2 below this makes 0.5 seconds, so the stragglers slip just as the
        // last jumper lands.
        yield return Wait.Seconds(delay + 0.3f);
        if (step > 0) floe.Crumble();
        yield return Wait.Seconds(0.2f);
        falling();
        foreach (var (i, straggler) in stragglers.Index())
            straggler.JumpTo(OnFloe(GlacierQuestPlatform.FallSpots[i]), height, JumpSeconds).OnComplete(straggler.Sink);
        yield return Wait.Seconds(JumpSeconds);
    }

    static GlacierQuestHeadIcon Stranger(int people)
    {
        // Index 0 is left out, as on the reward form. The clamp keeps a choice when one person is
        // left, and needs at least two heads in the array.
        var heads = GlacierQuestModel.Instance.HeadIdArray;
        return new(heads[Stage.Current.Random.Next(1, Math.Clamp(people, 2, heads.Length))], isSelf: false);
    }

    /// <summary>
    /// Spots count from the floe, but figures are children of Crowd, which sits 40 higher: spot (0,
    /// 0) becomes (0, -40).
    /// </summary>
    Vector2 OnFloe(Vector2 spot) => floe.Position + spot - Crowd.Position;

    GlacierQuestHeadIcon Stand(GlacierQuestHeadIcon figure, Vector2 spot)
    {
        figure.Position = OnFloe(spot);
        return Crowd.Add(figure);
    }
}
