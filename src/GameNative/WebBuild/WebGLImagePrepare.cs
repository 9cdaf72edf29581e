/*
 * Passes the logo, loading and login image URLs from BaseConfigInfo to UIReleaseTextureHelper, so
 * the configuration must have been read before.
 */
namespace Q9Game;

/// <summary>Registers the image URLs in a web build's configuration.</summary>
public static class WebGLImagePrepare
{
    public static void InitUrl()
    {
        Add(UIReleaseTextureHelper.LOGO_TEXTURE_NAME, BaseConfigInfo.DownLogoUrl);
        Add(UIReleaseTextureHelper.LOADING_TEXTURE_NAME, BaseConfigInfo.DownLoadingUrl);
        Add(UIReleaseTextureHelper.LOGIN_TEXTURE_NAME, BaseConfigInfo.LoginBGUrl);
    }

    private static void Add(string texName, string url)
    {
        // An empty URL registers nothing for that texture name.
        if (url.Length > 0)
            UIReleaseTextureHelper.AddTextureUrl(texName, url);
    }
}
