namespace BattleCore;

/// <summary>Base class of the systems that a battle updates in a fixed order.</summary>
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

    /// <summary>If it returns false, the creation of the battle fails.</summary>
    public virtual bool OnInit() => true;

    /// <summary>Called once per frame, on the thread that runs the battle.</summary>
    public virtual void FixedUpdate()
    {
    }

    public virtual void OnDestroy()
    {
    }

    /// <summary>Called once per frame after FixedUpdate, possibly on a worker thread.</summary>
    public virtual void JobUpdate()
    {
    }
}
