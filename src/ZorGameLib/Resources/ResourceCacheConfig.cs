namespace ZorGame;

/// <summary>Cache and pool settings for assets with a path prefix. Times are in seconds.</summary>
/// <param name="m_resPath">Path prefix that the settings apply to.</param>
/// <param name="m_cacheTime">Time without use after which an asset is removed; 0: never.</param>
/// <param name="m_maxPoolCnt">Maximum number of pooled scene objects for each template.</param>
/// <param name="m_poolGoFreeTime">Time without returned objects after which a pool is emptied; 0: never.</param>
/// <param name="m_minPoolCnt">Minimum number of pooled scene objects. Nothing reads it.</param>
public readonly record struct ResourceCacheConfig(string m_resPath, int m_cacheTime, int m_maxPoolCnt, int m_poolGoFreeTime, int m_minPoolCnt);
