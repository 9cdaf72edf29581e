namespace BattleCore;

/// <summary>A battle for a JiangHu task. The server determines the monsters' strength.</summary>
public sealed class BattleJiangHuTaskLevelLogic : NormalLevelLogic
{
    public BattleJiangHuTaskLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.JiangHuTask;
}
