using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Creates the lines with the attributes of a piece of equipment, and marks what is better than on another piece.</summary>
public static class EquipAttrLines
{
    /// <summary>Colour of extra attributes, which may have the same name as the piece's own.</summary>
    public const string ExtraColour = "2a5377";

    private static readonly Color s_level = UICommonCfg.ParseColor("3d6b4b"), s_stars = UICommonCfg.ParseColor("8f5c16");
    private static readonly Color s_extra = UICommonCfg.ParseColor(ExtraColour);

    /// <param name="other">The piece to compare with. Level bonuses are left out then.</param>
    /// <returns>The lines, with a colour for those that add to the line above.</returns>
    public static List<(EquipProTipItemParam Line, Color? Extra)> Create(GoodsInfo info, GoodsInfo? other)
    {
        List<(EquipProTipItemParam, Color?)> lines = [];
        var attrs = info.ConfigData?.EquipCfg?.ImpactData ?? [];
        for (var i = 0; i < attrs.Length; i++)
        {
            if (attrs[i] is not { DataType: not 0, Value: > 0 } attr)
                continue;

            var config = AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(attr.DataType);
            var value = new EquipAttr(info, attr, LevelOf(info));
            var isPercent = config?.IsShowPercent == 1;
            // All pieces for a slot have the same attributes in the same order.
            float? compared = other?.ConfigData?.EquipCfg?.ImpactData.ElementAtOrDefault(i) is { } own ? new EquipAttr(other, own, 0).Base : null;
            lines.Add((CreateLine(config?.AttrName, value.Base, isPercent, compared), null));
            if (value.OfLevel > 0 && other is null)
                lines.Add((CreateLine(G.R(TextDefine.ID_LABEL_ATTR_OF_LEVEL), value.OfLevel, isPercent), s_level));

            if (value.OfStars > 0)
                lines.Add((CreateLine(G.R(TextDefine.ID_LABEL_ATTR_OF_STARS), value.OfStars, isPercent), s_stars));
        }

        var extras = GetExtraAttrs(info).Where(static attr => attr is { AttrID: not 0, AttrValue: > 0 });
        lines.AddRange(extras.Select(attr => (CreateExtraLine(info, attr, other), (Color?)s_extra)));
        return lines;
    }

    /// <summary>Creates the lines with the attributes of a stone.</summary>
    public static List<(EquipProTipItemParam Line, Color? Extra)> Create(StoneConfig stone)
    {
        var attrs = stone.ImpactData.Where(static attr => attr is { DataType: not 0, Value: > 0 });
        return [.. attrs.Select(static attr => (CreateLine(attr.DataType, attr.Value), (Color?)null))];
    }

    public static EquipProTipItemParam CreateLine(int attrId, float value) =>
        CreateLine(AttrHelper.GetAttributeNameByAttrId(attrId), value, AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(attrId)?.IsShowPercent == 1);

    /// <summary>Creates the lines of extra attributes, which needn't be the piece's own.</summary>
    /// <param name="info">The piece whose prefix increases them; null for none.</param>
    public static IEnumerable<EquipProTipItemParam> CreateExtraLines(GoodsInfo? info, CSExtraAttrData? extras) =>
        extras?.ExtraAttrList
            .Where(static attr => attr.AttrID != 0)
            .Select(attr => CreateExtraLine(info ?? new(), attr, null)) ?? [];

    private static List<CSExtraAttrEntry> GetExtraAttrs(GoodsInfo? info) => info?.ExtraAttrData?.ExtraAttrList ?? [];

    private static EquipProTipItemParam CreateExtraLine(GoodsInfo info, CSExtraAttrEntry attr, GoodsInfo? other)
    {
        var value = ValueOf(info, attr);
        var own = GetExtraAttrs(other).LastOrDefault(entry => entry.AttrID == attr.AttrID || (entry.ZhaoShiID != 0 && entry.ZhaoShiID == attr.ZhaoShiID));
        float? compared = own is null ? null : ValueOf(other!, own);
        if (attr.ZhaoShiID != 0)
        {
            var move = ItemConfigMgr.Instance.GetZhaoShiAttrConfig(attr.ZhaoShiID);
            return CreateLine(move?.ZhaoShiName, value, move?.IsShowPercent == 1, compared);
        }

        var config = AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(attr.AttrID);
        return CreateLine(config?.AttrName, value, config?.IsShowPercent == 1 || attr.AddType > (int)ActorAttrAddType.ABSOLUTE_VAL, compared);
    }

    private static float ValueOf(GoodsInfo info, CSExtraAttrEntry attr) => attr.AttrValue * (1 + (info.GetEquipPrefixParamConfig?.LevelParam ?? 0));

    private static uint LevelOf(GoodsInfo info)
    {
        var cap = ItemConfigMgr.Instance.GetEquipMaxUpLevelConfig((uint)info.ConfigData!.EquipCfg!.PinJie, (uint)info.EquipQuality);
        return Math.Min(info.Level, cap?.MaxLevel ?? info.Level);
    }

    /// <param name="compared">Value on the other piece. A higher one gets an arrow.</param>
    private static EquipProTipItemParam CreateLine(string? name, float value, bool isPercent, float? compared = null) =>
        new(name ?? "", value, isPercent) { m_change = value > compared };
}
