namespace BattleCore;

/// <summary>A fight for a task of the wide world. The server says how strong its monsters are.</summary>
public sealed class BattleJiangHuTaskLevelLogic : NormalLevelLogic
{
    public BattleJiangHuTaskLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.JiangHuTask;
}
