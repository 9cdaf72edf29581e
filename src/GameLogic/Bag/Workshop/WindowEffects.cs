using Engine;

namespace Q9Game;

/// <summary>Delayed calls and one-shot effects, which are cancelled when their window closes.</summary>
internal static class WindowEffects
{
    public static void InvokeAfter(this UIWindowBase owner, float seconds, Action action) =>
        Tweens.Value(owner.gameObject, 0, 1, seconds, static _ => { }).Then(action);

    /// <summary>Plays an effect once.</summary>
    public static void PlayOnce(this UIWindowBase owner, uint effectId, UIEffectSortingLayer place)
    {
        var effect = owner.CreateUIEffect(effectId, place.Transform, place);
        owner.InvokeAfter(CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectId)?.DurTime ?? 0, () => owner.DestroyUIEffect(effect));
    }
}
