using System.Text.Json;

namespace Velmora.Tests;

/// <summary>Tells what the player owns whenever that has changed and must be on disk.</summary>
sealed class Witness : Node
{
    Belongings told = Belongings.Read();
    Belongings seen;

    public Witness()
    {
        seen = told;
        Tell();
    }

    /// <summary>What was there a frame ago has been saved in this one.</summary>
    protected override void OnUpdate()
    {
        if (!seen.IsSameAs(told)) Tell();
        seen = Belongings.Read();
    }

    void Tell()
    {
        told = seen;
        Console.WriteLine(JsonSerializer.Serialize(told));
    }
}
