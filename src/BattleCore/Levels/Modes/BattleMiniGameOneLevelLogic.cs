namespace BattleCore;

/// <summary>The turning sword mini-game: all players get its model and its skill.</summary>
public sealed class BattleMiniGameOneLevelLogic : NormalLevelLogic
{
    public BattleMiniGameOneLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.MiniGameOneType;

    private TurnSwordConfig? m_turnSwordConfig => MiniGameCfgMgr.Instance.GetTurnSwordConfig(LevelID);

    public override uint GetPlayerModelID() => m_turnSwordConfig?.PlayerModelID ?? 0;

    public override bool IsReplacePlayerMainSkill(out uint skillId)
    {
        skillId = m_turnSwordConfig?.SkillID ?? 0;
        return true;
    }

    /// <summary>Does nothing: the attribute has no effect in this mode.</summary>
    public override void SyncPlayerSkillByInitSkillCntAttr(PlayerEntity playerEntity)
    {
    }
}
