using ResDef;

namespace Q9Game;

/// <summary>All attributes of the hero, or of one of the things that strengthen him, under its fight value.</summary>
public sealed class EquipPropertyDetailUI : UIWindow
{
    private static readonly Dictionary<EquipPropertyDetailUIType, Func<int, (long Power, IEnumerable<ResAttrImpactData> Attrs)>> s_sources = new()
    {
        [EquipPropertyDetailUIType.player] = static _ => DataCenterSys.Instance.m_curPlayerData is { } player
            ? (player.FightVal, player.AttrImpactMgr.listEffect.Select(AttrHelper.ToRecord)) : (0, []),
    };

    [Child] private AttrChangeList m_attrs;
    private ZorText m_textPower;

    /// <summary>A feature tells what it adds, in any number of entries; it is given the id that the window was opened with.</summary>
    public static void SetSource(EquipPropertyDetailUIType type, Func<int, (long Power, IEnumerable<ResAttrImpactData> Attrs)> source) =>
        s_sources[type] = source;

    public void Init(EquipPropertyDetailUIType type, int id)
    {
        var (power, attrs) = s_sources.GetValueOrDefault(type)?.Invoke(id) ?? (0, []);
        var sum = new ActorAttrImpactMgr($"{type}");
        sum.AddAttrImpact([.. attrs], 1);
        sum.CalculateAttr();
        m_textPower.Text = $"{power}";
        m_attrs.ShowTotals(sum.listEffect.Select(AttrHelper.ToRecord), roundsUp: type == EquipPropertyDetailUIType.player);
    }
}
