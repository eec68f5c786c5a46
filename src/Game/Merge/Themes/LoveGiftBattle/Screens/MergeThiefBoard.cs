/*
 * Plays the thief's side of the battle: his health bar, the numbers that fly off him, his speech
 * and the gift he leaves. Show must come first, as it sets the battle that the bar and the taps
 * read. Pelt sends off a bouquet and starts Suffer, which queues the hits when the flowers arrive;
 * the figure's sneezes come back through OnHeard and take them off the queue. What is shown thus
 * lags behind ThiefBattle.Damage until Refresh brings the two together.
 */
using System.Collections;

namespace Velmora.Game.Merge;

/// <summary>Jasper on his balcony, with what he can still bear and the gifts he holds. Hits show after they count.</summary>
public sealed class MergeThiefBoard : Node
{
    const float ThiefY = 490, BarY = 302, FlightSeconds = 0.7f, SpeechSeconds = 3;
    const int Cheers = 5, Taunts = 3, UnitsInColor = 2;

    static readonly Vector2[] NumberPlaces = [new(-230, 470), new(-150, 580), new(130, 570)];
    static readonly Skin[] BarColors = [Skin.Green, Skin.Yellow, Skin.Red];

    readonly MergeMainMenuBase menu;
    readonly ThiefFigure thief;
    readonly GiftStrip strip;
    readonly ProgressBar bar;
    readonly RichTextLocalize allWon;
    readonly TextPromptBox speech;
    readonly Queue<ThiefHit> landed = new();
    readonly RichText?[] numbers = new RichText?[NumberPlaces.Length];
    ThiefBattle battle = null!;
    RichTextLocalize? cheer;
    int shownDamage, shownHits, taunt;
    string greeting = "DateMerge.EnterDialog2";

    public MergeThiefBoard(MergeMainMenuBase menu)
    {
        (this.menu, KeepsSides) = (menu, true);
        Children =
        [
            strip = new GiftStrip(menu.Look) { Y = 696 },
            thief = new ThiefFigure(menu.Look) { Y = ThiefY, Heard = OnHeard },
            new Sprite(menu.Look.Picture("Railing")) { Y = 316 },
            Balcony = new DelayButton { Name = "Jasper", Size = new(560, 370), Y = 450, DelayTime = 0, Clicked = Taunt },
            bar = new ProgressBar(520, 50) { Y = BarY },
            allWon = new RichTextLocalize("DateMerge.CompleteTip", menu.Look.Skin.Text, 52) { Y = ThiefY + 10, Size = new(800, 200) },
            speech = new TextPromptBox { BlocksTaps = false, TextMaxWidth = 300, CenterOffset = 130 },
        ];
    }

    /// <summary>The stage's gift, by its picture, lies ready to be presented.</summary>
    public required Action<string> GiftDropped { get; init; }

    public DelayButton Balcony { get; }

    /// <summary>
    /// Stays put while he rises or falls, because his motions move a child of the figure and not
    /// the figure itself.
    /// </summary>
    public Vector2 SackPlace => thief.ToCanvas(new(150, 0));

    /// <param name="isThere">False: he has yet to make his entrance.</param>
    public void Show(ThiefBattle shown, bool isThere)
    {
        battle = shown;
        Refresh(seconds: 0.01f);
        thief.Active &= isThere;
        thief.Play("idle", loop: true);
    }

    /// <summary>
    /// Makes him visible itself, since Show may have hidden him, and sets the greeting before the
    /// motion starts: the chuckle inside "in" is what speaks it.
    /// </summary>
    public void ShowThiefFirstEnterAnim()
    {
        (thief.Active, greeting) = (true, "DateMerge.EnterDialog1");
        thief.PlayOnce("in");
    }

    public void ShowThiefJokeAnim() => thief.PlayOnce("joke");

    public void Hush() => speech.HidePromptBox();

    public void ShowNextStage()
    {
        Hush();
        Refresh(seconds: 0.5f);
        thief.PlayOnce("in");
    }

    /// <summary>Three flowers leave the bouquet and fly at his nose.</summary>
    /// <param name="air">A node above the board.</param>
    public void Pelt(BouquetThrown thrown, Node air)
    {
        var from = menu.Board.CanvasPlaceOf(thrown.From);
        for (var i = 0; i < thrown.Hits.Length; i++)
        {
            var flower = air.Add(new Sprite(ThiefArt.Missiles[i], 130, 130));
            flower.CanvasPosition = from;
            // Flowers leave at 0.25, 0.57 and 0.89 seconds and land at 0.86, 1.18 and 1.50. Suffer
            // starts the sneezes at 0.7, and they come 0.16, 0.48 and 0.80 later, so a flower
            // lands just as he sneezes.
            var (start, end) = (0.25f + i * ThiefFigure.Beat, FlightSeconds + (i + 0.5f) * ThiefFigure.Beat);
            Tween.Sequence(flower)
                .Insert(0, flower.MoveTo(flower.Position + new Vector2((i - 1) * 110, i == 1 ? -120 : -70), 0.2f))
                .Insert(0, flower.RotateTo(500 + 400 * i, end).SetEase(Ease.Linear))
                .CallAt(start, () => GameManager.Sound.PlayAudio("SFX_Pinata_Stick_Fly"))
                .Insert(start, flower.MoveToCanvas(thief.CanvasPosition, end - start).SetEase(Ease.InCubic))
                .OnComplete(flower.Destroy);
        }
        Run(Suffer(thrown, air));
    }

    IEnumerator Suffer(BouquetThrown thrown, Node air)
    {
        yield return Wait.Seconds(FlightSeconds);
        while (landed.Count > 0) ShowHit(); // of a bouquet whose sneezes this one cuts short
        // Queued on arrival and not when thrown, so a sneeze from the bouquet before can't take a
        // hit of this one.
        foreach (var hit in thrown.Hits) landed.Enqueue(hit);
        Hush();
        cheer?.Destroy();
        cheer = new($"DateMerge.HitDialog{Stage.Current.Random.Next(Cheers) + 1}", menu.Look.Skin.Text, 58) { Size = new(280, 150) };
        Flash(cheer, new(340, 500));
        if (!thrown.IsLast)
        {
            thief.PlayOnce("hit");
            yield break;
        }

        // Play and not PlayOnce, so he doesn't fall back into idle after flying off. This motion
        // sneezes three times too, which shows the last hits, and lifts him from 1.4 seconds on.
        thief.Play("out");
        yield return Wait.Seconds(1.4f);
        Say("DateMerge.ArrogantFly");
        yield return Wait.Seconds(1.1f); // until he has risen out of its way
        // The stage is read here, about 3.2 seconds after the throw, so CurStage must not move on
        // before GiftDropped has been called.
        var gift = air.Add(new Sprite(menu.Look.Picture($"Gift_{ThiefBattle.CurStage}"), 260, 260) { Scale = 0 });
        gift.CanvasPosition = SackPlace + new Vector2(0, 180);
        gift.ScaleTo(1, 0.3f);
        yield return gift.JumpTo(new(0, ThiefY - 40), 60, 0.5f);
        yield return gift.PunchScale(0.15f, 0.6f);
        GiftDropped(gift.Key);
        gift.Destroy();
    }

    /// <summary>
    /// A greeting set by ShowThiefFirstEnterAnim is spoken once; after a chuckle the usual one is
    /// back. A sneeze with nothing queued changes nothing on the board.
    /// </summary>
    void OnHeard(string happening)
    {
        if (happening == ThiefFigure.Sneeze && landed.Count > 0) ShowHit();
        if (happening != ThiefFigure.Chuckle) return;
        Say(greeting);
        greeting = "DateMerge.EnterDialog2";
    }

    void ShowHit()
    {
        var hit = landed.Dequeue();
        shownDamage += hit.Damage;
        var number = new RichText(hit.IsCritical ? Skin.Red.Text : TextLooks.Gold, hit.IsCritical ? 104 : 72, $"-{hit.Damage}");
        // Goes round the three places, 0, 1, 2, 0, and keeps counting across stages, so successive
        // numbers don't cover each other.
        var place = shownHits++ % NumberPlaces.Length;
        numbers[place]?.Destroy(); // of a bouquet thrown just before
        Flash(numbers[place] = number, NumberPlaces[place]);
        MergeEffects.Play("FX_Petals", this, thief.CanvasPosition, menu.Look.Confetti);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Pop_Element_Break));
        ShowHealth(0.2f);
        for (var i = 0; i < hit.Drops; i++) menu.After(0.1f * i, Drop);
    }

    void Drop()
    {
        if (ThiefBattle.DeliverDrop(menu.Rules)) GameManager.Sound.PlayAudio("SFX_Pinata_Show");
    }

    void Refresh(float seconds)
    {
        shownDamage = ThiefBattle.Damage;
        // These hits are already in ThiefBattle.Damage; left in the queue, they would be
        // subtracted a second time at the next sneeze.
        landed.Clear();
        strip.Show(ThiefBattle.CurStage, seconds);
        thief.Active = bar.Active = battle.Health != null;
        allWon.Active = !bar.Active;
        ShowHealth(seconds);
    }

    void ShowHealth(float seconds)
    {
        if (battle.Health is not { } health) return;
        var left = Math.Max(0, health.TotalUnitValue - shownDamage);
        // Two units to a colour: 0 or 1 passed is green, 2 or 3 yellow, and from 4 on the cap
        // keeps it red.
        bar.Skin = BarColors[Math.Min(health.UnitsPassedBy(shownDamage) / UnitsInColor, BarColors.Length - 1)];
        bar.Text = $"{left}";
        bar.FillTo((float)left / health.TotalUnitValue, seconds);
    }

    /// <summary>
    /// Pops the words to 1.4 by 0.3 seconds and back to 1 by 0.6, fades them from 0.7 to 1.0 and
    /// then destroys them.
    /// </summary>
    void Flash(Node words, Vector2 place)
    {
        (Add(words).Position, words.Scale) = (place, 0);
        Tween.Sequence(words)
            .Append(words.ScaleTo(1.4f, 0.3f).SetEase(Ease.OutExpo))
            .Append(words.ScaleTo(1, 0.3f).SetEase(Ease.OutExpo))
            .Insert(0.7f, words.FadeTo(0, 0.3f))
            .OnComplete(words.Destroy);
    }

    void Taunt()
    {
        if (!thief.Active || battle.IsThiefDefeated) return;
        // Counts up before speaking, so the first tap gives term 2, then 3, then 1.
        taunt = (taunt + 1) % Taunts;
        Say($"DateMerge.ArrogantDialog{taunt + 1}");
        // A joke over "hit" would cut off sneezes that still have to show their hits.
        if (thief.Current == "idle") ShowThiefJokeAnim();
    }

    void Say(string term)
    {
        speech.SetText(term);
        speech.ShowPromptBox(PromptBoxShowDirection.Left, thief.CanvasPosition, SpeechSeconds);
    }
}
