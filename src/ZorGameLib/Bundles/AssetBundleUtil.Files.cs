/*
 * Gives the bundle code its file access: the basic operations forward to XFileUtil, while the text
 * helpers turn bytes into a string or a list of lines.
 */
using System.Text;

namespace ZorGame;

/// <summary>Reads and writes files.</summary>
public static partial class AssetBundleUtil
{
    /// <inheritdoc cref="XFileUtil.ReadFile"/>
    public static byte[]? ReadFile(string path, ref string errInfo) => XFileUtil.ReadFile(path, ref errInfo);

    public static byte[]? ReadFile(string path)
    {
        var ignored = "";
        return ReadFile(path, ref ignored);
    }

    /// <summary>
    /// Null if no bytes were read; a leading byte order mark isn't removed and stays as the first
    /// character.
    /// </summary>
    public static string? ReadTextFile(string path) => ReadFile(path) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    /// <summary>Returns a file's length in bytes; 0 if it is missing.</summary>
    public static long ReadFileLen(string path) => new FileInfo(path) is { Exists: true } file ? file.Length : 0;

    public static bool IsFileExist(string path) => XFileUtil.IsFileExist(path);

    public static bool WriteToFile(string dirOut, string fileName, byte[] data) => XFileUtil.WriteToFile(dirOut, fileName, data, data.Length);

    public static bool CreateDir(string dir) => XFileUtil.CreateDir(dir);

    public static void DeleteFile(string path) => XFileUtil.DeleteFile(path);

    /// <summary>Returns the lines before the first empty one.</summary>
    public static List<string> ReadTextStringList(string text)
    {
        var lines = new List<string>();
        using var reader = new StringReader(text);
        // The pattern fails both on null at the end of the text and on an empty line, so "a\n\nb"
        // gives only "a".
        while (reader.ReadLine() is { Length: > 0 } line)
            lines.Add(line);

        return lines;
    }

    public static List<string> ReadTextStringList(byte[] textBytes)
    {
        // StreamReader decodes as UTF-8 by default and drops a byte order mark, which would
        // otherwise stick to the first line.
        using var reader = new StreamReader(new MemoryStream(textBytes));
        return ReadTextStringList(reader.ReadToEnd());
    }
}
