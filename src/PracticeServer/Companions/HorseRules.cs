/*
 * Keeps a Steed for each role and turns client requests into changes of it. Level, stage,
 * awakening, riding and skill handlers go through ChangeHorse, which checks that the function is
 * open, applies the change and pushes the result, while Compose only exchanges items. Prices and
 * requirements come from config rows looked up by the Steed's current values. AttributesOf feeds
 * both the hero's attributes and Power, the fight value that is ranked and pushed. SoulRules reads
 * the limits and base attributes through ISoulOwner, and FillBattleData adds the mount to a fight
 * only for a riding hero.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Mount (Companions/Mount). Upgrades the mount that every hero has: its level, stage, awakening and skills. The speed that it adds is the sum of the
/// bonuses of its stage (HorseStageConfig) and its look (FashionUpQualityConfig).
/// </summary>
public sealed class HorseRules : Feature, ISoulOwner
{
    public HorseRules()
    {
        On<CSHorseLevelUpReq, CSHorseLevelUpRes>(static (player, _, _) => ChangeHorse(player, FuncType.FUNC_TYPE_HORSE, horse =>
        {
            // The row of the level being left sets the price, so it is fetched before the
            // increment; the row of the new level says which stage it needs. A level 11 row with
            // Stage 2 is refused while the horse is at stage 1. The level is already raised when
            // the check or the payment refuses, so this order depends on a refused request being
            // rolled back.
            var row = LevelOf(horse.Level);
            horse.Level++;
            Refusal.Unless(LevelOf(horse.Level).Stage <= horse.Stage, RefusalReason.NotYet);
            player.PayStep(row.CostItemID, row.CostItemCnt, row.CostMoneyType, row.CostMoneyCnt);
        }));
        On<CSHorseStageUpReq, CSHorseStageUpRes>(static (player, _, _) => ChangeHorse(player, FuncType.FUNC_TYPE_HORSE, horse =>
        {
            var row = StageOf(horse.Stage);
            horse.Stage++;
            // The requirements come from the stage being entered, but the price from the one being
            // left.
            var next = StageOf(horse.Stage);
            Refusal.Unless(horse.Level >= next.BreakLevel && player.Role.Base.Level >= next.MinPlayerLv, RefusalReason.NotYet);
            player.PayStep(row.CostItemID, row.CostItemCnt, row.CostMoneyType, row.CostMoneyCnt);
        }));
        On<CSHorseAwakeLevelUpReq, CSHorseAwakeLevelUpRes>(static (player, _, _) => ChangeHorse(player, FuncType.FUNC_TYPE_HORSE_AWAKE, horse =>
        {
            var row = AwakeOf(horse.Awake);
            Refusal.Unless(horse.Level >= row.MinLevel, RefusalReason.NotYet);
            player.PayStep(row.CostItemID, row.CostItemCnt, row.CostMoneyType, row.CostMoneyCnt);
            // Storing the level of the row found, rather than adding 1, means that the horse can't
            // reach an awakening that has no row.
            horse.Awake = AwakeOf(horse.Awake + 1).AwakeLevel;
        }));
        On<CSHorseRideOnReq, CSHorseRideOnRes>(static (player, _, _) => ChangeHorse(player, FuncType.FUNC_TYPE_HORSE, static horse => horse.IsRidden = true));
        On<CSHorseRideOffReq, CSHorseRideOffRes>(static (player, _, _) =>
            ChangeHorse(player, FuncType.FUNC_TYPE_HORSE, static horse => horse.IsRidden = false));
        On<CSHorseSkillActiveReq, CSHorseSkillActiveRes>(static (player, req, _) =>
            ChangeHorse(player, FuncType.FUNC_TYPE_HORSESKILL, horse => Learn(player, horse, SkillOf(req.SkillID))));
        On<CSHorseSkillUpgradeReq, CSHorseSkillUpgradeRes>(static (player, req, _) => ChangeHorse(player, FuncType.FUNC_TYPE_HORSESKILL, horse =>
        {
            var row = UpgradeOf(horse, req.SkillGID);
            player.MustHaveReached(row.MinRoleLv);
            player.PayStep(row.ConsumeItemID, row.ConsumeItemNum, row.ConsumeMoneyType, row.ConsumeMoneyNum);
            // The better skill replaces the old one under the same number, so the client's
            // SkillGID stays valid and no skill slot is used up.
            horse.Skills[req.SkillGID] = SkillOf(row.UpgradeSkillID).SkillID;
        }));
        On<CSHorseSkillUnloadReq, CSHorseSkillUnloadRes>(static (player, req, _) => ChangeHorse(player, FuncType.FUNC_TYPE_HORSESKILL, horse =>
        {
            var row = UpgradeOf(horse, req.SkillGID);
            // An item count of 0 makes PayStep skip the item, so only the currency is charged. The
            // row depends on the skill still being held, which is why the removal comes last.
            player.PayStep(0, 0, row.UnloadMoneyType, row.UnloadMoneyNum);
            player.Give(row.UnloadReturnItemID, row.UnloadReturnItemNum);
            horse.Skills.Remove(req.SkillGID);
        }));
        On<CSHorseSkillComposeReq, CSHorseSkillComposeRes>(Compose);
    }

    public override IEnumerable<Board> Boards => [Board.Of(CSRankIDCommonList.RANKID_PLAYER_HORSE, Power, 12000)];

    public ResSoulType SoulType => ResSoulType.SOUL_RES_HORSE;

    public static bool IsRiding(Role role) => role.Get<Steed>().IsRidden;

    public static void RideHorse(Role bot) => bot.Get<Steed>().IsRidden = true;

    /// <summary>
    /// SoulRules uses the level to pick the row that limits ordinary souls, and the awakening's
    /// number directly as the limit of awakening souls.
    /// </summary>
    public (uint Level, uint AwakeLimit) SoulLimits(Role role) => (role.Get<Steed>().Level, AwakeOf(role.Get<Steed>().Awake).AwakeUseLimitNum);

    /// <summary>
    /// Awakening and skills are left out, so percentages from souls are taken of the level and
    /// stage values alone.
    /// </summary>
    public IEnumerable<ResAttrImpactData> LevelAttributes(Role role) =>
        [.. LevelOf(role.Get<Steed>().Level).AttrList, .. StageOf(role.Get<Steed>().Stage).AttrList];

    /// <summary>
    /// The empty change leaves the Steed as it is, but ChangeHorse still sends the hero's strength
    /// and the mount's fight value, which contains the souls.
    /// </summary>
    public void OnSoulsUpgraded(Player player) => ChangeHorse(player, FuncType.FUNC_TYPE_HORSE, static _ => { });

    public override void OnRoleLogin(Player player) => Push(player);

    public override void OnFashion(Player player, FashionType type)
    {
        // The worn look counts in Power, so the pushed FightVal would be outdated without this.
        if (type == FashionType.HorseFashionType)
            Push(player);
    }

    /// <summary>
    /// Souls are missing here because SoulRules adds them to the hero itself; including them would
    /// count them twice.
    /// </summary>
    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => AttributesOf(role.Get<Steed>());

    public override void FillBattleData(Role role, CSActorBattleData fighter)
    {
        if (!IsRiding(role))
            return;

        var stage = StageOf(role.Get<Steed>().Stage);
        var hero = fighter.PlayerData;
        var look = role.WornFashion(FashionType.HorseFashionType);
        // Without a worn look, or without a row for its id and stars, the bonus is 0.
        var speed = Tables<FashionUpQualityConfig>.Rows.Find(row => row.FashionID == look?.Id && row.FashionStar == look.Stars)?.AddSpeed ?? 0;
        hero.BaseData.Horse.HorseID = LookOf(role);
        hero.BaseData.Horse.FashionStar = look?.Stars ?? 0;
        // Both bonuses are factors of the speed before riding, added together and not compounded.
        // With a speed of 401 and bonuses of 0.25 and 0.25, the gain of 200.5 is cut to 200, which
        // gives 601.
        hero.AttrData.MoveSpeed += (long)(hero.AttrData.MoveSpeed * (stage.AddSpeed + speed));
    }

    /// <summary>Id of the mount's appearance while the hero is riding; else 0.</summary>
    public static uint LookOf(Role role)
    {
        if (!IsRiding(role))
            return 0;

        // A worn look takes precedence over the appearance of the stage.
        return (uint?)role.WornFashion(FashionType.HorseFashionType)?.Id ?? StageOf(role.Get<Steed>().Stage).HorseFashionID;
    }

    private static HorseLevelConfig LevelOf(uint level) => Tables<HorseLevelConfig>.Get(row => row.Level == level);

    private static HorseStageConfig StageOf(uint stage) => Tables<HorseStageConfig>.Get(row => row.Stage == stage);

    private static HorseAwakeConfig AwakeOf(uint level) => Tables<HorseAwakeConfig>.Get(row => row.AwakeLevel == level);

    private static HorseSkillConfig SkillOf(uint id) => Tables<HorseSkillConfig>.Get(row => row.SkillID == id);

    /// <summary>
    /// A number that the horse doesn't have is looked up as skill 0.
    /// </summary>
    private static HorseSkillUpgradeConfig UpgradeOf(Steed horse, uint gid) =>
        Tables<HorseSkillUpgradeConfig>.Get(row => row.SkillID == horse.Skills.GetValueOrDefault(gid));

    private static IEnumerable<ResAttrImpactData> AttributesOf(Steed horse) =>
    [
        .. LevelOf(horse.Level).AttrList, .. StageOf(horse.Stage).AttrList, .. AwakeOf(horse.Awake).AttrList,
        .. horse.Skills.Values.SelectMany(static id => SkillOf(id).AttrList),
    ];

    /// <summary>
    /// Unlike Attributes, this includes souls and the worn look, so that the mount's fight value
    /// shows all that belongs to it.
    /// </summary>
    private static int Power(Role role) => (int)Strength.FightValue(
    [
        .. AttributesOf(role.Get<Steed>()),
        .. SoulRules.AttributesOf(role, ResSoulType.SOUL_RES_HORSE),
        .. FashionRules.AttributesOf(role, FashionType.HorseFashionType),
    ]);

    /// <summary>Changes the horse and sends the new state. Refuses the request until the function is open.</summary>
    private static void ChangeHorse(Player player, FuncType func, Action<Steed> change)
    {
        // The check comes before the change, and the pushes after it, so a refusal in either
        // leaves nothing sent from here.
        player.MustHaveOpened(func);
        change(player.Role.Get<Steed>());
        player.PushStrength();
        Push(player);
    }

    /// <summary>Learns a skill, if the mount's stage and the skill's group have room for another.</summary>
    private static void Learn(Player player, Steed horse, HorseSkillConfig skill)
    {
        var most = Tables<HorseSkillActiveConfig>.Get(row => row.ActiveGroupID == skill.ActiveGroupID).CanActiveNum;
        // Counts the held skills of the same group, since the group has its own limit besides the
        // total of the stage.
        var alike = horse.Skills.Values.Count(id => SkillOf(id).ActiveGroupID == skill.ActiveGroupID);
        Refusal.Unless(skill.ItemID != 0, RefusalReason.NoSuchThing);
        // Both comparisons are strict because they are made before the skill is added: with a
        // MaxSkillNum of 3, a horse with 2 skills may learn one, and a horse with 3 may not.
        Refusal.Unless(horse.Skills.Count < StageOf(horse.Stage).MaxSkillNum && alike < most, RefusalReason.TooMany);
        player.PayStep(skill.ItemID, skill.ConsumeItemNum, skill.ConsumeMoneyType, skill.ConsumeMoneyNum);
        // The counter is raised first, so the first skill gets 1, and the number of an unloaded
        // skill isn't given out again.
        horse.Skills[++horse.LastGid] = skill.SkillID;
    }

    /// <summary>Exchanges several skill books for one, which may be of a better group.</summary>
    private static void Compose(Player player, CSHorseSkillComposeReq req, CSHorseSkillComposeRes res)
    {
        // The client names bag stacks by Gid. An unknown one becomes a null item id, which matches
        // no config row. A Gid may occur more than once, and then counts as that many books.
        var books = req.ItemList.Select(gid => player.Role.Get<Bag>().Stacks.Find(stack => stack.Gid == gid)?.ItemId)
            .Select(static item => Tables<HorseSkillComposeItemConfig>.Get(row => row.ItemID == item)).ToList();
        // The number of books must match exactly, and they must all be of the rule's group: three
        // books of group 1 need a row with NeedSkillNum 3 and GroupID 1.
        var rule = Tables<HorseSkillComposeConfig>.Get(row => row.NeedSkillNum == books.Count && books.TrueForAll(book => book.GroupID == row.GroupID));
        books.ForEach(book => player.Pay(book.ItemID, 1));
        // The draw runs from 0 to Certain - 1, so a SuccRate of 0 never succeeds and one equal to
        // Certain always does.
        var isFiner = ServerRandom.Instance.Next(ServerRandom.Certain) < rule.SuccRate;
        var results = Tables<HorseSkillComposeItemConfig>.Rows.FindAll(row => row.GroupID == (isFiner ? rule.SuccGroupID : rule.FailGroupID));
        res.Ret = (byte)(isFiner ? 1 : 0);
        // Each book of the resulting group is equally likely. A failed draw also gives a book,
        // from FailGroupID.
        res.ItemID = results[ServerRandom.Instance.Next(results.Count)].ItemID;
        player.Give(res.ItemID, 1);
    }

    /// <summary>
    /// Sends the whole state rather than the difference, so the same method serves the login and
    /// every change.
    /// </summary>
    private static void Push(Player player)
    {
        var horse = player.Role.Get<Steed>();
        player.Push<CSNotifyHorseData>(push =>
        {
            push.Stage = horse.Stage;
            push.Level = horse.Level;
            push.AwakeLevel = horse.Awake;
            push.FightVal = Power(player.Role);
        });
        player.Push<CSNotifyHorseIsRiding>(push => push.IsRiding = (byte)(horse.IsRidden ? 1 : 0));
        player.Push<CSHorseSkillData>(push =>
        {
            // Numbers only rise and the dictionary is sorted by them, so the client gets the
            // skills in the order in which they were learned.
            foreach (var (gid, id) in horse.Skills)
                push.SkillList.Add(new() { SkillGID = gid, SkillID = id });
        });
    }

    /// <summary>
    /// The mount's state, kept with the role. A new one has Level 0 and Awake 0 but Stage 1, and
    /// the login push already looks up its attributes, so the config tables need rows for these
    /// values.
    /// </summary>
    private sealed class Steed
    {
        /// <summary>Level, level of awakening, and stage.</summary>
        public uint Level, Awake, Stage = 1;

        /// <summary>The last number given to a learned skill.</summary>
        public uint LastGid;
        public bool IsRidden;
        /// <summary>Skill ids by the number that each learned skill gets.</summary>
        public SortedDictionary<uint, uint> Skills = [];
    }
}
