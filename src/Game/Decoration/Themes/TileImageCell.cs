/*
 * One row in the list of tile skins, showing a sample of the skin and the action open to the
 * player. UpdateContent loads the skin's data and asks ThemeRules for its offer, which decides the
 * colours and which of tick, event mark and button is visible. OnClicked asks for the offer again
 * and acts on it: put on, buy, or go to the event. Celebrate is a separate entrance for a new
 * skin, and its button animation is cut short by the next UpdateContent.
 */
using System.Globalization;

namespace Velmora.Game.Decoration;

/// <summary>A tile skin: its name, some of its tiles, and the one thing that can be done with it.</summary>
public sealed class TileImageCell : LoopCell
{
    const int SampleCount = 5, FirstKind = 2, ShortageEntrance = 4;

    readonly Card card;
    readonly RichTextLocalize title, eventLimitedMark;
    readonly Node samples, tick;
    readonly CandyButton button;
    /// <summary>
    /// Starts as an empty record, so SkinId can be read before the first UpdateContent.
    /// </summary>
    TileData data = new();

    public TileImageCell() => Children =
    [
        card = new Card(950, 288),
        title = new RichTextLocalize("", MaterialPresetName.Shop_Purple2, 56) { Position = new(-130, 86), Size = new(620, 76) },
        new Well(630, 160) { Position = new(-130, -40) },
        samples = new Node { Position = new(-130, -36) },
        button = new CandyButton(244, 120) { Name = "SkinButton", Position = new(328, -4), Clicked = OnClicked },
        tick = new Sprite("Sign[Tick]", 124, 124) { X = 328 },
        eventLimitedMark = new RichTextLocalize("Decoration.Event only", Skin.Pink.Text, 42) { X = 328, Size = new(240, 150) },
    ];

    public int SkinId => data.ID;

    public override void UpdateContent(int item)
    {
        data = ThemeRules.Skins.GetData(item);
        var offer = ThemeRules.OfferOf(data);
        Name = $"Skin{item}";
        card.Lit = tick.Active = offer == Offer.InUse;
        title.Term = $"General.Theme{item}";
        title.SetMaterialPreset(offer == Offer.InUse ? MaterialPresetName.Text_Orange : MaterialPresetName.Shop_Purple2);
        // Shows the tiles with indices 2 to 6. The integer division gives 2, so they stand at x =
        // -240, -120, 0, 120 and 240, centred in the well.
        EngineUtility.AddChild(samples, () => new Sprite { Size = new(116, 118) }, SampleCount, (i, tile) =>
            (tile.Key, tile.X) = ($"TileIcons{item}[{FirstKind + i}]", (i - SampleCount / 2) * 120));

        // A locked skin that an event can still bring keeps its button, which leads there; any
        // other locked skin gets this mark instead.
        eventLimitedMark.Active = offer == Offer.Locked && !EventSkins.IsToBeWon(item);
        // Exactly one of tick, mark and button shows: the tick when in use, the mark when locked
        // with no event to win it, the button otherwise.
        button.Active = offer != Offer.InUse && !eventLimitedMark.Active;
        button.IsFinal = offer == Offer.ForSale;
        // The cell may have celebrated before this content; without the kill, its button would go
        // on popping or beckoning.
        button.KillTweens();
        button.Scale = 1;
        (button.Skin, button.Icon, button.Text) = offer switch
        {
            Offer.ForSale => (Skin.Green, "Sign[Coin]", data.TilePrice.ToString(CultureInfo.InvariantCulture)),
            Offer.Locked => (Skin.Pink, "", "Common.Go"),
            _ => (Skin.Blue, "", "Decoration.Use"),
        };
    }

    /// <summary>The new tiles leap one after the other, and the button that puts them on the board pops up.</summary>
    public void Celebrate()
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationObjectFinished));
        // Each tile starts its second leap 0.6 seconds after its first, which takes 0.45, so its
        // own leaps don't overlap. The fifth tile leaps last, at 0.6 + 4 * 0.08 = 0.92 seconds.
        for (var round = 0; round < 2; round++)
        {
            foreach (var (i, tile) in samples.Children.Index())
                Tween.Delay(round * 0.6f + i * 0.08f, () => tile.PunchPosition(new(0, 50), 0.45f, swings: 1), tile);
        }
        // An older pop or beckoning would fight over the scale that is set to 0 here and grown
        // back.
        button.KillTweens();
        button.Scale = 0;
        button.ScaleTo(1, 0.4f).SetEase(Ease.OutBack).OnComplete(Beckon);
    }

    /// <summary>The new tiles lie on no board yet: their button asks for a finger.</summary>
    void Beckon() => Tween.Sequence(button)
        .Interval(0.7f)
        .Append(button.ScaleTo(1.16f, 0.2f)).Append(button.ScaleTo(1, 0.2f))
        .Append(button.ScaleTo(1.16f, 0.2f)).Append(button.ScaleTo(1, 0.2f))
        .SetLoops(8);

    void OnClicked()
    {
        // The offer is worked out afresh, as coins or ownership may have changed since the cell
        // was drawn. The purchase itself happens in the guard of the ForSale case: when it
        // succeeds no case matches and nothing more is done here, and only a failure opens the
        // shop.
        switch (ThemeRules.OfferOf(data))
        {
            case Offer.Owned:
                GameManager.PlayerData.TileImageIndex = data.ID;
                GameManager.Firebase.RecordMessageByEvent("Theme_Tile_Use", ("TileId", data.ID));
                break;
            case Offer.ForSale when !ThemeRules.TryBuySkin(data):
                GameManager.Firebase.RecordMessageByEvent("Coin_Not_Enough", ("EntranceID", ShortageEntrance));
                GameManager.Purchase.OpenShop();
                break;
            case Offer.Locked when EventSkins.IsToBeWon(data.ID):
                GameManager.UI.HideUIForm(nameof(ChangeImagePanel));
                EventSkins.OpenEvent();
                break;
        }
    }
}
