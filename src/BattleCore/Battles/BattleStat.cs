/*
 * Stores no counts: each property reads the live value from context systems that Battle.Create
 * assigns after adding this one.
 */
namespace BattleCore;

/// <summary>Statistics for the host's debug display.</summary>
public sealed class BattleStat : BattleSystem
{
    public int CollectEntityIndexEntityCount => Context.levelMapGrid2dMgr.CollectDataIndexer.m_totalEntityCount;

    public int CollectEntityIndexNodeCount => Context.levelMapGrid2dMgr.CollectDataIndexer.NodeCount;

    public int LoopTimerCount => Context.timerMgr.GetAllLoopTimerCount();
}
