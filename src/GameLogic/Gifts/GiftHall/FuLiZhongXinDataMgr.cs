using net;
using ResDef;

namespace Q9Game;

/// <summary>The welfare centre: functions that the server groups behind one button of the home screen. Their own buttons are hidden.</summary>
public sealed class FuLiZhongXinDataMgr : BaseLogicSys<FuLiZhongXinDataMgr>
{
    private readonly Dictionary<FuncType, Member> m_members = [];
    private CSWelfareCenterConfigEntry[] m_entries = [];
    private CSWelfareCenterParamConfigEntry[] m_params = [];

    /// <summary>Events after which a function may appear, disappear, or change its red dot.</summary>
    public int[] DataEvents => [IFuLiZhongXinUI_Event.UpdateFuLiZhongXinData, .. m_members.Values.SelectMany(static member => member.Events)];

    /// <summary>Registers a function that the server may list. Functions that aren't registered have no red dot and open nothing.</summary>
    public void AddMember(FuncType func, Func<bool> isShown, Func<bool> isRed, Action open, params int[] events) =>
        m_members[func] = new(isShown, isRed, open, events);

    public override void OnRoleLogout()
    {
        m_entries = [];
        m_params = [];
    }

    /// <summary>Replaces the functions. Parameters keep their first value until logout.</summary>
    public void UpdateFuLiZhongXinConfigData(CSNotifyWelfareCenterConfig cfg)
    {
        m_entries = [.. cfg.Config.Data.OrderBy(static entry => entry.SortIndex)];
        m_params = [.. m_params.Concat(cfg.Param.Data).DistinctBy(static param => param.FuncID)];
        GameEvent.Get<IFuLiZhongXinUI>().UpdateFuLiZhongXinData();
    }

    /// <summary>The functions that are open now.</summary>
    public CSWelfareCenterConfigEntry[] GetCfgList() => Array.FindAll(m_entries, IsShow);

    public bool IsHaveActivity(FuncType func) => m_members.ContainsKey(func) && m_entries.Any(entry => entry.SysID == (int)func);

    public bool GetActivityRed(int func) => MemberOf(func)?.IsRed() ?? false;

    public void OpenActivityUI(int func) => MemberOf(func)?.Open();

    /// <summary>The value of a parameter; empty if the server sent none.</summary>
    public string GetParamType(FuLiZhongXinParamType type) => Array.Find(m_params, param => param.FuncID == (uint)type)?.FuncParam ?? "";

    private Member? MemberOf(int func) => m_members.GetValueOrDefault((FuncType)func);

    private bool IsShow(CSWelfareCenterConfigEntry entry) => FuncOpenMgr.Instance.CheckFuncOpen((FuncType)entry.SysID)
        && (entry.ActivityTypeID == 0 || ActivityDataMgr.Instance.IsActivtyOpen((ActivityType)entry.ActivityTypeID))
        && (MemberOf(entry.SysID)?.IsShown() ?? true);

    private sealed record Member(Func<bool> IsShown, Func<bool> IsRed, Action Open, int[] Events);
}
