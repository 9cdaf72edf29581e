namespace Q9Game;

/// <summary>Compares keys that combine two ids in one number.</summary>
public sealed class UlongEqualityComparer : IEqualityComparer<ulong>
{
    public static readonly UlongEqualityComparer Comparer = new();

    public bool Equals(ulong x, ulong y) => x == y;

    public int GetHashCode(ulong v) => ((int)(v >> 32) * 31) + (int)v;
}
