using System.Globalization;
using System.Runtime.CompilerServices;

/// <summary>
/// Lets each program write numbers and dates in the same way on every machine. The project file's InvariantGlobalization alone doesn't: the variable
/// DOTNET_SYSTEM_GLOBALIZATION_INVARIANT overrides it.
/// </summary>
internal static class SameCulture
{
    [ModuleInitializer]
    internal static void Apply() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
