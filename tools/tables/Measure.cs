using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Velmora.Tables;

/// <summary>What reading the tables costs a game that starts, in processor time: a busy machine doesn't change it much.</summary>
static class Measure
{
    public static void Print(string project)
    {
        // what the game does on its first use is none of the tables' cost; that the reader is compiled is
        RuntimeHelpers.RunModuleConstructor(typeof(DTLevelID).Module.ModuleHandle);
        for (var round = 1; round <= 5; round++) Console.WriteLine($"read {round}: {ReadAll(project).TotalMilliseconds:0} ms");
    }

    static TimeSpan ReadAll(string project)
    {
        var process = Process.GetCurrentProcess();
        var before = process.TotalProcessorTime;
        foreach (var name in TableFolder.Names(project))
            if (!name.EndsWith(TableSet.Variant)) TableFolder.Read(project, name);
        process.Refresh();
        return process.TotalProcessorTime - before;
    }
}
