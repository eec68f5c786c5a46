namespace Velmora.Engine;

/// <summary>What the game loads by name: a name is a path below the content folder, or below a pack that was added.</summary>
public sealed class Assets
{
    readonly List<string> folders;
    int reading;

    public Assets(string content) => folders = [Path.GetFullPath(content)];

    /// <summary>Adds a folder that is searched after the others; packs that were downloaded come in this way.</summary>
    public void AddFolder(string folder)
    {
        folder = Path.GetFullPath(folder);
        if (!folders.Contains(folder)) folders.Add(folder);
    }

    public void RemoveFolder(string folder) => folders.Remove(Path.GetFullPath(folder));

    public bool Has(string name) => PathOf(name) != null;

    /// <summary>Null where nothing has that name.</summary>
    public byte[]? ReadBytes(string name) => PathOf(name) is { } path ? File.ReadAllBytes(path) : null;

    public string? ReadText(string name) => PathOf(name) is { } path ? File.ReadAllText(path) : null;

    public Stream? Open(string name) => PathOf(name) is { } path ? File.OpenRead(path) : null;

    /// <summary>
    /// For tools inside the game: replaces a file of the content folder, or adds one. It throws where that can't be done, and then
    /// the old file is untouched.
    /// </summary>
    public void WriteText(string name, string text)
    {
        var path = Path.GetFullPath(Path.Combine(folders[0], name));
        if (!path.StartsWith(folders[0] + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            throw new IOException($"\"{name}\" leads out of the content folder.");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var fresh = path + ".new";
        try
        {
            using (var stream = new FileStream(fresh, FileMode.Create))
            {
                stream.Write(System.Text.Encoding.UTF8.GetBytes(text));
                stream.Flush(flushToDisk: true);
            }
            File.Move(fresh, path, overwrite: true);
        }
        catch
        {
            File.Delete(fresh);
            throw;
        }
    }

    /// <summary>The names below a folder.</summary>
    public IEnumerable<string> List(string folder) =>
        from root in folders
        let path = Path.Combine(root, folder)
        where Directory.Exists(path)
        from file in Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories)
        select Path.GetRelativePath(root, file).Replace('\\', '/');

    /// <summary>
    /// Reads in the background and answers exactly once, on a later frame, with null where it failed.
    /// An answer to a load that was given up isn't delivered.
    /// </summary>
    public Load Load<T>(string name, Func<byte[], T> read, Action<T?> loaded) where T : class
    {
        var load = new Load(name);
        var stage = Stage.Current;
        Interlocked.Increment(ref reading);
        Task.Run(() =>
        {
            T? result = null;
            string? fault = null;
            try
            {
                if (ReadBytes(name) is { } bytes) result = read(bytes);
                else fault = "there is no such file";
            }
            catch (Exception exception)
            {
                fault = exception.Message;
            }
            stage.Post(() =>
            {
                if (fault != null) Log.Error($"Loading \"{name}\" failed: {fault}");
                if (load.Finish()) loaded(result);
            });
            Interlocked.Decrement(ref reading);
        });
        return load;
    }

    /// <summary>
    /// Waits until every answer is on its way: a game that is driven has the same frames in each run, however fast the disk is.
    /// </summary>
    internal void WaitForReads() => SpinWait.SpinUntil(() => Volatile.Read(ref reading) == 0, TimeSpan.FromSeconds(10));

    /// <summary>Beside the program, or in the project when it runs from there.</summary>
    public static string FindContent()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(content)) return content;
        }
        return Path.Combine(AppContext.BaseDirectory, "content");
    }

    internal string? PathOf(string name)
    {
        foreach (var folder in folders)
        {
            var path = Path.Combine(folder, name);
            if (File.Exists(path)) return path;
        }
        return null;
    }
}

/// <summary>A load under way.</summary>
public sealed class Load(string name)
{
    public string Name { get; } = name;

    public bool IsDone { get; private set; }

    bool isGivenUp;

    /// <summary>Whoever asked has gone: the answer is dropped.</summary>
    public void GiveUp() => isGivenUp = true;

    internal bool Finish()
    {
        IsDone = true;
        return !isGivenUp;
    }
}
