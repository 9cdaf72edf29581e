using System.Diagnostics.CodeAnalysis;

namespace ZorGame;

internal static class BitRange
{
    public static void Check([NotNull] byte[]? dest, int offset, int width)
    {
        ArgumentNullException.ThrowIfNull(dest);
        if (offset < 0 || offset > dest.Length - width) throw new ArgumentNullException(nameof(offset));
    }
}
