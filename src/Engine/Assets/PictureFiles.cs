namespace Engine;

/// <summary>Makes textures of the assets' pictures. One that is still shown when its bundle opens anew isn't made a second time.</summary>
internal static class PictureFiles
{
    private static readonly Dictionary<string, WeakReference<Texture>> s_made = [];

    /// <returns>Null when the bytes are no picture.</returns>
    public static Texture? Read(string path, byte[] picture)
    {
        lock (s_made)
        {
            if (s_made.TryGetValue(path, out var made) && made.TryGetTarget(out var known) && !known.IsDestroyed && picture.SequenceEqual(known.Packed))
            {
                return known;
            }

            if (PictureCodec.SizeOf(picture) is not var (width, height))
            {
                return null;
            }

            var texture = new Texture(width, height) { Packed = picture, IsReadable = false };
            s_made[path] = new(texture);
            return texture;
        }
    }
}
