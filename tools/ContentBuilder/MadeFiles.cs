using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace ContentBuilder;

/// <summary>Remembers from one run to the next what the files that take long were made of.</summary>
internal sealed class MadeFiles
{
    private static readonly byte[] s_maker = Encoding.UTF8.GetBytes(
        typeof(MadeFiles).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion);

    // Work trees of one machine can share what takes long.
    private readonly string? m_shared;
    private readonly string m_output, m_list;
    private readonly Dictionary<string, string[]> m_known = [];
    private readonly ConcurrentDictionary<string, string[]> m_now = [];

    public MadeFiles(string output, bool isShared)
    {
        m_shared = isShared && Environment.GetEnvironmentVariable("CONTENT_CACHE") is { Length: > 0 } folder ? folder : null;
        m_output = output;
        m_list = output.TrimEnd('/', '\\') + ".made";
        foreach (var line in File.Exists(m_list) ? File.ReadAllLines(m_list) : [])
        {
            var fields = line.Split('\t');
            m_known[fields[0]] = fields[1..];
        }
    }

    /// <summary>Changes with any source, with its name below the root and with the code that makes files of it.</summary>
    public static string PrintOf(string root, IReadOnlyList<string> sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(s_maker);
        foreach (var source in sources)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(root, source)));
            using var content = File.OpenRead(source);
            hash.AppendData(SHA256.HashData(content));
        }

        return Convert.ToHexString(hash.GetHashAndReset());
    }

    /// <returns>The files of this name, or null when they must be made.</returns>
    public string[]? Find(string name, string print)
    {
        if (!m_known.TryGetValue(name, out var known) || known[0] != print || !known.Skip(1).All(f => File.Exists(Path.Combine(m_output, f))))
        {
            return null;
        }

        m_now[name] = known;
        return known[1..];
    }

    /// <summary>For files that can't be made anew.</summary>
    /// <returns>Those of the last run that are still there.</returns>
    public string[] KeepLast(string name)
    {
        if (!m_known.TryGetValue(name, out var known)) return [];
        m_now[name] = known;
        return [.. known.Skip(1).Where(f => File.Exists(Path.Combine(m_output, f)))];
    }

    public void Add(string name, string print, IEnumerable<string> files) => m_now[name] = [print, .. files];

    /// <returns>What another work tree has made of the same sources, or null.</returns>
    public (string Path, byte[] Bytes)[]? FindShared(string print)
    {
        var folder = m_shared is null ? null : Path.Combine(m_shared, print);
        if (!Directory.Exists(folder))
        {
            return null;
        }

        return
        [
            .. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
                .Order(StringComparer.Ordinal)
                .Select(f => (Path.GetRelativePath(folder, f).Replace('\\', '/'), File.ReadAllBytes(f))),
        ];
    }

    public void Share(string print, IEnumerable<(string Path, byte[] Bytes)> files)
    {
        if (m_shared is null)
        {
            return;
        }

        var half = Path.Combine(m_shared, $"{print}.{Environment.ProcessId}");
        Directory.CreateDirectory(half); // There may be no files.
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
            Directory.Delete(half, recursive: true); // Another one was faster.
        }
    }

    public void Save()
    {
        Directory.CreateDirectory(m_output);
        File.WriteAllLines(m_list, m_now.OrderBy(m => m.Key, StringComparer.Ordinal).Select(m => $"{m.Key}\t{string.Join('\t', m.Value)}"));
    }
}
