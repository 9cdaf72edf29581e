/*
 * Keeps elements in the order of their addition and tolerates changes while an event is being
 * handed out. Outside an enumeration Remove deletes the slot; during one it sets the slot to null,
 * and the last enumerator to be disposed deletes the empty slots. The count of open enumerators
 * also covers an event that is raised again from within a handler.
 */
namespace BattleCore;

/// <summary>
/// The elements that are triggered by one event. Elements can be added and removed during the enumeration: it returns those that
/// existed at its start and haven't been removed.
/// </summary>
public sealed class SkillRepeatHandleList
{
    private readonly List<SkillElementRepeatHandle?> m_handles = [];
    private int m_activeEnumerators;
    private bool m_haveGaps;

    public void Add(SkillElementRepeatHandle handle) => m_handles.Add(handle);

    public void Remove(SkillElementRepeatHandle handle)
    {
        var index = m_handles.IndexOf(handle);
        if (index < 0)
            return;

        if (m_activeEnumerators == 0)
        {
            m_handles.RemoveAt(index);
            return;
        }

        // Deleting the slot now would shift later elements, and an open enumerator would skip one.
        m_handles[index] = null;
        m_haveGaps = true;
    }

    /// <summary>
    /// The caller must dispose the enumerator, as foreach does; otherwise the count stays up and
    /// gaps are never closed.
    /// </summary>
    public Enumerator GetEnumerator()
    {
        m_activeEnumerators++;
        return new Enumerator(this);
    }

    public struct Enumerator(SkillRepeatHandleList list) : IDisposable
    {
        /// <summary>
        /// New elements are appended behind this count.
        /// </summary>
        private readonly int m_count = list.m_handles.Count;
        private int m_next;

        public SkillElementRepeatHandle Current { get; private set; } = null!;

        public bool MoveNext()
        {
            while (m_next < m_count)
            {
                if (list.m_handles[m_next++] is not { } handle)
                    continue;

                Current = handle;
                return true;
            }

            return false;
        }

        public readonly void Dispose()
        {
            if (--list.m_activeEnumerators > 0 || !list.m_haveGaps)
                return;

            list.m_haveGaps = false;
            list.m_handles.RemoveAll(handle => handle is null);
        }
    }
}
