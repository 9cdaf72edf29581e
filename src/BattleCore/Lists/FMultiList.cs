/*
 * Walks the added lists in order with a cursor kept in the object itself, so only one pass can run
 * at a time. Another pass needs Clear and then AddList again.
 */
namespace BattleCore;

/// <summary>Enumerates several lists as one, without copying them.</summary>
public sealed class FMultiList<T>
{
    private readonly List<List<T>> m_listData = [];
    private int m_currList;
    private int m_currListOffset;
    private T? m_current;

    public T Current => m_current!;

    public bool IsEmpty => Count < 1;

    /// <summary>
    /// Sums whole lists, wherever the cursor is, so it isn't the number left.
    /// </summary>
    public int Count
    {
        get
        {
            var count = 0;
            foreach (var list in m_listData)
                count += list.Count;

            return count;
        }
    }

    public void AddList(List<T> list) => m_listData.Add(list);

    public bool MoveNext()
    {
        // Loops to skip empty lists: with sizes 2, 0 and 1, the third call passes two list ends.
        while (m_currList < m_listData.Count)
        {
            var list = m_listData[m_currList];
            if (m_currListOffset < list.Count)
            {
                m_current = list[m_currListOffset++];
                return true;
            }

            m_currList++;
            m_currListOffset = 0;
        }

        m_current = default;
        return false;
    }

    public void Clear()
    {
        m_listData.Clear();
        m_currList = 0;
        m_currListOffset = 0;
        m_current = default;
    }
}
