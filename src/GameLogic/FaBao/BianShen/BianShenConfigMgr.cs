/*
 * Finds a transformation's base row by its BianShenType, through a dictionary keyed on that field;
 * a type without a row gives null, which callers must handle.
 */
using ResDef;

namespace Q9Game;

/// <summary>What the tables say about transformations.</summary>
public sealed class BianShenConfigMgr : Singleton<BianShenConfigMgr>
{
    private readonly ResDictionary<uint, BianShenBaseConfig> m_dictBaseCfg = new(static cfg => cfg.BianShenType);

    public BianShenBaseConfig? GetBianShenBaseConfig(uint bianShenType) => m_dictBaseCfg.Data.GetValueOrDefault(bianShenType);
}
