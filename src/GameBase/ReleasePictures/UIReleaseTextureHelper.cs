using Engine;

namespace Q9Game;

/// <summary>Shows the pictures of the start and the login.</summary>
public static class UIReleaseTextureHelper
{
    public const string LOGO_TEXTURE_NAME = "logo", START_TEXTURE_NAME = "start";

    /// <summary>Leaves the image as it is when there is no such picture.</summary>
    public static bool SetReleaseLogo(Image? img, string texName, bool makePixelPerfect) => ReleaseSpriteLoader.LoadTextureFromStream(img, texName, makePixelPerfect);
}
