using BattleCore;
using Engine;
using ResDef;
using DamageInfo = BattleCore.DamageInfo;

namespace Q9Game;

/// <summary>Text, colour and size of a damage number.</summary>
internal readonly record struct DamageTipsLook(string Text, Color Color, float Size)
{
    /// <summary>Styles of numbers by their ids in the table. Those of the elements follow each other.</summary>
    private const uint c_plain = 1, c_crit = 6, c_heal = 7, c_parry = 8, c_firstElement = 9;

    public static DamageTipsLook Of(DamageInfo damage)
    {
        var (text, kind, row) = ChooseText(damage);
        if (damage.isBlockDamage)
        {
            text = G.R(TextDefine.ID_LABEL_PARRY) + text;
            kind = c_parry; // unless the strength of the hit has a style
        }

        row ??= DamageNumCfgMgr.Instance.GetDmgCfgByTypeID(kind);
        return row is null ? new(text, Color.White, 1) : new(text, UICommonCfg.ParseColor(row.DamageTextColor), row.DamageTextSize);
    }

    private static (string Text, uint Kind, BattleDamageNumConfig? Row) ChooseText(DamageInfo damage)
    {
        var option = damage.m_runtimeOption;
        if (damage.addMP > 0)
            return (damage.addMP.ToString(), c_plain, null);

        if (option.m_hitShield >= 1)
            return (G.R(TextDefine.ID_TIPS_SHILED_DAMAGE, option.m_hitShield), c_plain, null);

        if (option.m_noDeathBlock >= 1)
            return (G.R(TextDefine.ID_TIPS_NODEATH_BUFF, option.m_noDeathBlock), c_plain, null);

        var number = DamageNumCfgMgr.Instance.GetDamageTipsResult(damage.damage);
        if (damage.isCrit)
            return (number, c_crit, null);

        if (damage.isMiss)
            return ("MISS!", c_plain, null);

        if (damage.damage < 0)
            return ($"{-(long)damage.damage}", c_heal, null);

        if (damage.magicType != 0)
            return (number, c_plain, null); // kinds of attack on the immortal path

        if (damage.m_triggerElements is { Count: > 0 and var count } elements)
            return (number, GetElementKind(elements[DEngineUtil.RandomRangeInt(0, count)]), null);

        // The style depends on the damage relative to the caster's attack.
        var percent = damage.damage / Math.Max(1, damage.m_casterAtk.AsFloat()) * 100;
        var row = DamageNumCfgMgr.Instance.GetDamageNumConfig().FindLast(row => row.DamageCoefficient > 0 && percent >= row.DamageCoefficient);
        return (damage.damage >= 1 ? number : "", row?.TypeID ?? c_plain, row);
    }

    private static uint GetElementKind(ElementType element) => element < ElementType.Count ? c_firstElement + (uint)element : c_plain;
}
