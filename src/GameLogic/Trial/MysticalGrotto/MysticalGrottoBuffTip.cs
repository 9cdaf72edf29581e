using ResDef;

namespace Q9Game;

/// <summary>Presents the buffs that the last stones have given, one after the other.</summary>
public sealed class MysticalGrottoBuffTip : GetRewardUI
{
    private readonly List<MysticalGrottoBuffItem> m_buffs = [];

    public void Init(IEnumerable<MysticalGrottoCostConfig> buffs) =>
        RevealItems(m_buffs, null, [.. buffs], static (item, buff) => item.Init(MysticalGrottoDataMgr.FaceOf(buff)));
}
