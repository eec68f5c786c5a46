namespace Velmora.Game.Merge;

/// <summary>The fat parcel that hands out the energy boxes. When they have run out, it offers more.</summary>
public sealed class SupplyButton : DelayButton
{
    const float GetMoreDelay = 0.7f;

    readonly Node parcel;
    readonly Sprite box;
    readonly Badge count;
    readonly CandyButton getMore;

    public SupplyButton(MergeLook look)
    {
        Name = "Supply";
        Size = new(270, 250);
        DelayTime = 0;
        BtnAnimType = BtnAnimType.None;
        Sound = "";
        Children =
        [
            parcel = new Node
            {
                Children =
                [
                    new Sprite("Sign[Glow]", 420, 380),
                    box = new Sprite(look.Box, 260, 260) { Pivot = Anchors.Bottom, Y = -126 },
                    count = new Badge("", 76, Skin.Red) { Position = new(104, -78) },
                ],
            },
            getMore = new CandyButton(380, 150, Skin.Yellow, "Merge.GetMore")
            {
                Name = "GetMore", Icon = look.Box, Active = false, Clicked = () => look.Show(nameof(MergeGetBoxMenu)),
            },
        ];
    }

    /// <param name="stored">Things that it hands out before the boxes.</param>
    /// <param name="picture">What comes next, where it shows that in place of the parcel.</param>
    public void Refresh(MergeActivityBase activity, int stored = 0, string? picture = null)
    {
        var boxes = MergeManager.PlayerData.MergeEnergyBoxNum + stored;
        box.Key = picture ?? activity.Look.Box;
        var hasJustRunOut = parcel.Active && boxes == 0 && ActiveInTree;
        count.Count = boxes;
        parcel.Active = TakesTaps = boxes > 0;
        getMore.Active = boxes == 0 && activity is { IsOver: false, IsComplete: false };
        if (!hasJustRunOut) return;

        // a finger that is still tapping shall not land on the offer
        MergeEffects.Play("PropMergeEffect", this, CanvasPosition);
        getMore.KillTweens();
        getMore.Scale = 0;
        getMore.ScaleTo(1, 0.3f).SetDelay(GetMoreDelay).SetEase(Ease.OutBack);
    }

    /// <summary>For a board on which it shows single things, which need a button to lie on.</summary>
    public void ShowOnCandy(Skin skin)
    {
        parcel.Add(new ButtonFace(270, 230, skin) { Stitched = true }, 1);
        (box.Size, box.Y) = (new(230), -104);
    }

    /// <summary>A reward has flown in.</summary>
    public void Receive()
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
        MergeEffects.Play("FX_ItemGenerate", this, CanvasPosition);
        Squash();
    }

    public void Squash()
    {
        box.KillTweens();
        box.ScaleXY = new(1.18f, 0.76f);
        box.ScaleTo(Vector2.One, 0.5f).SetEase(Ease.OutElastic);
    }

    public override void OnClick(Pointer pointer)
    {
        Squash();
        base.OnClick(pointer);
    }
}
