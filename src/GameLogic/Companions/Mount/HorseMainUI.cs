/*
 * Shows the mount on a stage beside tabbed pages for level, souls, skills, outfits and awakening.
 * RefreshStage runs on data changes and redraws title, power, model and buttons. Look decides
 * which outfit is displayed, preferring one tried on in the fashion page. On the looks tab a
 * button switches between the mount alone and the hero wearing the whole set; m_setShown holds
 * that choice, and ShowLook drops it when it no longer fits.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Window of the mount, with the pages to upgrade it.</summary>
public sealed class HorseMainUI : CompanionStageUI
{
    [Child] private UIActorWidget m_hero;
    private Button m_btnRide, m_btnTaoZhuang;
    private ZorText m_textRide, m_textTaoZhuang;

    /// <summary>The outfit whose whole set, if it has one, is previewed on the hero; 0 while only the mount is shown.</summary>
    private uint m_setShown;

    private static HorseSys Horse => HorseSys.Instance;

    /// <summary>Id of the displayed outfit: the one that is tried on, otherwise the worn one.</summary>
    private uint Look => Pages.GetChildPage<HorseMainUIFashionPage>() is { TriedId: > 0 and var tried } ? tried : Horse.GetCurHorseFashionId();

    public void Init(EnumHorseMainUITabType tabType) => SwichPage((int)tabType);

    protected override void AddPages()
    {
        AddPage<HorseMainUIBaseInfoPage>(EnumHorseMainUITabType.TYPE_BASE_INFO, TextDefine.ID_BTN_COMPANION_LEVEL, "icon_horse");
        AddPage<HorseMainUISoulPage>(EnumHorseMainUITabType.TYPE_SOUL, TextDefine.ID_Horse_LingPo, "pet_soul_jade");
        AddPage<HorseMainUISkillPage>(EnumHorseMainUITabType.TYPE_STONE, TextDefine.ID_Horse_GuaLing, "icon_bell", FuncType.FUNC_TYPE_HORSESKILL);
        AddPage<HorseMainUIFashionPage>(EnumHorseMainUITabType.TYPE_CHANGE, TextDefine.ID_BTN_COMPANION_LOOKS, "icon_brush", FuncType.FUNC_TYPE_HORSE_FASHION);
        AddPage<HorseMainUIWakeUpPage>(
            EnumHorseMainUITabType.TYPE_WAKEUP, TextDefine.ID_LABEL_HORSE_UI_TAB_WAKEUP, "icon_star", FuncType.FUNC_TYPE_HORSE_AWAKE);
    }

    protected override void BindMemberProperty()
    {
        m_btnPower.Clicked.Add(static () => GameEvent.Get<ICommUI>().ShowPropertyDetailUI(EquipPropertyDetailUIType.horse, 0));
        m_btnTaoZhuang.Clicked.Add(() =>
        {
            // The outfit's id is stored rather than a flag, so that ShowLook can notice when
            // another outfit is chosen.
            m_setShown = m_setShown == 0 ? Look : 0;
            RefreshStage();
        });
        // Only sends the request. The button's text changes once the server's push has updated
        // IsRiding.
        m_btnRide.AddSingleClick(static () =>
        {
            if (Horse.GetDataMgr().IsRiding())
                HorseNetMsgMgr.Instance.HorseRideOffReq();
            else
                HorseNetMsgMgr.Instance.HorseRideOnReq();
        });
    }

    /// <summary>
    /// Outfit data is not part of the mount's own pushes, so its event is added to the mount's
    /// changes.
    /// </summary>
    protected override void RegisterEvent() => RefreshOn([.. HorseSys.Changes, IFashionUI_Event.UpdateFashionData]);

    protected override bool IsRed(int tab) => Horse.CheckPageRedPoint((EnumHorseMainUITabType)tab);

    protected override void RefreshStage()
    {
        var look = Look;
        // The outfit's name comes first, then the mount's name at its stage, then an empty title.
        var title = ItemConfigMgr.Instance.GetFashionConfig(look)?.Name ?? Horse.GetCurHorseStageCfg()?.HorseName ?? "";
        ShowTitleAndPower(title, Horse.GetDataMgr().GetHorseFight());
        ShowLook(look);
        m_textRide.Text = G.R(Horse.GetDataMgr().IsRiding() ? TextDefine.ID_BTN_HORSE_RIDE_OFF : TextDefine.ID_BTN_HORSE_RIDE_ON);
        m_btnRide.SceneObject.SetActive(CurTab == (int)EnumHorseMainUITabType.TYPE_BASE_INFO);
    }

    private void ShowLook(uint look)
    {
        var areLooks = CurTab == (int)EnumHorseMainUITabType.TYPE_CHANGE;
        // Leaving the looks tab or trying another outfit ends the preview: with 5 stored and 7
        // displayed, it returns to 0.
        if (!areLooks || m_setShown != look)
            m_setShown = 0;

        // An outfit without a set can be stored too; the mount then stays visible, though the
        // button offers to hide the set.
        var hasSet = m_setShown != 0 && ItemConfigMgr.Instance.HasConnectionFashion(look);
        var set = hasSet ? ItemConfigMgr.Instance.GetFashionShowConfig(look)!.ConnectionFashionList : null;
        m_btnTaoZhuang.SceneObject.SetActive(areLooks);
        m_textTaoZhuang.Text = G.R(m_setShown == 0 ? TextDefine.ID_BTN_LOOKS_SHOW_SET : TextDefine.ID_BTN_LOOKS_HIDE_SET);
        // Model 0 is passed while the hero is shown, and also when the look has no row.
        m_figure.ShowModel(set is null ? HorseCfgMgr.Instance.GetHorseFashionExCfg(look)?.ModelID ?? 0 : 0);
        m_hero.Show(set is not null);
        // The list is read by position: weapon, cloth, horse, wing. With fewer than four entries
        // the hero's model is not updated; further entries are ignored.
        if (set is [var weapon, var cloth, var horse, var wing, ..])
            m_hero.UpdateMainPlayerModel(weapon, cloth, horse, wingID: wing);
    }
}
