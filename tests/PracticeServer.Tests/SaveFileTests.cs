using PracticeServer.World;

namespace PracticeServer.Tests;

public sealed class SaveFileTests : IDisposable
{
    private readonly string m_folder = Path.Combine(Path.GetTempPath(), $"save {Guid.NewGuid()}");

    private string File => Path.Combine(m_folder, "save.json");

    public void Dispose() => Directory.Delete(m_folder, recursive: true);

    [Fact]
    public void Keeps_accounts_heroes_and_what_features_know_of_them()
    {
        string key;
        using (var save = new SaveFile(File))
        {
            var account = save.Accounts.Open("me", "secret")!;
            account.Roles.Add(1, new() { Base = { RoleName = "少侠", Gold = uint.MaxValue } });
            account.Roles[1].Of<Sample>().Count = 3;
            key = save.Accounts.MakeLoginKey(account.Uin, 5);
            save.Save();
            Assert.Throws<IOException>(() => new SaveFile(File));
        }

        using var again = new SaveFile(File);
        Assert.Null(again.Accounts.Open("me", "other"));
        var known = again.Accounts.Find(again.Accounts.Open("me", "secret")!.Uin, 5, key)!;
        Assert.Null(again.Accounts.Find(known.Uin, 6, key));
        var role = known.Roles[1];
        Assert.Equal(("少侠", uint.MaxValue, 3), (role.Base.RoleName, role.Base.Gold, role.Of<Sample>().Count));
        Assert.DoesNotContain("secret", System.IO.File.ReadAllText(File));
    }

    [Fact]
    public void Puts_a_damaged_file_aside()
    {
        Directory.CreateDirectory(m_folder);
        System.IO.File.WriteAllText(File, "{ half");
        using var save = new SaveFile(File);
        Assert.Empty(save.Accounts.Accounts);
        Assert.Single(Directory.GetFiles(m_folder, "*.damaged"));
    }

    private sealed class Sample
    {
        public int Count;
    }
}
