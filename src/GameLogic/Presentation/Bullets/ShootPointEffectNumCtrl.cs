using ResDef;

namespace Q9Game;

/// <summary>Counts and limits the damage areas that are shown at once.</summary>
public sealed class ShootPointEffectNumCtrl : Singleton<ShootPointEffectNumCtrl>
{
    private const int c_unlimited = -1;

    private int m_cnt;

    /// <summary>Whether one more effect may be shown.</summary>
    public bool CheckCnt()
    {
        var cap = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.ShootPointEffectMaxNum);
        return cap == c_unlimited || m_cnt < cap;
    }

    public void AddCnt() => m_cnt++;

    public void FreeCnt() => m_cnt--;
}
