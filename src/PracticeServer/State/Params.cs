using ResDef;

namespace PracticeServer;

/// <summary>Reads balance values from the table FuncParamConfig.</summary>
public static class Params
{
    /// <summary>The value; 0 when it isn't in the table.</summary>
    public static uint Of(FuncIdDef id) => (uint)(Tables<FuncParamConfig>.Rows.Find(row => row.FuncID == (int)id)?.FuncVal ?? 0);
}
