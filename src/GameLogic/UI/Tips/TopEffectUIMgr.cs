/*
 * Shows effects through the one TopEffectUI window: each call opens it or brings it to the top,
 * then hands over the effect, at once or, while the window still loads, once it stands.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

public static class TopEffectUIMgr
{
    /// <inheritdoc cref="EffectBannerUI.IsPlaying"/>
    public static void PlayUIEffect(uint effectId, string? source = null) =>
        UISys.Mgr.ShowWindowAsync<TopEffectUI>(window => window.PlayUIEffect(effectId, source));

    /// <inheritdoc cref="TopEffectUI.PlayUIEffectFly"/>
    public static void PlayUIEffectFly(uint effectId, Vector3 beginPos, Vector3 endPos, Ease easeOutCubic = Ease.OutCubic, string? source = null) =>
        UISys.Mgr.ShowWindowAsync<TopEffectUI>(window => window.PlayUIEffectFly(effectId, beginPos, endPos, easeOutCubic, source));
}
