namespace BattleCore;

/// <summary>A point of the demon's level. The level hears when all are taken.</summary>
public sealed class DemonPointEntity(BattleContext context) : OccupyPointEntity(context)
{
    private BattleDemonLevelLogic? Level => Context.logic as BattleDemonLevelLogic;

    public override void FinishedOccupy()
    {
        base.FinishedOccupy();
        if (Level?.IsAllFinishedOccupy() ?? true)
            Context.logic?.TriggerOccupyAllEndEvent();
    }

    /// <summary>Goes on from what the players got here before the ground went out of sight.</summary>
    public void TakeOver(DemonPointEntity old) => m_occupyRuntimeInfo = old.m_occupyRuntimeInfo;

    protected override void OnBeforeVisual()
    {
        base.OnBeforeVisual();
        Level?.AddDemonPointEntity(this);
    }
}
