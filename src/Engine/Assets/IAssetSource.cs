namespace Engine;

/// <summary>Where files come from: a folder, a bundle. Called from any thread.</summary>
public interface IAssetSource
{
    /// <summary>Paths with "/" and extension.</summary>
    IEnumerable<string> Files { get; }

    bool Has(string file);

    /// <returns>Null when there is no such file.</returns>
    byte[]? Read(string file);
}

/// <summary>A folder with all below it, as it was when the source was made.</summary>
public sealed class FolderSource : IAssetSource
{
    private readonly string m_folder;
    private readonly HashSet<string> m_files;

    public FolderSource(string folder)
    {
        m_folder = Path.GetFullPath(folder);
        m_files = Directory.Exists(m_folder)
            ? [.. Directory.EnumerateFiles(m_folder, "*", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(m_folder, f).Replace('\\', '/'))]
            : [];
    }

    public IEnumerable<string> Files => m_files;

    public bool Has(string file) => m_files.Contains(file);

    public byte[]? Read(string file) => Has(file) ? File.ReadAllBytes(Path.Combine(m_folder, file)) : null;
}

/// <summary>Files that are held in memory.</summary>
public sealed class MemorySource : IAssetSource
{
    private readonly Dictionary<string, byte[]> m_files = [];

    public IEnumerable<string> Files => m_files.Keys;

    public byte[] this[string file]
    {
        set => m_files[file] = value;
    }

    public bool Has(string file) => m_files.ContainsKey(file);

    public byte[]? Read(string file) => m_files.GetValueOrDefault(file);
}
