namespace Velmora.Game.Art;

/// <summary>The sizes in which tools/places draws what shows a place of the story elsewhere.</summary>
static class AreaPictures
{
    public static readonly Vector2 Card = new(832, 540), Emblem = new(430, 430), SmallBackground = new(280, 360), Icon = new(96, 96);

    /// <summary>Of somebody who looks on, from the middle of their feet, y down.</summary>
    public static readonly SKRect Person = new(-100, -230, 100, 30);

    public const string Folder = "pictures/Places", Table = "PlaceParts";
}
