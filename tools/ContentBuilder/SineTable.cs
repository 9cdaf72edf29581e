using BattleCore;

namespace ContentBuilder;

/// <summary>The sines that battles calculate with, the same on every machine.</summary>
internal static class SineTable
{
    public static void Write(Build build) => build.Write("Config/FixLibData/Fix64LutData.bytes", Fix64LutWriter.Write());
}
