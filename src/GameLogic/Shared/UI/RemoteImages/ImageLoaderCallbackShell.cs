using Engine;

namespace Q9Game;

/// <summary>A cancellable callback for an image. It is called once at most.</summary>
public sealed class ImageLoaderCallbackShell(Action<Sprite, string>? callback) : IDisposable
{
    private Action<Sprite, string>? m_callback = callback;

    /// <summary>Checked when the image has loaded; if false, the callback isn't called.</summary>
    public Predicate<ImageLoaderCallbackShell>? condition;

    public void OnCallback(Sprite sprite, string name)
    {
        var callback = m_callback;
        m_callback = null;
        if (condition?.Invoke(this) ?? true)
            callback?.Invoke(sprite, name);
    }

    /// <summary>Cancels the callback.</summary>
    public void Dispose() => m_callback = null;
}
