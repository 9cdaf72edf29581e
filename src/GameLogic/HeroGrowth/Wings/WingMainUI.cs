/*
 * Shows the hero with the displayed wings next to four tabbed pages. AddPages ties the tabs to
 * their pages, and RefreshStage draws the title, power, model and buttons anew from WingDataMgr
 * and the outfit that the fashion page has on trial. The wear button only sends a request, so its
 * caption follows at a later refresh, such as the one that the wing events in RegisterEvent bring.
 * The set preview is local: its button flips m_setShown and redraws at once.
 */
using Engine;

namespace Q9Game;

/// <summary>Window of wings: the hero with his wings, and the pages to upgrade them.</summary>
public sealed class WingMainUI : CompanionStageUI
{
    [Child] private UIActorWidget m_hero;
    private Button m_btnWear, m_btnHelp, m_btnSuit;
    private ZorText m_textWear, m_textSuit;

    /// <summary>The outfit whose whole set is previewed; 0 while only the wings are.</summary>
    private uint m_setShown;

    private static WingDataMgr Wing => WingDataMgr.Instance;

    /// <summary>Id of the displayed outfit: the one that is tried on, otherwise the worn one.</summary>
    private uint Look => Pages.GetChildPage<WingMainUIFashionPage>() is { TriedId: > 0 and var tried } ? tried : Wing.CurWingFashionId;

    /// <summary>
    /// The enum's value serves as the tab's number, here as in IsRed and in the comparisons with
    /// CurTab.
    /// </summary>
    public void Init(EnumWingMainUITabType tabType) => SwichPage((int)tabType);

    protected override void AddPages()
    {
        Add<WingMainUIBaseInfoPage>(EnumWingMainUITabType.TypeBaseInfo, TextDefine.ID_LABEL_WING_MAIN_TAB_INFO, "wing_icon_1");
        Add<WingMainUISoulPage>(EnumWingMainUITabType.TypeSoul, TextDefine.ID_LABEL_WING_MAIN_TAB_HUAYU, "icon_feather");
        Add<WingMainUIFashionPage>(EnumWingMainUITabType.TypeFashion, TextDefine.ID_LABEL_WING_MAIN_TAB_FASHION, "wing_icon_4");
        Add<WingMainUIWakeUpPage>(EnumWingMainUITabType.TypeWakeUp, TextDefine.ID_LABEL_HORSE_UI_TAB_WAKEUP, "icon_star");
        // A set preview ends with the page on which it was begun.
        Pages.AddSwitchAction((_, _) => m_setShown = 0);

        void Add<TPage>(EnumWingMainUITabType tab, TextDefine name, string icon) where TPage : ChildPageBase, new() =>
            AddPage<TPage>(tab, name, icon, WingDataMgr.GetFuncType(tab));
    }

    protected override void BindMemberProperty()
    {
        m_btnPower.Clicked.Add(static () => GameEvent.Get<ICommUI>().ShowPropertyDetailUI(EquipPropertyDetailUIType.wing, 0));
        m_btnHelp.Clicked.Add(() =>
        {
            var isWakeUp = CurTab == (int)EnumWingMainUITabType.TypeWakeUp;
            CommonRuleUI.Open(isWakeUp ? TextDefine.ID_TIPS_WING_WAKEUP_RULE : TextDefine.ID_LABEL_WING_MAIN_HELP_CONTENT);
        });
        m_btnSuit.Clicked.Add(() =>
        {
            // Keeps the outfit's id instead of a flag, so that RefreshStage can tell whose set it
            // is. With no outfit displayed Look is 0 and the preview stays off.
            m_setShown = m_setShown == 0 ? Look : 0;
            RefreshStage();
        });
        m_btnWear.AddSingleClick(static () =>
        {
            if (Wing.IsWearWing)
                WingNetMgr.Instance.SendWingEquipUnloadReq();
            else
                WingNetMgr.Instance.SendWingEquipReq();
        });
    }

    protected override void RegisterEvent() => RefreshOn(
        IWingUI_Event.OnWingDataChange, IWingUI_Event.OnWingStateChange, ISoulLogic_Event.OnSoulDataChange, IFashionUI_Event.UpdateFashionData,
        IFashionUI_Event.UpdateFashionYuanFenData);

    protected override void ShowModelNode(bool isShow) => m_hero.Show(isShow);

    protected override bool IsRed(int tab) => Wing.CheckPageRedPoint((EnumWingMainUITabType)tab);

    protected override void RefreshStage()
    {
        // A preview belongs to one outfit. If the set of outfit 5 is shown and the player tries on
        // 7, 5 differs from 7 and only the wings of 7 are drawn.
        var look = Look;
        if (m_setShown != look)
            m_setShown = 0;

        // Stays null for an outfit without a connected set; the wings alone are then drawn below,
        // even if m_setShown is set.
        var suit = ItemConfigMgr.Instance.HasConnectionFashion(look) ? ItemConfigMgr.Instance.GetFashionShowConfig(look)!.ConnectionFashionList : null;
        var isFashion = CurTab == (int)EnumWingMainUITabType.TypeFashion;
        ShowTitleAndPower(ItemConfigMgr.Instance.GetFashionConfig(look)?.Name ?? Wing.GetCurWingStageCfg()?.WingName ?? "", Wing.CurWingFight);
        m_figure.ShowModel(0);
        // The list is read by position: weapon, clothes, horse, wings. It needs at least these
        // four entries in this order.
        if (m_setShown != 0 && suit is not null)
            m_hero.UpdateMainPlayerModel(weaponID: suit[0], clothID: suit[1], horseID: suit[2], wingID: suit[3]);
        else
            m_hero.UpdateMainPlayerModel(forbidden: true, wingID: look, showModelSceneEffect: true);

        m_textWear.Text = G.R(Wing.IsWearWing ? TextDefine.ID_BTN_TAKE_OFF : TextDefine.ID_BTN_WEAR);
        m_textSuit.Text = G.R(m_setShown != 0 ? TextDefine.ID_BTN_LOOKS_HIDE_SET : TextDefine.ID_BTN_LOOKS_SHOW_SET);
        m_btnSuit.SceneObject.SetActive(isFashion);
        m_btnWear.SceneObject.SetActive(CurTab == (int)EnumWingMainUITabType.TypeBaseInfo);
    }
}
