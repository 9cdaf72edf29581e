using System.Text;

namespace Engine;

/// <summary>The content of a file, as bytes or text.</summary>
public sealed class DataAsset(string name, byte[] bytes) : EngineObject
{
    private static ReadOnlySpan<byte> ByteOrderMark => [0xEF, 0xBB, 0xBF];

    public override string Name { get; set; } = name;

    public byte[] Bytes { get; } = bytes;

    public string Text => Encoding.UTF8.GetString(Bytes.AsSpan(Bytes.AsSpan().StartsWith(ByteOrderMark) ? 3 : 0));
}
