using System.Collections;
using System.Globalization;
using Engine;

namespace Q9Game;

/// <summary>
/// Fetches pictures from web servers, one after the other, and keeps them: the latest in memory, all in files. A picture
/// that can't be had is never handed over.
/// </summary>
public sealed class ImageLoaderMgr : Singleton<ImageLoaderMgr>
{
    private const int c_mostSprites = 50;

    /// <summary>Points on a side of a player's photo, which is only ever shown small. As they were sent, fifty could take gigabytes.</summary>
    private const int c_photoSize = 512;

    private readonly Dictionary<int, Sprite> m_dicFileCache = [];

    /// <summary>What is in memory, the oldest first.</summary>
    private readonly Queue<int> m_queHash = new();

    private readonly Queue<Request> m_queWating = new();
    private bool m_isBusy;

    public static string LocalImagePath => Path.Combine(App.SaveFolder, "ImageCache");

    /// <param name="url">With its server; otherwise the name of a picture that a player has uploaded.</param>
    /// <param name="callBack">Takes the picture and its name.</param>
    /// <param name="reDownload">The file that is kept is out of date.</param>
    /// <param name="callbackParam">Handed over in place of the name.</param>
    /// <returns>With it the caller can give up the request.</returns>
    public ImageLoaderCallbackShell AddImagePath(
        string url, Action<Sprite, string> callBack, bool fullPath = false, bool reDownload = false, string callbackParam = "")
    {
        if (!fullPath) url = PlatformConfigMgr.Instance.ConvertImagePath(GetFileNameByPath(url));

        // Addresses come from servers, and must not reach for files of this machine.
        if (!url.StartsWith("http://", StringComparison.Ordinal) && !url.StartsWith("https://", StringComparison.Ordinal)) return new(null);
        var shell = new ImageLoaderCallbackShell(callBack);
        var name = callbackParam.Length > 0 ? callbackParam : Path.GetFileNameWithoutExtension(GetFileNameByPath(url));
        m_queWating.Enqueue(new(url, reDownload, fullPath ? PictureCodec.LargestSide : c_photoSize, name, shell));
        if (!m_isBusy) CoroutineMgr.Instance.StartGlobalCoroutine(nameof(ImageLoaderMgr), Serve());
        return shell;
    }

    /// <summary>The player has logged out. Files stay.</summary>
    public void ClearData()
    {
        m_dicFileCache.Clear();
        m_queHash.Clear();
        m_queWating.Clear();
    }

    /// <summary>What follows the last slash; empty without one.</summary>
    public static string GetFileNameByPath(string path) => path.LastIndexOfAny(['/', '\\']) is >= 0 and var slash ? path[(slash + 1)..] : "";

    public static string GetImageMineByPath(string path) =>
        "image/" + (path.LastIndexOf('.') is >= 0 and var dot ? path[(dot + 1)..].ToLowerInvariant() : "jpg");

    /// <summary>The same for an address on every machine, because files are named after it.</summary>
    public static int HashOf(string url)
    {
        var hashes = (First: 5381u, Second: 5381u);
        for (var i = 0; i < url.Length; i++)
        {
            ref var hash = ref i % 2 == 0 ? ref hashes.First : ref hashes.Second;
            hash = (hash * 33) ^ url[i];
        }

        return (int)(hashes.First + (hashes.Second * 1566083941));
    }

    private IEnumerator Serve()
    {
        m_isBusy = true;
        while (m_queWating.TryDequeue(out var request))
        {
            var hash = HashOf(request.Url);
            if (!m_dicFileCache.TryGetValue(hash, out var sprite))
            {
                var file = Path.Combine(LocalImagePath, hash.ToString(CultureInfo.InvariantCulture));
                sprite = request.ReDownload ? null : ReadFile(file, request.LargestSide);
                if (sprite is null)
                {
                    using var web = WebRequest.Get(request.Url);
                    while (!web.IsDone) yield return null;
                    sprite = Decode(web.Bytes, request.LargestSide);
                    if (sprite is not null) Guard.Run(() => SafeFile.Write(file, web.Bytes));
                }

                if (sprite is not null) Keep(hash, sprite);
            }

            if (sprite is not null) Guard.Run(() => request.Shell.OnCallback(sprite, request.Name));
        }

        m_isBusy = false;
    }

    /// <returns>Null for a broken file too, which is then fetched anew.</returns>
    private static Sprite? ReadFile(string file, int largestSide) => DFileUtil.ReadFile(file) is { } picture ? Decode(picture, largestSide) : null;

    private static Sprite? Decode(byte[] picture, int largestSide)
    {
        var texture = new Texture(1, 1);
        if (picture.Length == 0 || !texture.Decode(picture)) return null;
        texture.ShrinkTo(largestSide);
        return Sprites.WholeOf("", texture);
    }

    private void Keep(int hash, Sprite sprite)
    {
        if (!m_dicFileCache.TryAdd(hash, sprite)) return;
        m_queHash.Enqueue(hash);
        if (m_queHash.Count > c_mostSprites) m_dicFileCache.Remove(m_queHash.Dequeue());
    }

    private readonly record struct Request(string Url, bool ReDownload, int LargestSide, string Name, ImageLoaderCallbackShell Shell);
}
