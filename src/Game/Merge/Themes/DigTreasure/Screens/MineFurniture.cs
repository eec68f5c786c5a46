namespace Velmora.Game.Merge;

/// <summary>The pickaxes in stock; a tap offers more.</summary>
sealed class PickaxeBar : CandyButton
{
    readonly MergeLook look;
    readonly RichText count;
    readonly Sprite plus;

    public PickaxeBar(MergeLook look) : base(400, 140, look.Skin)
    {
        this.look = look;
        (Name, Clicked) = ("Pickaxes", OfferMore);
        Icon = Add(new Sprite(look.Box, 210, 210) { Position = new(-150, 16) });
        count = Add(new RichText(look.Skin.Text, 78) { Position = new(34, 6), Size = new(170, 100), Wrap = false });
        plus = Add(new Sprite("Sign[Plus]", 84, 84) { Position = new(172, 4) });
    }

    public new Node Icon { get; }

    public void Refresh(MergeActivityBase activity) =>
        (count.Text, plus.Active) = ($"{MergeManager.PlayerData.MergeEnergyBoxNum}", !activity.IsOver);

    public void OfferMore()
    {
        if (MergeManager.Instance.Activity is { IsOver: false }) look.Show(nameof(MergeGetBoxMenu));
    }
}

/// <summary>The way to the collection, and where new finds fly to.</summary>
sealed class CollectionSign : CandyButton
{
    public CollectionSign(MergeLook look) : base(136, 130, Skin.Ivory)
    {
        (Name, Icon) = ("Collection", look.Picture("Book"));
        Clicked = () => GameManager.UI.ShowUIForm(nameof(MergeInfoMenu_DigTreasure));
    }

    /// <summary>Green gems come with the first dig, and fossils have a card of their own.</summary>
    public static bool Greets(int propId) =>
        PropIds.FamilyOf(propId) is PropIds.ChestFamily or MineIds.Cups or MineIds.RedGems or MineIds.BlueGems or MineIds.Finds;
}

/// <summary>The metres, on a brass plate on the upper beam.</summary>
sealed class DepthPlate : ButtonFace
{
    int shown;

    public DepthPlate() : base(290, 84, Skin.Yellow) => (BlocksTaps, FontSize) = (false, 52);

    public void Show(int metres)
    {
        this.KillTweens(complete: true);
        Write(metres);
    }

    /// <summary>In tens: every new number has to be drawn.</summary>
    public void CountTo(int metres, float seconds) =>
        Tween.Value(shown, metres, seconds, value => Write((int)MathF.Round(value / 10) * 10), this).SetEase(Ease.Linear);

    void Write(int metres) => (shown, Text) = (metres, GameManager.Localization.GetString("Unit.Metres", $"{metres}"));
}

/// <summary>What a locked chest wants.</summary>
sealed class LockPromptBox : PromptBox
{
    const float Seconds = 1.8f;

    public LockPromptBox(MergeLook look)
    {
        (BlocksTaps, CenterOffset) = (false, 90);
        Hold(new Sprite(look.Picture("Key"), 140, 140));
    }

    public void Show(Vector2 canvasPlace) => ShowPromptBox(PromptBoxShowDirection.Up, canvasPlace, Seconds);

    protected override Vector2 Arrange() => new(190, 170);
}
