/*
 * Remembers a matching cast until LevelWave next polls Trigger; casts before the wave was started
 * aren't seen.
 */
namespace BattleCore;

/// <summary>Triggers when a monster casts a skill.</summary>
public sealed class WaveFuncByMonsterPlaySkill : WaveFuncBase
{
    private bool m_isTrigger;

    public override bool Trigger(FP time) => m_isTrigger;

    public override void TriggerSkillEvent(ActorEntity actor, uint skill) =>
        m_isTrigger |= actor.ActorCfgID == m_cfg.TriggerParams[0] && skill == m_cfg.TriggerParams[1];
}
