namespace BattleCore;

/// <summary>A JiangHu boss level. The players get a buff against the boss.</summary>
public class BattleJianghuBossNormalLevelLogic : NormalLevelLogic
{
    public BattleJianghuBossNormalLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.JiangHuBossNormalLevelType;

    protected virtual int AddBuffID => JianghuBossCfgMgr.Instance.GetJiangHuNormalAddBuffID();

    /// <summary>Does nothing: the attribute has no effect in this mode.</summary>
    public override void SyncPlayerSkillByInitSkillCntAttr(PlayerEntity playerEntity)
    {
    }

    protected override void OnGameStart()
    {
        base.OnGameStart();
        AddBuffToPlayers(AddBuffID);
    }
}
