using net;
using ResDef;

namespace Q9Game;

/// <summary>Data of the god tree, which players defend together: the current period, the player's machine and skill, and his achievements.</summary>
public sealed partial class GodTreeDataMgr : BaseLogicSys<GodTreeDataMgr>
{
    public const ActivityType Activity = ActivityType.ACTIVITY_TYPE_GOD_TREE;

    private readonly Dictionary<uint, CSGodTreeAchieveEntry> m_achievements = [];

    /// <summary>Whether the reward was collected, by merit level.</summary>
    private readonly Dictionary<uint, bool> m_levelsTaken = [];

    /// <summary>What the player takes along. A machine's id stands there once for each time that he may build it.</summary>
    private uint[] m_warShenJiIds = [], m_warSkillIds = [];
    private uint m_curActMapId;

    /// <summary>The power that the selected difficulty requires from each member of a team.</summary>
    public uint CurSelectLevelMinFightVal { get; set; }

    /// <summary>Merit that the player has earned by achievements.</summary>
    public uint HistoryAchieveVal { get; private set; }

    /// <summary>How often the player has changed his skill today.</summary>
    public int SelectSkillCnt { get; private set; }

    /// <summary>Number of tickets bought today.</summary>
    public int BuyAwardTicketCnt { get; private set; }

    /// <summary>Library of the machines that the god tree lends in this period.</summary>
    public uint CurActShenJiLibraryId { get; private set; }

    /// <summary>Server time at which the next period begins.</summary>
    public uint NextOpenTime { get; private set; }

    public List<GodTreeMapBaseConfig> Difficulties => Config.GetMapBaseConfigsByMapId(m_curActMapId);

    public uint AchieveLevel => Config.GetGodTreeAchieveLevelByCntExp(HistoryAchieveVal);

    public static uint TicketId => (uint)Config.GetIntParam(GodTreeFuncID.AWARDTICKETITEMID);

    public static uint Tickets => ActorHelper.GetItemNum(TicketId);

    private static GodTreeConfigMgr Config => GodTreeConfigMgr.Instance;

    private static IGodTreeUI UI => GameEvent.Get<IGodTreeUI>();

    private static ActorSaveData Save => ClientSaveData.Instance.GetSaveData<ActorSaveData>();

    public static void SaveSelectDifficult(uint difficult)
    {
        Save.LastPlayGodTreeDifficult = (int)difficult;
        Save.Save();
    }

    public override void OnRoleLogout()
    {
        m_achievements.Clear();
        m_levelsTaken.Clear();
        m_warShenJiIds = [];
        m_warSkillIds = [];
        CurEnterMapCfg = null;
        HistoryAchieveVal = 0;
        SelectSkillCnt = 0;
        BuyAwardTicketCnt = 0;
        m_curActMapId = 0;
        CurActShenJiLibraryId = 0;
        NextOpenTime = 0;
        CurSelectLevelMinFightVal = 0;
    }

    public void UpdataGodTreeData(CSGodTreeData push)
    {
        SelectSkillCnt = push.SelectSkillCnt;
        BuyAwardTicketCnt = push.BuyAwardTicketCnt;
        UI.UpdataGodTreeBaseData();
    }

    public void UpdataGodTreeInfo(CSNotifyGodTreeInfo push)
    {
        m_curActMapId = push.CurActMapID;
        CurActShenJiLibraryId = push.CurActShenJiLibraryID;
        UI.UpdataGodTreeInfo();
    }

    public void UpdataGodTreeNextActivityTime(CSSendGodTreeActOpenTime push)
    {
        NextOpenTime = push.ActOpenTime;
        UI.UpdateGodTreeNextActOpenTime();
    }

    public void UpdataGodTreeBattleShenJiData(CSGodTreeBattleShenJiData push)
    {
        m_warShenJiIds = [.. push.ShenJiData.Select(static entry => entry.ShenJiID)];
        UI.UpdateGodTreeBattleShenJi();
    }

    public void UpdataGodTreeBattleSkillData(CSGodTreeBattleSkillData push)
    {
        m_warSkillIds = [.. push.SkillData.Select(static entry => entry.SkillID)];
        UI.UpdateGodTreeBattleSkill();
    }

    public void UpdateGodTreeAchieveLevelAwardData(CSGodTreeAchieveLevelAwardData push)
    {
        m_levelsTaken.Clear();
        foreach (var entry in push.AchieveLevelAwardData)
            m_levelsTaken[entry.AchieveLevel] = entry.IsGetAward != 0;

        UI.UpdateGodTreeAchieveLevelAward();
    }

    /// <param name="push">A copy, since its entries are kept.</param>
    public void UpdateGodTreeAchieveData(CSGodTreeAchieveData push)
    {
        HistoryAchieveVal = push.HistoryAchieveVal;
        if (push.bIsAll == 1)
            m_achievements.Clear();

        foreach (var entry in push.AchieveList)
            m_achievements[entry.AchieveID] = entry;

        UI.UpdateGodTreeAchieveData();
    }

    public bool GodTreeIsStart() => m_curActMapId != 0 && ActivityDataMgr.Instance.IsActivtyOpen(Activity);

    /// <summary>The machine of his own that the player takes along; 0 for none.</summary>
    public uint GetCurWarShenJiId() => m_warShenJiIds.FirstOrDefault();

    /// <summary>The skill that the player takes along; 0 for none.</summary>
    public uint GetCurWarSkillId() => m_warSkillIds.FirstOrDefault();

    public int GetProgress(GodTreeAchieveConfig achievement) => m_achievements.GetValueOrDefault(achievement.ID)?.Progress ?? 0;

    public TierState GetState(GodTreeAchieveConfig achievement) =>
        m_achievements.TryGetValue(achievement.ID, out var entry)
            ? Tier.StateOf(entry.IsGetAward != 0, entry.Progress >= achievement.MaxProgress)
            : TierState.Waiting;

    /// <summary>State of a merit level's reward. A level that the server lists counts as reached.</summary>
    public TierState GetState(GodTreeAchieveLevelAwardConfig level) =>
        Tier.StateOf(m_levelsTaken.GetValueOrDefault(level.Level), m_levelsTaken.ContainsKey(level.Level) || AchieveLevel >= level.Level);

    public bool HaveCanGetAchieveLevelAward() => Config.GetAllAchieveLevelCfg().Exists(level => GetState(level) == TierState.Claimable);

    /// <summary>Whether an achievement's reward is waiting.</summary>
    public bool IsQuickGetAward() => Config.GodTreeAchieveConfigs.Exists(achievement => GetState(achievement) == TierState.Claimable);

    public bool IsHaveRed() => IsQuickGetAward() || HaveCanGetAchieveLevelAward() || (GodTreeIsStart() && Tickets > 0);

    /// <summary>Returns the difficulty that was played last. In a new period it first saves the highest one that suits his power.</summary>
    public uint AutoSelectDifficult(ulong fightVal)
    {
        if (ActivityDataMgr.Instance.GetActivityEntry(Activity) is { } period && Save.LastGodTreePlayOpenTime < period.OpenTime)
        {
            Save.LastGodTreePlayOpenTime = (int)period.OpenTime;
            SaveSelectDifficult(Difficulties.TakeWhile(row => row.FightingNum <= fightVal).LastOrDefault()?.Difficult ?? 1);
        }

        return (uint)Save.LastPlayGodTreeDifficult;
    }
}
