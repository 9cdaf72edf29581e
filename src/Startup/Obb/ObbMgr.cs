using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Knows whether the expansion file is there, and can unpack it.</summary>
public sealed class ObbMgr : BSingleton<ObbMgr>
{
    /// <summary>Seconds of real time until the unpacking lets a frame through.</summary>
    private const float c_sliceTime = 1;

    /// <summary>A phone puts its store's download here.</summary>
    public static IObbInterface Store { private get; set; } = new EmptyObbImp();

    private static string FilePath => Store.GetMainObbFilePath(BaseConfigInfo.obbVer);

    public IObbInterface GetObbInterface() => Store;

    /// <summary>A file of another size is not the one that this build needs.</summary>
    public bool IsNeedDownloadObb() => !AssetBundleUtil.IsFileExist(FilePath) || AssetBundleUtil.ReadFileLen(FilePath) != BaseConfigInfo.obbSize;

    /// <summary>Unpacks the whole file to where downloaded bundles lie. What goes wrong is logged and shown.</summary>
    public IEnumerator DecompressAllObb(StartupUI process)
    {
        using var archive = new XMiniZipFile(FilePath);
        if (archive.EntryCount == 0) Report(process, FilePath);
        var sliceBegin = Clock.RealTime;
        for (var i = 0; i < archive.EntryCount; i++)
        {
            if (!Unpack(archive, i))
            {
                Report(process, archive.GetEntryName(i));
                yield break;
            }

            if (Clock.RealTime - sliceBegin < c_sliceTime) continue;
            process.SetProgress((uint)i, (uint)archive.EntryCount);
            process.ShowText(StartupTextConfigMgr.Instance.GetText(StartupTextDefine.ID_STARTUP_UNCOMPRESS_RES, i + 1, archive.EntryCount));
            sliceBegin = Clock.RealTime;
            yield return null;
        }
    }

    private static bool Unpack(XMiniZipFile archive, int index)
    {
        var name = archive.GetEntryName(index);
        if (name.EndsWith('/')) return true;
        return AssetBundleUtil.IsPlainPath(name) && AssetBundleUtil.WriteToFile(AssetBundleUtil.m_externAssetBundleDir, name, archive.GetFileEntryByIdx(index)!.Read() ?? []);
    }

    private static void Report(StartupUI process, string what)
    {
        BLogger.Warning("unpack failed: {0}", what);
        process.ShowText(StartupTextConfigMgr.Instance.GetText(StartupTextDefine.ID_STARTUP_DECOMPRESS_FAILED, what));
    }
}
