namespace BattleCore;

/// <summary>Tables of the bounty battles on the world map.</summary>
public sealed class JiangHuCfgMgr : FSingleton<JiangHuCfgMgr>
{
    private const uint c_escortAddBuffParam = 10;

    private readonly ResDictionary<uint, BountyEscortCarConfig> m_dictEscortCarConfig = new(cfg => cfg.LevelID);
    private readonly ResDictionary<uint, JiangHuRewardCoefficientConfig> m_dictJiangHuRewardDifficultConfig = new(cfg => cfg.FightAreaID);
    private readonly ParamTable<JiangHuRewardParamConfig> m_jiangHuRewardParamConfigsDic = new(cfg => cfg.FuncID, cfg => cfg.FuncParam);

    public BountyEscortCarConfig? GetEscortCarConfigByLevelID(uint levelId) => m_dictEscortCarConfig.Data.GetValueOrDefault(levelId);

    /// <summary>The first row whose range contains the players' average fight value.</summary>
    public JiangHuRewardCoefficientConfig? GetDifficultConfig(ulong playerAttackValue) =>
        m_dictJiangHuRewardDifficultConfig.RawList.Find(cfg => playerAttackValue >= cfg.FightLowerLimit && playerAttackValue < cfg.FightUpperLimit);

    /// <summary>Id of the buff that every player gets at the start of an escort.</summary>
    public int GetJiangHuEscortAddBuffID() => m_jiangHuRewardParamConfigsDic.GetIntParam(c_escortAddBuffParam);
}
