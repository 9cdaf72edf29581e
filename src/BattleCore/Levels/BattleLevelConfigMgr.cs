using System.Collections.Concurrent;

namespace BattleCore;

/// <summary>Caches the map layouts that the host has loaded, including missing ones.</summary>
public sealed class BattleLevelConfigMgr : FSingleton<BattleLevelConfigMgr>
{
    private readonly ConcurrentDictionary<string, LevelData?> m_levelData = [];

    public LevelData? LoadLevelData(string path) => m_levelData.GetOrAdd(path, static path => BattleContext.Driver.LoadLevelData(path));

    public void ClearCache() => m_levelData.Clear();
}
