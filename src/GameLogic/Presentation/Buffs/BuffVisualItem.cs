/*
 * Owns the lasting effects of one buff: handles for those in the scene, names for those on the UI.
 * A change of config or visibility goes through Refresh, which destroys them all and builds those
 * of the present config. Effects for a trigger or the end of the buff are not tracked and last for
 * the duration they are given. The owner must call Destroy when it drops an item, since UI effects
 * are started to run forever.
 */
using ResDef;
using SkillEffectSortlayer = BattleCore.SkillEffectSortlayer;

namespace Q9Game;

/// <summary>Effects of a buff on an actor, or over the whole screen.</summary>
public sealed class BuffVisualItem(int buffId, GameActor actor)
{
    /// <summary>Seconds for which the effect of a trigger is shown if the tables set none.</summary>
    private const float c_triggerTime = 1;

    private readonly List<ulong> m_effectList = [];
    private readonly List<string> m_uiEffectList = [];
    private BuffVisualConfig? m_visualConfig;
    private bool m_visible = true;

    public int m_buffID { get; } = buffId;

    public BuffVisualConfig? VisualConfig
    {
        get => m_visualConfig;
        set
        {
            // Stored first, as Refresh reads it. Setting it in an object initializer already
            // starts the effects.
            m_visualConfig = value;
            Refresh();
        }
    }

    /// <summary>An invisible actor shows no buffs.</summary>
    public void SetVisible(bool visible)
    {
        if (m_visible == visible)
            return;

        m_visible = visible;
        Refresh();
    }

    public void PlayTriggerEffect()
    {
        // The handle is dropped, so a positive duration is needed: a DurTime of 0 becomes 1
        // second, 2.5 stays 2.5.
        if (VisualConfig?.TriggerEffect is { Effect.Length: > 0 } effect)
            CreateBuffEffect(effect, effect.DurTime > 0 ? effect.DurTime : c_triggerTime);
    }

    /// <summary>Removes the effects, and plays the one for the end of the buff.</summary>
    public void Destroy()
    {
        DestroyBuffEffect();
        if (VisualConfig?.EndEffect is not { Effect.Length: > 0 } end)
            return;

        // This effect outlives the item and nobody holds its handle, so without a duration it is
        // reported instead of played.
        if (end.DurTime > 0)
            CreateBuffEffect(end, end.DurTime);
        else
            DLogger.EditorFatal("BuffVisualID[{0}] EndDurTime[{1}] must bigger than 0", VisualConfig.BuffVisualID, end.DurTime);
    }

    private void Refresh()
    {
        DestroyBuffEffect();
        if (!m_visible || VisualConfig is null)
            return;

        // The first empty slot ends the list: of "a", "" and "b", only "a" is shown.
        foreach (var effect in VisualConfig.Effect.TakeWhile(static effect => effect.Effect.Length > 0))
        {
            if (effect.IsUIEffect == 1)
            {
                LowEffectUIMgr.PlayUIEffect(effect.Effect, effect.Direction, particleStop: true, forever: true, isOnlyOne: true);
                // The name is kept because UI effects are destroyed by their source.
                m_uiEffectList.Add(effect.Effect);
            }
            else
            {
                m_effectList.Add(CreateBuffEffect(effect, effect.DurTime));
            }
        }
    }

    private void DestroyBuffEffect()
    {
        foreach (var effect in m_effectList)
            EffectSys.Instance.DestroyEffect(effect);

        foreach (var effect in m_uiEffectList)
            LowEffectUIMgr.DestroyUIEffectBySource(effect);

        // Cleared so that the next Refresh or Destroy doesn't destroy the same effects again.
        m_effectList.Clear();
        m_uiEffectList.Clear();
    }

    private ulong CreateBuffEffect(BuffEffectDef effect, float duration)
    {
        var place = new EffectPos();
        place.Init(actor, effect.EffectDummy, effect.OffsetX, effect.OffsetY, effect.OffsetZ);
        return EffectSys.Instance.CreateFollowingEffect(
            effect.Effect, place, System.Numerics.Quaternion.Identity, effect.Scale > 0 ? effect.Scale : 1, duration, 0, effect.EffectSyncRotate != 0,
            (SkillEffectSortlayer)effect.EffectSortLayer, default);
    }
}
