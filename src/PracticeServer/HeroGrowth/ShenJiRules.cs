/*
 * Keeps a hero's machines, their refits and the bonds between refits in the role's MachineShop,
 * and handles the requests that change them. Each handler passes its change to ChangeMachines,
 * which checks that the function is open, runs the change, then pushes the strength and the whole
 * machine state. Login and level-ups go through Unlock, which adds the machines that the hero's
 * level allows. The shop holds only ids, levels and stars; prices, requirements and attributes are
 * looked up in the config tables by those numbers whenever they are needed.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Machines (HeroGrowth/Machines). They come with the hero's level. He raises them, builds refits from plans, and takes them into battle.</summary>
public sealed class ShenJiRules : Feature
{
    public ShenJiRules()
    {
        On<CSShenJiUpLvReq, CSShenJiUpLvRes>(static (player, req, _) => ChangeMachines(player, shop =>
        {
            var machine = shop.Machine(req.ShenJiID);
            // Read before the level changes, since the lookup goes by the machine's level. Going
            // from 3 to 4 costs what row 3 says, while the hero level needed comes from row 4.
            var row = LevelRow(machine);
            var next = Tables<ShenJiUpLvConfig>.GetNext(next => next.ShenJiID == machine.ShenJiID && next.Level == machine.Level + 1);
            Refusal.Unless(player.Role.Base.Level >= next.NeedRoleLevel, RefusalReason.NotYet);
            machine.Level = next.Level;
            player.PayStep(row.CostItemID, row.CostItemCnt, row.CostCurrencyType, row.CostCurrencyCnt);
        }));
        On<CSShenJiUpStarReq, CSShenJiUpStarRes>(static (player, req, _) => ChangeMachines(player, shop =>
        {
            var machine = shop.Machine(req.ShenJiID);
            var row = StarRow(machine);
            var next = Tables<ShenJiUpStarConfig>.GetNext(next => next.ShenJiID == machine.ShenJiID && next.Star == machine.StarLevel + 1);
            // Unlike a level step, a star step has its requirement in the row of the current star,
            // next to the price. The next row only supplies the new star.
            Refusal.Unless(machine.Level >= row.NeedShenJiLevel, RefusalReason.NotYet);
            machine.StarLevel = next.Star;
            player.PayStep(row.CostItemID, row.CostItemCnt, row.CostCurrencyType, row.CostCurrencyCnt);
        }));
        On<CSShenJiActiveRefitReq, CSShenJiActiveRefitRes>(static (player, req, _) => ChangeMachines(player, shop =>
        {
            var row = Tables<ShenJiRefitConfig>.Get(row => row.RefitID == req.RefitID);
            // TryAdd is test and change in one: it returns false and leaves the star alone when
            // the refit is already there. A new refit starts at star 1.
            Refusal.Unless(shop.Refits.TryAdd(req.RefitID, 1), RefusalReason.DoneAlready);
            player.PayStep(row.ActiveItemID, row.ActiveItemCnt);
        }));
        On<CSShenJiWearRefitReq, CSShenJiWearRefitRes>(static (player, req, _) => ChangeMachines(player, shop =>
        {
            Refusal.Unless(shop.Refits.ContainsKey(req.RefitID), RefusalReason.NotOwned);
            // A refit sits on one machine at a time, so it first comes off whichever has it.
            // RefitID 0 means that a machine has none. Only the entries change here, not the list,
            // so the loop may go on.
            foreach (var wearer in shop.Machines.Where(machine => machine.RefitID == req.RefitID))
                wearer.RefitID = 0;

            // Replaces the refit that the machine had, which stays in Refits and can be fitted
            // again.
            shop.Machine(req.ShenJiID).RefitID = req.RefitID;
        }));
        On<CSShenJiUnwearRefitReq, CSShenJiUnwearRefitRes>(static (player, req, _) => ChangeMachines(player, shop => shop.Machine(req.ShenJiID).RefitID = 0));
        On<CSShenJiRefitUpStarReq, CSShenJiRefitUpStarRes>(static (player, req, _) => ChangeMachines(player, shop =>
        {
            Refusal.Unless(shop.Refits.TryGetValue(req.RefitID, out var star), RefusalReason.NotOwned);
            var row = RefitStarRow(req.RefitID, star);
            var next = Tables<ShenJiRefitUpStarConfig>.GetNext(next => next.RefitID == req.RefitID && next.RefitStar == star + 1);
            shop.Refits[req.RefitID] = (byte)next.RefitStar;
            // Zip pairs ids and counts by position: ids 7 and 8 with counts 2 and 5 give (7, 2)
            // and (8, 5).
            player.PayEither([.. row.CostItemID.Zip(row.CostItemCnt)]);
        }));
        On<CSShenJiFetterUpLvReq, CSShenJiFetterUpLvRes>(static (player, req, _) => ChangeMachines(player, shop =>
        {
            // A bond that was never raised has no entry and counts as level 0, so its first
            // request looks for the row of level 1.
            var level = shop.Fetters.GetValueOrDefault(req.FetterID);
            var next = Tables<ShenJiFetterConfig>.GetNext(row => row.FetterID == req.FetterID && row.Level == level + 1);
            // The needs are those of the level to be reached. A refit that the hero lacks counts
            // as star 0: if star 2 of one and star 1 of another are needed, having only the first
            // at star 2 gives NotYet. Bonds cost nothing but these stars.
            Refusal.Unless(next.NeedUpLvInfo.All(need => shop.Refits.GetValueOrDefault(need.RefitID) >= need.RefitStar), RefusalReason.NotYet);
            shop.Fetters[req.FetterID] = (byte)next.Level;
        }));
    }

    public static void FillShowData(Role role, CSShenJiShowData shown)
    {
        foreach (var id in role.Get<MachineShop>().Refits.Keys)
            shown.ShenJiRefitList.Add(new() { RefitID = id });
    }

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.Get<MachineShop>().Attributes();

    public override void FillBattleData(Role role, CSActorBattleData fighter)
    {
        var shop = role.Get<MachineShop>();
        var data = fighter.PlayerData.BaseData.ShenJiData;
        foreach (var machine in shop.Machines)
        {
            // The star belongs to the refit, not to the machine, so it is looked up in Refits. A
            // machine with RefitID 0 gets star 0, as long as no refit has that id.
            data.ShenJiList.Add(new()
            {
                ShenJiID = machine.ShenJiID,
                Level = machine.Level,
                StarLevel = machine.StarLevel,
                RefitID = machine.RefitID,
                RefitStarLevel = shop.Refits.GetValueOrDefault(machine.RefitID),
            });
        }
    }

    public override void OnRoleLogin(Player player)
    {
        // The result doesn't matter here, because the state is sent at login in either case.
        Unlock(player.Role);
        Push(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        // Unlock changes the role, so it must come second: it runs only for level-ups. The amount
        // isn't needed, as Unlock compares with the level that the hero has now, even after
        // several levels at once.
        if (deed == Deed.LevelUp && Unlock(player.Role))
            Push(player);
    }

    /// <summary>Adds the machines of the hero's level. Returns whether there were new ones.</summary>
    private static bool Unlock(Role role)
    {
        var machines = role.Get<MachineShop>().Machines;
        // Machines that the hero has are left out, so repeated calls add nothing twice. With
        // unlock levels 10 and 20, a hero of level 20 who has the first gets just the second.
        // FindAll finishes its list before the machines are extended below.
        var due = Tables<ShenJiBaseConfig>.Rows.FindAll(row =>
            row.UnLockLv <= role.Base.Level && !machines.Exists(machine => machine.ShenJiID == row.ShenJiID));
        // Level and star start at 1, not 0, and the tables need rows for both, since Attributes
        // looks them up for each machine.
        machines.AddRange(due.Select(static row => new CsShenJiEntry { ShenJiID = row.ShenJiID, Level = 1, StarLevel = 1 }));
        return due.Count > 0;
    }

    private static ShenJiUpLvConfig LevelRow(CsShenJiEntry machine) =>
        Tables<ShenJiUpLvConfig>.Get(row => row.ShenJiID == machine.ShenJiID && row.Level == machine.Level);

    private static ShenJiUpStarConfig StarRow(CsShenJiEntry machine) =>
        Tables<ShenJiUpStarConfig>.Get(row => row.ShenJiID == machine.ShenJiID && row.Star == machine.StarLevel);

    private static ShenJiRefitUpStarConfig RefitStarRow(uint refit, byte star) =>
        Tables<ShenJiRefitUpStarConfig>.Get(row => row.RefitID == refit && row.RefitStar == star);

    private static ShenJiFetterConfig FetterRow(uint fetter, byte level) => Tables<ShenJiFetterConfig>.Get(row => row.FetterID == fetter && row.Level == level);

    /// <summary>Changes the machines and sends the new state. Refuses the request until they are open.</summary>
    private static void ChangeMachines(Player player, Action<MachineShop> change)
    {
        // Comes before the change, so nothing is touched while the function is closed. If the
        // change throws a refusal, neither of the pushes below happens; otherwise both see the new
        // state.
        player.MustHaveOpened(FuncType.FUNC_TYPE_SHEN_JI);
        change(player.Role.Get<MachineShop>());
        player.PushStrength();
        Push(player);
    }

    private static void Push(Player player) => player.Push<CSNotifyShenJiData>(push =>
    {
        var shop = player.Role.Get<MachineShop>();
        // The value of the machines, refits and bonds alone, not of the whole hero.
        push.FightVal = Strength.FightValue(shop.Attributes());
        foreach (var machine in shop.Machines)
        {
            push.ShenJiList.Add(new()
            {
                ShenJiID = machine.ShenJiID,
                Level = machine.Level,
                StarLevel = machine.StarLevel,
                RefitID = machine.RefitID,
            });
        }

        // IsWear is a count of wearers used as a flag. It stays 0 or 1 because fitting a refit
        // takes it off other machines first.
        foreach (var (id, star) in shop.Refits)
            push.RefitList.Add(new() { RefitID = id, StarLevel = star, IsWear = (byte)shop.Machines.Count(machine => machine.RefitID == id) });

        foreach (var (id, level) in shop.Fetters)
            push.FetterList.Add(new() { FetterID = id, Level = level });
    });

    /// <summary>The machines that the hero owns, their refits, and the bonds between these. Saves hold it by this name.</summary>
    internal sealed class MachineShop
    {
        public List<CsShenJiEntry> Machines = [];

        /// <summary>Stars of the refits, and levels of the bonds between them, by id.</summary>
        public Dictionary<uint, byte> Refits = [], Fetters = [];

        /// <summary>
        /// Turns an unknown id into a refusal, so the handlers can use the result without a null
        /// check.
        /// </summary>
        public CsShenJiEntry Machine(uint id) => Machines.Find(machine => machine.ShenJiID == id) ?? throw new Refusal(RefusalReason.NotOwned);

        /// <summary>
        /// Refits count as soon as they are built, whether fitted or not, so fitting one doesn't
        /// change this sum. The rows are looked up while the result is enumerated; enumerate it
        /// before changing the shop's collections.
        /// </summary>
        public IEnumerable<ResAttrImpactData> Attributes() => Machines.SelectMany(static machine => LevelRow(machine).ShenJiAttr.Concat(StarRow(machine).Attr))
            .Concat(Refits.SelectMany(static refit => RefitStarRow(refit.Key, refit.Value).RefitAttr))
            .Concat(Fetters.SelectMany(static fetter => FetterRow(fetter.Key, fetter.Value).FetterAttr));
    }
}
