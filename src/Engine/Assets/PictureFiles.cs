namespace Engine;

/// <summary>Creates textures from image files. While a texture is in use, the same file gives it again.</summary>
internal static class PictureFiles
{
    private static readonly Dictionary<string, WeakReference<Texture>> s_textures = [];

    /// <returns>Null when the bytes are no image.</returns>
    public static Texture? Read(string path, byte[] picture)
    {
        lock (s_textures)
        {
            if (s_textures.TryGetValue(path, out var made) && made.TryGetTarget(out var known)
                && !known.IsDestroyed && picture.SequenceEqual(known.EncodedFile))
            {
                return known;
            }

            if (PictureCodec.SizeOf(picture) is not var (width, height))
                return null;

            var texture = new Texture(width, height) { EncodedFile = picture, IsReadable = false };
            s_textures[path] = new(texture);
            return texture;
        }
    }
}
