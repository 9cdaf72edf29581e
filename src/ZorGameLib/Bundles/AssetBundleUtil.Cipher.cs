using System.Text;

namespace ZorGame;

/// <summary>Decryption of bundles.</summary>
public static partial class AssetBundleUtil
{
    private static uint[]? s_encKey;

    /// <summary>Encryption key of the bundles, from the build's settings.</summary>
    public static string EncodeKeyText { private get; set; } = "";

    public static uint[] GetEncodeKey() => s_encKey ??= FastXXTEA.ToUInt32Array(Encoding.UTF8.GetBytes(EncodeKeyText), false);

    /// <summary>Decrypts a bundle in place.</summary>
    public static byte[]? DecodeAb(ref byte[] data) => FastXXTEA.Dexx(data, GetEncodeKey());
}
