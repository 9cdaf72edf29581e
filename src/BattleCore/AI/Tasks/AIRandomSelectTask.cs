/*
 * Draws a number between zero and the sum of the weights and returns the first child whose running
 * sum reaches it.
 */
namespace BattleCore;

/// <summary>Chooses a random child. The parameters are the children's weights.</summary>
public sealed class AIRandomSelectTask : AISelectTask
{
    protected override int Choose()
    {
        var total = FP.Zero;
        for (var i = 0; i < m_taskList.Count; i++)
            total += Param(i);

        var draw = Context.random.Next(FP.Zero, total);
        var sum = FP.Zero;
        for (var i = 0; i < m_taskList.Count; i++)
        {
            // With weights 1 and 3 and a draw of 2.5, the sums are 1 and 4, so index 1 is
            // returned.
            sum += Param(i);
            if (sum >= draw)
                return i;
        }

        return -1;
    }
}
