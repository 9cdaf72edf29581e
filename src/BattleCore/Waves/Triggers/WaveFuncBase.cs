namespace BattleCore;

/// <summary>Decides when a started wave begins to spawn. This base class never triggers.</summary>
public class WaveFuncBase
{
    protected LevelWaveConfig m_cfg { get; private set; } = null!;

    protected WaveFuncCtr m_ownerCtr { get; private set; } = null!;

    public void OnCreate(WaveFuncCtr ctr, LevelWaveConfig cfg)
    {
        m_ownerCtr = ctr;
        m_cfg = cfg;
    }

    /// <summary>Called in every frame until it returns true.</summary>
    /// <param name="time">Time of the wave clock.</param>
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
