namespace BattleCore;

/// <summary>Table of the effects of broken elements.</summary>
public sealed class AttrDataConfigMgr : FSingleton<AttrDataConfigMgr>
{
    public ElementBreakConfig? ElementBreak { get; } = ResBinUtil.ReadOneConfig<ElementBreakConfig>();
}
