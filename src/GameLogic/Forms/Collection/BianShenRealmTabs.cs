/*
 * Creates one tab per configured collection, marks the selected one and passes clicks to the
 * caller, who has to call ShowTabs again to move the mark.
 */
namespace Q9Game;

/// <summary>Shows a tab for each collection.</summary>
public sealed class BianShenRealmTabs : UIWindowWidget
{
    private readonly List<BianShenTabItem> m_tabs = [];

    public void ShowTabs(uint selected, Action<uint> select, Predicate<uint>? isRed = null)
    {
        var types = BianShenConfigMgr.Instance.GetAllBianShenCollectType();
        AdjustIconNum(m_tabs, types.Count, transform);
        foreach (var (tab, type) in m_tabs.Zip(types))
        {
            tab.UpdateTabName(BianShenRealm.Of(type).Name, setSizeDelta: false);
            tab.SetState(type == selected);
            // Without a predicate no tab gets a red dot.
            tab.SetRedNote(isRed?.Invoke(type) == true);
            tab.BindClickEvent(_ => select(type));
        }
    }
}
