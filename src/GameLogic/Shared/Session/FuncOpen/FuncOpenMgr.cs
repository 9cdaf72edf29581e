using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The functions that the server has unlocked for the player. None is locked again before the logout.</summary>
public sealed class FuncOpenMgr : DataCenterModule<FuncOpenMgr>, ILoginData
{
    private readonly HashSet<uint> m_openFuncList = [];

    /// <summary>Positions of the functions' buttons on the screen, to which the announcement's icon flies.</summary>
    private readonly Dictionary<FuncType, Transform> m_curTransforms = [];

    /// <summary>Whether the functions that were already unlocked at the login are known.</summary>
    private bool m_initOpenList;

    public override void Init() => GameClient.Instance.Listen<CSGuideFuncOpenedRes>(CheckOpenList);

    public override void OnRoleLogout()
    {
        m_initOpenList = false;
        m_openFuncList.Clear();
        m_curTransforms.Clear();
    }

    public void OnLoginData() => GameClient.Instance.SendRequest<CSGuideFuncOpenedReq, CSGuideFuncOpenedRes>(needShowWaitUI: false);

    public void AddTransform(FuncType funcType, Transform transform) => m_curTransforms[funcType] = transform;

    public void RemoveTransform(FuncType funcType) => m_curTransforms.Remove(funcType);

    public Transform? GetTransform(FuncType funcType) => m_curTransforms.GetValueOrDefault(funcType);

    /// <summary>Whether a function is unlocked. FUNC_TYPE_NONE always is.</summary>
    /// <param name="showTips">Whether the player is told how to unlock it if it is locked.</param>
    public bool CheckFuncOpen(FuncType funcType, bool showTips = false)
    {
        if (funcType == FuncType.FUNC_TYPE_NONE || m_openFuncList.Contains((uint)funcType))
            return true;

        if (showTips && FuncOpenCfgMgr.Instance.GetFuncOpenCfg((uint)funcType) is { } cfg)
            UISys.Mgr.ShowTipMsg(cfg.NotOpenTipsDesc);

        return false;
    }

    /// <summary>Stores which functions are unlocked, and announces new ones. The first list after the login isn't announced.</summary>
    public void CheckOpenList(CSGuideFuncOpenedRes res)
    {
        List<uint> opened = [.. res.FuncOpenedList.Where(m_openFuncList.Add)];
        if (m_initOpenList)
            opened.ForEach(static type => GameEvent.Get<IFuncOpenLogic>().OnFuncOpen((FuncType)type));

        m_initOpenList = true;
        GameEvent.Get<IFuncOpenLogic>().OnFuncOpenDataChange(new(opened));
    }
}
