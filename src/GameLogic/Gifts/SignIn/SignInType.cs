namespace Q9Game;

/// <summary>The tabs of the sign-in window.</summary>
public enum SignInType
{
    SignInWelfare,
    SuperValueFund,
    GrowFund,
}
