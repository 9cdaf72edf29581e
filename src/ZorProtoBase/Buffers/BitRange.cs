using System.Diagnostics.CodeAnalysis;

namespace ZorGame;

/// <summary>Checks the range of a write.</summary>
internal static class BitRange
{
    /// <summary>Throws an <see cref="ArgumentNullException"/> unless the bytes lie in the array, also if only the offset is out of range.</summary>
    public static void Check([NotNull] byte[]? dest, int offset, int width)
    {
        ArgumentNullException.ThrowIfNull(dest);
        if (offset < 0 || offset > dest.Length - width)
            throw new ArgumentNullException(nameof(offset));
    }
}
