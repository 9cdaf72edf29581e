/*
 * Checks what SaveFile keeps when a save is written, altered or damaged as text, and opened again.
 * Several tests start with CreateSaveWithSpare, whose two savings differ in gold and bag
 * purchases, so that the values read back tell which file they came from. A SaveFile must be
 * disposed before the same path is opened again, since a second one on an open path throws. The
 * altered texts rely on the exact names and the compact form of the JSON.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace PracticeServer.Tests;

public sealed class SaveFileTests : IDisposable
{
    /// <summary>
    /// xUnit creates an instance of the class for each test case, so each has a folder of its own.
    /// Dispose runs after the test's own using declarations have closed the save.
    /// </summary>
    private readonly string m_folder = Path.Combine(Path.GetTempPath(), $"save {Guid.NewGuid()}");

    private string Save => Path.Combine(m_folder, "save.json");

    public void Dispose() => Directory.Delete(m_folder, recursive: true);

    [Fact]
    public void Accounts_heroes_and_feature_records_are_saved()
    {
        var now = (int)GameServer.Now;
        string key;
        using (var save = new SaveFile(Save))
        {
            var account = save.Accounts.LogInOrRegister("me", "secret")!;
            account.Roles.Add(1, new() { Base = { RoleName = "少侠", Gold = uint.MaxValue } });
            account.Roles[1].Get<Sample>().Count = 3;
            key = save.Accounts.MakeLoginKey(account.Uin, now);
            save.Save();
            // The first SaveFile is still open here, which is what makes the second one fail.
            Assert.Throws<SaveInUseException>(() => new SaveFile(Save));
        }

        File.WriteAllText(Save + ".77.new", "left by a kill");
        using var again = new SaveFile(Save);
        Assert.Null(again.Accounts.LogInOrRegister("me", "other"));
        // The key was made before the save was closed, so finding the account shows that keys
        // outlast a restart.
        var known = again.Accounts.Find(again.Accounts.LogInOrRegister("me", "secret")!.Uin, now, key)!;
        Assert.Null(again.Accounts.Find(known.Uin, now + 1, key));
        // One past the life of a key. The key checked below is made for this very time, so only
        // its age can be the reason for the refusal.
        var longAgo = now - AccountBook.KeyLife - 1;
        Assert.Null(again.Accounts.Find(known.Uin, longAgo, again.Accounts.MakeLoginKey(known.Uin, longAgo)));
        var role = known.Roles[1];
        Assert.Equal(("少侠", uint.MaxValue, 3), (role.Base.RoleName, role.Base.Gold, role.Get<Sample>().Count));
        Assert.DoesNotContain("secret", File.ReadAllText(Save));
        // The leftover written above must be gone too, not just the save's own temporary files.
        Assert.Empty(Directory.GetFiles(m_folder, "*.new"));
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Save));
    }

    [Fact]
    public void An_account_whose_password_was_emptied_in_the_file_has_none()
    {
        using (var save = new SaveFile(Save))
        {
            save.Accounts.LogInOrRegister("me", "forgotten");
            save.Save();
        }

        // Editors may add a line end, and a byte order mark.
        File.WriteAllText(Save, Regex.Replace(File.ReadAllText(Save), "(?<=\"Password\":\")[^\"]+", "") + "\n", Encoding.UTF8);
        using var again = new SaveFile(Save);
        Assert.Null(again.Accounts.LogInOrRegister("me", "forgotten"));
        Assert.NotNull(again.Accounts.LogInOrRegister("me", ""));
        // Neither the emptied password nor the line end and byte order mark count as damage.
        Assert.Equal(SaveDamage.None, again.Damage);
    }

    /// <summary>The spare has 70 gold and 7 bag purchases, the main file 80 and 8.</summary>
    [Theory]
    [InlineData("\"BoughtRoom\":8", "\"BoughtRoom\":8.5", true, SaveDamage.Restored, 80, 7)]
    [InlineData("\"BoughtRoom\":8", "\"BoughtRoom\":8.5", false, SaveDamage.Trimmed, 80, 0)]
    [InlineData("\"Gold\":80", "\"Gold\":-80", true, SaveDamage.Restored, 70, 8)]
    [InlineData("\"Gold\":80", "\"Gold\":-80", false, SaveDamage.Trimmed, 0, 8)]
    [InlineData("\"Number\":", "\"Number\":0.", true, SaveDamage.Restored, 80, 8)]
    [InlineData("\"Gold\":80", "\"Gold\"80", true, SaveDamage.Restored, 70, 7)]
    [InlineData("\"Roles\"", "\"Rules\"", true, SaveDamage.Restored, 70, 7)]
    [InlineData("\"Accounts\":", "\"Accounts\":null,\"Rest\":", true, SaveDamage.Restored, 70, 7)]
    public void A_damaged_save_loses_only_the_damaged_values(string sound, string damaged, bool hasSpare, SaveDamage told, uint gold, int room)
    {
        CreateSaveWithSpare();
        // Where the spare has a sound value, only the damaged one is taken from it: a BoughtRoom
        // of 8.5 gives 80 gold from the main file and 7 purchases from the spare, or 0 without a
        // spare. Where the JSON itself is broken, or the heroes can't be found, both values come
        // from the spare: 70 and 7.
        var text = File.ReadAllText(Save).Replace(sound, damaged);
        File.WriteAllText(Save, text);
        if (!hasSpare)
            File.Delete(Save + ".spare");

        // The first opening reports the damage, and the second must find a sound save with the
        // same values. The one damaged copy must still hold the altered text after both.
        foreach (var damage in new[] { told, SaveDamage.None })
        {
            using var save = new SaveFile(Save);
            var role = save.Accounts.LogInOrRegister("me", "")!.Roles[1];
            Assert.Equal((damage, "Hero", gold, room), (save.Damage, role.Base.RoleName, role.Base.Gold, (int)role.Get<Bag>().BoughtRoom));
            Assert.Equal(text, File.ReadAllText(Assert.Single(Directory.GetFiles(m_folder, "*.damaged"))));
        }
    }

    [Fact]
    public void Unreadable_teams_cost_nobody_his_hero()
    {
        CreateSaveWithSpare();
        // Without the spare, the 80 gold can come only from the main file, whose teams are
        // unreadable.
        File.Delete(Save + ".spare");
        File.WriteAllText(Save, File.ReadAllText(Save).Replace("\"Teams\":[]", "\"Teams\":[{\"Members\":0}]"));
        using var save = new SaveFile(Save);
        Assert.Equal((SaveDamage.None, 80u), (save.Damage, save.Accounts.LogInOrRegister("me", "")!.Roles[1].Base.Gold));
    }

    [Fact]
    public void An_unreadable_save_is_reported_at_every_start()
    {
        Directory.CreateDirectory(m_folder);
        File.WriteAllText(Save, "{ half");
        for (var start = 0; start < 2; start++)
        {
            using var save = new SaveFile(Save);
            // The second start must report the loss again although the first one saved
            // successfully, and it must not add another damaged copy.
            Assert.Equal((SaveDamage.Lost, true), (save.Damage, save.Save()));
            Assert.Single(Directory.GetFiles(m_folder, "*.damaged"));
        }
    }

    /// <summary>All files have a hero with the same server, name and id. Each must be on a server that can be entered.</summary>
    [Fact]
    public void Heroes_of_further_save_files_are_merged_into_the_first()
    {
        CreateSaveWithSpare();
        foreach (var number in (int[])[2, 3])
            File.Copy(Save, Path.Combine(m_folder, $"save {number}.json"));

        // The second start checks that the files aren't merged again: there must still be 3
        // heroes, not 5.
        for (var start = 0; start < 2; start++)
        {
            using var save = new SaveFile(Save);
            var roles = save.Accounts.LogInOrRegister("me", "")!.Roles;
            Assert.Equal((SaveDamage.None, 3), (save.Damage, roles.Values.DistinctBy(static role => role.Base.RoleID).Count()));
            Assert.All(roles.Keys, static server => Assert.True(Worlds.TakesNewcomers(server)));
            Assert.All(roles, static role => Assert.Equal((8, 80u), (role.Value.Get<Bag>().BoughtRoom, role.Value.Base.Gold)));
        }
    }

    [Fact]
    public void A_record_that_cannot_be_serialized_doesnt_prevent_saving_the_others()
    {
        CreateSaveWithSpare();
        using (var save = new SaveFile(Save))
        {
            // System.Text.Json refuses NaN by default, so Sample can't be written, while the gold
            // of the same hero must be.
            var role = save.Accounts.LogInOrRegister("me", "")!.Roles[1];
            (role.Get<Sample>().Share, role.Base.Gold) = (float.NaN, 90);
            Assert.True(save.Save());
        }

        using var again = new SaveFile(Save);
        Assert.Equal((SaveDamage.None, 90u), (again.Damage, again.Accounts.LogInOrRegister("me", "")!.Roles[1].Base.Gold));
    }

    /// <summary>The save names a currency, a deed and a field that this version doesn't know.</summary>
    [Fact]
    public void What_a_later_version_has_saved_is_there_when_it_comes_back()
    {
        // Ends with a comma because it is put before the records that Features already has; the
        // Bag from CreateSaveWithSpare is one of them.
        const string records = """{"Purse":{"Amounts":{"CURRENCY_SHELL":4}},"Deeds":{"Counts":{"Visit":5,"Fly":2},"Height":{"Most":9}},""";
        CreateSaveWithSpare();
        File.WriteAllText(Save, File.ReadAllText(Save).Replace("\"Features\":{", "\"Features\":" + records));
        using (var save = new SaveFile(Save))
        {
            Assert.Equal(SaveDamage.None, save.Damage);
            var role = save.Accounts.LogInOrRegister("me", "")!.Roles[1];
            role.Get<Purse>();
            role.Get<Deeds>().Add(Deed.Visit);
            save.Save();
        }

        // The only 5 in the text is the count of visits, which Add has raised to 6. Everything
        // else, the unknown names included, must come back unchanged and in the same order.
        Assert.Contains(records.Replace('5', '6'), File.ReadAllText(Save));
    }

    private void CreateSaveWithSpare()
    {
        using var save = new SaveFile(Save);
        var role = save.Accounts.LogInOrRegister("me", "")!.Roles[1] = new() { Base = { RoleID = 1, RoleName = "Hero", Gold = 70 } };
        role.GetToday<Deeds>();
        role.Get<Bag>().BoughtRoom = 7;
        save.Save();
        (role.Base.Gold, role.Get<Bag>().BoughtRoom) = (80, 8);
        // The second saving turns the file of the first, with 70 and 7, into the spare. With a
        // single one there would be no spare to restore from.
        save.Save();
    }

    /// <summary>
    /// A feature record that only these tests use. Count shows that a record's values come back,
    /// and Share can hold the NaN that makes serializing fail.
    /// </summary>
    private sealed class Sample
    {
        public int Count;
        public float Share;
    }
}
