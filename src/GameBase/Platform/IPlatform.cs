namespace Q9Game;

/// <summary>What the game runs on. An implementation says only what is true of its platform.</summary>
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

    bool IsWebGLPlatform() => false;

    bool IsInstantGame() => false;

    void Vibrate()
    {
    }

    /// <summary>The game's own scene stands, so the launcher can go.</summary>
    void OnGameAppLoaded()
    {
    }

    bool IsWebGLMode() => false;

    /// <summary>Installed with a part of the resources; the others come while the game is played.</summary>
    bool IsSmallPkg() => false;
}
