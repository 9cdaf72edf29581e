namespace BattleCore;

/// <summary>What breaking an element does.</summary>
public sealed class AttrDataConfigMgr : FSingleton<AttrDataConfigMgr>
{
    public ElementBreakConfig? ElementBreak { get; } = ResBinUtil.ReadOneConfig<ElementBreakConfig>();
}
