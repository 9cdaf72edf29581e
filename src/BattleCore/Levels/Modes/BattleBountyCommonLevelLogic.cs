namespace BattleCore;

/// <summary>
/// Base of the bounty battles on the world map. The monsters' strength depends on the players' average fight value. The battle
/// continues while all players are dead.
/// </summary>
public abstract class BattleBountyCommonLevelLogic(BattleContext context) : NormalLevelLogic(context)
{
    private JiangHuRewardCoefficientConfig? m_curCoefficient;

    public override FP GetMonsterHpRatio() => ForPlayerCnt(m_curCoefficient?.MonsterHpRatios);

    /// <summary>Factor on the escorted car's HP for the number of players; 0: none.</summary>
    public FP GetEscortCarHpRatio() => ForPlayerCnt(m_curCoefficient?.EscortCarHpRatios);

    public override FP GetEscortBattleEndTime() => m_battleEndTime;

    public override FP GetCurBattleLimitTime() => LeftTime;

    /// <summary>Does nothing: the attribute has no effect in this mode.</summary>
    public override void SyncPlayerSkillByInitSkillCntAttr(PlayerEntity playerEntity)
    {
    }

    protected override bool OnStart()
    {
        var playerCnt = m_startParam.GetPlayerCnt();
        if (playerCnt > 0)
        {
            var totalFightValue = m_startParam.m_playerCreateParam.Sum(player => (long)player.playerFightValue);
            m_curCoefficient = JiangHuCfgMgr.Instance.GetDifficultConfig((ulong)(totalFightValue / playerCnt));
        }

        return base.OnStart();
    }

    protected override void OnPlayersReady()
    {
        if (m_startParam.m_ecortBattleParam is not { } param)
            return;

        foreach (var player in m_startParam.m_playerCreateParam)
            LearnSkills(player.roleId, param.SkillList);

        foreach (var buff in param.escortBuffParams)
            Context.actorMgr.FindPlayerEntityByRoleId(buff.RoleID)?.Addbuff((int)buff.CompensateBuffID);
    }

    protected override void OnAllPlayersDead() => UpdateLevel();

    private FP ForPlayerCnt(FP[]? ratios) => ratios?.ElementAtOrDefault(m_startParam.GetPlayerCnt() - 1) ?? FP.Zero;
}
