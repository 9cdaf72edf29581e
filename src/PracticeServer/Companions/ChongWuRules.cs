/*
 * Handles the requests for a hero's pets, whose state is in a Kennel fetched from his role. The
 * constructor registers the handlers; those that alter a pet go through ChangePet, which finds it,
 * runs the change and then pushes the hero's strength and the whole pet list. Prices and
 * attributes aren't stored with a pet but looked up in config rows by its id with level or
 * quality, or by appearance with stars. The same lookups feed the hero's attributes and the battle
 * data of deployed pets.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Pets (Companions/Pets). Gives, upgrades, dresses and deploys pets. Their share of the hero's attack is the sum of the ratios of their level
/// (PetUpgradeConfig) and quality (PetUpQualityConfig).
/// </summary>
public sealed class ChongWuRules : Feature
{
    /// <summary>Ids of the parameters in PetFuncConfig for the price of a reset.</summary>
    private const uint c_resetCurrency = 1, c_resetPrice = 2;

    /// <summary>Share of a pet's food that a reset gives back.</summary>
    private const double c_returnedShare = 0.8;

    /// <summary>The functions that unlock the slots.</summary>
    private static readonly FuncType[] s_slotGates = [FuncType.FUNC_TYPE_PET_FIRST_POS, FuncType.FUNC_TYPE_PET_SECOND_POS];

    public ChongWuRules()
    {
        On<CSPetActiveReq, CSPetActiveRes>(static (player, req, _) =>
        {
            var config = Base(req.PetID);
            // Must come before AddPet, which overwrites the entry and would put an owned pet back
            // to level 1 without its appearances.
            Refusal.Unless(!player.Role.Get<Kennel>().Pets.ContainsKey(req.PetID), RefusalReason.DoneAlready);
            player.Pay(config.ActiveDebrisID, config.ActiveDebrisCnt);
            AddPet(player, config);
        });
        On<CSPetUpgradeReq, CSPetUpgradeRes>(static (player, req, _) => ChangePet(player, req.PetID, pet =>
        {
            // A pet can reach the hero's level but not pass it: with a hero of level 10, it may go
            // from 9 to 10 and is refused after that.
            Refusal.Unless(pet.Level < player.Role.Base.Level, RefusalReason.NotYet);
            // The row of a level holds the price of reaching it.
            pet.Level++;
            // Looked up after the increment, so that going from level 4 to 5 pays the price in row
            // 5.
            var row = LevelOf(pet);
            player.PayStep(row.CostItemID, row.CostItemCnt, row.CostCurrencyType, row.CostCurrencyCnt);
        }));
        On<CSPetUpQualityReq, CSPetUpQualityRes>(static (player, req, _) => ChangePet(player, req.PetID, pet =>
        {
            // Unlike a level, a quality has the price of leaving it in its own row: going from 2
            // to 3 pays row 2. The row must therefore be read before the quality changes.
            var row = QualityOf(pet);
            player.PayStep(row.CostItemID, row.CostItemCnt, row.CostCurrencyType, row.CostCurrencyCnt);
            pet.Quality = Tables<PetUpQualityConfig>.GetNext(next => next.PetID == pet.Id && next.QualityLevel == pet.Quality + 1).QualityLevel;
        }));
        On<CSPetResetLevelReq, CSPetResetLevelRes>(static (player, req, res) => ChangePet(player, req.PetID, pet => Reset(player, pet, res.BootyList)));
        On<CSPetHuanHuaReq, CSPetHuanHuaRes>(static (player, req, _) => ChangePet(player, req.PetID, pet =>
        {
            player.MustHaveOpened(FuncType.FUNC_TYPE_PET_HUANHUA);
            // Matching the pet as well as the appearance keeps a hero from unlocking an appearance
            // on a pet it doesn't belong to.
            var look = Tables<PetHuanHuaConfig>.Get(row => row.PetID == pet.Id && row.HuanHuaID == req.HuanHuaID);
            // TryAdd both checks and unlocks: it returns false for an appearance that is already
            // there and leaves its stars alone. A new one starts with 0 stars.
            Refusal.Unless(pet.Looks.TryAdd(look.HuanHuaID, 0), RefusalReason.DoneAlready);
            player.Pay(look.CostItemID, look.CostItemCnt);
        }));
        On<CSPetWearHuanHuaReq, CSPetWearHuanHuaRes>(static (player, req, _) => ChangePet(player, req.PetID, pet =>
        {
            pet.Worn = (uint)req.HuanHuaID;
            Refusal.Unless(pet.Worn == 0 || pet.Looks.ContainsKey(pet.Worn), RefusalReason.NotOwned);
        }));
        On<CSPetHuanHuaUpStarReq, CSPetHuanHuaUpStarRes>(static (player, req, _) => ChangePet(player, req.PetID, pet =>
        {
            var look = (uint)req.HuanHuaID;
            Refusal.Unless(pet.Looks.TryGetValue(look, out var star), RefusalReason.NotOwned);
            // The row of the current star count holds the price of the next star: the first star
            // pays row 0, and the count is then taken from row 1.
            var row = StarOf(look, star);
            player.PayStep(row.CostItemID, row.CostItemCnt, (uint)row.CurrencyType, (uint)row.CurrencyCnt);
            pet.Looks[look] = StarOf(look, star + 1).HuanHuaLevel;
        }));
        On<CSPetBattleReq, CSPetBattleRes>(Deploy);
    }

    /// <summary>The leaderboard of the latest pet that each hero has caught, with its number. Every fifth bot is listed with one, too.</summary>
    public override IEnumerable<Board> Boards =>
    [
        new(CSRankIDCommonList.RANKID_PLAYER_BUY_PET_DATA, static role => role.IsBot() && Tables<GoodsConfig>.Rows.FindAll(IsPet) is var pets
            ? role.Base.RoleID % 5 == 0 ? [(int)pets[(int)(role.Base.RoleID / 5 % (ulong)pets.Count)].ItemID, 1] : []
            : role.Get<Kennel>().LastCatch),
    ];

    /// <summary>Gives a bot a pet.</summary>
    public static void GivePetToBot(Role bot, int kind)
    {
        // The remainder lets any non-negative number choose a pet: with 5 rows, kind 7 gives the
        // row at index 2.
        var pet = Tables<PetBaseConfig>.Rows[kind % Tables<PetBaseConfig>.Rows.Count];
        bot.Get<Kennel>().Pets[pet.PetID] = new() { Id = pet.PetID, Quality = pet.InitActiveQualityLevel };
        // Sets the slot directly, without the unlock check that Deploy makes for a player.
        bot.Get<Kennel>().Slots[0] = pet.PetID;
    }

    /// <returns>The model of the pet that an item gives; 0 for other items.</returns>
    public static uint ModelOf(uint item) =>
        Tables<GoodsConfig>.Rows.Find(row => row.ItemID == item && IsPet(row)) is { } goods ? Base((uint)goods.Func.ArrFuncParam[0]).ModelID : 0;

    public static void FillPetData(Role role, CSNotifyPetData data)
    {
        var kennel = role.Get<Kennel>();
        data.IsAll = 1;
        kennel.Slots.CopyTo(data.BattleList, 0);
        foreach (var pet in kennel.Pets.Values)
        {
            var entry = data.PetList.AddNew();
            entry.PetID = pet.Id;
            entry.Quality = pet.Quality;
            entry.Level = pet.Level;
            entry.HuanHuaID = pet.Worn;
            // Adds what the pet gives the hero to the pet's own attributes at its level.
            entry.FightVal = Strength.FightValue(RoleAttributes(pet).Concat(LevelOf(pet).PetAttr));
            foreach (var (look, star) in pet.Looks)
            {
                entry.HuanHuaList.Add(look);
                entry.HuanHuaDataList.Add(new() { HuanHuaID = look, Level = star });
            }
        }
    }

    public override void OnRoleLogin(Player player) => player.Push<CSNotifyPetData>(push => FillPetData(player.Role, push));

    /// <summary>
    /// Owned pets count here whether they are deployed or not.
    /// </summary>
    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.Get<Kennel>().Pets.Values.SelectMany(RoleAttributes);

    /// <summary>Adds a pet. One that the hero already has is converted into fragments.</summary>
    public override bool TryGive(Player player, Prize prize)
    {
        if (prize.Type != BootyItemType.BOOTY_ITEM_TYPE_GOODS)
            return false;

        if (Tables<GoodsConfig>.Rows.Find(row => row.ItemID == prize.Item && IsPet(row))?.Func is not { } func)
            return false;

        // Holds the item and the full number given, even if some or all of them become fragments
        // below. The leaderboard shows this pair.
        player.Role.Get<Kennel>().LastCatch = [(int)prize.Item, (int)prize.Count];
        var config = Base((uint)func.ArrFuncParam[0]);
        for (var i = 0; i < prize.Count; i++)
        {
            // Checked anew in each round, because the first round may add the pet: three of a pet
            // that the hero lacks give one pet and two lots of fragments.
            if (player.Role.Get<Kennel>().Pets.ContainsKey(config.PetID))
                player.Give(config.ActiveDebrisID, config.ActiveDebrisCnt);
            else
                AddPet(player, config);
        }

        return true;
    }

    /// <summary>The first draw of a hero without pets always gives the first pet of the pool.</summary>
    public override Prize[]? Draw(Player player, BuyBoxConfig box)
    {
        if ((BuyBoxType)box.BoxType is not (BuyBoxType.BOX_TYPE_PET or BuyBoxType.BOX_TYPE_PET_TEN))
            return null;

        player.MustHaveOpened(FuncType.FUNC_TYPE_PET);
        var prizes = BoxRules.FromPool(box);
        // Replaces just the first prize; the others of a larger draw stay as they were drawn.
        if (player.Role.Get<Kennel>().Pets.Count == 0)
            prizes[0] = Prize.Booty((uint)box.BootyID)[0];

        return prizes;
    }

    /// <summary>
    /// Needs the hero's own attributes to be in the fighter already, because the damage of his pets
    /// is derived from his.
    /// </summary>
    public override void FillBattleData(Role role, CSActorBattleData fighter)
    {
        var kennel = role.Get<Kennel>();
        var data = fighter.PlayerData.BaseData;
        var own = fighter.PlayerData.AttrData;
        // The lookup throws for a pet that isn't owned, so a slot may hold only 0 or the id of a
        // pet in the kennel.
        foreach (var pet in kennel.Slots.Where(static id => id != 0).Select(id => kennel.Pets[id]))
        {
            var entry = data.PetData.AddNew();
            var level = LevelOf(pet);
            var quality = QualityOf(pet);
            entry.PetID = (int)pet.Id;
            entry.Quality = (int)pet.Quality;
            entry.Level = (int)pet.Level;
            entry.HuanHuaID = (int)pet.Worn;
            // Sums the damage attributes of the level and of all unlocked appearances, not just
            // the one worn.
            var attack = level.PetAttr.Concat(pet.Looks.SelectMany(static look => StarOf(look.Key, look.Value).PetAttr))
                .Where(static attr => attr.DataType == (int)ActorAttrDataType.Damage).Sum(static attr => attr.Value);
            // Must precede the assignment of Damage below, so that the pet's own value is the one
            // that stays.
            Fighter.Fill(entry.AttrData, role);
            // Attack is converted to the raw fixed-point form so that it can be added to the
            // hero's damage. With a raw attack of 200, a hero's damage of 1000, ratios of 0.1 and
            // 0.2 and a coefficient of 0.5, the pet gets (200 + 300) * 1.5 = 750.
            var damage = BattleCore.FP.FromFloat(attack).RawValue + (own.Damage * (level.UpAttackRatio + quality.UpAttackRatio));
            entry.AttrData.Damage = (long)((1 + quality.PetAttrCoefficient) * damage);
        }
    }

    private static bool IsPet(GoodsConfig goods) => goods.Func.FuncValue == (byte)GoodsFuncType.GOODS_FUNCTYPE_PET;

    private static PetBaseConfig Base(uint id) => Tables<PetBaseConfig>.Get(row => row.PetID == id);

    private static PetUpgradeConfig LevelOf(TamedPet pet) => Tables<PetUpgradeConfig>.Get(row => row.PetID == pet.Id && row.Level == pet.Level);

    private static PetUpQualityConfig QualityOf(TamedPet pet) =>
        Tables<PetUpQualityConfig>.Get(row => row.PetID == pet.Id && row.QualityLevel == pet.Quality);

    /// <summary>
    /// Appearances are unlocked with 0 stars, so the table needs a row for 0, too.
    /// </summary>
    private static PetHuanHuaUpStarConfig StarOf(uint look, int star) =>
        Tables<PetHuanHuaUpStarConfig>.Get(row => row.HuanHuaID == look && row.HuanHuaLevel == star);

    /// <summary>
    /// The quality raises only the attributes of the level; those of the unlocked appearances are
    /// added unscaled. With a coefficient of 0.2, 100 from the level and 30 from an appearance make
    /// 150.
    /// </summary>
    private static IEnumerable<ResAttrImpactData> RoleAttributes(TamedPet pet) =>
        LevelOf(pet).RoleAttr.Times(1 + QualityOf(pet).RoleAttrCoefficient).Concat(pet.Looks.SelectMany(static look => StarOf(look.Key, look.Value).RoleAttr));

    private static void AddPet(Player player, PetBaseConfig config)
    {
        player.Role.Get<Kennel>().Pets[config.PetID] = new() { Id = config.PetID, Quality = config.InitActiveQualityLevel };
        // The empty change is there for the two pushes that ChangePet makes afterwards.
        ChangePet(player, config.PetID, static _ => { });
    }

    /// <summary>Changes a pet and sends the new state. Refuses the request when the hero doesn't have it.</summary>
    private static void ChangePet(Player player, uint petId, Action<TamedPet> change)
    {
        // The pushes come after the change because they are computed from the new state. If the
        // change throws, nothing is pushed.
        change(player.Role.Get<Kennel>().Pets.GetValueOrDefault(petId) ?? throw new Refusal(RefusalReason.NotOwned));
        player.PushStrength();
        player.Push<CSNotifyPetData>(push => FillPetData(player.Role, push));
    }

    private static void Reset(Player player, TamedPet pet, CSBootyAwardList returned)
    {
        // A pet of level 1 has eaten nothing that could be returned.
        Refusal.Unless(pet.Level > 1, RefusalReason.DoneAlready);
        player.PayStep(0, 0, Setting(c_resetCurrency), Setting(c_resetPrice));
        // Collects the food for levels 2 up to the current one, as each row holds the price of
        // reaching its level. Grouping by item makes the rounding happen once per item instead of
        // once per level.
        var eaten = Tables<PetUpgradeConfig>.Rows
            .Where(row => row.PetID == pet.Id && row.Level > 1 && row.Level <= pet.Level)
            .GroupBy(static row => row.CostItemID, static row => row.CostItemCnt);
        player.Reward(returned, [.. eaten.Select(static meals => Prize.Goods(meals.Key, GetReturned(meals)))]);
        // Has to stay after the reward: the query above runs only when it is enumerated and reads
        // the level then, so an earlier reset would return no food. Quality and appearances are
        // kept.
        pet.Level = 1;

        // Rounds up: levels that cost 10, 20 and 21 of an item give back 41, from 51 * 0.8 = 40.8.
        static uint GetReturned(IEnumerable<uint> counts) => (uint)Math.Ceiling(counts.Sum(static count => count) * c_returnedShare);
        static uint Setting(uint id) => (uint)Tables<PetFuncConfig>.Get(row => row.FuncID == id).Param;
    }

    /// <summary>Puts a pet into a slot. If it was in the other one, the two pets are swapped.</summary>
    private static void Deploy(Player player, CSPetBattleReq req, CSPetBattleRes res)
    {
        var kennel = player.Role.Get<Kennel>();
        // Pet 0 is allowed because it empties the slot. The slot is checked here before it is used
        // as an index below.
        Refusal.Unless(req.Slot < kennel.Slots.Length && (req.PetID == 0 || kennel.Pets.ContainsKey(req.PetID)), RefusalReason.NotOwned);
        player.MustHaveOpened(s_slotGates[req.Slot]);
        // With two slots, 1 - Slot is the other one. If they hold 7 and 9, putting 9 into slot 0
        // first moves 7 to slot 1, which leaves 9 and 7; without this step 9 would be in both.
        if (req.PetID != 0 && kennel.Slots[1 - req.Slot] == req.PetID)
            kennel.Slots[1 - req.Slot] = kennel.Slots[req.Slot];

        kennel.Slots[req.Slot] = req.PetID;
        // Returns both slots, since a swap changes the other one, too.
        res.BattleList[0] = kennel.Slots[0];
        res.BattleList[1] = kennel.Slots[1];
    }

    internal sealed class Kennel
    {
        /// <summary>
        /// Keyed by pet id, so a hero has at most one of each pet.
        /// </summary>
        public Dictionary<uint, TamedPet> Pets = [];
        /// <summary>Ids of the deployed pets; 0 for an empty slot.</summary>
        public uint[] Slots = new uint[2];
        /// <summary>Item id and number of the latest catch; empty before the first.</summary>
        public int[] LastCatch = [];
    }

    internal sealed class TamedPet
    {
        /// <summary>
        /// Level starts at 1, to which a reset also returns it. Quality has no such start value, so
        /// whoever creates a pet must set it from its base row.
        /// </summary>
        public uint Id, Quality, Level = 1;

        /// <summary>Id of the appearance that the pet shows; 0 for its own.</summary>
        public uint Worn;

        /// <summary>Stars of the unlocked appearances, by id.</summary>
        public Dictionary<uint, int> Looks = [];
    }
}
