using System.Reflection;

namespace ContentBuilder;

/// <summary>Assemblies with the record classes of tables, the enumerations, and the elements of templates.</summary>
internal static class Code
{
    public static Assembly[] Assemblies { get; } =
    [
        typeof(ResDef.TextConfig).Assembly,
        typeof(BattleCore.FuncParamConfig).Assembly,
        typeof(Q9Game.DPlatform).Assembly,
        typeof(Q9Game.StartupUITextIDBinder).Assembly,
        typeof(Q9Game.TextDefine).Assembly,
    ];
}
