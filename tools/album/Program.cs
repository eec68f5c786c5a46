using Velmora.Album;

// dotnet run --project tools/album [-- --in de] [--at 1600x900] [part of a name ...]: every screen as a picture below out/album, and
// all of them on one sheet
// dotnet run --project tools/album -- --card [part of a name ...]: the pages that look otherwise when a graphics card draws them
// dotnet run --project tools/album -- --proofread [part of a name ...]: the texts that don't fit, in any language, and the
// buttons under the advert banner
// dotnet run --project tools/album -- --icon: the program's icon on Windows
if (args is ["--icon"]) return ProgramIcon.Write("src/Desktop/velmora.ico");
if (args is ["--proofread", .. var names]) return Proofreader.Read(AlbumPages.Named(names));
if (args is ["--card", .. var drawn]) return CardCheck.Run(drawn, Path.Combine("out", "album", "card"));

var (locale, window) = (Take("--in"), Take("--at"));
var folder = Directory.CreateDirectory(Path.Combine("out", "album", locale ?? "", window ?? "")).FullName;
var pages = AlbumPages.Named(args);
if (window?.Split('x') is [var width, var height])
    pages = Array.ConvertAll(pages, page => page with { Size = (int.Parse(width), int.Parse(height)) });

var failed = 0;
var pictures = new SKImage?[pages.Length];
Parallel.For(0, pages.Length, new() { MaxDegreeOfParallelism = 4 }, i =>
{
    var page = pages[i];
    using var driver = new StageDriver();
    try
    {
        if (locale != null) driver.Stage.Desktop = new NoDesktop { Locale = locale };
        driver.Stage.Resize(page.Size.Width, page.Size.Height);
        page.Show(driver);
        driver.Advance(page.Seconds);
        using var image = driver.TakePicture();
        using (var data = image.Encode(SKEncodedImageFormat.Png, 100))
            File.WriteAllBytes(Path.Combine(folder, page.Name + ".png"), data.ToArray());
        pictures[i] = Sheet.Thumbnail(image);
        foreach (var error in driver.Errors) Console.WriteLine($"{page.Name}: {error.Split('\n')[0]}");
    }
    catch (Exception exception)
    {
        Interlocked.Increment(ref failed);
        Console.WriteLine($"{page.Name} failed: {exception}");
    }
});
Sheet.Save(Path.Combine(folder, "album.png"), [.. pages.Select((page, i) => (page.Name, pictures[i]))]);
Console.WriteLine($"{pages.Length - failed} of {pages.Length} screens in {folder}");
return failed == 0 ? 0 : 1;

string? Take(string option)
{
    if (args is not [var first, var value, .. var others] || first != option) return null;
    args = others;
    return value;
}
