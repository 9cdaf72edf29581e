using System.Collections;
using Engine;

namespace ZorGame;

/// <summary>Loads text files, over HTTP in web builds, and stores their contents by name.</summary>
public sealed class AsyncTextFileSet
{
    private readonly Dictionary<string, string?> m_allFileData = [];

    /// <summary>Error that has ended the last load; empty if it has succeeded.</summary>
    public string error { get; private set; } = "";

    /// <param name="canIgnorFile">Files that can be missing in a web build.</param>
    public IEnumerator StartLoad(IReadOnlyList<string> fileList, IReadOnlyCollection<string>? canIgnorFile = null)
    {
        error = "";
        foreach (var path in fileList)
        {
            if (!GameCoreConfig.RunWebGLMode)
            {
                m_allFileData[path] = ReadEncTextFile(path);
                continue;
            }

            if (AssetBundleFileMgr.Instance.GetVfsSystem()?.GetWWWPath(path, out _) is not { Length: > 0 } address)
            {
                if (canIgnorFile?.Contains(path) is true)
                    continue;

                error = "GetWWWPath failed";
                yield break;
            }

            using var request = WebRequest.Get(address);
            yield return request;
            if (request.Error.Length > 0)
            {
                error = request.Error;
                yield break;
            }

            m_allFileData[path] = request.Text;
        }
    }

    /// <summary>Returns the text of a file; null if it wasn't loaded or can't be read.</summary>
    public string? GetFileContent(string filePath) => m_allFileData.GetValueOrDefault(filePath);

    /// <summary>Returns the text of a local file, which isn't encrypted; null if it can't be read.</summary>
    private static string? ReadEncTextFile(string fileName)
    {
        var ignored = "";
        return AssetBundleFileMgr.Instance.ReadTextFile(fileName, ref ignored);
    }
}
