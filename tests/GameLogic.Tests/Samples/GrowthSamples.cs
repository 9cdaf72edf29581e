/*
 * Opens each window of the growth systems on a fixed entry, through one Fill overload per window
 * type. Most overloads pass constants to Init, some switch a page or call a static Open, and a few
 * read the player's data first. Those last ones work only if the logged-in hero already owns what
 * they look up, so the sample hero has to be set up before them.
 */
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

/// <summary>Opens the windows of pets, retainers, arts, treasures and other upgrades. The constants are ids in their tables.</summary>
internal static class GrowthSamples
{
    private const uint c_form = 1, c_skillSlot = 1, c_pet = 22001, c_summon = 22501, c_summonSkill = 1, c_machine = 20011;
    private const uint c_formation = 1, c_art = 24001, c_wings = 20804, c_treasure = 23103;
    /// <summary>
    /// Ids are unique only within their table: pet and pet skill are both 22001, art and skill both
    /// 24001. A constant must therefore not be replaced by another one of equal value.
    /// </summary>
    private const uint c_petShard = 22011, c_petSkill = 22001, c_bell = 22221, c_robe = 20501, c_skill = 24001;
    private const int c_card = 24101;
    private const int c_retainer = 21001, c_station = 1, c_starMap = 1;

    /// <summary>
    /// Looked up on each use, so the beads are those the player has when the window is filled.
    /// </summary>
    private static StarMapDataMgr Sky => StarMapDataMgr.Instance;

    private static void Fill(BianShenUI window) => window.Init(BianShenPageType.Develop);

    private static void Fill(BianShenFightUI window) => window.Init(c_form);

    private static void Fill(BianShenSkillDetailUI window) => window.Init(new(c_form, c_skillSlot));

    private static void Fill(BianShenSkillUpLvUI window) => window.Init(new(c_form, c_skillSlot));

    private static void Fill(ChongWuPage window) => window.Init(ChongWuPageTapType.Fight);

    private static void Fill(ChongWuDevelopUI window) => window.Init(c_pet);

    private static void Fill(ChongWuCatchResultUI window) => window.InitByPetID(c_pet);

    /// <summary>
    /// Takes two ids: the item shown is the pet's shard, while the details belong to the pet
    /// itself.
    /// </summary>
    private static void Fill(ChongWuInfoTipsUI window) => window.Init(ItemTips.MakeInfo(c_petShard, 1), new(c_pet), showUseBtn: true, showsLook: true);

    private static void Fill(ChongWuSkillDetailUI window) => window.Init(c_petSkill);

    private static void Fill(ResetChongWuLvUI window) => window.Init(c_pet);

    private static void Fill(SelectChongWuFightUI window) => window.Init(0);

    private static void Fill(HorseMainUI window) => window.Init(EnumHorseMainUITabType.TYPE_BASE_INFO);

    /// <summary>
    /// Takes the id from the player's data instead of a constant, and fails if the horse has no
    /// skill.
    /// </summary>
    private static void Fill(HorseSkillUpLevelPage window) => window.UpdatePage(HorseSys.Instance.GetDataMgr().Skills[0].m_skillGid);

    private static void Fill(HorseSkillCompoundResultUI window) => window.InitUI(isSuccess: true, c_bell);

    private static void Fill(SummonUI window) => window.Init(EnumSummonUITabType.TYPE_BASE_INFO);

    private static void Fill(SummonFightUI window) => window.Init(c_summon);

    private static void Fill(SummonAttrDetailUI window) => window.RefreshCurSummonInfo(c_summon);

    private static void Fill(SummonSkillUpLvUI window) => window.Init(c_summon, c_summonSkill);

    private static void Fill(WingMainUI window) => window.Init(EnumWingMainUITabType.TypeBaseInfo);

    /// <summary>
    /// SwichPage takes the page as a number, hence the cast from the enum.
    /// </summary>
    private static void Fill(ShenJiMainUI window) => window.SwichPage((int)ShenJiTabType.Base);

    private static void Fill(ShenJiActiveUI window) => window.InitUI(c_machine, 1);

    private static void Fill(ShenJiUpStarUI window) => window.Init(c_machine);

    /// <summary>
    /// The machine's id also serves as an item id here, unlike that of the pet, whose item is a
    /// shard.
    /// </summary>
    private static void Fill(ShenJiItemTipsUI window) => window.Init(ItemTips.MakeInfo(c_machine, 1));

    private static void Fill(StarMapUI window) => window.Init(StarMapUITabType.TypeLevel, c_starMap);

    private static void Fill(StarMapEmbedUI window) => window.Init(StarMapEmbedUITabType.Embed, c_starMap, 1);

    /// <summary>
    /// Goes through the static Open, which gets the bead's GID and its target but not the window.
    /// The parameter is still needed, as its type tells this overload from the others. At least one
    /// loose bead must exist.
    /// </summary>
    private static void Fill(StarMapBeadTipsUI window) => StarMapBeadTipsUI.Open(Sky.LooseBeads[0].GID, c_starMap, 1);

    /// <summary>
    /// Beads are told apart by the GID of the single piece, which only the player's data can
    /// supply, so this too needs a loose bead.
    /// </summary>
    private static void Fill(StarMapBeadXiLianUI window) => window.Init(Sky.LooseBeads[0].GID);

    private static void Fill(RefineSoulUI window) => window.SwichPage((int)RefineSuolPageTable.RefinePage);

    private static void Fill(FashionActiveUI window) => window.Init(c_wings);

    /// <summary>
    /// As with the bead tips, the static Open does the work and the parameter's type only selects
    /// the overload.
    /// </summary>
    private static void Fill(FashionItemTipsUI window) => FashionItemTipsUI.Open(c_wings);

    private static void Fill(UpStarUI window) => window.Init(c_robe);

    private static void Fill(FaBaoNewActiveUI window) => window.Init(c_treasure);

    private static void Fill(FaBaoNewBattleSelectUI window) => window.Init(0);

    private static void Fill(FaBaoNewGongMingSelectUI window) => window.Init(c_treasure);

    private static void Fill(FaBaoNewSuitTipsUI window) => window.Init(c_treasure);

    private static void Fill(MenKeMainUI window) => window.SwichPage((int)MenKeMenuType.Battle);

    private static void Fill(MenKeActiveUI window) => window.Init(c_retainer);

    /// <summary>
    /// Needs the retainer's data and not just his id. The exclamation mark merely silences the
    /// compiler: for an unknown id, null would be passed on.
    /// </summary>
    private static void Fill(MenKeInfoTipsUI window) => window.Init(MenKeDataMgr.Instance.GetMenKeInfo(c_retainer)!, 0, 0);

    /// <summary>
    /// The same id is used twice, for the retainer and for the item that stands for him.
    /// </summary>
    private static void Fill(MenKeItemTipsUI window) => window.Init(c_retainer, ItemTips.MakeInfo(c_retainer, 1));

    private static void Fill(MenKeSuitDetailUI window) => window.Init(EMenKeSuitType.LevelSuit, c_station);

    private static void Fill(SelectMenKeFightUI window) => window.Init(c_station, 0);

    private static void Fill(ZhenFaEnhanceUI window) => window.Init(c_formation, ZhenFaPageType.Enhance);

    private static void Fill(ZhenFaEnhanceTipUI window) => window.Init(c_formation);

    private static void Fill(ZhenFaInlayAndComposeUI window) => window.Init(c_formation, 1);

    private static void Fill(ZhenFaPropertyDetailUI window) => window.Init(c_formation);

    private static void Fill(WuXueDetailUI window) => window.Init(c_art);

    /// <summary>
    /// Uses the art that the sample hero names, not c_art, so this window depends on SampleHero.
    /// </summary>
    private static void Fill(WuXueItemDetailUI window) => window.Init(SampleHero.LastArt);

    private static void Fill(WuXueZhaoShiUseUI window) => window.Init(WuXueInstallPos.WUXUE_INSTALL_POS_LEFT);

    private static void Fill(SkillMapDetailsUI window) => window.Init(c_skill, 1);

    private static void Fill(CardInfoTipUI window) => window.Init(c_card, showResolve: true);

    private static void Fill(CardResolveUI window) => window.Init(c_card);

    private static void Fill(QunYingLuUI window) => window.Init(QunYingLuType.eQunYingPage);

    private static void Fill(QunYingLevelInfoUI window) => window.Init(1);

    /// <summary>
    /// Shows three cards with consecutive ids, 24101 to 24103, one of each. All three must exist in
    /// the card table, so a change of c_card has to keep its two successors valid.
    /// </summary>
    private static void Fill(QunYingAwardUI window) => window.Init(new()
    {
        AwardList = new()
        {
            AwardItem = [.. new[] { c_card, c_card + 1, c_card + 2 }.Select(static id => ItemSamples.Award(BootyItemType.BOOTY_ITEM_TYPE_CARD, 1, id))],
        },
    });
}
