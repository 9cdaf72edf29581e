using System.Runtime.CompilerServices;
using Engine;

namespace Startup.Tests;

/// <summary>The library looks into the program's own folder when it is first asked for. Tests lead <see cref="App.DataPath"/> elsewhere.</summary>
internal static class OwnFiles
{
    [ModuleInitializer]
    internal static void Find() => _ = Assets.Library;
}
