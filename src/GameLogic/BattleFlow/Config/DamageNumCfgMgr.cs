/*
 * Looks up damage number styles by type and shortens damage values for display, using a table of
 * ranges in which each row gives an upper limit, a divisor and a unit.
 */
using ResDef;

namespace Q9Game;

/// <summary>Styles and abbreviations of damage numbers.</summary>
public sealed class DamageNumCfgMgr : Singleton<DamageNumCfgMgr>
{
    private readonly ResDictionary<uint, BattleDamageNumConfig> m_BattleDamageNumConfig = new(static cfg => cfg.TypeID);
    private readonly ResList<BattleDamageAbbreviationConfig> m_BattleDamageAbbreviationConfig = new();

    public List<BattleDamageNumConfig> GetDamageNumConfig() => m_BattleDamageNumConfig.RawList;

    public BattleDamageNumConfig? GetDmgCfgByTypeID(uint typeID) => m_BattleDamageNumConfig.Data.GetValueOrDefault(typeID);

    /// <summary>Formats a damage number; large ones are abbreviated.</summary>
    public string GetDamageTipsResult(int damage)
    {
        var rows = m_BattleDamageAbbreviationConfig.Data;
        // The first row whose DamageMax reaches the damage wins, so the rows must ascend by
        // DamageMax. Damage above every limit uses the last row; an empty table gives the plain
        // number.
        if ((rows.Find(cfg => cfg.DamageMax >= damage) ?? rows.LastOrDefault()) is not { } row)
            return $"{damage}";

        // RemainOnePerson is 1 for a row that keeps one decimal.
        var decimals = row.RemainOnePerson == 1 ? 1 : 0;
        // A divisor below 1 counts as 1. Ties go to the even digit: 1250 with base 1000 and one
        // decimal gives 1.2.
        var value = Math.Round((double)((float)damage / Math.Max(1, row.DamageBase)), decimals, MidpointRounding.ToEven);
        return G.R(TextDefine.ID_LABEL_DAMAGE_WITH_UNIT, value, row.DamageAbbreviation ?? "");
    }
}
