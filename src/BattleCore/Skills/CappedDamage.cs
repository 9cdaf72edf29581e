namespace BattleCore;

/// <summary>A sum of damage that fits a record: past a cap it starts again, and the caps are counted.</summary>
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
