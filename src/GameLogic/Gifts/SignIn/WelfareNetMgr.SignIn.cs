/*
 * Claims the rewards for single days and for totals, and passes the server's sign-in data to
 * WelfareDataMgr, whose event then refreshes the page and the red dots.
 */
using net;

namespace Q9Game;

/// <summary>Messages of the daily sign-in.</summary>
public sealed partial class WelfareNetMgr
{
    public void SignInDailyReq(int signDay) => Client.SendRequest<CSDailySignActSignReq, CSDailySignActSignRes>(req => req.SignDay = signDay, res =>
    {
        // The handler only shows the rewards; the stored state of the days changes through
        // UpdateSignInData.
        GameEvent.Get<ICommUI>().ShowGetRewardUI(ProtoUtil.Copy(res.BootyAwardList)!, bShowExp: false, haveAdFun: true, AdType.AD_TYPE_SIGN);

        // The second sign-in counts in the statistics as a player who came back.
        if (signDay != 2)
            return;

        // This report is limited to the TW area, while the call below is made for each area.
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.TW)
            DZorLib.DealMessage(SdkMessage.SecondDaySigned, "");

        DealMessageUtil.Instance.DealMessageKR("d2_retention");
    });

    public void SignInTotalReq(int signDay) => Client.Claim<CSSignTotalLoginAwardReq, CSSignTotalLoginAwardRes>(req => req.Day = signDay);

    private static void ListenToSignIn() => Client.ListenWithCopy<CSGetDailySignActDataRes>(Data.UpdateSignInData);
}
