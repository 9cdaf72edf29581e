using net;
using ResDef;

namespace Q9Game;

/// <summary>State of a set of skills.</summary>
public enum GrouDataState
{
    None,
    Activation,
    DotActivate, // still locked
}

/// <summary>State of a group of skills within its set.</summary>
public enum CustomChildSkillState
{
    None,
    Using,
    Replaceble,

    /// <summary>The group has to be unlocked first.</summary>
    Activate,
}

/// <summary>Stores the player's unlocked sets of skills, with the selected group of each.</summary>
public sealed class SkillMapDataMgr : DataCenterModule<SkillMapDataMgr>
{
    /// <summary>Stands for all sets in <see cref="GetCustomGroupIsRed"/>.</summary>
    public const int AllSets = -1;

    private readonly Dictionary<uint, CSSkillGroupSetData> m_groupSetList = [];

    private static SkillMapConfigMgr Config => SkillMapConfigMgr.Instance;

    /// <summary>Whether an item unlocks the group. The types 2 and 4 both stand for that.</summary>
    public static bool CostsItem(GroupSkillBankConfig group) => group.ActiveType is 2 or 4;

    public static bool CanPay(GroupSkillBankConfig group) => CostsItem(group) && ActorHelper.GetItemNum(group.ActiveParam[0]) >= group.ActiveParam[1];

    public override void OnRoleLogout() => m_groupSetList.Clear();

    public void UpdateCSSkillHandbookData(CSSkillHandbookData data)
    {
        foreach (var set in data.GroupSetList)
        {
            var isNew = !m_groupSetList.ContainsKey(set.GroupSetID);
            m_groupSetList[set.GroupSetID] = ProtoUtil.Copy(set)!;
            if (isNew && data.IsAll == 0)
                GameEvent.Get<ISkillMapUI>().OnSkillUnlockDataChange(set.CurGroupID);
        }
    }

    /// <summary>The selected group; for a locked set the first one.</summary>
    public GroupSkillBankConfig? GetShownGroup(uint groupSetId) => m_groupSetList.TryGetValue(groupSetId, out var set)
        ? Config.GetGroupSkillBank(set.CurGroupID)
        : Config.GroupAllSetIDGetGroupSkillBank(groupSetId).FirstOrDefault();

    public GrouDataState GetGroupSetDataState(uint groupSetId) => m_groupSetList.ContainsKey(groupSetId) ? GrouDataState.Activation : GrouDataState.DotActivate;

    public CustomChildSkillState GetGroupDataState(uint groupSetId, uint groupId)
    {
        if (!m_groupSetList.TryGetValue(groupSetId, out var set))
            return CustomChildSkillState.None;

        if (set.CurGroupID == groupId)
            return CustomChildSkillState.Using;

        return set.GroupList.Contains(groupId) ? CustomChildSkillState.Replaceble : CustomChildSkillState.Activate;
    }

    /// <summary>Whether the player can unlock a group in the set.</summary>
    public bool GetCustomGroupIsRed(int groupSetId) => Config.GetCustomGroupInfo()
        .Where(set => groupSetId == AllSets || set.GroupSetID == groupSetId)
        .SelectMany(static set => Config.GroupAllSetIDGetGroupSkillBank(set.GroupSetID))
        .Any(group => GetGroupDataState(group.GroupSetID, group.GroupID) == CustomChildSkillState.Activate && CanPay(group));

    public bool HasRedPoint() => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_PET_GROUPCUSTOM) && GetCustomGroupIsRed(AllSets);
}
