namespace ZorGame;

/// <summary>
/// Lets an owner of asynchronous work ignore what it no longer waits for: a request keeps the id of its time,
/// and is worth nothing once the token has another one.
/// </summary>
public sealed class BAsyncOper
{
    private uint m_sessId;

    public uint CurrOperId => m_sessId;

    /// <summary>Starts an operation in place of all earlier ones.</summary>
    public void Begin() => m_sessId++;

    /// <summary>Gives up the operation, with nothing in its place.</summary>
    public void Cancel() => m_sessId++;

    public bool IsCurrOperValid(uint operId) => operId == m_sessId;
}
