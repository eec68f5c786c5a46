namespace Velmora.Game.Shop;

/// <summary>A poster that sells. Whenever it opens it shows what holds now.</summary>
public abstract class PackMenu : OfferMenu, ICustomOnEscapeBtnClicked
{
    protected PackMenu(PackLook look)
    {
        Skin = look.Skin;
        Children = [new Backdrop(), Poster = new PackPoster(look, OnClose)];
    }

    protected PackPoster Poster { get; }

    protected Skin Skin { get; }

    /// <summary>Null: there is no clock.</summary>
    protected virtual DateTime? EndTime => null;

    /// <summary>Some packs have a small offer for who has never bought anything.</summary>
    protected static bool OneTimePackExist => !GameManager.PlayerData.IsRemoveAds;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        RefreshDisplay();
        Poster.Clock.Active = EndTime != null;
        Poster.Clock.CountdownOver = OnCountdownOver;
        if (EndTime is { } end) Poster.Clock.StartCountdown(end);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        Poster.Clock.OnReset();
        base.OnReset();
    }

    public override void OnClose() => HideSelf();

    public void OnEscapeBtnClicked() => OnClose();

    protected abstract void RefreshDisplay();

    /// <summary>As a rule what is open can still be bought.</summary>
    protected virtual void OnCountdownOver() { }

    /// <summary>Columns side by side, as wide as the room for goods allows.</summary>
    protected PackageColumn[] AddColumns(int count, float height = PackPoster.GoodsHeight, float gap = 16, float footer = 150)
    {
        var width = (PackPoster.GoodsWidth - gap * (count - 1)) / count;
        var middle = new Vector2(0, PackPoster.GoodsY + (PackPoster.GoodsHeight - height) / 2);
        var places = EngineUtility.GetAveragePosition(middle, new(width + gap, 0), count);
        return [.. places.Select(place => Poster.Add(new PackageColumn(width, height, Skin, footer) { Position = place }))];
    }

    /// <summary>Rows from the top down.</summary>
    protected PackageRow[] AddRows(int count, float gap)
    {
        var height = (PackPoster.GoodsHeight - gap * (count - 1)) / count;
        var places = EngineUtility.GetAveragePosition(new(0, PackPoster.GoodsY), new(0, -height - gap), count);
        return [.. places.Select(place => Poster.Add(new PackageRow(PackPoster.GoodsWidth, height, Skin) { Position = place }))];
    }

    /// <summary>A sign in each gap between the cards.</summary>
    protected void AddBetween(PackageCard[] cards, Func<Node> make)
    {
        foreach (var (first, second) in cards.Zip(cards.Skip(1))) Poster.Add(make()).Position = (first.Position + second.Position) / 2;
    }
}

/// <summary>The pack of a season. The name it is opened by tells which year's.</summary>
public abstract class SeasonPackMenu(SeasonalPack pack) : PackMenu(PackLook.Of(pack))
{
    protected PackSeason? Season => Seasons.Table.Find(UIFormName);

    protected override DateTime? EndTime => Season is { } season && season.Covers(Dates.Now) ? season.EndTimeDT : null;
}
