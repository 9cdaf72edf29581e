using Engine;

namespace Q9Game;

/// <summary>Shows the pictures of the start and the login.</summary>
public static class UIReleaseTextureHelper
{
    public const string LOGO_TEXTURE_NAME = "logo", START_TEXTURE_NAME = "start", LOGIN_TEXTURE_NAME = "login", LOADING_TEXTURE_NAME = "loading";

    /// <summary>Leaves the image as it is when there is no such picture.</summary>
    public static bool SetReleaseLogo(Image? img, string texName, bool makePixelPerfect, bool hideWhenLoadingWebGl = true) => MiniGameLib.IsMiniGame()
        ? ReleaseSpriteLoader.Instance.LoadTextureForWebGL(img, texName, makePixelPerfect, hideWhenLoadingWebGl)
        : ReleaseSpriteLoader.LoadTextureFromStream(img, texName, makePixelPerfect);

    public static void CancelSetTexture(Image img)
    {
        if (MiniGameLib.IsMiniGame()) ReleaseSpriteLoader.Instance.CancelSetTexture(img);
    }

    public static void AddTextureUrl(string texName, string url) => ReleaseSpriteLoader.Instance.AddTextureUrl(texName, url);
}
