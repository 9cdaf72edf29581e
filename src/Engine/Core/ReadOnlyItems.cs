/*
 * Wraps the caller's list without copying and walks it by index, because the list's own enumerator
 * throws once the list has changed.
 */
using System.Collections;

namespace Engine;

/// <summary>A read-only view of a list. Iterating allocates nothing, and the list may change meanwhile.</summary>
public readonly struct ReadOnlyItems<T>(List<T> items) : IReadOnlyList<T>
{
    public int Count => items.Count;

    public T this[int index] => items[index];

    /// <summary>
    /// A foreach over the struct itself binds here; through the interfaces the enumerator is boxed.
    /// </summary>
    public Enumerator GetEnumerator() => new(items);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(List<T> items) : IEnumerator<T>
    {
        private int m_index = -1;

        public readonly T Current => items[m_index];

        readonly object? IEnumerator.Current => Current;

        /// <summary>
        /// Reads Count anew, so items added meanwhile are visited. Removing B while at index 1 of
        /// A, B, C moves C to 1, and the loop ends without it.
        /// </summary>
        public bool MoveNext() => ++m_index < items.Count;

        public void Reset() => m_index = -1;

        public readonly void Dispose()
        {
        }
    }
}
