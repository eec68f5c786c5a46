/*
 * Builds the tree as a stack of full pictures and shows it at a given stage, at rest or in motion.
 * Show sets each changing part to its finished state. Dress calls Show first, then sets back the
 * parts that move and returns a sequence that brings them in again: a layer filling downwards, or
 * the star, dusk and lights for the last stage. Both kinds of sequence are built on Sparkle.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Merge;

/// <summary>The tall tree in its room. Ornaments are layers over it; with the star the room darkens and the lights run up.</summary>
sealed class TreeFigure : Node
{
    const float Dusk = 0.62f;

    readonly Sprite[] layers;
    readonly Sprite lights, star, halo;
    readonly Node dark, fir;

    public TreeFigure(MergeLook look)
    {
        (Stretch, KeepsSides, BlocksTaps) = (true, true, false);
        // One layer for each stage but the last, whose ornament is the star. Stage n sits at index
        // n - 1.
        layers = [.. Enumerable.Range(1, ChristmasTree.LastStage - 1).Select(stage => Layer($"Tree_{stage}", FillMethod.TopToBottom))];
        Children =
        [
            Scenes.Show(ParlourArt.TreeRoom),
            dark = new Backdrop { Color = Palette.Hex("140A38"), TakesTaps = false },
            fir = new Node
            {
                Children =
                [
                    halo = new Sprite("Sign[Rays]", 620, 620) { Y = TreeArt.TopY, Tint = Skin.Yellow.Top },
                    Layer("Tree_0", FillMethod.None), .. layers,
                    lights = Layer("TreeLights", FillMethod.BottomToTop),
                    star = new Sprite(look.Ornament(ChristmasTree.LastStage), 200, 200),
                ],
            },
        ];

        Sprite Layer(string name, FillMethod fill) => new(look.Picture(name)) { FillMethod = fill };
    }

    public void Show(int stage)
    {
        // Loops from an earlier Show must end first, or they would go on changing the halo's turn
        // and the lights' alpha after the reset.
        foreach (var part in new Node[] { this, halo, lights }) part.KillTweens();
        // With stage 2, indexes 0 and 1 are on, which are Tree_1 and Tree_2.
        foreach (var (i, layer) in layers.Index()) (layer.Active, layer.FillAmount) = (i < stage, 1);
        var isLit = stage == ChristmasTree.LastStage;
        star.Active = halo.Active = lights.Active = dark.Active = isLit;
        star.Y = TreeArt.TopY;
        star.Scale = 1;
        halo.Scale = 1;
        dark.Alpha = Dusk;
        lights.FillAmount = 1;
        lights.Alpha = 1;
        if (!isLit) return;
        halo.RotateTo(halo.Rotation - 360, 20).SetEase(Ease.Linear).SetLoops(-1);
        lights.FadeTo(0.7f, 0.9f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
    }

    /// <summary>Shows how this stage's ornament goes on.</summary>
    public Sequence Dress(int stage)
    {
        // Stage must be 1 or more, since 0 would ask for layers[-1].
        Show(stage);
        return stage == ChristmasTree.LastStage ? Crown() : Hang(layers[stage - 1]);
    }

    Sequence Hang(Sprite layer)
    {
        const float seconds = 1.1f;
        layer.FillAmount = 0;
        return Sparkle(seconds, from: TreeArt.TopY, to: -TreeArt.TopY)
            .Insert(0, layer.FillTo(1, seconds).SetEase(Ease.Linear))
            .Insert(seconds, fir.PunchScale(0.03f, 0.4f, swings: 2));
    }

    /// <summary>
    /// The star lands at 0.9, dusk falls until 1.6, the lights climb until 3.2, and then the halo
    /// opens as the fountain plays. The halo's turn and the lights' pulse already run from Show;
    /// only scale and fill are set back here.
    /// </summary>
    Sequence Crown()
    {
        const float landing = 0.9f, lighting = 1.6f, seconds = 1.6f;
        star.Y = -700;
        star.Scale = 1.6f;
        halo.Scale = 0;
        dark.Alpha = 0;
        lights.FillAmount = 0;
        return Sparkle(seconds, from: -TreeArt.TopY, to: TreeArt.TopY, start: lighting)
            .Insert(0, star.MoveYTo(TreeArt.TopY, landing).SetEase(Ease.OutBack))
            .Insert(0, star.ScaleTo(1, landing))
            .Insert(landing, dark.FadeTo(Dusk, lighting - landing))
            .Insert(lighting, lights.FillTo(1, seconds).SetEase(Ease.Linear))
            .Insert(lighting + seconds, halo.ScaleTo(1, 0.5f).SetEase(Ease.OutBack))
            .CallAt(lighting + seconds, () => RewardEffects.Fountain(fir, star.Position));
    }

    /// <summary>Sparks that zigzag along the tree, as wide as it is.</summary>
    Sequence Sparkle(float seconds, float from, float to, float start = 0)
    {
        const int bursts = 9;
        var sparks = Tween.Sequence(this);
        for (var i = 0; i < bursts; i++)
        {
            var y = float.Lerp(from, to, (i + 0.5f) / bursts);
            // The first factor is -1 for even bursts and 1 for odd ones, so the sides swap. The
            // distance from the middle is 0 at TopY and grows by 0.24 for each unit away from it.
            var place = new Vector2((i % 2 * 2 - 1) * (TreeArt.TopY - y) * 0.24f, y);
            sparks.CallAt(start + seconds * i / bursts, () => MergeEffects.Play("PropMergeEffect", fir, fir.ToCanvas(place)));
        }
        return sparks;
    }
}
