namespace BattleCore;

/// <summary>One of the systems that a battle runs in a fixed order.</summary>
public abstract class BattleSystem
{
    protected Battle m_ownBattle = null!;

    public virtual BattleContext Context => m_ownBattle.Context;

    public bool Init(Battle battle)
    {
        m_ownBattle = battle;
        return OnInit();
    }

    public void Destroy() => OnDestroy();

    public void CallFixedUpdate() => FixedUpdate();

    public void CallJobUpdate() => JobUpdate();

    /// <summary>False makes the creation of the battle fail.</summary>
    public virtual bool OnInit() => true;

    /// <summary>Once a frame, on the thread that steps the battle.</summary>
    public virtual void FixedUpdate()
    {
    }

    public virtual void OnDestroy()
    {
    }

    /// <summary>Once a frame after FixedUpdate, possibly on a worker thread.</summary>
    public virtual void JobUpdate()
    {
    }
}
