using net;
using ServerStatus = net.BattleStatus;

namespace Q9Game;

/// <summary>Compares the server's state of the battle with the client's.</summary>
public sealed partial class BattleSys
{
    /// <summary>
    /// Leaves the battle if the server has ended it or runs another one. A multiplayer battle is always left and entered again: the server sends its state
    /// only when the connection was lost. A battle that waits for its result isn't left, as the result would be lost.
    /// </summary>
    public void CheckServerStatusMatch(CSNotifyLevelRoomStatus push)
    {
        if (!IsInBattle() || m_levelMgr.Status != LevelStatus.StatusLoaded)
            return;

        if (CheckNeedBackToHome(push))
        {
            BackToHome();
            LevelNetMsgMgr.Instance.QueryUnFinishBattle();
        }
        else if (IsMulti())
        {
            BackToHome();
            LevelNetMsgMgr.Instance.ReqForceReEnterLevel();
        }
        else if (push.BattleStatus == (int)ServerStatus.BATTLE_STATUS_FREE)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SRV_BATTLE_IS_FREE);
            DLogger.Warning(
                "[Battle]CheckServerStatusMatch. svr status is free. QueryUnFinishBattle. svrLevelId:{0}.svrStatus:{1}", push.LevelID, push.BattleStatus);
            LevelNetMsgMgr.Instance.QueryUnFinishBattle();
        }
    }

    /// <summary>Returns whether the server has ended the battle or runs another one, and then shows a tip.</summary>
    private bool CheckNeedBackToHome(CSNotifyLevelRoomStatus push)
    {
        var isFinished = push.BattleStatus == (int)ServerStatus.BATTLE_STATUS_FIN_LEVEL;
        if (isFinished || (IsMulti() && push.BattleStatus == (int)ServerStatus.BATTLE_STATUS_FREE))
        {
            if (IsSingle())
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SRV_BATTLE_IS_FIN);

            DLogger.Warning("[Battle]NeedBackToHome. status err. levelId:{0}.svrStatus:{1}", push.LevelID, push.BattleStatus);
            return true;
        }

        if (push.LevelID == m_currLevelID)
            return false;

        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SRV_BATTLE_LEVELID_ERROR);
        DLogger.Warning("[Battle]NeedBackToHome. levelId err. curLevelId:{0}. svrLevelId:{1}", m_currLevelID, push.LevelID);
        return true;
    }
}
