using Engine;
using ResDef;

namespace Q9Game;

/// <summary>What lies over the home screen's pages: the player's card, and the ways to what is always at hand.</summary>
public sealed class MainCommonUI : UIWindowWidget
{
    private SceneObject m_itemRoleNode, m_btnRole;
    private Button m_btnHead, m_btnSetting, m_btnLanguage, m_btnVideos, m_btnTasks, m_btnPhone, m_btnReview, m_btnCard;

    protected override void BindMemberProperty()
    {
        CreateWidget<LevelPageRoleInfoUI>(m_itemRoleNode);
        CreateWidget<BagButton>(m_btnRole);
        m_btnHead.Clicked.Add(GameEvent.Get<IHeadSettingUI>().ShowHeadSettingUI);
        m_btnSetting.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<PersonSettingUI>());
        m_btnLanguage.Clicked.Add(GameEvent.Get<ILanguageUI>().ShowLanguageUI);
        m_btnVideos.Clicked.Add(GameEvent.Get<IWelfareUI>().ShowADVideoMainUI);
        m_btnTasks.Clicked.Add(GameEvent.Get<IFBActUI>().ShowFBActUI);
        FuncOpenMgr.Instance.AddTransform(FuncType.FUNC_TYPE_FB_OPER_ACT, m_btnTasks.Transform);
        m_btnPhone.Clicked.Add(GameEvent.Get<IMobileBindAwardUI>().OnShowMobileBindAwardUI);
        m_btnReview.Clicked.Add(static () => GameEvent.Get<IStoreCommentUI>().ShowStoreCommentUI());
        m_btnReview.Clicked.Add(RefreshReview);

        // Only channels bring the messenger that cards are sent with.
        m_btnCard.SceneObject.SetActive(DZorLib.IsSDKVersion());
        m_btnCard.Clicked.Add(GameEvent.Get<IWeChatShareActUI>().ShowWeChatShareActUI);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IStoreCommentUI_Event.UpdateStoreCommentData, RefreshReview);
        AddUIEvent(IStoreCommentUI_Event.UpdateStoreCommentConfig, RefreshReview);
        AddUIEvent<FuncOpenTypeList>(IFuncOpenLogic_Event.OnFuncOpenDataChange, _ => ShowOpenFuncs());
    }

    protected override void OnCreate()
    {
        RefreshReview();
        ShowOpenFuncs();
    }

    protected override void OnDestroy() => FuncOpenMgr.Instance.RemoveTransform(FuncType.FUNC_TYPE_FB_OPER_ACT);

    private void RefreshReview()
    {
        m_btnReview.SceneObject.SetActive(StoreCommentDataMgr.Instance.CheckFuncOpen());
        m_btnReview.Transform.Find("m_goRedPoint")!.SceneObject.SetActive(StoreCommentDataMgr.Instance.CheckRedPoint());
    }

    private void ShowOpenFuncs() => m_btnTasks.SceneObject.SetActive(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FB_OPER_ACT));
}
