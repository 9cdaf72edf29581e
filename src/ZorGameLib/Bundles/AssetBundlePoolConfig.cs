namespace ZorGame;

/// <summary>Settings for unloading unused bundles. Times are in seconds.</summary>
public static class AssetBundlePoolConfig
{
    public static float AutoCheckFreeAssetBundleInterval = 0.5f;
    public static float AutoFreeAssetBundleExpireTime = 20;

    /// <summary>Maximum number of bundles unloaded per check, minus one.</summary>
    public static int AutoFreeMaxFreeAssetOnce = 4;

    /// <summary>Time limit per check, in real time.</summary>
    public static float AutoFreeMaxDurOnce = 0.001f;
}

/// <summary>Numbers of loaded bundles and running loads, for developers' displays.</summary>
public sealed class AssetBundlePoolStat
{
    public int assetBundleCount, noClearnAssetBundleCout, shareAssetBundleCount, abLoadingStackCount, abUnusedCount, prefabCacheCount, loadingResourceCount;
}
