namespace BattleCore;

/// <summary>A damage total, stored as a remainder and the number of times it passed the cap, so that it fits the result's fields.</summary>
public struct CappedDamage
{
    private int m_remainder;

    public int Count { get; private set; }

    public int Remainder
    {
        readonly get => m_remainder;
        set
        {
            var cap = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.RecordMaxDamage);
            m_remainder = value;
            if (value <= cap)
                return;

            // Once is enough: no single hit is near the cap.
            m_remainder -= cap;
            Count++;
        }
    }
}
