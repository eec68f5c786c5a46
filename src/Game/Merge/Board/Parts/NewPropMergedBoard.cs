/*
 * Stages a full-screen celebration of one picture, with an optional second one below. Show resets
 * whatever ran before and starts the animations; taps count only after the timeline has set
 * Interactable at 0.55 seconds. A tap goes through Dismiss, which clears the stage with Drop and
 * then calls Hidden. Drop alone clears the subscribers without calling them.
 */
namespace Velmora.Game.Merge;

/// <summary>A new best thing rises huge out of rays and confetti. Once it has risen, a tap closes it.</summary>
public sealed class NewPropMergedBoard : Node, IPressable
{
    public const float ExtraSide = 300, ExtraY = -360;

    const float PictureSide = 620, PictureY = 40, SecondsToRise = 0.55f;

    readonly MergeLook look;
    readonly Sprite rays, picture, extra;
    readonly Node title, tip, confetti, middle;

    public NewPropMergedBoard(MergeLook look, string headline = "Merge.NewItem")
    {
        this.look = look;
        (Stretch, TakesTaps, Active) = (true, true, false);
        Children =
        [
            new Backdrop { Color = look.Skin.Rim.Darker(0.62f).WithAlpha(226), TakesTaps = false },
            middle = new Node
            {
                Children =
                [
                    rays = new Sprite("Sign[Rays]", 1200, 1200) { Y = PictureY },
                    new Sprite("Sign[Glow]", 900, 900) { Y = PictureY },
                    confetti = new Node { Y = PictureY },
                    picture = new Sprite { Size = new(PictureSide) },
                ],
            },
            extra = new Sprite { Size = new(ExtraSide), Y = ExtraY },
            title = new Ribbon(720, 150, Skin.Yellow, headline) { Y = 560 },
            tip = new RichTextLocalize("Common.Tap to continue", TextLooks.Gold, 54) { Y = -560, Size = new(900, 80) },
        ];
    }

    /// <summary>Runs once, when the player closes it.</summary>
    public event Action? Hidden;

    /// <summary>
    /// The activity's best prop has a picture of its own: an AssetName of "cake" gives "cake_2".
    /// </summary>
    public void Show(PropLogic prop) =>
        Show(look.Picture(prop.PropId == prop.Board.Activity.MaxPropId ? $"{prop.AssetName}_2" : prop.AssetName));

    public void Show(string pictureKey)
    {
        // Drop empties Hidden, so handlers added before Show are kept here and put back; without
        // that, closing would tell nobody.
        var earlier = Hidden;
        Drop();
        Hidden = earlier;
        Active = true;
        picture.Key = pictureKey;
        extra.Active = false;
        middle.Y = 0;
        // Starts 260 below its place, at -220, and rises to 40.
        picture.Y = PictureY - 260;
        picture.Scale = 0;
        title.Scale = 0;
        tip.Scale = 0;
        rays.Rotation = 0;
        confetti.Add(MergeEffects.Fountain(look));
        rays.RotateTo(-360, 24).SetEase(Ease.Linear).SetLoops(-1);
        Tween.Sequence(this)
            .Insert(0, title.ScaleTo(1, 0.4f).SetEase(Ease.OutBack))
            .Insert(0.1f, picture.ScaleTo(1, 0.45f).SetEase(Ease.OutBack))
            .Insert(0.1f, picture.MoveYTo(PictureY, 0.45f).SetEase(Ease.OutCubic))
            .Insert(0.3f, tip.ScaleTo(1, 0.35f).SetEase(Ease.OutBack))
            .CallAt(SecondsToRise, () => Interactable = true);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_shopBuySuccess));
    }

    /// <summary>Something comes with it, and stands below it.</summary>
    public void ShowExtra(string pictureKey)
    {
        // Call this after Show, which hides the extra and sets the middle back to 0.
        extra.Active = true;
        extra.Key = pictureKey;
        extra.Scale = 0;
        middle.Y = 110;
        Tween.Sequence(this).Insert(0.3f, extra.ScaleTo(1, 0.45f).SetEase(Ease.OutBack));
    }

    public void OnClick(Pointer pointer) => Dismiss();

    /// <summary>Not before it has risen.</summary>
    public void Dismiss()
    {
        if (!Interactable) return;
        // Taken before Drop clears it and called after, so a handler can call Show again without
        // its new state being wiped.
        var hidden = Hidden;
        Drop();
        hidden?.Invoke();
    }

    /// <summary>Goes without telling anybody.</summary>
    public void Drop()
    {
        (Active, Interactable, Hidden) = (false, false, null);
        this.KillTweens();
        // The turn loops for ever on the rays themselves, outside the sequence on this node, and
        // needs its own stop.
        rays.KillTweens();
        confetti.DestroyChildren();
    }
}
