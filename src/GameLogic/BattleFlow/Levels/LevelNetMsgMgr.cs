using BattleCore;
using net;

namespace Q9Game;

/// <summary>Sends requests about levels and handles the server's messages about them.</summary>
public sealed partial class LevelNetMsgMgr : DataCenterModule<LevelNetMsgMgr>
{
    public override void Init()
    {
        var client = GameClient.Instance;
        client.Listen<CSNotifyLevelAttrKvData>(static push =>
        {
            if (BattleSys.Instance.IsInBattle())
                BattleSys.Instance.SetAttrKvData(push);
        });
        client.Listen<CSNotifyUnFinishLevelData>(HandleNotifyUnfinishLevelData);
        client.Listen<CSNotifyLearnSkill>(static push =>
        {
            if (BattleSys.Instance.IsInBattle())
                BattleSys.Instance.LearnSkill(push);
        });
        client.Listen<CSNotifyEnterLevel>(static push => BattleSys.Instance.StartLevel(push));
        client.RegCmdHandle(Command<CSFinLevelRes>.Id, FinLevelRes);
        client.Listen<CSNotifyLevelRoomStatus>(static push => BattleSys.Instance.CheckServerStatusMatch(push));
        client.Listen<CSNotifyTeammateFinLevel>(static push =>
        {
            if (BattleSys.Instance.IsMulti())
                BattleCoreSys.Instance.TeammateFinLevel(push.QuitRoleID);
        });
        client.Listen<CSLevelNotifyGif>(static push => (ActorManager.Instance.GetActorByRoleID(push.RoleID) as GamePlayer)?.HandEmjio(push.GifID));
        ListenToModes(client);
    }

    /// <summary>
    /// Asks the server to start a level, which begins with CSNotifyEnterLevel. The player waits for the reply, so a second tap can't pay again.
    /// </summary>
    public void StartLevelReq(int levelID, int levelDiffclut)
    {
        if (PvpSys.Instance.RefuseWhileMatching())
            return;

        GameClient.Instance.SendRequest<CSStartLevelReq, CSStartLevelRes>(req =>
        {
            req.LevelID = levelID;
            req.LevelDiffclut = levelDiffclut;
        });
    }

    /// <summary>Asks for the start data of the unfinished battle, so that it can go on.</summary>
    public void RequestContinueLevel() => GameClient.Instance.SendOneWay<CSContinueLevelReq>();

    /// <summary>Gives up the unfinished battle at the server.</summary>
    public void GiveUpContinueLevel(int level) => GameClient.Instance.SendOneWay<CSRefuseReconnectLevelReq>(req => req.LevelID = level);

    /// <summary>Asks whether the server has an unfinished battle of the player's.</summary>
    public void QueryUnFinishBattle() => GameClient.Instance.SendOneWay<CSQueryUnFinishLevelData>();

    /// <summary>Enters the team's battle again, as the client's state of it doesn't fit the server's.</summary>
    public void ReqForceReEnterLevel() => GameClient.Instance.SendOneWay<CSForceEnterLevelReq>();

    /// <param name="OnReliveRes">Called when the server has taken the price.</param>
    /// <param name="onFailed">True: the server has refused. False: its answer was lost, and the battle's state has been requested.</param>
    /// <returns>False when the request couldn't be sent.</returns>
    public bool ReliveReq(int Stage, uint MapID, Action OnReliveRes, Action<bool> onFailed)
    {
        var client = GameClient.Instance;
        var isRefused = false;
        return client.SendRequest<CSLevelReliveReq, CSLevelReliveRes>(
            req =>
            {
                req.Stage = Stage;
                req.MapID = (int)MapID;
            },
            _ => OnReliveRes(),
            onRefused: refusal =>
            {
                isRefused = true;
                UISys.Mgr.ShowTipMsg(refusal);
            },
            onFailed: () =>
            {
                // The price may have been taken: the battle's state says so before the player can pay again. After a login the server sends it unasked.
                var canTell = !isRefused && client.IsEntered && BattleSys.Instance.IsSingle() && !BattleSys.Instance.IsSubmitted;
                if (canTell)
                    client.SendRequest<CSContinueLevelReq, CSNotifyEnterLevel>(null, _ => onFailed(false), onFailed: () => onFailed(false));
                else
                    onFailed(isRefused);
            });
    }

    /// <summary>Sends the hero's HP, MP and protections to the server.</summary>
    public void ReportLevelRunDataReq(ActorData actorData)
    {
        if (GameRuntime.IsSkillEditor)
            return;

        GameClient.Instance.SendOneWay<CSReportLevelRunDataReq>(req =>
        {
            var data = req.ActorRunData;
            data.Hp = actorData.HP;
            data.Mp = actorData.MP.RawValue;
            data.AutoReliveNum = actorData.AutoReliveCnt;
            data.Shield = actorData.Shield;
            data.NoDeathCount = actorData.NoDeathCount;
        });
    }

    /// <summary>Submits the battle with its record, by which the server checks the result.</summary>
    /// <returns>The sent package, for resending; null when the battle can't be serialized.</returns>
    public CSPkg? FinLevelReq()
    {
        var pkg = ProtoUtil.BuildCSMsg(Command<CSFinLevelReq>.Id);
        var req = pkg.Body.FinLevelReq;
        if (!BattleCoreSys.Instance.FillClientData(req.ClientData, out var isFin, out var isWin))
            return null;

        req.BattleGID = BattleSys.Instance.GID;
        req.IsFin = (byte)(isFin ? 1 : 0);
        req.IsWin = (byte)(isWin ? 1 : 0);
        BattleCoreSys.Instance.PauseTime = 0;
        var keepsRecord = ClientGm.Instance.SaveBattleRecord || BattleSys.Instance.IsMulti();
        if (DPlatform.IsPcOrEditorPlatform() && keepsRecord)
            BattleCoreSys.Instance.SaveRecordFile(req.ClientData);

        GameClient.Instance.SendCSMsg(pkg, 0, null, false);
        return pkg;
    }

    private static void FinLevelRes(CSMsgResult result, CSPkg? pkg)
    {
        if (ZorUtil.CheckHaveError(result, pkg, typeof(CSFinLevelRes)))
            return;

        // A request that was sent again may be answered again, when the player is somewhere else.
        if (BattleSys.Instance.m_levelMgr.Status != LevelStatus.StatusWaitFinLevel)
            return;

        var res = pkg!.Body.FinLevelRes;
        if (res.Result.Ret != 0)
        {
            BattleSys.Instance.OnFinLevelFailed(res.Result);
            return;
        }

        BattleSys.Instance.m_levelMgr.Status = LevelStatus.StatusWaitExitHome;

        // The relay's client isn't updated any more, so its window, such as "catching up", would stay open.
        GameEvent.Get<IRelayBattleUI>().Reset();
        GameEvent.Get<IBattleUI>().ShowBattleResultUI(ProtoUtil.Copy(res)!);
        GameEvent.Get<IBattleUI>().CloseAllBattleUI(leaveBattle: false);

        // Only one region collects these reports.
        if (BattleSys.Instance.IsMulti() && BaseConfigInfo.LocalAreaType == LocalAreaType.TW)
            ReportPing();

        if (res.IsWin == 1)
            LevelAchievements.Report(res.LevelID);
    }

    private static void ReportPing() => DEventLogReport.BattlePing(new Dictionary<string, string>
    {
        ["battle_ping"] = $"{BattleCoreSys.Instance.AveragePing}",
        ["uin"] = $"{DataCenterSys.Instance.CurrAccount.m_uin}",
    });

    /// <summary>Continues or gives up a battle that is still open at the server. One that only waits for its result is left alone.</summary>
    private void HandleNotifyUnfinishLevelData(CSNotifyUnFinishLevelData push)
    {
        if (BattleSys.Instance.IsSubmitted)
            return;

        if (BattleSys.Instance.IsSingle())
        {
            RequestContinueLevel();
            return;
        }

        if (push.IsMultilPlayerLevel != 0 || BattleSys.Instance.IsMulti())
        {
            if (BattleSys.Instance.IsMulti())
                BattleSys.Instance.LeaveBattle(jumpMain: true);

            GameEvent.Get<ICommUI>().CacheUnFinishLevelData(ProtoUtil.Copy(push)!);
            return;
        }

        DLogger.Warning("[Battle]auto give up Unfinish Level:{0}", push.LevelID);
        GiveUpContinueLevel(push.LevelID);
    }
}
