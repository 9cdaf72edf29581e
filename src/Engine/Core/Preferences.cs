using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// Saves small texts by key. Each has a file of its own, so that a damaged one costs only itself and two games running at once don't undo each
/// other's changes. Any thread may read and save them.
/// </summary>
public static class Preferences
{
    private static readonly ConcurrentDictionary<string, string> s_texts = [];
    private static string s_folder = Path.Combine(App.SaveFolder, "preferences");

    public static string Folder
    {
        get => s_folder;
        set
        {
            s_folder = value;
            s_texts.Clear();
        }
    }

    /// <summary>Returns the text that was saved under a key; empty when there is none.</summary>
    public static string Get(string key) => s_texts.GetOrAdd(key, static k => Read(FileOf(k)));

    /// <summary>Saves a text to disk before the call returns.</summary>
    /// <returns>False if it couldn't be written. The text is then lost when the program ends.</returns>
    public static bool Set(string key, string text)
    {
        s_texts[key] = text;
        return Guard.Run((File: FileOf(key), Text: text), static p => SafeFile.Write(p.File, Encoding.UTF8.GetBytes(p.Text)));
    }

    /// <summary>Reads all saved texts, the one written last first.</summary>
    public static IEnumerable<string> All() =>
        Directory.Exists(s_folder) ? Directory.GetFiles(s_folder, "*.txt").OrderByDescending(File.GetLastWriteTimeUtc).Select(Read) : [];

    private static string Read(string file)
    {
        try
        {
            return File.Exists(file) ? File.ReadAllText(file) : "";
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, file);
            return "";
        }
    }

    /// <summary>Returns the file of a key. Its name is a hash, because keys may contain any characters.</summary>
    private static string FileOf(string key) =>
        Path.Combine(s_folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(key)).AsSpan(0, 16)) + ".txt");
}
