using System.Text;

namespace ZorGame;

/// <summary>Functions for zero-terminated strings in byte arrays.</summary>
public static class StringUtility
{
    /// <summary>Number of bytes before the first zero.</summary>
    public static int strlen(byte[]? bytes) => bytes is null ? 0 : Array.IndexOf(bytes, (byte)0) is var end and >= 0 ? end : bytes.Length;

    public static string? UTF8BytesToString(byte[]? bytes) => bytes is null ? null : Encoding.UTF8.GetString(bytes, 0, strlen(bytes));

    public static string RemoveUtf8Bom(string text) => text.Trim('\uFEFF');
}
