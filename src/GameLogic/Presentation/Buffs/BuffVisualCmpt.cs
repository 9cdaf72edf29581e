/*
 * Keeps a list of BuffVisualItem objects, edited by callbacks that are installed on the entity's
 * visual interface when its bind event arrives. The items create and destroy their effects
 * themselves. The tint is not stored: RefreshBuffRimEffect derives it from the list, so the list
 * must be edited before it is called.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Shows the buffs on an actor. The newest one with a tint sets his colour.</summary>
public sealed class BuffVisualCmpt : ActorCmpt
{
    /// <summary>The newest last.</summary>
    private readonly List<BuffVisualItem> m_listBuffVisual = [];

    protected override void Awake()
    {
        AddEntityEventListener(EntityVisualEvent.ACTOR_BUFF_VISUAL_BIND, OnBind);

        // A new body has no tint, and may be loaded after the buff was added.
        AddEventListener<ModelType>(ActorEventType.ModelCreated, OnModelCreated);
    }

    protected override void OnDestroy()
    {
        foreach (var item in m_listBuffVisual)
            item.Destroy();

        // Emptied before the refresh, which therefore finds no tint and sends null.
        m_listBuffVisual.Clear();
        RefreshBuffRimEffect();
    }

    private void OnBind(EntityVisualEvent eventId)
    {
        if (m_actor.BindEntity?.EventParam.GetCurrentParam(eventId) is not EntityBuffVisualBind { visualInter: { } inter })
            return;

        // The callbacks are assigned, not added, so binding again replaces them instead of running
        // them twice.
        inter.OnBuffAdd = AddBuffDispEffect;
        inter.OnBuffRmv = RmvBuffDispEffect;
        inter.OnVisibleChange = visible => m_listBuffVisual.ForEach(item => item.SetVisible(visible));
        inter.OnBuffTriggerEffect = buff => m_listBuffVisual.FindAll(item => item.m_buffID == buff.BuffID).ForEach(static item => item.PlayTriggerEffect());
        inter.OnBuffTriggerStackEffect = OnBuffTriggerStackEffect;
    }

    private void OnModelCreated(ModelType modelType)
    {
        if (modelType == ModelType.MainModelType)
            RefreshBuffRimEffect();
    }

    private void AddBuffDispEffect(BufferItem buff)
    {
        if (BuffConfigMgr.Instance.GetBuffVisualConfig(buff.BuffID, buff.BuffStackNum) is not { } look)
            return;

        // Adds an item even if the buff already has one; RmvBuffDispEffect removes all items with
        // the ID.
        m_listBuffVisual.Add(new BuffVisualItem(buff.BuffID, m_actor) { VisualConfig = look });
        if (look.HaveHighLight != 0)
            RefreshBuffRimEffect();
    }

    private void RmvBuffDispEffect(int buffId)
    {
        // Runs backwards, so that RemoveAt shifts only items that were already visited.
        for (var i = m_listBuffVisual.Count - 1; i >= 0; i--)
        {
            var item = m_listBuffVisual[i];
            if (item.m_buffID != buffId)
                continue;

            m_listBuffVisual.RemoveAt(i);
            // The item is already out of the list, so an older tint returns: with tinted buffs A
            // and B, removing B shows A's.
            if (item.VisualConfig is { HaveHighLight: not 0 })
                RefreshBuffRimEffect();

            item.Destroy();
        }
    }

    /// <summary>Changes the visuals, as the stack of a buff has reached another level.</summary>
    private void OnBuffTriggerStackEffect(BufferItem buff)
    {
        // A level without a visual leaves the present one in place.
        if (BuffConfigMgr.Instance.GetBuffVisualConfig(buff.BuffID, buff.BuffStackNum) is not { } look)
            return;

        // The setter of VisualConfig rebuilds the effects. No item is found if, for example, the
        // earlier level had no visual.
        if (m_listBuffVisual.Find(item => item.m_buffID == buff.BuffID) is { } known)
            known.VisualConfig = look;
        else
            m_listBuffVisual.Add(new BuffVisualItem(buff.BuffID, m_actor) { VisualConfig = look });
    }

    private void RefreshBuffRimEffect()
    {
        var light = m_listBuffVisual.FindLast(static item => item.VisualConfig is { HaveHighLight: not 0 })?.VisualConfig?.HighLight;
        ActorEventHelper.SendBuffRimEffect(
            m_actor, light is null ? null : new(new Color(light.HitFlashColorR / 255, light.HitFlashColorG / 255, light.HitFlashColorB / 255)));
    }
}
