/*
 * Holds the fixed looks of the four albums and finds the one in season. Make turns strings of hex
 * colours into skins through Dye, so each skin comes from a single colour. Pages, dyes and card
 * names are then looked up by set number.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Cards;

/// <summary>The looks of an album: its title, the cloth it is bound in, and the five dyes that its sets take in turn.</summary>
public sealed record CardAlbum(AlbumTheme Theme, string Title, Skin Cloth, Skin Accent, Skin[] Dyes, string Sticker)
{
    public static readonly IReadOnlyList<CardAlbum> All =
    [
        Make(AlbumTheme.SunnyVoyage, "Card.SunnyVoyage", "1FBFC4", "F0A440", "18AEC0 F0933A F2647E 3A8CE8 4DB85A", "hibiscus"),
        Make(AlbumTheme.AnimalFriends, "Card.AnimalFriends", "52AE48", "F2A31E", "4CAE45 EE9D1C E56B4E 2FA6B8 B06BD6", "paw-prints"),
        Make(AlbumTheme.SnowyDays, "Card.SnowyDays", "56A8EA", "DC2F5A", "3C94E6 DC3560 27A58C 8566DE EB9430", "snowflake"),
        Make(AlbumTheme.PumpkinNights, "Card.PumpkinNights", "6C3BBE", "F5821E", "F07E1C 8348DA D63F78 57A83A 3F72D4", "maple-leaf"),
    ];

    /// <summary>
    /// Without a season row the theme's default value is used. A theme that has no entry in All
    /// makes First throw.
    /// </summary>
    public static CardAlbum Current => All.First(album => album.Theme == (CardSeason.Row?.Album ?? default));

    /// <summary>
    /// Set numbers start at 1, the list of pages at 0.
    /// </summary>
    public CardAlbumPage PageOf(int cardSetID) => GameManager.DataTable.Get<DTCardAlbumData>().GetPages(Theme)[cardSetID - 1];

    /// <summary>
    /// With five dyes, set 1 takes the second, set 4 the last, and set 5 starts again at the first.
    /// </summary>
    public Skin DyeOf(int cardSetID) => Dyes[cardSetID % Dyes.Length];

    public string NameOf(CardInfo card) => CardAlbumPage.TermOf(PageOf(card.CardSetID).PictureOf(card));

    /// <summary>A popup bound in the album's cloth.</summary>
    public PopupWindow Window(float height, string title) => new(1000, height, title, new(Cloth.Top, Cloth.Lip, Accent), Accent);

    static CardAlbum Make(AlbumTheme theme, string title, string cloth, string accent, string dyes, string sticker) =>
        new(theme, title, Dye(Hex(cloth)), Dye(Hex(accent)), [.. Colors(dyes).Select(Dye)], sticker);

    static Skin Dye(SKColor color)
    {
        // The rim is also the outline of the skin's text, so both darken together.
        var rim = color.Mix(Shadow, 0.58f);
        return new(color.Lighter(0.32f), color, rim, color.Mix(Shadow, 0.26f), TextLook.Outlined(White, color.Lighter(0.85f), rim));
    }
}
