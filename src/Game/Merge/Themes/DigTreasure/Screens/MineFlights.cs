/*
 * Plays short flights over the mine screen. Each public method puts a throwaway node on the canvas
 * through Put, moves it with tweens and destroys it when the last one ends. Finds and fossils
 * differ in how they set out and share SendTo for the landing at the collection. No flight is kept
 * in a field, so several can be in the air together.
 */
namespace Velmora.Game.Merge;

/// <summary>
/// What flies out of the mine: the splinters of a gem to the bar, new finds to the collection, the top rows to the storage.
/// </summary>
sealed class MineFlights(MergeLook look) : Node
{
    /// <summary>
    /// Whole division sets the number of splinters: 50 points send 5, 58 also send 5, and fewer
    /// than 10 send none, though the number still shows them.
    /// </summary>
    const int PointsASplinter = 10;

    public void ShowPoints(GemProp gem, Vector2 from, StageBar bar)
    {
        var chip = look.Picture(gem.Board.Tables.Props.GetDataRow(gem.Board.Tables.RouteOf(gem.PropId)!.MergeRoute[0])!.AssetName);
        for (var i = 0; i < gem.Points / PointsASplinter; i++)
        {
            var splinter = Put(new Sprite(chip, 130, 130), from);
            // SinCosPi counts in half turns, so 1.2 to 1.8 means 216 to 324 degrees. The sine is
            // negative there and Y grows upwards, so splinters first burst downwards.
            var (sin, cos) = float.SinCosPi(Stage.Current.Random.Float(1.2f, 1.8f));
            var reach = Stage.Current.Random.Float(70, 190);
            Tween.Sequence(splinter)
                .Append(splinter.MoveToCanvas(from + new Vector2(cos, sin) * reach, 0.2f))
                .Interval(0.03f * i)
                .Append(splinter.MoveToCanvas(bar.GemPlace, 0.4f).SetEase(Ease.InOutQuart))
                .Call(bar.ShowStageHitAnim)
                .Call(splinter.Destroy);
        }

        ShowNumber($"+{gem.Points}", from);
        MergeEffects.Play("PropMergeEffect", this, from);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DigTreasure_Recycle_Gem));
    }

    /// <summary>It wags where it was found, and then leaves.</summary>
    public void ShowFind(PropLogic prop, Vector2 from, CollectionSign sign)
    {
        var icon = Put(new Sprite(look.Picture(prop.AssetName), 170, 170) { Scale = 0 }, from);
        icon.ScaleTo(1, 0.2f).SetDelay(0.3f);
        // Four swings there and back leave the icon upright again. They end at about 0.8 s, just
        // after the flight starts at 0.7 s.
        icon.RotateTo(15, 0.1f).SetDelay(0.4f).SetEase(Ease.InOutSine).SetLoops(4, yoyo: true);
        SendTo(sign, icon, icon.MoveToCanvas(sign.CanvasPosition, 0.6f).SetDelay(0.7f).SetEase(Ease.InBack));
    }

    /// <summary>From the middle of the screen, where its card stood.</summary>
    public void ShowFossil(PropLogic fossil, CollectionSign sign)
    {
        var icon = Put(new Sprite(look.Picture(fossil.AssetName), 620, 620), new(0, 40));
        icon.ScaleTo(0.2f, 0.56f).SetEase(Ease.InCubic);
        SendTo(sign, icon, icon.MoveToCanvas(sign.CanvasPosition, 0.56f).SetEase(Ease.InBack));
    }

    /// <summary>A row's things drop into the basket one after another, the nearest first.</summary>
    public void ShowStored(string picture, Vector2 from, Node basket)
    {
        const float secondsAcross = 0.3f;
        var thing = Put(new Sprite("Sign[Glow]", 200, 200) { Children = [new Sprite(picture, 96, 96)] }, from);
        // Time grows with the sideways distance: 0.5 s straight above the basket, 0.8 s from a
        // full board width away. That spreads the landings of one row.
        var seconds = 0.5f + secondsAcross * MathF.Abs(from.X - basket.CanvasPosition.X) / (MineDepth.Cols * MineArt.Cell);
        thing.MoveToCanvas(basket.CanvasPosition, seconds).SetEase(Ease.InQuad).OnComplete(() =>
        {
            thing.Destroy();
            basket.Nudge();
        });
    }

    /// <summary>
    /// The flight must be the icon's last tween to end, because its completion destroys the icon.
    /// The sound belongs to the start, the effect and the nudge to the landing.
    /// </summary>
    void SendTo(CollectionSign sign, Node icon, Tween flight)
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Merge_Unlock_New_Item));
        flight.OnComplete(() =>
        {
            icon.Destroy();
            MergeEffects.Play("PropMergeEffect", this, sign.CanvasPosition);
            sign.Nudge();
        });
    }

    void ShowNumber(string text, Vector2 from)
    {
        var number = Put(new RichText(TextLooks.Gold, 84, text) { Scale = 0 }, from);
        Tween.Sequence(number)
            .Insert(0, number.ScaleTo(1, 0.4f).SetEase(Ease.OutBack))
            .Insert(0.4f, number.MoveYTo(number.Y + 96, 0.6f).SetEase(Ease.InSine))
            .Insert(0.8f, number.FadeTo(0, 0.2f))
            .Call(number.Destroy);
    }

    T Put<T>(T node, Vector2 canvasPlace) where T : Node
    {
        // The node is added first, since its place on the canvas depends on its parent.
        Add(node).CanvasPosition = canvasPlace;
        return node;
    }
}
