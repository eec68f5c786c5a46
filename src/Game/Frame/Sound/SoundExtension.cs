using System.Diagnostics;

namespace Velmora.Game.Frame;

/// <summary>The short ways to a sound: <c>GameManager.Sound.PlayAudio(nameof(SoundType.SFX_GetCoin))</c>.</summary>
[StackTraceHidden]
public static class SoundExtension
{
    /// <summary>All effects are tuned to one scale of five notes; a sound that is raised by these steps stays in it.</summary>
    static readonly int[] HalfTones = [0, 2, 5, 7, 12];

    /// <summary>Stars and coins fly on the map: its music keeps up with them.</summary>
    const float MapShare = 1.13f;

    internal static float FullVolume => GameManager.PlayerData.BgMusicVolume / 100f;

    extension(SoundComponent sound)
    {
        /// <summary>Plays a track, or the happy one while the newest area of the map stands complete.</summary>
        public int? PlayBgMusic(string assetName)
        {
            var player = GameManager.PlayerData;
            var isComplete = player.CheckTargetAreaIsComplete(player.DecorationAreaID);
            return sound.PlayMusic(isComplete ? player.HappyBgMusicName : assetName, MapShare);
        }

        /// <summary>Changes the background music; a track that plays already goes on undisturbed.</summary>
        /// <param name="share">Of the volume that the player has chosen.</param>
        public int? PlayMusic(string assetName, float share = 1) =>
            sound.IsMuted(SoundComponent.Music) ? 0 : sound.Background.Play(assetName, FullVolume * share);

        /// <summary>Music for after a fanfare, unless other music is asked for before.</summary>
        public void PlayMusicLater(string assetName, float seconds)
        {
            if (!sound.IsMuted(SoundComponent.Music)) sound.Background.PlayLater(assetName, FullVolume, seconds);
        }

        public void StopMusic(float fadeOutSeconds) => sound.Background.Stop(fadeOutSeconds);

        public void MuteMusic(bool mute) => sound.MuteSoundGroup(SoundComponent.Music, mute);

        /// <summary>Plays what the player has left switched on.</summary>
        public void FollowSettings()
        {
            var player = GameManager.PlayerData;
            sound.MuteMusic(player.MusicMuted);
            sound.MuteAudio(player.AudioMuted);
            if (player.MusicMuted) sound.StopMusic(0);
        }

        /// <summary>Everything but the music.</summary>
        public void MuteAudio(bool mute)
        {
            sound.MuteSoundGroup(SoundComponent.UISound, mute);
            sound.MuteSoundGroup(SoundComponent.Sound, mute);
            sound.MuteSoundGroup(SoundComponent.NormalBallSound, mute);
        }

        public int? PlayAudio(string assetName, int priority = 0, bool loop = false)
        {
            var parameters = PlaySoundParams.Create();
            parameters.priority = priority;
            parameters.loop = loop;
            return sound.PlayAudio(assetName, parameters);
        }

        public int? PlayAudio(string assetName, PlaySoundParams parameters)
        {
            if (!sound.IsMuted(SoundComponent.Sound)) return sound.PlaySound(assetName, SoundComponent.Sound, parameters);
            if (parameters.referenced) ReferencePool.Release(parameters);
            return 0;
        }

        /// <summary>One of a row that is heard together: each is higher than the one before, and the sixth begins anew.</summary>
        public int? PlayRising(string assetName, int index)
        {
            var parameters = PlaySoundParams.Create();
            parameters.pitch = MathF.Pow(2, HalfTones[index % HalfTones.Length] / 12f);
            return sound.PlayAudio(assetName, parameters);
        }

        public void StopAudio(int serialId) => sound.StopSound(serialId);

        public int? PlayUISound(string assetName) =>
            sound.IsMuted(SoundComponent.UISound) ? 0 : sound.PlaySound(assetName, SoundComponent.UISound);

        /// <summary>Forms open and close without a sound of their own; here is the place to give them one.</summary>
        public int? PlayUIOpenSound() => 0;

        public int? PlayUICloseSound() => 0;

        bool IsMuted(string groupName) => sound.GetSoundGroup(groupName)?.Mute == true;
    }
}
