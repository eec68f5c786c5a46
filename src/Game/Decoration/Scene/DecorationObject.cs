/*
 * Swaps a worn-out piece for a restored one. ShowUpgradeAnim puts the new piece behind the old,
 * picks a transition by the row's style, and gets from it the seconds until the caller may go on.
 * Those can be shorter than the animation, which then runs on by itself. Each transition must in
 * the end destroy the old piece, while the land's light and adornment follow on a timer of their
 * own.
 */
using static Velmora.Game.Decoration.DecorationObjectUpgradeEffectType;

namespace Velmora.Game.Decoration;

/// <summary>One position of a scene. It shows its worn-out piece or its restored one, and changes between them in its own style.</summary>
public sealed class DecorationObject : Node
{
    const float Moment = 0.03f, PuffSeconds = 0.3f, FadeSeconds = 1.5f, AdornAfter = 3.4f, SweepWait = 4.5f, BreathSeconds = 0.5f;

    readonly DecorationArea area;
    readonly ObjectRow row;
    readonly Sprite? light;
    DecorationObjectTemplate piece;

    /// <param name="light">What it lights of the land, once it stands.</param>
    public DecorationObject(DecorationArea area, ObjectRow row, int type, Sprite? light)
    {
        (this.area, this.row, this.light) = (area, row, light);
        Name = $"Object{row.Piece.PositionId}";
        (Position, Size) = (row.Piece.Position, row.Piece.Size);
        IsRestored = type > 0;
        piece = Add(MakePiece());
        light?.Active = IsRestored;
    }

    public bool IsRestored { get; private set; }

    /// <summary>Where its price button stands on the canvas.</summary>
    public Vector2 UnlockBtnPos => area.ToCanvas(row.Piece.Button);

    public bool Glows { get => piece.Glows; set => piece.Glows = value; }

    /// <summary>Shows the restoring; the action runs as soon as the game may go on.</summary>
    public void ShowUpgradeAnim(Action afterAnimPlay)
    {
        var old = piece;
        old.Glows = false;
        IsRestored = true;
        // IsRestored must be true by now, or MakePiece would build the worn-out look again. Index
        // 0 lays the new piece behind the old one, which covers it until it goes.
        piece = Add(MakePiece(), 0);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationObjectFinished));
        var wait = row.Style switch
        {
            FurnitureStyle_ScaleDownScaleUp => Bounce(old),
            CharacterSkeletonStyle_DisableEnable => Puff(old, delay: 0),
            Special_19_4 => Sneeze(old),
            BackgroundStyle_AlphaUp => Sweep(old),
            _ => old.GiveWayTo(piece, area),
        };
        // The light waits 3.4 s at most: a sweep answers 4.5 and gets 3.4, a bounce answers 0.03
        // and keeps it. The sneeze answers 0.03 too, but its light waits for the burst at 0.5 s.
        Tween.Delay(row.Style == Special_19_4 ? BreathSeconds : MathF.Min(AdornAfter, wait), ShowLight, this);
        Tween.Delay(wait, afterAnimPlay, this);
    }

    public void PlaySkeletonCharacterActiveAnim()
    {
        // The two styles are joined inside the pattern, so IsRestored is required for both.
        if (IsRestored && row.Style is CharacterSkeletonStyle_DisableEnable or Special_19_4) piece.Hop();
    }

    void ShowLight()
    {
        if (light != null) DecorationArea.FadeIn(light);
        area.AdornIfWhole();
    }

    /// <summary>
    /// The check for restored comes first, so the two special pieces stand only while they are worn
    /// out.
    /// </summary>
    DecorationObjectTemplate MakePiece()
    {
        var place = (area.AreaId, row.Piece.PositionId);
        if (IsRestored) return new(row.Piece, type: 1, row.Sound);
        if (place == AreaScript.OrlasHouse) return new DecorationObjectTemplate_1_1(row.Piece);
        return place == AreaScript.Volcano
            ? new DecorationObjectTemplate_15_11(row.Piece)
            : new DecorationObjectTemplate(row.Piece, type: 0);
    }

    float Bounce(DecorationObjectTemplate old)
    {
        old.Body.ScaleTo(0.1f, 0.1f).OnComplete(old.Destroy);
        var body = piece.Body;
        body.Scale = 0.2f;
        Tween.Sequence(body)
            .Append(body.ScaleTo(1.15f, 0.3f).SetEase(Ease.InOutSine))
            .Append(body.ScaleTo(0.9f, 0.2f).SetEase(Ease.InOutSine))
            .Append(body.ScaleTo(1, 0.2f).SetEase(Ease.InOutSine))
            .CallAt(0.25f, () => Add(StoryEffects.Sparkle()));
        piece.Sound?.ResumeSound();
        // Growing takes 0.7 s, but the game goes on after 0.03.
        return Moment;
    }

    float Puff(DecorationObjectTemplate old, float delay)
    {
        piece.Active = false;
        var (place, size) = piece.Picture is { } picture ? (picture.Position, picture.Size) : (default, Size);
        Tween.Delay(delay, () => Add(StoryEffects.Puff(place, size)), this);
        // After a sneeze, with its delay of 0.5 s, the cloud comes at 0.5 and the pieces change
        // places at 0.8.
        Tween.Delay(delay + PuffSeconds, () =>
        {
            old.Destroy();
            piece.Active = true;
            piece.Hop();
            piece.Sound?.ResumeSound();
        }, this);
        return Moment;
    }

    float Sneeze(DecorationObjectTemplate old)
    {
        old.Body.ScaleTo(new Vector2(0.85f, 1.25f), BreathSeconds).SetEase(Ease.InQuad);
        old.Body.RotateTo(14, BreathSeconds).OnComplete(() =>
        {
            Add(StoryEffects.Hay(Size)); // only that flies: her head looks out of it
            old.FadeTo(0, PuffSeconds);
        });
        return Puff(old, BreathSeconds);
    }

    float Sweep(DecorationObjectTemplate old)
    {
        piece.Alpha = 0;
        area.Add(new BroomSweep()).Play(() =>
        {
            area.Add(StoryEffects.LandGlow());
            piece.FadeTo(1, FadeSeconds);
            old.FadeTo(0, FadeSeconds).OnComplete(old.Destroy);
        });
        // The strokes end at 2.6 s and the crossfade at 4.1, so a wait of 4.5 s covers both.
        return SweepWait;
    }
}
