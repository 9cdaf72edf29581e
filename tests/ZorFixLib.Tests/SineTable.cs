using System.Runtime.CompilerServices;

namespace ZorFixLib.Tests;

/// <summary>Loads the computed table before the first test, as the game does before the first battle.</summary>
internal static class SineTable
{
    [ModuleInitializer]
    internal static void Load() => Fix64LutData.LoadLut(Fix64LutWriter.Write());
}
