/*
 * Static entry point for the game's file operations. Writes, deletions, folder creation and
 * existence checks go to the installed implementation, or to a fallback that does nothing and
 * reports false. Reads go directly to XFileUtil, so they don't depend on an installed
 * implementation. The text overloads of WriteToFile end in the byte overload.
 */
using System.Text;
using ZorGame;

namespace Q9Game;

/// <inheritdoc cref="IFileUtil"/>
public sealed class DFileUtil : BaseClsTemplate<IFileUtil>
{
    private static readonly IFileUtil s_none = new NoFiles();

    private static IFileUtil Files => m_imp ?? s_none;

    /// <summary>
    /// Splits the path for the overload below: "save/a.txt" becomes "save" and "a.txt". A bare file
    /// name gives an empty folder.
    /// </summary>
    public static bool WriteToFile(string path, string content) => WriteToFile(Path.GetDirectoryName(path) ?? "", Path.GetFileName(path), content);

    public static bool WriteToFile(string dirOut, string fileName, string content)
    {
        // GetBytes adds no byte order mark, so the file holds only the encoded text.
        var data = Encoding.UTF8.GetBytes(content);
        return WriteToFile(dirOut, fileName, data, data.Length);
    }

    public static bool WriteToFile(string dirOut, string fileName, byte[] data, int length) => Files.WriteToFile(dirOut, fileName, data, length);

    public static bool CreateDir(string dir) => Files.CreateDir(dir);

    public static void DeleteFile(string path) => Files.DeleteFile(path);

    public static void DeleteDir(string dir) => Files.DeleteDir(dir);

    public static bool Exists(string filePath) => Files.Exists(filePath);

    /// <inheritdoc cref="XFileUtil.ReadFile"/>
    public static byte[]? ReadFile(string path, ref string errInfo) => XFileUtil.ReadFile(path, ref errInfo);

    public static byte[]? ReadFile(string path)
    {
        var ignored = "";
        return ReadFile(path, ref ignored);
    }

    private sealed class NoFiles : IFileUtil;
}
