namespace BattleCore;

/// <summary>Comparers for the 64-bit keys of the map grid's dictionaries.</summary>
public static class UlongEqualityComparer
{
    public static IEqualityComparer<ulong> GridComparer { get; } = new UlongGridEqualityComparer();

    public static IEqualityComparer<ulong> GIDComparer { get; } = new UlongGIDEqualityComparer();
}

/// <summary>For cell keys: one coordinate in the upper 32 bits, the other in the lower ones.</summary>
public sealed class UlongGridEqualityComparer : IEqualityComparer<ulong>
{
    public bool Equals(ulong x, ulong y) => x == y;

    public int GetHashCode(ulong key) => unchecked((int)((((uint)(key >> 32) & 0xFFFF) << 16) + (uint)key));
}

/// <summary>For sequential ids.</summary>
public sealed class UlongGIDEqualityComparer : IEqualityComparer<ulong>
{
    public bool Equals(ulong x, ulong y) => x == y;

    public int GetHashCode(ulong key) => unchecked((int)(uint)key);
}
