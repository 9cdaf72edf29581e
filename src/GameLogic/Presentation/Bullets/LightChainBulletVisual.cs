/*
 * Draws the jumps as the simulation commands them through two callbacks: CreateLightNode makes a
 * hidden line under a node ID, and UpdateNodePos shows it and sets its end. Each line holds one
 * place in the count of LineSkillEffect, taken on creation and given back in Destroy.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>View of chain lightning, with a line for each jump from one target to the next.</summary>
public sealed class LightChainBulletVisual : IEntityVisual
{
    private readonly LightChainBullet m_entity;
    private readonly Dictionary<uint, (SceneObject Go, LineRenderTransformBinder Binder)> m_listNode = [];

    public LightChainBulletVisual(LightChainBullet entity)
    {
        m_entity = entity;
        entity.VisualInter.CreateLightNode = CreateLightNode;
        entity.VisualInter.UpdateNodePos = UpdateNodePos;
    }

    /// <summary>
    /// Nothing to do, as the lines are driven by the callbacks.
    /// </summary>
    public void OnEntityEvent(EntityVisualEvent eventId)
    {
    }

    public void Destroy()
    {
        foreach (var (go, binder) in m_listNode.Values)
        {
            binder.Destroy();
            ZorUtil.SafeDestroy(go);
            EffectSys.Instance.EffectNumLimitCtrl.DecCnt(EffectNumLimitType.LineSkillEffect);
        }

        m_listNode.Clear();
    }

    /// <summary>Creates the line for a jump from this position. It is hidden until the lightning jumps on.</summary>
    private void CreateLightNode(uint nodeId, TSVector startPos)
    {
        // At the limit the jump gets no entry, and UpdateNodePos later ignores its ID.
        if (!EffectSys.Instance.EffectNumLimitCtrl.CheckCnt(EffectNumLimitType.LineSkillEffect))
            return;

        var path = m_entity.m_elemData.m_chainData.m_lightingEffect.m_prefabPath;
        if (DResources.AllocGameObject(path) is not { } go)
        {
            DLogger.EditorFatal("SkillId[{0}] invalid light chain path: {1}", m_entity.m_skillId, path);
            return;
        }

        go.SetActive(false);
        var binder = new LineRenderTransformBinder();
        var start = BattleCoreUtil.TsToVec(startPos);
        // Start and end are the same, so the line has no length until a target is set.
        binder.Create(start, start, BattleCoreUtil.SmoothDeltaTime);
        binder.AddTrans(go);
        m_listNode[nodeId] = (go, binder);
        // Counted only once the line exists, so the early returns above leave the count unchanged
        // and Destroy lowers it once per entry.
        EffectSys.Instance.EffectNumLimitCtrl.AddCnt(EffectNumLimitType.LineSkillEffect);
        EffectTransparentCtrl.RefreshTransparent(go, m_entity.m_caster);
    }

    private void UpdateNodePos(uint nodeId, TSVector endPos)
    {
        if (!m_listNode.TryGetValue(nodeId, out var node))
            return;

        node.Go.SetActive(true);
        node.Binder.SetTargetDestPos(BattleCoreUtil.TsToVec(endPos));
    }
}
