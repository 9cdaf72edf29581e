namespace Q9Game;

/// <summary>The regions that the player can choose from, in builds that serve several.</summary>
public sealed class GlobalRegionSys : Singleton<GlobalRegionSys>
{
    private readonly GlobalRegionSaveData m_saveData = ClientSaveData.Instance.GetSaveData<GlobalRegionSaveData>();
    private int m_curRecommendId;

    /// <summary>Whether the titles of the region and server lists are shown. They are Chinese pictures, so the Thai edition hides them in Thai.</summary>
    public static bool ShowsTitles => BaseConfigInfo.LocalAreaType != LocalAreaType.TH
        || LocalizationManager.Instance.CurrentLanguageType == LocalizationManager.ResLanguageType.RES_LANGUAGE_TYPE_CH;

    public List<GlobalRegionInfo> RegionInfos { get; private set; } = [];

    public GlobalRegionInfo? CurRegion { get; private set; }

    public bool IsNeedLoadGlobal() => PlatformConfigMgr.Instance.GlobalPath.Length > 0;

    public bool IsLoadGlobalSuc() => CurRegion is not null;

    /// <summary>Requests the regions.</summary>
    /// <returns>False if this build has no regions.</returns>
    public bool LoadGlobalRegion()
    {
        if (!IsNeedLoadGlobal())
            return false;

        DHttpRequest.Request(DirectoryUrl.Build(PlatformConfigMgr.Instance.GlobalPath), OnLoaded, recordLog: true);
        return true;
    }

    public GlobalRegionInfo? GetRegionInfo(int id) => RegionInfos.Find(region => region.RegionID == id);

    /// <summary>Selects and saves a region. Its list of servers is loaded then.</summary>
    /// <returns>False if there is no such region.</returns>
    public bool SaveRegionID(int id)
    {
        if (GetRegionInfo(id) is not { } region)
            return false;

        CurRegion = region;
        m_saveData.m_regionId = id;
        m_saveData.Save();
        GameEvent.Get<ILoginUI>().LoadGlobalRegionSuc();
        return true;
    }

    private void OnLoaded(int result, string text)
    {
        if (result != 0 || DJson.Deserialize(text) is not { } answer || answer.GetJsonDataByKey("region_list") is not { } list)
            return;

        if (answer.ContainsKey("recommend_region"))
            m_curRecommendId = answer.GetIntDataByKey("recommend_region");

        var entries = Enumerable.Range(0, list.ArrayCount).Select(list.GetJsonDataByIndex).OfType<DJsonData>();
        RegionInfos = [.. entries.Select(entry => new GlobalRegionInfo(entry, m_curRecommendId))];
        if (RegionInfos.Count == 0)
            return;

        CurRegion = GetRegionInfo(m_saveData.m_regionId) ?? GetRegionInfo(m_curRecommendId) ?? RegionInfos[0];
        GameEvent.Get<ILoginUI>().LoadGlobalRegionSuc();
    }
}
