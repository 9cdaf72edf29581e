namespace Engine;

/// <summary>A mixer group: volume and pause for all its sounds, on top of those of the group above.</summary>
public sealed class AudioGroup(string path, AudioGroup? parent)
{
    private volatile float m_volume = 1;
    private volatile bool m_isPaused;

    public string Path { get; } = path;

    public float Volume
    {
        get => m_volume;
        set => m_volume = value;
    }

    /// <summary>Whether the group's sounds are paused. They go on from there later.</summary>
    public bool IsPaused
    {
        get => m_isPaused;
        set => m_isPaused = value;
    }

    /// <summary>The volume, multiplied by those of all groups above.</summary>
    internal float FullVolume => parent is null ? m_volume : m_volume * parent.FullVolume;

    /// <summary>Whether this group or one above it is paused.</summary>
    internal bool IsHalted => m_isPaused || parent is { IsHalted: true };
}
