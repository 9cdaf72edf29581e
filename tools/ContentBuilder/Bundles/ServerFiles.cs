using ZorGame;

namespace ContentBuilder;

/// <summary>
/// Writes the folder that a web server offers for an update: the indexes of the new package, and an archive of each file that differs
/// from an older package.
/// </summary>
public static class ServerFiles
{
    private const string c_root = "root.bytes";

    /// <summary>Copy of the older package's root, by which the server knows the version that this updates.</summary>
    private const string c_older = "older.bytes";

    /// <param name="package">Folder of the new package's bundles.</param>
    /// <param name="older">Folder of the installed bundles. When it is missing, all files are written.</param>
    public static void Write(string package, string older, string server)
    {
        var installed = ReadAll(older).ToDictionary(f => f.m_md5FilePath, f => f.m_md5Content);
        if (File.Exists(Path.Combine(older, c_root)))
            Write(c_older, File.ReadAllBytes(Path.Combine(older, c_root)));

        foreach (var index in Read(package, c_root))
        {
            Copy(index.m_md5FilePath);
            foreach (var file in Read(package, index.m_md5FilePath).Where(f => installed.GetValueOrDefault(f.m_md5FilePath) != f.m_md5Content))
                Write(file.m_md5FilePath, SevenZip.Pack(Path.GetFileName(file.m_md5FilePath), File.ReadAllBytes(Path.Combine(package, file.m_md5FilePath))));
        }

        // Last, because with it the update is offered.
        Copy(c_root);

        void Copy(string file) => Write(file, File.ReadAllBytes(Path.Combine(package, file)));

        void Write(string file, byte[] bytes) => Engine.SafeFile.Write(Path.Combine(server, file), bytes);
    }

    private static IEnumerable<AssetMd5FileInfo> ReadAll(string folder) =>
        File.Exists(Path.Combine(folder, c_root)) ? Read(folder, c_root).SelectMany(index => Read(folder, index.m_md5FilePath)) : [];

    private static List<AssetMd5FileInfo> Read(string folder, string index)
    {
        var error = "";
        var path = Path.Combine(folder, index);
        return AssetBundleUtil.ParseAssetMd5List(path, File.ReadAllText(path), ref error) ?? throw new InvalidDataException(error);
    }
}
