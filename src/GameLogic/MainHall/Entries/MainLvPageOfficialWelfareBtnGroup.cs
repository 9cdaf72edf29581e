/*
 * Creates a button for each type in a fixed list and fits the height of its own panel to the
 * number that are visible. The fold state lives in the client's save data, not in a field: a tap
 * flips and saves it, and RefreshSize then reads it back. RefreshSize also runs when the widget
 * first becomes visible and at each event that refreshes the home screen's buttons.
 */
using Engine;

namespace Q9Game;

/// <summary>Group of buttons for offers of platforms and channels. Collapsed, it only shows the first.</summary>
public sealed class MainLvPageOfficialWelfareBtnGroup : UIWindowWidget
{
    private static readonly Type[] s_buttons =
    [
        typeof(MainLvPageSVIPBtn), typeof(MainLvPageDyCustomerServiceBtn), typeof(MainLvPageOfficialWelfareBtn), typeof(MainLvPageGameClubBtn),
        typeof(MainLvPageMiniGameActivityBtn), typeof(MainADVideoBtn), typeof(MainLvPageFBActBtn), typeof(MainLvPageNaverBtn),
        typeof(MainLvPageQuestionBtn), typeof(MainLvPageStoreCommentBtn), typeof(MainLvMobileBindAwardBtn), typeof(MainLvPageChannelMiniGameBtn),
        typeof(MainLvPageBrannBtn), typeof(MainLvPageShareCardBtn), typeof(MainLvPageInviteBtn),
    ];

    private const float c_foldHeight = 34;

    private Transform m_tfContent, m_imgBtnIcon;
    private RectTransform m_itemComBtn;
    private Button m_btnFold;
    private List<MainLevelPageBtnBase> m_buttons = [];

    private static OfficialWelfareBtnGroupSaveData Save => ClientSaveData.Instance.GetSaveData<OfficialWelfareBtnGroupSaveData>();

    protected override void BindMemberProperty()
    {
        m_buttons = MainLevelPageBtnBase.CreateAll(this, s_buttons, m_tfContent, m_itemComBtn.SceneObject);
        m_btnFold.Clicked.Add(() =>
        {
            Save.m_isFold = Save.m_isFold == 1 ? 0 : 1;
            Save.Save();
            RefreshSize();
        });
    }

    protected override void RegisterEvent() => AddUIEvent(ILevelUI_Event.OnRefreshMainLevelPageBtn, RefreshSize);

    protected override void OnFirstVisible() => RefreshSize();

    private void RefreshSize()
    {
        var count = m_buttons.Count(static button => button.Visible);
        var isFolded = Save.m_isFold == 1;
        // Without a visible button the whole group hides, the fold button included.
        Show(count > 0);
        m_imgBtnIcon.LocalScale = new(1, isFolded ? 1 : -1, 1);
        // With 5 visible buttons the height is 5 rows plus 34, or 1 row plus 34 when folded.
        // Folding only shrinks the panel; the buttons themselves stay as they are.
        transform.SizeDelta = transform.SizeDelta with { Y = ((isFolded ? 1 : count) * m_itemComBtn.SizeDelta.Y) + c_foldHeight };
    }
}
