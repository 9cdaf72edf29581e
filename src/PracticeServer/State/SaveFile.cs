using System.Buffers;
using System.Security.Cryptography;
using System.Text.Json;
using Engine;

namespace PracticeServer;

/// <summary>
/// Saves all accounts in one JSON file. It is replaced as a whole, its last version is kept as ".spare", and a lock keeps other servers out.
/// </summary>
public sealed class SaveFile : IDisposable
{
    public static readonly JsonSerializerOptions Options = SaveReader.MakeOptions();

    private readonly string m_path;
    private readonly FileStream m_lock;

    /// <summary>Content of the file, and the content to write next. The buffers are reused with every request.</summary>
    private ArrayBufferWriter<byte> m_saved = new(), m_next = new();

    /// <exception cref="SaveInUseException">Another server uses the file.</exception>
    /// <exception cref="IOException">The folder can't be used. May also be an <see cref="UnauthorizedAccessException"/>.</exception>
    public SaveFile(string path)
    {
        m_path = Path.GetFullPath(path);
        m_lock = SaveLock.Acquire(m_path);
        try
        {
            SafeFile.DeleteLeftovers(m_path);
            Accounts = Read();
            var second = Damage == SaveDamage.Lost ? [] : SecondSaves.Find(Folder);
            foreach (var file in second)
                SecondSaves.Join(Accounts, file);

            WriteTo(m_saved);

            // An unreadable file is kept, and reported at every start, until the player starts again.
            if (Damage == SaveDamage.Lost)
                return;

            SafeFile.Write(Spare, m_saved.WrittenSpan, isPrivate: true);
            SafeFile.Write(m_path, m_saved.WrittenSpan, isPrivate: true);
            Array.ForEach(second, SecondSaves.PutAside);
        }
        catch
        {
            m_lock.Dispose();
            throw;
        }
    }

    public AccountBook Accounts { get; }

    public string Folder => Path.GetDirectoryName(m_path)!;

    /// <summary>What was damaged when the file was loaded.</summary>
    public SaveDamage Damage { get; private set; }

    /// <summary>Save() writes nothing. For tests and screenshots.</summary>
    public bool IsTemporary { get; init; }

    /// <summary>Whether the last write failed, so that changes are in memory only.</summary>
    public bool HasUnsavedChanges { get; private set; }

    private string Spare => m_path + ".spare";

    /// <summary>Writes the file if anything has changed. True when all of it is on disk.</summary>
    public bool Save()
    {
        if (IsTemporary)
            return true;

        try
        {
            WriteTo(m_next);
        }
        catch (Exception e)
        {
            if (!UnwritableRecords.Restore(Accounts, m_saved.WrittenSpan))
                throw;

            Console.Error.WriteLine(e);
            WriteTo(m_next);
        }

        try
        {
            // All requests wait for the write, so after a failure it is tried only once. It must be tried, to notice when writing works again.
            if (HasUnsavedChanges || !m_next.WrittenSpan.SequenceEqual(m_saved.WrittenSpan))
                SafeFile.Write(m_path, m_next.WrittenSpan, isPrivate: true, Spare, isPatient: !HasUnsavedChanges);

            (m_saved, m_next) = (m_next, m_saved);
            HasUnsavedChanges = false;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            if (!HasUnsavedChanges)
                Console.Error.WriteLine($"{m_path} can't be written: {e.Message}");

            HasUnsavedChanges = true;
        }

        return !HasUnsavedChanges;
    }

    /// <summary>Saves, and refuses the request when the file can't be written. For changes that must not be confirmed before they are saved.</summary>
    public void SaveOrRefuse() => Refusal.Unless(Save(), RefusalReason.CannotSave);

    public void Dispose() => m_lock.Dispose();

    private void WriteTo(ArrayBufferWriter<byte> file)
    {
        file.ResetWrittenCount();
        using var json = new Utf8JsonWriter(file);
        JsonSerializer.Serialize(json, Accounts, Options);
    }

    private static byte[]? BytesOf(string path) => File.Exists(path) ? File.ReadAllBytes(path) : null;

    private AccountBook Read()
    {
        var (last, spare) = (BytesOf(m_path), BytesOf(Spare));
        if (last is null && spare is null)
            return new();

        (var accounts, Damage) = SaveReader.Read(last, spare);
        if (Damage != SaveDamage.None)
            PutAside(last);

        if (Damage == SaveDamage.Lost)
            PutAside(spare);

        return accounts;
    }

    /// <summary>Keeps a damaged file for manual repair. Its name is a hash of the content, so that it is kept only once and never overwritten.</summary>
    private void PutAside(byte[]? damaged)
    {
        if (damaged is null)
            return;

        SafeFile.Write($"{m_path}.{Convert.ToHexStringLower(SHA256.HashData(damaged), 0, 4)}.damaged", damaged, isPrivate: true);
    }
}
