using net;
using ResDef;

namespace Q9Game;

/// <summary>State of the reward for a stage.</summary>
public enum FireworksRewardState
{
    HasGet = 1,

    /// <summary>Reached, and not claimed yet.</summary>
    NotGet = 2,
    NotReached = 3,
}

/// <summary>The rocket night: its prizes (the eggs), tasks and packs that give rockets, and the stages that the whole server reaches together.</summary>
public sealed class FireworksDataMgr : BaseLogicSys<FireworksDataMgr>, ILoginData
{
    private readonly HashSet<uint> m_takenStages = [];
    private readonly Dictionary<uint, uint> m_progress = [];
    private uint m_chosenBootyId;

    public CSYanHuaActParamCfg Param { get; private set; } = new();

    /// <summary>Stage 1 is at index 0.</summary>
    public CSYanHuaActStageBootyCfgEntry[] Stages { get; private set; } = [];

    /// <summary>The first one is the big egg.</summary>
    public CSYanHuaActCellEntry[] Cells { get; private set; } = [];

    /// <summary>The tasks that earn rockets.</summary>
    public CSYanHuaActGetItemCfgEntry[] Conditions { get; private set; } = [];

    /// <summary>The packs of rockets on sale.</summary>
    public CSYanHuaBuyItemCfgEntry[] Bargains { get; private set; } = [];

    /// <summary>Rockets that all players have earned.</summary>
    public uint SvrTotalItemCnt { get; private set; }

    /// <summary>Rockets that the player has earned.</summary>
    public uint PlayerItemCnt { get; private set; }

    /// <summary>Whether the player skips the animation.</summary>
    public bool IsJumpAni { get; set; }

    public static bool IsOpen => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_YANHUA);

    private IEnumerable<int> ClaimableGroups => Stages
        .Where((_, index) => GetStageRewardState((uint)index + 1) == FireworksRewardState.NotGet)
        .Select(static stage => stage.GroupID);

    public void OnLoginData()
    {
        if (IsOpen)
            GameClient.Instance.SendOneWay<CSQueryYanHuaActSvrItemCntReq>();
    }

    public void UpdateFireworksActCfg(CSNotifyYanHuaActCfg push)
    {
        Param = push.YanHuaActParamCfg;
        Stages = [.. push.StageBootyCfgList];
        Cells = [.. push.YanHuaActCellList];
        Conditions = [.. push.GetItemCfgList];
        Bargains = [.. push.BuyItemCfgList];
        RaiseDataChange();
    }

    public void UpdateItemCnt(uint ofAll, uint own)
    {
        SvrTotalItemCnt = ofAll;
        PlayerItemCnt = own;
        RaiseDataChange();
    }

    public void UpdateOptionalBooty(CSYanHuaActOptionalBootyNotify push)
    {
        if (push.OptionalBootyLen == 0)
            return;

        m_chosenBootyId = push.YanHuaActOptionalBootyList[0].OptionalBootyID;
        RaiseDataChange();
    }

    /// <summary>Adds the stages whose reward is claimed. An empty message clears them all.</summary>
    public void UpdatePlayerBootyRecord(CSNotifyPlayerStageBootyRecord push)
    {
        if (push.RecordCnt == 0)
            m_takenStages.Clear();

        m_takenStages.UnionWith(push.StageList);
        RaiseDataChange();
    }

    /// <summary>Updates the progress of the tasks in the message. An empty message clears that of all.</summary>
    public void UpdateFireworksItemConData(CSNotifyGetYanHuaItemCondition push)
    {
        if (push.YanHuaGetTypeCnt == 0)
            m_progress.Clear();

        foreach (var entry in push.YanHuaGetItemList)
            m_progress[entry.GetItemType] = entry.RecordCnt;

        RaiseDataChange();
    }

    /// <summary>The prize that the player has chosen for the cell, else its first one.</summary>
    public CSOptionalBootyEntry? PrizeOf(CSYanHuaActCellEntry cell)
    {
        var prizes = cell.OptionalBootyList;
        return prizes.FirstOrDefault(prize => cell.IsOptional != 0 && prize.BootyID == m_chosenBootyId) ?? prizes.FirstOrDefault();
    }

    public FireworksRewardState GetStageRewardState(uint stage)
    {
        if (m_takenStages.Contains(stage))
            return FireworksRewardState.HasGet;

        var isReached = Stages.ElementAtOrDefault((int)stage - 1) is { } cfg && PlayerItemCnt >= cfg.PersonalTarget && SvrTotalItemCnt >= cfg.SvrTarget;
        return isReached ? FireworksRewardState.NotGet : FireworksRewardState.NotReached;
    }

    /// <summary>The player's progress in a task.</summary>
    public uint GetItemHasFinishCnt(uint getType) => m_progress.GetValueOrDefault(getType);

    /// <summary>Whether rockets for a task can be claimed.</summary>
    public bool CheckCanGetItem() => IsOpen && Conditions.Any(condition => GetItemHasFinishCnt(condition.GetType) >= condition.Param);

    /// <summary>Whether a group of stages before this one, or after it, has a reward to claim.</summary>
    public bool CheckIsleftOfRightRed(int group, bool isLeft) => ClaimableGroups.Any(other => isLeft ? other < group : other > group);

    /// <summary>The last open group of stages. A group opens when the server has reached all stages of the one before it.</summary>
    public int GetNowMaxGroup() => Stages.Select(static stage => stage.GroupID)
        .Where(group => Stages.Where(stage => stage.GroupID == group - 1).All(stage => stage.SvrTarget <= SvrTotalItemCnt)).Append(1).Max();

    /// <summary>The first group with a reward to claim, else the one that the server is working on.</summary>
    public int GetNowShowGroup() => ClaimableGroups.Where(group => group <= GetNowMaxGroup()).Order()
        .FirstOrDefault(Stages.FirstOrDefault(stage => stage.SvrTarget > SvrTotalItemCnt)?.GroupID ?? 1);

    /// <summary>Whether the player can claim something or shoot a rocket, for the red dot.</summary>
    public bool CheckCanOperate() => CheckCanGetItem()
        || ClaimableGroups.Any()
        || (IsOpen && Param.YanHuaItemID != 0 && ActorHelper.GetItemNum(Param.YanHuaItemID) > 0);

    public override void OnRoleLogout()
    {
        SvrTotalItemCnt = 0;
        PlayerItemCnt = 0;
        m_chosenBootyId = 0;
        IsJumpAni = false;
        Param = new();
        Stages = [];
        Cells = [];
        Conditions = [];
        Bargains = [];
        m_takenStages.Clear();
        m_progress.Clear();
    }

    private static void RaiseDataChange() => GameEvent.Get<IFireworksUI>().FireworksDataChange();
}
