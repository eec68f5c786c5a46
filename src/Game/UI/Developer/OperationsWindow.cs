namespace Velmora.Game;

/// <summary>One scrolling column of buttons by subject. A feature adds its rows to <see cref="Sections"/>.</summary>
sealed partial class OperationsWindow : ScrollView
{
    const int Columns = 3;
    const float RowHeight = 96, ColumnWidth = 334;

    float y;

    public OperationsWindow()
    {
        Place(DeveloperLook.Text("Operations", 44), 70);
        foreach (var (title, rows) in Sections())
        {
            Place(DeveloperLook.Text(title, 34, "FFD77A"), 64);
            PlaceRows(rows);
        }
        Content.Size = new(1020, -y);
    }

    /// <summary>Buttons stand side by side, choosers take a row.</summary>
    void PlaceRows(Node[] rows)
    {
        var column = 0;
        foreach (var row in rows)
        {
            if (column == Columns || (column > 0 && row is not DeveloperButton)) EndRow();
            if (row is not DeveloperButton)
            {
                Place(row, RowHeight);
                continue;
            }
            row.Size = new(ColumnWidth - 12, RowHeight - 12);
            Content.Add(row);
            (row.Anchor, row.Position) = (Anchors.Top, new((column - 1) * ColumnWidth, y - RowHeight / 2));
            column++;
        }
        if (column > 0) EndRow();

        void EndRow()
        {
            y -= RowHeight;
            column = 0;
        }
    }

    void Place(Node row, float height)
    {
        Content.Add(row);
        (row.Anchor, row.Y) = (Anchors.Top, y - height / 2);
        y -= height;
    }

    /// <summary>A number of the settings store that is 0 or 1.</summary>
    static DeveloperButton Switch(string caption, string key, Action<bool>? switched = null) => new(caption, () =>
    {
        var settings = Stage.Current.Settings;
        settings.SetInt(key, settings.GetInt(key) == 1 ? 0 : 1);
        settings.Flush();
        switched?.Invoke(settings.GetInt(key) == 1);
    })
    { IsLit = () => Stage.Current.Settings.GetInt(key) == 1 };

    static DeveloperButton Add(string caption, int count, params TotalItemData[] items) => new(caption, () =>
    {
        foreach (var item in items) Player.AddItemNum(item, count);
    });

    /// <summary>Every open screen shows what is true now; a level begins anew.</summary>
    static void RebuildUI()
    {
        if (GameManager.Scene.SceneType == SceneType.Game) GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.GameToGame));
        else GameManager.UI.RefreshUIByFirebaseLogin();
    }

    static PlayerDataComponent Player => GameManager.PlayerData;
}
