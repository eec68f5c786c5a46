namespace Velmora.Engine;

/// <summary>What the game asks of the desktop around it.</summary>
public interface IDesktop
{
    string Clipboard { get; set; }

    /// <summary>What its user speaks, and where: "de_AT".</summary>
    string Locale { get; }

    /// <summary>False where nothing could open it.</summary>
    bool OpenLink(string address);

    void StartTyping();

    void StopTyping();

    void Quit();
}

/// <summary>No desktop: remembers what was asked, for tests.</summary>
public sealed class NoDesktop : IDesktop
{
    public string Clipboard { get; set; } = "";

    public string Locale { get; set; } = "en_US";

    /// <summary>False: no program takes a link.</summary>
    public bool OpensLinks { get; set; } = true;

    public List<string> OpenedLinks { get; } = [];

    public bool HasQuit { get; private set; }

    public bool OpenLink(string address)
    {
        if (OpensLinks) OpenedLinks.Add(address);
        return OpensLinks;
    }

    public void StartTyping() { }

    public void StopTyping() { }

    public void Quit() => HasQuit = true;
}
