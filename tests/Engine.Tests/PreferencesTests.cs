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
        var lost = Assert.Single(Directory.GetFiles(m_folder));
        Assert.True(Preferences.Set("a/b:c", "侠"));
        Preferences.Set("other", "kept");
        Assert.Equal("侠", ReadAnew("a/b:c"));

        File.Delete(lost);
        Directory.CreateDirectory(lost);

        Assert.Equal(("", "kept", ""), (ReadAnew("a/b:c"), ReadAnew("other"), Preferences.Get("none")));
        Assert.False(Preferences.Set("a/b:c", "new"));
        Assert.Equal("new", Preferences.Get("a/b:c"));
    }

    private string ReadAnew(string key)
    {
        Preferences.Folder = m_folder;
        return Preferences.Get(key);
    }
}
