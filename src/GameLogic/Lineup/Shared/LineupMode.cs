using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's rank and counters in a lineup mode, as the server sent them.</summary>
/// <param name="Rank">0 for none.</param>
/// <param name="Battles">Battles of all time.</param>
/// <param name="ChallengesLeft">Like the next two, for today.</param>
/// <param name="LastDrawTime">Server seconds at which the income was last collected.</param>
public readonly record struct LineupStanding(int Rank, uint Score, int Battles, int ChallengesLeft, int PurchasesLeft, int ChangesLeft, int LastDrawTime);

/// <summary>The common logic of the martial hall and the royal battle: a ladder on which the player attacks the lineups of others.</summary>
public sealed class LineupMode
{
    public LineupMode() => Roster = new(this);

    public required FuncType Func { get; init; }

    public required CSRankIDCommonList Board { get; init; }

    /// <summary>The mode's tables. Parameters that both modes have are read by the martial hall's ids.</summary>
    public required LineupTables Tables { get; init; }

    public required ILineupNet Net { get; init; }

    public required LineupTexts Texts { get; init; }

    public required LineupWindows Windows { get; init; }

    public required Func<LineupSaveData> GetSaveData { get; init; }

    public required Action<uint, uint> OnScoreChange { private get; init; }

    public Func<bool> IsOpen { get; init; } = static () => true;

    /// <summary>The mode of the current battle; null when it isn't one against a lineup.</summary>
    public static LineupMode? CurrentBattleMode =>
        BattleSys.Instance.IsWuGuanZhengBa() ? WuGuanDataMgr.Mode : BattleSys.Instance.IsRoyalBattle() ? RoyalBattleDataMgr.Mode : null;

    public bool IsRoyal => Func == FuncType.FUNC_TYPE_ROYAL_BATTLE;

    public LineupRoster Roster { get; }

    public LineupBattle Battle { get; } = new();

    public LineupStanding Standing { get; private set; }

    /// <summary>The opponents that the server offers, the best first.</summary>
    public List<LineupRival> MatchList { get; private set; } = [];

    /// <summary>Role ids up to this one belong to robots; 0 until the server has sent it.</summary>
    public uint MaxRobotRoleId { private get; set; }

    public int MyRank => GetRankVal(Standing.Rank);

    /// <summary>Number of challenges for today, free and bought.</summary>
    public int ChallengesOfToday => Tables[WuGuanFuncID.TodayWuGuanBattleCnt] + Tables[WuGuanFuncID.TodayCanBuyChallengeCnt] - Standing.PurchasesLeft;

    /// <summary>The first second in which new opponents can be requested.</summary>
    public long NextRefreshTime => Tables[WuGuanFuncID.MatchRefreshTime] is > 0 and var wait ? GetSaveData().LastRefreshTime + wait + 1 : 0;

    /// <summary>Whether the player hasn't opened the mode today yet. A day begins <c>DayResetTime</c> seconds after midnight.</summary>
    public bool IsFirstVisitToday =>
        TimeUtil.IsNewDay(GetSaveData().LastVisitTime, (uint)MathF.Ceiling(ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.DayResetTime)));

    public bool IsRed => FuncOpenMgr.Instance.CheckFuncOpen(Func) && (Roster.CheckHaveUnitCanUnLock() || IsFirstVisitToday);

    /// <summary>The mode with this leaderboard; null if neither has it.</summary>
    public static LineupMode? FindByBoard(CSRankIDCommonList board) =>
        board == WuGuanDataMgr.Mode.Board ? WuGuanDataMgr.Mode : board == RoyalBattleDataMgr.Mode.Board ? RoyalBattleDataMgr.Mode : null;

    /// <summary>Registers the mode with the play hub, the window links, the currency display and the purchase dialog.</summary>
    public void Register(UiWindowIdEnum window, CurrencyType score, Action show, Func<ModeTime> time)
    {
        MainActivityDataMgr.Instance.AddMode(Func, new(show, () => IsRed, time), ILineupLogic_Event.OnRedPointChange);
        FeatureMoney.Instance.Register(score, () => Standing.Score);
        CommonBuyNumUI.BindBuy(Func, count => Net.BuyChallengeCntReq((int)count));
        UIJumpMsg.Instance.AddJump(window, (_, _) => MainActivityDataMgr.Instance.OpenMode(Func));
    }

    public void Update(LineupStanding standing, IEnumerable<CSUnlockUnitEntry> units, IEnumerable<CSBattleUnitEntry> slots)
    {
        var oldScore = Standing.Score;
        Standing = standing;
        Roster.Update(units, slots);
        if (oldScore != standing.Score)
            OnScoreChange(oldScore, standing.Score);

        GameEvent.Get<ILineupLogic>().OnLineupDataChange();
        GameEvent.Get<ILineupLogic>().OnRedPointChange();
    }

    public void UpdateMatchList(IEnumerable<LineupRival> rivals)
    {
        MatchList = [.. rivals.OrderBy(static rival => rival.Rank)];
        GameEvent.Get<ILineupLogic>().OnMatchListChange();
    }

    public void Clear()
    {
        Standing = default;
        MatchList = [];
        MaxRobotRoleId = 0;
        Battle.Rival = null;
        Roster.Update([], []);
    }

    /// <summary>The rank for comparisons: a player without one counts as the first after the last rank.</summary>
    public int GetRankVal(int fromSvrRank) => fromSvrRank > 0 ? fromSvrRank : Tables[WuGuanFuncID.InitWuGuanRankCnt] + 1;

    public string GetRankStr(int rank) => rank >= 1 && rank <= Tables[WuGuanFuncID.InitWuGuanRankCnt] ? $"{rank}" : G.R(TextDefine.ID_LABEL_LINEUP_NO_RANK);

    /// <summary>Whether a role id belongs to a robot. Both modes share the robots: at least one for each rank of the martial hall.</summary>
    public bool CheckIsRobotByRoleId(ulong roleId) =>
        roleId != 0 && roleId <= Math.Max(MaxRobotRoleId, (uint)WuGuanCfgMgr.Instance.Tables[WuGuanFuncID.InitWuGuanRankCnt]);

    public LineupRival CreateRival(CSRoleBaseShowData role, int rank = 0) => new(role, rank, CheckIsRobotByRoleId(role.RoleID));

    /// <summary>The player's name; in the royal battle with his server.</summary>
    public string GetName(LineupRival rival) => IsRoyal && !rival.IsRobot
        ? G.R(TextDefine.ID_LABEL_ROYAL_BATTLE_PLAYER_NAME, rival.ShowData.RoleName, rival.ShowData.WorldID)
        : GetNameWithoutServer(rival);

    public string GetNameWithoutServer(LineupRival rival) => rival.IsRobot ? G.R(Texts.Robot) : rival.ShowData.RoleName;

    /// <summary>Returns true, with a tip, while the mode is closed.</summary>
    public bool RefuseWhileClosed()
    {
        if (!IsOpen())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MODE_NOT_OPEN_NOW);

        return !IsOpen();
    }

    /// <summary>Saves that the player has opened the mode today, which ends its red dot for this day.</summary>
    public void MarkVisit()
    {
        if (!IsFirstVisitToday)
            return;

        GetSaveData().LastVisitTime = TimeUtil.GetServerSeconds();
        GetSaveData().Save();
        GameEvent.Get<ILineupLogic>().OnRedPointChange();
    }

    /// <summary>Starts the cooldown of a refresh. Returns false, with a tip, while the last one still runs.</summary>
    public bool TryStartRefresh()
    {
        if (TimeUtil.GetServerSeconds() < NextRefreshTime)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_LINEUP_LOOK_AGAIN_LATER);
            return false;
        }

        GetSaveData().LastRefreshTime = TimeUtil.GetServerSeconds();
        GetSaveData().Save();
        return true;
    }

    /// <summary>Opens the dialog that buys challenges for today.</summary>
    /// <param name="noneLeft">Shown instead when there are no more to buy.</param>
    public void OfferChallengePurchase(TextDefine noneLeft)
    {
        var price = Tables[WuGuanFuncID.BuyBattleCurrencyCnt];
        var currency = (CurrencyType)Tables[WuGuanFuncID.BuyBattleCurrencyType];
        if (Standing.PurchasesLeft < 1)
            UISys.Mgr.ShowTipMsg(noneLeft);
        else
            GameEvent.Get<ICommUI>().ShowCommonBuyNumUI(Func, (uint)Standing.PurchasesLeft, price, currency);
    }

    /// <summary>Starts a battle against a player. If the local player is much stronger, he is asked whether to skip it.</summary>
    public void Challenge(LineupRival rival)
    {
        if (PvpSys.Instance.RefuseWhileMatching())
            return;

        var own = DataCenterSys.Instance.m_curPlayerData?.FightVal ?? 0;
        var isMuchStronger = own >= (long)rival.ShowData.FightVal * Tables[WuGuanFuncID.SkipBattleFightPercent] / 100;

        // The martial hall checks it before it shows opponents.
        if (IsRoyal && Standing.ChallengesLeft == 0)
            OfferChallengePurchase(TextDefine.ID_TIPS_LINEUP_NO_TRIES_LEFT);
        else if (isMuchStronger)
            Windows.Open<LineupChallengeTipUI>(window => window.Init(rival.RoleId));
        else
            Net.SetBattleRivalReq(rival.RoleId);
    }

    public void EnterBattle(CSRoleBaseShowData rival, int levelId)
    {
        Battle.Rival = CreateRival(ProtoUtil.Copy(rival)!);
        LevelNetMsgMgr.Instance.StartLevelReq(levelId, levelDiffclut: 1);
    }
}
