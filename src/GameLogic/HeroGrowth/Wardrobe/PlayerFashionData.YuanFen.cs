/*
 * Keeps the player's bond levels and derives from them which bonds can be upgraded and how much
 * fight value they add. UpdateFashionYuanFen replaces the levels, and GetYuanFenCfg turns a bond's
 * id and level into its config row. The red dots compare that row's demands with the outfits in
 * m_dictFashionInfoMaps. Results aren't cached, so they follow both dictionaries at each call.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The bonds between outfits.</summary>
public sealed partial class PlayerFashionData
{
    /// <summary>What a bond's bonus applies to: the player, the outfits that the bond requires, or all outfits.</summary>
    public const byte ImpactsPlayer = 1, ImpactsDemanded = 2, ImpactsAll = 3;

    /// <summary>Levels of the bonds by their ids.</summary>
    public readonly Dictionary<int, byte> m_yuanfenLvDic = [];

    /// <summary>Whether a bond can be upgraded.</summary>
    public bool BYuanFenShowRed => ItemConfigMgr.Instance.GetYuanFenIDList()?.Exists(CheckYuanFenElemRed) == true;

    public void UpdateFashionYuanFen(CSFashionYuanfenData yuanfenData)
    {
        // A bond missing from the message falls back to level 0, so the message must carry the
        // full set and not just changes.
        m_yuanfenLvDic.Clear();
        foreach (var entry in yuanfenData.YuanfenList)
            m_yuanfenLvDic[entry.YuanfenID] = entry.Level;
    }

    public byte GetFashionYuanFenLv(int yuanfenId) => m_yuanfenLvDic.GetValueOrDefault(yuanfenId);

    public int GetFashionYuanFenDicCnt() => m_yuanfenLvDic.Count;

    /// <param name="ahead">0 for the player's level of the bond, 1 for the next one.</param>
    public FashionYuanfenConfig? GetYuanFenCfg(uint yuanfenID, int ahead = 0)
    {
        // The sum is an int, so level 255 plus 1 gives 256 and returns null instead of wrapping to
        // level 0 in the cast.
        var level = GetFashionYuanFenLv((int)yuanfenID) + ahead;
        return level <= byte.MaxValue ? ItemConfigMgr.Instance.GetFashionYuanfenConfig(yuanfenID, (byte)level) : null;
    }

    public bool CheckYuanFenElemRed(uint yuanfenID)
    {
        // Without a next row the result is false. A demand for 3 stars is met by an owned outfit
        // with 3 or more.
        return GetYuanFenCfg(yuanfenID, ahead: 1)?.UpNeedDemand.All(demand => demand.FashionID == 0 || IsMet(demand.FashionID, demand.FashionLevel)) == true;

        bool IsMet(uint fashion, uint star) => GetFashionInfoByFashionId(fashion) is { m_isActive: true } info && info.m_fashionStar >= star;
    }

    /// <summary>The fight value that the bonds add.</summary>
    public uint GetYuanFenFightVal()
    {
        // Both totals cover the same owned outfits, so their difference is what the bonds add.
        var withoutBonds = new ActorAttrImpactMgr("baseAttrMgr");
        var withBonds = new ActorAttrImpactMgr("allAttrMgr");
        var bonds = m_yuanfenLvDic.Keys.Select(id => GetYuanFenCfg((uint)id)).OfType<FashionYuanfenConfig>().ToArray();
        foreach (var info in m_dictFashionInfoMaps.Values.Where(static info => info.m_isActive))
        {
            if (ItemConfigMgr.Instance.GetFashionUpQualityConfig(info.m_fashionId, info.m_fashionStar) is not { } star)
                continue;

            var fashionAttrs = new ActorAttrImpactMgr("fashionAttr");
            fashionAttrs.AddAttrImpact(star.ImpactData, 1);
            // Must come before the bond bonuses are added to fashionAttrs, or they would enter
            // both totals and cancel out.
            withoutBonds.Merge(fashionAttrs);
            foreach (var bond in bonds.Where(bond => AppliesTo(bond, info.m_fashionId)))
                fashionAttrs.AddAttrImpact(bond.ImpactData, 1);

            fashionAttrs.CalculateAttr();
            withBonds.Merge(fashionAttrs);
        }

        // Added once, outside the loop, because inside it the bonus would count again for each
        // owned outfit.
        foreach (var bond in bonds.Where(static bond => bond.ImpactType == ImpactsPlayer))
            withBonds.AddAttrImpact(bond.ImpactData, 1);

        // Min keeps the unsigned subtraction from wrapping: scores of 500 with bonds and 520
        // without give 500 - 500 = 0.
        return withBonds.GetFightScore() - Math.Min(withBonds.GetFightScore(), withoutBonds.GetFightScore());
    }

    private static bool AppliesTo(FashionYuanfenConfig bond, uint fashionId) =>
        bond.ImpactType == ImpactsAll || (bond.ImpactType == ImpactsDemanded && bond.UpNeedDemand.Any(demand => demand.FashionID == fashionId));
}
