/*
 * Forwards quitting to ZorLib, which also informs the Java side, and vibration to the interop; it
 * holds no state.
 */
namespace Q9Game;

/// <summary>An Android phone.</summary>
public sealed class PlatformImp(IAndroidInterop interop, ZorLib lib) : IPlatform
{
    public void Quit() => lib.DoQuit();

    public bool IsAndroidPlatform() => true;

    public void Vibrate() => interop.Vibrate();

    public void OnGameAppLoaded() => XGameStartup.DestroyStartupGo();
}
