/*
 * Presents the player's mount with tabs for its base info, soul, skills, fashions and awakening.
 * RefreshStage takes name, fight value, model and ride caption from the horse data, but a fashion
 * being tried on goes before the worn one. The ride button only sends a request; its caption
 * follows when an event brings the next refresh.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The player's mount and all the ways in which it grows.</summary>
public sealed class HorseMainUI : CompanionStageUI
{
    private Button m_btnRide;
    private ZorText m_textRide;

    private static HorseSys Horse => HorseSys.Instance;

    /// <summary>
    /// The cast works because AddPage registers each page under its enum member's integer value.
    /// </summary>
    public void Init(EnumHorseMainUITabType tabType) => SwichPage((int)tabType);

    protected override void AddPages()
    {
        AddPage<HorseMainUIBaseInfoPage>(EnumHorseMainUITabType.TYPE_BASE_INFO, TextDefine.LabelId21180036, "icon_horse");
        AddPage<HorseMainUISoulPage>(EnumHorseMainUITabType.TYPE_SOUL, TextDefine.ID_Horse_LingPo, "pet_soul_jade");
        // This tab and those below name a function that must be open before TurnTo switches to
        // them; the two above have no gate.
        AddPage<HorseMainUISkillPage>(EnumHorseMainUITabType.TYPE_STONE, TextDefine.ID_Horse_GuaLing, "icon_bell", FuncType.FUNC_TYPE_HORSESKILL);
        AddPage<HorseMainUIFashionPage>(EnumHorseMainUITabType.TYPE_CHANGE, TextDefine.LabelId21180037, "icon_brush", FuncType.FUNC_TYPE_HORSE_FASHION);
        AddPage<HorseMainUIWakeUpPage>(EnumHorseMainUITabType.TYPE_WAKEUP, TextDefine.ID_LABEL_HORSE_UI_TAB_WAKEUP, "icon_star", FuncType.FUNC_TYPE_HORSE_AWAKE);
    }

    protected override void BindMemberProperty()
    {
        m_btnPower.Clicked.Add(static () => GameEvent.Get<ICommUI>().ShowPropertyDetailUI(EquipPropertyDetailUIType.horse, 0));
        m_btnRide.Clicked.Add(static () =>
        {
            if (Horse.GetDataMgr().IsRiding()) HorseNetMsgMgr.Instance.HorseRideOffReq();
            else HorseNetMsgMgr.Instance.HorseRideOnReq();
        });
    }

    protected override void RegisterEvent() => RefreshOn(
        IHorseLogic_Event.OnHorseDataChange, IHorseLogic_Event.OnHorseRideStateChange, IHorseLogic_Event.OnHorseSkillDataChange, ISoulLogic_Event.OnSoulDataChange,
        IFashionUI_Event.UpdateFashionData);

    protected override bool IsRed(int tab) => Horse.CheckPageRedPoint((EnumHorseMainUITabType)tab);

    protected override void RefreshStage()
    {
        // With fashion 7 tried and 3 worn, the stage shows 7; with TriedId 0 or no fashion page,
        // it shows 3.
        var look = Pages.GetChildPage<HorseMainUIFashionPage>() is { TriedId: > 0 and var tried } ? tried : Horse.GetCurHorseFashionId();
        // A look without a fashion entry takes the name of the mount's current stage, or an empty
        // one.
        ShowPlates(ItemConfigMgr.Instance.GetFashionConfig(look)?.Name ?? Horse.GetCurHorseStageCfg()?.HorseName ?? "", Horse.GetDataMgr().GetHorseFight());
        m_figure.ShowModel(HorseCfgMgr.Instance.GetHorseFashionExCfg(look)?.ModelID ?? 0);
        m_textRide.Text = G.R(Horse.GetDataMgr().IsRiding() ? TextDefine.ID_BTN_HORSE_RIDE_OFF : TextDefine.ID_BTN_HORSE_RIDE_ON);
    }
}
