namespace BattleCore;

/// <summary>Tuning parameters of the royal battle; one that is missing is 0.</summary>
public sealed class RoyalBattleCfgMgr : FSingleton<RoyalBattleCfgMgr>
{
    private readonly ResDictionary<uint, RoyalBattleParamConfig> m_params = new(cfg => cfg.FuncID);

    public uint GetIntParam(RoyalBattleFuncId id) => m_params.Data.GetValueOrDefault((uint)id)?.FuncParam ?? 0;
}

public enum RoyalBattleFuncId
{
    /// <summary>The skill that the monsters of the special wave know.</summary>
    SpecialWaveSkillID = 29,

    /// <summary>The level in which the town's lord himself is the rival.</summary>
    ChatelainLevelID = 36,
}
