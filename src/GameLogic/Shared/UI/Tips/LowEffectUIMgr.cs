namespace Q9Game;

/// <summary>Plays effects below all windows. Direction 1 is unrotated; each further one adds a quarter turn.</summary>
public static class LowEffectUIMgr
{
    /// <param name="source">Key of the caller: each source plays an effect only once at a time.</param>
    /// <param name="particleStop">Whether the effect stops while the game is paused.</param>
    /// <param name="forever">Plays until <see cref="DestroyUIEffectBySource"/>.</param>
    /// <param name="isOnlyOne">Replaces the latest effect with the same id or source.</param>
    public static void PlayUIEffect(
        uint effectId, string? source, int direction = 1, bool particleStop = false, bool forever = false, bool isOnlyOne = false) =>
        UISys.Mgr.ShowWindowAsync<LowEffectUI>(window => window.PlayUIEffect(effectId, source, direction, particleStop, forever, isOnlyOne));

    /// <param name="source">The effect's path.</param>
    /// <inheritdoc cref="PlayUIEffect(uint, string?, int, bool, bool, bool)"/>
    public static void PlayUIEffect(string? source, int direction = 1, bool particleStop = false, bool forever = false, bool isOnlyOne = false) =>
        UISys.Mgr.ShowWindowAsync<LowEffectUI>(window => window.PlayUIEffect(source, direction, particleStop, forever, isOnlyOne));

    /// <summary>Stops the latest effect of a source.</summary>
    public static void DestroyUIEffectBySource(string? source) => UISys.Mgr.GetWindowAsync<LowEffectUI>(window => window.DestroyUIEffectBySource(source));
}
