using Velmora.Game;

namespace Velmora.Album;

/// <summary>The widgets that every screen uses, in their states.</summary>
sealed class WidgetPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("widgets-counting", driver => driver.Stage.Root.Add(Counting(driver.Stage.Clock.Now))),
    ];

    static Node Counting(DateTime now) => Sheet(
    [
        .. Row(700, 250, [new TimeSpan(2, 5, 10, 0), new(23, 59, 12), new(0, 29, 41), new(-1, 0, 0)], left =>
        {
            var bar = new ClockBar(56) { Urgent = left.TotalHours is > 0 and < 1 };
            bar.StartCountdown(now + left);
            return bar;
        }),
        new SimpleSlider(440, 56) { TotalNum = 10, CurrentNum = 3, Position = new(-260, 560) },
        new ClockFace(300) { RunsByItself = true, Y = 200 },
    ]);

    static Node Sheet(Node[] widgets) => new Shape(1080, 1920, Palette.Colors("BDE9FF DDF3E4 FFEBD0")) { Children = widgets };

    static IEnumerable<Node> Row<T>(float y, float pitch, T[] values, Func<T, Node> make) => values.Select((value, i) =>
    {
        var node = make(value);
        node.Position = new((i - (values.Length - 1) / 2f) * pitch, y);
        return node;
    });
}
