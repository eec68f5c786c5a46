/*
 * Celebrates a newly unlocked prop and then sends its picture to the button where it will be
 * found. OnInit fills in the prop and undoes what an earlier Claim left behind, and OnShow starts
 * the endless motion of rays and prop. Claim locks the form, fades the surroundings and lets the
 * prop fly. When the flight is over the form hides and runs the caller's Claimed action, which
 * decides what happens next.
 */
namespace Velmora.Game.Puzzle;

/// <summary>A prop that the player has just earned, the place of its button on the canvas, and what follows once it has flown there.</summary>
public sealed record UnlockedProp(TotalItemData Prop, Vector2 Button, Action Claimed);

/// <summary>Presents a new prop, says what it does and hands over three of it.</summary>
public sealed class SkillUnlockRewardPanel : PopupMenuForm
{
    /// <summary>
    /// FlightSeconds times the flight, the shrinking, the fading darkness and the closing, so that
    /// they end together.
    /// </summary>
    const float FlightSeconds = 0.5f, RaysAlpha = 0.4f;

    readonly BlackBgManager dark;
    readonly Node body, words;
    readonly Sprite rays, prop;
    readonly RichTextLocalize name, text;
    readonly CandyButton claim;
    /// <summary>
    /// Set by OnInit, which has to run before Claim can read it.
    /// </summary>
    UnlockedProp news = null!;

    public SkillUnlockRewardPanel()
    {
        Children =
        [
            dark = new BlackBgManager(),
            body = new Node
            {
                Size = new(1000, 1300),
                Children =
                [
                    rays = new Sprite("Sign[Rays]", 1300, 1300) { Y = 140, Alpha = RaysAlpha },
                    words = new Node
                    {
                        Children =
                        [
                            new Ribbon(700, 150, Skin.Pink, "Game.Unlocked") { Y = 520 },
                            name = new RichTextLocalize("", Skin.Yellow.Text, 104) { Y = -165, Size = new(900, 130) },
                            text = new RichTextLocalize("", Skin.Violet.Text, 54) { Y = -285, Size = new(860, 130) },
                            claim = new CandyButton(520, 170, Skin.Green, "Common.Claim") { Name = "Claim", Y = -480 },
                        ],
                    },
                    prop = new Sprite("Sign[Glow]", 380, 380)
                    {
                        Y = 140, Children = [new Badge($"×{PropPack.Count}", 110) { Position = new(140, -120) }],
                    },
                ],
            },
        ];
        claim.Clicked = Claim;
    }

    public override bool IsGuide => true;

    protected override Node Body => body;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        news = (UnlockedProp)userData!;
        var pack = PropPack.Of(news.Prop);
        prop.Key = EngineUtility.GetSpriteKey(EngineUtility.GetRewardSpriteKey(news.Prop, PropPack.Count));
        (name.Term, text.Term) = (pack.Name, pack.Text);
        (prop.Position, prop.Scale, words.Alpha, rays.Alpha) = (new(0, 140), 1, 1, RaysAlpha);
        // Claim switches this off and doesn't switch it on again. Without this line, as without
        // the resets above it, a second opening would start in the state after the flight.
        Interactable = true;
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationObjectFinished));
        dark.OnShow(0.2f);
        // One even turn in 40 s, 9 degrees a second. Linear easing and a full circle hide the seam
        // between two loops.
        rays.RotateTo(360, 40).SetEase(Ease.Linear).SetLoops(-1);
        // Swells from 1 to 1.06 and back in 1.6 s, without end. The sequence is bound to prop, so
        // killing the tweens of prop stops it.
        Tween.Sequence(prop).Append(prop.ScaleTo(1.06f, 0.8f).SetEase(Ease.InOutSine)).SetLoops(-1, yoyo: true);
        PuzzleEffects.Play("SlotSpark", body, prop.Position);
    }

    public override void OnReset()
    {
        // The loops of rays and prop have no end of their own and would otherwise run on after the
        // form is gone.
        foreach (var part in (Node[])[rays, prop, words]) part.KillTweens();
        dark.OnHide();
        base.OnReset();
    }

    void Claim()
    {
        // Comes first, since a second tap during the flight would set up another closing and run
        // Claimed twice.
        Interactable = false;
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Get_ingameprop));
        // The endless loops must stop before the new tweens start: the pulse would pull against
        // the shrinking, and killing later would end the flight too.
        rays.KillTweens();
        prop.KillTweens();
        words.FadeTo(0, 0.2f);
        rays.FadeTo(0, 0.2f);
        dark.OnHide(FlightSeconds);
        // The button's place is given on the canvas, but prop moves within body, so it is
        // converted first.
        prop.JumpTo(body.FromCanvas(news.Button), 160, FlightSeconds);
        // The picture of 380 units shrinks to 133.
        prop.ScaleTo(0.35f, FlightSeconds);
        GameManager.Task.AddDelayTriggerTask(FlightSeconds, () =>
        {
            // The form starts to hide before the caller goes on, so whatever Claimed opens doesn't
            // have to wait behind it.
            HideSelf();
            news.Claimed();
        });
    }
}
