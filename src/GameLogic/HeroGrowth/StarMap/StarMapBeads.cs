using net;
using ResDef;

namespace Q9Game;

/// <summary>Extensions that look up a bead's table rows and attributes.</summary>
public static class StarMapBeads
{
    private static StarMapConfigMgr Config => StarMapConfigMgr.Instance;

    public static StarMapBeadConfig? GetConfig(this CSStarMapBeadEntry bead) => Config.GetBeadConfig(bead.ID);

    public static string GetName(this CSStarMapBeadEntry bead) => ItemConfigDataMgr.Instance.GetItemConfig((uint)bead.ID)?.ItemName ?? "";

    public static ResAttrImpactData[] GetBaseAttrs(this CSStarMapBeadEntry bead) => ConvertAttrs(bead.BaseAttrList);

    public static ResAttrImpactData[] GetExtraAttrs(this CSStarMapBeadEntry bead) => ConvertAttrs(bead.ExtraAttrList);

    /// <summary>The attributes of the last reroll, which the player hasn't accepted yet.</summary>
    public static ResAttrImpactData[] GetDrawnAttrs(this CSStarMapBeadEntry bead) => ConvertAttrs(bead.RandomAttrList);

    public static bool IsTopLevel(this CSStarMapBeadEntry bead, int addExp = 0) => bead.GetLevelWith(addExp) >= Config.GetBeadMaxLv(bead.ID);

    /// <summary>The experience that the bead gives when another one consumes it.</summary>
    public static int GetConsumedExp(this CSStarMapBeadEntry bead)
    {
        var ofKind = bead.GetConfig()?.ConvertingExp ?? 0;
        if (Config.GetBeadLvUpConfigByBeadId(bead.ID, bead.Level) is not { } level)
            return ofKind;

        return ofKind + (int)MathF.Floor(level.ConvertinRatio * level.UpNeedExp);
    }

    /// <summary>The level that the bead reaches with additional experience.</summary>
    public static int GetLevelWith(this CSStarMapBeadEntry bead, int addExp)
    {
        var level = bead.Level;
        var exp = bead.Exp + addExp;
        var top = Config.GetBeadMaxLv(bead.ID);
        while (addExp > 0 && level < top && exp >= Config.GetBeadLvUpExp(bead.ID, level))
        {
            exp -= Config.GetBeadLvUpExp(bead.ID, level);
            level++;
        }

        return level;
    }

    /// <param name="byPower">Whether the fight value decides between beads of equal level and experience.</param>
    public static IOrderedEnumerable<CSStarMapBeadEntry> ThenByBest(this IOrderedEnumerable<CSStarMapBeadEntry> beads, bool byPower) =>
        beads.ThenByDescending(bead => (bead.GetConfig()?.Quality, bead.Level, bead.Exp, byPower ? bead.FightVal : 0, bead.ID, -bead.GID));

    private static ResAttrImpactData[] ConvertAttrs(List<CSStarMapBeadAttrItem> items) =>
        [.. items.Select(static item => new ResAttrImpactData { DataType = (short)item.AttrID, AddType = item.AddType, Value = item.AttrValue })];
}
