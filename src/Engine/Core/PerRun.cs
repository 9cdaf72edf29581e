namespace Engine;

/// <summary>A singleton, created at the first access and again after <see cref="EngineLoop.Reset"/>.</summary>
/// <param name="ready">Called after the instance was created and stored, so that it may use <see cref="Value"/>.</param>
public sealed class PerRun<T>(Func<T> make, Action<T>? ready = null) where T : class
{
    private int m_run = -1;
    private T? m_value;

    public T Value
    {
        get
        {
            if (m_run != EngineLoop.RunNumber)
                Make();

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
