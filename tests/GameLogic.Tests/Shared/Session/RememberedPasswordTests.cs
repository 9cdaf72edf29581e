/*
 * Checks that a remembered password belongs to the player of one save folder, even when folders
 * are copied or moved. Each step opens a folder anew, as a starting game would, while one fake
 * secret store stays in place throughout.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.Session;

public sealed class RememberedPasswordTests : IDisposable
{
    private readonly string m_folders = Directory.CreateTempSubdirectory().FullName;
    private readonly FakeSecretStore m_store = new();

    public RememberedPasswordTests() => DJson.RegistImp(new JsonImp());

    public void Dispose()
    {
        m_store.Dispose();
        Directory.Delete(m_folders, true);
    }

    /// <summary>Earlier versions had one password for all folders, and its owner may be the player of any of them.</summary>
    [Fact]
    public void Each_folder_has_the_password_of_its_own_player()
    {
        m_store.Secrets["account password"] = "shared";
        foreach (var folder in new[] { "old", "older" })
        {
            Open(folder);
            // Stores a user without a password, which entitles the folder to the shared one; "new"
            // gets no such record and finds nothing.
            Preferences.Set(ClientSaveData.Instance.GetDataKey<QuickAuthSaveData>(), """{"uuid":"One"}""");
        }

        Assert.Equal(("shared", "shared", ""), (FindPassword("old"), FindPassword("older"), FindPassword("new")));
        LogIn("old", "One", "first");
        Directory.CreateDirectory(Path.Combine(m_folders, "copy"));
        foreach (var file in Directory.GetFiles(Path.Combine(m_folders, "old")))
            File.Copy(file, Path.Combine(m_folders, "copy", Path.GetFileName(file)));

        // The copy starts with the same files as "old", so this login must not overwrite the first
        // player's password.
        LogIn("copy", "Two", "second");
        Directory.Move(Path.Combine(m_folders, "old"), Path.Combine(m_folders, "moved"));
        Assert.Equal(("first", "second", "shared", ""), (FindPassword("moved"), FindPassword("copy"), FindPassword("older"), FindPassword("old")));
    }

    private void LogIn(string folder, string user, string password)
    {
        var account = Open(folder);
        (account.m_uuid, account.m_pwd) = (user, password);
        account.Save();
    }

    private string FindPassword(string folder)
    {
        var account = Open(folder);
        account.FindPassword(static () => { });
        // The search runs in the background, and the engine step after it lets the result arrive
        // before m_pwd is read.
        Assert.True(SpinWait.SpinUntil(static () => !BackgroundWork.IsRunning, Timeouts.Default));
        EngineLoop.Step(0);
        return account.m_pwd;
    }

    /// <summary>Starts the game with a save folder.</summary>
    private QuickAuthSaveData Open(string folder)
    {
        // The folder has to be set before the new ClientSaveData reads from it; a fresh instance
        // holds no data of the previous folder.
        Preferences.Folder = Path.Combine(m_folders, folder);
        return new ClientSaveData().GetSaveData<QuickAuthSaveData>();
    }
}
