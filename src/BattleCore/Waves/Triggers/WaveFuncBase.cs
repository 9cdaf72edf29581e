namespace BattleCore;

/// <summary>Says when a started wave begins to spawn. This one never does.</summary>
public class WaveFuncBase
{
    protected LevelWaveConfig m_cfg { get; private set; } = null!;

    protected WaveFuncCtr m_ownerCtr { get; private set; } = null!;

    public void OnCreate(WaveFuncCtr ctr, LevelWaveConfig cfg)
    {
        m_ownerCtr = ctr;
        m_cfg = cfg;
    }

    /// <summary>Asked in every frame until it is true.</summary>
    /// <param name="time">On the wave clock.</param>
    public virtual bool Trigger(FP time) => false;

    public virtual void TriggerSkillEvent(ActorEntity actor, uint skill)
    {
    }

    public virtual void TriggerOccupyStartEvent(ActorEntity? actor, uint pointIndex)
    {
    }

    public virtual void TriggerOccupyEndEvent(ActorEntity? actor, uint pointIndex)
    {
    }

    public virtual void TriggerOccupyAllEndEvent()
    {
    }

    public virtual void Destroy()
    {
    }
}
