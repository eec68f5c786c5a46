using Velmora.Benchmarks;

// dotnet run -c Release --project benchmarks: milliseconds, processor time and garbage of a frame, beside the same pictures copied in a
// plain loop.
// Other work on the machine shows in the numbers: compare only what one run prints.
if (args is ["adverts"])
{
    AdvertMeasures.All();
    return;
}
if (args is ["documents"])
{
    DocumentMeasure.Print();
    return;
}
(int, int)[] sizes = [(540, 960), (1080, 1920)];
Console.WriteLine($"{"scene",-12} {"size",-10} {"drawn by",-10} {"ms/frame",9} {"worst 1%",9} {"cpu ms",8} {"garbage B",10}");
foreach (var (width, height) in sizes)
{
    foreach (var scene in Scene.All)
    {
        Measure.Frames(scene, width, height, new ProcessorTarget(width, height));
        if (CardTarget.TryOpen(width, height) is { } card) Measure.Frames(scene, width, height, card);
    }
    Measure.PlainLoop(width, height);
}
Measure.Tree();
AdvertMeasures.All();
