using System.Collections;
using ZorGame;

namespace Q9Game;

/// <summary>Preloads text files for synchronous code. Each can be read once.</summary>
public sealed class ZorWebGLFileCache : BBehaviourSingleton<ZorWebGLFileCache>
{
    private readonly Dictionary<string, string> m_contentCache = [];

    /// <summary>Error of the last load, which has then added no files.</summary>
    public string error { get; private set; } = "";

    /// <param name="listCanSkip">Files that can be missing.</param>
    public IEnumerator StartLoad(List<string> listFile, List<string> listCanSkip)
    {
        var files = new AsyncTextFileSet();
        yield return files.StartLoad(listFile, listCanSkip);
        error = files.error;
        if (error.Length > 0)
            yield break;

        foreach (var name in listFile)
        {
            if (files.GetFileContent(name) is { Length: > 0 } text)
                m_contentCache[name] = text;
        }
    }

    public string? FetchFileContent(string fileName) => m_contentCache.Remove(fileName, out var text) ? text : null;
}
