using Engine;

namespace Q9Game;

/// <summary>The home screen. It lies under all other windows while no battle runs.</summary>
public sealed class GameMainUI : UIWindow
{
    private const int c_music = 2;

    private Transform m_tfCurrency, m_rectInfo;
    private SceneObject m_itemCommon;
    [Child] private HomeHero m_goHero;
    [Child] private PlayerTitleItem m_itemTitle;

    public override ModalType GetModalType() => ModalType.NoneType;

    public override bool IsFixedUI() => true;

    protected override void BindMemberProperty()
    {
        // There is no shop yet that could sell more of it.
        CreateWidgetByType<CurrencyDisplayBlock>(m_tfCurrency).NoClickCB();
        CreateWidget<MainCommonUI>(m_itemCommon);
        CreateWidgetByType<MainLevelPage>(m_rectInfo).m_type = GameMainButton.BtnChallenge;
    }

    protected override void RegisterEvent() => AddUIEvent<uint>(IHeadSettingUI_Event.TitleIdChange, ShowTitle);

    protected override void OnCreate() => ShowTitle(HeadDataMgr.Instance.GetWearTitleID);

    protected override void OnVisible()
    {
        AudioSys.GameMgr.PlayBgmAsSet(c_music);
        m_goHero.Greet();
    }

    private void ShowTitle(uint titleId) => m_itemTitle.SetTitleFrame(HeadConfigMgr.Instance.GetTitleFrameCfg(titleId));
}
