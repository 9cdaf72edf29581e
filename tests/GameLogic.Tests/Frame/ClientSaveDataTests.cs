/*
 * Checks the records that the game saves on the device: who shares them, how they survive a moved
 * folder, and how stored text is read back. The constructor points Preferences at a temporary
 * folder, so every test starts with nothing stored. Record loads through a new ClientSaveData as a
 * given role, while Stored writes raw text under a fixed key and has a record read it without
 * going through ClientSaveData.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.Frame;

public class ClientSaveDataTests : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;

    public ClientSaveDataTests()
    {
        Preferences.Folder = m_folder;
        DJson.RegistImp(new JsonImp());
    }

    public void Dispose()
    {
        // The current player belongs to a singleton and would otherwise stay set for later tests.
        DataCenterSys.Instance.m_curPlayerData = null;
        Directory.Delete(m_folder, true);
    }

    [Fact]
    public void Each_role_has_its_own_record_and_settings_are_shared()
    {
        var first = Record<ActorSaveData>(1);
        Assert.Equal((-1, 1, 0), (first.LastSelectLevelID, first.IsNeedShowFirstCharge, first.HavePassGuide));
        first.LastSelectLevelID = 7;
        first.PopPlayTipsNumDic["PopPlayTips3"] = 2;
        first.Save();
        var settings = Record<SystemSaveData>(1);
        settings.settingParams[3] = 20;
        settings.Save();

        Assert.Equal(-1, Record<ActorSaveData>(2).LastSelectLevelID);
        var again = Record<ActorSaveData>(1);
        Assert.Equal((7, 2), (again.LastSelectLevelID, again.PopPlayTipsNumDic["PopPlayTips3"]));
        // Role 2 sees the 20 that was saved as role 1, while the level of role 1 didn't reach it
        // above.
        Assert.Equal([1, 1, 1, 20, 50, 1, 0, 1, 1, 0], Record<SystemSaveData>(2).settingParams);
    }

    /// <summary>Without its mark a folder is as the first versions of the game wrote it.</summary>
    [Theory]
    [InlineData(true, true, 7)]
    [InlineData(false, false, 7)]
    [InlineData(false, true, -1)]
    public void Settings_outlast_a_move_of_the_folder(bool hasMark, bool isMoved, int heroLevel)
    {
        // The records are fetched before the folder changes, so they are saved under the old one.
        // The old folder is kept in home.
        var (settings, hero, home) = (Record<SystemSaveData>(1), Record<ActorSaveData>(1), App.SaveFolder);
        (settings.settingParams[3], hero.LastSelectLevelID) = (20, 7);
        settings.Save();
        hero.Save();
        if (!hasMark) Preferences.Set("folder mark", "");

        // Preferences still reads the same files; what changes is the save path the game knows.
        // Without a mark the hero's record is then not found and gives its default of -1, but the
        // shared settings are.
        if (isMoved) App.SaveFolder = m_folder;
        var found = (Record<SystemSaveData>(1).settingParams[3], Record<ActorSaveData>(1).LastSelectLevelID);
        // The folder is put back before the assertion, so a failure can't leave it changed for
        // other tests.
        App.SaveFolder = home;
        Assert.Equal((20, heroLevel), found);
    }

    /// <summary>
    /// Record makes a new ClientSaveData on every call, so this test asks the shared Instance
    /// instead.
    /// </summary>
    [Fact]
    public void One_object_serves_all_who_ask_for_a_record() =>
        Assert.Same(ClientSaveData.Instance.GetSaveData<SystemSaveData>(), ClientSaveData.Instance.GetSaveData<SystemSaveData>());

    /// <summary>
    /// A short list is filled with 0 up to ten values and a longer one is kept whole. One bad value
    /// discards the entire list: "1,x" gives the defaults, not a 1 followed by zeros.
    /// </summary>
    [Theory]
    [InlineData("""{"settingParams":"1,0,1"}""", new[] { 1, 0, 1, 0, 0, 0, 0, 0, 0, 0 })]
    [InlineData("""{"settingParams":"1,2,3,4,5,6,7,8,9,10,11"}""", new[] { 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11 })]
    [InlineData("""{"settingParams":"1,x"}""", new[] { 1, 1, 1, 50, 50, 1, 0, 1, 1, 0 })]
    [InlineData("""{"settingParams":5}""", new[] { 1, 1, 1, 50, 50, 1, 0, 1, 1, 0 })]
    [InlineData("""{"settingPar""", new[] { 1, 1, 1, 50, 50, 1, 0, 1, 1, 0 })]
    public void Stored_settings_are_filled_up_and_damaged_ones_start_anew(string stored, int[] expected) =>
        Assert.Equal(expected, Stored<SystemSaveData>(stored).settingParams);

    [Fact]
    public void A_missing_number_reads_0_and_a_damaged_one_keeps_its_default()
    {
        var data = Stored<ActorSaveData>("""{"LastSelectDifficult":"no number","LastSelectChapterID":3,"PopPlayTips1":"x"}""");
        // The hell level is missing and reads 0, and the unreadable difficulty keeps its default
        // of 1. The level is stored under the key LastSelectChapterID, so a rename of that key
        // would lose it.
        Assert.Equal((0, 1, 3), (data.LastSelectHellLevelID, data.LastSelectDifficult, data.LastSelectLevelID));
    }

    [Fact]
    public void Times_of_activities_come_back_unchanged()
    {
        var data = Stored<NewActivityRedSaveData>("");
        data.m_recordDic["a"] = -1;
        data.Save();
        // The value is stored unsigned: -1 becomes 4294967295, which is 2^32 - 1, and reading
        // turns it back into -1.
        Assert.Equal("""{"a":4294967295}""", Preferences.Get("key"));
        Assert.Equal(-1, Stored<NewActivityRedSaveData>(Preferences.Get("key")).m_recordDic["a"]);
    }

    /// <summary>
    /// With another hash the game would look under other keys and no longer find what players have
    /// saved.
    /// </summary>
    [Theory]
    [InlineData("abc", 1099313834)]
    [InlineData("", 371857150)]
    public void The_hash_in_the_keys_never_changes(string text, int hash) => Assert.Equal(hash, DEngineUtil.GetHashCodeByString(text));

    /// <summary>As the next start of the game reads it.</summary>
    private static T Record<T>(ulong role) where T : BaseClientData, new()
    {
        DataCenterSys.Instance.m_curPlayerData = new() { roleid = role };
        // A new ClientSaveData holds no records yet, so the values must come from what was stored.
        return new ClientSaveData().GetSaveData<T>();
    }

    private static T Stored<T>(string text) where T : BaseClientData, new()
    {
        Preferences.Set("key", text);
        var data = new T();
        data.Init("key");
        return data;
    }
}
