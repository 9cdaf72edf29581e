using ResDef;

namespace Q9Game;

/// <summary>Starts the intro of a new role and the battle that follows it.</summary>
public sealed class PlotDataMgr : BaseLogicSys<PlotDataMgr>
{
    /// <summary>True from the login to an account without a hero until the intro has closed.</summary>
    public bool IsNewRoleNeedWatchPlot { get; set; }

    /// <summary>Opens the intro for a new hero; does nothing for others.</summary>
    public void StartEnterPlot()
    {
        if (!IsNewRoleNeedWatchPlot)
            return;

        GameEvent.Get<ICommUI>().OnLoadFinish();
        GameEvent.Get<ICommUI>().ShowAsyncPlotUI();
    }

    /// <summary>Starts the next level of the story.</summary>
    public void EnterLevel()
    {
        if (DataCenterSys.Instance.m_curPlayerData?.LevelData.GetNextLevelCfg() is not { } level)
            return;

        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClickBattleStart);
        var saved = ClientSaveData.Instance.GetSaveData<ActorSaveData>();
        saved.LastSelectLevelID = (int)level.LevelID;
        saved.LastSelectDifficult = (int)LevelDifficultType.DifficultNormal;
        saved.Save();
        LevelNetMsgMgr.Instance.StartLevelReq(saved.LastSelectLevelID, saved.LastSelectDifficult);
    }
}
