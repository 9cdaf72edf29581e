/*
 * Keeps one small record, a version and an asset URL, as a JSON file in a folder below the data
 * directory. Writing, deleting and reading build their path from GetInfoDir, so they meet at the
 * same file.
 */
using ZorGame;

namespace Q9Game;

/// <inheritdoc cref="ISmallPackage"/>
public sealed class SmallPackageImp : ISmallPackage
{
    private const string c_smallPkgGrayInfoName = "gray_info.bytes";

    private string m_infoPath = "";

    /// <summary>
    /// Computed on the first call and then kept.
    /// </summary>
    public string GetInfoDir() => m_infoPath = m_infoPath.Length > 0 ? m_infoPath : ReleaseUtil.GetDataDir() + "/smallpkg";

    public void RecordSmallPkgGrayInfo(string version, string assetUrl)
    {
        var record = new DJsonData();
        record.AddDictData("version", version);
        record.AddDictData("assetUrl", assetUrl);
        DFileUtil.WriteToFile(GetInfoDir(), c_smallPkgGrayInfoName, DJson.Serialize(record) ?? "");
    }

    public void RemoveSmallPkgGrayInfo() => DFileUtil.DeleteFile($"{GetInfoDir()}/{c_smallPkgGrayInfoName}");

    /// <inheritdoc/>
    public bool GetSmallPkgGrayInfo(out string version, out string assetUrl)
    {
        var record = IndexJson.ParseObject(AssetBundleUtil.ReadTextFile($"{GetInfoDir()}/{c_smallPkgGrayInfoName}"));
        version = record?.Text("version") ?? "";
        assetUrl = record?.Text("assetUrl") ?? "";
        // A record without one of the keys still counts as found, with "" for that key.
        return record is not null;
    }
}
