using ZorGame;

namespace BattleCore;

/// <summary>The temporary modifiers for the whole battle, and their sums.</summary>
public sealed class BattleContextGlobalAttr : BattleSystem
{
    private readonly List<ContextAttrData> m_listAttr = [];

    public BattleContextAttrData m_attrData { get; } = new();

    /// <summary>Changes an attribute of the whole battle for some time. Changes of the same attribute add up.</summary>
    /// <param name="durTime">Seconds; 0 or less: for the whole battle.</param>
    public void AddAttrData(BattleContextAttrType attrType, FP val, FP durTime)
    {
        m_listAttr.Add(new ContextAttrData(attrType, val, durTime, Context.time));
        RefreshAttrData();
    }

    public override void FixedUpdate()
    {
        var now = Context.time;
        var expired = false;
        for (var i = m_listAttr.Count - 1; i >= 0; i--)
        {
            if (!m_listAttr[i].IsExpired(now))
                continue;

            m_listAttr.RemoveAt(i);
            expired = true;
        }

        if (expired)
            RefreshAttrData();
    }

    public void RefreshAttrData()
    {
        m_attrData.m_bulletDecSpeed = FP.Zero;
        foreach (var attr in m_listAttr)
        {
            if (attr.m_type == BattleContextAttrType.ContextAttrBulletSpeed)
                m_attrData.m_bulletDecSpeed += attr.m_val;
            else
                BLogger.EditorFatal("invalid context attr type: {0}", (int)attr.m_type);
        }
    }
}
