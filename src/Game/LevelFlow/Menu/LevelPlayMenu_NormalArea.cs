/*
 * Fills the well with the level's goal before play, or with cleared and total tiles after a loss.
 * The constructor picks Goal or Outcome by type; Goal takes its number from a cache in DataNode,
 * Outcome from the panel of the lost level.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>The goal of a level: how many tiles it has, and after a loss how many of them were cleared.</summary>
sealed class LevelPlayMenu_NormalArea : Node
{
    public LevelPlayMenu_NormalArea(Vector2 size, LevelPlayType type)
    {
        Children =
        [
            new Well(size.X, size.Y),
            new RichTextLocalize("Level.Target", Skin.Ivory.Text, 52) { Y = size.Y / 2 - 48, Size = new(560, 70) },
            .. type == LevelPlayType.Play ? Goal() : Outcome(),
        ];
    }

    /// <summary>Counting them takes reading the level.</summary>
    static int TileTotalCount
    {
        get
        {
            // The key carries the real level number, so each level has its own entry and is
            // counted once for as long as DataNode keeps it.
            var node = $"TileTotalCount{GameManager.PlayerData.RealLevel(0)}";
            if (!GameManager.DataNode.HasData(node)) GameManager.DataNode.SetData(node, DavoZuzadPanelData.GetNowLevelTileTotalCount());
            return GameManager.DataNode.GetData(node, 0);
        }
    }

    static Node[] Goal() =>
    [
        new TileFan { Position = new(-112, -34), Scale = 0.94f },
        new RichText(TextLooks.Gold, 120, $"x{TileTotalCount}") { Position = new(228, -34), Size = new(280, 150) },
    ];

    static Node[] Outcome()
    {
        // The retry menu opens while the lost level's panel still exists. Without that panel both
        // numbers show as 0.
        var play = GameManager.UI.GetUIForm<DavoZuzadPanel>()?.Play;
        return
        [
            new TileFan
            {
                Y = 4,
                Scale = 0.9f,
                Children = [new SymbolPicture(Symbol.Cross, Skin.Red, 96) { Position = new(170, -52), Tint = Skin.Red.Bottom }],
            },
            new RichText(TextLooks.Reading, 76, $"<color=#F74243>{play?.ClearedCount ?? 0}</color> / {play?.TotalCount ?? 0}") { Y = -122 },
        ];
    }
}
