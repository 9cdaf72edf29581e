/*
 * Runs the royal battle on top of the shared weekly ladder: the constructor binds client requests
 * to the ladder's methods, and the overrides supply this mode's tables, season hours and weapon
 * bonus. A fight against a hero can have two stages. Choosing a rival stores him in the player's
 * record, Admit spends a try, FillEntry sends the rival's units, and Finish either opens the duel
 * with the lord or settles the fight on the ladder. The duel goes through Admit and Finish again,
 * and Rival, LordWaits and UnitsFelled in the record carry the state between the stages.
 */
using net;
using ResDef;
using FP = BattleCore.FP;

namespace PracticeServer;

/// <summary>
/// Royal battle (Lineup/RoyalBattle). The messages and tables of this lineup mode. Once a rival's units are beaten, the hero must fight the rival
/// himself.
/// </summary>
public sealed class RoyalBattleRules : LineupRules
{
    /// <summary>Share of his attack with which a lord strikes. It gives a weaker hero about a minute to learn how he fights.</summary>
    private const float c_lordAttack = 0.27f;

    public RoyalBattleRules()
        : base(
            FuncType.FUNC_TYPE_ROYAL_BATTLE,
            CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_ROYAL_BATTLE,
            CurrencyType.CURRENCY_ROYAL_SCORE,
            "皇城争霸|Royal battle")
    {
        // The response stays unfilled; the new lineup reaches the client through the Push at the
        // end of SetDefence.
        On<CSRoyalSetBattleSlotReq, CSRoyalSetBattleSlotRes>((player, req, _) => SetDefence(player, req.BattleList));
        On<CSRoyalQuickBattleReq, CSRoyalQuickBattleRes>((player, req, res) => WinQuickly(player, req.ullRoleID, res.BootyList));
        On<CSRoyalSaoDangReq, CSRoyalSaoDangRes>((player, req, res) => Sweep(player, req.ullRoleID, res.BootyList));
        On<CSRoyalDrawHangBootyReq, CSRoyalDrawHangBootyRes>((player, _, res) => DrawIncome(player, res.BootyList));
        On<CSRoyalBuyChallengeCntReq, CSRoyalBuyChallengeCntRes>((player, req, res) => res.TodayCanChallengeCnt = BuyChallenges(player, req.BuyCnt));
        On<CSRoyalBattleRecordReq, CSRoyalBattleRecordRes>((player, _, res) => FillFights(player, res.BattleRecordList));
        On<CSRoyalQueryDefenseListReq, CSRoyalQueryDefenseListRes>((player, req, res) => FillDefence(player, req.ullRoleID, res.BattleList));
        On<CSRoyalUnlockUnitReq, CSRoyalUnlockUnitRes>((player, req, res) => UnlockUnit(player, res.UnitID = req.UnitID));
        On<CSRoyalUnlockSlotReq, CSRoyalUnlockSlotRes>((player, req, res) => UnlockSlot(player, res.SlotID = req.SlotID));
        On<CSRoyalSetBattleRivalReq, CSRoyalSetBattleRivalRes>((player, req, res) =>
        {
            res.LevelID = (uint)Param(RoyalBattleFuncID.RoyalLevelID);
            ChooseRival(player, req.ullRoleID, res.ShowData);
        });
        On<CSRoyalGetMatchListReq, CSRoyalGetMatchListRes>((player, _, res) =>
        {
            // The client sends this request when a season has ended.
            OnHeartbeat(player);
            // Lazy and partly random, so a second enumeration could give other opponents. The loop
            // below walks it just once.
            var opponents = Opponents(player);
            var rank = RankOf(player) is > 0 and var held ? held : Param(RoyalBattleFuncID.InitRankCnt) + 1;
            // The hero himself goes last. Opponents leaves him out, so he isn't listed twice, and
            // MaySweep gives 0 for him because his rank isn't above itself.
            foreach (var other in opponents.Append(new(player.Role, rank)))
            {
                var entry = res.MatchList.AddNew();
                entry.Rank = other.Rank;
                entry.IsRobot = other.IsRobot;
                entry.IsSaoDang = MaySweep(player, other);
                entry.MapStarFightVal = StarBonusOf(other.Hero);
                other.FillProfile(entry.ShowData);
            }
        });
        On<CSRoyalLastTopThreeReq, CSRoyalLastTopThreeRes>((player, _, res) =>
        {
            foreach (var best in LastWeeksBest(player))
            {
                var entry = res.LastTopList.AddNew();
                entry.Rank = best.Rank;
                best.FillProfile(entry.ShowData);
            }
        });
    }

    /// <summary>
    /// Row order matters: DefenceOf takes as many slots from the start as there are default ones,
    /// so the default slots must come first in the table.
    /// </summary>
    protected override IEnumerable<Slot> Slots => Tables<RoyalBattleDefenceSlotConfig>.Rows.Select(static row =>
        new Slot(row.SlotID, row.SlotType, row.UnlockType, row.UnlockParam, row.CurrencyType, row.CurrencyCnt));

    /// <summary>
    /// False during the pause at the start of a week, because SeasonTime then ends at the week's
    /// begin, which has already passed.
    /// </summary>
    protected override bool IsRunning => SeasonTime.End > GameServer.Now;

    /// <summary>Start and end of the season: the week without its first hours, in which the last season is still shown.</summary>
    private static (uint Open, uint End) SeasonTime
    {
        get
        {
            var week = Season.OfAll;
            var pause = (uint)Param(RoyalBattleFuncID.ActNotOpenTimeInWeek);
            // With a pause of 7200 seconds, 3600 seconds into the week still yields the last
            // season, and second 7200 is the first of the new one. The added 1 keeps the season
            // running through the second week.End, since IsRunning compares strictly.
            return GameServer.Now < week.Begin + pause ? (week.StartOf(1 - Season.Days) + pause, week.Begin) : (week.Begin + pause, week.End + 1);
        }
    }

    /// <summary>This week's star, which strengthens the heroes with one type of weapon.</summary>
    private static RoyalSeasonBlessConfig Blessing
    {
        get
        {
            var blessings = Tables<RoyalSeasonBlessConfig>.Rows;
            // The week's start becomes a day number, then a week number, whose remainder picks the
            // row: with 4 rows, week 2801 takes index 1. Adding or reordering rows changes the
            // current star. It follows the calendar week, so the new star already counts during
            // the pause.
            return blessings[(int)(ThisWeek / ServerClock.DaySeconds / Season.Days % blessings.Count)];
        }
    }

    /// <summary>Whether it is the duel with a lord, in which both heroes fight by themselves.</summary>
    public static bool IsLords(LevelBaseConfig level) => level.LevelID == Param(RoyalBattleFuncID.ChatelainLevelID);

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSRoyalRobotMaxRoleIdNotify>(static push => push.RobotMaxRoleID = Contender.RobotId);
        base.OnRoleLogin(player);
    }

    public override void OnHeartbeat(Player player)
    {
        // Push stores the start time it sends in ToldSeason, so a change of season causes one push
        // and later heartbeats stay quiet.
        if (player.Role.Get<RoyalBattleRecord>().ToldSeason != SeasonTime.Open)
            Push(player);
    }

    public override bool HasLevel(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.RoyalBattleLevelType;

    public override void Admit(Player player, LevelBaseConfig level)
    {
        if (!IsLords(level))
        {
            base.Admit(player, level);
            return;
        }

        var record = RecordOf(player.Role);
        Refusal.Unless(record.LordWaits, RefusalReason.LevelClosed);
        // Cleared on entry, so each victory over the units opens the duel once.
        record.LordWaits = false;
        record.UsedToday++;
        Push(player);
    }

    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        var data = push.RoyalBattleData;
        // Null for the robot. UnitBonuses then compares the weakest bot with itself and gives 0
        // for both, and DefenceOf returns the default units.
        var rival = player.Server.FindRole(data.RivalRoleID = RecordOf(player.Role).Rival);
        // The two are crossed: a rival with 1.5 times the HP of the weakest bot gives his units an
        // attack bonus of (1.5 - 1) * 2.4 = 1.2, while his damage sets their health.
        var (attack, health) = UnitBonuses(player, rival);
        push.HasRoyalBattle = 1;
        data.AtkAddRatio = FP.FromFloat(attack).RawValue;
        data.HPAddRatio = FP.FromFloat(health).RawValue;
        foreach (var unit in DefenceOf(rival))
            data.BattleList.Add(new() { SlotID = unit.SlotID, SlotType = unit.SlotType, ID = unit.ID });

        // The robot has no duel, so the lord's values stay unset; Finish likewise settles a fight
        // against it after the units.
        if (rival is null)
            return;

        var lord = AttributesOf(rival);
        data.RivalMaxHP = (int)lord.MaxHP;
        // Damage alone is scaled: 1000 becomes 270, while HP and damage reduction are sent in
        // full.
        data.RivalDamage = (int)(lord.Damage * c_lordAttack);
        data.RivalDamageReduce = (int)lord.DamageReduce;
        rival.FillProfile(data.RivalShowData);
        data.AtkDamageBuffID = (uint)Param(RoyalBattleFuncID.AtkDamageBuffID);
        data.AtkDamageReduceBuffID = (uint)Param(RoyalBattleFuncID.AtkDamageReduceBuffID);
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        var record = player.Role.Get<RoyalBattleRecord>();
        var rival = req.ClientData.StartParam.RoyalBattleData.RivalRoleID;
        var felled = req.ClientData.PlayerRunCheckData.PlayerRunData.Sum(static run => (int)run.KillMonsterNum);
        // Defeats, duels and fights against the robot skip this block and are settled at once.
        // Here nothing is settled yet: no move on the ladder, no reward, no history entry.
        if (req.IsWin != 0 && !IsLords(level) && rival != Contender.RobotId)
        {
            // The try counts again when the lord's own fight begins, so that it isn't lost if the player leaves before.
            record.Rival = rival;
            record.LordWaits = true;
            // Both stages together cost one try: a count of 3 drops to 2 here and returns to 3
            // when Admit opens the duel. The lower bound matters when a new day has reset the
            // count during the battle.
            record.UsedToday = Math.Max(0, record.UsedToday - 1);
            record.UnitsFelled = felled;
            Push(player);
            return static res => res.RoyalBattleResultData.IsContinueChatelainLevel = 1;
        }

        if (IsLords(level))
            felled += record.UnitsFelled;

        // Both ranks are those from before the fight, although the hero may have moved by the time
        // they are returned.
        var (rank, rivalRank, prizes) = FinishFight(player, rival, req.IsWin != 0);
        var isTimeout = IsTimeout(level, req);
        return res =>
        {
            res.RoyalBattleResultData = new() { Rank = rank, RivalRank = rivalRank, IsTimeout = (byte)(isTimeout ? 1 : 0) };
            // The list must already have an entry when this action runs. Felling 5 units and then
            // 1 opponent in the duel reports 6.
            res.PlayerStatDataList[0].KillMonsterNum = felled;
            res.BootyList.AddPrizes(prizes);
        };
    }

    protected override LadderRecord RecordOf(Role role) => role.Get<RoyalBattleRecord>();

    protected override bool IsDefault(WuGuanUnitConfig unit) => unit.RoyalIsBattle == 1;

    /// <summary>
    /// The cast also selects the static overload that reads the table; without it the method would
    /// call itself forever.
    /// </summary>
    protected override int Param(WuGuanFuncID id) => Param((RoyalBattleFuncID)id);

    protected override int[] BoardValues(Role role) => [(int)role.Base.FightVal, (int)StarBonusOf(role)];

    protected override uint SeasonBonus(Role role) => StarBonusOf(role);

    /// <summary>A hero near the top can challenge everybody above him.</summary>
    protected override bool CanChallenge(int rank, int target) => base.CanChallenge(rank, target) || rank <= Param(RoyalBattleFuncID.PlayerXRankCanBattle);

    protected override (int Income, int Victory, int Defeat) BandOf(int rank)
    {
        // Rows must be sorted by rising RankMin. With minimums 1, 11 and 51, rank 30 gets the row
        // of 11, and ranks past the last minimum keep the last row. Callers pass RewardRank's
        // result, because 0 would match no row that starts at 1.
        var band = Tables<RoyalBattleBaseConfig>.Rows.Last(row => row.RankMin <= rank);
        return (band.HangCurrencyCnt, band.VictoryBootyID, band.DefeatBootyID);
    }

    /// <summary>
    /// Both ends of the range count. A rank outside all rows gives 0, and BeginDayAndWeek then
    /// mails nothing.
    /// </summary>
    protected override uint PrizeOf(int rank) => Tables<RoyalRankBootyConfig>.Rows.Find(row => row.RankMin <= rank && rank <= row.RankMax)?.BootyID ?? 0;

    protected override void Push(Player player) => player.Push<CSNotifyRoyalBattleData>(push =>
    {
        var record = RecordOf(player.Role);
        // Not just a read: it also stores the rank that later decides the weekly reward.
        push.Rank = UpdateRank(player.Server, player.Role);
        push.RoyalScore = player.Role.Money(CurrencyType.CURRENCY_ROYAL_SCORE);
        FillRoster(player.Role, push.UnlockUnitList, push.BattleList);
        push.TodayCanChallengeCnt = ChallengesLeft(record);
        push.TodayCanBuyChallengeCnt = PurchasesLeft(record);
        push.TodayModifyBattleListCnt = ChangesLeft(record);
        push.RoyalBattleCnt = record.Battles;
        push.LastDrawHangBootyTime = (int)record.LastDraw;
        (push.ActOpenTime, push.ActEndTime) = SeasonTime;
        player.Role.Get<RoyalBattleRecord>().ToldSeason = push.ActOpenTime;
        push.StarMapBuffID = Blessing.StarID;
        push.MinServerID = Worlds.All.Min(static world => world.Id);
        push.MaxServerID = Worlds.All.Max(static world => world.Id);
    });

    private static int Param(RoyalBattleFuncID id) => (int)Tables<RoyalBattleParamConfig>.Get(row => row.FuncID == (uint)id).FuncParam;

    /// <summary>
    /// Fight value that the season's star adds to a hero with the right weapon; 0 for all others. The last two digits of the star's id are its weapon type.
    /// </summary>
    private static uint StarBonusOf(Role? hero) => hero?.Wears(EquipPosDefine.EquipWeapon)?.Config().WeaponType == Blessing.StarID % 100
        ? (uint)(hero.Base.FightVal * Math.Max(0, Blessing.FightAddRatio - 1))
        : 0;
}
