using static Velmora.Game.Art.Outlines;

namespace Velmora.Places;

/// <summary>
/// A place of the story: its land, and each thing where it belongs on it. All of it is drawn on the canvas from (0, 0) to (1080, 1920);
/// the land goes on above and below, to <see cref="SceneFrame.Top"/> and <see cref="SceneFrame.Bottom"/>.
/// </summary>
abstract class Place
{
    readonly List<PlacePiece> pieces = [];
    readonly List<PlaceLight> lights = [];
    readonly List<MovingPart> movingParts = [];

    /// <summary>From the farthest to the nearest.</summary>
    public IReadOnlyList<PlacePiece> Pieces => pieces;

    /// <summary>What the objects' own light shows of the land.</summary>
    public IReadOnlyList<PlaceLight> Lights => lights;

    /// <summary>What lives by itself, for as long as the place is seen.</summary>
    public IReadOnlyList<MovingPart> MovingParts => movingParts;

    /// <summary>Where its two people touch the ground.</summary>
    public abstract SKPoint[] Feet { get; }

    /// <summary>The light on its people: by night their colours are darker.</summary>
    public virtual SKColor LightOnPeople => SKColors.White;

    /// <summary>What drifts through the air.</summary>
    public virtual SceneAir Air => SceneAir.None;

    /// <summary>What the place is known for: its emblem shows this object.</summary>
    public virtual int Landmark => pieces.Where(piece => piece.PositionId > 0).MaxBy(piece => piece.Box.Width * piece.Box.Height)!.PositionId;

    /// <summary>What never changes.</summary>
    public abstract void DrawLand(SKCanvas canvas);

    /// <summary>What adorns the land once all of it is awake; it lies on the land, behind every thing.</summary>
    public virtual void DrawFestive(SKCanvas canvas) { }

    /// <summary>An object of the story, by its number there. Things are added from the farthest to the nearest.</summary>
    /// <param name="draw">The second value says that the object still waits to be restored.</param>
    /// <param name="face">The part of it that the button shows, where all of it would be too small there.</param>
    protected void Object(int positionId, SKRect box, Action<SKCanvas, bool> draw, SKRect? face = null) =>
        pieces.Add(new(positionId, box, draw) { Face = face });

    /// <summary>Where the middle of an object's price button belongs, if the layout doesn't see why: as a rule beside a face.</summary>
    protected void Price(int positionId, float x, float y)
    {
        var index = pieces.FindIndex(piece => piece.PositionId == positionId);
        pieces[index] = pieces[index] with { Price = new(x, y) };
    }

    /// <summary>Something else that may stand before an object.</summary>
    protected void Filler(SKRect box, Action<SKCanvas> draw) => pieces.Add(new(0, box, (canvas, _) => draw(canvas)));

    /// <summary>The light that comes with an object once it is restored. It lies on the land, below every thing.</summary>
    protected void Light(int positionId, Action<SKCanvas> draw) => lights.Add(new(positionId, draw));

    /// <summary>
    /// A small part that is left out of its object's drawing and moves by itself once the object is restored;
    /// with 0 it belongs to the land and always moves.
    /// </summary>
    /// <param name="isBehind">Lies right behind its object instead of right before it.</param>
    protected void Moving(int positionId, SKRect box, Motion motion, Action<SKCanvas> draw, bool isBehind = false) =>
        movingParts.Add(new(positionId, box, motion, draw, isBehind));

    /// <summary>Puffs that rise from a chimney behind its roof, as long as somebody is at home.</summary>
    protected void Smoke(int positionId, float x, float y, float radius = 24, float height = 110, SKColor? color = null)
    {
        const int puffs = 4;
        var smoke = color ?? SKColors.White;
        for (var i = 0; i < puffs; i++)
        {
            Moving(positionId, Around(x, y, radius * 2, radius * 2), Motion.Rise(height, 7, i / (float)puffs), canvas =>
            {
                using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(radius * 0.07f, radius * 0.07f) };
                canvas.SaveLayer(soft);
                foreach (var (aside, up, size) in new[] { (-0.4f, -0.1f, 0.42f), (0.42f, -0.06f, 0.44f), (0.1f, 0.34f, 0.48f), (0, -0.08f, 0.58f) })
                    canvas.Disc(x + aside * radius, y - up * radius, size * radius, smoke, smoke.Mix(Palette.Shadow, 0.1f));
                canvas.Restore();
            }, isBehind: true);
        }
    }

    /// <summary>What hangs on the rim of a wheel and goes round with it.</summary>
    /// <param name="room">Of a cabin, around the pin that holds it.</param>
    /// <param name="draw">From that pin.</param>
    protected void TurningCabins(int positionId, SKPoint hub, float rim, int count, SKRect room, Action<SKCanvas, int> draw)
    {
        for (var i = 0; i < count; i++)
        {
            var (number, pin) = (i, OnCircle(hub.X, hub.Y, rim, (i + 0.5f) * 360 / count));
            Moving(positionId, room.Moved(pin.X, pin.Y), Motion.Orbit(hub, 80), canvas =>
            {
                using var place = canvas.At(pin.X, pin.Y);
                draw(canvas, number);
            });
        }
    }

    /// <summary>The uneven light around a flame or a lamp.</summary>
    protected void Glimmer(int positionId, float x, float y, float radius, SKColor color, float start = 0) =>
        Moving(positionId, Around(x, y, radius * 2, radius * 2), Motion.Flicker(0.6f, 1.7f, start), canvas =>
            canvas.Glow(x, y, radius, color, color.WithAlpha(120), color.WithAlpha(0)));

    /// <summary>Foam where running water meets a basin or a pond.</summary>
    protected void Splash(int positionId, float x, float y, float width, float start = 0) =>
        Moving(positionId, Around(x, y, width * 1.4f, width * 0.6f), Motion.Breathe(new(x, y), 0.3f, 0.9f, start), canvas =>
        {
            canvas.Oval(x, y, width * 0.5f, width * 0.17f, SKColors.White.WithAlpha(150), blur: width * 0.04f);
            canvas.Oval(x, y, width * 0.3f, width * 0.1f, SKColors.White);
        });

    /// <summary>She has an office in many places, and stands there from the moment in which she gets it.</summary>
    protected void Agatha(int positionId, float x, float y, float scale) =>
        Moving(positionId, new(x - 84 * scale, y - 178 * scale, x + 96 * scale, y + 16 * scale), Motion.Sway(new(x, y), 2.4f, 1.7f), canvas =>
        {
            using var place = canvas.At(x, y, scale: scale);
            canvas.Person("Agatha", 0, 0);
        });

    /// <summary>Light that dances on water, by the middle of each glint.</summary>
    protected void Glints(int positionId, float width, params (int X, int Y)[] spots)
    {
        foreach (var (i, (x, y)) in spots.Index())
            Moving(positionId, Around(x, y, width + 8, 12), Motion.Flicker(0.95f, 1.3f + i % 3 * 0.4f, i * 0.37f % 1), canvas =>
                canvas.Oval(x, y, width / 2, 2.6f, SKColors.White.WithAlpha(200)));
    }
}

/// <param name="PositionId">The object's number in the story, from 1; 0 for what only stands before one.</param>
sealed record PlacePiece(int PositionId, SKRect Box, Action<SKCanvas, bool> Draw)
{
    public SKPoint? Price { get; init; }

    public SKRect? Face { get; init; }

    /// <summary>Shadows and glows may reach beyond the box.</summary>
    public SKRect Area => Box.Inset(-(30 + Box.Width * 0.12f));
}

sealed record PlaceLight(int PositionId, Action<SKCanvas> Draw);

sealed record MovingPart(int PositionId, SKRect Box, Motion Motion, Action<SKCanvas> Draw, bool IsBehind);
