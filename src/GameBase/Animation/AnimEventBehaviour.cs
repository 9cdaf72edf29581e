using Engine;

namespace Q9Game;

/// <summary>Passes on what the clips of its object call out.</summary>
public sealed class AnimEventBehaviour : Component, IAnimEventHandler
{
    private Action<int>? m_handle;

    public void AddEventHandle(Action<int> handle) => m_handle += handle;

    public void RemoveEventHandle(Action<int> handle) => m_handle -= handle;

    public void OnAnimEventHandle(int eventId) => m_handle?.Invoke(eventId);
}
