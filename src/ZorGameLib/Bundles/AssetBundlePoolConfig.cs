namespace ZorGame;

/// <summary>How fast unused bundles go. Times are seconds.</summary>
public static class AssetBundlePoolConfig
{
    public static float AutoCheckFreeAssetBundleInterval = 0.5f;
    public static float AutoFreeAssetBundleExpireTime = 20;

    /// <summary>One more than this are freed in one go.</summary>
    public static int AutoFreeMaxFreeAssetOnce = 4;

    /// <summary>Real time.</summary>
    public static float AutoFreeMaxDurOnce = 0.001f;
}

public sealed class AssetBundlePoolStat
{
    public int assetBundleCount, noClearnAssetBundleCout, shareAssetBundleCount, abLoadingStackCount, abUnusedCount, prefabCacheCount, loadingResourceCount;
}
