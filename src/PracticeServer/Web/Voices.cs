using System.Buffers.Binary;
using System.Security.Cryptography;

namespace PracticeServer;

/// <summary>Stores voice messages. The oldest are deleted when they take too much room.</summary>
public sealed class Voices(string folder)
{
    /// <summary>Maximum size of all messages together, in bytes.</summary>
    private const int c_mostInAll = 32 << 20;

    /// <returns>Id of the message: a hash of its content, so that only those who have received the message know it.</returns>
    public ulong Store(byte[] clip)
    {
        var id = BinaryPrimitives.ReadUInt64BigEndian(SHA256.HashData(clip));
        long taken = clip.Length;
        foreach (var file in Directory.CreateDirectory(folder).GetFiles().OrderByDescending(static file => file.LastWriteTimeUtc))
        {
            if ((taken += file.Length) > c_mostInAll)
                file.Delete();
        }

        Engine.SafeFile.Write(FileOf(id), clip);
        return id;
    }

    public byte[]? Find(ulong id) => File.Exists(FileOf(id)) ? File.ReadAllBytes(FileOf(id)) : null;

    private string FileOf(ulong id) => Path.Combine(folder, $"{id}.voice");
}
