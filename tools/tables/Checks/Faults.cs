namespace Velmora.Tables;

/// <summary>What is wrong, each with its place.</summary>
sealed class Faults
{
    readonly List<string> all = [];

    public IReadOnlyList<string> All => all;

    public Place At(string name) => new(name, all);

    public readonly struct Place(string name, List<string> faults)
    {
        public void Add(string fault) => faults.Add($"{name}: {fault}");

        /// <summary>Notes the fault if it isn't so.</summary>
        public void Must(bool beSo, string fault)
        {
            if (!beSo) Add(fault);
        }
    }
}
