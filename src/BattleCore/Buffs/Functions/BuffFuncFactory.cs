namespace BattleCore;

public static class BuffFuncFactory
{
    /// <summary>Null for a buff without a function.</summary>
    public static BuffBaseFunc? CreateFunc(BuffFuncType funcType) => funcType switch
    {
        BuffFuncType.FuncAddBianShenNum => new BuffAddBianShenNumFunc(),
        _ => null,
    };
}
