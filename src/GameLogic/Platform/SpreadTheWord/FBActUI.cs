/*
 * Shows the social activity's tasks and its character picture. Refresh runs on creation and on
 * each RefreshFBActUI event, but rebuilds the rows only for a new list. Each refresh also marks
 * the activity as viewed and has the red dot checked again.
 */
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The social activity's list of tasks.</summary>
public sealed class FBActUI : UIWindow
{
    private readonly List<FBActItem> m_items = [];
    private Image m_imgPortrait;
    [Child("m_scroll/Viewport/m_tfContent")] private RectTransform m_tfContent;
    [Child("m_scroll/Viewport/m_tfContent/m_itemTask")] private SceneObject m_itemTask;
    private List<CSFbActConfigEntry>? m_entries;

    private static FBActDataMgr Data => FBActDataMgr.Instance;

    public override bool NeedBlur() => true;

    protected override void RegisterEvent() => AddUIEvent(IFBActUI_Event.RefreshFBActUI, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        // Compares references: new settings bring a new list, while new progress leaves it the
        // same. Rebuilding on progress would hide a row as soon as its reward is claimed.
        if (m_entries != Data.FbCfgEntryList)
            ShowTasks();

        m_imgPortrait.SceneObject.SetActive(Data.PortraitSrc.Length > 0);
        UISpriteHelper.Instance.SetSprite(m_imgPortrait, Data.PortraitSrc, setNativeSize: true);
        m_imgPortrait.Rect.AnchoredPosition = new Vector2(Data.PortraitX, Data.PortraitY);
        // Must precede the event below, whose listeners check whether the activity was viewed
        // today.
        ActivitySeen.MarkViewed(ActivityType.ACTIVITY_TYPE_FB_SHARE);
        // A separate event, since raising RefreshFBActUI here would call this method again without
        // end.
        GameEvent.Get<IFBActUI>().RefreshFBRed();
    }

    /// <summary>Creates the rows. They refresh their progress themselves.</summary>
    private void ShowTasks()
    {
        m_entries = Data.FbCfgEntryList;
        AdjustIconNum(m_items, m_entries.Count, m_tfContent, m_itemTask);
        for (var i = 0; i < m_items.Count; i++)
            m_items[i].Init(m_entries[i]);
    }
}
