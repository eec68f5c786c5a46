using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>Draws through OpenGL, onto a picture on the card that still holds the last frame: only what has changed is drawn anew.</summary>
sealed unsafe class CardSurface : Surface
{
    const uint Renderer = 0x1F01;
    const uint Rgba8 = 0x8058;
    const int OutlivesResets = 4, TellsOfResets = 1;

    /// <summary>A card that loses frame after frame would never show one.</summary>
    const int MostLostInARow = 3;

    /// <summary>A screen that is faster shows each picture more than once: nobody sees the difference, and the machine stays cool.</summary>
    const float FastestPace = 170;

    static readonly string[] SoftwareRenderers = ["llvmpipe", "softpipe", "swiftshader", "basic render", "gdi generic", "software"];

    readonly FrameRecorder recorder = new();
    readonly List<SKRectI> changed = [];
    readonly bool takesSoftware;
    readonly Func<string, nint, nint>? wrap;
    SDL_GLContextState* context;
    delegate* unmanaged<uint> resets;
    GRContext? card;
    SKSurface? picture, window;
    Vector2 size;
    bool isStale, isLost, isWaiting;
    int lostInARow;

    CardSurface(SDL_Window* window, bool takesSoftware, Func<string, nint, nint>? wrap)
    {
        Window = window;
        (this.takesSoftware, this.wrap) = (takesSoftware, wrap);
    }

    public override string Name => "OpenGL";

    /// <summary>Null where there is no OpenGL, or only one that the processor plays: drawing for ourselves is faster then.</summary>
    /// <param name="wrap">Gets the name and address of each function of the driver, and may put another in its place, to measure it.</param>
    public static CardSurface? TryOpen(SDL_Window* window, bool takesSoftware = false, Func<string, nint, nint>? wrap = null)
    {
        var surface = new CardSurface(window, takesSoftware, wrap);
        int width, height;
        if (surface.Connect() && SDL_GetWindowSizeInPixels(window, &width, &height) && surface.Fit(new(width, height))) return surface;
        surface.Disconnect();
        return null;
    }

    public static bool IsSoftware()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        if (getString == null) return true;
        var name = Marshal.PtrToStringUTF8((nint)getString(Renderer)) ?? "";
        return SoftwareRenderers.Any(software => name.Contains(software, StringComparison.OrdinalIgnoreCase));
    }

    public override bool Draw(Stage stage)
    {
        if (isLost || HasStartedAnew)
        {
            isLost = true;
            Disconnect();
            isLost = !Connect();
            if (isLost) return false;
            BeganAnew?.Invoke();
        }
        if (!Fit(stage.WindowSize)) return false;
        if (Paint(stage)) Show();
        isLost = HasStartedAnew;
        stage.NeedsDraw |= isLost;
        lostInARow = isLost ? lostInARow + 1 : 0;
        return lostInARow < MostLostInARow;
    }

    /// <returns>False where nothing has changed.</returns>
    public bool Paint(Stage stage)
    {
        using var frame = recorder.Record(stage, (int)size.X, (int)size.Y, isStale);
        isStale = false;
        recorder.Marks.FindChanges(changed);
        JoinChanges();
        foreach (var part in changed)
        {
            var canvas = picture!.Canvas;
            canvas.Save();
            canvas.ClipRect(part);
            canvas.DrawPicture(frame);
            canvas.Restore();
        }
        return changed.Count > 0;
    }

    /// <summary>Until the card has done all that it was told.</summary>
    public void Finish() => card!.Flush(submit: true, synchronous: true);

    public bool ReadPixels(SKBitmap pixels) => picture!.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);

    public override void Forget() => isStale = true;

    /// <summary>Some cards come back without their pictures and say nothing: a new beginning is cheap.</summary>
    public override void WakeUp() => isLost = true;

    public override float? FollowScreen()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(Window));
        var pace = mode == null || mode->refresh_rate < 1 ? 60 : mode->refresh_rate;
        var turns = (int)MathF.Ceiling(pace / FastestPace);
        isWaiting = SDL_GL_SetSwapInterval(turns) || SDL_GL_SetSwapInterval(1);
        return isWaiting ? pace / turns : null;
    }

    public override void Dispose()
    {
        Disconnect();
        recorder.Dispose();
        base.Dispose();
    }

    /// <summary>What lies above each other becomes one part: every part is a way through the whole frame.</summary>
    void JoinChanges()
    {
        for (var i = 1; i < changed.Count; i++)
        {
            var (part, above) = (changed[i], 0);
            while (above < i && !Touches(changed[above], part)) above++;
            if (above == i) continue;
            changed[above] = SKRectI.Union(changed[above], part);
            changed.RemoveAt(i--);
        }

        static bool Touches(SKRectI upper, SKRectI lower) =>
            upper.Bottom >= lower.Top && upper.Left < lower.Right && lower.Left < upper.Right;
    }

    void Show()
    {
        using var copying = new SKPaint { BlendMode = SKBlendMode.Src };
        picture!.Draw(window!.Canvas, 0, 0, copying);
        card!.Flush();
        SDL_GL_SwapWindow(Window);
        if (!isWaiting) return;

        // Drivers like to take some pictures ahead, and then wait while the next one is drawn: taps would be shown that much later.
        // Whoever wants to draw at once has to wait at once.
        window.Canvas.Clear(SKColors.Black);
        Finish();
    }

    /// <summary>The driver, and it has forgotten all that it was told.</summary>
    bool HasStartedAnew => resets != null && resets() != 0;

    /// <returns>False where there is no OpenGL, or only one that is slower than drawing without it.</returns>
    bool Connect()
    {
        // a driver that starts anew says so only to those who asked for it, and not every driver can be asked
        context = CreateContext(OutlivesResets, TellsOfResets);
        resets = context == null ? null : (delegate* unmanaged<uint>)SDL_GL_GetProcAddress("glGetGraphicsResetStatusARB");
        if (context == null) context = CreateContext(0, 0);
        if (context == null) return false;
        // functions of the window system's other interface must stay unknown, or making it crashes
        using var functions = GRGlInterface.Create(name =>
            name.StartsWith("egl", StringComparison.Ordinal) ? 0
            : wrap == null ? SDL_GL_GetProcAddress(name)
            : wrap(name, SDL_GL_GetProcAddress(name)));
        card = functions == null ? null : GRContext.CreateGl(functions);
        return card != null && (takesSoftware || !IsSoftware());
    }

    SDL_GLContextState* CreateContext(int flags, int notification)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, flags);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_RESET_NOTIFICATION, notification);
        return SDL_GL_CreateContext(Window);
    }

    void Disconnect()
    {
        if (isLost) card?.AbandonContext();
        picture?.Dispose();
        window?.Dispose();
        card?.Dispose();
        if (context != null) SDL_GL_DestroyContext(context);
        context = null;
        resets = null;
        (picture, window, card, size) = (null, null, null, default);
    }

    /// <returns>False where the card has no room for a picture of that size.</returns>
    bool Fit(Vector2 pixels)
    {
        if (size == pixels) return picture != null && window != null;
        size = pixels;
        picture?.Dispose();
        window?.Dispose();
        var info = new SKImageInfo((int)size.X, (int)size.Y, SKColorType.Rgba8888, SKAlphaType.Premul);
        picture = SKSurface.Create(card, budgeted: false, info);
        using var target = new GRBackendRenderTarget(info.Width, info.Height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        window = SKSurface.Create(card, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        isStale = true;
        return picture != null && window != null;
    }
}
