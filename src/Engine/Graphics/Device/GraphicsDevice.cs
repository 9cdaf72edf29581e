namespace Engine;

/// <summary>Draws batches.</summary>
internal abstract class GraphicsDevice : IDisposable
{
    public abstract void BeginFrame();

    public abstract void Draw(Batches batches, Camera camera);

    /// <summary>Reads what has been drawn so far; rows run from the top down.</summary>
    /// <param name="source">Null is the screen.</param>
    public abstract Color32[] Read(RenderTexture? source, int x, int y, int width, int height);

    public abstract void Dispose();
}
