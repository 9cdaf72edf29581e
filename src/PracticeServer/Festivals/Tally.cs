using net;

namespace PracticeServer;

/// <summary>Counters of an activity for one hero, by keys of its own: how often each reward was taken, or what was chosen.</summary>
public sealed class Tally
{
    public Dictionary<long, int> Counts = [];

    public int this[long key]
    {
        get => Counts.GetValueOrDefault(key);
        set => Counts[key] = value;
    }

    public bool Has(long key) => this[key] > 0;

    /// <summary>Increases a counter. Refuses the request when the reward isn't due or the limit is reached.</summary>
    public void Increase(long key, bool isDue = true, long limit = 1, long times = 1)
    {
        Refusal.Unless(times > 0 && this[key] + times <= limit, limit == 1 ? RefusalReason.DoneAlready : RefusalReason.TooMany);
        Refusal.Unless(isDue, RefusalReason.NotYet);
        this[key] += (int)times;
    }

    /// <summary>Marks a reward as taken and returns it. Refuses the request when it isn't due or the limit is reached.</summary>
    public Prize[] Take(long key, Prize[] prizes, bool isDue = true, int limit = 1)
    {
        Increase(key, isDue, limit);
        return prizes;
    }

    /// <summary>Marks those of the earned rewards as taken that weren't yet, and returns them.</summary>
    public Prize[] TakeRest(IEnumerable<(long Key, Prize[] Prizes)> earned) =>
        [.. earned.Where(reward => !Has(reward.Key)).SelectMany(reward => Take(reward.Key, reward.Prizes))];

    public byte StateOf(long key, bool isDue) =>
        (byte)(Has(key) ? SignInStateType.SIGNIN_STATE_DONE : isDue ? SignInStateType.SIGNIN_STATE_CAN : SignInStateType.SIGNIN_STATE_CANNOT);
}
