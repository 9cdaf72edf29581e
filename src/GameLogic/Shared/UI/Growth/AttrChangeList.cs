using Engine;
using ResDef;

namespace Q9Game;

/// <summary>What is shown behind the current value of an attribute.</summary>
public enum NextAttr
{
    Total, // the value after the next upgrade, behind an arrow
    Gain, // what the next upgrade adds
    GainInBrackets,
}

/// <summary>
/// Shows attributes with their current value and the one after the next upgrade.
/// Template element: <c>AttrChangeList</c>, or <c>m_attrs</c> of an <c>AttrScroll</c>, which holds any number.
/// </summary>
public sealed class AttrChangeList : UIWindowWidget
{
    /// <summary>The smallest percentage that is shown: 0.01%.</summary>
    private const float c_minShare = 0.0001f;

    private readonly List<AttrChangeLine> m_lines = [];
    private SceneObject m_itemAttrChange;

    public NextAttr Next { get; set; }

    /// <summary>Subtracts the attribute's base value, which every player has.</summary>
    public static ResAttrImpactData SubtractBase(ResAttrImpactData attr) =>
        new() { DataType = attr.DataType, AddType = attr.AddType, Value = attr.Value - (GetConfig(attr)?.FightValCalcBase ?? 0) };

    /// <summary>Shows the totals without the base values that every player has. Hidden attributes, and those that would read 0, are left out.</summary>
    /// <param name="inBattle">A battle hides other attributes than the home screens do.</param>
    /// <param name="roundsUp">Shows amounts between 0 and 1 as 1.</param>
    public void ShowTotals(IEnumerable<ResAttrImpactData> attrs, bool inBattle = false, bool roundsUp = false)
    {
        var totals = SumWithoutBase(attrs).Select(total => roundsUp && !IsShare(total) && total.Value is > 0 and < 1 ? total.WithValue(1) : total);
        ShowSums(totals.Where(total => IsShown(total, inBattle)));
    }

    /// <summary>Shows what each group adds to each attribute, one group after the other.</summary>
    public void ShowSums(params IEnumerable<ResAttrImpactData>[] groups)
    {
        var sums = groups.SelectMany(Sum).Select(ToRecord).Select(AttrHelper.GetSumDisplayInfo).OfType<AttrDisplayInfo>();
        ShowLines([.. sums.Select(static line => (line.attrName, line.strVal, (string?)null))]);
    }

    /// <summary>Shows a line for each listed attribute with its total, without the base value that every player has; "+0" if there is none.</summary>
    public void ShowAll(IEnumerable<ResAttrImpactData> attrs, IEnumerable<AttrDataConfig> listed)
    {
        var totals = SumWithoutBase(attrs).ToLookup(static total => (int)total.DataType);
        var named = listed.Where(static config => config.AttrName.Length > 0);
        ShowLines([.. named.SelectMany(config => Values(config).Select(value => (config.AttrName, value, (string?)null)))]);

        IEnumerable<string> Values(AttrDataConfig config) =>
            totals[config.AttrID].Select(FormatColored).DefaultIfEmpty(G.R(TextDefine.ID_LABEL_CHANGE_NONE, "+0"));
    }

    /// <summary>Shows the current and the next values. Entries of the same attribute are added up, empty ones left out.</summary>
    /// <param name="next">Null if there is no next upgrade.</param>
    /// <param name="shareSuffix">Appended to the names of attributes that are raised by a percentage.</param>
    /// <param name="onlyChanges">Shows no next value for attributes that the next upgrade doesn't change.</param>
    /// <param name="hasPlus">Writes values as bonuses: "+20".</param>
    public void ShowAttrs(
        IEnumerable<ResAttrImpactData>? now, IEnumerable<ResAttrImpactData>? next = null, string shareSuffix = "", bool onlyChanges = false,
        bool hasPlus = false)
    {
        var (before, after) = (Sum(now), Sum(next));
        ShowLines([.. before.Keys.Union(after.Keys).Select(key =>
        {
            var (old, then) = (before.GetValueOrDefault(key), after.GetValueOrDefault(key));
            var hasNext = next is not null && !(onlyChanges && old == then);
            return (GetName(key, shareSuffix), Format(key, old, hasPlus), hasNext ? FormatNext(key, old, then, hasPlus) : null);
        })]);
    }

    /// <summary>Shows the next values, and beside them what they add to the current ones; nothing beside an attribute that is new.</summary>
    public void ShowNextWithGains(IEnumerable<ResAttrImpactData>? now, IEnumerable<ResAttrImpactData> next, string shareSuffix)
    {
        Next = NextAttr.Gain;
        var before = Sum(now);
        ShowLines([.. Sum(next).Select(attr =>
        {
            var name = GetName(attr.Key, shareSuffix);
            var (type, add) = attr.Key;
            var value = attr.Value;
            return before.TryGetValue(attr.Key, out var old) && old != value
                ? (name, Format(attr.Key, value), AttrHelper.GetGain(type, add, old, value))
                : (name, Format(attr.Key, value, hasPlus: true), (string?)null);
        })]);
        m_lines.ForEach(static line => line.MarkGain());
    }

    public void ShowLines(params ReadOnlySpan<(string Name, string Now, string? Next)> lines)
    {
        AdjustIconNum(m_lines, lines.Length, transform, m_itemAttrChange);
        var hasNextColumn = false;
        foreach (var line in lines)
            hasNextColumn |= line.Next is not null;

        for (var i = 0; i < lines.Length; i++)
            m_lines[i].Init(lines[i].Name, lines[i].Now, lines[i].Next, Next == NextAttr.Total, hasNextColumn);
    }

    private static AttrDataConfig? GetConfig(ResAttrImpactData attr) => AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(attr.DataType);

    private static string GetName((int Type, byte Add) key, string shareSuffix) =>
        AttrHelper.GetAttributeNameByAttrId(key.Type) + (key.Add == (byte)ActorAttrAddType.SUM_PERCENT_VAL ? shareSuffix : "");

    private static IEnumerable<ResAttrImpactData> SumWithoutBase(IEnumerable<ResAttrImpactData> attrs) =>
        Sum(attrs).Select(ToRecord).Select(SubtractBase);

    private static ResAttrImpactData ToRecord(KeyValuePair<(int Type, byte Add), float> sum) =>
        new() { DataType = (short)sum.Key.Type, AddType = sum.Key.Add, Value = sum.Value };

    /// <summary>Formats the value in the colour of a gain or a loss.</summary>
    private static string FormatColored(ResAttrImpactData total)
    {
        var colour = total.Value switch
        {
            > 0 => TextDefine.ID_LABEL_CHANGE_BETTER,
            < 0 => TextDefine.ID_LABEL_CHANGE_WORSE,
            _ => TextDefine.ID_LABEL_CHANGE_NONE,
        };
        return G.R(colour, AttrHelper.GetSumDisplayInfo(total)!.strVal);
    }

    private static bool IsShown(ResAttrImpactData total, bool inBattle) =>
        GetConfig(total) is { } config && (inBattle ? config.IsBattleShow : config.IsShow) != 0
        && total.Value >= (IsShare(total) ? c_minShare : 1);

    private static bool IsShare(ResAttrImpactData attr) => attr.AddType != (byte)ActorAttrAddType.ABSOLUTE_VAL || GetConfig(attr)?.IsShowPercent == 1;

    private static Dictionary<(int Type, byte Add), float> Sum(IEnumerable<ResAttrImpactData>? attrs) =>
        (attrs ?? []).Where(static attr => attr.DataType != 0).GroupBy(static attr => ((int)attr.DataType, attr.AddType))
            .ToDictionary(static same => same.Key, static same => same.Sum(static attr => attr.Value));

    private static string Format((int Type, byte Add) key, float value, bool hasPlus = false) => hasPlus
        ? AttrHelper.GetSignedValue(key.Type, key.Add, value)
        : AttrHelper.GetAttrDisplayInfo(key.Type, key.Add, value)?.strVal ?? "";

    private string FormatNext((int Type, byte Add) key, float now, float next, bool hasPlus) => Next switch
    {
        NextAttr.Total => Format(key, next, hasPlus),
        NextAttr.Gain => AttrHelper.GetGain(key.Type, key.Add, now, next),
        _ => $"({AttrHelper.GetGain(key.Type, key.Add, now, next)})",
    };
}

/// <summary>A line of an <see cref="AttrChangeList"/>.</summary>
public sealed class AttrChangeLine : UIWindowWidget
{
    private static readonly Color s_gain = UICommonCfg.ParseColor("3d6b4b"), s_unchanged = UICommonCfg.ParseColor("7a6f60");

    private ZorText m_textChangeName, m_textChangeNow, m_textChangeNext;
    private SceneObject m_goChangeNext, m_goChangeArrow;

    /// <param name="hasNextColumn">Keeps the column of the next value free if this line has none, as others have one.</param>
    public void Init(string name, string now, string? next, bool hasArrow, bool hasNextColumn)
    {
        m_textChangeName.Text = name;
        m_textChangeNow.Text = now;
        m_textChangeNext.Text = next ?? "";
        m_textChangeNext.Color = next == now || next is "+0" or "+0%" ? s_unchanged : s_gain;
        m_goChangeNext.SetActive(hasNextColumn);
        m_goChangeArrow.SetActive(hasArrow && next is not null);
    }

    /// <summary>Marks what the next value adds with an upward arrow.</summary>
    public void MarkGain()
    {
        UICommonCfg.SetSprite(m_goChangeArrow.Get<Image>(), "mark_up");
        m_goChangeArrow.SetActive(m_textChangeNext.Text.StartsWith('+'));
    }
}
