namespace BattleCore;

/// <summary>Base of commands with a pool for each class.</summary>
/// <typeparam name="TRun">The derived class itself, which determines the pool.</typeparam>
public abstract class BattleCmdRunTemplate<TRun> : BattleCmdRun where TRun : BattleCmdRunTemplate<TRun>, new()
{
    public override void SelfDestroy() => Context.pools.Free((TRun)this);
}
