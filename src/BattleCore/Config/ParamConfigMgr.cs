namespace BattleCore;

/// <summary>The battle's tuning parameters; one that is missing is 0.</summary>
public sealed class ParamConfigMgr : FSingleton<ParamConfigMgr>
{
    private readonly Dictionary<int, FP> m_dictVal = [];

    public ParamConfigMgr()
    {
        foreach (FuncParamConfig row in ResBinUtil.ReadResBin<FuncParamConfig>() ?? [])
            m_dictVal[row.FuncID] = row.FuncVal;
    }

    public FP GetFloatParam(FuncIdDef id) => m_dictVal.GetValueOrDefault((int)id);

    /// <summary>Rounded down.</summary>
    public int GetIntParam(FuncIdDef id) => GetFloatParam(id).AsInt();
}
