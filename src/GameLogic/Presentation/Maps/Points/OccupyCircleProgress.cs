using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>The ring on the ground within which players have to stand.</summary>
public sealed class OccupyCircleProgress
{
    private ulong m_EffectId;

    /// <param name="effectId">A common effect with a red and a green ring; without one nothing is shown.</param>
    public void OnInit(int effectId, Vector3 position)
    {
        OnDestroy();
        if (effectId < 1 || CommonEffectConfigMgr.Instance.GetCommonEffectConfig((uint)effectId) is not { } config)
            return;

        m_EffectId = EffectSys.Instance.CreateWorldPosEffect(
            config.EffectPath, position, Vector3.UnitZ, 1, config.DurTime, SkillEffectSortlayer.SORTLAYER_ACTOR_BACK, config.DelayDestroyTime, default);
    }

    /// <summary>Does nothing until the effect is loaded.</summary>
    public void OnSetProgress(OccupyCircleState state, float progress, float scale)
    {
        if (EffectSys.Instance.GetEffectObject(m_EffectId)?.m_effectGo.OrNull() is not { } ring)
            return;

        ring.Transform.LocalScale = new Vector3(scale);
        ring.SetActive(state != OccupyCircleState.CIRCLE_Hide);
        var red = ring.Transform.Find("redNode");
        red?.SceneObject.SetActive(state == OccupyCircleState.CIRCLE_RED);
        ring.Transform.Find("greenNode")?.SceneObject.SetActive(state == OccupyCircleState.CIRCLE_GREEN);
        if (red?.Find("progress")?.SceneObject.Get<Renderer>() is { } renderer)
            (renderer.Block ??= new()).Set("_CropAngle", progress);
    }

    public void OnDestroy()
    {
        EffectSys.Instance.DestroyEffect(m_EffectId);
        m_EffectId = 0;
    }
}
