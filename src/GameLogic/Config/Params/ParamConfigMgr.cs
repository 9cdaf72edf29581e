using ResDef;

namespace Q9Game;

/// <summary>The game's tuning numbers. One that the table lacks is 0.</summary>
public sealed class ParamConfigMgr : Singleton<ParamConfigMgr>
{
    private readonly Dictionary<int, float> m_dictVal = [];

    public ParamConfigMgr()
    {
        foreach (var row in ResBinUtil.ReadResBin<FuncParamConfig>() ?? []) m_dictVal[row.FuncID] = row.FuncVal;
    }

    public float GetFloatParam(FuncIdDef paramID) => m_dictVal.GetValueOrDefault((int)paramID);

    /// <summary>Without the fraction, also below zero.</summary>
    public int GetIntParam(FuncIdDef paramID) => (int)GetFloatParam(paramID);
}
