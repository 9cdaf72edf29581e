using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace ContentBuilder;

/// <summary>Caches slow build results by a hash of their sources.</summary>
internal sealed class BuildCache
{
    private static readonly byte[] s_version = Encoding.UTF8.GetBytes(
        typeof(BuildCache).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion);

    // Folder that the work trees of a machine share, or null.
    private readonly string? m_shared;
    private readonly string m_output, m_listFile;
    private readonly Dictionary<string, string[]> m_previous = [];
    private readonly ConcurrentDictionary<string, string[]> m_current = [];

    public BuildCache(string output, bool isShared)
    {
        m_shared = isShared && Environment.GetEnvironmentVariable("CONTENT_CACHE") is { Length: > 0 } folder ? folder : null;
        m_output = output;
        m_listFile = output.TrimEnd('/', '\\') + ".made";
        foreach (var line in File.Exists(m_listFile) ? File.ReadAllLines(m_listFile) : [])
        {
            var fields = line.Split('\t');
            m_previous[fields[0]] = fields[1..];
        }
    }

    /// <summary>Hash of the sources' contents, of their paths below the root, and of the builder's version.</summary>
    public static string ComputeHash(string root, IReadOnlyList<string> sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(s_version);
        foreach (var source in sources)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(root, source)));
            using var content = File.OpenRead(source);
            hash.AppendData(SHA256.HashData(content));
        }

        return Convert.ToHexString(hash.GetHashAndReset());
    }

    /// <returns>Paths of the job's files, or null when they must be built.</returns>
    public string[]? Find(string name, string print)
    {
        if (!m_previous.TryGetValue(name, out var known) || known[0] != print || !known.Skip(1).All(f => File.Exists(Path.Combine(m_output, f))))
            return null;

        m_current[name] = known;
        return known[1..];
    }

    /// <summary>Keeps the job's files of the previous run, for when building them has failed.</summary>
    /// <returns>Paths of those that still exist.</returns>
    public string[] KeepPrevious(string name)
    {
        if (!m_previous.TryGetValue(name, out var known))
            return [];

        m_current[name] = known;
        return [.. known.Skip(1).Where(f => File.Exists(Path.Combine(m_output, f)))];
    }

    public void Add(string name, string print, IEnumerable<string> files) => m_current[name] = [print, .. files];

    /// <returns>The files that another work tree has built from the same sources, or null.</returns>
    public (string Path, byte[] Bytes)[]? FindShared(string print)
    {
        var folder = m_shared is null ? null : Path.Combine(m_shared, print);
        if (!Directory.Exists(folder))
            return null;

        return
        [
            .. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
                .Order(StringComparer.Ordinal)
                .Select(f => (Path.GetRelativePath(folder, f).Replace('\\', '/'), File.ReadAllBytes(f))),
        ];
    }

    public void StoreShared(string print, IEnumerable<(string Path, byte[] Bytes)> files)
    {
        if (m_shared is null)
            return;

        var half = Path.Combine(m_shared, $"{print}.{Environment.ProcessId}");
        Directory.CreateDirectory(half); // Even if there are no files.
        foreach (var (path, bytes) in files)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(half, path))!);
            File.WriteAllBytes(Path.Combine(half, path), bytes);
        }

        try
        {
            Directory.Move(half, Path.Combine(m_shared, print));
        }
        catch (IOException)
        {
            Directory.Delete(half, recursive: true); // Another work tree has stored it first.
        }
    }

    /// <param name="isPart">Whether jobs that weren't looked for are still known the next time.</param>
    public void Save(bool isPart = false)
    {
        foreach (var (name, known) in isPart ? m_previous : [])
            m_current.TryAdd(name, known);

        Directory.CreateDirectory(m_output);
        File.WriteAllLines(m_listFile, m_current.OrderBy(m => m.Key, StringComparer.Ordinal).Select(m => $"{m.Key}\t{string.Join('\t', m.Value)}"));
    }
}
