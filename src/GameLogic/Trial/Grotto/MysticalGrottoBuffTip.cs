using ResDef;

namespace Q9Game;

/// <summary>Shows newly found buffs, one after the other.</summary>
public sealed class MysticalGrottoBuffTip : GetRewardUI
{
    private readonly List<MysticalGrottoBuffItem> m_buffs = [];

    public void Init(IEnumerable<MysticalGrottoCostConfig> buffs) =>
        RevealItems(m_buffs, null, [.. buffs], static (item, buff) => item.Init(MysticalGrottoDataMgr.GetBuffDisplay(buff)));
}
