using ProtoBase;

namespace BattleCore;

/// <summary>A tuning parameter of the battle.</summary>
[Record]
public partial class FuncParamConfig
{
    public int FuncID; // a FuncIdDef
    public FP FuncVal;
}
