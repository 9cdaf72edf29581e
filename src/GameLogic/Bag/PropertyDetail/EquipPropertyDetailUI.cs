using ResDef;

namespace Q9Game;

/// <summary>Lists all attributes of the hero or of one growth system, with the fight value.</summary>
public sealed class EquipPropertyDetailUI : UIWindow
{
    private static readonly Dictionary<EquipPropertyDetailUIType, Func<int, (long Power, IEnumerable<ResAttrImpactData> Attrs)>> s_sources = new()
    {
        [EquipPropertyDetailUIType.player] = static _ => DataCenterSys.Instance.m_curPlayerData is { } player
            ? (player.FightVal, player.AttrImpactMgr.listEffect.Select(AttrHelper.ToRecord)) : (0, []),
    };

    [Child] private AttrChangeList m_attrs;
    private ZorText m_textPower;

    /// <summary>Registers a feature's fight value and attributes. The function gets the id that the window was opened with.</summary>
    public static void SetSource(EquipPropertyDetailUIType type, Func<int, (long Power, IEnumerable<ResAttrImpactData> Attrs)> source) =>
        s_sources[type] = source;

    public void Init(EquipPropertyDetailUIType type, int id)
    {
        var (power, attrs) = s_sources.GetValueOrDefault(type)?.Invoke(id) ?? (0, []);
        var sum = new ActorAttrImpactMgr($"{type}");
        sum.AddAttrImpact([.. attrs], ratio: 1);
        sum.CalculateAttr();
        m_textPower.Text = $"{power}";
        m_attrs.ShowTotals(sum.listEffect.Select(AttrHelper.ToRecord), roundsUp: type == EquipPropertyDetailUIType.player);
    }
}
