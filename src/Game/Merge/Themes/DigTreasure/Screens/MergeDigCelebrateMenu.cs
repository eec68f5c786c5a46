/*
 * Plays a banner over the whole screen; the nodes are built once, start hidden, and are used again
 * for each mark. Show records the mark, resets what the last run left behind, and starts one tween
 * sequence that ends in Hide. Hide also serves an early press and the main menu's clean-up, so it
 * has to work at any point of the sequence.
 */
namespace Velmora.Game.Merge;

/// <summary>A banner across the mine at every full thousand metres. It goes by itself, or earlier at a press.</summary>
sealed class MergeDigCelebrateMenu : Node, IPressable
{
    /// <summary>The first marks have words of their own; later ones draw from the rest.</summary>
    const int OwnWords = 4, AllWords = 14;

    const float SecondsBeforeSkip = 0.7f, Seconds = 2.3f;

    readonly Ribbon headline;
    readonly RichTextLocalize reached;
    readonly Node rays, fireworks;
    bool canSkip;

    public MergeDigCelebrateMenu(MergeLook look)
    {
        (Stretch, TakesTaps, Active) = (true, true, false);
        Children =
        [
            new Backdrop { Color = look.Skin.Rim.Darker(0.6f).WithAlpha(170), TakesTaps = false },
            rays = new Sprite("Sign[Rays]", 1000, 1000) { Y = 260 },
            fireworks = new Node(),
            new Sprite(look.Box, 330, 330) { Y = 300 },
            headline = new Ribbon(840, 170, Skin.Yellow) { Y = 90 },
            reached = new RichTextLocalize("DigMerge.Reached", TextLooks.Gold, 84) { Y = -110, Size = new(940, 130) },
        ];
    }

    public void Show(int metres)
    {
        var mark = metres / MineDepth.MetresAMark;
        // Marked before anything is seen, so HasNewMark turns false at once and a banner cut short
        // isn't shown again.
        MineDepth.TakeMark();
        // At 2000 metres the mark is 2 and takes headline 2; from mark 5 on, a number from 5 to 14
        // is drawn.
        headline.Text = $"DigMerge.Congratulation{(mark <= OwnWords ? mark : Stage.Current.Random.Next(OwnWords + 1, AllWords + 1))}";
        reached.SetParameterValue("0", $"{metres}");
        Active = true;
        Alpha = 1;
        headline.Scale = 0;
        reached.Scale = 0;
        rays.Rotation = 0;
        Tween.Sequence(this)
            .Insert(0, rays.RotateTo(-40, Seconds).SetEase(Ease.Linear))
            .Insert(0, headline.ScaleTo(1, 0.4f).SetEase(Ease.OutBack))
            .CallAt(0.4f, () => MineEffects.Fireworks(fireworks))
            .Insert(0.4f, reached.ScaleTo(1, 0.4f).SetEase(Ease.OutBack))
            .CallAt(SecondsBeforeSkip, () => canSkip = true)
            .Insert(Seconds - 0.2f, this.FadeTo(0, 0.2f))
            .CallAt(Seconds, Hide);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DigTreasure_Progress_Celebration));
    }

    public void OnPress(Pointer pointer)
    {
        if (canSkip) Hide();
    }

    public void Hide()
    {
        // Without this, steps still to come, such as the fireworks or canSkip, would run on a
        // hidden banner.
        this.KillTweens();
        fireworks.DestroyChildren();
        (Active, canSkip) = (false, false);
    }
}
