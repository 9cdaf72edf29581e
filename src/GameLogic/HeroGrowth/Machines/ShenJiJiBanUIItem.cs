/*
 * Fills the row of one bond from the config rows of its current and next level, and sends the
 * request when LevelUp is called. Its cells compare the stars of the player's refits with the
 * stars required.
 */
using ResDef;

namespace Q9Game;

/// <summary>Row of a bond: its bonus, and the refits that its next level requires.</summary>
public sealed class ShenJiJiBanUIItem : BondRow
{
    private readonly List<ShenJiJiBanUIItemEquipItem> m_needs = [];
    /// <summary>
    /// Kept because LevelUp gets no argument; it refers to the bond of the latest InitItem.
    /// </summary>
    private uint m_yuanfenID;

    public void InitItem(uint id)
    {
        m_yuanfenID = id;
        var config = ShenJiCfgMgr.Instance;
        var level = ShenJiDataMgr.Instance.GetShenJiFetterLv(id);
        var (now, next) = (config.GetShenJiFetterConfig(id, level), config.GetShenJiFetterConfig(id, level + 1));
        // The next level's requirements are shown while there is one. At the highest level the
        // current row takes its place, and at level 0 the current row may be missing instead.
        if ((next ?? now) is not { } shown)
            return;

        ShowBond(shown.FetterName, FormatBonus(now), FormatBonus(next), ShenJiDataMgr.Instance.CheckYuanFenElemRed(id));
        ShowNeeds(m_needs, Array.FindAll(shown.NeedUpLvInfo, static need => need.RefitID != 0), static (cell, need) => cell.UpdateIcon(need));
    }

    protected override void LevelUp() => ShenJiNetMgr.Instance.ShenJiFetterUpLvReq(m_yuanfenID);

    private static string? FormatBonus(ShenJiFetterConfig? fetter) => fetter is null ? null : AttrWords.JoinPlain(fetter.FetterAttr, "  ");
}

/// <summary>Cell of a refit that a bond requires.</summary>
public sealed class ShenJiJiBanUIItemEquipItem : BondNeedCell
{
    public void UpdateIcon(ShenJiFetterUpLvInfo need)
    {
        if (ShenJiCfgMgr.Instance.GetRefitCfg(need.RefitID) is not { } refit)
            return;

        Slot.RefreshDataByItemId(refit.ActiveItemID, 1);
        Slot.SetTextNumState(false);
        Slot.BindClickEvent(_ => EquipItem.SimpleClickFunc(refit.ActiveItemID));
        // The star level is null, not 0, for a refit that the player doesn't own.
        ShowNeed(refit.RefitName, ShenJiDataMgr.Instance.GetRefitEntry(need.RefitID)?.StarLevel, need.RefitStar);
    }
}
