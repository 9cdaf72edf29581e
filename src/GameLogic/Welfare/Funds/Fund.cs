using net;
using ResDef;

namespace Q9Game;

/// <summary>Is bought once, and pays a reward at each of its steps: days of playing, or levels.</summary>
public sealed class Fund(ActivityType activity)
{
    private readonly Dictionary<int, SignInStateType> m_states = [];

    public ActivityType Activity => activity;

    public CSFundParamConfig Param { get; private set; } = new();

    public (int Step, CSBootyAwardList Rewards)[] Steps { get; private set; } = [];

    public bool IsBought { get; private set; }

    /// <summary>The day or level at which the player stands.</summary>
    public int Reached { get; private set; }

    /// <summary>Is on, and has something left to pay.</summary>
    public bool IsRunning => ActivityDataMgr.Instance.IsActivtyOpen(activity)
        && m_states.Values.Any(static state => state != SignInStateType.SIGNIN_STATE_DONE);

    public bool IsRed => IsRunning && (!ActivitySeen.IsSinceOpening(activity) || m_states.ContainsValue(SignInStateType.SIGNIN_STATE_CAN));

    public SignInStateType StateOf(int step) => m_states.GetValueOrDefault(step, SignInStateType.SIGNIN_STATE_CANNOT);

    public void Describe(CSFundParamConfig param, IEnumerable<(int, CSBootyAwardList)> steps) => (Param, Steps) = (param, [.. steps]);

    /// <param name="isTotal">Else the steps that aren't named stay as they are.</param>
    public void Update(bool isTotal, bool isBought, int reached, IEnumerable<(int Step, byte State)> states)
    {
        if (isTotal) m_states.Clear();
        foreach (var (step, state) in states) m_states[step] = (SignInStateType)state;
        (IsBought, Reached) = (isBought, reached);
    }

    public void Clear()
    {
        Describe(new(), []);
        Update(true, false, 0, []);
    }
}
