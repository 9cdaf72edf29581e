using ResDef;

namespace Q9Game;

/// <summary>Attribute bonuses of mounts and wings.</summary>
public static class CompanionAttrs
{
    /// <summary>Adds the bonuses of souls and of owned outfits to the attributes of level and stage.</summary>
    /// <param name="baseAttrs">Attributes of level and stage.</param>
    public static IEnumerable<ResAttrImpactData> AddSoulsAndLooks(ResAttrImpactData[] baseAttrs, ResSoulType souls, FashionType looks)
    {
        var soulAttrs = SoulCfgMgr.Instance.GetSoulBaseCfgs((int)souls).SelectMany(SoulSys.Instance.GetAttrs);
        var owned = DataCenterSys.Instance.m_curPlayerData?.FashionData.GetFashionInfosByFashionType(looks).FindAll(static look => look.m_isActive) ?? [];
        var outfitAttrs = owned.SelectMany(static look => look.m_fashionCfgData?.ImpactData ?? []);
        return baseAttrs.Concat(soulAttrs.Concat(outfitAttrs).Select(addition => AdditionHandle(baseAttrs, addition)));
    }

    /// <summary>
    /// Converts a percentage bonus into an absolute one, based on the attributes of level and stage. Without such an attribute it stays a percentage.
    /// </summary>
    public static ResAttrImpactData AdditionHandle(ResAttrImpactData[] baseAttrs, ResAttrImpactData addition)
    {
        var same = Array.FindAll(baseAttrs, attr => attr.DataType == addition.DataType);
        if (addition.AddType != (byte)ActorAttrAddType.SUM_PERCENT_VAL || same.Length == 0)
            return addition;

        var total = same.Sum(static attr => attr.Value);
        return new() { DataType = addition.DataType, AddType = (byte)ActorAttrAddType.ABSOLUTE_VAL, Value = addition.Value * total };
    }
}
