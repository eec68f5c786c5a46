namespace Velmora.Platform;

/// <summary>Takes down what players do, so that the game can be made better.</summary>
public interface IAnalytics
{
    /// <summary>Values are texts, whole numbers or fractions.</summary>
    void Record(string name, IReadOnlyList<(string Name, object Value)> parameters);
}
