using BattleCore;

namespace ContentBuilder;

/// <summary>Writes the sine table of battles, so that they calculate the same on every machine.</summary>
internal static class SineTable
{
    public static void Write(Build build) => build.Write("Config/FixLibData/Fix64LutData.bytes", Fix64LutWriter.Write());
}
