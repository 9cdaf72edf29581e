/*
 * Builds the tabbed main screen: each tab pairs a page with a check for its red dot, and the
 * retainer events run the checks again. MenKeMenuType values serve as page numbers, and
 * MenKeUIController passes the same numbers to SwichPage.
 */
using Engine;

namespace Q9Game;

/// <summary>Main screen of the retainers, with a tab for each page.</summary>
public sealed class MenKeMainUI : FullScreenUI
{
    [Child("picture")] private SceneObject m_goYard;

    protected override void BindMemberProperty()
    {
        var data = MenKeDataMgr.Instance;
        AddPage<MenKePicturePage>((int)MenKeMenuType.Picture, TextDefine.ID_TITLE_MENKE_ALBUM, "icon_scroll", () => data.CheckPicMenuRedNodeByType(0));
        AddPage<MenKeXunFangPage>((int)MenKeMenuType.XunFang, TextDefine.ID_TITLE_MENKE_SEEK, "icon_lantern", static () => BoxDraws.Retainers.HasRedDot);
        AddPage<MenKeEquipmentPage>((int)MenKeMenuType.Equipment, TextDefine.ID_TITLE_MENKE_GEAR, "icon_robe", data.CheckEquipmentRedNode);
        AddPage<MenKeDevelopmentPage>((int)MenKeMenuType.Development, TextDefine.ID_TITLE_DEVELOP, "icon_tea", data.CheckDevelopmentRedNode);
        AddPage<MenKeBattlePage>((int)MenKeMenuType.Battle, TextDefine.ID_BTN_MENKE_DEPLOY, "icon_spear", data.CheckBattleRedNode);

        // The other pages are full of cards, which would leave only scraps of the picture.
        Pages.AddSwitchAction((_, page) => m_goYard.SetActive((MenKeMenuType)page is MenKeMenuType.Battle or MenKeMenuType.XunFang));
        // Comes after the pages and the switch action are added, so that the tabs find both in
        // place.
        CreateTabs((int)MenKeMenuType.Battle);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IMenKe_Event.UpdateMenKeData, CheckRedNode);
        AddUIEvent(IMenKe_Event.UpdateMenKeStationData, CheckRedNode);
        AddUIEvent(IMenKe_Event.MenKeRecordChange, CheckRedNode);
        // The recruiting tab's dot comes from the box draws, whose changes raise no roster or
        // station event.
        AddUIEvent(IShopLogicEvent_Event.OnBuyBoxSrvDataChange, CheckRedNode);
    }
}
