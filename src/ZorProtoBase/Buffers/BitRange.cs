using System.Diagnostics.CodeAnalysis;

namespace ZorGame;

internal static class BitRange
{
    /// <summary>Throws an exception unless the bytes lie in the array; of the same type for a missing array and for an offset out of range.</summary>
    public static void Check([NotNull] byte[]? dest, int offset, int width)
    {
        ArgumentNullException.ThrowIfNull(dest);
        if (offset < 0 || offset > dest.Length - width) throw new ArgumentNullException(nameof(offset));
    }
}
