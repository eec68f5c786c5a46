using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>The OpenGL path in a window nobody sees, to measure it.</summary>
public sealed unsafe class HiddenCard : IDisposable
{
    readonly CardSurface surface;

    HiddenCard(CardSurface surface) => this.surface = surface;

    /// <summary>The processor plays the card here.</summary>
    public bool IsSoftware { get; private init; }

    /// <summary>Null where there is no display or no OpenGL.</summary>
    public static HiddenCard? TryOpen(int width, int height)
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return null;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var window = SDL_CreateWindow("", width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (window == null) return null;
        if (CardSurface.TryOpen(window, takesSoftware: true) is { } surface) return new(surface) { IsSoftware = CardSurface.IsSoftware() };
        SDL_DestroyWindow(window);
        return null;
    }

    public void Draw(Stage stage) => surface.Draw(stage);

    public void Dispose() => surface.Dispose();
}
