namespace BattleCore;

/// <typeparam name="TRun">The runner's own class, which names its pool.</typeparam>
public abstract class BattleCmdRunTemplate<TRun> : BattleCmdRun where TRun : BattleCmdRunTemplate<TRun>, new()
{
    public override void SelfDestroy() => Context.pools.Free((TRun)this);
}
