using Velmora.Game.Activities;

namespace Velmora.Game.Duel;

public sealed class PkRulesPanel() : PicturedRules(
    "Pk.Kart Duel", Skin.Red,
    new PicturedRule(Karts(), "Pk.RuleRival"),
    new PicturedRule(FlagsByTry(), "Pk.Win at first try, earn the most flags!"),
    new PicturedRule(TotalItemData.Coin.PictureKey(2000), "Pk.RulePrize"),
    new PicturedRule(Stages(), "Pk.RuleStages"))
{
    static Node Karts() => new()
    {
        KeepsSides = true,
        Children =
        [
            new Kart(isOwn: false) { Position = new(70, 50), Scale = 0.5f, Portrait = 6 },
            new Kart(isOwn: true) { Position = new(-60, -70), Scale = 0.58f, Portrait = 1 },
        ],
    };

    static Node Stages() => new()
    {
        KeepsSides = true,
        Children =
        [
            new Sprite("Duel[PitLit]") { Position = new(70, 30), Children = [new Sprite("TotalItemAtlas[Coin]", 100, 100) { Y = -34 }] },
            new Kart(isOwn: true) { Position = new(-80, -80), Scale = 0.46f, Portrait = 1 },
        ],
    };

    static Node FlagsByTry() => new() { Children = [.. Enumerable.Range(0, 3).Select(Flag)] };

    static Sprite Flag(int losses) => new("TotalItemAtlas[PkItem]", 170, 170)
    {
        Position = new(-110 + losses * 125, 30), Scale = 1 - losses * 0.22f,
        Children = [new RichText(TextLooks.Gold, 90, $"{PkGameModel.FlagsAfter(losses)}") { Y = -125 }],
    };
}
