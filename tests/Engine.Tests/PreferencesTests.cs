/*
 * Checks that preferences survive in files and that a save folder gets the right access. Every
 * test has a temporary folder of its own, which Dispose deletes with its content.
 */
using Engine;

namespace EngineTests;

public class PreferencesTests : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;

    public PreferencesTests() => Preferences.Folder = m_folder;

    public void Dispose() => Directory.Delete(m_folder, true);

    [Fact]
    public void Preferences_are_saved_and_a_damaged_one_loses_only_itself()
    {
        Preferences.Set("a/b:c", "first");
        // Each key has its own file, even one with characters that file names can't hold. Its path
        // is kept to damage it below.
        var lost = Assert.Single(Directory.GetFiles(m_folder));
        Assert.True(Preferences.Set("a/b:c", "侠"));
        Preferences.Set("other", "kept");
        Assert.Equal("侠", ReadAnew("a/b:c"));

        File.Delete(lost);
        // A folder in the file's place makes reading and writing fail. The key then reads like one
        // never set, and Set returns false but keeps the value in memory.
        Directory.CreateDirectory(lost);

        Assert.Equal(("", "kept", ""), (ReadAnew("a/b:c"), ReadAnew("other"), Preferences.Get("none")));
        Assert.False(Preferences.Set("a/b:c", "new"));
        Assert.Equal("new", Preferences.Get("a/b:c"));
    }

    [Theory]
    [InlineData("new", false)]
    [InlineData("", true)]
    public void A_save_folder_is_closed_to_others_unless_it_existed(string name, bool isOpen)
    {
        if (OperatingSystem.IsWindows())
            return;

        const UnixFileMode others = UnixFileMode.OtherRead | UnixFileMode.OtherExecute;
        // Temporary folders are created for their owner only, so the rights to be kept have to be
        // added first.
        File.SetUnixFileMode(m_folder, File.GetUnixFileMode(m_folder) | others);
        var before = App.SaveFolder;
        App.SaveFolder = Path.Combine(m_folder, name);
        App.ProtectSaveFolder();
        Assert.Equal(isOpen ? others : 0, File.GetUnixFileMode(App.SaveFolder) & others);
        App.SaveFolder = before;
    }

    private string ReadAnew(string key)
    {
        // Setting the folder, even to the same one, drops what is in memory, so the value comes
        // from disk.
        Preferences.Folder = m_folder;
        return Preferences.Get(key);
    }
}
