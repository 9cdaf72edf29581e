/*
 * Describes the beginner's guide as data: one fixed list, in which a step pairs a function that
 * reads the hero's progress with the count that completes it, the way its button leads and the
 * prizes it pays. Progress is read from the role on each call, either through GetProgress, by a
 * goal and a parameter, or straight from the records that other features keep on the role. No
 * hero's state is held here: GuideTasks.Done holds the place in the list, so the positions have a
 * meaning in saves. Gate finds the button's function in the table of ways, where a FuncID of 0
 * becomes null.
 */
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>A step of the beginner's guide.</summary>
/// <param name="Reached">Returns the hero's progress, which may decrease again.</param>
/// <param name="Way">Id in the table of ways, which says where the step's button leads.</param>
public sealed record GuideStep(string Name, string Desc, Func<Role, int> Reached, int Count, int Way, params Prize[] Prizes)
{
    /// <summary>The function that must be unlocked for the step's button; null for the story, which is always open.</summary>
    public FuncType? Gate => Tables<GetGoodsWayConfig>.Get(row => row.WayId == Way).FuncID is not 0 and var function ? (FuncType)function : null;
}

/// <summary>
/// The steps of the beginner's guide, in order. Each feature has one soon after it is unlocked, and the reward before it contains what it needs. A save
/// holds the number of completed steps: when one is added, no other may move forward, or a hero who stands between them would miss it.
/// A new order needs a row in <c>GuideTasks.s_orders</c>, or heroes do a step twice and are paid twice.
/// </summary>
public static class GuideSteps
{
    /// <summary>Ids in the table of ways: where the steps' buttons lead.</summary>
    private const int c_story = 1, c_tour = 18001, c_shop = 18002, c_hero = 18003, c_forge = 18005, c_arts = 18006, c_town = 18007, c_forms = 18008;
    /// <summary>
    /// The steps behind these buttons turn stored state into a count, and the resting value must
    /// give 0. Sect 0 means no sect, a machine at level 1 has not been levelled up, and a star map
    /// at level 0 is not lit. The step of c_shards counts treasures in slots, so one that is
    /// unlocked but not taken along does not complete it.
    /// </summary>
    private const int c_tavern = 18009, c_elite = 18010, c_sect = 18011, c_machines = 18012, c_wings = 18013, c_stars = 18014, c_shards = 23003;
    /// <summary>
    /// c_souls has the same number as the goods that the level 10 step pays, but one is a way and
    /// the other an item, so neither may be changed for the sake of the other. A soul at level 1
    /// with no experience is an untrained one and counts as 0. c_catch counts the pets he owns,
    /// c_pets only filled slots: slots that hold 0 and one pet give 1.
    /// </summary>
    private const int c_souls = 20701, c_arrays = 21004, c_retainers = 21006, c_catch = 22001, c_pets = 22003, c_horse = 22004, c_beasts = 22009;
    /// <summary>
    /// c_immortal, c_grotto, c_towers and c_bronze each serve two steps, an early one with a count
    /// of 1 and a late one with 5, 5, 20 and 15. Both read the same record, so the late step does
    /// not start from nothing: a hero with floors 4 and 3 in two towers begins "Step by step" at 7
    /// of 20. A change to such a reading affects both steps.
    /// </summary>
    private const int c_immortal = 24001, c_moves = 24002, c_demon = 28001, c_bounty = 28002, c_grotto = 29001, c_towers = 29101, c_bronze = 29201;
    /// <summary>
    /// What counts behind these buttons differs. The step of c_boss cuts the damage down to 1, so
    /// that a single hit completes it and the progress stays within its count. c_tree needs a win,
    /// c_royal reads battles and not wins, and c_trial counts the entries of FirstWon, 1 for the
    /// first step and 2 for the later one.
    /// </summary>
    private const int c_trial = 29401, c_boss = 30001, c_tree = 30201, c_hall = 31001, c_royal = 31002;

    /// <summary>
    /// The index is the number of steps completed before it, so a hero with Done = 8 has "An
    /// opening move" next. The last row of GuideTasks.s_orders shows what a step put in at index 8
    /// requires: 8 stays 8, and that hero does the step, while 9 becomes 10 and passes it by. The
    /// list is built once, when the class is initialized, and the id of the first Elite stage is
    /// read at that moment, so Progress must be able to supply it by then. The lambdas look at the
    /// role only when they are called.
    /// </summary>
    public static IReadOnlyList<GuideStep> All { get; } =
    [
        new("整装待发|Gear up", "打开角色页，穿上一件装备。|Open the Hero tab and put on a piece of gear. ", For(Goal.WearPieces), 1, c_hero, Gold(500)),
        new("初试锋芒|First blood", "竹林里有狼。赢下第一关。|There are wolves in the bamboo. Win the first stage. ",
            For(Goal.WinThisLevel, 101), 1, c_story, Jade(20), Notes(6)),
        ReachLevel(3, "小有所成|Reach level 3", "多历练几场，升到3级。|Every fight teaches you something. Reach level 3. ", ArtPages(2), Gold(1000)),
        new("千锤百炼|Hammer and anvil", "在锻造里为装备升三级。|Level up your gear three times at the forge. ",
            static role => role.Get<Deeds>()[Deed.RaiseEquip], 3, c_forge, Gold(1000)),
        new("行万里路|Hit the road", "领取游历的收获，快速游历也算。|Claim your travels' finds. A quick trip counts, too. ", For(Goal.Tour), 1, c_tour, Iron(5)),
        new("试试手气|Try your luck", "在商店开一个宝箱。|Open a chest in the shop. ", For(Goal.OpenBox), 1, c_shop, Jade(30)),
        new("为民除害|The pack's leader", "赢下第一章的每一关。|Win every stage of the first chapter. ",
            For(Goal.WinChapter, 1), 3, c_story, Jade(50), Gold(2000), Notes(6)),

        new("一呼一吸|A calm breath", "领悟一门功法。|Learn an inner art. ",
            static role => role.Get<MartialArts>().Levels.Keys.Count(IsInnerArt), 1, c_arts, Iron(10)),
        new("起手一式|An opening move", "领悟一个招式，带它出战。|Learn a move, and take it into battle. ",
            static role => role.Get<MartialArts>().Slots.Count, 1, c_moves, Gold(1000)),
        ReachLevel(5, "渐入佳境|Reach level 5", "升到5级，试炼之门便会打开。|At level 5 the trials open to you. ", Jade(20)),
        new("寻丹问道|The immortal path", "在仙道寻丹中赢下一关。|Win a stage on the immortal path. ",
            static role => role.Get<ImmortalPathRecords>().CountStages(), 1, c_immortal, Jade(30)),
        ReachLevel(6, "林深有声|Reach level 6", "升到6级，便有宠物相伴。|At level 6 a pet may join you. ", Prize.Goods(22021, 3)),
        new("林中有客|Something in the glade", "提着灵果篮，捕捉一只宠物。|You have baskets of fruit: catch a pet. ",
            static role => role.Get<ChongWuRules.Kennel>().Pets.Count, 1, c_catch, Treats(10)),
        new("携伴同行|Side by side", "让宠物随你出战。|Take your pet into battle. ",
            static role => role.Get<ChongWuRules.Kennel>().Slots.Count(static pet => pet != 0), 1, c_pets, Iron(30)),
        ReachLevel(7, "江湖在望|Reach level 7", "升到7级，走进江湖。|At level 7 you may walk the world. ", Jade(20)),
        new("街坊邻里|Old Mo's errand", "在江湖中为镇上的人跑一趟腿。|Run an errand for somebody in town. ",
            static role => role.Get<Deeds>()[Deed.RunErrand], 1, c_town, Pills(1)),
        new("铜人阵前|Men of bronze", "在铜人阵中撑过一波。|Survive one wave of the bronze men. ",
            static role => role.Get<EndlessRecords>().Best, 1, c_bronze, Iron(15)),

        ReachLevel(8, "声名渐起|Reach level 8", "升到8级，便有马可骑。|At level 8 a horse is waiting. ", Prize.Goods(22201, 10)),
        new("翻身上马|In the saddle", "骑上你的坐骑。|Ride your mount. ", static role => HorseRules.IsRiding(role) ? 1 : 0, 1, c_horse, Gold(3000)),
        new("狼群又来|The pack returns", "赢下第一个精英关卡。|Win the first Elite stage. ", For(Goal.WinThisLevel, (int)Progress.FirstElite.LevelID), 1, c_elite, Iron(20)),
        ReachLevel(10, "拜师学艺|Reach level 10", "升到10级，便可拜入门派，凝神炼魂。|By level 10 the sects take you in, and you can refine your soul. ",
            Prize.Goods(20701), Notes(6)),
        new("拜入门派|A home for a sword", "选一个门派加入。|Choose a sect and join it. ", static role => role.Get<Membership>().Sect == 0 ? 0 : 1, 1, c_sect, Jade(50)),
        new("凝神静气|Still waters", "在炼魂中修炼一次。|Train once in soul refining. ",
            static role => role.Get<RefineSoulRules.RefinedSoul>() is { Level: 1, Exp: 0 } ? 0 : 1, 1, c_souls, Iron(25)),

        ReachLevel(12, "名动一方|Reach level 12", "升到12级，可化身为仙，可驱使法宝。|By level 12 you can turn into an immortal and wield treasures. ",
            Gold(5000), Tokens(2), Notes(6)),
        new("化身为仙|Another shape", "让一个化身随你出战。|Deploy a form to turn into in battle. ",
            static role => role.Get<FormBook>().Deployed.Count(static form => form != 0), 1, c_forms, Gold(3000)),
        new("法宝出世|A treasure wakes", "碎片集齐便可激活法宝。激活一件，让它随你出战。|Enough shards unlock a treasure. Take one into battle. ",
            static role => role.Get<TreasureChest>().Slots.Count, 1, c_shards, Gold(4000)),
        new("以武会友|A friendly bout", "在武馆与人交手一次。|Fight somebody in the martial hall. ", For(Goal.FightPlayer), 1, c_hall, Jade(30)),

        ReachLevel(15, "名满江湖|Reach level 15", "升到15级，酒肆迎客，门客来投。|By level 15 the tavern serves you, and retainers come. ",
            Prize.Goods(21001), Pills(1), Notes(6)),
        new("以酒会友|A cup of wine", "去酒肆请人喝一杯，得一张侠客卡。|Buy a round at the tavern and win a hero's card. ",
            static role => role.Get<HeroCards>().Counts.Count, 1, c_tavern, Jade(30)),
        new("血牙来袭|The whole world's foe", "挑战世界首领。|Fight the world boss. ",
            static role => Math.Min(1, role.Get<WorldBossHunt>().Damage), 1, c_boss, Jade(40)),
        new("广纳贤才|An open door", "名帖在手，到门客的“图鉴”中招募一位。|You have a retainer's card. Use it in the Album under Retainers. ",
            static role => role.Get<Retinue>().Stars.Count, 1, c_retainers, Gold(4000)),

        ReachLevel(19, "风起云涌|Reach level 19", "升到19级，生出羽翼，唤来灵兽。|By level 19 you have wings, and beasts hear your call. ",
            Prize.Goods(22501), Prize.Goods(20811, 10), Notes(6)),
        new("洞天福地|Under the hill", "击败洞天第一层的首领。|Beat the boss at the grotto's first depth. ",
            static role => role.Get<GrottoRun>().DeepestEver(), 1, c_grotto, Jade(40)),
        new("展翅|Wings", "戴上你的羽翼。|Put on your wings. ", static role => role.Get<WingRules.Wings>().IsWorn ? 1 : 0, 1, c_wings, Gold(5000)),
        new("牛头马面|An underworld lord", "在地府试炼中赢下一场。|Win a fight in the underworld trial. ",
            static role => role.Get<TeamBossRecords>().FirstWon.Count, 1, c_trial, Jade(40)),
        new("灵兽来归|A beast answers", "唤灵符在手，唤来一只灵兽。|You have a talisman: call a spirit beast. ",
            static role => role.Get<SummonRules.Shrine>().Beasts.Count, 1, c_beasts, Prize.Goods(22502, 5)),

        ReachLevel(24, "夜观天象|Reach level 24", "升到24级。神机已成，星空正等着你。|By level 24 there are machines to build, and the stars are waiting. ",
            Prize.Goods(20001, 10), Prize.Goods(20201, 5), Notes(6)),
        new("布阵|In good order", "激活一个阵法。|Unlock a formation. ", static role => role.Get<ZhenFaRules.Formations>().Active.Count, 1, c_arrays, Gold(5000)),
        new("四象塔|The four towers", "在四象塔登上一层。|Climb a floor of the four towers. ",
            static role => role.Get<TowerRecords>().Floors.Values.Sum(), 1, c_towers, Jade(50)),
        new("机关精巧|Wheels within wheels", "为一座神机升级。|Level up a machine. ",
            static role => role.Get<ShenJiRules.MachineShop>().Machines.Count(static machine => machine.Level > 1), 1, c_machines, Iron(30)),
        new("守护神树|Roots and hammers", "守住神树一次。|Save the god tree once. ", static role => role.Get<GodTreeWatch>().Wins, 1, c_tree, Gold(6000)),
        new("点亮星图|Light in the sky", "点亮一幅星图。|Light a star map. ",
            static role => role.Get<StarMapRules.Sky>().Levels.Values.Count(static level => level > 0), 1, c_stars, Gold(6000)),

        ReachLevel(27, "威震四方|Reach level 27", "升到27级，魔王出洞，衙门悬赏。|By level 27 the demon and the bounties call. ", Jade(20)),
        new("封魔洞|The demon's cave", "魔王按时出洞，去封魔洞与他一战。|The demon comes out of his cave now and then. Face him. ",
            static role => role.Get<JiangHuBossRules.MapBossBest>().Damage > 0 ? 1 : 0, 1, c_demon, Jade(50)),
        new("接下悬赏|Wanted", "完成一次悬赏。|Bring in a bounty. ", static role => role.Get<BountyRules.BountyTimes>().Wins, 1, c_bounty, Gold(5000)),
        new("空庙|The empty temple", "赢下第六章的每一关。|Win every stage of the sixth chapter. ", For(Goal.WinChapter, 6), 3, c_story, Jade(100), Notes(12)),
        ReachLevel(30, "一代大侠|Reach level 30", "升到30级，江湖上便无人不知你的名号。|At level 30 everybody knows your name. ", Jade(200), GoldenKeys(2), Notes(12)),
        new("皇城争霸|Before the throne", "在皇城争霸中一战。|Fight in the royal battle. ", static role => role.Get<RoyalBattleRecord>().Battles, 1, c_royal, Jade(50)),

        new("洞天深处|Deep down", "击败洞天第五层的首领。|Beat the boss at the grotto's fifth depth. ",
            static role => role.Get<GrottoRun>().DeepestEver(), 5, c_grotto, Jade(50), Pills(2)),
        new("步步登高|Step by step", "在四象塔共登上二十层。|Climb twenty floors of the four towers in all. ",
            static role => role.Get<TowerRecords>().Floors.Values.Sum(), 20, c_towers, Jade(50), GoldenKeys(1)),
        new("仙路漫漫|Far along the path", "在仙道寻丹中赢下五关。|Win five stages on the immortal path. ",
            static role => role.Get<ImmortalPathRecords>().CountStages(), 5, c_immortal, Jade(50), Gold(20000)),
        new("铜人让路|Make way", "在铜人阵中闯到第十五波。|Reach wave 15 of the bronze men. ",
            static role => role.Get<EndlessRecords>().Best, 15, c_bronze, Jade(50), Notes(12)),
        new("再下地府|Down again", "在地府试炼中击败两位首领。|Beat two lords in the underworld trial. ",
            static role => role.Get<TeamBossRecords>().FirstWon.Count, 2, c_trial, Jade(80), Caskets(2)),
        new("登峰造极|Near the summit", "战力达到13000。|Reach a power of 13,000. ", For(Goal.ReachFightValue), 13_000, c_hero, Jade(80), GoldenKeys(1)),
        ReachLevel(40, "山高水长|Reach level 40", "升到40级。往后的路，你自己走。|At level 40 you need no guide. The road is yours. ", Jade(200), GoldenKeys(3), Notes(12)),
    ];

    /// <summary>
    /// The level itself is the count, so ReachLevel(12, ...) is completed at a progress of 12 and
    /// not at 1. The name and the description contain the level as plain text in both languages and
    /// must be changed along with it. The button leads to the story, whose Gate is null, so a step
    /// of this kind never waits for a function to be unlocked.
    /// </summary>
    private static GuideStep ReachLevel(int level, string name, string desc, params Prize[] prizes) =>
        new(name, desc, For(Goal.ReachLevel), level, c_story, prizes);

    /// <summary>
    /// Looks up the art's row in the table each time, since a hero's record holds only ids and
    /// levels. Arts of other types are left out: a hero who has learned three arts, one of them a
    /// GongFa, has a progress of 1. ArtRules adds to Levels and takes nothing out, so this count
    /// does not fall when he unequips an art, unlike that of the step for moves, which counts
    /// filled slots.
    /// </summary>
    private static bool IsInnerArt(uint art) => Tables<WuXueBaseConfig>.Get(row => row.WuXueID == art).WuXueType == (byte)WuXueConfigType.GongFa;

    /// <summary>
    /// Fixes the goal and the parameter when the list is built, and leaves the reading of progress
    /// to the moment when the function is called with a role. The parameter narrows the goal, as
    /// 101 does for the first stage or 6 for the sixth chapter. Goals that need none, such as Tour
    /// or OpenBox, get 0.
    /// </summary>
    private static Func<Role, int> For(Goal goal, int parameter = 0) => role => role.GetProgress(goal, parameter);
}
