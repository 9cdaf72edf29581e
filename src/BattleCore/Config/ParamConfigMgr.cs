namespace BattleCore;

/// <summary>The battle's tuning parameters. GameLogic has a class of the same name: see <see cref="LevelCfgMgr"/>.</summary>
public sealed class ParamConfigMgr : FSingleton<ParamConfigMgr>
{
    private readonly ParamTable<FuncParamConfig> m_dictVal = new(cfg => (uint)cfg.FuncID, cfg => cfg.FuncVal);

    public FP GetFloatParam(FuncIdDef paramID) => m_dictVal.GetFloatParam((uint)paramID);

    /// <summary>Rounded down.</summary>
    public int GetIntParam(FuncIdDef paramID) => m_dictVal.GetIntParam((uint)paramID);
}
