using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>What the window's picture is drawn on: the graphics card where there is one, otherwise the processor.</summary>
abstract unsafe class Surface : IDisposable
{
    const SDL_WindowFlags Common = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    public SDL_Window* Window { get; protected init; }

    public abstract string Name { get; }

    public abstract void Draw(Stage stage);

    /// <summary>What the window showed is lost.</summary>
    public virtual void Forget() { }

    public virtual void Dispose() => SDL_DestroyWindow(Window);

    public static Surface Open(string title, (int Width, int Height) size)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var window = MayHaveCard
            ? SDL_CreateWindow(
                title, size.Width, size.Height, Common | SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN)
            : null;
        if (window != null)
        {
            if (CardSurface.TryOpen(window) is { } card)
            {
                SDL_ShowWindow(window);
                return card;
            }
            SDL_DestroyWindow(window);
        }

        // or the library puts a slower drawing layer of its own between
        SDL_SetHint("SDL_FRAMEBUFFER_ACCELERATION", "0");
        window = SDL_CreateWindow(title, size.Width, size.Height, Common);
        return window != null ? new ProcessorSurface(window) : throw new NoDisplayException(SDL_GetError() ?? "no reason given");
    }

    /// <summary>Finding out through OpenGL itself takes a third of a second where there is none.</summary>
    static bool MayHaveCard =>
        !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri") || File.Exists("/dev/nvidiactl") || File.Exists("/dev/dxg");
}

/// <summary>Draws through OpenGL.</summary>
sealed unsafe class CardSurface : Surface
{
    const uint Renderer = 0x1F01;
    const uint Rgba8 = 0x8058;

    static readonly string[] SoftwareRenderers = ["llvmpipe", "softpipe", "swiftshader", "basic render", "gdi generic", "software"];

    readonly SDL_GLContextState* context;
    readonly GRContext card;
    SKSurface? surface;
    Vector2 size;

    CardSurface(SDL_Window* window, SDL_GLContextState* context, GRContext card)
    {
        Window = window;
        this.context = context;
        this.card = card;
    }

    public override string Name => "OpenGL";

    /// <summary>Null where there is no OpenGL, or only one that the processor plays: drawing for ourselves is faster then.</summary>
    public static CardSurface? TryOpen(SDL_Window* window, bool takesSoftware = false)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null) return null;
        if (takesSoftware || !IsSoftware())
        {
            // functions of the window system's other interface must stay unknown, or making it crashes
            using var functions = GRGlInterface.Create(name =>
                name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
            if (functions != null && GRContext.CreateGl(functions) is { } card)
            {
                SDL_GL_SetSwapInterval(0); // the frame loop keeps the time
                return new(window, context, card);
            }
        }
        SDL_GL_DestroyContext(context);
        return null;
    }

    public override void Draw(Stage stage)
    {
        if (surface == null || size != stage.WindowSize) Fit(stage.WindowSize);
        stage.Draw(surface!.Canvas);
        card.Flush();
        SDL_GL_SwapWindow(Window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        card.Dispose();
        SDL_GL_DestroyContext(context);
        base.Dispose();
    }

    public static bool IsSoftware()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        if (getString == null) return true;
        var name = System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)getString(Renderer)) ?? "";
        return SoftwareRenderers.Any(software => name.Contains(software, StringComparison.OrdinalIgnoreCase));
    }

    void Fit(Vector2 pixels)
    {
        size = pixels;
        surface?.Dispose();
        var target = new GRBackendRenderTarget((int)size.X, (int)size.Y, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        surface = SKSurface.Create(card, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }
}

/// <summary>Draws into the window's own memory, and shows only what has changed.</summary>
sealed unsafe class ProcessorSurface : Surface
{
    readonly BandedPicture bands = new();
    SDL_Surface* standIn; // for a window whose pixels are of another kind than ours, as on a remote desktop

    public ProcessorSurface(SDL_Window* window) => Window = window;

    public override string Name => "processor";

    public override void Draw(Stage stage)
    {
        var shown = SDL_GetWindowSurface(Window);
        if (shown == null) return;
        var pixels = MemoryFor(shown);
        bands.Draw(stage, pixels->w, pixels->h, pixels->pixels, pixels->pitch);
        var parts = stackalloc SDL_Rect[bands.Changed.Count];
        for (var i = 0; i < bands.Changed.Count; i++)
        {
            var part = bands.Changed[i];
            parts[i] = new() { x = part.Left, y = part.Top, w = part.Width, h = part.Height };
            if (pixels != shown) SDL_BlitSurface(pixels, parts + i, shown, parts + i);
        }
        if (bands.Changed.Count > 0) SDL_UpdateWindowSurfaceRects(Window, parts, bands.Changed.Count);
    }

    public override void Forget() => bands.Forget();

    public override void Dispose()
    {
        bands.Dispose();
        SDL_DestroySurface(standIn);
        base.Dispose();
    }

    SDL_Surface* MemoryFor(SDL_Surface* shown)
    {
        if (shown->format is SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888) return shown;
        if (standIn != null && (standIn->w, standIn->h) == (shown->w, shown->h)) return standIn;
        SDL_DestroySurface(standIn);
        return standIn = SDL_CreateSurface(shown->w, shown->h, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
    }
}
