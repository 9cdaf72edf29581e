using net;

namespace Q9Game;

/// <summary>The daily sign-in.</summary>
public sealed partial class WelfareDataMgr
{
    private CSGetDailySignActDataRes? m_signIn;

    public List<CSSignActAwardDataEntry> DaySignInData => m_signIn?.SignAwardBootyList ?? [];

    public List<CSSignActAwardDataEntry> TotalSignInData => m_signIn?.TotalSignAwardBootyList ?? [];

    /// <summary>Number of sign-ins in this round.</summary>
    public int CurSignDayNum => m_signIn?.SignDay ?? 0;

    public void UpdateSignInData(CSGetDailySignActDataRes data)
    {
        m_signIn = data;
        Event.SignInSucc();
    }

    /// <summary>Whether a reward can be claimed.</summary>
    /// <param name="isDaily">True to check only the rewards of single days, without those for a total number of sign-ins.</param>
    public bool IsCanSignIn(bool isDaily)
    {
        if (IsSignInEnd())
            return false;

        var days = isDaily ? DaySignInData : DaySignInData.Concat(TotalSignInData);
        return days.Any(static day => day.State == (byte)SignInStateType.SIGNIN_STATE_CAN);
    }

    /// <summary>Whether all days are signed, and the next round is due.</summary>
    public bool IsSignInEnd() => m_signIn is null || (m_signIn.SignDay >= m_signIn.SignCnt && m_signIn.RefreshTime <= TimeUtil.GetServerSeconds());

    private void ClearSignIn() => m_signIn = null;
}
