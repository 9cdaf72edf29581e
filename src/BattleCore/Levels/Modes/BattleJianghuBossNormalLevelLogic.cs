namespace BattleCore;

/// <summary>A boss of the wide world. The players get a buff against it.</summary>
public class BattleJianghuBossNormalLevelLogic : NormalLevelLogic
{
    public BattleJianghuBossNormalLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.JiangHuBossNormalLevelType;

    protected virtual int AddBuffID => JianghuBossCfgMgr.Instance.GetJiangHuNormalAddBuffID();

    public override void SyncPlayerSkillByInitSkillCntAttr(PlayerEntity playerEntity)
    {
    }

    protected override void OnGameStart()
    {
        base.OnGameStart();
        AddBuffToPlayers(AddBuffID);
    }
}
