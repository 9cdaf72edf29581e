using System.Collections;
using ZorGame;

namespace Q9Game;

/// <summary>Fetches texts ahead for code that can't wait for them. Each is handed out once.</summary>
public sealed class ZorWebGLFileCache : BBehaviourSingleton<ZorWebGLFileCache>
{
    private readonly Dictionary<string, string> m_contentCache = [];

    /// <summary>Why the last load failed; it has added nothing then.</summary>
    public string error { get; private set; } = "";

    /// <param name="listCanSkip">Files that may be missing.</param>
    public IEnumerator StartLoad(List<string> listFile, List<string> listCanSkip)
    {
        var files = new AsyncTextFileSet();
        yield return files.StartLoad(listFile, listCanSkip);
        error = files.error;
        if (error.Length > 0) yield break;
        foreach (var name in listFile)
            if (files.GetFileContent(name) is { Length: > 0 } text)
                m_contentCache[name] = text;
    }

    public string? FetchFileContent(string fileName) => m_contentCache.Remove(fileName, out var text) ? text : null;
}
