using Engine;

namespace Q9Game;

/// <summary>Platform functions of a desktop build.</summary>
public sealed class DesktopPlatform : IPlatform
{
    public void Quit() => App.Quit();

    public bool IsPcPlatform() => true;

    /// <summary>Flashes the window, as a desktop can't vibrate.</summary>
    public void Vibrate() => App.RequestAttention();

    public bool IsWebGLMode() => WebServices.IsWebMode;

    public void OnGameAppLoaded() => XGameStartup.DestroyStartupGo();
}
