/*
 * Pairs four pictures with four rules and passes them to PicturedRules, which gets everything in
 * the base call. Set and Order are static because they run as arguments of that call, before the
 * page can be used.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Kitchen;

/// <summary>How a kitchen is played: tickets, sets, customers, prizes.</summary>
public abstract class RulesPage(KitchenKind kind, string prize) : PicturedRules(kind.Term("Title"), kind.Skin,
    new(kind.TicketPicture, kind.Term("RuleTickets")),
    new(Set(kind), "Kitchen.RuleMatch"),
    new(Order(kind), "Kitchen.RuleServe"),
    new(prize, kind.Term("RulePrizes")))
{
    /// <summary>
    /// Three equal tiles are fanned out at -124, 0 and 124, turned by 10, 0 and -10 degrees, with
    /// the food they make above them.
    /// </summary>
    static Node Set(KitchenKind kind) => new()
    {
        Children =
        [
            .. Enumerable.Range(-1, 3).Select(i => new Sprite(kind.Tile(1)) { Position = new(i * 124, -70), Rotation = i * -10 }),
            new Sprite(kind.Icon(1), 150, 150) { Y = 72 },
        ],
    };

    /// <summary>
    /// The customer is given food 1, the same that Set has just made.
    /// </summary>
    static Node Order(KitchenKind kind) => new()
    {
        Children =
        [
            new CustomerFigure(kind, 3) { Position = new(-80, -110), Scale = 0.75f },
            new Sprite(kind.Icon(1), 120, 120) { Position = new(110, -70) },
            new Sprite("KitchenCommon[Praise]") { Position = new(110, 70) },
        ],
    };
}

public sealed class KitchenExplainMenu() : RulesPage(KitchenKind.Diner, "ThingsLarge[wrapped-gift]");

public sealed class HarvestKitchenExplainMenu() : RulesPage(KitchenKind.Harvest, FoodPainters.DishKey(5));
