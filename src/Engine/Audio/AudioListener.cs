namespace Engine;

/// <summary>Makes the scene audible. Without a live listener, what loops waits, and all other sounds go on unheard.</summary>
public sealed class AudioListener : Component
{
    private static volatile int s_live;

    /// <summary>Whether nobody listens, because the window is minimised.</summary>
    internal static bool IsOff { get; set; }

    internal static bool HasLive => s_live > 0 && !IsOff;

    private protected override void OnLiveChanged() => s_live += IsLive ? 1 : -1;
}
