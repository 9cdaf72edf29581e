using Engine;

namespace Q9Game;

/// <summary>What lies over the home screen's pages: the player's card, and the ways to what is always at hand.</summary>
public sealed class MainCommonUI : UIWindowWidget
{
    private SceneObject m_itemRoleNode;
    private Button m_btnHead, m_btnSetting, m_btnLanguage, m_btnVideos, m_btnTasks, m_btnPhone;

    protected override void BindMemberProperty()
    {
        CreateWidget<LevelPageRoleInfoUI>(m_itemRoleNode);
        m_btnHead.Clicked.Add(GameEvent.Get<IHeadSettingUI>().ShowHeadSettingUI);
        m_btnSetting.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<PersonSettingUI>());
        m_btnLanguage.Clicked.Add(GameEvent.Get<ILanguageUI>().ShowLanguageUI);
        m_btnVideos.Clicked.Add(GameEvent.Get<IWelfareUI>().ShowADVideoMainUI);
        m_btnTasks.Clicked.Add(GameEvent.Get<IFBActUI>().ShowFBActUI);
        m_btnPhone.Clicked.Add(GameEvent.Get<IMobileBindAwardUI>().OnShowMobileBindAwardUI);
    }
}
