namespace Velmora.Game.Cards;

/// <summary>The player has other cards or stars than before.</summary>
public sealed class CardChangeEventArgs : GameEventArgs<CardChangeEventArgs>
{
    public static CardChangeEventArgs Create() => Acquire();

    public override void Clear() { }
}
