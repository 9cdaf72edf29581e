using BattleCore;

namespace Q9Game;

/// <summary>Shows an effect at the caster, from the start of a skill's element until its end.</summary>
public sealed class SkillEffectHandleVisual(uint handleId, SkillPlayDataVisual play, SkillElemEffect elem) : SkillHandleVisual(handleId, play)
{
    private readonly SkillEffectHandleComm m_comm = new(elem, mustLifeTime: 0);
    private ulong m_effectId;

    protected override void OnStart()
    {
        if (!m_comm.TryCreateByCaster(CasterActor, out m_effectId))
            DLogger.Warning("invalid pos mode: {0}", elem.m_position.m_posMode);
    }

    protected override void OnStop() => EffectSys.Instance.DestroyEffect(m_effectId);
}
