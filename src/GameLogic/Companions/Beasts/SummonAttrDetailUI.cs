/*
 * Fills one list for each source of a summon's attributes, then a total built from the same
 * filtered rows, so the total can't include a row that its source leaves out. SummonUI calls
 * RefreshCurSummonInfo once the window is open; an unknown id leaves the window as it is.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Lists a summon's attributes by source, and their sum.</summary>
public sealed class SummonAttrDetailUI : UIWindow
{
    private ZorText m_textTitle;
    [Child] private AttrChangeList m_level, m_inherited, m_forms, m_stove, m_total;
    private SceneObject m_goInherited;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void RefreshCurSummonInfo(uint summonId)
    {
        if (SummonDataMgr.Instance.GetSummon(summonId) is not { } summon)
            return;

        m_textTitle.Text = G.R(TextDefine.ID_LABEL_POWER, summon.FightVal);
        // Counts each unlocked form, not just the worn one. Locked forms have a row of level 0
        // too, so the level check is what keeps them out.
        var awake = summon.Forms.Where(type => summon.GetAwakeUpLevel(type) > 0).Select(type => summon.GetForm(type)).OfType<SummonAwakeConfig>().ToList();
        var level = FilterShown(summon.GetSummonLevelConfig()?.SummonAttrList.Select(AttrChangeList.SubtractBase));
        // These rows hold shares of the player's attributes: a share of 0.1 with an attribute of
        // 2000 becomes 200. They are filtered after the conversion, so a share of an attribute
        // that is 0 drops out.
        var inherited = FilterShown(awake.SelectMany(static form => form.InheritAttrList).Select(AttrChangeList.SubtractBase).Select(ConvertShare));
        var own = FilterShown(awake.SelectMany(static form => form.SummonAttrList));
        var stove = FilterShown(SummonDataMgr.Instance.Stove?.StoveAttrList.Select(AttrChangeList.SubtractBase));
        m_level.ShowSums(level);
        m_goInherited.SetActive(inherited.Count > 0);
        m_inherited.ShowSums(inherited);
        m_forms.ShowSums(own);
        m_stove.ShowSums(stove);
        m_total.ShowSums([.. level, .. inherited, .. own, .. stove]);
        if (awake.Count == 0)
            m_forms.ShowLines((G.R(TextDefine.ID_LABEL_SUMMON_NO_FORM), "", null));
    }

    /// <summary>
    /// Turns null into an empty list and drops zero values, hidden attributes and those without a
    /// config row.
    /// </summary>
    private static List<ResAttrImpactData> FilterShown(IEnumerable<ResAttrImpactData>? attrs) =>
        [.. (attrs ?? []).Where(static attr => attr.Value != 0 && AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(attr.DataType) is { IsShow: not 0 })];

    /// <summary>Converts a share of the player's attribute into an amount.</summary>
    private static ResAttrImpactData ConvertShare(ResAttrImpactData share) => new()
    {
        DataType = share.DataType,
        AddType = (byte)ActorAttrAddType.ABSOLUTE_VAL,
        Value = share.Value * (float)(DataCenterSys.Instance.m_curPlayerData?.AttrData.GetAttr((ActorAttrDataType)share.DataType) ?? 0),
    };
}
