using Engine;

namespace Q9Game;

/// <summary>Who waits for a picture. It is handed over once at most.</summary>
public sealed class ImageLoaderCallbackShell(Action<Sprite, string>? callback) : IDisposable
{
    private Action<Sprite, string>? m_callback = callback;

    /// <summary>Asked when the picture has come; false and nobody gets it.</summary>
    public Predicate<ImageLoaderCallbackShell>? condition;

    public void OnCallback(Sprite sprite, string name)
    {
        var callback = m_callback;
        m_callback = null;
        if (condition?.Invoke(this) ?? true) callback?.Invoke(sprite, name);
    }

    /// <summary>The picture isn't wanted any more.</summary>
    public void Dispose() => m_callback = null;
}
