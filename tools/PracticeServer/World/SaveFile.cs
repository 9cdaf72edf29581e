using System.Text.Json;
using Engine;

namespace PracticeServer.World;

/// <summary>Keeps all that the players have in one file, which is never half written and has one owner.</summary>
public sealed class SaveFile : IDisposable
{
    public static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    private readonly string m_path;
    private readonly FileStream m_lock;
    private byte[] m_saved = [];

    /// <exception cref="IOException">Another server uses the file.</exception>
    public SaveFile(string path)
    {
        m_path = path;
        m_lock = Lock(path);
        Accounts = Read() ?? new();
    }

    public AccountBook Accounts { get; }

    public string Folder => Path.GetDirectoryName(Path.GetFullPath(m_path))!;

    /// <summary>Writes what changed; it is on disk when the call returns.</summary>
    public void Save()
    {
        var now = JsonSerializer.SerializeToUtf8Bytes(Accounts, Options);
        if (now.AsSpan().SequenceEqual(m_saved)) return;
        SafeFile.Write(m_path, now);
        m_saved = now;
    }

    public void Dispose() => m_lock.Dispose();

    /// <summary>A damaged file is put aside, for whoever can mend it.</summary>
    private AccountBook? Read()
    {
        if (!File.Exists(m_path)) return null;
        m_saved = File.ReadAllBytes(m_path);
        try
        {
            return JsonSerializer.Deserialize<AccountBook>(m_saved, Options);
        }
        catch (JsonException e)
        {
            Console.Error.WriteLine($"{m_path} is damaged and starts anew: {e.Message}");
            File.Move(m_path, $"{m_path}.{DateTime.Now:yyyyMMddHHmmss}.damaged");
            return null;
        }
    }

    private static FileStream Lock(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        return new FileStream(path + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
    }
}
