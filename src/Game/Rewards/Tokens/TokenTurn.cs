namespace Velmora.Game.Rewards;

/// <summary>The order in which the entrances are asked for their tokens after a level; those of one priority fly in it.</summary>
public enum TokenTurn { PiggyBank, League, Beanstalk, Kitchen, Gold, TilePass, BalloonRace, Dig, Merge, Duel, Last }
