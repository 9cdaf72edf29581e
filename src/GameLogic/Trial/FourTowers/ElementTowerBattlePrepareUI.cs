/*
 * Lets the player pick active and passive skills for a floor and sends them off to begin the
 * battle. The two choices are made with the window and start from the skills saved on the device.
 * Init sets the floor, while a tap on an offered skill changes a choice and draws everything again
 * through Refresh. The begin button fills the free places and hands both choices, with the floor,
 * to ElementTowerNetMgr.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Prepares the battle on a floor: shows its enemies and effects, and lets the player choose his skills.</summary>
public sealed class ElementTowerBattlePrepareUI : UIWindow
{
    private readonly ElementTowerSkillChoice m_active = CreateChoice(ElementTowerSkillType.ELEMENT_TOWER_ACTIVE_SKILL, ElementTowerFuncID.ActiveSkillCnt);
    private readonly ElementTowerSkillChoice m_passive = CreateChoice(ElementTowerSkillType.ELEMENT_TOWER_PASSIVE_SKILL, ElementTowerFuncID.PassiveSkillCnt);
    [Child] private ElementTowerFloorFacts m_facts;
    [Child] private SkillTiles m_chosen, m_activeSkills, m_passiveSkills;
    private ZorText m_textTitle;
    private Button m_btnBeginFight;
    private ElementTowerLevelConfig? m_floorConfig;

    private static ElementTowerConfigMgr Cfg => ElementTowerConfigMgr.Instance;

    public override bool IsSpecialAlphaUI() => true;

    public void Init(uint floorId)
    {
        m_floorConfig = Cfg.GetTowerFloorConfig(floorId);
        // An unknown floor leaves the window undrawn and the field null, and the begin button then
        // does nothing.
        if (m_floorConfig is not { } floor)
            return;

        m_textTitle.Text = Cfg.GetFloorName(floor);
        m_facts.ShowFloor(floor);
        Refresh();
    }

    protected override void BindMemberProperty() => m_btnBeginFight.Clicked.Add(OnClickBeginFightBtn);

    /// <summary>
    /// Both kinds get the same saved ids, and each keeps those found in its own offer, in saved
    /// order and up to its limit. Saved ids 7, 3, 9 with an offer of 3 and 7 and a limit of 1 leave
    /// just 7 chosen.
    /// </summary>
    private static ElementTowerSkillChoice CreateChoice(ElementTowerSkillType type, ElementTowerFuncID limit) =>
        new(Cfg.GetTowerSkillConfigList(type), Cfg.GetIntParam(limit), ClientSaveData.Instance.GetSaveData<ElementTowerSaveData>().SkillList);

    /// <summary>
    /// A null skill stands for a free place and gives no row. Otherwise id and level together find
    /// it.
    /// </summary>
    private static RandomSkillLibraryConfig? GetLibraryRow(ElementTowerSkillConfig? skill) =>
        skill is null ? null : SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(skill.SkillID, skill.SkillLevel);

    /// <summary>Slots of the chosen skills, filled or empty. The frame's colour shows the kind of skill.</summary>
    private static IEnumerable<(RandomSkillLibraryConfig? Skill, ColorQuality Frame)> GetSlots(ElementTowerSkillChoice choice, ColorQuality frame) =>
        Enumerable.Range(0, choice.Limit).Select(i => (GetLibraryRow(choice.Chosen.ElementAtOrDefault(i)), frame));

    private void Refresh()
    {
        // The number of slots is the sum of both limits, whatever is chosen. With limits of 2 and
        // 3 and one active skill chosen, the first slot is filled, the second is empty and three
        // passive ones follow.
        m_chosen.SetItems([.. GetSlots(m_active, ColorQuality.COLOR_CHEN), .. GetSlots(m_passive, ColorQuality.COLOR_LV)], static (tile, slot) =>
        {
            tile.ShowSkill(slot.Skill, marksMastered: true);
            tile.SetFrame(UICommonCfg.GetItemQualityImgName((int)slot.Frame));
            // A tap on a slot does nothing.
            tile.BindClickEvent(static _ => { });
        });
        ShowOffer(m_activeSkills, m_active);
        ShowOffer(m_passiveSkills, m_passive);
    }

    /// <summary>
    /// Runs again on every Refresh, so that the marks match the choice and each tile's tap acts on
    /// the skill it now shows.
    /// </summary>
    private void ShowOffer(SkillTiles tiles, ElementTowerSkillChoice choice) => tiles.SetItems(choice.Offer, (tile, skill) =>
    {
        tile.ShowSkill(GetLibraryRow(skill), marksMastered: true);
        tile.IsChosen = choice.Chosen.Contains(skill);
        tile.BindClickEvent(_ =>
        {
            if (choice.ToggleSkill(skill))
                Refresh();
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TOWER_NO_MORE_OF_KIND);
        });
    });

    private void OnClickBeginFightBtn()
    {
        if (m_floorConfig is null)
            return;

        // Places left free are filled with the first skills not yet chosen, in the order of the
        // offer. If the offer is too short, the request simply carries fewer skills.
        m_active.AutoSelect();
        m_passive.AutoSelect();
        // Shows the player the skills that were just added for him.
        Refresh();
        // Active skills come before passive ones, each kind in the order in which it was chosen.
        ElementTowerNetMgr.Instance.ElementTowerSelectSKillReq([.. m_active.Chosen, .. m_passive.Chosen], m_floorConfig);
    }
}
