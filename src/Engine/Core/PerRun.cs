namespace Engine;

/// <summary>Something that there is one of. It is made when it is first asked for, and anew after <see cref="EngineLoop.Reset"/>.</summary>
/// <param name="ready">Called once it can be asked for.</param>
public sealed class PerRun<T>(Func<T> make, Action<T>? ready = null) where T : class
{
    private int m_run = -1;
    private T? m_value;

    public T Value
    {
        get
        {
            if (m_run != EngineLoop.RunNumber)
            {
                Make();
            }

            return m_value!;
        }
    }

    private void Make()
    {
        m_run = EngineLoop.RunNumber;
        m_value = make();
        ready?.Invoke(m_value);
    }
}
