using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace ContentBuilder;

/// <summary>Remembers from one run to the next what the files that take long were made of.</summary>
internal sealed class MadeFiles
{
    private readonly string m_output, m_list;
    private readonly Dictionary<string, string[]> m_known = [];
    private readonly ConcurrentDictionary<string, string[]> m_now = [];

    public MadeFiles(string output)
    {
        m_output = output;
        m_list = output.TrimEnd('/', '\\') + ".made";
        foreach (var line in File.Exists(m_list) ? File.ReadAllLines(m_list) : [])
        {
            var fields = line.Split('\t');
            m_known[fields[0]] = fields[1..];
        }
    }

    /// <summary>Changes with any source, with its name and with this program.</summary>
    public static string PrintOf(IReadOnlyList<string> sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(typeof(MadeFiles).Module.ModuleVersionId.ToByteArray());
        foreach (var source in sources)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(source));
            hash.AppendData(SHA256.HashData(File.ReadAllBytes(source)));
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

    public void Add(string name, string print, IEnumerable<string> files) => m_now[name] = [print, .. files];

    public void Save()
    {
        Directory.CreateDirectory(m_output);
        File.WriteAllLines(m_list, m_now.OrderBy(m => m.Key, StringComparer.Ordinal).Select(m => $"{m.Key}\t{string.Join('\t', m.Value)}"));
    }
}
