/*
 * Checks that a settings store gives back what was put into it after a restart, damage to its
 * files, refused writing, a second game in the same folder and a killed process. xUnit makes a new
 * object for each test case, so each case has its own temporary folder, which Dispose deletes.
 * Most tests fill a store inside a using block, so that it is closed, then change the files by
 * hand, open the folder again and read. They rely on the names settings, settings.copy,
 * settings.lock and the ending .damaged-1.
 */
namespace Velmora.Tests;

public sealed class SettingsStoreTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("velmora-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void ValuesOutliveTheGameAsTheyWere()
    {
        // Keys and values stand in lines, parted by a tab, so tabs, line breaks and backslashes
        // must be escaped to come back. The backslash followed by n must not return as a line
        // break.
        const string awkward = "tab\t, line\nbreak\r\n, slash \\n, \u2028, 星 and = 1";
        using (var store = SettingsStore.Open(folder))
        {
            store.SetString("KQ.\tkey\n", awkward);
            store.SetInt("coins", int.MinValue);
            store.SetFloat("volume", 0.1f);
            store.SetString("gone", "x");
            Assert.True(store.Flush());
            // Comes after the flush, so only closing the store can carry it to the disk.
            store.Delete("gone");
        }
        using (var store = SettingsStore.Open(folder))
        {
            Assert.Equal(awkward, store.GetString("KQ.\tkey\n"));
            Assert.Equal(int.MinValue, store.GetInt("coins"));
            Assert.Equal(0.1f, store.GetFloat("volume"));
            Assert.False(store.Has("gone"));
            // The key holds a string here, so asking for a number gives the caller's default
            // instead of an error.
            Assert.Equal(7, store.GetInt("KQ.\tkey\n", 7));
            store.DeleteAll();
            store.SetInt("coins", 1);
        }
        using var last = SettingsStore.Open(folder);
        Assert.Equal((1, 1), (last.Count, last.GetInt("coins")));
    }

    [Theory]
    [InlineData("emptied")]
    [InlineData("overwritten")]
    [InlineData("one byte changed")]
    [InlineData("last line lost")]
    [InlineData("missing")]
    public void ADamagedFileCostsNothing(string damage)
    {
        using (var store = SettingsStore.Open(folder))
        {
            // Twenty batches: level is overwritten each time and best1 to best20 are added, which
            // makes 21 keys.
            for (int i = 1; i <= 20; i++)
            {
                store.SetInt("level", i);
                store.SetInt("best" + i, i);
                store.Flush();
            }
        }
        // Only this file is damaged. The copy beside it stays whole, and all values can come from
        // there.
        string path = Path.Combine(folder, "settings");
        byte[] bytes = File.ReadAllBytes(path);
        switch (damage)
        {
            case "emptied": bytes = []; break;
            case "overwritten": Array.Fill(bytes, (byte)'\n'); break;
            case "one byte changed": bytes[bytes.Length / 2] ^= 1; break;
            // Cuts into the last line, as a write that was interrupted would.
            case "last line lost": bytes = bytes[..^5]; break;
        }
        File.WriteAllBytes(path, bytes);
        if (damage == "missing") File.Delete(path);

        using (var store = SettingsStore.Open(folder))
        {
            Assert.Equal(20, store.GetInt("level"));
            Assert.Equal(21, store.Count);
        }
        // A missing file leaves nothing to keep, and a cut last line passes for an interrupted
        // write. In the other three cases the bytes must be kept unchanged under the new name,
        // even when there are none.
        bool setAside = damage is not ("missing" or "last line lost");
        Assert.Equal(setAside, File.Exists(path + ".damaged-1"));
        if (setAside) Assert.Equal(bytes, File.ReadAllBytes(path + ".damaged-1"));
    }

    /// <summary>As a fault in memory leaves them: written whole, and with the right checksum.</summary>
    [Theory]
    [InlineData("icoins\tmany")]
    [InlineData("fvolume")]
    [InlineData("sname\tAnn\\")]
    public void ALineThatMakesNoSenseCostsOnlyItself(string line)
    {
        var batch = System.Text.Encoding.UTF8.GetBytes($"ilevel\t40\n{line}\n");
        // Both files get the same bytes, so neither can make up for the other's bad line. The
        // checksum covers that line too, so only reading the line itself can find it out.
        foreach (var name in new[] { "settings", "settings.copy" })
            File.WriteAllBytes(Path.Combine(folder, name), [.. batch, .. System.Text.Encoding.UTF8.GetBytes(SettingsLine.End(1, batch))]);
        using var store = SettingsStore.Open(folder);
        Assert.Equal((40, 0), (store.GetInt("level"), store.GetInt("coins")));
    }

    [Fact]
    public void TheCopyWinsWhereItHasMoreBatches()
    {
        string path = Path.Combine(folder, "settings");
        using (var store = SettingsStore.Open(folder)) store.SetInt("level", 1);
        byte[] earlier = File.ReadAllBytes(path);
        using (var store = SettingsStore.Open(folder)) store.SetInt("level", 2);
        // Puts back the state after the first session, so the main file is now one batch behind
        // the copy.
        File.WriteAllBytes(path, earlier);

        // The second start shows that the first one did not let the older value win later.
        for (var start = 0; start < 2; start++)
        {
            using var store = SettingsStore.Open(folder);
            Assert.Equal(2, store.GetInt("level"));
        }
    }

    [Fact]
    public void AGameThatStaysOpenForDaysKeepsItsFilesShort()
    {
        const int saves = 300;
        using (var store = SettingsStore.Open(folder))
        {
            store.SetInt("coins", 7);
            for (var save = 1; save <= saves; save++)
            {
                // The letter changes with each save, so no save can be skipped as unchanged.
                // Simply appended, 300 texts of 100,000 letters would come to 30 million bytes,
                // three times the limit below.
                store.SetString("board", new((char)('a' + save % 26), 100_000));
                store.SetInt("save", save);
                Assert.True(store.Flush());
            }
            // Measured while the store is open, so the shortening cannot be left to Dispose.
            Assert.All(Directory.GetFiles(folder), file => Assert.InRange(new FileInfo(file).Length, 0, 10_000_000));
            foreach (var name in new[] { "settings", "settings.copy" }) // as a power cut would leave them
                File.Copy(Path.Combine(folder, name), Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "cut")).FullName, name));
        }
        using var next = SettingsStore.Open(Path.Combine(folder, "cut"));
        // The three keys are coins, board and save. Coins was set once, before all the saves, so
        // it shows that shortening keeps old values.
        Assert.Equal((7, saves, 3), (next.GetInt("coins"), next.GetInt("save"), next.Count));
    }

    /// <summary>A folder in a file's place refuses writing to everybody, as a read-only folder does to most.</summary>
    [Theory]
    [InlineData("settings.lock")]
    [InlineData("settings.copy")]
    public void WhatCannotBeWrittenIsStillReadAndNotCalledSaved(string refused)
    {
        using (var first = SettingsStore.Open(folder)) first.SetInt("level", 40);
        // The file has to go first, as no folder can be made where a file of that name stands.
        File.Delete(Path.Combine(folder, refused));
        Directory.CreateDirectory(Path.Combine(folder, refused));

        using var store = SettingsStore.Open(folder);
        Assert.Equal(40, store.GetInt("level"));
        store.SetInt("level", 41);
        Assert.False(store.Flush());
    }

    [Fact]
    public void AFileThatCannotBeOpenedLeavesItsCopyToBeRead()
    {
        using (var first = SettingsStore.Open(folder)) first.SetInt("level", 40);
        // FileShare.None keeps the store from opening the file. Declared before the store, this is
        // released after it, so the file stays held while the store closes.
        using var heldByAnother = new FileStream(Path.Combine(folder, "settings"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);

        using var store = SettingsStore.Open(folder);
        Assert.Equal(40, store.GetInt("level"));
        store.SetInt("level", 41);
        Assert.False(store.Flush());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatWasErasedStandsInNoFile(bool refusesNewFiles)
    {
        // The damaged text holds the name too, so erasing must also reach whatever opening the
        // store made of this file.
        File.WriteAllText(Path.Combine(folder, "settings"), "sname\tAnnabel\n= 1 damaged\n");
        using (var store = SettingsStore.Open(folder))
        {
            store.SetString("name", "Annabel");
            store.Flush();
            // A folder of this name keeps a file from being created there, so erasing has to
            // succeed without it.
            if (refusesNewFiles) Directory.CreateDirectory(Path.Combine(folder, "settings.copy.new"));
            store.EraseForGood();
        }
        // Looks after the store is closed, so closing must not write the name back.
        Assert.All(Directory.GetFiles(folder), file => Assert.DoesNotContain("Annabel", File.ReadAllText(file)));
    }

    [Fact]
    public void ASecondGameIsASecondPlayer()
    {
        using var first = SettingsStore.Open(folder);
        first.SetInt("coins", 10);
        using (var second = SettingsStore.Open(folder))
        {
            Assert.Equal((2, false), (second.Player, second.Has("coins")));
            second.SetInt("coins", 99);
        }
        first.SetInt("stars", 3);
        // Frees the first player's place for the opening below. The using statement disposes once
        // more at the end, so a second Dispose must do no harm.
        first.Dispose();

        using var secondAlone = SettingsStore.Open(folder, player: 2);
        using var again = SettingsStore.Open(folder);
        Assert.Equal((2, 99), (secondAlone.Player, secondAlone.GetInt("coins")));
        Assert.Equal((1, 10, 3), (again.Player, again.GetInt("coins"), again.GetInt("stars")));
    }

    /// <summary>VELMORA_KILLS sets how often; the ordinary run tries a few.</summary>
    [Fact]
    public void AKilledGameKeepsWhatItSaved()
    {
        int kills = int.TryParse(Environment.GetEnvironmentVariable("VELMORA_KILLS"), out int wanted) ? wanted : 4;
        var random = new Random(1);
        int written = 0;
        for (int kill = 0; kill < kills; kill++)
        {
            using var game = ChildProgram.Start("write-settings", folder);
            Assert.Equal("ready", game.StandardOutput.ReadLine());
            // The kill may come before this game reports a round, so the count starts from what
            // the last one left.
            int saved = written;
            var end = DateTime.UtcNow.AddMilliseconds(random.Next(100));
            while (DateTime.UtcNow < end) saved = int.Parse(game.StandardOutput.ReadLine()!);
            game.Kill();
            // Lines written before the kill may still wait in the pipe. What follows the last line
            // break is empty or half a number, so it is dropped.
            foreach (string line in game.StandardOutput.ReadToEnd().Split('\n')[..^1]) saved = int.Parse(line);
            game.WaitForExit();

            using var store = SettingsStore.Open(folder);
            written = store.GetInt("round");
            // One round more is allowed, because the game can die after saving a round and before
            // reporting it.
            Assert.InRange(written, saved, saved + 1);
            Assert.Equal(ChildProgram.Payload(written), store.GetString("payload"));
            // Number, payload and part must all belong to the same round; a batch taken in by
            // halves would make them disagree.
            Assert.Equal(written, store.GetInt("part" + written % 100));
            Assert.Empty(Directory.GetFiles(folder, "*.damaged*"));
        }
    }
}
