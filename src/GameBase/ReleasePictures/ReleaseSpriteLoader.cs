using System.Collections;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>
/// Loads the images of the launcher and the login screen. They are plain files beside the program, so that channels can replace them;
/// web builds download them.
/// </summary>
public sealed class ReleaseSpriteLoader : BBehaviourSingleton<ReleaseSpriteLoader>
{
    /// <summary>Loaded sprites by name; null for missing or damaged files, which aren't tried again.</summary>
    private static readonly Dictionary<string, Sprite?> s_sprites = [];

    private readonly Dictionary<string, string> m_textureUrlDic = [];

    /// <summary>The latest request of each image that waits for a download.</summary>
    private readonly Dictionary<Image, (string Name, bool NativeSize, bool Hidden)> m_imgDic = [];

    /// <returns>False if the picture is missing.</returns>
    public static bool LoadTextureFromStream(Image? image, string texName, bool makePixelPerfect)
    {
        if (!s_sprites.TryGetValue(texName, out var sprite))
            s_sprites[texName] = sprite = Decode(texName, DResources.LoadStreamAsset(texName + ".png"));

        if (sprite is null)
            return false;

        if (image is not null)
            ShowSprite(image, sprite, makePixelPerfect);

        return true;
    }

    /// <summary>Sets the URL of an image, unless it already has one.</summary>
    public void AddTextureUrl(string texName, string url)
    {
        if (!m_textureUrlDic.TryAdd(texName, url))
            BLogger.EditorWarning("repeat TextureUrl. name:[{0}]. oldUrl:[{1}]. newUrl:[{2}]", texName, m_textureUrlDic[texName], url);
    }

    /// <param name="hideWhenLoading">Whether to hide the image until the download succeeds.</param>
    /// <returns>False if the picture has no URL.</returns>
    public bool LoadTextureForWebGL(Image? image, string texName, bool makePixelPerfect, bool hideWhenLoading)
    {
        if (image.OrNull() is not { } target)
            return false;

        var sprite = s_sprites.GetValueOrDefault(texName);
        var url = m_textureUrlDic.GetValueOrDefault(texName);
        if (sprite is null && url is null)
            return false;

        m_imgDic[target] = (texName, makePixelPerfect, hideWhenLoading || m_imgDic.GetValueOrDefault(target).Hidden);
        if (sprite is not null)
        {
            ApplySprite(target, texName, sprite);
            return true;
        }

        if (hideWhenLoading)
            target.Enabled = false;

        if (url is { Length: > 0 })
            StartRoutine(Download(target, texName, url));

        return true;
    }

    /// <summary>Cancels the request of an image. A running download only fills the cache.</summary>
    public void CancelSetTexture(Image image) => m_imgDic.Remove(image);

    private IEnumerator Download(Image image, string texName, string url)
    {
        using var request = WebRequest.Get(url);
        yield return request;
        if (Decode(texName, request.Bytes) is { } sprite)
            ApplySprite(image, texName, s_sprites[texName] = sprite);
    }

    private void ApplySprite(Image image, string texName, Sprite sprite)
    {
        if (!m_imgDic.TryGetValue(image, out var wish) || wish.Name != texName)
            return;

        m_imgDic.Remove(image);
        if (image.IsDestroyed)
            return;

        if (wish.Hidden)
            image.Enabled = true;

        ShowSprite(image, sprite, wish.NativeSize);
    }

    private static void ShowSprite(Image image, Sprite sprite, bool nativeSize)
    {
        image.Sprite = sprite;
        if (nativeSize)
            image.SetNativeSize();
    }

    private static Sprite? Decode(string texName, byte[]? picture)
    {
        if (picture is not { Length: > 0 })
            return null;

        var texture = new Texture(1, 1);
        return texture.Decode(picture) ? Sprites.WholeOf(texName, texture) : null;
    }
}
