namespace Q9Game;

/// <summary>Parses the server list, with the account's roles and the servers that run a trial version.</summary>
public sealed partial class WorldDirMgr
{
    private readonly Dictionary<int, AccoundLoginInfo> m_dicLoginInfo = [];
    private readonly List<int> m_listGrayWorld = [];
    private readonly AssetVerInfo m_grayVerInfo = new();
    private bool m_grayBanEnterOtherWorld;

    /// <summary>The servers that the account has visited, the last one first.</summary>
    public List<int> LastVisitWorldIdList { get; } = [];

    /// <summary>Whether the account is on the testers' whitelist. A mini-game then neither ticks the terms nor logs in automatically.</summary>
    public bool IsWhiteFlag { get; private set; }

    public AccoundLoginInfo? GetAccoundSvrLoginInfo(int worldId) => m_dicLoginInfo.GetValueOrDefault(worldId);

    /// <returns>The trial version that the server runs, or null.</returns>
    public AssetVerInfo? CheckNeedGrayUpdate(int worldId) => m_listGrayWorld.Contains(worldId) ? m_grayVerInfo : null;

    /// <summary>Whether this version of the game may only enter servers with the trial version.</summary>
    public bool IsForbidEnterOtherWorld() => m_grayBanEnterOtherWorld;

    /// <summary>The regular version, for a client that has the trial version and enters another server.</summary>
    public AssetVerInfo GetCurrGrayDownVerInfo() => new() { m_updateType = AssetUpdateType.UPDATE_ASSET, m_assetUrl = m_grayVerInfo.m_assetUrl };

    /// <returns>False if the text is no server list.</returns>
    private bool ParseDirJson(string text)
    {
        try
        {
            if (DJson.Deserialize(text) is not { } json || json.GetJsonDataByKey("world_list") is not { } worlds)
                return false;

            worldList = [.. GetEntries(worlds).Select(static entry => new WorldInfo(entry))
                .OrderByDescending(static world => world.IsRunning).ThenByDescending(static world => world.IsNew).ThenBy(static world => world.world_id)];
            if (json.ContainsKey("test_flag"))
                IsWhiteFlag = json.GetInt64DataByKey("test_flag") == 1;

            ReadRoles(json);
            ReadGrayVersion(json);
            return true;
        }
        catch (Exception e) when (e is InvalidCastException or FormatException)
        {
            DLogger.Warning("parse world list failed: {0}", e.Message);
            return false;
        }
    }

    private static IEnumerable<DJsonData> GetEntries(DJsonData? list) =>
        Enumerable.Range(0, list?.ArrayCount ?? 0).Select(i => list!.GetJsonDataByIndex(i)).OfType<DJsonData>();

    private void ReadRoles(DJsonData json)
    {
        LastVisitWorldIdList.Clear();
        var visited = json.GetJsonDataByKey("last_vist_worlds");
        for (var i = 0; i < (visited?.ArrayCount ?? 0); i++)
            LastVisitWorldIdList.Add(int.Parse(visited!.GetStringDataByIndex(i)!));

        if (json.GetJsonDataByKey("role_world_ids") is not { } roles)
            return;

        m_dicLoginInfo.Clear();
        foreach (var entry in GetEntries(roles))
        {
            var role = new AccoundLoginInfo(ReadInt(entry, "world_id"), ReadInt(entry, "level"), entry.GetStringDataByKey("role_name") ?? "");
            var isBetter = role.m_playerLevel > (GetAccoundSvrLoginInfo(role.m_worldID)?.m_playerLevel ?? -1);
            if (role.m_playerName.Length > 0 && isBetter)
                m_dicLoginInfo[role.m_worldID] = role;
        }
    }

    private static int ReadInt(DJsonData entry, string key) => int.Parse(entry.GetStringDataByKey(key) ?? "0");

    /// <summary>Reads the trial version and the servers that run it.</summary>
    private void ReadGrayVersion(DJsonData json)
    {
        m_listGrayWorld.Clear();
        var servers = json.GetJsonDataByKey("gray_world");
        for (var i = 0; i < (servers?.ArrayCount ?? 0); i++)
            m_listGrayWorld.Add(servers!.GetIntDataByIndex(i));

        var update = json.GetJsonDataByKey("gray_update");
        m_grayBanEnterOtherWorld = update is not null && json.GetInt64DataByKey("ban_enter_other") == 1;
        m_grayVerInfo.m_updateType = (AssetUpdateType)(update?.GetIntDataByKey("update") ?? 0);
        if (update is null)
            return;

        m_grayVerInfo.m_name = update.GetStringDataByKey("name") ?? "";
        m_grayVerInfo.m_assetUrl = update.GetStringDataByKey("asseturl") ?? "";
        m_grayVerInfo.m_version = update.GetStringDataByKey("version") ?? "";
        m_grayVerInfo.m_err = update.GetStringDataByKey("err") ?? "";
        m_grayVerInfo.m_progUrl = update.GetStringDataByKey("prog_url") ?? "";
        m_grayVerInfo.m_progSize = update.GetIntDataByKey("prog_size");
    }
}
