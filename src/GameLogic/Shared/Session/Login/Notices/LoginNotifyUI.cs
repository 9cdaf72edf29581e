using Engine;

namespace Q9Game;

/// <summary>The announcements, one tab for each.</summary>
public sealed class LoginNotifyUI : UIWindow
{
    private readonly List<NotifyTabItem> m_tabItems = [];
    private Transform m_tfTabNode;
    private SceneObject m_itemTab;
    private ScrollView m_tfContentScrollView;
    private ZorText m_textDesc;

    /// <summary>Closes the window. It covers the title's "Enter", which many click at once.</summary>
    private Button m_btnKnow;
    private DJsonData? m_dJsonData;

    /// <summary>A backdrop that doesn't darken the title screen. A tap on it doesn't close the window.</summary>
    public override ModalType GetModalType() => ModalType.TransparentType;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    /// <param name="response">The complete reply of the notice service.</param>
    public void Init(string response)
    {
        m_dJsonData = DJson.Deserialize(response)?.GetJsonDataByKey("list");
        if (m_dJsonData is null)
            return;

        AdjustIconNum(m_tabItems, m_dJsonData.ArrayCount, m_tfTabNode, m_itemTab);
        for (var i = 0; i < m_tabItems.Count; i++)
        {
            var notice = m_dJsonData.GetJsonDataByIndex(i)!;
            m_tabItems[i].SetValue(notice.GetStringDataByKey("title") ?? "", notice.GetStringDataByKey("status") ?? "");
            m_tabItems[i].BindClickEvent(tab => SelectTabByIndex((int)tab.EventParam1!), i);
        }

        SelectTabByIndex(0);
    }

    protected override void BindMemberProperty() => m_btnKnow.Clicked.Add(Close);

    protected override void OnDestroy() => DEventLogReport.CloseNotice();

    private void SelectTabByIndex(int index)
    {
        for (var i = 0; i < m_tabItems.Count; i++)
            m_tabItems[i].SelectTab(i == index);

        var notice = m_dJsonData?.GetJsonDataByIndex(index);

        // The host's reviewers see a fixed text.
        var isHostReview = MiniGameLib.IsMiniGame() && DataCenterSys.Instance.DirMgr.worldList.Exists(static world => world.IsWebGLPingShen);
        PageText.Show(
            m_textDesc, isHostReview ? G.R(TextDefine.ID_LABEL_LOGIN_NOTIFY) : notice?.GetStringDataByKey("descTxt"), notice?.GetStringDataByKey("url"));
        m_tfContentScrollView.VerticalPosition = 1;
    }
}
