using System.Collections;
using System.Globalization;
using Engine;

namespace Q9Game;

/// <summary>
/// Downloads images from web servers, one after the other, and caches them: the latest in memory, all in files. If an image
/// can't be loaded, its callback isn't called.
/// </summary>
public sealed class ImageLoaderMgr : Singleton<ImageLoaderMgr>
{
    private const int c_maxSprites = 50;

    /// <summary>Largest side of a player's photo in pixels. Photos are only shown small, and fifty of them in full size could take gigabytes.</summary>
    private const int c_photoSize = 512;

    private readonly Dictionary<int, Sprite> m_dicFileCache = [];

    /// <summary>Hashes of the images in memory, the oldest first.</summary>
    private readonly Queue<int> m_queHash = new();

    private readonly Queue<Request> m_queWating = new();
    private bool m_isBusy;

    public static string LocalImagePath => Path.Combine(App.SaveFolder, "ImageCache");

    /// <param name="url">The full address if <paramref name="fullPath"/> is set; otherwise the path of a photo that a player has uploaded.</param>
    /// <param name="callBack">Receives the image and its name.</param>
    /// <param name="reDownload">Downloads the image even if it is cached as a file.</param>
    /// <param name="callbackParam">Passed to the callback in place of the name.</param>
    /// <returns>Disposing it cancels the callback.</returns>
    public ImageLoaderCallbackShell AddImagePath(
        string url, Action<Sprite, string> callBack, bool fullPath = false, bool reDownload = false, string callbackParam = "")
    {
        if (!fullPath)
            url = PlatformConfigMgr.Instance.ConvertImagePath(GetFileNameByPath(url));

        // Addresses come from servers, and must not read files of this machine.
        if (!url.StartsWith("http://", StringComparison.Ordinal) && !url.StartsWith("https://", StringComparison.Ordinal))
            return new(null);

        var shell = new ImageLoaderCallbackShell(callBack);
        var name = callbackParam.Length > 0 ? callbackParam : Path.GetFileNameWithoutExtension(GetFileNameByPath(url));
        m_queWating.Enqueue(new(url, reDownload, fullPath ? PictureCodec.LargestSide : c_photoSize, name, shell));
        if (!m_isBusy)
            CoroutineMgr.Instance.StartGlobalCoroutine(nameof(ImageLoaderMgr), ProcessQueue());

        return shell;
    }

    /// <summary>Clears the memory cache and the queue at a logout. Files stay.</summary>
    public void ClearData()
    {
        m_dicFileCache.Clear();
        m_queHash.Clear();
        m_queWating.Clear();
    }

    /// <summary>The part after the last slash; empty if there is none.</summary>
    public static string GetFileNameByPath(string path) => path.LastIndexOfAny(['/', '\\']) is >= 0 and var slash ? path[(slash + 1)..] : "";

    /// <summary>The MIME type of a picture by its file extension; "image/jpg" without one.</summary>
    public static string GetImageMineByPath(string path) =>
        "image/" + (path.LastIndexOf('.') is >= 0 and var dot ? path[(dot + 1)..].ToLowerInvariant() : "jpg");

    /// <summary>Hash of an address. It must be the same on every machine and in every run, because the cached files are named after it.</summary>
    public static int GetStableHash(string url) => DEngineUtil.GetHashCodeByString(url);

    private IEnumerator ProcessQueue()
    {
        m_isBusy = true;
        while (m_queWating.TryDequeue(out var request))
        {
            var hash = GetStableHash(request.Url);
            if (!m_dicFileCache.TryGetValue(hash, out var sprite))
            {
                var file = Path.Combine(LocalImagePath, hash.ToString(CultureInfo.InvariantCulture));
                sprite = request.ReDownload ? null : ReadFile(file, request.LargestSide);
                if (sprite is null)
                {
                    using var web = WebRequest.Get(request.Url);
                    while (!web.IsDone)
                        yield return null;

                    sprite = Decode(web.Bytes, request.LargestSide);
                    if (sprite is not null)
                        Guard.Run(() => SafeFile.Write(file, web.Bytes));
                }

                if (sprite is not null)
                    AddToCache(hash, sprite);
            }

            if (sprite is not null)
                Guard.Run(() => request.Shell.OnCallback(sprite, request.Name));
        }

        m_isBusy = false;
    }

    /// <returns>Null if the file is missing or broken; it is downloaded again then.</returns>
    private static Sprite? ReadFile(string file, int largestSide) => DFileUtil.ReadFile(file) is { } picture ? Decode(picture, largestSide) : null;

    private static Sprite? Decode(byte[] picture, int largestSide)
    {
        var texture = new Texture(1, 1);
        if (picture.Length == 0 || !texture.Decode(picture))
            return null;

        texture.ShrinkTo(largestSide);
        return Sprites.WholeOf("", texture);
    }

    private void AddToCache(int hash, Sprite sprite)
    {
        if (!m_dicFileCache.TryAdd(hash, sprite))
            return;

        m_queHash.Enqueue(hash);
        if (m_queHash.Count > c_maxSprites)
            m_dicFileCache.Remove(m_queHash.Dequeue());
    }

    private readonly record struct Request(string Url, bool ReDownload, int LargestSide, string Name, ImageLoaderCallbackShell Shell);
}
