namespace BattleCore;

/// <summary>A damage total, stored as a remainder and the number of times it passed the cap, so that it fits the result's fields.</summary>
public struct CappedDamage
{
    private int m_rest;

    public int Count { get; private set; }

    public int Rest
    {
        readonly get => m_rest;
        set
        {
            int cap = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.RecordMaxDamage);
            m_rest = value;
            if (value <= cap)
                return;
            m_rest -= cap;
            Count++;
        }
    }
}
