using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>The OpenGL path in a window nobody sees, to measure it and to look at its pictures.</summary>
public sealed unsafe class HiddenCard : IDisposable
{
    const uint RasterizerDiscard = 0x8C89;

    readonly CardSurface surface;

    HiddenCard(CardSurface surface) => this.surface = surface;

    /// <summary>The processor plays the card here.</summary>
    public bool IsSoftware { get; private init; }

    /// <summary>Null where there is no display or no OpenGL.</summary>
    /// <param name="wrap">Gets the name and address of each function of the driver, and may put another in its place.</param>
    public static HiddenCard? TryOpen(int width, int height, Func<string, nint, nint>? wrap = null)
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return null;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var window = SDL_CreateWindow("", width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (window == null) return null;
        if (CardSurface.TryOpen(window, takesSoftware: true, wrap) is { } surface)
            return new(surface) { IsSoftware = CardSurface.IsSoftware() };
        SDL_DestroyWindow(window);
        return null;
    }

    /// <summary>From now on the card gets all its orders and pictures, but fills no pixels.</summary>
    public static void FillNothing() => ((delegate* unmanaged<uint, void>)SDL_GL_GetProcAddress("glEnable"))(RasterizerDiscard);

    /// <summary>Until the card is done.</summary>
    public void Draw(Stage stage)
    {
        if (surface.Paint(stage)) surface.Finish();
    }

    public SKBitmap TakePicture(int width, int height)
    {
        var pixels = new SKBitmap(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        if (!surface.ReadPixels(pixels)) throw new InvalidOperationException("The card doesn't give its picture back.");
        return pixels;
    }

    public void Dispose() => surface.Dispose();
}
