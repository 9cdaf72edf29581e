using System.Text;

namespace ZorGame;

/// <summary>The key of enciphered bundles.</summary>
public static partial class AssetBundleUtil
{
    private static uint[]? s_encKey;

    /// <summary>The text that bundles of this build are enciphered with. It comes with the build's settings.</summary>
    public static string EncodeKeyText { private get; set; } = "";

    public static uint[] GetEncodeKey() => s_encKey ??= FastXXTEA.ToUInt32Array(Encoding.UTF8.GetBytes(EncodeKeyText), false);

    /// <summary>Deciphers in place.</summary>
    public static byte[]? DecodeAb(ref byte[] data) => FastXXTEA.Dexx(data, GetEncodeKey());
}
