using Engine;

namespace Q9Game;

/// <summary>Shows the images of the launcher and the login screen.</summary>
public static class UIReleaseTextureHelper
{
    public const string LOGO_TEXTURE_NAME = "logo", START_TEXTURE_NAME = "start", LOGIN_TEXTURE_NAME = "login", LOADING_TEXTURE_NAME = "loading";

    /// <summary>Shows a picture in an image. Does nothing if the picture is missing.</summary>
    public static bool SetReleaseLogo(Image? img, string texName, bool makePixelPerfect, bool hideWhenLoadingWebGl = true) => MiniGameLib.IsMiniGame()
        ? ReleaseSpriteLoader.Instance.LoadTextureForWebGL(img, texName, makePixelPerfect, hideWhenLoadingWebGl)
        : ReleaseSpriteLoader.LoadTextureFromStream(img, texName, makePixelPerfect);

    public static void CancelSetTexture(Image img)
    {
        if (MiniGameLib.IsMiniGame())
            ReleaseSpriteLoader.Instance.CancelSetTexture(img);
    }

    public static void AddTextureUrl(string texName, string url) => ReleaseSpriteLoader.Instance.AddTextureUrl(texName, url);
}
