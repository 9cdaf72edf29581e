/*
 * Runs battles up the floors of four towers, with a daily allowance of rewards and with passes
 * that pay for the sum of all floors. ChooseSkills stores a floor and skills in TowerRecords;
 * Admit then checks that floor, FillEntry sends the choice with the battle, and Finish records a
 * victory and draws a reward if one is left. A sweep draws again for the highest passed floor
 * without a battle. Overall progress lives in TowerRecords and the day's counts in TowerDay, both
 * changed in place. Changes of progress, draws or claims are followed by Push, which sends the
 * whole state.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero's progress in the four towers, and his choices for the next battle.</summary>
public sealed class TowerRecords
{
    /// <summary>Floors passed, by tower.</summary>
    public Dictionary<int, int> Floors = [];

    /// <summary>Thresholds whose free reward, and whose bought reward, was taken.</summary>
    public List<int> FreeTaken = [], ExtraTaken = [];

    /// <summary>The floor of the next battle.</summary>
    public uint ChosenFloor;
    /// <summary>
    /// Ids only; FillEntry looks the skills up again for their levels. ChooseSkills replaces the
    /// whole list once the numbers of active and passive skills are checked.
    /// </summary>
    public List<uint> ChosenSkills = [];
}

/// <summary>Rewards that a hero has drawn in the towers today, and those that he has bought in addition.</summary>
public sealed class TowerDay
{
    /// <summary>
    /// Both only rise within the day. DrawsLeft adds Bought to the free allowance and subtracts
    /// Drawn.
    /// </summary>
    public int Drawn, Bought;
    /// <summary>Floors climbed today, by tower.</summary>
    public Dictionary<int, int> Climbed = [];
}

/// <summary>Four towers (Trial/FourTowers). Floor after floor, a few rewards a day, and passes for all floors together.</summary>
public sealed class ElementTowerRules : BattleMode
{
    /// <summary>Number of towers, and price of a pass in notes.</summary>
    private const int c_towers = 4, c_passPrice = 30;

    /// <summary>Worth of a pass's additional rewards in percent of its price, by the market's prices.</summary>
    private const int c_passWorth = 385;

    public ElementTowerRules()
    {
        On<CSElementTowerSelectSKillReq, CSElementTowerSelectSKillRes>(ChooseSkills);
        On<CSElementTowerDrawBootyReq, CSElementTowerDrawBootyRes>(Claim);
        On<CSBuyElementTowerBootyCntReq, CSBuyElementTowerBootyCntRes>(static (player, req, _) =>
        {
            var today = player.Role.GetToday<TowerDay>();
            // A negative count would lower Bought, so it must be positive. With a limit of 5 and 3
            // bought, up to 2 more are allowed; subtracting on the right avoids a sum that could
            // overflow.
            Refusal.Unless(req.BuyCnt > 0 && req.BuyCnt <= Param(ElementTowerFuncID.BuyFreeBootyCnt) - today.Bought, RefusalReason.TooMany);
            player.Pay((CurrencyType)Param(ElementTowerFuncID.BuyCurrencyType), (uint)(req.BuyCnt * Param(ElementTowerFuncID.BuyCurrencyCnt)));
            // Counted only once Pay has returned, so a payment that throws adds no draws.
            today.Bought += req.BuyCnt;
            Push(player);
        });
        On<CSElementTowerSaoDangReq, CSElementTowerSaoDangRes>(static (player, req, res) =>
        {
            var floor = Floor(req.FloorID);
            CheckOpen(player, floor);
            // ID is the floor's number within its tower. Lower floors can't be swept, and a sweep
            // leaves Floors and Climbed unchanged.
            Refusal.Unless(floor.ID == Passed(player.Role, floor.ElementType), RefusalReason.LevelClosed);
            // Draw doesn't check the allowance itself, so this has to come first.
            Refusal.Unless(DrawsLeft(player.Role) > 0, RefusalReason.TooMany);
            res.BootyList.AddPrizes(Draw(player, floor));
            Push(player);
        });
    }

    /// <summary>A leaderboard for each tower. The best bot has passed 29 floors of the first tower, and one less of each further one.</summary>
    public override IEnumerable<Board> Boards => Enumerable.Range(1, c_towers)
        .Select(static tower => Board.Of(CSRankIDCommonList.RANKID_PLAYER_ELEMENT_TOWER_DRAGON_RANK + tower - 1, role => Passed(role, tower), 30 - tower));

    /// <summary>
    /// GroupBy keeps the order in which the passes first appear in the table. Wares and OnRoleLogin
    /// both number the passes by it, so that a pass has the same name in both.
    /// </summary>
    private static IEnumerable<IGrouping<uint, ElementTowerZLBootyConfig>> Passes =>
        Tables<ElementTowerZLBootyConfig>.Rows.GroupBy(static row => row.ZhanLingID);

    /// <summary>
    /// The pass id serves as the ware's id, and HasPass looks up the purchase under the same key.
    /// </summary>
    public override IEnumerable<Ware> Wares(Role role) =>
        Passes.Select(static (pass, index) => new Ware(pass.Key, ChargeGoods.ElementTowerPass, NameOf(index), c_passPrice) { Limit = 1, Paid = Push });

    public override bool HasLevel(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.ElementTowerLevelType;

    public override void OnRoleLogin(Player player)
    {
        Push(player);
        player.Push<CSNotifyElementTowerBaseCfg>(push =>
        {
            foreach (var (index, pass) in Passes.Index())
            {
                push.CfgList.Add(new()
                {
                    ZhanLingID = pass.Key,
                    GoodID = pass.Key,
                    SortID = index + 1,
                    Rebate = c_passWorth,
                    ZhanLingName = player.Localize(NameOf(index)),
                    ZhanLingDesc = player.Localize("四塔层数合计，层层有赏。|The floors of all four towers count together."),
                });
            }
        });
    }

    public override void Admit(Player player, LevelBaseConfig level)
    {
        // All floors of a tower share one level, so the level alone can't tell which floor is
        // meant. It comes from the choice that ChooseSkills has stored.
        var floor = Floor(player.Role.Get<TowerRecords>().ChosenFloor);
        CheckOpen(player, floor);
        // The level must belong to the chosen tower, and the floor must be the next one: with 7
        // passed, only floor 8 can be fought.
        Refusal.Unless(level.LevelID == LevelOf(floor) && floor.ID == Passed(player.Role, floor.ElementType) + 1, RefusalReason.LevelClosed);
        // Finish raises this count only for a victory, so lost battles don't use up the day's
        // limit.
        var climbed = player.Role.GetToday<TowerDay>().Climbed.GetValueOrDefault(floor.ElementType);
        Refusal.Unless(climbed < Param(ElementTowerFuncID.MaxUpFloors), RefusalReason.TooMany);
    }

    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        var records = player.Role.Get<TowerRecords>();
        var data = push.ElementTowerData;
        push.HasElementTowerData = 1;
        data.LevelID = (uint)push.LevelID;
        // Finish reads the floor from the battle's start data, not from the records, so it has to
        // be sent along here.
        data.FloorID = records.ChosenFloor;
        foreach (var skill in records.ChosenSkills.Select(Skill))
            data.SkillList.Add(new() { SkillID = skill.SkillID, SkillLevel = skill.SkillLevel });
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        // Meanwhile he may have chosen the next floor, or completed this one.
        var floor = Floor(req.ClientData.StartParam.ElementTowerData.FloorID);
        // A floor that is already passed brings neither a climb nor a draw, so a victory reported
        // twice counts once.
        if (req.IsWin == 0 || floor.ID <= Passed(player.Role, floor.ElementType))
            return static _ => { };

        var records = player.Role.Get<TowerRecords>();
        var climbed = player.Role.GetToday<TowerDay>().Climbed;
        records.Floors[floor.ElementType] = floor.ID;
        climbed[floor.ElementType] = climbed.GetValueOrDefault(floor.ElementType) + 1;
        // Without draws left the floor still counts as passed; only the reward is missing.
        var prizes = DrawsLeft(player.Role) > 0 ? Draw(player, floor) : [];
        Push(player);
        // Draw has already given the prizes. The callback only lists them in the response.
        return res => res.BootyList.AddPrizes(prizes);
    }

    private static void ChooseSkills(Player player, CSElementTowerSelectSKillReq req, CSElementTowerSelectSKillRes res)
    {
        // Repeated skills are dropped before the count, so they take up one place.
        var skills = req.SkillList.Select(static entry => Skill(entry.SkillID)).Distinct().ToList();
        var active = skills.Count(static skill => skill.SkillType == (int)ElementTowerSkillType.ELEMENT_TOWER_ACTIVE_SKILL);
        // Whatever isn't active counts as passive.
        var passive = skills.Count - active;
        var isAllowed = active <= Param(ElementTowerFuncID.ActiveSkillCnt) && passive <= Param(ElementTowerFuncID.PassiveSkillCnt);
        Refusal.Unless(isAllowed, RefusalReason.TooMany);

        // This lookup and the check above come before the battle is given up, so a refusal leaves
        // both the battle and the stored choice alone. Whether the floor is the next one and its
        // tower open is left to Admit.
        res.LevelID = LevelOf(Floor(req.FloorID));
        res.FloorID = req.FloorID;

        // A running battle is given up, because its floor can't be changed.
        player.GiveUpBattle();
        var records = player.Role.Get<TowerRecords>();
        records.ChosenFloor = req.FloorID;
        records.ChosenSkills = skills.ConvertAll(static skill => skill.SkillID);
    }

    private static void Claim(Player player, CSElementTowerDrawBootyReq req, CSElementTowerDrawBootyRes res)
    {
        var records = player.Role.Get<TowerRecords>();
        List<Prize> prizes = [];
        // The thresholds are compared with the floors of all towers together: 10, 8 and 5 floors
        // in three towers make 23 and reach each threshold up to 23.
        foreach (var row in Tables<ElementTowerZLBootyConfig>.Rows.Where(row => row.ZhanLingID == req.ZhanLingID && row.Floors <= records.Floors.Values.Sum()))
        {
            // The free reward needs only the floors, the extra one below also the pass. A pass
            // bought late still pays for thresholds reached before, because the two tracks are
            // noted separately.
            Take(row, ElementTowerAwardType.ELEMENT_TOWER_FREE_BOOTY, records.FreeTaken, row.FreeBootyID);
            if (HasPass(player.Role, row.ZhanLingID))
                Take(row, ElementTowerAwardType.ELEMENT_TOWER_EXTRA_BOOTY, records.ExtraTaken, row.ExtraBootyID);
        }

        // No prizes means that nothing asked for is due: too few floors, no pass, or taken
        // already.
        Refusal.Unless(prizes.Count > 0, RefusalReason.NotYet);
        player.Reward(res.BootyAwardList, [.. prizes]);
        Push(player);

        void Take(ElementTowerZLBootyConfig row, ElementTowerAwardType track, List<int> taken, uint booty)
        {
            // With IsDrawAllBooty set, each reward not yet taken passes. Otherwise only the one
            // passes whose level and track were both asked for.
            if (taken.Contains(row.Floors) || (req.IsDrawAllBooty == 0 && (req.Level != row.ZhanLingLevel || req.AwardType != (int)track)))
                return;

            // Only the threshold is noted, not the pass. Thresholds must therefore differ between
            // passes, or a claim in one would mark the other's row as well.
            taken.Add(row.Floors);
            prizes.AddRange(Prize.Booty(booty));
        }
    }

    /// <summary>
    /// Uses up one of the day's draws and gives the floor's reward. Callers must have checked
    /// DrawsLeft, and list the returned prizes in their own response.
    /// </summary>
    private static Prize[] Draw(Player player, ElementTowerLevelConfig floor)
    {
        player.Role.GetToday<TowerDay>().Drawn++;
        var prizes = Prize.Booty(floor.PassLevelBootyID);
        player.Give(prizes);
        return prizes;
    }

    private static string NameOf(int pass) => $"登塔令·{pass + 1}|Climber's pass {pass + 1}";

    private static bool HasPass(Role role, uint pass) => role.Get<WaresBought>()[pass] > 0;

    /// <summary>The highest floor of a tower that the hero has passed, counted from 1; 0 for none.</summary>
    private static int Passed(Role role, int tower) => role.Get<TowerRecords>().Floors.GetValueOrDefault(tower);

    /// <summary>
    /// With 3 free draws, 2 bought and 4 drawn, 1 is left.
    /// </summary>
    private static int DrawsLeft(Role role) => Param(ElementTowerFuncID.FreeBootyCnt) + role.GetToday<TowerDay>().Bought - role.GetToday<TowerDay>().Drawn;

    /// <summary>Opening times of a tower. Each is closed for one day of the season: the first on the second day, and so on.</summary>
    private static (uint Open, uint End) TimeOf(Role role, int tower)
    {
        var season = Season.Of(role);
        // Tower 1 rests on day 2, tower 4 on day 5.
        var rest = tower + 1;
        // Before the day of rest, the tower is open from the season's start until that day. From
        // then on the window runs from the day after it to the same day one season later. For
        // tower 2, which rests on day 3, the window on day 3 itself begins only with day 4, so
        // CheckOpen refuses.
        return season.Day < rest ? (season.Begin, season.StartOf(rest)) : (season.StartOf(rest + 1), season.StartOf(rest + Season.Days));
    }

    /// <summary>
    /// The end is excluded, because the day of rest begins at that moment. Admit and the sweep call
    /// this but Finish doesn't, so a battle begun in time counts even if the tower closes
    /// meanwhile.
    /// </summary>
    private static void CheckOpen(Player player, ElementTowerLevelConfig floor)
    {
        var (open, end) = TimeOf(player.Role, floor.ElementType);
        Refusal.Unless(open <= GameServer.Now && GameServer.Now < end, RefusalReason.EventOver);
    }

    /// <summary>
    /// The towers' levels are parameters with consecutive ids, starting at DragonLevelID for tower
    /// 1; tower 3 uses DragonLevelID + 2.
    /// </summary>
    private static uint LevelOf(ElementTowerLevelConfig floor) => (uint)Param(ElementTowerFuncID.DragonLevelID + floor.ElementType - 1);

    /// <summary>
    /// Finds a floor by FloorID, which requests and the stored choice use. Progress uses ID
    /// instead, which starts again in each tower.
    /// </summary>
    private static ElementTowerLevelConfig Floor(uint id) => Tables<ElementTowerLevelConfig>.Get(row => row.FloorID == id);

    private static ElementTowerSkillConfig Skill(uint id) => Tables<ElementTowerSkillConfig>.Get(row => row.SkillID == id);

    private static int Param(ElementTowerFuncID id) => (int)Tables<ElementTowerParamConfig>.Get(row => row.FuncID == (uint)id).FuncParam;

    private static void Push(Player player) => player.Push<CSNotifyElementTowerActData>(push =>
    {
        var role = player.Role;
        var records = player.Role.Get<TowerRecords>();
        var today = player.Role.GetToday<TowerDay>();
        push.TodayCanDrawBootyCnt = DrawsLeft(role);
        push.TodayBuyBootyCnt = today.Bought;
        // Towers that the hero has never entered are sent too, with zero counts.
        for (var tower = 1; tower <= c_towers; tower++)
        {
            var entry = push.ElementTowerList.AddNew();
            entry.ElementType = tower;
            entry.TodayUpFloors = today.Climbed.GetValueOrDefault(tower);
            (entry.ActOpenTime, entry.ActEndTime) = TimeOf(role, tower);
            // Turns the tower and the number of its highest passed floor back into a FloorID.
            // Floors count from 1, so with none passed no row matches and 0 is sent.
            var passed = Tables<ElementTowerLevelConfig>.Rows.Find(row => row.ElementType == tower && row.ID == Passed(role, tower));
            entry.MaxFloorID = passed?.FloorID ?? 0;
        }

        foreach (var pass in Passes)
        {
            var entry = push.ZhanLingList.AddNew();
            entry.ZhanLingID = pass.Key;
            // The client only asks whether there is a time.
            entry.BuyZhanlingTime = HasPass(role, pass.Key) ? role.Base.CreateTime : 0;
            foreach (var row in pass)
            {
                // The records hold thresholds, so the row is looked up by Floors, while the client
                // gets its level.
                var (free, extra) = (Convert.ToByte(records.FreeTaken.Contains(row.Floors)), Convert.ToByte(records.ExtraTaken.Contains(row.Floors)));
                entry.AwardList.Add(new() { Level = row.ZhanLingLevel, IsGetFreeAward = free, IsGetExtraAward = extra });
            }
        }
    });
}
