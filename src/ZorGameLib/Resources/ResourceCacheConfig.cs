namespace ZorGame;

/// <summary>How the assets below a path are kept. Times are seconds.</summary>
/// <param name="m_resPath">Begins the paths that the rule is for.</param>
/// <param name="m_cacheTime">An asset goes when it wasn't used for so long; 0: never.</param>
/// <param name="m_maxPoolCnt">Scene objects of a template that rest for reuse.</param>
/// <param name="m_poolGoFreeTime">Resting objects go when none came back for so long; 0: never.</param>
public readonly record struct ResourceCacheConfig(string m_resPath, int m_cacheTime, int m_maxPoolCnt, int m_poolGoFreeTime, int m_minPoolCnt);
