/*
 * Checks how sounds start, end, fail and fall silent, with and without an audio card. Without a
 * card, time passes only through driver.Advance; with one, an SDL driver that needs no hardware
 * plays in real time, so those tests wait. The hint that names the driver has to be set before
 * OpenCard or TendCard. Hints hold for the whole process, and the shared collection keeps these
 * tests from running beside the others in it.
 */
using System.Runtime.InteropServices;

namespace Velmora.Tests;

[Collection(GameWindowTests.OneAtATime)]
public class SoundsTests
{
    [Fact]
    public void WithoutACardSoundsStartAndEndUnheard()
    {
        using var driver = new StageDriver();
        var sounds = driver.Stage.Sound;
        var group = new SoundGroup("Sound", 2);
        int win = sounds.Play("WIN", group), tick = sounds.Play("FPX_Clock_Ticking", group, new() { Loop = true, FadeOut = 1 });
        Assert.Equal([new(win, "WIN", "Sound"), new(tick, "FPX_Clock_Ticking", "Sound")], sounds.Played);

        // WIN ends between 2.6 and 2.9 seconds, while the looped ticking goes on.
        driver.Advance(2.6f);
        Assert.Equal((true, true), (sounds.IsPlaying(win), sounds.IsPlaying(tick)));
        driver.Advance(.3f);
        Assert.Equal((false, true), (sounds.IsPlaying(win), sounds.IsPlaying(tick)));
        // The ticking has a fade-out of one second, yet it counts as stopped at once.
        sounds.Stop(tick);
        Assert.False(sounds.IsPlaying(tick));
        Assert.Equal(2, sounds.Played.Count);
    }

    [Fact]
    public void AMissingSoundIsToldOnce()
    {
        using var driver = new StageDriver();
        Assert.Equal(0, driver.Stage.Sound.Play("SFX_Nothing"));
        Assert.Equal(0, driver.Stage.Sound.Play("SFX_Nothing"));
        Assert.Contains("SFX_Nothing", Assert.Single(driver.Errors));
        Assert.Empty(driver.Stage.Sound.Played);
    }

    [Fact]
    public void ACardPlaysASoundToItsEndAndADamagedOneNotAtAll()
    {
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        using var driver = new StageDriver();
        var (assets, sounds) = (driver.Stage.Assets, driver.Stage.Sound);
        var folder = Directory.CreateDirectory(Path.Combine(driver.Stage.DataFolder, "sounds"));
        // Without its first 2000 bytes the file lacks the Ogg headers. It is still found, so Play
        // gives it a number, and the fault shows only when it is decoded.
        File.WriteAllBytes(Path.Combine(folder.FullName, "Damaged.ogg"), assets.ReadBytes("sounds/WIN.ogg")![2000..]);
        assets.AddFolder(driver.Stage.DataFolder);

        sounds.OpenCard();
        Assert.True(sounds.HasCard);
        foreach (var name in new[] { "SFX_Click", "Damaged" })
        {
            var id = sounds.Play(name);
            Assert.NotEqual(0, id);
            // The time limit only keeps a sound that never ends from hanging the test; the name
            // tells which one it was.
            Assert.True(SpinWait.SpinUntil(() => !sounds.IsPlaying(id), TimeSpan.FromSeconds(20)), name);
        }
        // another thread says so, in its own time
        SpinWait.SpinUntil(() =>
        {
            driver.AdvanceFrames();
            return driver.Errors.Any();
        }, TimeSpan.FromSeconds(20));
        Assert.Contains("Damaged", Assert.Single(driver.Errors));
    }

    /// <summary>What was heard last, when the window was hidden, is on a file that stands in for a card.</summary>
    [Fact]
    public void AHiddenWindowFallsSilentWithoutAClick()
    {
        using var driver = new StageDriver();
        var file = Path.Combine(driver.Stage.DataFolder, "heard.raw");
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DRIVER, "disk"u8);
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file);
        driver.Stage.Sound.OpenCard();
        driver.Stage.Sound.Play("SFX_Wheel_Bgm", options: new() { Start = 5 });
        // Real time, so that the driver has written loud samples before the pause.
        Thread.Sleep(300);
        driver.Stage.SetPaused(true);
        driver.Stage.Sound.CloseCard();

        var heard = MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(file)).ToArray();
        // The 40 samples before the last one that is not zero must be nearly silent, though the
        // peak reached at least .1. A sound cut off at full strength would end on high samples.
        var end = Array.FindLastIndex(heard, sample => sample != 0);
        Assert.InRange(heard.Max(Math.Abs), .1f, 1);
        Assert.InRange(heard[(end - 40)..end].Max(Math.Abs), 0, .02f);
    }

    [Fact]
    public void WhatACardHasPlayedDoesNotPassAgainOnceItIsGone()
    {
        using var driver = new StageDriver();
        var (sounds, ear) = (driver.Stage.Sound, new Ear(driver));
        var tick = sounds.Play("BGM_Map");
        driver.Advance(5);
        ear.Hear(5);
        sounds.CloseCard();
        // Five seconds were played by the card and five passed on the clock, but they are the same
        // five. Ten would mean they were counted twice.
        Assert.Equal(5, sounds.PositionOf(tick), .1f);
        driver.Advance(3);
        Assert.Equal(8, sounds.PositionOf(tick), .1f);
    }

    [Fact]
    public void ACardThatAppearsLaterIsFound()
    {
        using var driver = new StageDriver();
        var sounds = driver.Stage.Sound;
        // SDL has no driver of this name, so opening a card fails.
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DRIVER, "none of all"u8);
        sounds.TendCard();
        Assert.False(sounds.HasCard);
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        // Eleven seconds of game time are enough for TendCard to try again.
        driver.Advance(11);
        sounds.TendCard();
        Assert.True(sounds.HasCard);
    }
}
