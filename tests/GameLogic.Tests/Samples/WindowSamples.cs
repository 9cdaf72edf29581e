using System.Reflection;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>
/// Opens windows with sample data, by the static method <c>Fill</c> that takes the window, in any class of this project named
/// <c>...Samples</c>. A window without one opens without data.
/// </summary>
public static class WindowSamples
{
    private static readonly Dictionary<Type, MethodInfo> s_fill = typeof(WindowSamples).Assembly.GetTypes()
        .Where(static t => t.Name.EndsWith("Samples", StringComparison.Ordinal) && t != typeof(WindowSamples))
        .SelectMany(static t => t.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .Where(static m => m.Name == nameof(Fill))
        .ToDictionary(static m => m.GetParameters()[0].ParameterType);

    private static readonly MethodInfo s_open = typeof(WindowSamples).GetMethod(nameof(OpenAs), BindingFlags.Static | BindingFlags.NonPublic)!;

    /// <summary>Opens the window and fills it.</summary>
    public static void Open(Type window) => s_open.MakeGenericMethod(window).Invoke(null, null);

    private static void OpenAs<T>() where T : UIWindow, new() => UISys.Mgr.ShowWindowAsync<T>(Fill);

    private static void Fill(UIWindow window) => s_fill.GetValueOrDefault(window.GetType())?.Invoke(null, [window]);
}
