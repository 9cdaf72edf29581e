using Engine;

namespace Q9Game;

/// <summary>Forwards the events of its object's animation clips to handlers.</summary>
public sealed class AnimEventBehaviour : Component, IAnimEventHandler
{
    private Action<int>? m_handle;

    public void AddEventHandle(Action<int> handle) => m_handle += handle;

    public void RemoveEventHandle(Action<int> handle) => m_handle -= handle;

    public void OnAnimEventHandle(int eventId) => m_handle?.Invoke(eventId);
}
