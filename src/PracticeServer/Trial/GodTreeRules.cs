using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero's choices and progress in the god tree mode.</summary>
public sealed class GodTreeWatch
{
    /// <summary>Ids of the divine machine and the skill that he takes along; 0 for the first one.</summary>
    public uint Machine, Skill;

    /// <summary>Reward tickets to spend on a victory in the next battle.</summary>
    public uint Tickets;

    /// <summary>Those of the last battle that has begun; null if an earlier version has begun it.</summary>
    public uint? Staked;

    /// <summary>Points for achievements and victories.</summary>
    public uint Merit;

    /// <summary>How many of them he had when the season began. He is ranked by the rest.</summary>
    public uint EarlierMerit;

    /// <summary>The season in which he last logged in.</summary>
    public int Season;

    /// <summary>Number of difficulties for which he is strong enough.</summary>
    public int InReach;

    /// <summary>Victories, the highest difficulty beaten, and towers built.</summary>
    public int Wins, Hardest, Built;

    /// <summary>Achievements, and levels of merit, whose reward was taken.</summary>
    public HashSet<uint> Feats = [], Levels = [];
}

/// <summary>Whether the hero has got today's tickets, and how many tickets and other skills he has bought today.</summary>
public sealed class GodTreeDay
{
    public bool HasTickets;
    public int Tickets, Skills;
}

/// <summary>
/// God tree (Trial/GodTree, BattleHud/GodTree). Closed on the last evening of the season. A victory pays once for each ticket that it
/// spends.
/// </summary>
public sealed class GodTreeRules : BattleMode
{
    /// <summary>Ids of the only map, of the library of machines to build on it, and of the plan of their places.</summary>
    private const uint c_map = 1, c_library = 1, c_plan = 1;

    /// <summary>Merit for an achievement, and for each grade of difficulty of a victory.</summary>
    private const uint c_meritOfFeat = 20, c_meritOfDifficulty = 5;

    private static readonly Board s_board = Board.Of(
        CSRankIDCommonList.RANKID_PLAYER_GODTREE_ACHI_VAL, static role => (int)SeasonMerit(role.Get<GodTreeWatch>()), 400) with
    {
        EndOfRound = Season.LastDayOf,
    };

    public GodTreeRules()
    {
        On<CSEnterGodTreeLevelInfoReq, CSEnterGodTreeLevelInfoRes>(static (player, req, _) =>
        {
            Refusal.Unless(req.UseTicketCnt <= CountTickets(player), RefusalReason.NotEnough);
            Watch(player).Tickets = req.UseTicketCnt;
        });
        On<CSGodTreeBuyAwardTicketReq, CSGodTreeBuyAwardTicketRes>(static (player, _, _) =>
        {
            PayForPurchase(player, ++player.Role.GetToday<GodTreeDay>().Tickets, GodTreeFuncID.BUYTODAYREWARDVOUCHERCNT, GodTreeFuncID.AWARDTICKETPRICEID);
            player.Give(Ticket, 1);
            Push(player);
        });
        On<CSGodTreeSelectSkillReq, CSGodTreeSelectSkillRes>(static (player, req, _) =>
        {
            var skill = (uint)Tables<GodTreeSkillConfig>.Get(row => row.SkillID == req.SkillID).SkillID;

            // Choosing the current skill again is free.
            if (skill != SkillOf(player.Role))
                PayForPurchase(player, ++player.Role.GetToday<GodTreeDay>().Skills, GodTreeFuncID.DAILYSELECTSKILLCNT, GodTreeFuncID.SELECTSKILLPRICEID);

            Watch(player).Skill = skill;
            PushChoice(player);
        });
        On<CSGodTreeSelectShenJiReq, CSGodTreeSelectShenJiRes>(static (player, req, _) =>
        {
            Refusal.Unless(UnlockedMachines(player.Role).Contains(req.ShenJiID), RefusalReason.NotOwned);
            Watch(player).Machine = req.ShenJiID;
            PushChoice(player);
        });
        On<CSGetGodTreeAcheveAwardReq, CSGetGodTreeAcheveAwardRes>(static (player, req, res) =>
        {
            var watch = Watch(player);
            var feats = Tables<GodTreeAchieveConfig>.Rows.FindAll(feat =>
                (req.IsGetAll != 0 || feat.ID == req.AchieveID) && Progress(watch, feat) >= feat.MaxProgress && watch.Feats.Add(feat.ID));
            Refusal.Unless(feats.Count > 0, RefusalReason.NotYet);
            watch.Merit += c_meritOfFeat * (uint)feats.Count;
            player.Reward(res.BootyList, [.. feats.SelectMany(static feat => Prize.Booty(feat.BootyID))]);
            Push(player);
        });
        On<CSGetGodTreeAcheveLevelAwardReq, CSGetGodTreeAcheveLevelAwardRes>(static (player, req, res) =>
        {
            player.MustHaveOpened(FuncType.FUNC_TYPE_GODTREE);
            var level = Tables<GodTreeAchieveLevelAwardConfig>.Get(row => row.Level == req.Level);
            Refusal.Unless(Watch(player).Merit >= level.NeedAchieveVal, RefusalReason.NotYet);
            Refusal.Unless(Watch(player).Levels.Add(level.Level), RefusalReason.DoneAlready);
            player.Reward(res.BootyList, Prize.Booty(level.BootyID));
            Push(player);
        });
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_GOD_TREE];

    public override uint ResultTime => LastEvening;

    public override IEnumerable<Board> Boards => [s_board];

    private static uint Ticket => Param(GodTreeFuncID.AWARDTICKETITEMID);

    public override bool HasLevel(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.GodTreeLevelType;

    public override void OnRoleLogin(Player player)
    {
        var watch = Watch(player);
        var season = Season.Of(player.Role);
        var bands = Tables<GodTreeRankAwardConfig>.Rows.Select(static row => (row.RankMin, row.RankMax, (uint)row.BootyID));
        if (watch.Season != season.Number)
        {
            s_board.MailPrize(player, "守护神树|God tree", bands);
            (watch.Season, watch.EarlierMerit) = (season.Number, watch.Merit);
        }

        player.Push<CSNotifyGodTreeInfo>(static push =>
        {
            push.CurActMapID = c_map;
            push.CurActShenJiLibraryID = c_library;
            push.CurActPlanID = c_plan;
        });
        player.Push<CSSendGodTreeActOpenTime>(push => push.ActOpenTime = season.End + 1);
        GiveDailyTickets(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed is Deed.LevelUp or Deed.Visit)
            GiveDailyTickets(player);
    }

    /// <summary>Sends the captain his team when a member becomes strong enough for another difficulty, or too weak: his game checks them all.</summary>
    public override void OnStrength(Player player)
    {
        var inReach = Tables<GodTreeMapBaseConfig>.Rows.Count(map => map.NeedFightVal <= player.Role.Base.FightVal);
        if (inReach == Watch(player).InReach)
            return;

        Watch(player).InReach = inReach;
        if (TeamAtTree(player) is { Members: [var captain, ..] } team && captain != player.RoleId)
            player.Server.FindPlayer(captain)?.PushRoster(team);
    }

    public override void Admit(Player player, LevelBaseConfig level)
    {
        CheckRunning(player);
        Refusal.Unless(player.Role.Base.FightVal >= Map(level.LevelID).NeedFightVal, RefusalReason.LevelClosed);

        // A game that starts again during a team's battle chooses a single ticket for the next one.
        Watch(player).Staked = Watch(player).Tickets;
    }

    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        var map = Map((uint)push.LevelID);
        var data = push.GodTreeData;
        push.HasGodTree = 1;
        push.LevelDiffcult = (int)map.Difficult;
        data.AtkRatio = map.AtkRatio;
        data.HPRatio = map.HPRatio;
        data.ReduceDamageRatio = map.ReduceDamageRatio;
        data.ShenJiLibraryID = c_library;
        data.PlanID = c_plan;
        foreach (var (seat, fighter) in push.PlayerData.Index())
        {
            var hero = player.Server.GetRole(fighter.PlayerData.BaseData.RoleID);
            var own = fighter.PlayerData.GodTreePlayerData;
            own.TeamIndex = seat;
            own.SkillList.Add(new() { SkillID = (int)SkillOf(hero), Level = 1 });
            foreach (var machine in MachineOf(hero))
                own.ShenJiList.Add(new() { ShenJiID = machine });
        }
    }

    /// <summary>Fills what teammates see of the hero's equipment for the god tree.</summary>
    public static void FillSeat(Role hero, CSBattleTeamPlayerEntry seat)
    {
        seat.ShowSkillList.Add(new() { SkillID = SkillOf(hero) });
        foreach (var machine in MachineOf(hero))
            seat.ShowShenJiList.Add(new() { ShenJiID = machine });
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        var watch = Watch(player);
        var map = Map(level.LevelID);
        watch.Built += req.ClientData.PlayerRunCheckData.PlayerRunData[0].GodTreeData.BuildingTaCnt;
        var tickets = req.IsWin != 0 ? Math.Min(watch.Staked ?? watch.Tickets, CountTickets(player)) : 0;
        if (req.IsWin != 0)
        {
            watch.Wins++;
            watch.Hardest = Math.Max(watch.Hardest, (int)map.Difficult);
            watch.Merit += c_meritOfDifficulty * map.Difficult;
        }

        if (tickets > 0)
            player.Pay(Ticket, tickets);

        Prize[] prizes = tickets == 0 ? [] : [.. Prize.Booty(map.BootyID).Select(prize => prize with { Count = prize.Count * tickets })];
        player.Give(prizes);
        Push(player);
        return res => res.BootyList.AddPrizes(prizes);
    }

    private static GodTreeWatch Watch(Player player) => player.Role.Get<GodTreeWatch>();

    private static uint SeasonMerit(GodTreeWatch watch) => watch.Merit - watch.EarlierMerit;

    private static uint Param(GodTreeFuncID id) => (uint)Tables<GodTreeParamConfig>.Get(row => row.FuncID == (uint)id).FuncParam;

    private static GodTreeMapBaseConfig Map(uint level) => Tables<GodTreeMapBaseConfig>.Get(row => row.LevelID == level);

    private static uint CountTickets(Player player) =>
        (uint)player.Role.Get<Bag>().Stacks.Where(static stack => stack.ItemId == Ticket).Sum(static stack => stack.Count);

    /// <summary>The machines of the hero's level, and those that he got at a lower one.</summary>
    private static IEnumerable<uint> UnlockedMachines(Role role) => Tables<ShenJiBaseConfig>.Rows
        .Where(row => row.UnLockLv <= role.Base.Level || role.Get<ShenJiRules.MachineShop>().Machines.Exists(own => own.ShenJiID == row.ShenJiID))
        .Select(static row => row.ShenJiID);

    /// <summary>The machine that the hero takes along: the chosen one, else his first; none if he has unlocked none.</summary>
    private static IEnumerable<uint> MachineOf(Role role) => UnlockedMachines(role).OrderBy(id => id != role.Get<GodTreeWatch>().Machine).Take(1);

    private static uint SkillOf(Role role) => role.Get<GodTreeWatch>().Skill is not 0 and var skill ? skill : (uint)Tables<GodTreeSkillConfig>.Rows[0].SkillID;

    private static int Progress(GodTreeWatch watch, GodTreeAchieveConfig feat) => feat.Behavior.Type switch
    {
        1 => watch.Wins,
        2 => watch.Hardest,
        _ => watch.Built,
    };

    /// <param name="purchase">Number of the purchase today, from 1; later ones cost more.</param>
    private static void PayForPurchase(Player player, int purchase, GodTreeFuncID limit, GodTreeFuncID price)
    {
        Refusal.Unless(purchase <= Param(limit), RefusalReason.TooMany);
        var step = Tables<LadderPriceConfig>.Get(row => row.PriceID == Param(price) && row.Num == purchase);
        player.Pay((CurrencyType)step.CurrencyType, (uint)step.CurrencyNum);
    }

    /// <summary>Gives the day's tickets if the mode is unlocked.</summary>
    private static void GiveDailyTickets(Player player)
    {
        if (!FuncOpenRules.IsOpen(player.Role, FuncType.FUNC_TYPE_GODTREE))
            return;

        var day = player.Role.GetToday<GodTreeDay>();
        if (!day.HasTickets)
            player.Give(Ticket, Param(GodTreeFuncID.TODAYREWARDVOUCHERCNT));

        day.HasTickets = true;
        Push(player);
    }

    private static void PushChoice(Player player)
    {
        Push(player);
        if (TeamAtTree(player) is { } team)
            player.Server.PushRoster(team);
    }

    private static Team? TeamAtTree(Player player) =>
        player.Server.TeamOf(player.RoleId) is { } team && Tables<GodTreeMapBaseConfig>.Rows.Exists(map => map.LevelID == team.Level) ? team : null;

    private static void Push(Player player)
    {
        var watch = Watch(player);
        var day = player.Role.GetToday<GodTreeDay>();
        player.Push<CSGodTreeData>(push => (push.SelectSkillCnt, push.BuyAwardTicketCnt) = (day.Skills, day.Tickets));
        player.Push<CSGodTreeBattleSkillData>(push => push.SkillData.Add(new() { SkillID = SkillOf(player.Role) }));
        player.Push<CSGodTreeBattleShenJiData>(push =>
        {
            foreach (var machine in MachineOf(player.Role))
                push.ShenJiData.Add(new() { ShenJiID = machine });
        });
        player.Push<CSGodTreeAchieveData>(push =>
        {
            push.bIsAll = 1;
            push.HistoryAchieveVal = watch.Merit;
            push.AchieveVal = SeasonMerit(watch);
            foreach (var feat in Tables<GodTreeAchieveConfig>.Rows)
            {
                push.AchieveList.Add(new()
                {
                    AchieveID = feat.ID,
                    Progress = Progress(watch, feat),
                    IsGetAward = Convert.ToByte(watch.Feats.Contains(feat.ID)),
                });
            }
        });
        player.Push<CSGodTreeAchieveLevelAwardData>(push =>
        {
            foreach (var level in watch.Levels)
                push.AchieveLevelAwardData.Add(new() { AchieveLevel = level, IsGetAward = 1 });
        });
    }
}
