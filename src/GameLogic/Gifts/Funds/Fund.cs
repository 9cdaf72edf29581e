using net;
using ResDef;

namespace Q9Game;

/// <summary>A fund is bought once, and gives a reward at each of its steps: login days, or levels.</summary>
public sealed class Fund(ActivityType activity)
{
    private readonly Dictionary<int, SignInStateType> m_states = [];

    public ActivityType Activity => activity;

    public CSFundParamConfig Param { get; private set; } = new();

    public (int Step, CSBootyAwardList Rewards)[] Steps { get; private set; } = [];

    public bool IsBought { get; private set; }

    /// <summary>The day or level that the player has reached.</summary>
    public int Reached { get; private set; }

    /// <summary>Whether its activity is open, with rewards left to claim.</summary>
    public bool IsRunning => ActivityDataMgr.Instance.IsActivtyOpen(activity)
        && m_states.Values.Any(static state => state != SignInStateType.SIGNIN_STATE_DONE);

    public bool IsRed => IsRunning && (!ActivitySeen.WasViewedSinceOpening(activity) || m_states.ContainsValue(SignInStateType.SIGNIN_STATE_CAN));

    public SignInStateType StateOf(int step) => m_states.GetValueOrDefault(step, SignInStateType.SIGNIN_STATE_CANNOT);

    public void SetSteps(CSFundParamConfig param, IEnumerable<(int, CSBootyAwardList)> steps)
    {
        Param = param;
        Steps = [.. steps];
    }

    /// <param name="isTotal">Whether the states replace all others. If not, steps without a new state keep theirs.</param>
    public void Update(bool isTotal, bool isBought, int reached, IEnumerable<(int Step, byte State)> states)
    {
        if (isTotal)
            m_states.Clear();

        foreach (var (step, state) in states)
            m_states[step] = (SignInStateType)state;

        IsBought = isBought;
        Reached = reached;
    }

    public void Clear()
    {
        SetSteps(new(), []);
        Update(isTotal: true, isBought: false, reached: 0, []);
    }
}
