/*
 * Hosts the catch and fight tabs on a shared stage that RefreshStage adapts to the current tab.
 * The fight tab shows the player's hero between the deployed pets, the catch tab shows the lure
 * instead. A change of pet data triggers a refresh through ChongWuDatasUpdate.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Tabs in the window of all pets.</summary>
public enum ChongWuPageTapType
{
    /// <summary>
    /// The values serve as tab indexes and are also cast from the tab number of a UI jump, so
    /// reordering them changes where jumps lead.
    /// </summary>
    Catch,
    Fight,
}

/// <summary>Window of pets, with pages to catch them and to select those that fight.</summary>
public sealed class ChongWuPage : CompanionStageUI
{
    [Child] private CompanionFigure m_leftPet, m_rightPet;
    [Child] private UIActorWidget m_hero;
    private SceneObject m_goLure;

    private static ChongWuDataMgr Data => ChongWuDataMgr.Instance;

    public void Init(ChongWuPageTapType type) => SwichPage((int)type);

    protected override void AddPages()
    {
        AddPage<ChongWuCatchPage>(ChongWuPageTapType.Catch, TextDefine.ID_ChongWu_Title_Catch, "pet_lure");
        AddPage<ChongWuFightPage>(ChongWuPageTapType.Fight, TextDefine.ID_ChongWu_Title_Fight, "pet_paw");
    }

    protected override void BindMemberProperty()
    {
        m_hero.PlayRandomPoseWhenShown();
        m_hero.UpdateMainPlayerModel(HomeHero.DefaultWeapon);
    }

    protected override void RegisterEvent() => RefreshOn(IChongWuUI_Event.ChongWuDatasUpdate);

    protected override bool IsRed(int tab) => (ChongWuPageTapType)tab switch
    {
        ChongWuPageTapType.Catch => ChongWuDataMgr.CheckCanCatch(BuyBoxType.BOX_TYPE_PET),
        _ => Data.CheckFightTag(),
    };

    protected override void RefreshStage()
    {
        var isCatch = CurTab == (int)ChongWuPageTapType.Catch;
        ShowTitleAndPower(G.R(isCatch ? TextDefine.ID_TITLE_PET_GLADE : TextDefine.ID_ChongWu_Title_Fight), null);
        m_hero.Show(!isCatch);
        m_goLure.SetActive(isCatch);
        m_leftPet.ShowPet(ModelIn(ChongWuCard.Left));
        m_rightPet.ShowPet(ModelIn(ChongWuCard.Right));

        // Model 0 stands for no pet: it is used for an empty slot and for both slots on the catch
        // tab.
        uint ModelIn(ChongWuCard slot) => isCatch ? 0 : Data.GetBattlePet(slot)?.ModelId ?? 0;
    }
}
