namespace Engine;

/// <summary>While no live listener is in the scene, all sounds play on silently.</summary>
public sealed class AudioListener : Component
{
    private static volatile int s_live;

    internal static bool HasLive => s_live > 0;

    private protected override void OnLiveChanged() => s_live += IsLive ? 1 : -1;
}
