/*
 * Lists the club's tasks and keeps the rows in step with server data and the access state. Both
 * events end in Refresh, which takes the sorted list from GameClubDataMgr and fills the rows
 * again. Creation also asks for access if needed, whereas a return to the foreground only fetches
 * data under access already granted.
 */
using Engine;

namespace Q9Game;

/// <summary>The list of the club's tasks.</summary>
public sealed class GameClubMainUI : UIWindow
{
    private readonly List<GameClubItem> m_items = [];
    [Child("m_goScrollView/Viewport/m_goContent")] private RectTransform m_goContent;
    [Child("m_goScrollView/Viewport/m_goContent/m_itemGameClub")] private SceneObject m_itemGameClub;
    /// <summary>
    /// Stays false until the authorization event arrives, so rows first offer to authorize.
    /// </summary>
    private bool m_isGranted;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void RegisterEvent()
    {
        MiniGameLib.AddListenerWXOnShow(OnReturnToGame);
        AddUIEvent(IGameClubUI_Event.UpdateGameClubData, Refresh);
        AddUIEvent<bool>(IGameClubUI_Event.UpdateGameClubAuthorizeStaus, isGranted =>
        {
            m_isGranted = isGranted;
            Refresh();
        });
    }

    protected override void OnCreate()
    {
        Refresh();
        GameClubDataMgr.Instance.DownloadWXGameClubData(doAuthorize: true);
    }

    protected override void OnDestroy() => MiniGameLib.RemoveListenerWXOnShow(OnReturnToGame);

    /// <summary>Updates the data when the game returns to the foreground, because the player may have done a task meanwhile.</summary>
    private static void OnReturnToGame() => GameClubDataMgr.Instance.DownloadWXGameClubData(doAuthorize: false);

    private void Refresh()
    {
        var tasks = GameClubDataMgr.Instance.GetGameClubTaskCfgSortLst();
        // The row count must match the task count before the loop indexes m_items.
        AdjustIconNum(m_items, tasks.Count, m_goContent, m_itemGameClub);
        for (var i = 0; i < tasks.Count; i++)
            m_items[i].Init(tasks[i], m_isGranted);
    }
}
