using ResDef;

namespace Q9Game;

/// <summary>Tuning parameters of the game. Those missing in the table are 0.</summary>
public sealed class ParamConfigMgr : Singleton<ParamConfigMgr>
{
    private readonly Dictionary<int, float> m_dictVal = [];

    public ParamConfigMgr()
    {
        foreach (var row in ResBinUtil.ReadResBin<FuncParamConfig>() ?? [])
            m_dictVal[row.FuncID] = row.FuncVal;
    }

    public float GetFloatParam(FuncIdDef paramID) => m_dictVal.GetValueOrDefault((int)paramID);

    /// <summary>The parameter truncated to an integer.</summary>
    public int GetIntParam(FuncIdDef paramID) => (int)GetFloatParam(paramID);
}
