using net;

namespace Q9Game;

/// <summary>Data of the players in the battle.</summary>
public sealed partial class BattleSys
{
    private readonly List<BattleRunData> m_listRunData = [];

    /// <summary>The last role without run data, so that it is reported only once.</summary>
    private ulong m_reportedRoleId;

    /// <summary>Why the list of players was last cleared.</summary>
    private RunDataClearType m_clearType;

    /// <summary>When the server last sent the player into a level, in server seconds.</summary>
    private uint m_levelNotifyTime;

    /// <summary>Role ids of the players in that level, as the server sent them.</summary>
    private ulong[] m_levelNotifyRoles = [];

    /// <summary>The numbers appear in crash reports.</summary>
    private enum RunDataClearType
    {
        None,
        Leave,
        Visit,
        EnterLevel,
        Pvp,
    }

    /// <summary>The players in the order in which they entered.</summary>
    public IReadOnlyList<BattleRunData> RunData => m_listRunData;

    /// <summary>The player's data in this battle. Missing data is reported as an error, once for each role.</summary>
    /// <param name="roleID">0 for the local player.</param>
    public BattleRunData? GetRunData(ulong roleID)
    {
        if (roleID == 0)
            roleID = DataCenterSys.Instance.m_curPlayerData?.roleid ?? 0;

        if (m_listRunData.FindLast(data => data.m_roleID == roleID) is { } found)
            return found;

        if (m_isInBattle && m_reportedRoleId != roleID)
        {
            m_reportedRoleId = roleID;
            ReportMissingRunData(roleID);
        }

        return null;
    }

    /// <summary>Sends a crash report with the ids of all players in the battle.</summary>
    private void ReportMissingRunData(ulong roleID) => DCrashReport.ReportException(
        "can find run data",
        $"role info:{roleID}, {DataCenterSys.Instance.m_curPlayerData?.roleid ?? 0}. "
            + string.Concat(m_listRunData.Select(static data => $"exist roleid:{data.m_roleID} "))
            + $"\n[clearType]{(int)m_clearType}\n"
            + $"\n[ChapterId]{m_curChapterCfg?.ChapterID}\n\n[LevelId]{m_currLevelID}\n\n[LevelType]{m_curLevelType}\n"
            + $"[PveSvrData]Time:{DateTime.UnixEpoch.AddSeconds(m_levelNotifyTime):s}\n"
            + string.Concat(m_levelNotifyRoles.Select(static (role, i) => $" roleId[{i}]:{role} ")),
        "");

    public bool CanRelive() => GetLeftReliveCnt() > 0;

    public int GetLeftReliveCnt() => m_curLevelCfg is { } level && GetRunData(0) is { } own ? level.MaxReliveCount - own.ReliveCnt : 0;

    public int GetReliveCnt() => GetRunData(0)?.ReliveCnt ?? 0;

    /// <summary>How often the player has requested other skills in this battle.</summary>
    public int GetUseRerandSkillCount() => GetRunData(0)?.m_useRandSkillNum ?? 0;

    public int GetMaxRerandSkillCount() => m_curLevelCfg?.MaxRerandSkillCount ?? 0;

    /// <summary>Revives the hero. The price has been paid.</summary>
    public void TryRelive(CmdReliveType reliveType)
    {
        if (GetRunData(0) is { } own)
            own.ReliveCnt++;

        m_levelMgr.Relive(reliveType);
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundPlayerRevive);
        GameEvent.Get<IBattleUI>().CloseReliveUI();
    }

    /// <summary>Takes over the attributes and values of players that the server has changed.</summary>
    public void SetAttrKvData(CSNotifyLevelAttrKvData push)
    {
        foreach (var entry in push.PlayerData)
        {
            if (GetRunData(entry.RoleID) is not { } player)
            {
                DLogger.EditorFatal("找不到{0}的关卡数据", entry.RoleID);
                continue;
            }

            player.SetAttrKvData(entry);
            if (entry.AttrItemNum != 0)
                LogicVisual.SyncPlayerAttr(entry.RoleID, player.m_createParam.m_baseAttrData);

            LogicVisual.SyncPlayerData(entry.RoleID, entry.ActorRunData);
        }
    }

    /// <summary>Adds the skills that the server has given to a player.</summary>
    public void LearnSkill(CSNotifyLearnSkill push)
    {
        if (GetRunData(push.RoleID) is not { } player)
            return;

        foreach (var skill in push.SkillList)
        {
            player.AddSkill((uint)skill, false);
            LogicVisual.SyncPlayerSkill(push.RoleID, (uint)skill);
        }
    }

    private void AddRunData(BattleRunData data) => m_listRunData.Add(data);
}
