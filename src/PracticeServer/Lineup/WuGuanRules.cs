/*
 * Binds the ladder logic of LineupRules to one mode's messages, config tables and currency. The
 * constructor registers the request handlers, which unpack fields, call an inherited operation and
 * let it fill the reply. In the other direction the base class gets slots, parameters, rank bands
 * and prizes from the overrides, so the table lookups here steer its decisions. A fight passes
 * through ChooseRival, FillEntry and Finish, linked by the rival's id. A hero's standing lives in
 * his MartialHallRecord, which RecordOf supplies.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Martial hall (Lineup/MartialHall). The messages and tables of this lineup mode.</summary>
public sealed class WuGuanRules : LineupRules
{
    public WuGuanRules()
        : base(FuncType.FUNC_TYPE_WUGUAN, CSRankIDCommonList.RANKID_PLAYER_WUGUAN, CurrencyType.CURRENCY_WUGUAN_SCORE, "武馆争霸|Martial hall")
    {
        On<CSWuGuanSetBattleSlotReq, CSWuGuanSetBattleSlotRes>((player, req, _) => SetDefence(player, req.BattleList));
        // The assignment inside the argument list also echoes the role id into the reply. It is
        // evaluated before ChooseRival starts.
        On<CSWuGuanSetBattleRivalReq, CSWuGuanSetBattleRivalRes>((player, req, res) => ChooseRival(player, res.ullRoleID = req.ullRoleID, res.ShowData));
        On<CSWuGuanQuickBattleReq, CSWuGuanQuickBattleRes>((player, req, res) => WinQuickly(player, req.ullRoleID, res.BootyList));
        On<CSWuGuanSaoDangReq, CSWuGuanSaoDangRes>((player, req, res) => Sweep(player, req.ullRoleID, res.BootyList));
        On<CSWuGuanDrawHangBootyReq, CSWuGuanDrawHangBootyRes>((player, _, res) => DrawIncome(player, res.BootyList));
        On<CSWuGuanBuyChallengeCntReq, CSWuGuanBuyChallengeCntRes>((player, req, res) => res.TodayCanChallengeCnt = BuyChallenges(player, req.BuyCnt));
        On<CSWuGuanBattleRecordReq, CSWuGuanBattleRecordRes>((player, _, res) => FillFights(player, res.BattleRecordList));
        On<CSWuGuanQueryDefenseListReq, CSWuGuanQueryDefenseListRes>((player, req, res) => FillDefence(player, req.ullRoleID, res.BattleList));
        On<CSWuGuanUnlockUnitReq, CSWuGuanUnlockUnitRes>((player, req, res) => UnlockUnit(player, res.UnitID = req.UnitID));
        On<CSWuGuanUnlockSlotReq, CSWuGuanUnlockSlotRes>((player, req, res) => UnlockSlot(player, res.SlotID = req.SlotID));
        On<CSWuGuanGetMatchListReq, CSWuGuanGetMatchListRes>((player, _, res) =>
        {
            foreach (var other in Opponents(player))
            {
                var entry = res.MatchList.AddNew();
                entry.Rank = other.Rank;
                entry.IsRobot = other.IsRobot;
                entry.IsSaoDang = MaySweep(player, other);
                other.FillProfile(entry.ShowData);
            }
        });
        On<CSWuGuanLastTopThreeReq, CSWuGuanLastTopThreeRes>((player, _, res) =>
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
    /// A lazy query: the rows are projected anew on each enumeration. The arguments are positional
    /// and must keep the order of Slot's constructor.
    /// </summary>
    protected override IEnumerable<Slot> Slots => Tables<WuGuanDefenceSlotConfig>.Rows.Select(static row =>
        new Slot(row.SlotID, row.SlotType, row.UnlockType, row.UnlockParam, row.CurrencyType, row.CurrencyCnt));

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSWuGuanRobotMaxRoleIdNotify>(static push => push.RobotMaxRoleID = Contender.RobotId);
        base.OnRoleLogin(player);
    }

    public override bool HasLevel(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.WuGuanZhengBaLevelType;

    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        var data = push.WuGuanData;
        // The rival is read from the hero's own record, and the inner assignment also puts his id
        // into the push. Finish reads the same field from the start parameters in the client's
        // request.
        var rival = player.Server.FindRole(data.RivalRoleID = RecordOf(player.Role).Rival);
        push.HasWuGuan = 1;
        (data.AtkAddRatio, data.HPAddRatio) = UnitBonuses(player, rival);
        // These are the units the hero will face, so they come from the rival's defence, not from
        // his own.
        foreach (var unit in DefenceOf(rival))
            data.BattleList.Add(new() { SlotID = unit.SlotID, SlotType = unit.SlotType, ID = unit.ID });
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        var rival = req.ClientData.StartParam.WuGuanData.RivalRoleID;
        var (rank, rivalRank, prizes) = FinishFight(player, rival, req.IsWin != 0);
        var isTimeout = IsTimeout(level, req);
        // FinishFight has already settled the result above. This callback only copies the captured
        // values into the reply, so settling does not depend on when it is called.
        return res =>
        {
            res.WuGuanResult = new() { Rank = rank, RivalRank = rivalRank, IsTimeout = (byte)(isTimeout ? 1 : 0) };
            res.BootyList.AddPrizes(prizes);
        };
    }

    protected override LadderRecord RecordOf(Role role) => role.Get<MartialHallRecord>();

    protected override bool IsDefault(WuGuanUnitConfig unit) => unit.IsBattle == 1;

    protected override int Param(WuGuanFuncID id) => (int)Tables<WuGuanParamConfig>.Get(row => row.FuncID == (uint)id).FuncParam;

    protected override (int Income, int Victory, int Defeat) BandOf(int rank)
    {
        // Relies on rows sorted by ascending RankMin. With bands starting at 1, 11 and 51, rank 20
        // matches the first two and Last picks the one from 11. A rank below every RankMin makes
        // Last throw.
        var band = Tables<WuGuanBaseConfig>.Rows.Last(row => row.RankMin <= rank);
        return (band.HangCurrencyCnt, band.VictoryBootyID, band.DefeatBootyID);
    }

    /// <summary>
    /// Both bounds are inclusive. Unlike in BandOf, a rank that no row covers is accepted and gives
    /// 0.
    /// </summary>
    protected override uint PrizeOf(int rank) => Tables<WuGuanRankBootyConfig>.Rows.Find(row => row.RankMin <= rank && rank <= row.RankMax)?.BootyID ?? 0;

    protected override void Push(Player player) => player.Push<CSNotifyWuGuanData>(push =>
    {
        var record = RecordOf(player.Role);
        // The rank comes from UpdateRank, not from the record read above.
        push.WuGuanRank = UpdateRank(player.Server, player.Role);
        push.WuGuanScore = player.Role.Money(CurrencyType.CURRENCY_WUGUAN_SCORE);
        FillRoster(player.Role, push.UnlockUnitList, push.BattleList);
        push.TodayCanChallengeCnt = ChallengesLeft(record);
        push.TodayCanBuyChallengeCnt = PurchasesLeft(record);
        push.TodayModifyBattleListCnt = ChangesLeft(record);
        push.WuGuanBattleCnt = record.Battles;
        push.LastDrawHangBootyTime = (int)record.LastDraw;
    });
}
