namespace Engine;

/// <summary>Makes the scene audible. While there is no live listener, all sounds go on at volume 0.</summary>
public sealed class AudioListener : Component
{
    private static volatile int s_live;

    /// <summary>Whether nobody listens, because the window is minimised.</summary>
    internal static bool IsOff { get; set; }

    internal static bool HasLive => s_live > 0 && !IsOff;

    private protected override void OnLiveChanged() => s_live += IsLive ? 1 : -1;
}
