using ResDef;

namespace Q9Game;

/// <summary>Computes the fight value of equipment.</summary>
public sealed partial class PlayerEquipData
{
    /// <summary>The fight value that a piece adds.</summary>
    /// <param name="level">Level to compute it for, limited to the highest of the piece's tier; 0 for the piece's own.</param>
    public float GetFightByGoodsInfo(GoodsInfo info, uint level, bool includeStone)
    {
        var fight = info.ConfigData?.EquipCfg is { } equip ? FightOfBase(info, equip, level == 0 ? info.Level : level) : 0;
        if (includeStone)
            fight += info.EquipHoleStone.Take(info.StoneCnt).Sum(static stone => FightOfStone(stone.StoneID));

        if (info.ExtraAttrData is not { } extra)
            return fight;

        var factor = 1 + (info.GetEquipPrefixParamConfig?.AttachAttrParam ?? 0);
        // What strengthens a single move doesn't count.
        var extras = extra.ExtraAttrList.Where(static attr => attr is { AttrValue: > 0, ZhaoShiID: 0 });
        return fight + extras.Sum(attr => attr.AttrValue * factor * WeightOf(attr.AttrID));
    }

    /// <summary>The fight value that a piece has once it is worn. It takes over level, stars and stones from the piece in its slot.</summary>
    public float GetFightInSlot(GoodsInfo piece) =>
        GetFightByGoodsInfo(piece.PreviewAsReplacement(GetEquippedEquipDataByPos(piece.EquipPos)), level: 0, includeStone: true);

    private static float FightOfBase(GoodsInfo info, EquipConfig equip, uint level)
    {
        var highest = ItemConfigMgr.Instance.GetEquipMaxUpLevelConfig((uint)equip.PinJie)?.MaxLevel ?? level;
        return equip.ImpactData
            .Where(static attr => attr.DataType != 0)
            .Sum(attr => WeightOf(attr.DataType) * new EquipAttr(info, attr, Math.Min(level, highest)).Sum);
    }

    private static float FightOfStone(uint stoneId) => ItemConfigMgr.Instance.GetStoneCfg(stoneId)?.ImpactData
        .Where(static attr => attr.DataType > 0)
        .Sum(static attr => attr.Value * WeightOf(attr.DataType)) ?? 0;

    private static float WeightOf(int attrId) => AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(attrId)?.FightValWeight ?? 1;
}
