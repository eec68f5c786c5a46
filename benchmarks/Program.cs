using Velmora.Benchmarks;

// dotnet run -c Release --project benchmarks                          milliseconds, processor time and garbage of a frame, beside the
//                                                                     same pictures copied in a plain loop
// dotnet run -c Release --project benchmarks -- screens [large] NAME  the album's pages with that word in their name, or all
// dotnet run -c Release --project benchmarks -- adverts | documents
// Other work on the machine shows in the numbers: compare only what one run prints.
SystemMemory.ReturnWhatIsFree(); // as the window does: new pictures cost more then
switch (args)
{
    case ["screens", "large", .. var names]:
        ScreenMeasure.Print(names, 1080, 1920);
        return;
    case ["screens", .. var names]:
        ScreenMeasure.Print(names, 540, 960);
        return;
    case ["adverts"]:
        AdvertMeasures.All();
        return;
    case ["documents"]:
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
