using System.Runtime.CompilerServices;
using Engine;

namespace Startup.Tests;

/// <summary>Creates the asset library before any test changes <see cref="App.DataPath"/>, because it reads that path only once.</summary>
internal static class AssetLibrarySetup
{
    [ModuleInitializer]
    internal static void Create() => _ = Assets.Library;
}
