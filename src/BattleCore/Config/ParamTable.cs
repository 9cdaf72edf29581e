using ProtoBase;

namespace BattleCore;

/// <summary>Tuning parameters by id. Missing ones are 0; of duplicates the last row counts.</summary>
public sealed class ParamTable<T> where T : BProtoBaseStruct, new()
{
    private readonly Dictionary<uint, FP> m_dictVal = [];

    public ParamTable(Func<T, uint> convKey, Func<T, FP> convValue)
    {
        foreach (var row in ResBinUtil.ReadResBin<T>() ?? [])
            m_dictVal[convKey(row)] = convValue(row);
    }

    public FP GetFloatParam(uint paramID) => m_dictVal.GetValueOrDefault(paramID);

    /// <summary>Rounded down.</summary>
    public int GetIntParam(uint paramID) => GetFloatParam(paramID).AsInt();
}
