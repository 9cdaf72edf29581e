namespace PracticeServer;

/// <summary>How far a hero has come in the beginner's guide.</summary>
public sealed class GuideTasks
{
    /// <summary>Number of completed steps, by their number in versions in which the steps had another order.</summary>
    private static readonly int[] s_doneNow =
    [
        0, 1, 2, 2, 2, 2, 2, 7, 8, 9, 10, 11, 12, 13, 14, 16, 17, 18, 18, 20, 21, 21, 22, 24, 25, 26, 27, 27, 29, 30, 31, 32, 33, 34, 35, 36, 37, 37, 37,
        40, 41, 43, 44, 45, 46,
    ];

    /// <summary>Number of completed steps, and the progress in the next one.</summary>
    public int Done, Progress;

    /// <summary>Number of the help task after the last defeat, from 1, or 0; and the hero's strength at that defeat.</summary>
    public int Help, LostWith;

    /// <summary>Finds the hero's place in today's steps, if he was saved by one of those versions. He misses nothing that he hasn't done.</summary>
    public void Renumber()
    {
        if (Done < 0 || Done >= s_doneNow.Length || s_doneNow[Done] == Done) return;
        Done = s_doneNow[Done];
        Progress = 0;
    }
}
