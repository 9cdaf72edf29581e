using System.Collections;
using BattleCore;
using net;
using FuncIdDef = ResDef.FuncIdDef;
using MapConfig = ResDef.MapConfig;

namespace Q9Game;

/// <summary>The player's current level, from its preparation to the server's result.</summary>
public sealed class LevelMgr
{
    private LevelStatus m_status;
    private float m_statusTime;
    private GameTimer? m_checkReliveTimer, m_reliveAgainTimer;

    /// <summary>The request for the battle's result. It is resent until the server has answered.</summary>
    private CSPkg? m_waitReqPkg;

    /// <summary>A change restarts the status's timeout.</summary>
    public LevelStatus Status
    {
        get => m_status;
        set
        {
            if (m_status == value)
                return;

            m_status = value;
            RefreshStatusTime();
        }
    }

    /// <summary>The level is loaded, whether it is still being fought or not.</summary>
    public bool IsLoadedStatus => m_status is >= LevelStatus.StatusLoaded and <= LevelStatus.StatusFinLevel;

    /// <summary>The battle is decided: no more revivals or skill choices. A team's battle runs on until the result arrives.</summary>
    public bool IsDecided => m_status > LevelStatus.StatusLoaded || BattleSys.Instance.IsEnding || BattleCoreSys.Instance.IsCurrBattleFinish();

    /// <summary>Shows the player's skill choices.</summary>
    public BattleLearnSkillCtrl LearnSkillCtrl { get; } = new();

    /// <summary>Parallax layers that scroll with the camera.</summary>
    public ScrollSceneSys ScrollScene { get; } = new();

    /// <summary>The map that the level begins on.</summary>
    public MapConfig? m_mapCfg { get; private set; }

    public void Init() => LearnSkillCtrl.Init();

    public uint GetCurMapId() => m_mapCfg?.MapID ?? 0;

    /// <summary>Downloads the background and layout of the level's maps in a browser.</summary>
    public static IEnumerator PreloadLevelDataWebGL(uint levelId)
    {
        var tiles = LevelCfgMgr.Instance.GetLevelCfg(levelId) is { } level ? LevelCfgMgr.Instance.GetMapGroupList(level.MapGroupID) ?? [] : [];
        return BattleCorePreCache.PreloadInBrowser(tiles
            .Select(static tile => LevelCfgMgr.Instance.GetMapCfg(tile.MapId))
            .OfType<MapConfig>()
            .SelectMany(static map => new[] { MapBlock.PickForPackage(map.BackgroundPaths), map.LevelCfgPath, MapBlock.PickForPackage(map.MapLoopScenePath) })
            .Where(static path => !string.IsNullOrEmpty(path))
            .Distinct());
    }

    /// <summary>Finds the level's map and adds the players to the start parameters.</summary>
    /// <returns>False when a row is missing in the tables.</returns>
    public bool PrepareStartLevel(StartLevelParam startParam)
    {
        if (!FindMap(startParam.m_levelID))
        {
            Status = LevelStatus.StatusLoadingErr;
            return false;
        }

        // Browsers have little memory, so unused assets are released during the battle.
        if (DPlatform.IsWebGLPlatform())
            DResources.SetPoolCacheFreeEnable(true);

        foreach (var player in BattleSys.Instance.RunData)
            startParam.AddPlayerCreateParam(player.m_createParam);

        return true;
    }

    /// <returns>False when the simulation has no rules for such a level.</returns>
    public bool StartLevel(StartLevelParam startParam, BattleParam battleParam, RelayBattleStartParam? relayParam, VisitStartParam? visitParam)
    {
        DLogger.Note(
            "[BattleProcessLog]StartLevel. levelId:{0}. IsRelay:{1} PlayerCount:{2}", startParam.m_levelID, relayParam is not null, startParam.GetPlayerCnt());
        BattleSys.Instance.CameraMgr.OnEnterBattle();
        if (!BattleCoreSys.Instance.InitBattle(startParam, battleParam, relayParam, visitParam))
        {
            Status = LevelStatus.StatusLoadingErr;
            return false;
        }

        if (m_mapCfg is { } map)
            ScrollScene.Create(map);

        BattleSys.Instance.BattleGms.ForEach(BattleCoreSys.Instance.SendBattleGm);
        LearnSkillCtrl.OnStartLevel();
        if (battleParam.levelType == LevelLogicType.WorldBossLevelType)
            GameEvent.Get<IBattleLogic>().OnStartWorldBossLevel();
        else
            GameEvent.Get<IBattleLogic>().OnStartLevel((int)startParam.m_levelID);

        Status = LevelStatus.StatusLoaded;
        return true;
    }

    /// <summary>Requests the result from the server, as the battle is over.</summary>
    public void OnLevelEnd(BattleEndReason reason)
    {
        GameEvent.Get<IBattleLogic>().OnLevelClear();
        var battle = BattleSys.Instance;
        if (battle.GetMainPlayerEntity() is null)
            return;

        if (battle.IsWithoutServer)
            LeaveLater(() => battle.StopBattle(reason));
        else if (m_status >= LevelStatus.StatusFinLevel)
            return;
        else if (LevelNetMsgMgr.Instance.FinLevelReq() is { } request)
            SetWaitFinLevelReq(request);
        else
            LeaveLater(() => battle.OnFinLevelFailed(result: null));
    }

    /// <param name="pkg">The request that was sent.</param>
    public void SetWaitFinLevelReq(CSPkg pkg)
    {
        Status = LevelStatus.StatusWaitFinLevel;
        m_waitReqPkg = pkg;
        GameEvent.Get<IRelayBattleUI>().Reset();
        RefreshStatusTime();
    }

    /// <summary>Resends the pending request at once, as it or its answer may have been lost with the connection.</summary>
    public void OnReconnect() => m_statusTime = float.MinValue;

    public void OnUpdate()
    {
        if (m_status != LevelStatus.StatusWaitFinLevel || m_waitReqPkg is not { } request || !GameClient.Instance.IsEntered || !IsStatusTimeout())
            return;

        GameClient.Instance.SendCSMsg(request, 0, null, false);
        RefreshStatusTime();
    }

    /// <summary>Opens the revive window a moment after the hero has died.</summary>
    public void ShowReliveUI()
    {
        if (IsDecided)
            return;

        GameTimerMgr.Instance.DestroyTimer(ref m_checkReliveTimer);
        m_checkReliveTimer = GameTimerMgr.Instance.CreateOnceTimer(
            "Check player relive", ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.ReliveUIDelayShow), CheckRelive);
    }

    /// <summary>
    /// Revives the hero. The relay may lose the command, so in multiplayer it is sent again if he is still dead when it must be lost. Sooner, a second
    /// one could revive him once more than he has paid for, and the server would refuse the battle.
    /// </summary>
    public void Relive(CmdReliveType reliveType)
    {
        var relay = BattleSys.Instance.RelayMgr;
        BattleCoreSys.Instance.RelivePlayer(reliveType);
        if (!BattleSys.Instance.IsMulti() || BattleSys.Instance.GetMainPlayerEntity()?.ActorData is not { TotalReliveCnt: var oldCount } hero)
            return;

        var sentAt = relay.NewestFrame;
        GameTimerMgr.Instance.DestroyTimer(ref m_reliveAgainTimer);
        GameTimerMgr.Instance.CreateLoopTimer(ref m_reliveAgainTimer, "relive again", 1, () =>
        {
            if (hero.TotalReliveCnt != oldCount)
            {
                GameTimerMgr.Instance.DestroyTimer(ref m_reliveAgainTimer);
            }
            else if (relay.IsLost(sentAt))
            {
                BattleCoreSys.Instance.RelivePlayer(reliveType);
                sentAt = relay.NewestFrame;
            }
        });
    }

    /// <summary>Frees all that belongs to the level.</summary>
    public void LeaveLevel()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_reliveAgainTimer);
        GameTimerMgr.Instance.DestroyTimer(ref m_checkReliveTimer);
        Status = LevelStatus.StatusInit;
        m_waitReqPkg = null;
        LearnSkillCtrl.OnLeaveLevel();
        ScrollScene.OnDestroy();
        EffectSys.Instance.ClearDurEffect();
        DamageTipsMgr.Instance.OnLeaveLevel();
        BattleBossHpHelp.Clear();
        DResources.ClearAllDelayDestroy();
        CollectItemConfigMgr.Instance.ClearExpItemSortingLayerCache();
        BattleSys.Instance.CameraMgr.OnLeaveBattle();
    }

    /// <summary>Leaves one frame later: the end event is raised within a simulation step, which still needs its battle.</summary>
    private static void LeaveLater(Action leave) => GameTimerMgr.Instance.CreateOnceFrameTimer("leave battle", leave);

    /// <summary>Logs that a row is missing, and returns false for the caller.</summary>
    private static bool LogMissing(string format, uint id)
    {
        DLogger.EditorFatal(format, id);
        return false;
    }

    /// <summary>Finds the row of the level's map. False when a row is missing.</summary>
    private bool FindMap(uint levelID)
    {
        if (LevelCfgMgr.Instance.GetLevelCfg(levelID) is not { } level)
            return LogMissing("找不到关卡配置表:{0}", levelID);

        if (LevelCfgMgr.Instance.GetMapGroupList(level.MapGroupID) is not [var map, ..])
            return LogMissing("找不到地图集合配置表:{0}", level.MapGroupID);

        m_mapCfg = LevelCfgMgr.Instance.GetMapCfg(map.MapId);
        return m_mapCfg is not null || LogMissing("找不到关卡地图配置表:{0}", map.MapId);
    }

    /// <summary>
    /// Opens the revive window, or ends the battle, if the hero is still dead. While the battle is catching up, it waits, as he may have been revived since.
    /// </summary>
    private void CheckRelive()
    {
        if (IsDecided || BattleSys.Instance.GetMainPlayerEntity() is { IsDied: false })
            return;

        if (BattleCoreSys.Instance.IsTraceReadyStatus)
            ShowReliveUI();
        else if (BattleSys.Instance.CanRelive())
            GameEvent.Get<IBattleUI>().ShowReliveUI(BattleSys.Instance.IsPvp());
        else
            BattleSys.Instance.StopBattle(BattleEndReason.Reason_Player_Dead);
    }

    private void RefreshStatusTime() => m_statusTime = GameTime.unscaledTime;

    private bool IsStatusTimeout()
    {
        var timeout = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.BattleRetryNetPkgTimeout);
        if (GameTime.unscaledTime <= m_statusTime + timeout)
            return false;

        DLogger.Note("battle status {0} timeout {1}", m_status, timeout);
        return true;
    }
}
