using Velmora.Game.Activities;
using Velmora.Game.Shop;

namespace Velmora.Game.EndlessChest;

/// <summary>One link of the chain: a velvet cushion with what it holds, its button, and a lock until its turn has come.</summary>
public sealed class EndlessChestItem : Node
{
    /// <summary>A price isn't where the free ones are taken: a thumb that stays in one place never slides onto it.</summary>
    const float FreeY = -128, PriceY = 112;

    readonly Sprite light, padlock;
    readonly Node goods;
    readonly CandyButton button;
    readonly List<ItemData> content;
    readonly Skin skin;

    public EndlessChestItem(int place, Action opened, Action<List<ItemData>, Vector2> showContent)
    {
        (Place, Name, content) = (place, $"Link{place}", ChestChain.ContentOf(place));
        var order = ChestChain.OrderFor(place);
        var isNext = place == ChestChain.Current;
        var buttonY = order == null ? FreeY : PriceY;
        Children =
        [
            light = new Sprite("Sign[Glow]", 640, 600) { Alpha = isNext ? 1 : 0 },
            new Sprite(order == null ? "Vault[Cushion]" : "Vault[RoyalCushion]") { Y = -10 },
            goods = new Node { Y = order == null ? 56 : -62 },
            button = order == null ? new CandyButton(290, 112, Skin.Yellow, "Common.Free") : new CommonBuyButton(290, 112),
            padlock = new Sprite("Sign[Lock]", 92, 92) { Position = new(146, buttonY + 16), Active = !isNext },
        ];
        (button.Name, button.Y, skin) = ($"Open{place}", buttonY, button.Skin);
        if (!isNext) button.Skin = Skin.Grey;
        if (order != null) ((CommonBuyButton)button).Init(order, opened);
        var buy = button.Clicked;
        button.Clicked = () =>
        {
            if (place > ChestChain.Current) Refuse();
            else if (order != null && place == ChestChain.Current) buy?.Invoke();
            else if (ChestChain.OpenFree(place)) opened();
        };
        if (ChestChain.At(place) is { IsHaveChest: true } row) ShowChest(row.RewardChestID, showContent);
        else ShowItems();
    }

    public int Place { get; }

    /// <summary>Its content springs up, and a tick takes the button's place.</summary>
    public void ShowOpened()
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationObjectFinished));
        button.ScaleTo(0, 0.2f).SetEase(Ease.InBack);
        goods.ScaleTo(0, 0.2f);
        Add(new Sprite("Sign[Tick]", 150, 150) { Scale = 0 }).ScaleTo(1, 0.2f).SetDelay(0.2f).SetEase(Ease.OutBack);
        RewardEffects.Pop(this, goods.Position);
        var places = EngineUtility.GetAveragePosition(CanvasPosition + new Vector2(0, 110), new(150, 0), content.Count);
        foreach (var (i, item) in content.Index()) RewardGetTip.Show(Parent!.Parent!, item, places[i], delay: i * 0.2f);
    }

    /// <summary>The lock springs and falls.</summary>
    public void PlayBgAnim()
    {
        GameManager.Sound.PlayAudio("SFX_goldenpass_presentlocked");
        light.FadeTo(1, 1);
        button.Skin = skin;
        padlock.KillTweens(complete: true);
        Tween.Sequence(padlock)
            .Append(padlock.PunchRotation(24, 0.35f, swings: 6))
            .Call(() => RewardEffects.Hit(this, padlock.Position))
            .Append(padlock.JumpTo(padlock.Position + new Vector2(70, -160), 150, 0.45f))
            .Join(padlock.RotateTo(-130, 0.45f))
            .Join(padlock.FadeTo(0, 0.45f).SetEase(Ease.InCubic));
    }

    void Refuse()
    {
        padlock.KillTweens(complete: true);
        padlock.PunchRotation(20, 0.4f, swings: 6);
        GameManager.UI.ShowWeakHint("Endless.Claim previous offer to unlock", new Vector2(0, 144));
    }

    void ShowItems()
    {
        var size = content.Count switch { 1 => 190, 2 => 160, _ => 124 };
        var places = EngineUtility.GetAveragePosition(Vector2.Zero, new(size + 4, 0), content.Count);
        foreach (var (i, item) in content.Index())
            goods.Add(new ItemSlot(size) { Position = places[i], Look = SlotLook.Bare }).OnInit([item]);
    }

    void ShowChest(int kind, Action<List<ItemData>, Vector2> showContent) => goods.Add(new DelayButton
    {
        Name = $"Help{Place}", Size = new(300, 200), Clicked = () => showContent(content, goods.CanvasPosition),
        Children =
        [
            new Sprite($"TotalItemAtlas[Chest{kind}]", 240, 240) { Y = 14 }, new Badge("?", 60, Skin.Blue) { Position = new(130, 70) },
        ],
    });
}
