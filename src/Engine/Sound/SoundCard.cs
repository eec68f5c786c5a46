using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>Where the mixer's samples go.</summary>
interface ISoundCard : IDisposable
{
    /// <summary>The last loudspeaker was unplugged, or the system's sound server has ended.</summary>
    bool IsLost { get; }

    void Pause();

    void Resume();
}

/// <summary>The way from the mixer to the loudspeakers. The card asks for samples on a thread of its own.</summary>
sealed unsafe class SoundCard : ISoundCard
{
    /// <summary>
    /// 46 ms, three frames of the game: with the usual half of that a busy machine is twice as often late, and the sound has a
    /// gap. More would let a tap be heard after it was felt.
    /// </summary>
    const string FramesAhead = "2048";

    /// <summary>What was mixed ahead is played by then.</summary>
    const uint MillisecondsAhead = 50;

    /// <summary>A card that asks for nothing any more isn't waited for.</summary>
    const uint LongestMilliseconds = 300;

    readonly Mixer mixer;
    readonly float[] buffer = new float[4096];
    GCHandle self;
    SDL_AudioStream* stream;

    SoundCard(Mixer mixer)
    {
        this.mixer = mixer;
        self = GCHandle.Alloc(this);
    }

    public bool IsLost
    {
        get
        {
            int count;
            SDL_free(SDL_GetAudioPlaybackDevices(&count));
            return count == 0;
        }
    }

    /// <summary>Null where there is no card; <see cref="SDL_GetError"/> knows why.</summary>
    public static SoundCard? Open(Mixer mixer)
    {
        var card = new SoundCard(mixer);
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, FramesAhead);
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
        card.self.Free();
        return null;
    }

    public void Pause()
    {
        FallSilent();
        SDL_PauseAudioStreamDevice(stream);
    }

    public void Resume()
    {
        mixer.SetWhole(1);
        SDL_ResumeAudioStreamDevice(stream);
    }

    public void Dispose()
    {
        if (!IsLost) FallSilent();
        SDL_DestroyAudioStream(stream);     // waits until the card's thread has left Fill
        self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>The window is hidden or closed at such a moment, and nobody misses a frame.</summary>
    void FallSilent()
    {
        mixer.SetWhole(0);
        for (var waited = 0u; !mixer.IsSilent && waited < LongestMilliseconds; waited += 10) SDL_Delay(10);
        SDL_Delay(MillisecondsAhead);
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
