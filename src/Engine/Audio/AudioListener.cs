namespace Engine;

/// <summary>The player's ears: without one in the scene nothing is heard, though all sounds go on.</summary>
public sealed class AudioListener : Component
{
    private static volatile int s_live;

    internal static bool Hears => s_live > 0;

    private protected override void OnLiveChanged() => s_live += IsLive ? 1 : -1;
}
