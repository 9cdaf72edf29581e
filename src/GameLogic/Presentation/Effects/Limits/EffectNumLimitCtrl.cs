using ResDef;

namespace Q9Game;

/// <summary>Counts the running effects of each type and checks their limits.</summary>
public sealed class EffectNumLimitCtrl
{
    private const int c_unlimited = -1;

    /// <summary>Limits in the order of <see cref="EffectNumLimitType"/>.</summary>
    private readonly int[] m_effectNumLimitCnt =
    [
        c_unlimited, ParamConfigMgr.Instance.GetIntParam(FuncIdDef.HitEffectMaxNum), ParamConfigMgr.Instance.GetIntParam(FuncIdDef.SkillEffectMaxNum),
        10, 4, 10, 2, 20,
    ];

    private readonly int[] m_effectNumRecord = new int[(int)EffectNumLimitType.MaxEnumCnt];

    /// <summary>Whether one more effect of this kind may be shown.</summary>
    public bool CheckCnt(EffectNumLimitType numLimitType)
    {
        var cap = GetEffectLimitCnt(numLimitType);
        return cap == c_unlimited || m_effectNumRecord[(int)numLimitType] < cap;
    }

    public void AddCnt(EffectNumLimitType numLimitType) => m_effectNumRecord[(int)numLimitType]++;

    public void DecCnt(EffectNumLimitType numLimitType)
    {
        if (--m_effectNumRecord[(int)numLimitType] < 0)
            DLogger.EditorFatal("effectNum error.");
    }

    /// <summary>-1 for no limit.</summary>
    public int GetEffectLimitCnt(EffectNumLimitType numLimitType) => m_effectNumLimitCnt[(int)numLimitType];
}
