using System.Text.Json;
using Engine;

namespace PracticeServer.World;

/// <summary>Keeps all that the players have in one file, which is never half written and has one owner.</summary>
public sealed class SaveFile : IDisposable
{
    public static readonly JsonSerializerOptions Options = new() { IncludeFields = true, WriteIndented = true };

    private readonly string m_path;
    private readonly FileStream m_lock;
    private byte[] m_saved = [];

    /// <exception cref="IOException">Another server uses the file.</exception>
    public SaveFile(string path)
    {
        m_path = path;
        m_lock = Lock(path);
        if (File.Exists(path)) m_saved = File.ReadAllBytes(path);
        Accounts = m_saved.Length > 0 ? JsonSerializer.Deserialize<AccountBook>(m_saved, Options)! : new();
    }

    public AccountBook Accounts { get; }

    /// <summary>Writes what changed; it is on disk when the call returns.</summary>
    public void Save()
    {
        var now = JsonSerializer.SerializeToUtf8Bytes(Accounts, Options);
        if (now.AsSpan().SequenceEqual(m_saved)) return;
        SafeFile.Write(m_path, now);
        m_saved = now;
    }

    public void Dispose() => m_lock.Dispose();

    private static FileStream Lock(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        return new FileStream(path + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
    }
}
