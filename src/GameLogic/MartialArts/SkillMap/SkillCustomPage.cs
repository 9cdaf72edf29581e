using Engine;

namespace Q9Game;

/// <summary>Page with the sets whose group the player can select. One set at a time is unfolded to show its groups.</summary>
public sealed class SkillCustomPage : ChildPageBase
{
    private const float c_scrollTime = 0.3f;

    private readonly List<SkillItemGroup> m_rows = [];
    private RectTransform m_rectContentCustom;
    private uint m_unfolded;
    private Tween m_scrollTween;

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
            if (SkillMapDataMgr.Instance.GetShownGroup(id) is not { } shown)
                continue;

            fills.Add(row => row.ShowSet(shown, () => ToggleSet(id), id == m_unfolded));
            if (id != m_unfolded)
                continue;

            foreach (var group in SkillMapConfigMgr.Instance.GroupAllSetIDGetGroupSkillBank(id))
                fills.Add(row => row.ShowChoice(group));
        }

        AdjustIconNum(m_rows, fills.Count, m_rectContentCustom);
        foreach (var (row, fill) in m_rows.Zip(fills))
            fill(row);
    }

    private void ToggleSet(uint setId)
    {
        m_unfolded = m_unfolded == setId ? 0 : setId;
        Refresh();
        if (m_unfolded != 0)
            MovePosIndex();
    }

    /// <summary>Scrolls the unfolded set to the top, if the list is long enough. The player can't scroll meanwhile.</summary>
    private void MovePosIndex()
    {
        Layout.RebuildNow(m_rectContentCustom);
        var sets = SkillMapConfigMgr.Instance.GetCustomGroupInfo().Select(static set => set.GroupSetID);
        // The sets before the unfolded one are folded, so each of them has one row.
        var header = m_rows[sets.TakeWhile(id => id != m_unfolded).Count(static id => SkillMapDataMgr.Instance.GetShownGroup(id) is not null)];
        var depth = m_rows[0].transform.AnchoredPosition.Y - header.transform.AnchoredPosition.Y;
        var maxScroll = Math.Max(0, m_rectContentCustom.Height - transform.Height);
        var scroll = transform.Get<ScrollView>()!;
        scroll.Enabled = false;
        m_scrollTween.Cancel();
        m_scrollTween = Tweens.MoveAnchored(m_rectContentCustom, new(0, Math.Min(depth, maxScroll)), c_scrollTime)
            .Eased(Ease.OutQuint)
            .Then(() => scroll.Enabled = true);
    }
}
