namespace BattleCore;

/// <summary>Keeps the layouts that the host has loaded, missing ones too.</summary>
public sealed class BattleLevelConfigMgr : FSingleton<BattleLevelConfigMgr>
{
    private readonly Dictionary<string, LevelData?> m_levelData = [];

    public LevelData? LoadLevelData(string path)
    {
        if (!m_levelData.TryGetValue(path, out LevelData? data))
            m_levelData[path] = data = BattleContext.Driver.LoadLevelData(path);
        return data;
    }

    public void ClearCache() => m_levelData.Clear();
}
