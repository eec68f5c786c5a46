namespace Velmora.Game.Data;

/// <summary>The cards of a season.</summary>
public sealed class DTCardInfoData
{
    public List<CardInfo> CardInfos { get; init; } = [];

    public List<CardInfo> GetCardInfosByCardSetID(int cardSetID) => CardInfos.FindAll(row => row.CardSetID == cardSetID);

    public List<CardInfo> GetCardInfosByCardStar(int cardStar) => CardInfos.FindAll(row => row.CardStar == cardStar);
}

public sealed class CardInfo
{
    public const int IdsPerSet = 100;

    /// <summary>Its set times a hundred, plus its place there from 1: no card has the number of a set.</summary>
    public int CardID { get; init; }

    public int CardSetID { get; init; }

    /// <summary>How rare it is, 1 to 5.</summary>
    public int CardStar { get; init; }

    /// <summary>Its chance among the cards of the same star.</summary>
    public float CardWeight { get; init; }

    /// <summary>Added while its set is begun and not complete.</summary>
    public float CardWeightIncrease { get; init; }

    /// <summary>Taken off once its set is complete.</summary>
    public float CardWeightReduce { get; init; }
}
