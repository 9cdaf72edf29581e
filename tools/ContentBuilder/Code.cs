using System.Reflection;

namespace ContentBuilder;

/// <summary>The game's code, which tells the builder what tables and templates may hold.</summary>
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
