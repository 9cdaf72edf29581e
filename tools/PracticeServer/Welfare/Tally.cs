using net;
using PracticeServer.Items;
using PracticeServer.Rules;

namespace PracticeServer.Welfare;

/// <summary>What an activity counts of a hero, by numbers of its own: mostly how often he has taken each reward.</summary>
public sealed class Tally
{
    public Dictionary<long, int> Counts = [];

    public int this[long key]
    {
        get => Counts.GetValueOrDefault(key);
        set => Counts[key] = value;
    }

    public bool Has(long key) => this[key] > 0;

    /// <summary>Counts a reward, or refuses it.</summary>
    public Prize[] Take(long key, Prize[] prizes, bool isDue = true, int limit = 1)
    {
        Refusal.Unless(this[key] < limit, limit == 1 ? RefusalReason.DoneAlready : RefusalReason.TooMany);
        Refusal.Unless(isDue, RefusalReason.NotYet);
        this[key]++;
        return prizes;
    }

    public byte StateOf(long key, bool isDue) =>
        (byte)(Has(key) ? SignInStateType.SIGNIN_STATE_DONE : isDue ? SignInStateType.SIGNIN_STATE_CAN : SignInStateType.SIGNIN_STATE_CANNOT);
}
