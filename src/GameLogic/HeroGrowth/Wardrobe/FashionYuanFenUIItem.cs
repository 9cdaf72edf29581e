/*
 * Draws one bond with its current and next bonus, and a cell for each outfit it demands. InitItem
 * stores the bond's id, which LevelUp later sends with the upgrade request. Tapping a cell opens
 * the star window for an owned outfit and the item tips for another.
 */
using ResDef;

namespace Q9Game;

/// <summary>Row of a bond: its bonus, and the outfits that its next level requires.</summary>
public sealed class FashionYuanFenUIItem : BondRow
{
    private readonly List<FashionYuanFenUIItemEquipItem> m_itemList = [];
    private uint m_yuanfenID;

    public void InitItem(PlayerFashionData fashions, uint id)
    {
        m_yuanfenID = id;
        var (now, next) = (fashions.GetYuanFenCfg(id), fashions.GetYuanFenCfg(id, ahead: 1));
        // The next level's row is preferred because its demands are the ones still to be met. At
        // the last level the current row takes its place.
        if ((next ?? now) is not { } shown)
            return;

        ShowBond(shown.Name, FormatBonus(now), FormatBonus(next), fashions.CheckYuanFenElemRed(id));
        // Demands with id 0 get no cell, just as CheckYuanFenElemRed ignores them. An outfit
        // missing from the player's data gets a new FashionInfo, so that its cell still has
        // something to draw.
        ShowNeeds(
            m_itemList, Array.FindAll(shown.UpNeedDemand, static demand => demand.FashionID != 0),
            (cell, demand) => cell.UpdateIcon(fashions.GetFashionInfoByFashionId(demand.FashionID) ?? new(demand.FashionID), demand.FashionLevel));
    }

    protected override void LevelUp() => FashionNetMgr.Instance.ReqFashionYuanFenUpLv(m_yuanfenID);

    /// <summary>
    /// Null means that the level has no row. Only bonuses for outfits get a sentence around them;
    /// one for the player is shown as plain attributes.
    /// </summary>
    private static string? FormatBonus(FashionYuanfenConfig? bond)
    {
        if (bond is null)
            return null;

        var attrs = AttrWords.JoinPlain(bond.ImpactData, "  ");
        return bond.ImpactType switch
        {
            PlayerFashionData.ImpactsDemanded => G.R(TextDefine.ID_LABEL_FASHION_YUANFEN_TYPE2_ATTR_TIP, attrs),
            PlayerFashionData.ImpactsAll => G.R(TextDefine.ID_LABEL_FASHION_YUANFEN_TYPE3_ATTR_TIP, attrs),
            _ => attrs,
        };
    }
}

/// <summary>Cell of an outfit that a bond requires.</summary>
public sealed class FashionYuanFenUIItemEquipItem : BondNeedCell
{
    public void UpdateIcon(FashionInfo info, byte stars)
    {
        Slot.RefreshDataByFashionInfo(info);
        Slot.BindClickEvent(_ =>
        {
            if (info.m_isActive)
                GameEvent.Get<IFashionUI>().ShowFashionUpStarUI(info.m_fashionId);
            else
                FashionItemTipsUI.Open(info.m_fashionId);
        });
        ShowNeed(info.m_fashionCfgData?.FashionName ?? "", info.m_isActive ? info.m_fashionStar : null, stars);
    }
}
