/*
 * Keeps a Shrine for each role, with the beasts it owns, the four slots they are deployed in, and
 * the furnace. Requests about one beast go through ChangeSummon, which finds it, applies the
 * change, unlocks skills and pushes the state; slot requests go through RemoveFromSlot, and the
 * furnace has its own handler. OnDeed turns won levels into Fire, by an amount that depends on the
 * total Power, and the furnace handler spends it. Owned beasts add attributes to the hero, but
 * only deployed ones lend skills in FillBattleData.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Beasts (Companions/Beasts). Unlocks, upgrades and deploys summons, which lend the hero their skills. Won levels give the fire that upgrades their
/// furnace.
/// </summary>
public sealed class SummonRules : Feature
{
    public SummonRules()
    {
        On<CSActivateSummonReq, CSActivateSummonRes>(static (player, req, _) =>
        {
            player.MustHaveOpened(FuncType.FUNC_TYPE_SUMMON);
            var config = Tables<SummonBaseConfig>.Get(row => row.SummonID == req.SummonID);
            // The beast is added before it is paid for because ChangeSummon must find it. TryAdd
            // fails for one that is already owned, which keeps its progress.
            Refusal.Unless(player.Role.Get<Shrine>().Beasts.TryAdd(config.SummonID, new() { Id = config.SummonID }), RefusalReason.DoneAlready);
            // The payment is the whole change here; ChangeSummon then gives the new beast the
            // skills that level 1 unlocks.
            ChangeSummon(player, req.SummonID, _ => player.Pay(config.ActivateItemID, config.ActivateItemCnt));
        });
        On<CSSummonUpLvReq, CSSummonUpLvRes>(static (player, req, _) => ChangeSummon(player, req.SummonID, beast =>
        {
            var row = LevelOf(beast);
            // The price comes from the current level's row, but the hero level that is required
            // from the next one.
            var next = Tables<SummonLevelConfig>.GetNext(next => next.SummonID == beast.Id && next.Level == beast.Level + 1);
            Refusal.Unless(player.Role.Base.Level >= next.MinPlayerLv, RefusalReason.NotYet);
            beast.Level++;
            player.PayStep(row.NeedItemID, row.NeedItemCnt, row.NeedMoneyType, row.NeedMoneyCnt);
        }));
        On<CSSummonAwakeUpLvReq, CSSummonAwakeUpLvRes>(static (player, req, _) => ChangeSummon(player, req.SummonID, beast =>
        {
            // A form that the beast lacks counts as level 0, so the same request unlocks and
            // upgrades it: the level 0 row gives the price, and then Forms holds level 1.
            var row = FormOf(beast, req.AwakeType);
            player.Pay(row.NeedItemID, row.NeedItemCnt);
            beast.Forms[req.AwakeType] = Tables<SummonAwakeConfig>.GetNext(
                next => next.SummonID == beast.Id && next.SummonAwakeType == req.AwakeType && next.Level == row.Level + 1).Level;
        }));
        On<CSWearSummonAwakeReq, CSWearSummonAwakeRes>(static (player, req, _) => ChangeSummon(player, req.SummonID, beast =>
        {
            // Forms only has an entry after the first upgrade, so a form still at level 0 can't be
            // worn.
            Refusal.Unless(beast.Forms.ContainsKey(req.AwakeType), RefusalReason.NotOwned);
            beast.Worn = req.AwakeType;
        }));
        On<CSUnWearSummonAwakeReq, CSUnWearSummonAwakeRes>(static (player, req, _) => ChangeSummon(player, req.SummonID, static beast => beast.Worn = 0));
        On<CSSummonSkillUpLvReq, CSSummonSkillUpLvRes>(static (player, req, _) => ChangeSummon(player, req.SummonID, beast =>
        {
            // The current level's row gives the price, and the row one above it the new level. The
            // lookup of the latter ensures that the level exists before it is stored.
            var row = SkillOf(beast, req.SkillType);
            player.Pay(row.NeedItemID, row.NeedItemCnt);
            beast.Skills[req.SkillType] = SkillOf(beast, req.SkillType, 1).SkillLv;
        }));
        On<CSWearSummonReq, CSWearSummonRes>(static (player, req, _) =>
        {
            // The index is signed and comes from the client, so a negative one is refused before
            // it is used for the config row and the array.
            Refusal.Unless(req.Idx >= 0, RefusalReason.SlotFirst);
            // Each slot has its own minimum hero level. The beast is then cleared from its old
            // slot, so it can't occupy two: moving beast 7 from slot 0 to slot 2 turns [7, 0, 5,
            // 0] into [0, 0, 7, 0], and beast 5 is no longer deployed.
            Refusal.Unless(player.Role.Base.Level >= Tables<SummonFightConfig>.Get(row => row.Index == req.Idx).PlayerLevel, RefusalReason.NotYet);
            // The push of the slots is only filled when the request is done, so it contains this one, too.
            RemoveFromSlot(player, req.SummonID).Slots[req.Idx] = (uint)req.SummonID;
        });
        On<CSUnWearSummonReq, CSUnWearSummonRes>(static (player, req, _) =>
        {
            // 0 marks an empty slot and not a beast, so it gets its own refusal instead of
            // NotOwned.
            Refusal.Unless(req.SummonID != 0, RefusalReason.FilledSlotFirst);
            RemoveFromSlot(player, req.SummonID);
        });
        On<CSSummonStoveUpLvReq, CSSummonStoveUpLvRes>(static (player, _, _) =>
        {
            var shrine = player.Role.Get<Shrine>();
            var price = StoveOf(shrine.Stove).NeedMoneyCnt;
            // Fire is unsigned, so subtracting a higher price would wrap around to a huge number.
            Refusal.Unless(shrine.Fire >= price, RefusalReason.NotEnough);
            // The next level is looked up before anything changes, so at the last level neither
            // Stove nor Fire is touched.
            var next = Tables<SummonStoveConfig>.GetNext(row => row.StoveLv == shrine.Stove + 1);
            shrine.Stove = next.StoveLv;
            shrine.Fire -= price;
            player.PushStrength();
            Push(player);
        });
    }

    public override IEnumerable<Board> Boards => [Board.Of(CSRankIDCommonList.RANKID_PLAYER_SUMMON, static role => Power(role.Get<Shrine>()), 9000)];

    public override void OnRoleLogin(Player player)
    {
        Push(player);
        PushSlots(player);
    }

    /// <summary>The bonuses of the summons, and those of the furnace once the hero has a summon.</summary>
    public override IEnumerable<ResAttrImpactData> Attributes(Role role)
    {
        var shrine = role.Get<Shrine>();
        // The furnace counts once for the hero, however many beasts there are.
        return shrine.Beasts.Count == 0 ? [] : shrine.Beasts.Values.SelectMany(RoleAttributes).Concat(StoveOf(shrine.Stove).StoveAttrList);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed != Deed.WinLevel)
            return;

        var shrine = player.Role.Get<Shrine>();
        var power = Power(shrine);
        // The lower bound belongs to the tier and the upper one doesn't: with tiers of 0 to 100
        // and 100 to 200, a power of 100 is in the second. Outside all tiers, the hero gets no
        // fire and nothing is pushed.
        if (Tables<StoveCollectConfig>.Rows.Find(row => row.MinFightVal <= power && power < row.MaxFightVal) is not { } tier)
            return;

        // The tier's yield is per won level, so 3 levels at 50 each add 150.
        shrine.Fire += tier.CollectMoneyCnt * (uint)amount;
        Push(player);
    }

    public override void FillBattleData(Role role, CSActorBattleData fighter)
    {
        var shrine = role.Get<Shrine>();
        var hero = fighter.PlayerData;
        // Empty slots must be skipped because Beasts has no entry for 0. Other ids are found,
        // since a slot is only filled after Find has confirmed the beast, and beasts aren't
        // removed here.
        foreach (var beast in shrine.Slots.Where(static id => id != 0).Select(id => shrine.Beasts[id]))
        {
            foreach (var skill in beast.Skills.Keys)
                hero.SkillList.Add(SkillOf(beast, skill).SummonSkillID);
        }
    }

    private static SummonLevelConfig LevelOf(CalledBeast beast) => Tables<SummonLevelConfig>.Get(row => row.SummonID == beast.Id && row.Level == beast.Level);

    private static SummonAwakeConfig FormOf(CalledBeast beast, uint type)
    {
        // A form that was never upgraded has no entry and is treated as level 0.
        var level = beast.Forms.GetValueOrDefault(type);
        return Tables<SummonAwakeConfig>.Get(row => row.SummonID == beast.Id && row.SummonAwakeType == type && row.Level == level);
    }

    /// <summary>
    /// Covers all forms that the beast has, worn or not, so changing the worn form doesn't affect
    /// attributes or fight value.
    /// </summary>
    private static IEnumerable<SummonAwakeConfig> FormsOf(CalledBeast beast) => beast.Forms.Keys.Select(type => FormOf(beast, type));

    private static IEnumerable<ResAttrImpactData> RoleAttributes(CalledBeast beast) =>
        LevelOf(beast).RoleAttrList.Concat(FormsOf(beast).SelectMany(static form => form.RoleAttrList));

    /// <param name="above">Number of levels above the beast's current one.</param>
    private static SummonSkillConfig SkillOf(CalledBeast beast, uint type, uint above = 0) =>
        Tables<SummonSkillConfig>.Get(row => row.SummonID == beast.Id && row.SkillType == type && row.SkillLv == beast.Skills.GetValueOrDefault(type) + above);

    private static SummonStoveConfig StoveOf(uint level) => Tables<SummonStoveConfig>.Get(row => row.StoveLv == level);

    private static int Power(Shrine shrine) => shrine.Beasts.Values.Sum(beast => Power(shrine, beast));

    /// <summary>
    /// Uses the beast's own attributes, not those it gives the hero. The furnace counts for each
    /// beast, so the total of two beasts contains it twice, unlike in Attributes.
    /// </summary>
    private static int Power(Shrine shrine, CalledBeast beast) => (int)Strength.FightValue(
    [
        .. LevelOf(beast).SummonAttrList,
        .. FormsOf(beast).SelectMany(static form => form.SummonAttrList.Concat(form.InheritAttrList)),
        .. StoveOf(shrine.Stove).StoveAttrList,
    ]);

    /// <summary>
    /// Every request about a beast passes through here, so an id that the hero doesn't own is
    /// refused before anything is changed for it.
    /// </summary>
    private static CalledBeast Find(Player player, int id) =>
        player.Role.Get<Shrine>().Beasts.GetValueOrDefault((uint)id) ?? throw new Refusal(RefusalReason.NotOwned);

    /// <summary>Changes a beast, unlocks the skills of its level, and sends the new state.</summary>
    private static void ChangeSummon(Player player, int id, Action<CalledBeast> change)
    {
        var beast = Find(player, id);
        change(beast);
        // This comes after the change, so that a level gained just now counts: a beast going from
        // 9 to 10 gets a skill with an UnlockiLv of 10 at once. TryAdd leaves skills that were
        // already upgraded at their level.
        var unlocked = Tables<SummonSkillConfig>.Rows.Where(row => row.SummonID == id && row.SkillLv == 1 && row.UnlockiLv <= beast.Level);
        foreach (var skill in unlocked)
            beast.Skills.TryAdd(skill.SkillType, 1);

        // The pushes come last, so that they include the newly unlocked skills.
        player.PushStrength();
        Push(player);
    }

    /// <summary>Removes a summon from its slot, if it is in one.</summary>
    private static Shrine RemoveFromSlot(Player player, int id)
    {
        var shrine = player.Role.Get<Shrine>();
        // Find refuses a beast that isn't owned before the slots are touched. If the beast is in
        // no slot, nothing is replaced, but the slots are still pushed.
        shrine.Slots.AsSpan().Replace(Find(player, id).Id, 0u);
        PushSlots(player);
        return shrine;
    }

    /// <summary>
    /// The slots are read when the push is filled, not when it is requested; the handler that
    /// deploys a beast relies on this.
    /// </summary>
    private static void PushSlots(Player player) =>
        player.Push<CSNotifySummonFightData>(push => push.FightList.AddRange(player.Role.Get<Shrine>().Slots));

    /// <summary>
    /// Sends the furnace and all beasts in full. A change to the furnace alters the fight value of
    /// every beast, so a single entry wouldn't be enough.
    /// </summary>
    private static void Push(Player player)
    {
        var shrine = player.Role.Get<Shrine>();
        player.Push<CSNotifySummonStoveData>(push => (push.Level, push.LingHuo) = (shrine.Stove, shrine.Fire));
        player.Push<CSNotifySummonData>(push =>
        {
            push.IsAll = 1;
            push.FightVal = Power(shrine);
            foreach (var beast in shrine.Beasts.Values)
                FillEntry(shrine, beast, push.SummonList.AddNew());
        });
    }

    private static void FillEntry(Shrine shrine, CalledBeast beast, CSSummonEntry entry)
    {
        entry.SummonID = beast.Id;
        entry.Level = beast.Level;
        entry.AwakeType = beast.Worn;
        entry.FightVal = Power(shrine, beast);
        foreach (var (type, level) in beast.Forms)
            entry.AwakeList.Add(new() { AwakeType = type, Level = level });

        foreach (var (type, level) in beast.Skills)
            entry.SkillList.Add(new() { SkillType = type, Level = level });
    }

    /// <summary>
    /// The summon state kept with the role. It starts without beasts or fire but with the furnace
    /// at level 1, so the furnace table needs a row for that level.
    /// </summary>
    internal sealed class Shrine
    {
        public Dictionary<uint, CalledBeast> Beasts = [];
        /// <summary>Ids of the deployed beasts; 0 for an empty slot.</summary>
        public uint[] Slots = new uint[4];

        /// <summary>Fuel and level of the furnace.</summary>
        public uint Fire, Stove = 1;
    }

    /// <summary>
    /// One owned beast. Its Id repeats its key in Beasts and must stay equal to it, because config
    /// rows and slots are matched by the Id.
    /// </summary>
    internal sealed class CalledBeast
    {
        public uint Id, Level = 1;

        /// <summary>Type of the awakened form that the beast shows; 0 for its own.</summary>
        public uint Worn;

        /// <summary>Levels by type, of awakened forms and of skills.</summary>
        public Dictionary<uint, uint> Forms = [], Skills = [];
    }
}
