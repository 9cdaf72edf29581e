namespace BattleCore;

/// <summary>A point to occupy in the demon's level. The level is notified when all are occupied.</summary>
public sealed class DemonPointEntity(BattleContext context) : OccupyPointEntity(context)
{
    private BattleDemonLevelLogic? Level => Context.logic as BattleDemonLevelLogic;

    public override void FinishedOccupy()
    {
        base.FinishedOccupy();
        if (Level?.IsAllFinishedOccupy() ?? true)
            Context.logic?.TriggerOccupyAllEndEvent();
    }

    /// <summary>Takes over the progress of the entity that this one replaces after the tile was unloaded.</summary>
    public void TakeOver(DemonPointEntity old) => m_occupyRuntimeInfo = old.m_occupyRuntimeInfo;

    protected override void OnBeforeVisual()
    {
        base.OnBeforeVisual();
        Level?.AddDemonPointEntity(this);
    }
}
