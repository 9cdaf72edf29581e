namespace Q9Game;

/// <summary>Properties and functions of the platform. An implementation only overrides what differs from the defaults.</summary>
public interface IPlatform
{
    void Quit()
    {
    }

    bool IsEditorPlatform() => false;

    bool IsPcPlatform() => false;

    bool IsPcOrEditorPlatform() => IsPcPlatform() || IsEditorPlatform();

    bool IsAndroidPlatform() => false;

    bool IsIosPlatform() => false;

    /// <summary>Whether it is a web build or runs in a host app.</summary>
    bool IsWebGLPlatform() => false;

    /// <summary>Whether the game runs without installation.</summary>
    bool IsInstantGame() => false;

    void Vibrate()
    {
    }

    /// <summary>Called when the game's scene is loaded, to remove the launcher.</summary>
    void OnGameAppLoaded()
    {
    }

    /// <summary>Whether resources are preloaded as in a web build.</summary>
    bool IsWebGLMode() => false;

    /// <summary>Whether only a part of the resources is installed, and the others are downloaded during the game.</summary>
    bool IsSmallPkg() => false;
}
