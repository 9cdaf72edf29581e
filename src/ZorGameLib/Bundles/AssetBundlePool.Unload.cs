using System.Collections;
using Engine;

namespace ZorGame;

/// <summary>Unloads unused bundles.</summary>
public sealed partial class AssetBundlePool
{
    /// <summary>Seconds between <see cref="StartAutoExpire"/> and the first check.</summary>
    private const float c_autoExpireDelay = 10;

    private readonly List<string> m_waitUnloadAbList = [];

    /// <summary>Frame of the last request to unload a bundle; 0: none.</summary>
    private int m_unloadWaitLastFrame;

    /// <summary>Time when automatic unloading was started; up to 1: off.</summary>
    private float m_startAutoExpireTime;

    public void StartAutoExpire() => m_startAutoExpireTime = Clock.Time;

    public void StopAutoExpire() => m_startAutoExpireTime = 0;

    /// <summary>Unloads all unused bundles, including those that become unused by this.</summary>
    public void UnloadAllUnused(bool needClearNeverExpireAb)
    {
        var watch = new BTickWatcher();
        var count = 0;
        if (needClearNeverExpireAb)
            ClearNeverExpire();

        while (m_unusedRefAbSet.Count > 0)
        {
            var unused = m_unusedRefAbSet.ToArray();
            m_unusedRefAbSet.Clear();
            foreach (var abPath in unused)
            {
                if (!m_allAssetBundle.TryGetValue(abPath, out var info))
                    continue;

                FreeAssetBundle(info);
                count++;
            }
        }

        BLogger.Info("------------unloadunused pool used time: {0}, abCount[{1}]--------------", watch.ElapseTime(), count);
    }

    /// <summary>Unloads a bundle immediately and releases its dependencies. Assets loaded from it stay valid.</summary>
    public void FreeAssetBundle(AssetBundleInfo info)
    {
        if (info.m_assetBundle is not { } bundle)
            return;

        foreach (var needed in info.m_listAddRefer)
            DecRef(needed, info.m_assetMd5Path);

        info.m_listAddRefer.Clear();
        bundle.Unload();
        info.m_assetBundle = null;
        m_persitAssetBundle.Remove(info.m_assetMd5Path);
        m_allAssetBundle.Remove(info.m_assetMd5Path);
        m_unusedRefAbSet.Remove(info.m_assetMd5Path);
    }

    /// <summary>Unloads all bundles except the shaders, even if they are in use.</summary>
    public void ForceUnloadAll()
    {
        ClearNeverExpire();
        foreach (var info in m_allAssetBundle.Values.ToArray())
        {
            if (info.m_assetMd5Path != AssetBundleUtil.GetShaderBundlePath())
                FreeAssetBundle(info);
        }
    }

    public void ForceUnloadBinAssetBundle(string abPath)
    {
        if (m_allAssetBundle.TryGetValue(abPath, out var info))
            FreeAssetBundle(info);
    }

    /// <summary>Unloads a bundle in a later frame if it is unused by then.</summary>
    public void UnloadBinAssetBundle(string abPath)
    {
        if (!m_allAssetBundle.ContainsKey(abPath))
            return;

        m_waitUnloadAbList.Add(abPath);
        m_unloadWaitLastFrame = Clock.FrameCount;
    }

    public void RealUnloadBinAssetBundle(string abPath)
    {
        if (m_allAssetBundle.TryGetValue(abPath, out var info) && IsUnusedAb(info))
            FreeAssetBundle(info);
    }

    /// <summary>Unloads the requested bundles, the latest request first.</summary>
    public void BatFreeWaitUnloadAb()
    {
        for (var i = m_waitUnloadAbList.Count - 1; i >= 0; i--)
            RealUnloadBinAssetBundle(m_waitUnloadAbList[i]);

        m_waitUnloadAbList.Clear();
    }

    protected override void Start() => StartRoutine(CortCheckExpireAb());

    protected override void OnDestroy()
    {
        foreach (var info in m_allAssetBundle.Values)
            info.m_assetBundle?.Unload();
    }

    private IEnumerator CortCheckExpireAb()
    {
        yield return null;
        while (true)
        {
            if (m_unloadWaitLastFrame > 0 && m_unloadWaitLastFrame != Clock.FrameCount && m_waitUnloadAbList.Count > 0)
                BatFreeWaitUnloadAb();

            if (!IsTimeToExpire())
            {
                yield return null;
                continue;
            }

            Guard.Run(FreeExpired);
            yield return Wait.Seconds(AssetBundlePoolConfig.AutoCheckFreeAssetBundleInterval);
        }
    }

    /// <summary>Whether to check for expired bundles. Not while loads are running, which could still use them.</summary>
    private bool IsTimeToExpire() =>
        m_startAutoExpireTime > 1 && Clock.Time >= m_startAutoExpireTime + c_autoExpireDelay
        && !AssetBundleLoader.Instance.IsHaveLoadingTask() && m_listAllocStack.Count == 0;

    /// <summary>Unloads expired bundles, with a limit per call so that a frame doesn't take too long.</summary>
    private void FreeExpired()
    {
        var expired = m_unusedRefAbSet.Select(abPath => m_allAssetBundle[abPath])
            .Where(static b => b.CheckExpire(AssetBundlePoolConfig.AutoFreeAssetBundleExpireTime)).ToArray();
        var begin = Clock.RealTime;
        for (var i = 0; i < expired.Length && i <= AssetBundlePoolConfig.AutoFreeMaxFreeAssetOnce; i++)
        {
            if (Clock.RealTime - begin >= AssetBundlePoolConfig.AutoFreeMaxDurOnce)
                return;

            FreeAssetBundle(expired[i]);
        }
    }

    private void ClearNeverExpire()
    {
        foreach (var abPath in m_neverExpireAssetBundleList)
            DecRef(abPath, c_fromNeverExpire);

        m_neverExpireAssetBundleList.Clear();
    }
}
