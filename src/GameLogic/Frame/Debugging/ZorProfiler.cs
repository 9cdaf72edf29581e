namespace Q9Game;

/// <summary>How deep a tester wants to measure.</summary>
public static class ZorProfiler
{
    /// <summary>-1: not at all.</summary>
    public static int m_profileLevel { get; private set; } = -1;

    public static void SetProfileLevel(int level) => m_profileLevel = level;
}
