namespace ZorGame;

/// <summary>
/// Cancels asynchronous requests. Each request stores the current id when it starts, and its result is ignored if the id has
/// changed.
/// </summary>
public sealed class BAsyncOper
{
    private uint m_sessId;

    public uint CurrOperId => m_sessId;

    /// <summary>Starts a new operation and cancels all earlier ones.</summary>
    public void Begin() => m_sessId++;

    /// <summary>Cancels the operation.</summary>
    public void Cancel() => m_sessId++;

    public bool IsCurrOperValid(uint operId) => operId == m_sessId;
}
