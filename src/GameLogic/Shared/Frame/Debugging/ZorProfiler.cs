namespace Q9Game;

/// <summary>Stores the profiling level that the testprofile command sets. Nothing reads it yet.</summary>
public static class ZorProfiler
{
    /// <summary>The profiling level; -1 for off.</summary>
    public static int m_profileLevel { get; private set; } = -1;

    public static void SetProfileLevel(int level) => m_profileLevel = level;
}
