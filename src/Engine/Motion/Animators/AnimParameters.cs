/*
 * Stores the values that conditions and state speeds read, and remembers which were set as
 * triggers, so that these can be cleared separately.
 */
namespace Engine;

/// <summary>An animator's parameters: numbers under the hashes of their names. Flags are 0 and 1.</summary>
internal sealed class AnimParameters
{
    private readonly Dictionary<int, float> m_values = [];
    private readonly HashSet<int> m_triggers = [];

    public float Get(int id, float otherwise = 0) => m_values.GetValueOrDefault(id, otherwise);

    public void Set(int id, float value) => m_values[id] = value;

    public void SetTrigger(int id)
    {
        m_triggers.Add(id);
        m_values[id] = 1;
    }

    public bool IsTrigger(int id) => m_triggers.Contains(id);

    public void ResetTrigger(int id)
    {
        // A layer calls this for each condition of an ended state, so plain flags and numbers
        // among them must keep their values.
        if (m_triggers.Remove(id))
            m_values.Remove(id);
    }

    public void ResetTriggers()
    {
        foreach (var id in m_triggers)
            m_values.Remove(id);

        m_triggers.Clear();
    }

    public void Clear()
    {
        m_values.Clear();
        m_triggers.Clear();
    }
}
