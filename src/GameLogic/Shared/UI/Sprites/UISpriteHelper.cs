using Engine;

namespace Q9Game;

/// <summary>
/// Sets sprites by their names. The atlas of a sprite is loaded asynchronously at its first use. Until then a control keeps
/// its previous sprite, and only the latest request counts. An image of the style "icon" is invisible until it has a sprite.
/// </summary>
public sealed class UISpriteHelper : Singleton<UISpriteHelper>
{
    /// <summary>File with the atlas of every sprite, one a line. The engine only knows those whose bundles are open.</summary>
    public const string AtlasList = "Config/SpriteConfig/SpriteAtlases";

    private readonly Dictionary<string, Atlas> m_atlases = [];
    private readonly HashSet<string> m_loading = [];

    /// <summary>Pending requests by control.</summary>
    private readonly Dictionary<Component, Request> m_imageTarget = [];

    private Dictionary<string, string> ListedAtlases => field ??= (DResources.LoadResourceAsset<DataAsset>(AtlasList)?.Text ?? "")
        .Split('\n', StringSplitOptions.RemoveEmptyEntries)
        .Select(static line => line.Split('\t'))
        .ToDictionary(static line => line[0], static line => line[1]);

    /// <summary>Sets the sprite; an unknown name changes nothing.</summary>
    /// <param name="setNativeSize">Sets the image's size to that of the sprite.</param>
    public void SetSprite(Image? image, string? spriteName, bool setNativeSize = false) => SetOrRequest(image, spriteName, setNativeSize);

    /// <inheritdoc cref="SetSprite(Image?, string?, bool)"/>
    public void SetSprite(SpriteRenderer? renderer, string? spriteName) => SetOrRequest(renderer, spriteName, false);

    /// <summary>Loads an atlas now, so that its sprites show in the frame in which they are set.</summary>
    public void LoadAtlas(string path) => OnLoaded(path, DResources.LoadResourceAsset<Atlas>(path));

    /// <summary>Cancels the pending request of a control, because it shows something else now.</summary>
    public void Cancel(Component control) => m_imageTarget.Remove(control);

    /// <summary>Shows all images below an object in gray, or in colour again.</summary>
    public void SetGray(SceneObject go, bool isGray)
    {
        foreach (var image in go.GetAllInChildren<Image>(true))
            SetGray(image, isGray);
    }

    /// <summary>Shows an image in gray, or in colour again. The outline of a button's text follows.</summary>
    public void SetGray(Image image, bool isGray)
    {
        var effect = isGray ? image.SceneObject.GetOrAdd<UIImageEffect>() : image.Get<UIImageEffect>();
        if (effect is null)
            return;

        effect.IsGray = isGray;
        var outlineColor = UICommonCfg.GetBtnTxtOtlColorByBtnName(image.Sprite?.Name);
        if (outlineColor.Length == 0 || image.SceneObject.GetInChildren<Outline>(true) is not { } outline)
            return;

        if (isGray)
            UICommonCfg.GetConfirmUIBtnIcon(ConfirmUIBtnIconType.IsGray, out outlineColor);

        outline.Color = UICommonCfg.ParseColor(outlineColor) with { A = outline.Color.A };
    }

    public void SetCircle(Image image, bool isCircle)
    {
        var effect = isCircle ? image.SceneObject.GetOrAdd<UIImageEffect>() : image.Get<UIImageEffect>();
        effect?.IsCircle = isCircle;
    }

    private void SetOrRequest(Component? control, string? spriteName, bool setNativeSize)
    {
        if (control == null || string.IsNullOrEmpty(spriteName))
            return;

        if ((Sprites.AtlasOf(spriteName) ?? ListedAtlases.GetValueOrDefault(spriteName)) is not { } path)
            return;

        var request = new Request(path, spriteName, setNativeSize);
        if (m_atlases.TryGetValue(path, out var atlas))
        {
            m_imageTarget.Remove(control);
            ApplySprite(control, atlas, request);
            return;
        }

        m_imageTarget[control] = request;
        if (m_loading.Add(path))
            DResources.LoadResourceAssetAsync<Atlas>(path, loaded => OnLoaded(path, loaded));
    }

    private void OnLoaded(string path, Atlas? atlas)
    {
        m_loading.Remove(path);
        if (atlas is null)
            DLogger.EditorFatal("load spriteSaveInfo fatal: {0}.", path);
        else
            m_atlases[path] = atlas;

        foreach (var (control, request) in m_imageTarget.Where(t => t.Value.Path == path).ToArray())
        {
            m_imageTarget.Remove(control);
            if (atlas is not null && !control.IsDestroyed)
                ApplySprite(control, atlas, request);
        }
    }

    private static void ApplySprite(Component control, Atlas atlas, Request request)
    {
        var sprite = atlas.Get(request.Sprite);
        if (control is SpriteRenderer renderer)
            renderer.Sprite = sprite;

        if (control is not Image image || ShowTranslated(image, request.Sprite))
            return;

        image.Sprite = sprite;
        image.Enabled = true;
        if (request.IsNativeSize)
            image.SetNativeSize();
    }

    /// <summary>Shows the image in the player's language, if the image server has it.</summary>
    private static bool ShowTranslated(Image image, string sprite)
    {
        if (!LocalizationManager.Instance.ImageNeedTranslate)
            return false;

        if (!ServerImageConfigMgr.Instance.IsMultiImage(sprite))
        {
            image.Get<ServerImageItem>()?.Cancel();
            return false;
        }

        image.SceneObject.GetOrAdd<ServerImageItem>().UpdateImageShow(sprite, isShowOnStart: false, ServerImageConfigMgr.Instance.IsNeedUpdate(sprite));
        return true;
    }

    private readonly record struct Request(string Path, string Sprite, bool IsNativeSize);
}
