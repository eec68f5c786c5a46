using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>The way from the mixer to the loudspeakers. The card asks for samples on a thread of its own.</summary>
sealed unsafe class SoundCard : IDisposable
{
    readonly Mixer mixer;
    readonly float[] buffer = new float[4096];
    GCHandle self;
    SDL_AudioStream* stream;

    SoundCard(Mixer mixer)
    {
        this.mixer = mixer;
        self = GCHandle.Alloc(this);
    }

    /// <summary>Null where there is no card; the reason is logged.</summary>
    public static SoundCard? Open(Mixer mixer)
    {
        var card = new SoundCard(mixer);
        var wish = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            card.stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wish, &Fill, GCHandle.ToIntPtr(card.self));
            if (card.stream == null) SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        if (card.stream != null)
        {
            card.Resume();
            return card;
        }
        Log.Info($"The game is silent: {SDL_GetError()}");
        card.self.Free();
        return null;
    }

    public void Pause() => SDL_PauseAudioStreamDevice(stream);

    public void Resume() => SDL_ResumeAudioStreamDevice(stream);

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);     // waits until the card's thread has left Fill
        self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint self, SDL_AudioStream* stream, int wantedBytes, int _)
    {
        var card = (SoundCard)GCHandle.FromIntPtr(self).Target!;
        for (var wanted = (wantedBytes + 7) / 8 * 2; wanted > 0;)
        {
            var samples = card.buffer.AsSpan(0, Math.Min(wanted, card.buffer.Length));
            card.mixer.Mix(samples);
            fixed (float* data = samples) SDL_PutAudioStreamData(stream, (nint)data, samples.Length * sizeof(float));
            wanted -= samples.Length;
        }
    }
}
