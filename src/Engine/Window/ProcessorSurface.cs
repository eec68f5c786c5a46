using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>Draws into the window's own memory, and shows only what has changed.</summary>
sealed unsafe class ProcessorSurface : Surface
{
    readonly BandedPicture bands = new();
    SDL_Surface* standIn; // for a window whose pixels are of another kind than ours, as on a remote desktop

    public ProcessorSurface(SDL_Window* window) => Window = window;

    public override string Name => "processor";

    public override bool Draw(Stage stage)
    {
        var shown = SDL_GetWindowSurface(Window);
        if (shown == null) return true; // a window without a size, for the moment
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
        return true;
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
