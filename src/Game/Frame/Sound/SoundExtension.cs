using System.Diagnostics;

namespace Velmora.Game.Frame;

/// <summary>The short ways to a sound: <c>GameManager.Sound.PlayAudio(nameof(SoundType.SFX_GetCoin))</c>.</summary>
[StackTraceHidden]
public static class SoundExtension
{
    extension(SoundComponent sound)
    {
        /// <summary>Plays a track, or the happy one while the newest area of the map stands complete.</summary>
        public int? PlayBgMusic(string assetName)
        {
            var player = GameManager.PlayerData;
            var isComplete = player.CheckTargetAreaIsComplete(player.DecorationAreaID);
            return sound.PlayMusic(isComplete ? player.HappyBgMusicName : assetName);
        }

        /// <summary>Changes the background music; a track that plays already goes on undisturbed.</summary>
        public int? PlayMusic(string assetName)
        {
            if (sound.IsMuted(SoundComponent.Music) || assetName == sound.CurrentBgMusicName) return 0;
            sound.StopMusic(0);
            sound.CurrentBgMusicName = assetName;
            var parameters = PlaySoundParams.Create();
            parameters.fadeInSeconds = 1;
            parameters.priority = 64;
            parameters.loop = true;
            parameters.volumeInSoundGroup = GameManager.PlayerData.BgMusicVolume / 100f;
            return sound.MusicSerialId = sound.PlaySound(assetName, SoundComponent.Music, parameters);
        }

        public void StopMusic(float fadeOutSeconds)
        {
            if (sound.MusicSerialId is not { } id) return;
            sound.StopSound(id, fadeOutSeconds);
            sound.MusicSerialId = null;
            sound.CurrentBgMusicName = null;
        }

        public void MuteMusic(bool mute) => sound.MuteSoundGroup(SoundComponent.Music, mute);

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

        public void StopAudio(int serialId) => sound.StopSound(serialId);

        public int? PlayUISound(string assetName) =>
            sound.IsMuted(SoundComponent.UISound) ? 0 : sound.PlaySound(assetName, SoundComponent.UISound);

        /// <summary>Forms open and close without a sound of their own; here is the place to give them one.</summary>
        public int? PlayUIOpenSound() => 0;

        public int? PlayUICloseSound() => 0;

        bool IsMuted(string groupName) => sound.GetSoundGroup(groupName)?.Mute == true;
    }
}
