/*
 * Requests the battle records when the window is created and fills the list from the reply.
 * Without player data it sends no request.
 */
using Engine;

namespace Q9Game;

/// <summary>The player's last attacks and defences, the latest first.</summary>
public abstract class LineupRecordUI(LineupMode mode) : UIWindow
{
    [Child] private UILoopListViewWidget<LineupRecordItem> m_list;
    private SceneObject m_goEmpty;

    protected override void OnCreate()
    {
        if (DataCenterSys.Instance.m_curPlayerData is null)
            return;

        mode.Net.BattleRecordReq(records =>
        {
            // The reply can come after the window is gone.
            if (IsDestroyed)
                return;

            m_goEmpty.SetActive(records.Length == 0);
            // Rows count from the array's end: of five records, row 0 shows records[4].
            m_list.SetItems(records.Length, (item, index) => item.RefreshData(mode, records[^(index + 1)]));
        });
    }
}
