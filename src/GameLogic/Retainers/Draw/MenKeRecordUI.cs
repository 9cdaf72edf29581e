/*
 * Lists the records of MenKeDataMgr, on creation and again at each MenKeRecordChange event, and
 * shows m_goNone if there are none.
 */
using Engine;

namespace Q9Game;

/// <summary>Lists the latest rare draws of all players.</summary>
public sealed class MenKeRecordUI : UIWindow
{
    [Child] private UILoopListViewWidget<MenKeRecordItem> m_list;
    private SceneObject m_goNone;

    protected override void RegisterEvent() => AddUIEvent(IMenKe_Event.MenKeRecordChange, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var records = MenKeDataMgr.Instance.MenKeRecordList;
        m_goNone.SetActive(records.Count == 0);
        m_list.SetItems(records.Count, (item, index) => item.SetValue(records[index], index));
    }
}
