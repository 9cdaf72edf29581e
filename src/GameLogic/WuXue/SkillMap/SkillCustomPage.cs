/*
 * Shows sets and, below the unfolded one, its groups, all as rows of one list. Refresh first
 * collects a fill action for each row that is to be seen, then adjusts the number of rows and runs
 * the actions in order. Fold changes which set is open and refreshes.
 */
using Engine;

namespace Q9Game;

/// <summary>The sets in which the player chooses. One at a time unfolds its groups.</summary>
public sealed class SkillCustomPage : ChildPageBase
{
    private readonly List<SkillItemGroup> m_rows = [];
    private RectTransform m_rectContentCustom;
    private uint m_unfolded;

    protected override void RegisterEvent()
    {
        AddUIEvent(ISkillMapUI_Event.RefreshCutomShow, Refresh);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, Refresh);
    }

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        List<Action<SkillItemGroup>> fills = [];
        foreach (var id in SkillMapConfigMgr.Instance.GetCustomGroupInfo().Select(static set => set.GroupSetID))
        {
            // A set with no group to show is left out, along with its choices.
            if (SkillMapDataMgr.Instance.GetShownGroup(id) is not { } shown) continue;
            fills.Add(row => row.ShowSet(shown, () => Fold(id), id == m_unfolded));
            if (id != m_unfolded) continue;
            foreach (var group in SkillMapConfigMgr.Instance.GroupAllSetIDGetGroupSkillBank(id)) fills.Add(row => row.ShowChoice(group));
        }

        AdjustIconNum(m_rows, fills.Count, m_rectContentCustom);
        foreach (var (row, fill) in m_rows.Zip(fills)) fill(row);
    }

    private void Fold(uint setId)
    {
        // Zero stands for no open set: touching the open one closes it, touching another moves the
        // unfolding there.
        m_unfolded = m_unfolded == setId ? 0 : setId;
        Refresh();
    }
}
