using net;
using ResDef;
using TongRenZhenParam = BattleCore.TongRenZhenParam;

namespace PracticeServer;

/// <summary>A hero's records and tries in the endless challenge.</summary>
public sealed class EndlessRecords
{
    /// <summary>The best wave of all time, and the last one whose reward was claimed.</summary>
    public int Best, Claimed;

    /// <summary>Best wave, tries used and tries bought on <see cref="Day"/>.</summary>
    public int DailyBest, Tries, Bought;
    /// <summary>The day of these counts: the last one on which the hero played.</summary>
    public DateOnly Day;
    public DayBefore DayBefore = new();

    /// <summary>First wave of the current or next run.</summary>
    public int BeginWave = 1;

    /// <summary>Whether the run skips waves that are too easy for the hero.</summary>
    public bool Jumps;
}

/// <summary>Bronze men (Trial/BronzeMen). The endless challenge: a few runs a day, each from the last wave at which progress was saved.</summary>
public sealed class EndlessRules : BattleMode
{
    /// <summary>Type of a run that begins at a wave that suits the hero's power.</summary>
    private const int c_byPower = 2;

    private static readonly Board s_board = Board.Of(
        CSRankIDCommonList.RANKID_PLAYER_WUJING, static role => role.Get<EndlessRecords>().DailyBest, BestBotWave) with
    {
        EndOfRound = static role => Season.DayOf(role.LastSeen),
    };

    public EndlessRules()
    {
        On<CSWuJingSetBeginWaveTypeReq, CSWuJingSetBeginWaveTypeRes>(static (player, req, _) => RefreshRecords(player).Jumps = req.Type == c_byPower);
        On<CSBuyChallengeWJNumReq, CSBuyChallengeWJNumRes>(static (player, _, _) =>
        {
            var next = ++RefreshRecords(player).Bought;
            var price = Tables<LadderPriceConfig>.Rows.Find(row => row.PriceID == Param(TongRenZhenParam.TONGREN_PARAM_DAILY_BYU_LADDERID) && row.Num == next)
                ?? throw new Refusal(RefusalReason.TooMany);
            player.Pay((CurrencyType)price.CurrencyType, (uint)price.CurrencyNum);
            Push(player);
        });
        On<CSWjReRandQuickLearnedSkillReq, CSWjReRandQuickLearnedSkillRes>((player, _, res) =>
        {
            var battle = player.OpenBattle();
            Refusal.Unless(HasLevel(battle.Config), RefusalReason.BattleOver);
            player.PayInBattle(FuncIdDef.XyRandSkillLadderPriceID, res.ReRandNum = ++battle.FirstSkills);
        });
        On<CSWuJingSaoDangReq, CSWuJingSaoDangRes>(static (player, _, res) =>
        {
            var records = RefreshRecords(player);
            Refusal.Unless(records.Best >= Param(TongRenZhenParam.TONGREN_PARAM_SAODANG_MIN_WAVE), RefusalReason.NotYet);
            UseTry(records);
            player.Reward(res.BootyAwardList, Earnings(RecordWave(records)));
            records.DailyBest = Math.Max(records.DailyBest, RecordWave(records));
            Push(player);
        });
        On<CSWuJingGetWaveBootyReq, CSWuJingGetWaveBootyRes>(static (player, _, res) =>
        {
            var records = RefreshRecords(player);
            var due = Waves.FindAll(row => row.WaveBootyID != 0 && row.WaveID > records.Claimed && row.WaveID <= records.Best);
            Refusal.Unless(due.Count > 0, RefusalReason.NotYet);
            records.Claimed = due[^1].WaveID;
            player.Reward(res.BootyAwardList, [.. due.SelectMany(static row => Prize.Booty(row.WaveBootyID))]);
            Push(player);
        });
    }

    /// <summary>Wave of the best bot. One less than there are, so that a hero who has beaten them all is first.</summary>
    private static int BestBotWave => Waves.Count - 1;

    public override IEnumerable<Board> Boards => [s_board];

    private static List<TongRenBaseConfig> Waves => Tables<TongRenBaseConfig>.Rows;

    public override bool HasLevel(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.WuJinLevelType;

    public override void OnRoleLogin(Player player) => Push(player);

    public override void Admit(Player player, LevelBaseConfig level)
    {
        var records = RefreshRecords(player);
        UseTry(records);
        var record = RecordWave(records);

        // The last wave that the hero is strong enough for, but none that a run from the last saved one couldn't reach.
        var reachable = Math.Min(
            record + Param(TongRenZhenParam.TONGREN_PARAM_SINGLE_BATTLE_MAX_WAVE),
            Waves.LastOrDefault(row => row.StandardFightVal <= player.Role.Base.FightVal)?.WaveID ?? 1);
        records.Jumps &= record > 0 && reachable > record;
        records.BeginWave = records.Jumps ? reachable : Math.Max(1, record);
        Push(player);
    }

    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        var records = RefreshRecords(player);
        push.HasWuJing = 1;
        push.WuJingData = new()
        {
            BeginWave = records.BeginWave,
            IsJumpWave = records.Jumps ? 1 : 0,
            RecordWave = RecordWave(records),
        };
    }

    public override void Lose(Player player)
    {
        var records = RefreshRecords(player);
        FinishRun(player, records, Math.Min(records.BeginWave, RecordWave(records)));
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        var records = RefreshRecords(player);
        var run = req.ClientData.PlayerRunCheckData.PlayerRunData[0].WuJingData;
        var most = Param(TongRenZhenParam.TONGREN_PARAM_SINGLE_BATTLE_MAX_WAVE);

        // A battle counts each wave a frame after its end, but has no such frame after the very last one, which wins it.
        var fought = run.CurBattleWaveCnt + (run.Wave == Waves.Count ? req.IsWin : 0);

        // Without a completed wave the hero has reached none, but keeps the saved one that he began with, which a sweep would have paid him.
        var begin = req.ClientData.StartParam.WuJingData.BeginWave;
        var kept = run.Wave < begin ? 0 : Math.Min(begin, RecordWave(records));
        var wave = fought < 1 ? kept : Math.Clamp(run.Wave, 0, Math.Min(Waves.Count, begin + most));
        var result = new CSWuJingResultData { Wave = wave, IsWaveRecord = wave > records.Best ? (byte)1 : (byte)0, CurBattleWaveCnt = fought };
        PushRankEvent(player, records, wave);
        var prizes = FinishRun(player, records, wave);
        return res =>
        {
            res.WuJingResult = result;
            res.BootyList.AddPrizes(prizes);
        };
    }

    /// <summary>Counts the wave at which a run has ended, and gives its rewards.</summary>
    private static Prize[] FinishRun(Player player, EndlessRecords records, int wave)
    {
        records.Best = Math.Max(records.Best, wave);
        records.DailyBest = Math.Max(records.DailyBest, wave);
        var prizes = Earnings(wave);
        player.Give(prizes);
        Push(player);
        return prizes;
    }

    /// <summary>Announces that the hero is first now, has passed another one, or has reached a wave with a reward.</summary>
    private static void PushRankEvent(Player player, EndlessRecords records, int wave)
    {
        const uint passed = 1, first = 2, stage = 3;
        var others = s_board.Ranking(player.Server).FindAll(entry => entry.Hero != player.Role);
        var place = others.FindIndex(entry => entry.Values[0] < wave && entry.Values[0] >= records.DailyBest);
        if (place < 0 && !Waves.Exists(row => row.WaveBootyID != 0 && row.WaveID > records.Best && row.WaveID <= wave))
            return;

        player.Push<CSNotifyXyRankChangeEvent>(push =>
        {
            push.EventType = place == 0 ? first : place > 0 ? passed : stage;
            push.Rank = place + 1;
            if (place >= 0)
                others[place].Hero.FillProfile(push.OverRole);
        });
    }

    /// <summary>Returns the hero's records. The first call of a day mails the reward for yesterday's rank and resets the daily counters.</summary>
    private static EndlessRecords RefreshRecords(Player player)
    {
        var records = player.Role.Get<EndlessRecords>();
        if (records.Day == Season.Today)
            return records;

        var bands = Tables<TongRenRankBootyConfig>.Rows.Select(static row => (row.RankDown, row.RankUp, row.BootyID));
        s_board.MailPrize(player, "铜人阵|Bronze men", bands);
        var counts = records.DayBefore.SwitchDay(records.Day, [records.Tries, records.Bought], Season.Today);
        records.Day = Season.Today;
        records.DailyBest = 0;
        records.Tries = counts[0];
        records.Bought = counts[1];
        return records;
    }

    private static void UseTry(EndlessRecords records) => Refusal.Unless(records.Tries++ < AllTries(records), RefusalReason.NoTriesLeft);

    /// <summary>Number of the day's tries, with the bought ones.</summary>
    private static int AllTries(EndlessRecords records) => Param(TongRenZhenParam.TONGREN_PARAM_DAILY_FREE_CHALLENGE) + records.Bought;

    /// <summary>The rewards of a run that ended after this wave.</summary>
    private static Prize[] Earnings(int wave) => Waves.Find(row => row.WaveID == wave) is { } reached ? Prize.Booty(reached.BootyID) : [];

    /// <summary>The last wave reached at which progress is saved; 0 for none.</summary>
    private static int RecordWave(EndlessRecords records) => Waves.LastOrDefault(row => row.IsRecord != 0 && row.WaveID <= records.Best)?.WaveID ?? 0;

    private static int Param(TongRenZhenParam type) => Tables<TongRenZhenParamConfig>.Get(row => row.ParamID == (uint)type).ParamValue;

    private static void Push(Player player)
    {
        var records = RefreshRecords(player);
        player.Push<CSNotifyWuJingData>(push =>
        {
            push.DailyBuyChallengeNum = records.Bought;
            push.DailyChallengeNum = records.Tries;
            push.DailyCanChallengeNum = AllTries(records);
            push.DailyBestWave = records.DailyBest;
            push.HistoryBestWave = records.Best;
            push.MaxReceiveWave = records.Claimed;
            push.RecordWave = RecordWave(records);
        });
    }
}
