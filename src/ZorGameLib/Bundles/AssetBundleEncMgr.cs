namespace ZorGame;

/// <summary>Lists of the encrypted and of the compressed bundles.</summary>
public sealed class AssetBundleEncMgr : BSingleton<AssetBundleEncMgr>
{
    private readonly HashSet<string> m_cabAbMap = [], m_encAbMap = [];

    public AssetBundleEncMgr()
    {
        LoadStringMapList("cab_list.bytes", m_cabAbMap);
        LoadStringMapList("enc_list.bytes", m_encAbMap);
    }

    /// <param name="fileName">File name with the extension ".ab".</param>
    public bool IsAbFileEncrypt(string fileName) => m_encAbMap.Contains(fileName);

    /// <inheritdoc cref="IsAbFileEncrypt"/>
    public bool IsAbCompressType(string fileName) => m_cabAbMap.Contains(fileName);

    /// <summary>Adds the texts of a JSON list to the set. False when the file is missing or damaged.</summary>
    private static bool LoadStringMapList(string srcFilePath, HashSet<string> dictMap)
    {
        var ignored = "";
        var text = AssetBundleFileMgr.Instance.ReadTextFile(srcFilePath, ref ignored);
        if (AssetBundleUtil.ReadJsonList(srcFilePath, text, ref ignored) is not { } list)
            return false;

        dictMap.UnionWith(list.Texts());
        return true;
    }
}
