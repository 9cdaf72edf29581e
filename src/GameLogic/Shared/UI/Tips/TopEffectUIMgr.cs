using System.Numerics;
using Engine;

namespace Q9Game;

public static class TopEffectUIMgr
{
    /// <summary>Plays an effect above all windows. A source plays each effect only once at a time.</summary>
    public static void PlayUIEffect(uint effectId, string? source = null) =>
        UISys.Mgr.ShowWindowAsync<TopEffectUI>(window => window.PlayUIEffect(effectId, source));

    /// <summary>Moves an effect above all windows from one world position to another during its duration.</summary>
    /// <param name="easeOutCubic">Easing of the movement, not only that of its name.</param>
    public static void PlayUIEffectFly(uint effectId, Vector3 beginPos, Vector3 endPos, Ease easeOutCubic = Ease.OutCubic, string? source = null) =>
        UISys.Mgr.ShowWindowAsync<TopEffectUI>(window => window.PlayUIEffectFly(effectId, beginPos, endPos, easeOutCubic, source));
}
