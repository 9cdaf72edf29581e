/*
 * Enciphers or deciphers a range inside the caller's array and returns that same array, not a
 * copy. Run checks the input and views the bytes as 32-bit words, then hands them to Encipher or
 * Decipher. These two undo each other: both take their changes from Mix, but walk the words and
 * the running sum in opposite directions.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace ZorGame;

/// <summary>
/// XXTEA encryption of byte ranges in place. Each range is one block; the bytes after the last multiple of 16 aren't encrypted.
/// </summary>
public static class FastXXTEA
{
    private const uint c_delta = 0x9e3779b9;
    private const int c_groupSize = 16;

    /// <summary>
    /// Packs the lowest byte first and fills the last word up with zeros: 5 bytes give 2 words, or
    /// 3 with the length 5 at the end.
    /// </summary>
    public static uint[] ToUInt32Array(byte[] data, bool IncludeLength)
    {
        var count = (data.Length + 3) / 4;
        var words = new uint[IncludeLength ? count + 1 : count];
        for (var i = 0; i < data.Length; i++)
            words[i / 4] |= (uint)data[i] << (8 * (i % 4));

        if (IncludeLength)
            words[^1] = (uint)data.Length;

        return words;
    }

    public static byte[]? Dexx(byte[]? data, uint[]? key) => data is null ? null : DexxV2(data, 0, data.Length, key);

    /// <summary>Encrypts a range.</summary>
    public static byte[]? DoxxV2(byte[]? data, int start, int length, uint[]? key) => Run(data, start, length, key, Encipher);

    /// <summary>Decrypts a range.</summary>
    public static byte[]? DexxV2(byte[]? data, int start, int length, uint[]? key) => Run(data, start, length, key, Decipher);

    private static byte[]? Run(byte[]? data, int start, int length, uint[]? key, Action<Span<uint>, uint[]> cipher)
    {
        if (data is null || key is null)
            return null;

        if (length < c_groupSize)
            return data;

        // Missing key words count as 0. Resize makes a new array, so the caller's key stays as it
        // is.
        if (key.Length < 4)
            Array.Resize(ref key, 4);

        var words = MemoryMarshal.Cast<byte, uint>(data.AsSpan(start, length / c_groupSize * c_groupSize));
        SwapOnBigEndian(words);
        cipher(words, key);
        SwapOnBigEndian(words);
        return data;
    }

    private static void Encipher(Span<uint> v, uint[] key)
    {
        var last = v[^1];
        uint sum = 0;
        // Short ranges get more rounds: 4 words get 19, while 53 or more get 6.
        for (var rounds = 6 + (52 / v.Length); rounds > 0; rounds--)
        {
            sum += c_delta;
            for (var i = 0; i < v.Length; i++)
                last = v[i] += Mix(last, v[i + 1 < v.Length ? i + 1 : 0], sum, key, i);
        }
    }

    private static void Decipher(Span<uint> v, uint[] key)
    {
        var next = v[0];
        var rounds = 6 + (52 / v.Length);
        for (var sum = (uint)rounds * c_delta; rounds > 0; rounds--, sum -= c_delta)
        {
            // Goes backwards because Encipher changed each word using the new value of the word
            // before it, which must still be enciphered here.
            for (var i = v.Length - 1; i >= 0; i--)
                next = v[i] -= Mix(v[i > 0 ? i - 1 : v.Length - 1], next, sum, key, i);
        }
    }

    /// <summary>
    /// The key index stays within 0 to 3, so further key words have no effect.
    /// </summary>
    private static uint Mix(uint before, uint after, uint sum, uint[] key, int i) =>
        (((before >> 5) ^ (after << 2)) + ((after >> 3) ^ (before << 4))) ^ ((sum ^ after) + (key[(i & 3) ^ ((sum >> 2) & 3)] ^ before));

    private static void SwapOnBigEndian(Span<uint> words)
    {
        if (!BitConverter.IsLittleEndian)
            BinaryPrimitives.ReverseEndianness(words, words);
    }
}
