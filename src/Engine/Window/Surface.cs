using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>What the window's picture is drawn on: the graphics card where there is one, otherwise the processor.</summary>
abstract unsafe class Surface : IDisposable
{
    const SDL_WindowFlags Common = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    /// <summary>
    /// In a smaller window nothing can be read. One of a single row is a picture hundreds of screens wide to the game, and takes seconds.
    /// </summary>
    static readonly (int Width, int Height) Least = (180, 320);

    public SDL_Window* Window { get; protected init; }

    public abstract string Name { get; }

    /// <summary>Is called when the card has a new connection, which doesn't follow the screen yet.</summary>
    public Action? BeganAnew { get; set; }

    /// <returns>False where this surface can't draw any more, and another has to take over.</returns>
    public abstract bool Draw(Stage stage);

    /// <summary>What the window showed is lost.</summary>
    public virtual void Forget() { }

    /// <summary>The computer has slept, and the card may have lost its memory.</summary>
    public virtual void WakeUp() => Forget();

    /// <summary>Drawing waits from now on until the screen takes the picture.</summary>
    /// <returns>How many a second it takes; null where nothing waits.</returns>
    public virtual float? FollowScreen() => null;

    public virtual void Dispose() => SDL_DestroyWindow(Window);

    /// <param name="takesAnyCard">Also one that the processor plays, which is slower than drawing without it.</param>
    public static Surface Open(string title, (int Width, int Height) size, bool takesAnyCard)
    {
        // or one maker's driver keeps a core busy while it waits for the screen
        if (OperatingSystem.IsLinux()) SDL_setenv_unsafe("__GL_YIELD", "USLEEP", overwrite: 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var window = takesAnyCard || MayHaveCard
            ? OpenWindow(title, size, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN)
            : null;
        if (window != null)
        {
            if (CardSurface.TryOpen(window, takesAnyCard) is { } card)
            {
                SDL_ShowWindow(window);
                return card;
            }
            SDL_DestroyWindow(window);
        }
        return OpenWithoutCard(title, size);
    }

    /// <param name="state">Whether it fills the screen.</param>
    public static Surface OpenWithoutCard(string title, (int Width, int Height) size, SDL_WindowFlags state = 0)
    {
        // or the library puts a slower drawing layer of its own between
        SDL_SetHint("SDL_FRAMEBUFFER_ACCELERATION", "0");
        var window = OpenWindow(title, size, state);
        return window != null ? new ProcessorSurface(window) : throw new NoDisplayException(SDL_GetError() ?? "no reason given");
    }

    static SDL_Window* OpenWindow(string title, (int Width, int Height) size, SDL_WindowFlags flags)
    {
        var window = SDL_CreateWindow(title, size.Width, size.Height, Common | flags);
        if (window != null) SDL_SetWindowMinimumSize(window, Least.Width, Least.Height);
        return window;
    }

    /// <summary>Finding out through OpenGL itself takes a third of a second where there is none.</summary>
    static bool MayHaveCard =>
        !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri") || File.Exists("/dev/nvidiactl") || File.Exists("/dev/dxg");
}
