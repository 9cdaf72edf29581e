/*
 * Checks that save records survive a restart, stay apart by hero where they should, and cope with
 * damaged text. The constructor points Preferences at a temporary folder, which Dispose deletes.
 * ReadRecord goes through a new ClientSaveData for a given role, while ParseRecord feeds raw text
 * straight into a record. Both write to static state, so the order of saving, switching the role
 * and reading matters.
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
        // The player is static and would otherwise still be set in later tests.
        DataCenterSys.Instance.m_curPlayerData = null;
        Directory.Delete(m_folder, true);
    }

    [Fact]
    public void Each_hero_has_his_own_save_data_and_all_share_the_settings()
    {
        var first = ReadRecord<ActorSaveData>(1);
        Assert.Equal((-1, 1, 0), (first.LastSelectLevelID, first.IsNeedShowFirstCharge, first.HavePassGuide));
        first.LastSelectLevelID = 7;
        first.PopPlayTipsNumDic["PopPlayTips3"] = 2;
        first.Save();
        var settings = ReadRecord<SystemSaveData>(1);
        settings.settingParams[3] = 20;
        settings.Save();

        // Hero 2 still has the default, although hero 1 has saved 7.
        Assert.Equal(-1, ReadRecord<ActorSaveData>(2).LastSelectLevelID);
        var again = ReadRecord<ActorSaveData>(1);
        Assert.Equal((7, 2), (again.LastSelectLevelID, again.PopPlayTipsNumDic["PopPlayTips3"]));
        // Read as hero 2 but saved as hero 1: the 20 at index 3 shows that settings don't depend
        // on the role.
        Assert.Equal([1, 1, 1, 20, 50, 1, 0, 1, 1, 0], ReadRecord<SystemSaveData>(2).settingParams);
    }

    /// <summary>The first versions of the game wrote no mark into the folder.</summary>
    [Theory]
    [InlineData(true, true, 7)]
    [InlineData(false, false, 7)]
    [InlineData(false, true, -1)]
    public void Settings_survive_moving_the_save_folder(bool hasMark, bool isMoved, int heroLevel)
    {
        // Keeps the current save folder, because the test may replace this static value.
        var (settings, hero, home) = (ReadRecord<SystemSaveData>(1), ReadRecord<ActorSaveData>(1), App.SaveFolder);
        (settings.settingParams[3], hero.LastSelectLevelID) = (20, 7);
        settings.Save();
        hero.Save();
        // An empty mark stands for a folder that has none. Then the hero's record is found only if
        // the folder hasn't moved, and otherwise reads its default -1, while the settings are
        // found in each case.
        if (!hasMark)
            Preferences.Set("folder mark", "");

        if (isMoved)
            App.SaveFolder = m_folder;

        var found = (ReadRecord<SystemSaveData>(1).settingParams[3], ReadRecord<ActorSaveData>(1).LastSelectLevelID);
        // Restored before the assertion, so that a failure doesn't leave the changed folder to
        // other tests.
        App.SaveFolder = home;
        Assert.Equal((20, heroLevel), found);
    }

    [Fact]
    public void A_save_record_has_one_shared_instance() =>
        Assert.Same(ClientSaveData.Instance.GetSaveData<SystemSaveData>(), ClientSaveData.Instance.GetSaveData<SystemSaveData>());

    /// <summary>
    /// A short list is filled up with 0 to ten numbers, not with the defaults, and a longer one
    /// keeps its extra numbers. One unreadable number, a wrong type or cut-off JSON brings back the
    /// whole default list.
    /// </summary>
    [Theory]
    [InlineData("""{"settingParams":"1,0,1"}""", new[] { 1, 0, 1, 0, 0, 0, 0, 0, 0, 0 })]
    [InlineData("""{"settingParams":"1,2,3,4,5,6,7,8,9,10,11"}""", new[] { 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11 })]
    [InlineData("""{"settingParams":"1,x"}""", new[] { 1, 1, 1, 50, 50, 1, 0, 1, 1, 0 })]
    [InlineData("""{"settingParams":5}""", new[] { 1, 1, 1, 50, 50, 1, 0, 1, 1, 0 })]
    [InlineData("""{"settingPar""", new[] { 1, 1, 1, 50, 50, 1, 0, 1, 1, 0 })]
    public void Missing_settings_get_defaults_and_damaged_ones_are_reset(string stored, int[] expected) =>
        Assert.Equal(expected, ParseRecord<SystemSaveData>(stored).settingParams);

    [Fact]
    public void A_missing_number_reads_0_and_a_damaged_one_keeps_its_default()
    {
        // LastSelectLevelID is stored under the key LastSelectChapterID, hence the 3. The absent
        // LastSelectHellLevelID reads 0, while the unreadable LastSelectDifficult keeps its
        // default 1.
        var data = ParseRecord<ActorSaveData>("""{"LastSelectDifficult":"no number","LastSelectChapterID":3,"PopPlayTips1":"x"}""");
        Assert.Equal((0, 1, 3), (data.LastSelectHellLevelID, data.LastSelectDifficult, data.LastSelectLevelID));
    }

    [Fact]
    public void Activity_times_are_saved_as_unsigned_numbers()
    {
        var data = ParseRecord<NewActivityRedSaveData>("");
        data.m_recordDic["a"] = -1;
        data.Save();
        // -1 is written as its unsigned 32-bit value, 2^32 - 1 = 4294967295, and turns back into
        // -1 when read.
        Assert.Equal("""{"a":4294967295}""", Preferences.Get("key"));
        Assert.Equal(-1, ParseRecord<NewActivityRedSaveData>(Preferences.Get("key")).m_recordDic["a"]);
    }

    /// <summary>
    /// The numbers are pinned because data saved under a key made from the old hash wouldn't be
    /// found with a new one.
    /// </summary>
    [Theory]
    [InlineData("abc", 1099313834)]
    [InlineData("", 371857150)]
    public void The_hash_of_save_keys_is_stable(string text, int hash) => Assert.Equal(hash, DEngineUtil.GetHashCodeByString(text));

    /// <summary>Reads the record as after a restart of the game.</summary>
    private static T ReadRecord<T>(ulong role) where T : BaseClientData, new()
    {
        DataCenterSys.Instance.m_curPlayerData = new() { roleid = role };
        // A new ClientSaveData holds no records yet, so this one comes from Preferences and not
        // from memory.
        return new ClientSaveData().GetSaveData<T>();
    }

    private static T ParseRecord<T>(string text) where T : BaseClientData, new()
    {
        Preferences.Set("key", text);
        var data = new T();
        // Init remembers the key, so a later Save of the record writes to "key" too.
        data.Init("key");
        return data;
    }
}
