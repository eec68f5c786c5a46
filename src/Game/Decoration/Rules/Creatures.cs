namespace Velmora.Game.Decoration;

/// <summary>Which of the story's pictures show somebody alive: they come in a puff, hop and look about.</summary>
static class Creatures
{
    static readonly HashSet<string> Names =
    [
        .. ("elephant camel two-hump-camel horse cow tiger deer peacock leopard dragon ewe goat pig monkey octopus snowboarder " +
            "dog guide-dog poodle cat black-cat penguin owl parrot rooster lobster turtle rabbit chicken chipmunk hedgehog " +
            "crab lizard mouse scorpion front-facing-baby-chick bird " +
            "swan dolphin squid spouting-whale shark fish tropical-fish blowfish eagle dove bat butterfly honeybee " +
            "fox unicorn horse-face raccoon polar-bear").Split(' '),
    ];

    public static bool Has(string picture) => Names.Contains(picture);
}
