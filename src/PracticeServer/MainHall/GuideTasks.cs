namespace PracticeServer;

/// <summary>How far a hero has come in the beginner's guide.</summary>
public sealed class GuideTasks
{
    /// <summary>Converts the number of completed steps, which is the index, from each earlier order of the steps to the order after it.</summary>
    private static readonly int[][] s_orders =
    [
        [
            0, 1, 2, 2, 2, 2, 2, 7, 8, 9, 10, 11, 12, 13, 14, 16, 17, 18, 18, 20, 21, 21, 22, 24, 25, 26, 27, 27, 29, 30, 31, 32, 33, 34, 35, 36, 37, 37, 37,
            40, 41, 43, 44, 45, 46,
        ],
        [
            0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 9, 10, 11, 12, 13, 14, 15, 15, 16, 17, 17, 18, 19, 20, 20, 22, 22, 22, 26, 26, 26, 26, 26, 30, 30, 30, 30, 30, 35,
            35, 35, 35, 43, 43, 44, 45, 47, 48, 49, 50, 51, 52, 53, 54,
        ],
        [.. Enumerable.Range(0, 9), .. Enumerable.Range(10, 46)],
    ];

    /// <summary>Number of completed steps, and the progress in the next one.</summary>
    public int Done, Progress;

    /// <summary>How many orders <see cref="Done"/> has been carried through; 0 in saves of their time.</summary>
    public int Order;

    /// <summary>
    /// Finds the place in today's steps of a hero who was saved with an earlier order. He misses none of its steps, and doesn't go back for a new one.
    /// </summary>
    public void Renumber(int from)
    {
        for (Order = Math.Max(Order, from); Order < s_orders.Length; Order++)
        {
            if (Done < 0 || Done >= s_orders[Order].Length)
                continue;

            // The next step is still the same one if no other has come before it or gone.
            var order = s_orders[Order];
            if (order.ElementAtOrDefault(Done + 1) != order[Done] + 1)
                Progress = 0;

            Done = order[Done];
        }
    }
}
