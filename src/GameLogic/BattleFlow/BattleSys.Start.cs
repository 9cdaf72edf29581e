using BattleCore;
using net;

namespace Q9Game;

/// <summary>Starts battles with the server, without it, and against other players.</summary>
public sealed partial class BattleSys
{
    /// <summary>The server's id of the battle.</summary>
    public ulong GID { get; private set; }

    /// <summary>When the level began, in server seconds. Set in every mode, not only for the world boss.</summary>
    public uint CurWorBossLevelTime { get; set; }

    /// <summary>Number of the latest start through a relay. Callbacks of earlier starts are ignored.</summary>
    public uint BattleSeq { get; private set; } = 1;

    /// <summary>Starts the level into which the server has put the player.</summary>
    public void StartLevel(CSNotifyEnterLevel resData)
    {
        if (IsSingle())
        {
            if (GID == resData.BattleGID)
            {
                // The server repeats the data of the running battle when an answer was lost.
                ReviveIfPaid(resData.PlayerData[0]);
                return;
            }

            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BATTLE_GID_ERROR);
        }

        LeaveCurrentBattle();
        GID = resData.BattleGID;
        CurWorBossLevelTime = resData.StartTime;
        BeginBattle((uint)resData.LevelID, resData.PlayerCnt == 1, isVisit: false);
        foreach (var player in resData.PlayerData)
            AddRunData(new(player));

        m_clearType = RunDataClearType.EnterLevel;
        m_levelNotifyTime = (uint)TimeUtil.GetServerSeconds();
        m_levelNotifyRoles = [.. m_listRunData.Select(static data => data.m_roleID)];

        if (resData.HasWuJing != 0)
            EndlessDataMgr.Instance.OnEnterLevel(resData.WuJingData);

        if (resData.HasElementTowerData != 0)
            ElementTowerDataMgr.Instance.SetCurBattleFloorId(resData.ElementTowerData.FloorID);

        var startParam = CreateStartParam((uint)resData.LevelID, (uint)resData.LevelDiffcult);
        BattleHelper.ModesFromCs(startParam, resData);
        if (resData.HasGodTree != 0)
            GodTreeDataMgr.Instance.OnEnterLevel(resData);

        BattleParam battleParam = new(resData.RandSeed, m_curLevelType, resData.SkipFrameMode);
        if (resData.IsHaveRelayRoomInfo != 0)
            StartRelay(resData.RelayRoomInfo, startParam, battleParam);
        else
            EnterLevel(startParam, battleParam);
    }

    /// <summary>Starts a level without the server.</summary>
    public void StartBattleClient(uint levelID)
    {
        if (RelayMgr.IsInRelayBattle)
            RelayMgr.Reset();

        if (DataCenterSys.Instance.m_curPlayerData is not { } player || LevelCfgMgr.Instance.GetLevelCfg(levelID) is null)
            return;

        BeginBattle(levelID, isSingle: true, isVisit: false);
        IsClientOnly = true;
        AddRunData(new(player));
        var randSeed = TimeUtil.GetSvrDateTime(isUTC: true).Millisecond;
        EnterLevel(CreateStartParam(levelID, difficulty: 1), new(randSeed, m_curLevelType, skipFrameMode: 1));
    }

    /// <summary>Starts a battle between two players or two teams.</summary>
    public void StartPvp(CSPvpNotifyEnterBattle resData)
    {
        if (PvpSys.Instance.GetPvpChapterCfg() is not { } chapter || resData.PlayerCnt == 0 || string.IsNullOrEmpty(resData.RelayRoomInfo.RelaySvrHost))
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_LEVEL_CANT_START);
            return;
        }

        LeaveCurrentBattle();
        m_curLevelCfg = null;
        m_curChapterCfg = chapter;
        m_currLevelID = 0;
        m_curLevelType = LevelLogicType.PVPLevelType;
        BeginBattle(isSingle: false, isVisit: false);
        m_clearType = RunDataClearType.Pvp;
        // The message doesn't say what their heroes fight with.
        for (var i = 0; i < resData.PlayerCnt; i++)
            AddRunData(new(new CSActorBattleData { ActorLevel = 1 }));

        StartRelay(resData.RelayRoomInfo, CreateStartParam(levelID: 0, difficulty: 0), new(resData.RandSeed, m_curLevelType, skipFrameMode: 2));
    }

    /// <inheritdoc/>
    public void CancelLevelByRelay(uint battleSeq)
    {
        if (battleSeq != BattleSeq)
        {
            DLogger.EditorFatal("Invalid battle seq: {0}, {1}", battleSeq, BattleSeq);
            DCrashReport.ReportException(nameof(CancelLevelByRelay), $"Invalid battle seq: {battleSeq}, {BattleSeq}", Environment.StackTrace);
            return;
        }

        BattleSeq++;
        StopBattle(BattleEndReason.Reason_Player_GiveUp);
    }

    /// <summary>Revives the hero if the server has charged for it but its answer was lost.</summary>
    private void ReviveIfPaid(CSActorBattleData own)
    {
        if (own.ReliveCnt > GetReliveCnt() && GetMainPlayerEntity() is { IsDied: true })
            TryRelive(CmdReliveType.PVE_NORMAL_TYPE);
    }

    /// <summary>Leaves a running or loading battle at once, so that its record can't be submitted under the next battle's id.</summary>
    private void LeaveCurrentBattle()
    {
        if (!IsInBattle())
            return;

        LeaveBattle(jumpMain: false);
        GameEvent.Get<ICommUI>().CloseLoadingUI();
    }

    private void StartRelay(CSRoomInfo room, StartLevelParam startParam, BattleParam battleParam)
    {
        var seq = ++BattleSeq;
        RelayMgr.StartRelayLevel(
            seq, room.RelaySvrHost, room.RelaySvrPort, room.RoomID, room.RoomSeq, DataCenterSys.Instance.m_curPlayerData!.roleid, relay =>
            {
                if (seq == BattleSeq)
                    EnterLevel(startParam, battleParam, relay);
                else
                    DLogger.EditorFatal("battle seq not match: {0}, {1}", seq, BattleSeq);
            });
    }

    private void BeginBattle(uint levelID, bool isSingle, bool isVisit)
    {
        ChangeChapter(levelID);
        BeginBattle(isSingle, isVisit);
    }

    /// <summary>Resets the state for a new battle. From here on the player counts as being in battle.</summary>
    private void BeginBattle(bool isSingle, bool isVisit)
    {
        InitBattleBaseState(isSingle, isVisit);
        IsClientOnly = false;
        HasTeammate = TeamSys.Instance.IsInTeam();
        m_listRunData.Clear();

        // True switches the close-ups off, whatever the name says.
        m_isOnShowJueJi = ClientSaveData.Instance.GetSaveData<SystemSaveJueJiData>().JueJiVibrateOff > 0;
        m_isEffectTransparent = ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams[SystemSaveData.EffectTransparent] > 0;
    }

    /// <summary>Sets the level and its chapter.</summary>
    private void ChangeChapter(uint levelID)
    {
        m_curLevelCfg = LevelCfgMgr.Instance.GetLevelCfg(levelID);
        m_curChapterCfg = m_curLevelCfg is { } level ? LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID) : null;
        if (m_curLevelCfg is null)
            DLogger.EditorFatal("关卡配置:{0}读取失败", levelID);
        else if (m_curChapterCfg is null)
            DLogger.EditorFatal("章节配置:{0}读取失败", m_curLevelCfg.ChapterID);

        DEventLogReport.UpdateMapId($"{levelID}");
        m_currLevelID = levelID;
        m_curLevelType = (LevelLogicType)(m_curLevelCfg?.LogicType ?? 0);
        IsQuickSelecPanel = m_curLevelCfg?.IsQuickSelecPanel == 1;
    }

    private StartLevelParam CreateStartParam(uint levelID, uint difficulty) => new()
    {
        m_levelID = levelID,
        m_levelDiffcult = difficulty,
        LevelType = m_curLevelType,
    };
}
