/*
 * Lists the sets in two blocks of rows, weapons and bases, filled on creation and again at each
 * RefreshCutomShow.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Page with the selected group of each set, those of weapons first.</summary>
public sealed class SkillMapPage : ChildPageBase
{
    private readonly List<SkillItemGroup> m_weapons = [], m_bases = [];
    private Transform m_tfRootWeapon, m_tfRootBase;

    protected override void RegisterEvent() => AddUIEvent(ISkillMapUI_Event.RefreshCutomShow, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        ShowSets(m_weapons, m_tfRootWeapon, GROUPTYPEDEF.GT_WEAPON);
        ShowSets(m_bases, m_tfRootBase, GROUPTYPEDEF.GT_BASE);
    }

    private void ShowSets(List<SkillItemGroup> rows, Transform root, GROUPTYPEDEF type)
    {
        var sets = SkillMapConfigMgr.Instance.GetWeaponGroupInfo(type);
        var shown = sets.Select(static set => SkillMapDataMgr.Instance.GetShownGroup(set.GroupSetID));
        // GetShownGroup returns null for a set whose group isn't in the table. OfType drops those,
        // so that the row count equals the group count and Zip leaves no row unfilled: 5 sets with
        // 1 null give 4 rows.
        List<GroupSkillBankConfig> groups = [.. shown.OfType<GroupSkillBankConfig>()];
        AdjustIconNum(rows, groups.Count, root);
        foreach (var (row, group) in rows.Zip(groups))
            row.ShowSet(group);
    }
}
