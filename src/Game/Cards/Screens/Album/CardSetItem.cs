/*
 * Builds one album tile and keeps it in one of three states: a progress bar, a claim button or a
 * finished tick. The constructor lays out the nodes for all three and then calls Refresh, which
 * reads CardPrizes and CardUtil and switches nodes on or off. When a prize starts to wait,
 * RevealClaim animates the change from bar to button. Nothing is paid here: a tap only opens the
 * book on this set, and the claim is made there.
 */
namespace Velmora.Game.Cards;

/// <summary>A set in the album: how far it is, or that it waits to be claimed, or that it is done. A tap opens the book on it.</summary>
public sealed class CardSetItem : DelayButton
{
    const float FootY = -150;

    readonly CardSet set;
    readonly SimpleSlider simpleSlider;
    readonly Node newTag, claimButton, completeText, tick, glow;

    public CardSetItem(CardAlbum album, CardSet set)
    {
        this.set = set;
        Name = $"Set{set.CardSetID}";
        Size = new(300, 370);
        Sound = "SFX_UI_open";
        Clicked = OpenBook;
        Children =
        [
            glow = new Sprite("Sign[Glow]", 480, 480) { Y = 30, Tint = Palette.Hex("FFC030") },
            new SetEmblem(album, set.CardSetID) { Y = 16, Scale = 0.9f },
            simpleSlider = new SimpleSlider(220, 44) { Y = FootY },
            claimButton = new ButtonFace(210, 66, Skin.Green, "Common.Claim") { Y = FootY, Active = false },
            completeText = new Badge("Card.Complete", 48, Skin.Green) { Y = FootY },
            tick = new Sprite("Sign[Tick]", 84, 84) { Position = new(104, 140) },
            newTag = new Badge("Common.New", 54) { Position = new(80, 148), Rotation = -10 },
        ];
        Refresh();
    }

    public void Refresh()
    {
        var (isClaimed, waits) = (CardPrizes.IsClaimed(set), CardPrizes.WaitsForClaim(set));
        tick.Active = completeText.Active = isClaimed;
        newTag.Active = !isClaimed && CardUtil.HasNew(set);
        simpleSlider.Show(CardUtil.CardSetCollectNum(set), set.CardDict.Count);
        // The button's own Active flag remembers that the reveal has run, so repeated refreshes
        // neither restart it nor touch the shrunken bar.
        if (waits && !claimButton.Active) RevealClaim();
        if (waits) return;
        // The reveal runs as a sequence on claimButton. If it were left alive, its callback would
        // light the glow again after the next line has put it out.
        claimButton.KillTweens();
        (claimButton.Active, glow.Active, simpleSlider.Active) = (false, false, !isClaimed);
    }

    /// <summary>The full bar bursts, and the word to claim takes its place.</summary>
    void RevealClaim()
    {
        (claimButton.Active, claimButton.Scale, glow.Active) = (true, 0, false);
        Tween.Sequence(claimButton)
            .Interval(0.5f)
            .Append(simpleSlider.ScaleTo(1.1f, 0.2f))
            .Append(simpleSlider.ScaleTo(0, 0.1f))
            .Append(claimButton.ScaleTo(1, 0.1f))
            .Call(() =>
            {
                glow.Active = true;
                RewardEffects.Pop(this, claimButton.Position);
                GameManager.Sound.PlayAudio("Card_Collection_Set_Completed_Shrink_Tips");
                EngineUtility.PlayerVibrator(EVibatorType.Medium);
            })
            .Append(claimButton.ScaleTo(1.1f, 0.05f))
            .Append(claimButton.ScaleTo(1, 0.1f));
    }

    void OpenBook()
    {
        // The stronger buzz goes with a tap on a tile that shows the claim button.
        EngineUtility.PlayerVibrator(claimButton.Active ? EVibatorType.Medium : EVibatorType.Short);
        CardForms.Show<CardSetBookMenu>(set.CardSetID);
    }
}
