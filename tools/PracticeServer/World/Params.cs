/*
 * Scans the FuncParamConfig rows for the id, anew at each call.
 */
using ResDef;

namespace PracticeServer.World;

/// <summary>The game's tuning numbers.</summary>
public static class Params
{
    public static uint Of(FuncIdDef id) => (uint)Tables<FuncParamConfig>.Rows.Find(row => row.FuncID == (int)id)!.FuncVal;
}
